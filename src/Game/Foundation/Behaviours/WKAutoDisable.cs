namespace Torvane;

/// <summary>Hides its object after a while, and may leave another one in its place.</summary>
public sealed class WKAutoDisable : Component
{
    public float lifeTime;
    public bool despawn; // back to the shared pool
    public Template spawnOnDisablePrefab;

    protected override void OnEnabled()
    {
        if (lifeTime > 0)
            Run(Live());
    }

    IEnumerator<Wait> Live()
    {
        yield return lifeTime;
        if (spawnOnDisablePrefab != null)
            PoolUtils.Spawn(spawnOnDisablePrefab, Transform.Position);
        if (despawn)
            PoolUtils.Despawn(Transform, false);
        else
            Host.SetActive(false);
    }
}
