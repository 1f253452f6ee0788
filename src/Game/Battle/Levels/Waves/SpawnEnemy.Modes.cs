namespace Torvane;

/// <summary>What the modes make of a wave's records.</summary>
public partial class SpawnEnemy
{
    /// <summary>
    /// By the last level that the player lost, up to the one named: health for each level and besides, the chance of bombs, and danger zones.
    /// </summary>
    static readonly (int Upto, int PerLevel, int Base, int Bombs, bool Zone)[] afterLoss =
        [(9, 2, 50, 0, false), (19, 2, 100, 5, false), (29, 3, 150, 7, false), (39, 3, 200, 10, true), (int.MaxValue, 4, 250, 15, true)];

    /// <summary>Health that the mode adds to every enemy.</summary>
    public int hpBonus;

    public void CheckCustomizeHP()
    {
        if (Battle != null && LevelManager.instanceExists)
            hpBonus = Battle.Mode.HealthBonus(LevelManager.Instance.coutWave).OfEnemies;
    }

    public static void ConfigEnemyParameter(EnemyFlyObject flight, EnemyObject record)
    {
        var lost = GAMESTATE.lastLoseLevel;
        var row = Array.Find(afterLoss, r => lost <= r.Upto);
        record.hp = row.PerLevel * lost + row.Base;
        if (Rand.Range(0, 100) >= row.Bombs)
            return;
        record.isFire = record.isFireBomb = true;
        record.isDeadZone |= row.Zone;
    }

    public void ConfigForTrap(EnemyObject record, EnemyFlyObject flight, int index)
    {
        record.hp = 20000;
        record.pointForDie = 0;
        record.isLoop = record.isFire = false;
        record.isShield = true;
        flight.loopPath = false;
        flight.paths = Battle.trapManager.trapEnemySpawn.path[index];
        flight.durationMove = 1.8f;
        flight.delayTimeStart = index * TrapPredatorWings.Gap;
    }

    void AdjustForMode(EnemyObject record, EnemyFlyObject flight, int index)
    {
        if (GAMESTATE.isChangeLevelofDefficult && Battle is { Mode.HardensWaves: true })
            ConfigLevelofDefficult(record, flight);
        Battle?.Mode.Adjust(this, record, flight, index);
        record.speedBullet = Math.Clamp(record.speedBullet, 2, 12);
        flight.durationHit = Math.Max(flight.durationHit, 1.2f);
        if (isTrap)
            ConfigForTrap(record, flight, index);
    }
}
