namespace Torvane;

/// <summary>Lets a beam grow thin and go out. Shown again, it has its old width.</summary>
public class WKFadeOutBeam : Component
{
    public LineRenderer line;
    public float oriWidth;                        // the line's own, where none is set
    public bool resetWidthOnEnable;
    public float duration = 0.25f;

    Tween twn;

    public void FadeOut()
    {
        twn.Stop();
        twn = line.DOWidthMultiplier(0, duration);
    }

    protected override void OnEnabled()
    {
        if (oriWidth == 0)
            oriWidth = line.Width;
        if (!resetWidthOnEnable)
            return;
        twn.Stop();
        line.Width = oriWidth;
    }
}
