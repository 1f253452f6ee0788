/*
 * Builds enemies that throw, lay or scatter things, and also the things themselves: seeds, ground
 * marks, bombs, mines and their bursts. The local Busy puts a tool, such as a thrower or a
 * detonator, under an enemy and lets a Habit use it at intervals. Seeds and bombs both end in
 * "Pools/SeedBurst", which sets itself off through Sprout. Throwing, Laying and LayAndZap are
 * public, so others can run the same attacks with other numbers. The dandelion has no tool; its
 * clip fires its seeds.
 */
namespace Torvane;

/// <summary>Enemies that leave something behind which goes off later, and what they leave.</summary>
static class MireTemplates
{
    /// <summary>Lobs seeds onto ground that it marks first.</summary>
    [Template("Pools/EnemySower")]
    static SceneObject Sower() => Busy("EnemySower", "sower", Throwing(1), static thrower => thrower.ThrowObjects(), every: 4);

    /// <summary>Leaves bombs in the air, and lets one set off the next.</summary>
    [Template("Pools/EnemyLayer")]
    static SceneObject Layer() => Busy("EnemyLayer", "layer", Laying(3), static detonator => detonator.Run(LayAndZap(detonator)), every: 5.5f);

    /// <summary>Strews mines that follow the ship.</summary>
    [Template("Pools/EnemyMagnet")]
    static SceneObject Magnet() =>
        Busy("EnemyMagnet", "magnet",
            new WKMineThrower { mineCount = 1, prefabMine = Content.Load("Pools/AttractMine"), placer = new() { screenSize = new(6, 8), cellWidth = 2 } },
            static thrower => thrower.ThrowMines(), every: 7);

