namespace Torvane;

/// <summary>Something that can be set off.</summary>
public class WKBomb : Component
{
    public Template prefabExplosion;
    public SceneObject container;          // hidden when it goes off; by default itself

    public void Explode()
    {
        if (prefabExplosion != null)
            PoolUtils.Spawn(prefabExplosion, Transform.Position);
        // One that was thrown goes back for the next throw.
        if (container != null || !Pools.Despawn(Host))
            (container ?? Host).SetActive(false);
    }
}
