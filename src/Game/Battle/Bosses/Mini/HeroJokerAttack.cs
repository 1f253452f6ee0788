/*
 * Carries out the joker's attacks: two guns, a melee that switches a collider off for a while, and
 * a stream of bubbles. AttackBubble only sets the flag and the count; OnFrame does the spawning.
 */
namespace Torvane;

/// <summary>The tricks themselves, called by the joker's clips.</summary>
public class HeroJokerAttack : Component
{
    const int Balls = 20;
    const float MeleeTime = 2.5f, HalfWidth = 3.5f, Bottom = -7;

    public Collider boxCollider;
    public QorShotCtrl ubhShotLeft, ubhShotRight;
    public Vector2 posFireBubble;
    public bool isFireBubble;
    public int countBubble;

    public void AttackMelee() => Run(Melee());

    public void AttackThrowLeft() => ubhShotLeft.StartShotRoutine();

    public void AttackThrowRight() => ubhShotRight.StartShotRoutine();

    public void AttackBubble()
    {
        (countBubble, isFireBubble) = (0, true);
        SoundManager.instance.PlaySoundFx("Run Bubble");
    }

    protected override void OnFrame()
    {
        if (!isFireBubble)
            return;
        // One bubble a frame, each at a random place along the bottom edge.
        posFireBubble = new(Rand.Range(-HalfWidth, HalfWidth), Bottom);
        PoolUtils.Spawn("BullJoker2", posFireBubble);
        // The count rises before the test, so the twentieth bubble clears the flag.
        isFireBubble = ++countBubble < Balls;
    }

    IEnumerator<Wait> Melee()
    {
        boxCollider.On = false;
        yield return MeleeTime;
        boxCollider.On = true;
    }
}
