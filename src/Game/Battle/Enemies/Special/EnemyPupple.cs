/*
 * Drives a roaming enemy as a ring of callbacks: RotateRandomMove turns it, the end of the turn
 * calls MoveRandom, and the end of that flight calls RotateRandomMove again. An attack takes the
 * place of a turn. Unless typeEne is MoveRandom, the attack is handed to the animator through
 * NextStep, and the ring stands still until a clip event calls EndFireLaser or EndFireBullet. The
 * edge met in one flight is carried to the next turn in bonusAngleRotate.
 */
namespace Torvane;

public enum EneBehavior { MoveRandom, FireLaser, GunShot, JumRandom }

/// <summary>
/// A roamer: it turns, flies on, turns again, and attacks now and then. The clips of its gun tell it through <see cref="PupbleEneAnimCtr"/> when
/// an attack is over.
/// </summary>
public class EnemyPupple : Component
{
    const float TurnToShip = 720, AttackPause = 2, JumpTime = 1, IcePause = 0.25f;

    public EneBehavior typeEne;
    public Transform vectorDown;                  // a point ahead of it
    public int rateLookAtChar = 50, rateAttack = 10;
    public float speed = 1;
    public Animator anim;
    public QorLinearShot gunShot;
    public float bonusAngleRotate;                // away from an edge that it has met
    public bool isLookAtCharacter;

    /// <summary>
    /// The latest turn, flight or jump, kept so that disabling can stop it before its callback
    /// carries the ring on.
    /// </summary>
    Tween twn;

    public void RotateRandomMove()
    {
        // Frozen is asked only between steps, and again every quarter of a second until it thaws.
        if (IsFrozen(this))
        {
            After(IcePause, RotateRandomMove);
            return;
        }
        // A rateAttack of 0 rules attacks out, and a helpless enemy goes on roaming instead.
        if (Rand.Range(0, 100) < rateAttack && Get<Enemy>() is not { isHelpless: true })
        {
            Attack();
            return;
        }
        // Facing the ship takes no account of the edge. Otherwise a bonus of 180 at rotation 30
        // gives 210, which heads back.
        var angle = Rand.Range(0, 100) < rateLookAtChar ? AngleBetweenCharacter()
            : Transform.Rotation + (bonusAngleRotate != 0 ? bonusAngleRotate : Rand.Range(-40, 40));
        twn = Transform.TurnTo(angle, speed * Rand.Range(350, 450)).BySpeed().Then(MoveRandom);
    }

    public void MoveRandom()
    {
        Vector2 at = Transform.Position, ahead = vectorDown.Position;
        // The gap to the point ahead is the unit of length: from (0, 0) with the point at (0, -1),
        // the target lies between y -3.5 and -4.5.
        var target = CheckInsideCamera(ahead + Rand.Range(2.5f, 3.5f) * (ahead - at));
        if (typeEne != EneBehavior.JumRandom)
        {
            twn = Transform.MoveTo(target, speed * Rand.Range(2.8f, 3.2f)).BySpeed().Then(RotateRandomMove);
            return;
        }
        // Stopped before the new tweens start, or it would stop those too; the scale then grows
        // from one.
        Tweens.Stop(Transform);
        Transform.LocalScale = Vector2.One;
        Transform.ScaleTo(1.5f, JumpTime / 2).With(Ease.InOutExpo).BackAndForth(2);
        twn = Transform.JumpTo(target, 1, 1, JumpTime).Then(() => After(Rand.Range(0.8f, 1.2f), RotateRandomMove));
    }

    public Vector2 CheckInsideCamera(Vector2 point)
    {
        point = new MathfVector(Transform.Position, vectorDown.Position).CheckInsideCamera(point, out var met);
        // Written on each call, so a flight that meets no edge clears the bonus.
        bonusAngleRotate = met switch { MathfVector.Edge.Side => Rand.Range(160, 200), MathfVector.Edge.End => Rand.Range(140, 220), _ => 0 };
        return point;
    }

    /// <summary>The angle at which its lower side faces the ship.</summary>
    public float AngleBetweenCharacter() =>
        PlayerController.hasInstance ? QorUtil.GetZangleFromTwoPosition(PlayerController.Instance.Transform, Transform) : Transform.Rotation;

    public void StopLookChar()
    {
        isLookAtCharacter = false;
        // Back to 0 before the clip ends, or Rest would lead straight into the attack again.
        anim.Set("NextStep", 0);
    }

    public void FireBullet()
    {
        anim.Set("NextStep", 0);
        gunShot.Shot();
    }

    public void EndFireLaser() => GoOn();

    public void EndFireBullet()
    {
        // Tracking must end before the next turn, or OnFrame would pull against the tween.
        isLookAtCharacter = false;
        GoOn();
    }

    protected override void OnEnabled() => RotateRandomMove();

    protected override void OnDisabled()
    {
        CancelAll();
        twn.Stop();
        Transform.LocalRotation = 0;
        isLookAtCharacter = false;
    }

    protected override void OnFrame()
    {
        if (isLookAtCharacter && !IsFrozen(this))
            LookAtCharacterByLert();
    }

    void Attack()
    {
        if (typeEne != EneBehavior.MoveRandom)
        {
            isLookAtCharacter = true;
            anim.Set("NextStep", typeEne == EneBehavior.FireLaser ? 1 : 2);
            return;
        }
        // This kind needs no clip: it turns, fires and sets its own timer for going on.
        twn = Transform.TurnTo(AngleBetweenCharacter(), 300).BySpeed().Then(() =>
        {
            bonusAngleRotate = 0;
            gunShot.Shot();
            After(AttackPause, RotateRandomMove);
        });
    }

    void LookAtCharacterByLert() => Transform.Rotation = Toward(Transform.Rotation, AngleBetweenCharacter(), TurnToShip * Time.Delta);

    void GoOn()
    {
        bonusAngleRotate = 0;
        RotateRandomMove();
    }

    internal static bool IsFrozen(Component habit) => habit.Get<Enemy>() is { checkFrozen: true };

    /// <summary>The short way to an angle, but no further than a step.</summary>
    internal static float Toward(float angle, float wanted, float most) => angle + Math.Clamp(WKUtils.ShortWay(wanted - angle), -most, most);
}
