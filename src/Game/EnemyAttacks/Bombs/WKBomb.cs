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
        (container ?? Host).SetActive(false);
    }
}
