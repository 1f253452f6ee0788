namespace Torvane;

/// <summary>An effect from the pool that follows something.</summary>
[StandIn]
public partial class WKEffectAttacher : Component
{
    public Transform target;
    public float detachDelay = -1;

    public void Detach() => PoolUtils.Despawn(Transform, true);
}
