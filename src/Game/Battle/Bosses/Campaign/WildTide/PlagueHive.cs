namespace Torvane;

/// <summary>
/// The boss of level 136: a bloom of combs. Its worms crawl down the field, drink from the ship that they pass, and bring it home; without its
/// combs the cell in its middle breaks open, and a swarm comes out that follows the ship. On Crazy the worms are longer.
/// </summary>
static class PlagueHive
{
    [Boss(136)]
    static BossDesign Design(int difficulty) => new("PlagueHive")
    {
        Light = "#FFB08A",
        Size = new(2.8f, 2.8f),
        Way = [new(0, 3.1f), new(-0.7f, 3.3f), new(0.7f, 3.3f), new(0, 2.8f)],
        Parts =
        [
            new("Crown", "hive-comb", 0, 0.25f, 0) { Size = 0.95f, Sway = (2, 3.4f) },
            new("Root", "hive-root", 0.32f, -0.45f, 1) { Twice = true, Sway = (8, 2.3f) },
            new("Upper", "hive-comb", 0.2f, 0.15f, 3)
            {
                Twice = true, Turn = -58, Area = new(0, 0.82f, 0.55f), Phase = 0, Share = 0.06f, Muzzle = new(0.01f, 0.97f), Sway = (3, 2.8f),
            },
            new("Lower", "hive-comb", 0.2f, -0.05f, 5)
            {
                Twice = true, Turn = -112, Area = new(0, 0.82f, 0.55f), Phase = 0, Share = 0.06f, Muzzle = new(0.01f, 0.97f), Sway = (4, 2.4f),
            },
            new("Heart", "hive-heart", 0, 0, 8) { Area = new(0, 0, 0.75f), Phase = 1, Share = 0.76f, Muzzle = new(0, 0), Beat = (0.05f, 1.3f) },
            new("Lid", "hive-lid", 0.02f, 0, 12) { Twice = true, BurstsAt = 1 },
        ],
        Phases =
        [
            [BossAttacks.Aim("Lower"), Worms(2).First(), BossAttacks.Dust("Upper")],
            [BossAttacks.Squall("Heart"), Worms(3).First(), Swarm, BossAttacks.Ring("Heart")],
        ],
        Finish = (boss, body) =>
        {
            boss.useRandomShot = false; // its worms never come twice in a row
            body.Add(new WKSpawnWorms { autoSpawn = false, wormPrefab = Content.Load(difficulty == 3 ? "Pools/EnemyLongWorm" : "Pools/EnemyWorm") });
        },
    };

    /// <summary>It is alive: one hit ends it.</summary>
    [Template("EnemyBulls/Hornet")]
    static SceneObject Hornet()
    {
        var sting = new EBull();
        var sprite = new SpriteRenderer("enemy-bullets/seeker") { Order = 40, Look = new() { Additive = 0.5f } };
        return new("Hornet", Layers.Enemy, tag: "Ebull")
        {
            new CircleCollider(0.12f), sting, new QorBullet(), sprite,
            new TrailRenderer("engine/trail", 0.16f) { Lifetime = 0.35f, Color = Color.Hex("#FF3A5A").Fade(0.7f), Order = 39 },
            new Enemy
            {
                enemy18 = true, isNotInWave = true, excludeAliveEnemies = true, timeDelayAnim = -1, hp = 1,
                maxHp = 1, maxHpOnEnable = true, despawnOnDes = false, selfBull = sting, sprBody = sprite,
            },
        };
    }

    /// <summary>Round its heart they come out, and each bends towards the ship.</summary>
    static BossAttack Swarm => new("Heart", static () => new QorHomingShot
    {
        _BulletPrefab = Content.Load("EnemyBulls/Hornet"), _BulletNum = 14, _BetweenDelay = 0.14f, _HomingAngleSpeed = 44,
        useLocalAngle = true, _BulletSpeed = 2.5f, _AutoReleaseTime = 5, autoReleaseByScaleDur = 0.4f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Spin, Lasts = 2.2f, Rest = 2 };

    static BossAttack Worms(int count) => BossAttacks.Do("Heart", static hub =>
    {
        var worms = hub.Get<WKSpawnWorms>();
        worms.healTarget = Array.Find(hub.owner.phaseObjects[hub.owner.currentPhase], static part => part.hp > 0);
        worms.Spawn();
    }) with
    { Gesture = Gestures.Swell, Times = count, Between = 1.2f, Warning = 0.7f, Lasts = 1, Rest = 1.4f };
}
