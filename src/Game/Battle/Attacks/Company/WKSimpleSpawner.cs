namespace Torvane;

/// <summary>Brings ships into the battle, one at a time. They die with it.</summary>
public class WKSimpleSpawner : Component
{
    public Sound acSpawn;

    /// <summary>The phase and the shot of its boss that wait while ships of it live.</summary>
    public int[] spawnPhaseShot = [];
    public int maxShipCount = 10;          // alive; 0 is no limit
    public SceneObject disableOnSpawn;
    public Template prefabShip;
    public Particles psSpawn;
    public List<WKEnemy> spawnedShips = [];

    protected override void OnDisabled()
    {
        HaltAll();
        var ships = spawnedShips;
        spawnedShips = [];
        foreach (var ship in ships)
            if (ship != null && ship.Host.Active)
                ship.Kill();
    }

    public WKEnemy Spawn()
    {
        var ship = PoolUtils.Spawn(prefabShip, Transform.Position).Host.InChildren<WKEnemy>();
        if (ship.hp == 0 && ship.maxHp > 0)
            ship.hp = ship.maxHp;
        else if (ship.hp > 0 && ship.maxHp == 0)
            ship.maxHp = ship.hp;
        ship.Host.InChildren<PathMovement>(inactive: true)?.ReinitStartPoint();
        ship.Transform.Position = Transform.Position;
        if (disableOnSpawn != null)
            disableOnSpawn.SetActive(false);
        if (psSpawn != null)
            psSpawn.Play();
        spawnedShips.AddDistinct(ship);
        if (acSpawn != null)
            SoundManager.instance.PlaySoundFx(acSpawn);
        return ship;
    }

    public int GetAliveShipCount()
    {
        spawnedShips.RemoveAll(static ship => ship == null);
        return spawnedShips.Count(static ship => ship.hp > 0 && ship.Host.Active);
    }
}
