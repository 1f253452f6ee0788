namespace Torvane;

/// <summary>Lets a pattern bullet burst into more of them.</summary>
public class WKEBull : Component
{
    public float[] explodeDelayRange = [0, 0]; // seconds; it bursts only if both are above 0
    public Template prefabExplosion;
    public WKEBullExplosion explosion;
    public bool useDefRotation;
    public float speedMult = 1;
    public int expBullNumOverride;
    public bool reuseExp;

    Routine fuse;

    protected override void OnEnabled() => Arm();

    /// <summary>Called again by the shot that sends it out, which may have changed its delay.</summary>
    public void Arm()
    {
        Halt(fuse);
        if (explodeDelayRange is [> 0, > 0] && prefabExplosion != null)
            fuse = Run(DelayExplode());
    }

    public void Explode()
    {
        if (!reuseExp || explosion == null && prefabExplosion != null)
        {
            explosion = PoolUtils.Spawn<WKEBullExplosion>(prefabExplosion, Transform.Position);
            explosion.Transform.SetParent(QorObjectPool.Instance.Transform);
        }
        if (explosion != null)
        {
            explosion.owner = this;
            explosion.Transform.Position = Transform.Position;
            explosion.Transform.Rotation = useDefRotation ? 0 : Transform.Rotation;
            explosion.Host.SetActive(false);
            explosion.Host.SetActive(true);
            explosion.Explode();
        }
        Destroy();
    }

    public void Destroy() => Host.SetActive(false);

    IEnumerator<Wait> DelayExplode()
    {
        yield return explodeDelayRange.GetRandomWithin();
        Explode();
    }
}
