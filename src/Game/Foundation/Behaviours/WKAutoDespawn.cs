namespace Torvane;

/// <summary>Gives its object back to the shared pool after a while.</summary>
public sealed class WKAutoDespawn : Component
{
    public float lifeTime;

    protected override void OnEnabled()
    {
        if (lifeTime > 0)
            PoolUtils.Despawn(Transform, lifeTime);
    }
}
