namespace Torvane;

/// <summary>What a bullet bursts into: a sound, a flash, and a shot of its own. Bursts of one kind can turn a little further each time.</summary>
public class WKEBullExplosion : Component
{
    /// <summary>The angle of the last burst of each kind.</summary>
    public static readonly Dictionary<string, float> currentRotation = [];

    public bool useDespawn;
    public float explosionRotateStep;
    public string explosionId = "";
    public Particles ps;
    public AudioSource aSrc;
    public QorShotCtrl ctrl;               // fires in place of the shot
    public QorBaseShot shot;
    public float disableDelay;
    public WKEBull owner;                  // nothing where no bullet set it off
    public float shotOriSpeed;

    public void Explode()
    {
        if (explosionRotateStep != 0 && !string.IsNullOrEmpty(explosionId))
            Transform.Rotation = currentRotation[explosionId] = currentRotation.TryGetValue(explosionId, out var last) ? last + explosionRotateStep : 0;
        if (ctrl != null)
            ctrl.StartShotRoutine();
        else if (shot != null)
            Fire();
        if (aSrc != null)
            aSrc.Play();
        if (ps != null)
            ps.Play();
        if (disableDelay > 0)
            Run(DelayDisable());
        else
            Host.SetActive(false);
    }

    void Fire()
    {
        if (shotOriSpeed == 0)
            shotOriSpeed = shot._BulletSpeed;
        shot._BulletSpeed = shotOriSpeed * (owner != null ? owner.speedMult : 1);
        if (owner != null && owner.expBullNumOverride > 0)
            shot._BulletNum = owner.expBullNumOverride;
        shot.Shot();
    }

    IEnumerator<Wait> DelayDisable()
    {
        yield return disableDelay;
        if (useDespawn)
            PoolUtils.Despawn(Transform, false);
        else
            Host.SetActive(false);
    }
}
