/*
 * Show restarts a label at 40% of its size, lets it pop up, rise and fade, and returns it to the
 * pool after Life seconds.
 */
namespace Torvane;

/// <summary>A number that springs up, rises and fades.</summary>
public sealed class DamageNumber : Component
{
    const float Life = 0.8f, Rise = 0.9f, FadeFrom = 0.45f;

    public Label text;
    public float size = 0.01f;

    public void Show(long damage)
    {
        text.Text = Grouped(damage);
        text.Tint = text.Tint.Fade(1);
        Transform.LocalScale = new(size * 0.4f);
        Transform.ScaleTo(size, 0.2f).With(Ease.OutBack);
        Transform.MoveYTo(Transform.Position.Y + Rise, Life).With(Ease.OutCubic);
        // The fade starts at 0.45 s and takes 0.35 s, so it ends just as the object is despawned.
        text.FadeTo(0, Life - FadeFrom).Delay(FadeFrom);
        Pools.Despawn(Host, Life);
    }

    protected override void OnDisabled()
    {
        Tweens.Stop(Transform);
        Tweens.Stop(text);
    }
}
