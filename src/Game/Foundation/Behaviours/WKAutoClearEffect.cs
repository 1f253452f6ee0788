namespace Torvane;

/// <summary>Wipes an effect and its trails when its object is hidden, so that nothing of one life shows in the next.</summary>
public sealed class WKAutoClearEffect : Component
{
    public bool autoRepeat1F = true; // again one frame later, for what was still on its way
    public bool resetOnEnable;       // wipe and play when shown
    public Particles ps;
    public TrailRenderer[] trs = [];

    public void Clear()
    {
        ActualClear();
        if (autoRepeat1F)
            After(0, ActualClear);
    }

    public void ActualClear()
    {
        if (ps != null)
            ps.Clear();
        foreach (var trail in trs)
            trail.Clear();
    }

    protected override void OnEnabled()
    {
        if (!resetOnEnable)
            return;
        Clear();
        if (ps != null)
            ps.Play();
    }

    protected override void OnDisabled() => Clear();
}
