using System.Numerics;

namespace Torvane.Engine;

/// <summary>
/// Deep space behind a scene: clouds that drift and stars in three depths that fall past. It fills the view wherever the camera is.
/// </summary>
public sealed class StarBackground : Drawable
{
    const float Height = 13.6f;

    static readonly (int Count, float Speed, float Size, float Light, float Depth)[] depths =
        [(90, 0.1f, 0.028f, 0.5f, 0.1f), (46, 0.24f, 0.042f, 0.75f, 0.25f), (14, 0.55f, 0.075f, 1, 0.5f)];

    /// <summary>1 is the calm pace of menus; a battle takes some more, a jump to the next sector very much.</summary>
    public float Speed = 1;

    /// <summary>Moves the depths apart, in world units: a game gives it a share of the ship's place.</summary>
    public Vector2 Lean;
    public float Brightness = 1;

    /// <summary>Of the clouds alone: without them only stars are left.</summary>
    public float CloudLight = 1;

    readonly record struct Star(float X, float Y, float Size, float Light, float Beat, Color Color, bool Bright);

    readonly Star[][] stars;
    readonly Picture clouds, dot, flare;
    static readonly Look light = new() { Additive = 1 };
    double last = -1;
    double gone;

    public StarBackground() : this(null) { }

    /// <summary>Two colours of light and a seed give each region of space a face of its own.</summary>
    public StarBackground(Color? first, Color? second = null, int seed = 7, Color? floor = null)
    {
        Order = -100_000;
        Color ground = floor ?? Color.Hex("#0A1030"), one = first ?? Color.Hex("#5B2A8C"), two = second ?? Color.Hex("#1B6E8C");
        clouds = Atlas.Load($"nebula {ground} {one} {two} {seed}", Renderer.Screen, (width, height) => new Nebula(ground, one, two, seed).Paint(width, height));
        dot = Atlas.Load("engine/star");
        flare = Atlas.Load("engine/flare");
        var chance = new RandomStream(seed);
        stars = [.. depths.Select(depth => Enumerable.Range(0, depth.Count).Select(_ => Make(chance, depth.Size, depth.Light)).ToArray())];
    }

    static Star Make(RandomStream chance, float size, float light)
    {
        var warm = chance.Value;
        var color = warm < 0.12f ? Color.Hex("#FFD9B8") : warm < 0.3f ? Color.Hex("#B9A6FF") : warm < 0.6f ? Color.Hex("#9FD8FF") : Color.Hex("#DDEBFF");
        return new(chance.Range(-3.9f, 3.9f), chance.Range(0, Height), size * chance.Range(0.55f, 1.3f),
            light * chance.Range(0.35f, 1), chance.Range(0.4f, 2.2f), color, chance.Value < 0.12f);
    }

    protected internal override void Draw(Batch batch)
    {
        if (last >= 0)
            gone += (Time.Now - last) * Speed;
        last = Time.Now;
        Draw(batch, Matrix3x2.Identity);
    }

    /// <summary>Goes on to both sides of the view, dim and mirrored again and again, as far as a wide window has room.</summary>
    internal void DrawBeside(Batch batch, float halfWidth)
    {
        const float Dim = 0.45f;
        var brightness = Brightness;
        Brightness *= Dim;
        for (var i = 1; (i - 0.5f) * Renderer.View.X < halfWidth; i++)
            foreach (var side in new[] { -i, i })
                Draw(batch, Matrix3x2.CreateScale(i % 2 == 0 ? 1 : -1, 1) * Matrix3x2.CreateTranslation(side * Renderer.View.X, 0));
        Brightness = brightness;
    }

    void Draw(Batch batch, in Matrix3x2 place)
    {
        batch.BeginOverlay();
        Clouds(batch, place);
        for (var depth = 0; depth < depths.Length; depth++)
            Stars(batch, depth, place);
        batch.EndOverlay();
    }

    void Clouds(Batch batch, in Matrix3x2 place)
    {
        // The view is lit from above: what drifts down grows darker.
        Color Light(float y) => new Color(1, 1, 1) * Shade(Brightness * CloudLight * (0.7f + 0.1f * y / (Renderer.View.Y / 2)));
        Vector2 half = Renderer.View / 2;
        var seam = half.Y - (float)(gone * 0.04 % Renderer.View.Y);
        batch.Quad(clouds, place, new(-half.X, seam - Renderer.View.Y), new(half.X, seam), Light(seam - Renderer.View.Y), Light(seam));
        batch.Quad(clouds, place, new(-half.X, seam), new(half.X, seam + Renderer.View.Y), Light(seam), Light(seam + Renderer.View.Y));
    }

    static Color Shade(float light) => new(light, light, light);

    void Stars(Batch batch, int depth, in Matrix3x2 place)
    {
        var (_, speed, _, _, near) = depths[depth];
        var fallen = (float)(gone * speed % Height);
        // At great speed stars draw out into streaks.
        var streak = MathF.Max(0, MathF.Abs(Speed) - 4) * speed * 0.06f;
        foreach (var star in stars[depth])
        {
            var y = (star.Y - fallen + Lean.Y * near) % Height;
            var at = new Vector2(star.X + Lean.X * near, (y < 0 ? y + Height : y) - Height / 2);
            var beat = 0.8f + 0.2f * MathF.Sin((float)(Time.Now % 1000) * star.Beat + star.X * 9);
            var color = star.Color with { A = star.Light * beat * Brightness };
            var half = new Vector2(star.Size, star.Size + streak);
            if (star.Bright && streak == 0)
                batch.Quad(flare, place, at - half * 3.2f, at + half * 3.2f, color, light);
            else
                batch.Quad(dot, place, at - half, at + half, color, light);
        }
    }
}
