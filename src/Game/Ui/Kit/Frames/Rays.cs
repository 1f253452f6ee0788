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

    /// <summary>Next to all the degrees of some days such a small step would be none.</summary>
    protected override void OnFrame() => Transform.LocalRotation = (Transform.LocalRotation - 12 * Time.UnscaledDelta) % 360;
}
