using System.Numerics;

namespace Torvane;

/// <summary>The way from level to level: light runs along it as far as the player has come.</summary>
sealed class CampaignRoad : Element
{
    const float Step = 25, Clearance = 68, Beyond = 7;

    static readonly Color lit = Color.Hex("#5FE4FF"), dark = Color.Hex("#5C74B4").Fade(0.45f);
    static readonly Look light = new() { Additive = 0.7f };

    /// <summary>The level that the lit part leads to; a fraction is a place on the way to the next.</summary>
    public float reached;

    readonly record struct Dash(Matrix3x2 Place, float Level);

    readonly Dash[] dashes;
    readonly Picture picture;

    public CampaignRoad(int reached) : base("Road", 720, CampaignMap.Height)
    {
        this.reached = reached;
        picture = Atlas.Load("map/dash");
        dashes = [.. Lay()];
    }

    protected override void Draw(Batch batch)
    {
        var (low, high) = (Transform.ToLocal(new(0, -Beyond)).Y, Transform.ToLocal(new(0, Beyond)).Y);
        var half = picture.Size / 2;
        for (var i = 0; i < dashes.Length; i++)
        {
            var dash = dashes[i];
            if (dash.Place.M32 < low || dash.Place.M32 > high)
                continue;
            var isLit = dash.Level <= reached;
            var wave = 0.5f + 0.5f * MathF.Sin(i * 0.5f - (float)(Time.Real * 4 % MathF.Tau));
            batch.Quad(picture, dash.Place * Transform.World, -half, half, isLit
                ? lit with { A = (0.45f + 0.55f * wave * wave) * GroupAlpha }
                : dark with { A = dark.A * GroupAlpha },
                isLit ? light : null);
        }
    }

    /// <summary>Dashes of one length, none of them under a level.</summary>
    static IEnumerable<Dash> Lay()
    {
        var stops = Enumerable.Range(1, SyncDataUtil.MAX_LEVEL).Select(CampaignMap.PlaceOf).ToArray();
        var way = new Route(stops);
        var level = 1;
        for (var gone = 0f; gone < way.Length; gone += Step)
        {
            var share = gone / way.Length;
            var at = way.At(share);
            // The next stop is the nearer one once the way has passed half of the leg.
            while (level < stops.Length && Vector2.Distance(at, stops[level]) < Vector2.Distance(at, stops[level - 1]))
                level++;
            var isBehind = Vector2.Dot(way.Heading(share), at - stops[level - 1]) > 0;
            if (Vector2.Distance(at, stops[level - 1]) < Clearance)
                continue;
            var heading = way.Heading(share);
            var from = Math.Clamp(isBehind ? level : level - 1, 1, stops.Length - 1);
            var done = Vector2.Distance(at, stops[from - 1]) / Vector2.Distance(stops[from], stops[from - 1]);
            yield return new(Matrix3x2.CreateRotation(MathF.Atan2(-heading.X, heading.Y)) * Matrix3x2.CreateTranslation(at), from + Math.Min(done, 1));
        }
    }
}
