namespace Torvane;

/// <summary>An effect that plays exactly while this object is shown.</summary>
public sealed class WKAutoPlayParticle : Component
{
    public Particles ps;

    protected override void OnEnabled()
    {
        if (ps != null)
            ps.Play();
    }

    protected override void OnDisabled()
    {
        if (ps != null)
            ps.Stop();
    }
}
