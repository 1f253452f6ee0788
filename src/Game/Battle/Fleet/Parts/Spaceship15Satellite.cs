/*
 * Keeps a satellite at its place beside the ship, draws it a little late, and fires its volleys.
 * Its real place follows at once from oriPos, ahead and chargeProgress through Place, while
 * OnLateFrame lets the visible child trail after it. Enabling and disabling count it in and out at
 * the owner, so the two must stay paired.
 */
namespace Torvane;

/// <summary>A little gun that flies with ship 15, a moment behind it.</summary>
public sealed class Spaceship15Satellite : Component
{
    const float lerpSpeed = 10, lerpSpeedUI = 8;
    const float overshootDist = 1.25f, overshootHold = 0.25f, overshootDur = 0.25f;

    public Spaceship15 owner;
    public int satIndex;
    public QorHomingShot shot;

    /// <summary>All that is seen of it.</summary>
    public Transform child;

    /// <summary>Seen while it slides into the core.</summary>
    public LineRenderer lrTether;

    /// <summary>Where it rests, from the middle of the ship.</summary>
    public Vector2 oriPos;

    /// <summary>
    /// A factor on the resting distance: 1 at rest, above 1 while it overshoots after joining.
    /// </summary>
    float _chargeProgress, ahead = 1;
    Vector2 seenAt;
    Routine corFire;
    Tween chargeTween, glide;

    /// <summary>The ship's: at 1 it is in the core.</summary>
    public float chargeProgress
    {
        get => _chargeProgress;
        set
        {
            _chargeProgress = value;
            Place();
        }
    }

    protected override void OnEnabled()
    {
        ahead = 1;
        chargeProgress = 0;
        seenAt = owner.Transform.Position; // it flies out of the ship
        owner.CountSats(satIndex, 1);
        Run(Overshoot());
        if (!owner.shipSkin.isUI)
            SoundManager.Instance.PlaySoundFx("Satellite Joins", 0.7f, 0.05f);
    }

    protected override void OnDisabled()
    {
        StopReturn();
        glide.Stop();
        owner.CountSats(satIndex, -1);
    }

    protected override void OnLateFrame()
    {
        // The share is held to 1, so a long frame lands on the place and not past it: 10 * 0.2 s
        // would be 2.
        seenAt = Vector2.Lerp(seenAt, Transform.Position, Math.Clamp((owner.shipSkin.isUI ? lerpSpeedUI : lerpSpeed) * Time.Delta, 0, 1));
        child.Position = seenAt;
        lrTether.On = _chargeProgress > 0;
        if (lrTether.On)
            lrTether.Set(seenAt, owner.Transform.Position);
    }

    /// <summary>The charge was called off.</summary>
    public void ReturnToOri(float from, float seconds)
    {
        StopReturn();
        chargeTween = Tweens.Drive(this, from, 0, seconds, value => chargeProgress = value);
    }

    public void StopReturn() => chargeTween.Stop();

    public void StartFiring(int shots, float gap)
    {
        StopFiring();
        corFire = Run(Volley(shots, gap));
    }

    public void StopFiring() => Halt(corFire);

    /// <summary>
    /// Charge draws it in, ahead pushes it out. With oriPos (2, 0), ahead 1.25 and charge 0.5 the
    /// factor is 0.625, which puts it at (1.25, 0).
    /// </summary>
    void Place() => Transform.LocalPosition = oriPos * (ahead * (1 - Math.Clamp(_chargeProgress, 0, 1)));

    IEnumerator<Wait> Volley(int shots, float gap)
    {
        for (var i = 0; i < shots; i++)
        {
            // A shot that is banned is lost, not put off: the round and its gap still count.
            if (owner.shipSkin.ctrl?.playerCtrl is { GetShootBanned: false })
            {
                shot._TargetTransform = owner.GetMissileTarget(0);
                shot.Shot();
            }
            yield return gap;
        }
    }

    IEnumerator<Wait> Overshoot()
    {
        yield return Wait.Frame;
        ahead = overshootDist;
        Place();
        yield return overshootHold;
        glide.Stop();
        glide = Tweens.Drive(this, ahead, 1, overshootDur, value =>
        {
            ahead = value;
            Place();
        });
    }
}
