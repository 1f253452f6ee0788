namespace Torvane;

/// <summary>A bar that fills from 0 to 1: by the amount of an image, or by the scale of an object.</summary>
public class WKProgressBar : Component
{
    public float barWidth;                 // how far the indicator goes
    public Transform indicator;
    public bool useScale, isVertical;
    public Transform tFill;
    public Image imgBg, imgFill;
    public Image[] subFills = [];
    public bool useSubBars = true;
    public WKProgressBar[] subBars = [];
    public Label txtPercentage;
    public Tween twnProg;

    public float progress
    {
        get => !useScale ? imgFill.Amount : isVertical ? tFill.LocalScale.Y : tFill.LocalScale.X;
        set => OnSetProgress(value);
    }

    protected override void OnWake()
    {
        if (useScale && tFill == null)
            tFill = imgFill != null ? imgFill.Transform : Transform;
    }

    /// <summary>The fill and the text keep to 0 to 1; the indicator and the other bars get the value as it is.</summary>
    public virtual void OnSetProgress(float value)
    {
        var share = Math.Clamp(value, 0, 1);
        if (useScale)
            tFill.LocalScale = isVertical ? new(1, share) : new(share, 1);
        else
        {
            imgFill.Amount = share;
            foreach (var image in subFills)
                image.Amount = share;
        }
        if (txtPercentage != null)
            txtPercentage.Text = Percent(progress);
        if (indicator != null)
            indicator.LocalPosition = new(barWidth * value, 0);
        if (useSubBars)
            foreach (var bar in subBars)
                bar.OnSetProgress(value);
    }

    public virtual void TweenProgress(float from, float to, float duration)
    {
        KillTween();
        OnSetProgress(from);
        twnProg = SlideTo(to, duration);
    }

    public virtual void TweenProgress(float to, float duration)
    {
        KillTween();
        twnProg = SlideTo(to, duration);
    }

    public virtual void KillTween() => twnProg.Stop();

    internal static string Percent(float share) => $"{MathF.Ceiling(MathF.Round(share * 100, 3))}%";

    Tween SlideTo(float to, float duration) => Tweens.Drive(this, () => progress, OnSetProgress, to, duration).With(Ease.Linear);
}
