/*
 * Stacks a green plate on a dark one; Show slides the knob and fades the green, so that off is the
 * dark plate left bare.
 */
namespace Torvane;

/// <summary>On or off.</summary>
public sealed class Switch : Toggle
{
    /// <summary>
    /// The knob goes (96 - 52) / 2 = 22 each way from the middle.
    /// </summary>
    const float Way = 22, Glide = 0.16f;

    public Image lit, knob;

    Switch() { }

    public Switch(bool on = false, Action<bool> changed = null) : base(96, 52, on, changed)
    {
        Add(new Image("ui/switch", 96, 52, palette: "dark"));
        Add(new Image("ui/switch", 96, 52, palette: "green").Out(out lit));
        Add(new Image("ui/knob", 56, 56).Out(out knob));
    }

    protected override void Show(bool on)
    {
        // Without this a glide still under way would pull against the new place.
        Tweens.Stop(knob.Transform);
        Tweens.Stop(lit);
        var (place, alpha) = (on ? Way : -Way, on ? 1 : 0);
        if (Running)
        {
            knob.Rect.AnchoredMoveXTo(place, Glide).Unscaled();
            lit.FadeTo(alpha, Glide).Unscaled();
            return;
        }
        knob.Rect.AnchoredPosition = new(place, 0);
        lit.Tint = Color.White.Fade(alpha);
    }
}
