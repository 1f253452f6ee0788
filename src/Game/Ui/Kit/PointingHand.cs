/*
 * Moves a hand and a ring in one rhythm of two Beats, begun each time the element is enabled and
 * stopped when it is disabled.
 */
namespace Torvane;

/// <summary>A hand whose finger taps on its place, again and again: press here.</summary>
public sealed class PointingHand : Sheet
{
    const float Beat = 0.55f, Lift = 26;

    public Image ring;
    public Icon hand;

    PointingHand() { }

    public PointingHand(float size = 110) : base("Hand")
    {
        this.Sized(size, size);
        Add(new Image("engine/ring", size, size, Ink.Gold) { Look = new() { Additive = 1 } }.Out(out ring));
        // The picture's fingertip lies at its pivot.
        Add(new Icon("hand", size).Out(out hand));
        // Puts the fingertip, not the picture's middle, on the ring's centre when the hand's
        // position is zero.
        hand.Rect.Pivot = new(0.4f, 0.92f);
        hand.Look = new() { Glow = 0.9f, GlowColor = Ink.Deep };
    }

    protected override void OnEnabled()
    {
        // Start values are set anew, since OnDisabled leaves the parts wherever their tweens
        // stopped.
        hand.Transform.LocalPosition = new(Lift * 0.5f, -Lift);
        hand.Transform.LocalMoveTo(default, Beat).With(Ease.InOutSine).BackAndForth().Unscaled();
        ring.Transform.LocalScale = new(0.3f);
        ring.Tint = Ink.Gold;
        // Waits one Beat for the finger to land, then takes 1.1 seconds, as long as the hand's way
        // there and back.
        ring.Transform.ScaleTo(1.5f, Beat * 2).With(Ease.OutQuad).Delay(Beat).Loop().Unscaled();
        ring.FadeTo(0, Beat * 2).With(Ease.InQuad).Delay(Beat).Loop().Unscaled();
    }

    protected override void OnDisabled()
    {
        Tweens.Stop(hand.Transform);
        Tweens.Stop(ring.Transform);
        Tweens.Stop(ring);
    }
}