    /// <summary>Ripens where it stands. Unless it is shot before, it scatters all its seeds at once, and nothing is left of it to win.</summary>
    [Template("Pools/EnemyDandelion")]
    static SceneObject Dandelion()
    {
        // The flower stands still until 4.4 s, then swells and shakes for 1.6 s while the rings
        // tick, and fires at 6 s. The clip runs a second longer than Ripe, so the call that fires
        // lies well inside it and not on its end.
        const float Ripe = 6, Swells = 1.6f;
        var seeds = new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 9, _BulletSpeed = 1.7f,
            useRandomAngle = true, _InitialPooling = false, shotAudioClip = "Enemy Shot 3",
        };
        // The fluff is drawn at order 1, behind the body, and is in disableOnFire, so it vanishes
        // as the seeds leave.
        var fluff = new SceneObject("Fluff") { new SpriteRenderer("enemies/dandelion-fluff") { Order = 1 } };
        var ripening = new Animator
        {
            new Clip("Ripen", Ripe + 1).Scale("Wrapper/Visual", (0, 1), (Ripe - Swells, 1), (Ripe - 0.2f, 1.3f), (Ripe, 0.95f))
                .Turn("Wrapper/Visual", (Ripe - Swells, 0), (Ripe - 1.2f, 8), (Ripe - 0.8f, -8), (Ripe - 0.4f, 10), (Ripe, 0))
                .At(Ripe - Swells, static (Enemy enemy) => enemy.ShowTickingTimeBomb(Swells)).At(Ripe, static (WKShotTrigger trigger) => trigger.Fire()),
        };
        // The enemy does not exist yet, so desOnFire and desCol stay empty here and are filled by
        // setUp while Build runs. The BeginsAfterFlight below reads the flight through desOnFire,
        // so it has to come after Build.
        var trigger = new WKShotTrigger { shot = seeds, desDelay = 0.5f, disableOnFire = [fluff], randomSpeed = [0.75f, 1.2f], anim = ripening };
        var made = EnemyTemplates.Build("EnemyDandelion", "dandelion", setUp: enemy =>
        {
            (trigger.desOnFire, trigger.desCol) = (enemy, enemy.boxCollider);
            enemy.wrapper.Host.Add(new SceneObject("Seeds") { seeds });
            enemy.wrapper.Find("Visual").Host.Add(fluff);
        });
        // Trigger and animator go on the root beside the enemy: the clip's paths begin at
        // "Wrapper", and its two timed calls ask for the Enemy and for the trigger.
        made.Add(trigger);
        made.Add(ripening);
        // This is the pairing that EnemyTemplates.Busy makes, with the clip in place of a habit,
        // so that ripening belongs to the stand and not to the flight in.
        made.Add(new BeginsAfterFlight { flight = trigger.desOnFire.eFly, behaviour = ripening });
        return made;
    }

    /// <summary>A thrower for enemies and bosses. Its seeds fall where the ship flies.</summary>
    public static WKGridThrower Throwing(int seeds)
    {
        // The grid reaches from -5.75 to -0.25 in Y and 3.3 to either side, the lower part of the
        // field.
        var thrower = new WKGridThrower
        {
            objectPrefab = Content.Load("Pools/Seed"), numThrows = seeds, throwGap = 0.25f, jumpPower = 2,
            jumpDuration = 1.5f, soundEffect = new() { clips = ["Enemy Shot 3"], volume = 0.5f },
            grid = new() { numRows = 5, gridHeight = 5.5f, gridWidth = 6.6f, gridCenter = new(0, -3) },
        };
        // The mark is spawned and at once handed to Despawn with the delay, so it lies there for
        // the seconds that onThrow reports and nobody has to keep track of it. Spawn takes the
        // name without the "Pools/" of the template.
        thrower.onThrow = static (place, seconds) => PoolUtils.Despawn(PoolUtils.Spawn("GroundMark", place), seconds);
        return thrower;
    }

    /// <summary>Its zaps only light the bombs; what kills are their rings.</summary>
    public static WKBombDetonator Laying(int bombs)
    {
        // The bombs slow from 2.6 by 1.5 a second down to 0.05, which takes 1.7 s. Three bombs 38
        // degrees apart fan out over 76 degrees. A change of speed or braking also touches the
        // wait in LayAndZap.
        var launcher = new QorNwayShot
        {
            _BulletPrefab = Content.Load("EnemyBulls/Bomb"), _BulletNum = bombs, _WayNum = bombs, _BetweenAngle = 38, _BulletSpeed = 2.6f,
            _AccelerationSpeed = -1.5f, _MinimumSpeed = 0.05f, _InitialPooling = false, shotAudioClip = "Enemy Shot 3",
        };
        var detonator = new WKBombDetonator
        {
            laserCanKill = false, gap = 0.3f, acShot = "Zap", bombLauncher = launcher,
            lrLaser = new("engine/beam", 0.2f) { On = false, Color = Color.Hex("#FFB0E0"), Look = BossKit.Light, Order = 30 },
        };
        // Through this event the detonator learns of the bombs that the launcher fires; without it
        // DetonateAll would have none of them to light.
        launcher.onPreShot += detonator.OnUbhSpawnBomb;
        return detonator;
    }

    /// <summary>
    /// One round: forget the old bombs, launch new ones, wait, light them. Clearing comes first, so
    /// bombs left from the last round are not lit again. The 1.9 s outlast the 1.7 s of braking, so
    /// the bombs have all but stopped before the first zap. Rounds on one detonator must not
    /// overlap, or the second would clear the list of the first; the layer's 5.5 s between rounds
    /// leaves room for that.
    /// </summary>
    public static IEnumerator<Wait> LayAndZap(WKBombDetonator detonator)
    {
        detonator.bombs.Clear();
        detonator.bombLauncher.Shot();
        yield return 1.9f;
        detonator.DetonateAll();
    }

    /// <summary>
    /// A seed has no collider of its own; it does harm only through the burst that its WKBomb
    /// brings.
    /// </summary>
    [Template("Pools/Seed")]
    static SceneObject Seed() => new("Seed")
    {
        new SpriteRenderer("enemies/seed") { Order = 32 }, new WKBomb { prefabExplosion = Content.Load("Pools/SeedBurst") },
    };

    [Template("Pools/GroundMark")]
    static SceneObject Mark() => Warnings.Spot(1.3f, "GroundMark");

    [Template("Pools/SeedBurst")]
    static SceneObject Burst()
    {
        var shot = new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 5, _BulletSpeed = 1.4f, useRandomAngle = true,
            _InitialPooling = false, shotAudioClip = "Enemy Shot 2", shotAudioVolume = 0.5f,
        };
        var flash = new Particles("engine/flare")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.3f, Speed = 0, Size = 1.4f,
            Look = BossKit.Light, Order = 30, Colors = new Gradient { { 0, Color.Hex("#FFE0C8") }, { 1, Color.Hex("#FF3A4A") } }.Fade((0, 1), (1, 0)),
        };
        // The explosion holds the shot and the flash, which does not play by itself. The delay of
        // 0.6 s is twice the life of the flash, so the flash can fade before the burst goes back
        // to the pool.
        return new("SeedBurst") { shot, flash, new WKEBullExplosion { shot = shot, ps = flash, disableDelay = 0.6f, useDespawn = true }, new Sprout() };
    }

    /// <summary>
    /// The QorBullet lets the launcher send it like any shot, and the WKBomb makes it burst. Unlike
    /// the seed it has a collider, so touching the bomb itself counts too.
    /// </summary>
    [Template("EnemyBulls/Bomb")]
    static SceneObject Bomb() => new("Bomb", Layers.EnemyBullet, tag: "Ebull")
    {
        new CircleCollider(0.16f), new EBull(), new QorBullet(),
        new SpriteRenderer("enemy-bullets/heavy") { Order = 40, Size = new(0.9f), Look = new() { Additive = 0.5f } },
        new WKBomb { prefabExplosion = Content.Load("Pools/SeedBurst") },
    };

    /// <summary>Its blast hurts whoever is there, its own side too.</summary>
    [Template("Pools/AttractMine")]
    static SceneObject Mine()
    {
        var sprite = new SceneObject("Sprite") { new SpriteRenderer("enemies/mine") { Order = 32 } };
        var reach = new SceneObject("Reach");
        // Inactive until the mine goes off. Its circle, on the enemy bullets' layer, is for the
        // ship; Harm, a child on the player bullets' layer with the same radius, is for enemies.
        // As a child it wakes and sleeps with the blast.
        var blast = new SceneObject("Blast", Layers.EnemyBullet, tag: "Ebull", active: false) { new CircleCollider(0.65f) };
        // A hit does not use it up, and it does not strike the same target twice, so one blast
        // costs each one it reaches 60 once. It has no sprite and is not despawned by itself, for
        // it belongs to the mine.
        var harm = new BulletController
        {
            hasSpriteRenderer = false, destroyedOnHit = false, despawnOnDestroy = false, destroyOffScreen = false,
            reHitSameTarget = false, damageType = DamageType.Explosion, dmg = 60, stunDuration = 0.8f,
        };
        blast.Add(new SceneObject("Harm", Layers.PlayerBullet, tag: "bull") { harm, new CircleCollider(0.65f) });
        var spot = Warnings.Spot(1.3f, "Spot");
        sprite.Add(new WKAttachExistance { target = spot, destroy = false });
        // Reach is the mine's scaleContainer, so the blast, the spot and the two effects under it
        // grow together. The spot's 1.3 is twice the blast's radius of 0.65; keep that ratio, so
        // that the ground shows how far the blast goes.
        reach.Add(blast);
        reach.Add(spot);
        var core = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 8, From = Emitter.Circle(), Lifetime = 0.4f, Speed = 0, Size = 0.9f, Look = BossKit.Light,
            Order = 31, Colors = new Gradient { { 0, Color.White }, { 1, Color.White } }.Fade((0, 0), (0.5f, 0.6f), (1, 0)),
        };
        // Both are as large as the mine has grown.
        var trigger = new Particles("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(0, 1), new(0.3f, 1), new(0.6f, 1)], From = Emitter.Circle(),
            Lifetime = 0.4f, Speed = 0, Size = 1.5f, Sizes = new() { { 0, 1 }, { 1, 0.2f } }, InWorld = false, Look = BossKit.Light,
            Order = 33, Colors = new Gradient(Color.Hex("#FF5A2A"), Color.White).Fade((0, 0), (0.3f, 1), (1, 0.4f)),
        };
        var bang = new Particles("engine/flare")
        {
            PlayOnEnable = false, Loop = false, InWorld = false, Bursts = [new(2)], From = Emitter.Circle(0.1f), Lifetime = 0.35f, Speed = 0, Size = 2.2f,
            Look = BossKit.Light, Order = 33, Colors = new Gradient { { 0, Color.White }, { 1, Color.Hex("#FF5A2A") } }.Fade((0, 1), (1, 0)),
        };
        reach.Add(new SceneObject("Trigger") { trigger });
        reach.Add(new SceneObject("Bang") { bang });
        // The line starts switched off, and it hangs outside Reach like the core, so the growth of
        // the mine does not scale it.
        var tether = new LineRenderer("engine/lightning", 0.25f) { On = false, Color = Color.Hex("#FF7A6A"), Look = BossKit.Light, Order = 30 };
        return new("AttractMine")
        {
            new WKAttractMine
            {
                spriteContainer = sprite.Transform, scaleContainer = reach.Transform, colExplosion = blast, playerBC = harm, psCore = core,
                psTrigger = trigger, psExplosion = bang, tetherLine = tether, lifeTime = 8, attractSpeed = 0.8f, tetherSpeed = 1.2f,
                cNormal = Color.Hex("#5A7AFF"), cFollow = Color.Hex("#FFC04A"), cTether = Color.Hex("#FF3A3A"),
                acSpawn = "Lock On", acTrigger = "Warning Tick", acExplosion = "Small Explosion 2", acMerge = "Lock On",
            },
            sprite, reach, new SceneObject("Core") { core }, new SceneObject("Tether") { tether },
        };
    }

    /// <summary>
    /// T keeps the tool's type for use, so callers need no cast. Unlike EnemyTemplates.Busy this
    /// adds no BeginsAfterFlight; the Habit alone sets the pace. The tool becomes part of this one
    /// enemy, so each call needs a new one.
    /// </summary>
    static SceneObject Busy<T>(string name, string shape, T tool, Action<T> use, float every)
        where T : Component => EnemyTemplates.Build(name, shape, setUp: enemy =>
    {
        var place = new SceneObject("Tool", at: new(0, -0.2f)) { tool, new Habit { enemy = enemy, act = () => use(tool), every = every } };
        // A tool only refers to its helpers, which need a place in the scene as well. A thrower
        // brings its grid, a detonator its launcher and its line; the mine thrower matches neither
        // test and goes in alone. A new kind of tool with such parts needs its own case here.
        if (tool is WKGridThrower thrower)
            place.Add(thrower.grid);
        if (tool is WKBombDetonator detonator)
        {
            place.Add(detonator.bombLauncher);
            place.Add(detonator.lrLaser);
        }
        enemy.wrapper.Host.Add(place);
    });

    /// <summary>Goes off by itself, a moment after it has come.</summary>
    sealed class Sprout : Component
    {
        /// <summary>
        /// Tied to enabling and not to creation, so a burst that the pool hands out again goes off
        /// again.
        /// </summary>
        protected override void OnEnabled() => Run(Open());

        IEnumerator<Wait> Open()
        {
            // One frame passes first, so Explode does not run in the midst of enabling, when the
            // components beside it may not have had their turn.
            yield return Wait.Frame;
            Get<WKEBullExplosion>().Explode();
        }
    }
}
