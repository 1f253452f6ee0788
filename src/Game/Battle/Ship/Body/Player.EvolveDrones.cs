namespace Torvane;

/// <summary>Two ships have an escort while they are evolved. It stays with the ship, out of sight, until the next time.</summary>
public partial class Player
{
    const int Zel25Costume = 3, Centred = -1;

    public int[] evolve3DroneNum = [0, 1, 2, 2];     // by evolve level
    public Template evolve3DroneTemplate = Content.Load("Battle/Escort"), evolve3DroneExtTemplate = Content.Load("Battle/TopEscort"),
        evolve11DroneIceTemplate = Content.Load("Battle/IceEscort"), evolve11DroneFireTemplate = Content.Load("Battle/FireEscort");
    public List<WKEvolve3Drone> evolve3Drones = [];
    public WKEvolve3Drone evolve3DroneExt;
    public List<DroneShip11> evolve11Drones = [];
    public Enemy evolve3TargetE;

    public void Evolve3SpawnDrone()
    {
        var wanted = evolve3DroneNum[evolveLevel];
        while (evolve3Drones.Count < wanted && evolve3DroneTemplate != null)
            evolve3Drones.Add(evolve3DroneTemplate.Make<WKEvolve3Drone>());
        for (var i = 0; i < evolve3Drones.Count; i++)
            evolve3Drones[i].droneIndex = wanted == 1 ? Centred : i;
        evolve3Drones.ForEach(SendOut);
        if (!IsEquippedCostume(Zel25Costume, ShipCostume.ZEL25, true) || evolve3DroneExtTemplate == null)
            return;
        if (evolve3DroneExt == null)
            evolve3DroneExt = evolve3DroneExtTemplate.Make<WKEvolve3Drone>();
        evolve3DroneExt.droneIndex = Centred;
        SendOut(evolve3DroneExt);
    }

    /// <param name="forced">All of them. Otherwise the costume's one leaves in its own time.</param>
    public void Evolve3DespawnDrone(bool forced)
    {
        evolve3Drones.ForEach(drone => drone.Despawn(forced));
        if (forced && evolve3DroneExt != null)
            evolve3DroneExt.Despawn(true);
    }

    public void Evolve3RefreshDrone() => evolve3Drones.ForEach(drone => drone.RefreshSkin(-1));

    /// <summary>One of ice, and at the highest level one of fire too, apart from it.</summary>
    public void Evolve11SpawnDrone()
    {
        if (evolve11Drones.Count == 0 && evolve11DroneIceTemplate != null)
        {
            var ice = evolve11DroneIceTemplate.Make<DroneShip11>();
            ice.droneIndex = Rand.Range(-1, 2);
            evolve11Drones.Add(ice);
            if (evolveLevel == 3 && evolve11DroneFireTemplate != null)
            {
                var fire = evolve11DroneFireTemplate.Make<DroneShip11>();
                do
                    fire.droneIndex = Rand.Range(-1, 2);
                while (fire.droneIndex == ice.droneIndex);
                evolve11Drones.Add(fire);
            }
        }
        evolve11Drones.ForEach(SendOut);
    }

    public void Evolve11DespawnDrone(bool forced) => evolve11Drones.ForEach(drone => drone.Despawn(forced));

    public void Evolve11RefreshDrone() => evolve11Drones.ForEach(drone => drone.RefreshSkin(-1));

    /// <summary>All of them, and the support gun, aim at one enemy until it is gone. A shut part stays long, so it comes last.</summary>
    public Enemy AcquireEvolve3Target()
    {
        if (evolve3TargetE is { Host.Active: true, hp: > 0, isTeleporting: false } || GameManager.aliveEnemies.Count == 0)
            return evolve3TargetE;
        var seen = GameManager.aliveEnemies.Where(enemy => !enemy.isTeleporting).ToArray();
        if (Array.FindAll(seen, static enemy => enemy.enableDamage && enemy.isColliderEnabled) is { Length: > 0 } open)
            seen = open;
        return evolve3TargetE = seen.Length == 0 ? null : seen[Rand.Range(0, seen.Length)];
    }

    void SendOut(WKEvolve3Drone drone)
    {
        if (drone is { Host.Active: true, isMoving: true })
            return;
        drone.Transform.Position = Transform.Position;
        drone.lifeTime = evolve_totalActiveTime + 1;
        drone.Spawn();
    }
}
