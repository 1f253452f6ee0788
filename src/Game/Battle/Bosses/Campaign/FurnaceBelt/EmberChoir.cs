/*
 * Builds the boss design for level 84: the parts, the attacks of its three phases, and the objects
 * that its heart and masks carry. Mask gives each mask a mouth from SingingMasks.Mouth, and Finish
 * adds one SingingMasks to the body, above them all; the attack Sing then reaches it through the
 * hub and starts the song. Warmth hangs a spawner and a heating wave on the heart, and Call looks
 * both up by type when it runs. Embers and Flame belong together through the pool, where each
 * homing bullet fetches a flame of its own.
 */
namespace Torvane;

/// <summary>
/// The boss of level 84: an organ with a fire in it, and four masks that circle it. Two of them sing to the beat, two breathe flames; the fire
/// itself calls small singers, and keeps them warm.
/// </summary>
static class EmberChoir
{
    const float Orbit = 1.5f;

    /// <summary>
    /// Each mask has a share of 0.14 and the heart 0.44, which together make 1. Whoever changes one
    /// share has to balance the others.
    /// </summary>
    [Boss(84)]
    static BossDesign Design(int difficulty) => new("EmberChoir")
    {
        Light = "#FFB45A",
        IsLayered = true,
        Size = new(2.6f, 2.8f),
        Parts =
        [
            new("Organ", "choir-organ", 0, 0.35f, 0),
            new("Heart", "choir-heart", 0, 0, 4) { Area = new(0, 0, 0.75f), Phase = 2, Share = 0.44f, Muzzle = new(0, 0), Beat = (0.05f, 1), More = Warmth },
            new("Ring", null, 0, 0, 0) { Spins = 14 },
            Mask("Treble1", 0, difficulty), Mask("Treble2", 180, difficulty), Mask("Bass1", 90, difficulty), Mask("Bass2", 270, difficulty),
        ],
        Phases =
        [
            [Sing(8), BossAttacks.Swirl("Heart"), Sing(12)],
            [
                BossAttacks.Flames("Bass1").Then(BossAttacks.Flames("Bass2")), BossAttacks.Hose("Heart"),
                BossAttacks.Flames("Bass2").Then(BossAttacks.Ring("Heart")),
            ],
            [BossAttacks.Burst("Heart", 14), Call(2), Embers(), BossAttacks.Thread("Heart")],
        ],
        Finish = (boss, body) =>
        {
            // The spawner is part of Warmth, under the heart of the last phase, so the search
            // takes in inactive objects too.
            boss.mainSpawner = body.InChildren<WKSpawner>(inactive: true);
            // It must sit on the body: Sing asks the hub for it there, and it gathers the mouths
            // from its own children. Only difficulty 3 sings in canon.
            body.Add(new SingingMasks { boss = boss, inCanon = difficulty == 3 });
            // The masks ride on the turning ring and would tilt with it, so each gets a component
            // that holds it upright. The heart is not on the ring and needs none.
            foreach (var module in boss.childModules)
                if (module.Host.Name != "Heart")
                    module.Host.Add(new WKKeepRotation());
        },
    };

    static BossPart Mask(string name, float turn, int difficulty)
    {
        // The first letter of the name decides picture, phase, bullet and number of ways, so a new
        // name must keep its B or T.
        var isBass = name[0] == 'B';
        // The 45 puts the masks on the diagonals: turns 0, 90, 180 and 270 become 45, 135, 225 and
        // 315, each 1.5 from the centre of the ring.
        var at = WKUtils.PointOnArc(Orbit, turn + 45);
        // A treble at difficulty 3 fires 2 + 3 = 5 ways, a bass 2 at any difficulty. The number of
        // bullets is the same, so each note is a single row.
        var ways = isBass ? 2 : 2 + difficulty;
        return new(name, isBass ? "choir-bass" : "choir-mask", at.X, at.Y, 12)
        {
            On = "Ring", Size = 0.86f, Area = new(0, 0, 0.6f), Phase = isBass ? 1 : 0, Share = 0.14f, Muzzle = new(0, -0.34f),
            More = () => SingingMasks.Mouth(name + "Mouth", new QorNwayLockOnShot
            {
                _BulletPrefab = isBass ? EnemyBulls.Heat : EnemyBulls.Orb, _BulletNum = ways, _WayNum = ways,
                _BetweenAngle = 22, _BulletSpeed = 2.7f, shotAudioClip = "Sing", shotAudioVolume = 0.8f,
            }, new(0, -0.34f)),
        };
    }

