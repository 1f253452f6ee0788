/*
 * Spawns bats on a timer that starts anew whenever the component is enabled, then starts the gun
 * once, if there is one. Hatch holds the whole sequence, and countSpawn is its progress.
 */
namespace Torvane;

/// <summary>Lets bats out, one after another. When all are out it fires.</summary>
public class HeroEnemyEgg : Component
{
    const float HealthOfBat = 1 / 20f;

    public QorShotCtrl gunShot;
    public float timeSpawn = 2;
    public int maxSpawn = 3;
    public int countSpawn;
    public Transform mTrans;

    Enemy enemy;

    /// <summary>The part of the field in which it hatches.</summary>
    bool IsInside => mTrans.Position is { X: > -3.5f and < 3.5f, Y: > -2.5f and < 5 };

    protected override void OnWake()
    {
        (mTrans, enemy) = (Transform, this.GetEnemy(true));
        WKExtraPool.CreatePool("XP_EggBat");
    }

    protected override void OnEnabled()
    {
        countSpawn = 0;
        Run(Hatch());
    }

    IEnumerator<Wait> Hatch()
    {
        do
        {
            yield return timeSpawn;
            // In a do loop this jumps to the condition below; the count has not changed, so it
            // waits another timeSpawn and looks again.
            if (!IsInside)
                continue;
            if (PoolUtils.Spawn<EggBat>("EggBat", mTrans.Position) is { } bat)
            {
                bat.Transform.SetParent(mTrans.Parent);
                // Taken from the health at this moment: at 200 a bat gets 10, at 100 only 5.
                bat.enemy.SetHp(enemy.hp * HealthOfBat);
            }
            countSpawn++;
        }
        while (countSpawn < maxSpawn);
        if (gunShot != null)
            gunShot.StartShotRoutine();
    }
}
