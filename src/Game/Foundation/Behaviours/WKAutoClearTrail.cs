namespace Torvane;

/// <summary>Starts each life without the trail of the last.</summary>
public sealed class WKAutoClearTrail : Component
{
    public TrailRenderer tr;

    protected override void OnEnabled()
    {
        if (tr != null)
            tr.Clear();
    }
}
