/*
 * Waits, flies to posStart, and then fires gun2 and gun1 by turns without end.
 */
namespace Torvane;

/// <summary>Flies in, and fires its two guns in turn.</summary>
public class MiniBossShit : MiniBossBase
{
    const float FlyIn = 1.5f;

    public Transform posStart;
    public float delaySpawn;
    public float delayAttack = 2;
    public QorShotCtrl gun1, gun2;
    public Animator animBoss;
    public int stepAttack = 1;

    protected override void OnBegin()
    {
        // Sets isCounted in the base, without which OnDestroyed would not lower SpawnEnemy.count.
        base.OnBegin();
        Strengthen(enemy);
        Run(Come());
    }

    IEnumerator<Wait> Come()
    {
        yield return delaySpawn;
        mTrans.MoveTo(posStart.Position, FlyIn);
        // Starts along with the flight: the first shot comes after 2 + 1.2 seconds, when the 1.5
        // of the flight are over.
        Run(Attack());
    }

    IEnumerator<Wait> Attack()
    {
        while (true)
        {
            yield return delayAttack;
            animBoss.Set("isAttack", true);
            yield return 1.2f;
            (stepAttack == 1 ? gun2 : gun1).StartShotRoutine();
            stepAttack = stepAttack == 1 ? 2 : 1;
            yield return 0.5f;
            animBoss.Set("isAttack", false);
        }
    }
}
