/*
 * Draws a field of stars as glowing quads that run down the screen and start again at the top.
 * OnFrame eases the pace towards Speed and adds up one shared distance, from which Draw works out
 * where each star is, so the stars themselves never change.
 */
namespace Torvane;

/// <summary>Stars that rush past: the faster, the longer their streaks.</summary>
public sealed class StarStream : Element
{
    const int Count = 90;
    const float Height = 1500, Exposure = 0.035f, Pickup = 2.5f;

    static readonly Look light = new() { Additive = 1 };

    /// <summary>Interface units that the nearest stars cross in a second.</summary>
    public float Speed;

    readonly record struct Star(float X, float Y, float Near, Color Color);

    readonly Star[] stars;
    readonly Picture dot;
    double gone;
    float speed;

    public StarStream() : base("Stars", 720, 1280)
    {
        dot = Atlas.Load("engine/star");
        var chance = new RandomStream(5);
        stars = [.. Enumerable.Range(0, Count).Select(_ => new Star(chance.Range(-380f, 380f), chance.Range(0, Height), MathF.Pow(chance.Value, 2) * 0.85f
            + 0.15f,
            Color.Lerp(Color.Hex("#7FA8FF"), Color.Hex("#E8FBFF"), chance.Value)))];
    }

    protected override void OnFrame()
    {
        // The cap at 1 keeps a long frame from overshooting Speed; unscaled time keeps the stars
        // moving while the game's clock stands still.
        speed += (Speed - speed) * Math.Min(1, Pickup * Time.UnscaledDelta);
        gone += speed * Time.UnscaledDelta;
    }

    protected override void Draw(Batch batch)
    {
        foreach (var star in stars)
        {
            // The remainder keeps the sign of a negative number, hence the added Height: Y 100
            // after 300 units at Near 1 gives -200, then 1300.
            var y = (float)((star.Y - gone * star.Near) % Height);
            var at = new Vector2(star.X, (y < 0 ? y + Height : y) - Height / 2);
            var half = new Vector2(1.2f + 3.4f * star.Near, 2 + speed * star.Near * Exposure);
            batch.Quad(dot, Transform.World, at - half, at + half, star.Color with { A = (0.25f + 0.75f * star.Near) * GroupAlpha }, light);
        }
    }
}
