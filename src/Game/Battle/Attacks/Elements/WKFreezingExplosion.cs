/*
 * Runs a cold blast in two stages. Enabling it plays the clip and shows what is seen beforehand;
 * Explode then chills a ship within the radius at once, and from there on OnFrame cools it for as
 * long as it stays inside. Deactivate ends it, by the pool or by hiding the object. OnWake must
 * have run first, as it works out the squared radius and the configured temperatures.
 */
namespace Torvane;

/// <summary>A blast of cold that its clip sets off, and the cold field that it leaves.</summary>
public class WKFreezingExplosion : Component
{
    public Sound acExp;
    public float radius = 2;
    public float expTemp = -20;                   // of the blast
    public float tempPerSec = -10;                // of the field
    public GameplayConfigId expTempRmId, tempPerSecRmId; // values that take the place of those
    public Animator anim;
    public Particles fxExp;
    public SceneObject[] disableOnExp = [];       // what is seen before it
    public bool despawnOnDeactivate = true;

    /// <summary>
    /// Both are squares, which spares a root: with radius 2 the limit is 4, so a ship 1 across and
    /// 1 up (2) is reached, and one 2 across and 1 up (5) is not. A later change of radius does not
    /// reach sqrRad.
    /// </summary>
    public float sqrRad = 4, sqrDist;
    public bool exploded;

    bool ReachesShip
    {
        get
        {
            if (Player.Instance == null)
                return false;
            // Reading this property also writes sqrDist; without a ship the old value stays.
            sqrDist = Vector2.DistanceSquared(Player.Instance.Transform.Position, Transform.Position);
            return sqrDist <= sqrRad;
        }
    }

    public void Explode()
    {
        exploded = true;
        ShowBefore(false);
        fxExp?.Play();
        // The whole change comes in one go, unlike that of the field, which OnFrame spreads by
        // time.
        if (ReachesShip)
            Player.Instance.temperature += expTemp;
        if (acExp != null)
            SoundManager.instance.PlaySoundFx(acExp);
    }

    public void Deactivate()
    {
        if (despawnOnDeactivate)
            PoolUtils.Despawn(Transform, false);
        else
            Host.SetActive(false);
    }

    protected override void OnWake()
    {
        sqrRad = radius * radius;
        if (expTempRmId != GameplayConfigId.None)
            expTemp = GameplayConfig.Get(expTempRmId);
        if (tempPerSecRmId != GameplayConfigId.None)
            tempPerSec = GameplayConfig.Get(tempPerSecRmId);
    }

    protected override void OnEnabled()
    {
        anim?.Play("Attack", 0);
        ShowBefore(true);
    }

    protected override void OnFrame()
    {
        // At -10 a second, a frame of 0.02 seconds asks for -0.2.
        if (exploded && ReachesShip)
            Player.Instance.AddTempInFrame(tempPerSec * Time.Delta);
    }

    /// <summary>
    /// Without this, an object shown again would cool the ship before its new blast.
    /// </summary>
    protected override void OnDisabled() => exploded = false;

    void ShowBefore(bool on)
    {
        foreach (var thing in disableOnExp)
            thing.SetActive(on);
    }
}
