namespace Torvane;

/// <summary>The extra shot of the evolved ship 7: it flies to a place and explodes there.</summary>
[StandIn]
public partial class WKEvolveBull7Explosion : Component
{
    public BulletController bulletCtrl;

    public void Fire(Vector2 target) => PoolUtils.Despawn(Transform, false);
}
