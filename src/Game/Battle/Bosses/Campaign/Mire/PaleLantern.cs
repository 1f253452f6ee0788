namespace Torvane;

/// <summary>
/// The boss of level 28: a moon that sleeps over its lantern, and sweeps the dark with it. What the light finds is shot at. Its horns fall first; then it
/// is awake, its light follows the ship and nurses mend its veils; at last the lantern breaks, and there are two lights.
/// </summary>
static class PaleLantern
{
    [Boss(28)]
    static BossDesign Design(int difficulty) => new("PaleLantern")
    {
        Light = "#FFB0D8",
        Size = new(2.6f, 2.8f),
        Way = [new(0, 3.1f), new(-0.4f, 3.3f), new(0.4f, 3.3f), new(0, 2.9f)],
        Parts =
        [
            new("Veil", "pale-veil", 0.4f, 0.6f, 0)
            {
                Twice = true, Size = 0.92f, Area = new(1.4f, 0.15f, 1.7f, 1.2f), Phase = 1, Share = 0.17f, Muzzle = new(1.5f, 0.4f), Sway = (5, 2.6f),
            },
            new("Horn", "pale-horn", 0.6f, 0.85f, 5)
            {
                Twice = true, Area = new(0.9f, -0.6f, 0.62f), Phase = 0, Share = 0.13f, Muzzle = new(0.4f, -1.7f), Sway = (3, 2.2f),
            },
            new("Head", "pale-head", 0, 0.75f, 7)
            {
                Muzzle = new(0, -0.5f), Sway = (2, 3.4f),
                More = static () => new("Kin") { Summoner("Moths", "Pools/EnemyCalled"), Summoner("Nurses", "Pools/EnemyNurse") },
            },
            new("Mask", "pale-mask", 0, 0, 9) { On = "Head", BurstsAt = 1 },
            new("Heart", "pale-flame", 0, -1.25f, 11)
            {
                Area = new(0, 0, 0.6f), Phase = 2, Share = 0.4f, Muzzle = new(0, 0), Beat = (0.08f, 1.1f), More = () => Lamps(difficulty),
            },
            new("Cage", "pale-cage", 0, -0.2f, 13) { BurstsAt = 2 },
        ],
        Phases =
        [
            [BossAttacks.Aim("Horn") with { Rest = 1.8f }, Call("Moths", difficulty), BossAttacks.Dust("Veil")],
            [BossAttacks.Tide("Veil"), Call("Nurses", difficulty == 3 ? 3 : 2) with { Rounds = 3 }, BossAttacks.Fan("Head", ways: 6)],
            [BossAttacks.Corkscrew("Heart"), BossAttacks.Fan("Heart", ways: 5), BossAttacks.Crash("Heart")],
        ],
        Finish = static (boss, body) =>
        {
            var summoners = body.AllInChildren<WKSpawner>(inactive: true);
            // No more nurses while one of them lives; and with its light all of them go out.
            boss.mainSpawner = summoners.Find(static summoner => summoner.Host.Name == "Nurses");
            boss.phase2Objs[0].deactivateOnDes = [.. summoners.Select(static summoner => summoner.Host)];
            boss.Transform.Parent.Host.Add(new SceneObject("Dusk") { new SpriteRenderer(8, 14, Color.Hex("#05020F").Fade(0.5f)) { Order = -60 } });
        },
    };

    /// <summary>Asleep it swings its light, awake it follows the ship with it.</summary>
    static SceneObject Lamps(int difficulty) => new("Lamps")
    {
        Searchlight.Of(new() { pace = 0.6f + 0.1f * difficulty }, "Asleep"),
        Searchlight.Of(new() { phase = 1, lastPhase = 1, tracks = 11 + 3 * difficulty }, "Awake"),
        Searchlight.Of(new() { phase = 2, lastPhase = 2, pace = 0.9f }, "Right"),
        Searchlight.Of(new() { phase = 2, lastPhase = 2, pace = -0.9f }, "Left"),
    };

    static SceneObject Summoner(string name, string who)
    {
        var flash = CallerTemplates.Flash(order: 17);
        return new(name)
        {
            new WKSpawner
            {
                spawnOnEnable = false, prefabShip = Content.Load(who), maxShipCount = 4, acSpawn = "Warp In", psSpawn = flash, spawnPhaseShot = [1, 1],
            },
            flash,
        };
    }

    static BossAttack Call(string name, int count) => BossAttacks.Do("Head", hub =>
    {
        var spawner = hub.owner.spawners.Find(spawner => spawner.Host.Name == name);
        if (spawner.GetAliveShipCount() < spawner.maxShipCount && spawner.Spawn() is WKHealer nurse)
            nurse.targetShip = hub.owner;
    }) with
    { Gesture = Gestures.Shiver, Times = count, Between = 0.5f, Rest = 2 };
}
