/*
 * Ends a blast by handing its object back to the pool when Explode runs.
 */
namespace Torvane;

/// <summary>A blast whose collider grows.</summary>
[StandIn]
public partial class WKBombExplosion : Component
{
    public BulletController bulletCtrl, bulletCtrlCenter;
    public Particles psExpCenter;

    public void Explode() => PoolUtils.Despawn(Transform, false);
}
