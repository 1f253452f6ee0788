/*
 * Runs a ring of callbacks: a fade-in ends in StartMove, which sets timers for the shot and for
 * leaving; Moving fades it out, turns it and calls MoveRandom, whose flight ends in the next
 * fade-in. The fade and the movement are held in separate tweens, and disabling stops both along
 * with the timers.
 */
namespace Torvane;

/// <summary>Fades in, shoots, fades out, and moves on unseen. Only while it is seen can it be hit.</summary>
public class TeleShootingEnemy : Component
{
    const float AppearTime = 0.5f, ChangeTime = 1, ShootAfter = 0.5f, LeaveAfter = 2, TurnSpeed = 400, MoveSpeed = 6;

    public Transform vectorDown;                  // a point ahead of it
    public QorRandomShot gunEnemy;
    public Collider colider;
    public List<SpriteRenderer> mat = [];         // what fades
    public float speedRotate = 4;                 // degrees a second, towards the ship
    public bool isLookAtCharacter;

    Tween twn, move;
    float _alpha = 1;

    public float alpha
    {
        get => _alpha;
        // Writes through to each sprite, so a fade has only one value to drive.
        set
        {
            _alpha = value;
            foreach (var part in mat)
                part.Alpha = value;
        }
    }

    public void Fade(float to, float dur, Action onComplete)
    {
        // The fade before it is stopped first, so two never drive alpha at once; the new one
        // starts from the present alpha.
        twn.Stop();
        twn = Tweens.Drive(this, alpha, to, dur, value => alpha = value).Then(onComplete);
    }

    public void StartMove()
    {
        colider.On = isLookAtCharacter = true;
        // Both timers run from the same moment: the shot comes at 0.5 seconds, the leaving at 2.
        After(ShootAfter, Shooting);
        After(LeaveAfter, Moving);
    }

    public void Shooting() => gunEnemy.Shot();

    public void Moving()
    {
        // While frozen it stays visible and can be hit, and asks again every half second.
        if (EnemyPupple.IsFrozen(this))
        {
            After(ShootAfter, Moving);
            return;
        }
        // Off before the fade starts, so it cannot be hit while fading, and OnFrame does not pull
        // against the turn.
        isLookAtCharacter = colider.On = false;
        var angle = Transform.Rotation + Rand.Range(-60, 60);
        Fade(0, ChangeTime, () => move = Transform.TurnTo(angle, TurnSpeed).BySpeed().Then(MoveRandom));
    }

    public void MoveRandom()
    {
        Vector2 at = Transform.Position, ahead = vectorDown.Position;
        var target = new MathfVector(at, ahead).CheckInsideCamera(ahead + Rand.Range(2.5f, 3.5f) * (ahead - at), out _);
        move = Transform.MoveTo(target, MoveSpeed).BySpeed().Then(() =>
        {
            // It already turns to the ship while fading in, but the collider waits for StartMove.
            isLookAtCharacter = true;
            Fade(1, ChangeTime, StartMove);
        });
    }

    protected override void OnEnabled() => Fade(1, AppearTime, StartMove);

    protected override void OnDisabled()
    {
        CancelAll();
        twn.Stop();
        move.Stop();
        Transform.LocalRotation = 0;
        alpha = 1;                                // whoever comes next out of the pool is seen flying in
        isLookAtCharacter = false;
    }

    protected override void OnFrame()
    {
        if (isLookAtCharacter && PlayerController.hasInstance && !EnemyPupple.IsFrozen(this))
            Transform.Rotation = EnemyPupple.Toward(Transform.Rotation,
                QorUtil.GetZangleFromTwoPosition(PlayerController.Instance.Transform, Transform), speedRotate * Time.Delta);
    }
}
