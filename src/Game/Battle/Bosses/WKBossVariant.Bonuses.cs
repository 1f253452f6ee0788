/*
 * Runs one endless routine that waits, picks a random place at height 4 and drops a power item, a
 * ship or a drone there. SpawnBonusMiniBoss starts it and StopSpawnBonusMiniBoss ends it, which
 * the slot also calls when it is destroyed. The place is shared through posSpawn, so a spawn
 * method called on its own uses whatever was set there last.
 */
namespace Torvane;

/// <summary>In the mode of mini bosses, what falls down now and then while one lives.</summary>
public partial class WKBossVariant
{
    const float LeastWait = 4, LongestWait = 11;
    /// <summary>
    /// Bounds on one roll: below 50 is power, 50 to 79 a ship, 80 and up a drone.
    /// </summary>
    const int ChanceOfPower = 50, ChanceOfShip = 80;

    public Vector2 posSpawn;

    Routine corSpawnBonusMini;

    public void SpawnBonusMiniBoss()
    {
        Log.Info("Spawn Bonus Mini Boss Mode");
        // Halts a running routine first, so that two never drop side by side.
        StopSpawnBonusMiniBoss();
        corSpawnBonusMini = Run(SpawnBonuses());
    }

    public void StopSpawnBonusMiniBoss()
    {
        if (corSpawnBonusMini == null)
            return;
        Log.Info("Stop Spawn Bonus Mini Boss Mode");
        Halt(corSpawnBonusMini);
        corSpawnBonusMini = null;
    }

    public void SpawnBonusBullet()
    {
        Log.Info("Spawn B");
        PoolUtils.Spawn<BonusController>("Bonus", posSpawn)?.SetType(BonusController.BULLET_ITEM_INDEX, false, -1);
    }

    public void SpawnShip()
    {
        var ship = PlayerController.Instance;
        var type = BonusController.GetRandomType(ship.typeBull, ship.levelBull);
        // The filter can change the type, so it is tested only afterwards; a type that is no ship
        // drops nothing.
        Enemy.AddFilterShipByWave(ref type);
        Log.Info("Spawn Ship:" + type);
        if (BonusController.IsShip(type))
            PoolUtils.Spawn<BonusController>("Bonus", posSpawn)?.SetType(type, false, -1);
    }

    public void SpawnDrone()
    {
        PoolUtils.Spawn<BonusMiniController>("BonusMini", posSpawn)?.SetType(ItemManager.GetRandomDroneIndex());
        Log.Info("Spawn Mini");
    }

    IEnumerator<Wait> SpawnBonuses()
    {
        while (true)
        {
            yield return Rand.Range(LeastWait, LongestWait);
            posSpawn = new(Rand.Range(-3f, 3), 4);
            var roll = Rand.Range(0, 100);
            if (roll >= ChanceOfShip)
                SpawnDrone();
            else if (roll >= ChanceOfPower)
                SpawnShip();
            else if (PlayerController.Instance.levelBull < PlayerController.CapOf(PlayerController.Instance.typeBull + 1))
                SpawnBonusBullet();
            else
                SpawnInstead();
        }
    }

    /// <summary>The ship has all the power that it can hold.</summary>
    void SpawnInstead()
    {
        // A roll of 10 gives a ship, 30 a drone, and 50 or more nothing.
        var roll = Rand.Range(0, 100);
        if (roll < 25)
            SpawnShip();
        else if (roll < 50)
            SpawnDrone();
    }
}
