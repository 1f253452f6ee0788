/*
 * Gives ordinary enemies a frozen attack, a shield or bomb bullets while the matching trap is on.
 * OnFrame asks again in each frame for whatever is no boss, so the chances are per frame, and the
 * shared counts in TrapManager are what limits the number turned.
 */
namespace Torvane;

/// <summary>What an opponent's traps make of the enemies on the field: each turns only a few.</summary>
public partial class Enemy
{
    const int MostFrozen = 3, MostBombers = 1, ChanceOfTwenty = 20;
    const float ShieldOfTrap = 3;

    void TakeTrapEffects()
    {
        var traps = TrapManager.instance;
        if (traps == null)
            return;
        if (traps.isFrozen && traps.countEnemyFrozen < MostFrozen && !isFrozenAttack && Rand.Range(0, 100) < ChanceOfTwenty)
            BecomeFrozenAttacker(traps);
        if (traps.isShield && !isShield && traps.countEnemyShield < traps.maxEnemyShield && Rand.Range(0, 100) < ChanceOfTwenty)
        {
            Log.Info("Enemy Be Shield");
            isShield = true;
            delayTimeShield = ShieldOfTrap;
            StartShieldCycle();
            traps.countEnemyShield++;
        }
        if (traps.isBombBullet && isFire && !isFireBomb && traps.countEnemyBomb <= MostBombers && Rand.Range(0, 3) == 1)
        {
            isFireBomb = true;
            Log.Info("Enemy Be Bomb");
            traps.countEnemyBomb++;
        }
    }

    void BecomeFrozenAttacker(TrapManager traps)
    {
        // Doubles the full health and also heals: 30 of 100 becomes 200 of 200. Setting
        // isFrozenAttack keeps this from happening again.
        maxHp *= 2;
        hp = maxHp;
        if (fxFrozenAtt != null)
            fxFrozenAtt.SetActive(true);
        Log.Info("Enemy Be Frozen");
        isFrozenAttack = true;
        traps.countEnemyFrozen++;
    }
}
