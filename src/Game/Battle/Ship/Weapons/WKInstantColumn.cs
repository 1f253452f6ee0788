/*
 * Raises a column and takes it down after lifeTime. Activate(true) turns on the collider and
 * effects, fires the laser once and starts Expire, which calls Activate(false) to fade the line.
 * Meanwhile, contacts go to OnHitEnemy or OnHitStone, which subclasses override.
 */
namespace Torvane;

/// <summary>A column of light from the bottom of the field to its top, for a moment.</summary>
public abstract class WKInstantColumn : Component
{
    const float FadeTime = 0.5f;

    public float lifeTime = 2;
    public WKLaser rayLaser;                      // strikes once when the column rises
    public Particles ps, psStart;                 // in all of it; at its foot
    public LineRenderer line;
    public Collider col;
    public Sound[] acActivation = [];
    public bool isActivated;

    float oriLineWidth = 5;
    Routine corDeactivate;
    Tween twnDisable;

    public virtual void Activate(bool isOn)
    {
        isActivated = isOn;
        // A fade still running would keep narrowing a column that has just risen again.
        twnDisable.Stop();
        col.On = isOn;
        if (!isOn)
        {
            ps.Stop();
            twnDisable = Tweens.Drive(this, line.Width, 0, FadeTime, width => line.Width = width);
            return;
        }
        // Rising again restarts the countdown, so lifeTime runs from the latest activation.
        Halt(corDeactivate);
        corDeactivate = Run(Expire());
        if (psStart != null && Player.Instance != null)
            psStart.Transform.Position = psStart.Transform.Position with { Y = Player.Instance.Transform.Position.Y };
        ps.Play();
        // An earlier fade may have left the width at 0 or part way.
        line.Width = oriLineWidth;
        SoundManager.Instance.PlaySoundFx(acActivation);
        rayLaser?.FireSingleShot();
    }

    /// <summary>
    /// Read before any fade changes it, as each activation restores this width.
    /// </summary>
    protected override void OnWake() => oriLineWidth = line.Width;

    protected override void OnContactEnter(Collider other)
    {
        if (other.GetEnemy(true) is { } enemy)
            OnHitEnemy(enemy);
        else if (other.Get<Stone>() is { } stone)
            OnHitStone(stone);
    }

    protected virtual void OnHitEnemy(Enemy enemy) { }

    protected virtual void OnHitStone(Stone stone) { }

    IEnumerator<Wait> Expire()
    {
        yield return lifeTime;
        Activate(false);
    }
}
