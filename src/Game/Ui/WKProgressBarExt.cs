namespace Torvane;

/// <summary>A bar that can jump up at once, and tells of a large jump.</summary>
public class WKProgressBarExt : WKProgressBar
{
    public bool instantHigher;
    public float higherProgThreshold = 0.2f;
    public Action onSetHigherProg;

    public override void OnSetProgress(float value)
    {
        if (value > progress + higherProgThreshold)
            onSetHigherProg?.Invoke();
        base.OnSetProgress(value);
    }

    public override void TweenProgress(float to, float duration)
    {
        if (!instantHigher || to <= progress)
        {
            base.TweenProgress(to, duration);
            return;
        }
        KillTween();
        OnSetProgress(to);
    }
}
