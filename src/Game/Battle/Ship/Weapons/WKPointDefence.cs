/*
 * Scans a circle round the ship for enemy bullets while switched on, and destroys one per scan
 * with an instant hit. OnFrame first keeps the running beam and the turret up to date, then scans
 * when the interval has run out; Shoot aims, draws the beam, plays the effects and removes the
 * bullet. Activate switches the scanning, and two countdowns pace the scan and the beam.
 */
namespace Torvane;

/// <summary>A turret that goes along with the ship and shoots enemy bullets down, one after another.</summary>
public class WKPointDefence : Component
{
    const float Homing = 5;                       // how fast it turns back to the front

    public float radius = 1.5f, interval = 0.02f, laserDur = 0.05f;
    public Transform turret;                      // turns to what it shoots at
    public SceneObject fxScan;
    public LineRenderer lrLaser;
    public Particles fxMuzzle, fxProjExp;
    public Sound acShot = "Zap";

    readonly List<Hit> hits = [];
    float untilScan, untilDark;

    public bool isActivated { get; private set; }

    public void Activate(bool isOn)
    {
        isActivated = isOn;
        // At zero the next frame scans at once instead of waiting out an old countdown.
        untilScan = 0;
        fxScan.SetActive(isOn);
        turret.Host.SetActive(isOn);
    }

    protected override void OnFrame()
    {
        if (lrLaser.On)
        {
            // The beam's start moves with the ship, while its end stays where the bullet was hit.
            lrLaser.Set(Transform.Position, lrLaser.Points[^1]);
            lrLaser.On = (untilDark -= Time.Delta) > 0;
        }
        // Takes off a share of the angle: a frame of 0.02 s gives 0.1, so 90 degrees become 81.
        // Math.Min stops a long frame from swinging past the front.
        turret.LocalRotation -= QorUtil.GetShortestTurn(0, turret.LocalRotation) * Math.Min(1, Time.Delta * Homing);
        if (!isActivated || (untilScan -= Time.Delta) > 0)
            return;
        untilScan = interval;
        Physics.OverlapCircle(Transform.Position, radius, Layers.Mask(Layers.EnemyBullet), hits);
        foreach (var hit in hits)
            if (hit.Object.Get<EBull>() is { canIgnoreDestroyers: false } bullet)
            {
                Shoot(bullet);
                // One bullet per scan; the others wait for the next interval.
                return;
            }
    }

    protected override void OnDisabled() => lrLaser.On = false;

    void Shoot(EBull bullet)
    {
        var at = bullet.Transform.Position;
        turret.Rotation = QorUtil.GetZangleFromTwoPosition(Transform.Position, at);
        fxMuzzle.Emit(2);
        lrLaser.Set(Transform.Position, at);
        (lrLaser.On, untilDark) = (true, laserDur);
        fxProjExp.Transform.Position = at;
        fxProjExp.Emit(5);
        SoundManager.instance.PlaySoundFx(acShot, 0.5f, 0.08f, 1);
        bullet.DestroyByDestroyer();
    }
}
