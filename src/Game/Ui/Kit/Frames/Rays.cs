/*
 * Draws additive rays with a glow as their child, so that one turn moves both, in unscaled time
 * whatever the game's speed.
 */
namespace Torvane;

/// <summary>Light that turns slowly behind a prize.</summary>
public sealed class Rays : Image
{
    Rays() { }

    public Rays(float size, Color? tint = null) : base("ui/rays", size, size, (tint ?? Ink.Gold).Fade(0.55f))
    {
        Look = new() { Additive = 1 };
        Add(new Image("ui/glow", size * 0.8f, size * 0.8f, (tint ?? Ink.Gold).Fade(0.5f)) { Look = Look });
    }

    protected override void OnFrame() => Transform.Spin(-12 * Time.UnscaledDelta);
}
