namespace Torvane;

/// <summary>
/// The boss of level 72: a siege gun as old as the fleet in the ice, with the temper of its gunner. Its wheels fall first, then the great barrel,
/// which calls stars; and then every gun that is left goes off at once.
/// </summary>
static class OldBombard
{
    [Template("DataBossCampaign/LevelBoss72-1")]
    static SceneObject Medium() => BossDesign.Slot(72, Design, 1);

    [Template("DataBossCampaign/LevelBoss72-2")]
    static SceneObject Hard() => BossDesign.Slot(72, Design, 2);

    [Template("DataBossCampaign/LevelBoss72-3")]
    static SceneObject Crazy() => BossDesign.Slot(72, Design, 3);

    static BossDesign Design(int difficulty) => new("OldBombard")
    {
        Light = "#FF9A3A",
        Size = new(3, 2.2f),
        Pace = 0.9f,
        Parts =
        [
            new("Wheel", "bombard-wheel", 1.45f, 0.1f, 2) { Twice = true, Area = new(0, 0, 0.95f, 1.4f), Phase = 0, Share = 0.16f, Muzzle = new(0, 0), Sway = (2, 2.9f) },
            new("Bed", "bombard-bed", 0, 0.15f, 4),
            new("Gun", "bombard-gun", 0.85f, 0, 5) { Twice = true, Muzzle = new(0, -0.68f), Sway = (7, 2.3f) },
            new("Head", "bombard-head", 0, 0.75f, 8) { Area = new(0, 0, 0.62f), Phase = 2, Share = 0.32f, Muzzle = new(0, -0.42f), Sway = (3, 3.3f), More = () => GazerTemplates.Calling(2 + difficulty, drifts: difficulty == 3).Host },
            new("Barrel", "bombard-barrel", 0, 0.1f, 10) { Area = new(0, -0.75f, 1.05f, 1.9f), Phase = 1, Share = 0.36f, Muzzle = new(0, -1.72f), Sway = (2, 2.6f) },
        ],
        Phases =
        [
            [Cannonade("Barrel"), BossAttacks.Fan("Gun", ways: 4), BossAttacks.Burst("Wheel", 9)],
            [BossAttacks.Boulders("Barrel"), Stars, BossAttacks.Needles("Gun", 4)],
            [BossAttacks.Splinters("Head"), Barrage, Stars, BossAttacks.Ring("Head")],
        ],
        Finish = static (_, body) =>
        {
            // The small guns are all that it has left, and it fires them as they come.
            var shot = new QorNwayShot { _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 34, _BulletSpeed = 2.3f, shotAudioClip = "Enemy Shot 3" };
            body.Add(new SceneObject("Barrage")
            {
                new WKShuffleShot { shot = shot, fixedGap = 0.42f, shotCount = 8, randomAngle = [-24, 24], shotPoints = [.. new[] { "GunL/Guns", "GunR/Guns", "Head/Guns" }.Select(path => body.Transform.Find(path))] },
                new SceneObject("Shot") { shot },
            });
        },
    };

    /// <summary>Three balls, one behind the other.</summary>
    static BossAttack Cannonade(string from) => new(from, static () => new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 3, _BetweenDelay = 0.45f, _BulletSpeed = 2.9f, shotAudioClip = "Enemy Shot 3" })
        { Gesture = Gestures.Point, Lasts = 1.4f };

    static BossAttack Stars => BossAttacks.Do("Head", static hub => hub.owner.InChildren<WKAttack_FallingStar>().CallIn()) with { Gesture = Gestures.Rear, Lasts = 2.6f, Rest = 2.4f };

    static BossAttack Barrage => BossAttacks.Do("Gun", static hub => hub.owner.InChildren<WKShuffleShot>().StartShooting()) with { Gesture = Gestures.Slam, Lasts = 3.5f, Rest = 1.6f };
}
