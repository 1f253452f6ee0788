/*
 * Progress is not stored but read back from the offset of the moving edge, so a tween starts from
 * wherever the fill stands.
 */
namespace Torvane;

/// <summary>A bar whose fill is stretched by one of its edges.</summary>
public class WKProgressBar_HStretch : Component
{
    public bool useRight = true;
    public float barWidth;
    public RectTransform fill;
    public Label txtPercentage;
    public Tween twnProg;

    public float progress
    {
        get => (barWidth - (useRight ? -fill.OffsetMax.X : fill.OffsetMin.X)) / barWidth;
        set
        {
            // With barWidth 200, a value of 0.25 gives an inset of 150, and the getter returns
            // (200 - 150) / 200 = 0.25.
            var inset = (1 - value) * barWidth;
            if (useRight)
                fill.OffsetMax = fill.OffsetMax with { X = -inset };
            else
                fill.OffsetMin = fill.OffsetMin with { X = inset };
            if (txtPercentage != null)
                txtPercentage.Text = WKProgressBar.Percent(value);
        }
    }

    protected override void OnBegin()
    {
        // The getter divides by barWidth, so a bar left at 0 takes the width its fill has at the
        // start.
        if (barWidth == 0)
            barWidth = fill.Width;
    }

    public void TweenProgress(float from, float to, float duration)
    {
        twnProg.Stop();
        progress = from;
        twnProg = Tweens.Drive(this, () => progress, v => progress = v, to, duration).With(Ease.Linear);
    }
}
