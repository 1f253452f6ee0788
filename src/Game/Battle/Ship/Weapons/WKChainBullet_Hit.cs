namespace Torvane;

/// <summary>The sparks on what a lightning has hit. They go with it, and back to the pool when they are out.</summary>
public sealed class WKChainBullet_Hit : Component
{
    public Particles ps;
    public Transform target;
    public Action ReleaseAction;

    public void Follow(Transform target)
    {
        this.target = target;
        ps.Restart();
    }

    protected override void OnWake() => ReleaseAction ??= () => PoolUtils.Despawn(Transform, false);

    protected override void OnFrame()
    {
        if (!ps.IsPlaying)
            ReleaseAction();
        else if (target != null && target.Host.Active)
            Transform.Position = target.Position;
    }
}
