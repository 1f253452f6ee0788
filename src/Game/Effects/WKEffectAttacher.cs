/*
 * Takes its target's position every frame, until the target is null or inactive or the delay runs
 * out; then it lets go and returns to the pool.
 */
namespace Torvane;

/// <summary>An effect from the pool that follows something.</summary>
[StandIn]
public partial class WKEffectAttacher : Component
{
    public Transform target;
    public float detachDelay = -1;

    public void Detach()
    {
        target = null;
        PoolUtils.Despawn(Transform, true);
    }

    protected override void OnFrame()
    {
        // Exactly -1 skips the countdown; 0 detaches on the first frame.
        if (target == null || !target.Host.Active || detachDelay != -1 && (detachDelay -= Time.Delta) <= 0)
            Detach();
        else
            Transform.Position = target.Position;
    }
}