    /// <summary>
    /// The song keeps time by the beat of the music, while Lasts only allots 0.85 to a note: 8
    /// notes get 6.8, 12 get 10.2.
    /// </summary>
    static BossAttack Sing(int notes) => BossAttacks.Do("Heart", hub => hub.Get<SingingMasks>().Sing(notes)) with
    {
        Gesture = Gestures.Swell,
        Warning = 0.6f,
        Lasts = notes * 0.85f,
        Rest = 0.8f,
    };

    static BossAttack Call(int count) => BossAttacks.Do("Heart", static hub =>
    {
        var spawner = hub.owner.InChildren<WKSpawner>();
        // With the full number of singers alive none is added, but the warmth below still goes out
        // to those that are there.
        if (spawner.GetAliveShipCount() < spawner.maxShipCount)
            spawner.Spawn();
        // The wave and the scan wait 1.2 after the call, on a timer of the warmth itself. It does
        // not scan on being enabled, so this call is what sets it off.
        var warmth = hub.owner.InChildren<WKElementalAoeHitEnemy>();
        warmth.After(1.2f, () =>
        {
            warmth.Get<Particles>().Play();
            warmth.Scan();
        });
    }) with
    { Gesture = Gestures.Swell, Times = count, Between = 0.5f, Rest = 2.2f };

    /// <summary>They follow the ship, and burn all the way.</summary>
    static BossAttack Embers() => new("Heart", static () =>
    {
        var shot = new QorHomingShot
        {
            _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 3, _BetweenDelay = 0.5f, _HomingAngleSpeed = 30,
            _BulletSpeed = 2.1f, _AutoReleaseTime = 6, autoReleaseByScaleDur = 0.4f, shotAudioClip = "Enemy Shot 1",
        };
        // The shot is made anew in this factory, so the handler is added once to each. The flame
        // takes the bullet's transform as its target, to follow it.
        shot.onGetBullet += static bullet => PoolUtils.Spawn<WKElementalBullet>("EmberFlame", bullet.Transform.Position).target = bullet.Transform;
        return shot;
    })
    { Gesture = Gestures.Nod, Lasts = 1.6f };

    /// <summary>What the fire does to all round it: the ship grows hot, and the small singers sing faster.</summary>
    static SceneObject Warmth()
    {
        // A size of 8 is twice the radius of 4 that the warmth scans, so the ring grows to the
        // edge of what it heats. Change both together.
        var wave = new Particles("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.8f, Size = 8,
            Sizes = new() { { 0, 0.1f }, { 1, 1 } },
            Colors = new Gradient(Color.Hex("#FFE0A0"), Color.Hex("#FF5A1F")).Fade((0, 0.9f), (1, 0)), Look = BossKit.Light, Order = 18,
        };
        var flash = CallerTemplates.Flash(order: 17);
        flash.Size = 3.4f; // the heart is large
        return new("Warmth")
        {
            new WKSpawner
            {
                // Being enabled calls no singer by itself; Call does it, and reads the limit of 3
                // from here.
                spawnOnEnable = false, prefabShip = Content.Load("Pools/EnemyChorister"),
                maxShipCount = 3, acSpawn = "Warp In", psSpawn = flash, spawnPhaseShot = [2, 1],
            },
            new SceneObject("Flash") { flash },
            new SceneObject("Wave") { wave, new WKElementalAoeHitEnemy { element = ElementalStatus.Warm, radius = 4, duration = 6, scanOnEnable = false } },
            new SceneObject("Heat", Layers.EnemyBullet, tag: Warnings.Tag) { new CircleCollider(1.6f), new WKFlameCollider { tempPerSec = 40 } },
        };
    }

    [Template("Pools/EmberFlame")]
    static SceneObject Flame()
    {
        var fire = new Particles("engine/glow")
        {
            Rate = 40, From = Emitter.Circle(0.06f), Speed = (0.1f, 0.4f), Lifetime = (0.25f, 0.5f), Gravity = new(0, 1), Size = (0.2f, 0.36f),
            Colors = new Gradient(Color.Hex("#FFE9A8"), Color.Hex("#FF4A1A")).Fade((0, 0.9f), (1, 0)), Look = BossKit.Light, Order = 38,
        };
        return new("EmberFlame") { fire, new WKElementalBullet { pss = [fire], fadeOutDur = 0.5f } };
    }
}
