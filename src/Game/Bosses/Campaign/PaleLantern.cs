/*
 * Builds the pale moth by adjusting a shared body plan and adding two spawners that the boss calls
 * on as attacks. Design assigns parts to phases and hangs the spawners on Heart and Head, Finish
 * wires them to the finished boss, and Call makes them spawn during a fight. The names "Moths" and
 * "Nurses" tie these steps together.
 */
namespace Torvane;

/// <summary>The boss of level 28: a white moth with moons for eyes. It calls its kin, nurses mend its wings, and at last its light alone spins on.</summary>
static class PaleLantern
{
    [Template("DataBossCampaign/LevelBoss28-1")]
    static SceneObject Medium() => BossDesign.Slot(28, Design, 1);

    [Template("DataBossCampaign/LevelBoss28-2")]
    static SceneObject Hard() => BossDesign.Slot(28, Design, 2);

    [Template("DataBossCampaign/LevelBoss28-3")]
    static SceneObject Crazy() => BossDesign.Slot(28, Design, 3);

    /// <summary>
    /// Parts are matched by name, and a name not listed passes through unchanged. Difficulty sets
    /// the number of calls: 1, 2 or 3 for moths, but 2, 2 or 3 for nurses.
    /// </summary>
    static BossDesign Design(int difficulty) => new("PaleLantern")
    {
        Light = "#C8D8FF",
        Parts = [.. BodyPlans.Wings("pale-head", "bone").Select(static part => part.Name switch
        {
            "Hind" => part with { Area = new(0.75f, -0.45f, 0.5f), Phase = 0, Share = 0.13f, Muzzle = new(0.7f, -0.5f) },
            "Wing" => part with { Phase = 1, Share = 0.17f },
            "Heart" => part with { Phase = 2, Share = 0.4f, More = static () => Summoner("Moths", "Pools/EnemyCalled") },
            "Shutter" => part with { BurstsAt = 2 },
            "Head" => part with { More = static () => Summoner("Nurses", "Pools/EnemyNurse") },
            _ => part,
        })],
        Phases =
        [
            [BossAttacks.Aim("Hind"), Call("Moths", difficulty), BossAttacks.Dust("Wing")],
            [BossAttacks.Tide("Wing"), Call("Nurses", difficulty == 3 ? 3 : 2), BossAttacks.Fan("Head", ways: 6)],
            [BossAttacks.Corkscrew("Heart"), BossAttacks.Splinters("Heart"), BossAttacks.Crash("Heart")],
        ],
        Finish = static (boss, body) =>
        {
            var summoners = body.AllInChildren<WKSpawner>(inactive: true);
            // No more nurses while one of them lives; and with its light all of them go out.
            boss.mainSpawner = summoners.Find(static summoner => summoner.Host.Name == "Nurses");
            // Index 0 is the Heart, the part given Phase 2 above.
            boss.phase2Objs[0].deactivateOnDes = [.. summoners.Select(static summoner => summoner.Host)];
        },
    };

    /// <summary>
    /// With spawnOnEnable off, ships come through Call, which also checks the limit of 4.
    /// </summary>
    static SceneObject Summoner(string name, string who) => new(name)
    {
        new WKSpawner { spawnOnEnable = false, prefabShip = Content.Load(who), maxShipCount = 4, acSpawn = "Warp In", spawnPhaseShot = [1, 1] },
    };

    static BossAttack Call(string name, int count) => BossAttacks.Do("Head", hub =>
    {
        var spawner = hub.owner.spawners.Find(spawner => spawner.Host.Name == name);
        // The test itself spawns, and && skips it at the limit: with 3 alive and two calls, the
        // first spawns and the second does nothing if all still live. A ship that is no WKHealer
        // still appears, but gets no target.
        if (spawner.GetAliveShipCount() < spawner.maxShipCount && spawner.Spawn() is WKHealer nurse)
            nurse.targetShip = hub.owner;
    }) with { Gesture = Gestures.Shiver, Times = count, Between = 0.5f, Rest = 2 };
}
