/*
 * Builds in code the enemies, bullets and hazards that the battle asks for by template name; those
 * names must match the strings given to PoolUtils.Spawn and Content.Load. Every V2 enemy goes
 * through the public Enemy method, which adds the signs and strengths of all behaviours, as its
 * Type is known only later. Variants then change the finished object. Hazards fills the
 * TrapManager's fields first and then gathers the same objects under one parent.
 */
namespace Torvane;

/// <summary>The V2 enemy with the signs of all its behaviours, and the hazards that it leaves. Each behaviour has a colour; its hazard has the same.</summary>
static class V2Templates
{
    const int Order = 32, Beneath = -10;

    static readonly Look light = new() { Additive = 0.85f };

    static readonly Color
        fire = Color.Hex("#FF7A2A"), bomb = Color.Hex("#FF3A3A"), dark = Color.Hex("#7A4AC8"), silver = Color.Hex("#E8E0FF"), blood = Color.Hex("#FF4A8A"),
        fear = Color.Hex("#C83AFF"), poison = Color.Hex("#E86AD8"), thunder = Color.Hex("#B88AFF");

    [Template("Pools/EnemyNewV2")]
    static SceneObject Enemy() => Enemy("EnemyNewV2");

    /// <summary>Holds a looking-glass before itself.</summary>
    [Template("Pools/EnemyPane")]
    static SceneObject Pane() => Enemy("EnemyPane", "pane", "Run Glass");

    /// <summary>Full of poison.</summary>
    [Template("Pools/EnemyBlister")]
    static SceneObject Blister() => Enemy("EnemyBlister", "blister", "etfx_explosion_bubble");

    /// <summary>A lightning rod. Where it stands it dies: nobody would like its lightning any nearer.</summary>
    [Template("Pools/EnemyPylon")]
    static SceneObject Pylon() => Pylon("EnemyPylon");

    /// <summary>One that no wave has brought.</summary>
    [Template("Pools/EnemyPlantedPylon")]
    static SceneObject PlantedPylon()
    {
        var made = Pylon("EnemyPlantedPylon");
        made.Add(new Newborn { kind = "pylon", leap = 1.3f, leapTime = 0.8f });
        return made;
    }

    static SceneObject Pylon(string name)
    {
        var made = Enemy(name, "pylon");
        made.Get<EnemyFly>().goesOwnWay = true;
        return made;
    }

    /// <summary>Swells, and charges.</summary>
    [Template("Pools/EnemyBison")]
    static SceneObject Bison() => Bison("EnemyBison");

    /// <summary>One of a boss's herd.</summary>
    [Template("Pools/EnemyHerdBison")]
    static SceneObject HerdBison()
    {
        var made = Bison("EnemyHerdBison");
        made.Add(new Newborn { kind = "bison", leap = 1.2f, leapTime = 0.7f });
        return made;
    }

    static SceneObject Bison(string name)
    {
        var made = Enemy(name, "bison");
        // Has to follow Enemy, whose set-up puts in the plain values. The dive takes 1.7 seconds
        // instead of 1, which leaves the ship longer to get off the mark; the rest stays at its
        // defaults.
        made.Get<V2Enemy>().terroristSO = new() { MoveToPlayerDuration = 1.7f };
        return made;
    }

    /// <param name="shape">Its one look; without it the kind in its record chooses.</param>
    /// <param name="end">How it sounds as it dies, where it does not sound like all others.</param>
    public static SceneObject Enemy(string name, string shape = null, string end = null) => EnemyTemplates.Build<V2Enemy>(name, shape, setUp: enemy =>
    {
        if (end != null)
            enemy.specialExplosionAudio = [end];
        Particles Sign(Particles effect)
        {
            // The enemy carries the signs of all behaviours, so none may start by itself. The
            // chosen behaviour plays its own.
            effect.PlayOnEnable = false;
            enemy.wrapper.Host.Add(new SceneObject("Sign") { effect });
            return effect;
        }

        enemy.wrapper.Host.Add(enemy.diveMark = Warnings.Spot(2.6f));
        // FearAttack sets its scale to the radius itself, so it has to be drawn for a radius of 1.
        enemy.wrapper.Host.Add(enemy.fearReach = Reach());
        enemy.firePilar = Sign(Flames(fire));
        enemy.terroristVfx = Sign(Ring(bomb, 1.2f, 0.5f, loop: true));
        enemy.darkAura = Sign(Smoke(dark));
        enemy.darkExplosion = Sign(Ring(dark, 2.4f, 0.5f));
        // Reaches 1.2 to each side, a little over the 1.1 within which the shielder catches shots.
        enemy.slashVfx = Sign(Ring(silver, 2.4f, 0.3f));
        enemy.reinforceAura = Sign(Ring(blood, 1.7f, 1, loop: true));
        enemy.fearEnemyAura = Sign(Smoke(fear));
        // As wide as the first scream, twice the radius of 1.6. FearAttack scales it from there,
        // to 5.2 for a radius of 2.6, so a new AttackRadius needs a new size here.
        enemy.fearExplosion = Sign(Ring(fear, 3.2f, 0.45f));
        enemy.poisonAura = Sign(Flames(poison));
        enemy.electricAura = Sign(Sparks(thunder));
        (enemy.firePillarSO, enemy.terroristSO, enemy.wraithSO, enemy.shielderSO) = (new(), new(), new(), new());
        (enemy.reinforcementSO, enemy.fearSO, enemy.barrierAttackSO) = (new(), new(), new());
    });

    /// <summary>
    /// The speed given here does not last for a deflected shot: Deflect sets its own right after
    /// the spawn.
    /// </summary>
    [Template("Pools/BullEnemyDeflect")]
    static SceneObject Deflected() => new("BullEnemyDeflect", Layers.EnemyBullet, tag: "Ebull")
    {
        new CircleCollider(0.08f), new EBull { speed = 6.6f }, new SpriteRenderer("enemy-bullets/pearl") { Order = 40, Look = light },
    };

    [Template("EnemyBulls/Poison")]
    static SceneObject Venom()
    {
        // Silent until Splashing plays it, once for each flight.
        var drops = new Particles("engine/disc")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(9)], From = Emitter.Circle(0.05f), Lifetime = (0.15f, 0.3f),
            Speed = (0.8f, 2.4f), Drag = 3, Size = (0.06f, 0.14f), StartColor = poison, Look = light, Order = 41,
        };
        // The delay equals the longest life of a drop, 0.3 seconds; keep the two in step.
        var venom = new EBull { isPoisonBull = true, PoisonAmmount = 2, disableDelay = 0.3f };
        return new("Poison", Layers.EnemyBullet, tag: "Ebull")
        {
            new CircleCollider(0.1f), venom, new QorBullet(), new SpriteRenderer("enemy-bullets/seeker", "turn11") { Order = 40, Look = light },
            new TrailRenderer("engine/trail", 0.2f) { Lifetime = 0.3f, Color = poison.Fade(0.7f), Order = 39 },
            new SceneObject("Drops") { drops }, new Splashing { venom = venom, drops = drops },
        };
    }

    /// <summary>Where it ends it splashes, and hurts nobody any more.</summary>
    sealed class Splashing : Component
    {
        public EBull venom;
        public Particles drops;

        SpriteRenderer Drop => Get<SpriteRenderer>();

        /// <summary>
        /// Alpha also tells whether it has splashed. Left at 0, a bullet from the pool would fly
        /// unseen and never splash again.
        /// </summary>
        protected override void OnEnabled() => Drop.Alpha = 1;

        protected override void OnFrame()
        {
            // Goes on only when there is a collider and it is off. A missing one counts as still
            // flying.
            if (Drop.Alpha == 0 || venom.col is not { On: false })
                return;
            Drop.Alpha = 0;
            // Stopped before the drops play, so that they burst where it ended.
            Get<QorBullet>().StopMoving();
            drops.Play();
        }
    }

    [Template("Pools/FirePillar")]
    static SceneObject Pillar()
    {
        // One height for the beam, the warning, the searched box and the collider, so that what is
        // seen and what hurts have the same length.
        const float Height = 26;
        // Starts with no width, since FirePillar widens it when it burns. Its points go with the
        // pillar, so they are set around zero, from -13 to 13.
        var line = new LineRenderer("engine/beam", 0) { Color = Color.Hex("#FFB070"), InWorld = false, Order = Order, Look = light };
        line.Set(new(0, -Height / 2), new(0, Height / 2));
        var mark = Warnings.Line(Height, fire);
        // The searched box is much narrower than the beam of 1.3, so the glow at its edge does not
        // hurt.
        return new("FirePillar")
        {
            new FirePillar { AtkData = new(), Range = new(0.4f, Height), lr = line, noti = mark, initWidth = 1.3f }, line, mark, Seen(Height),
        };
    }

    [Template("Pools/TerroristExplosion")]
    static SceneObject Burst()
    {
        var blast = ExplosionTemplates.Blast("Blast", 1.7f);
        // Off at first, because TerroristExplosion switches it on and off in each life.
        blast.SetActive(false);
        return new("TerroristExplosion")
        {
            new TerroristExplosion { explosion = blast }, blast, new WKPlayAudioRemote { ac = ["Explosion 2"], playOnEnabled = true },
        };
    }

    /// <summary>These hurt without a collider; pilots that play by themselves still have to see them.</summary>
    static SceneObject Seen(float length) => new("Seen", Layers.EnemyBullet, tag: Warnings.Tag) { new BoxCollider(0.5f, length) };

    /// <summary>What lies ready in the battle's traps.</summary>
    public static SceneObject Hazards(TrapManager manager)
    {
        var shot = new QorLinearLockOnShot
        {
            _BulletPrefab = Content.Load("EnemyBulls/Poison"), _BulletNum = 3, _BulletSpeed = 3.6f, _BetweenDelay = 0.16f, _InitialPooling = false,
            shotAudioClip = "Enemy Shot 3",
        };
        manager.trapPoisonBull = new() { shooter = shot };
        manager.trapElectricBarrier = new() { pillars = [.. Enumerable.Range(0, 4).Select(_ => Thunder())] };
        // Mists gives a lazy sequence that would build new objects each time it is walked.
        // Spreading it into a list fixes them, so that the manager and the tree below hold the
        // same ones. The second call makes a set of its own, which a wraith's shuffling does not
        // touch.
        manager.enemyMist = new() { mists = [.. Mists()] };
        manager.trapDarkMist = new() { darkMist = [.. Mists()] };
        return new("Left behind")
        {
            manager.trapPoisonBull, manager.trapElectricBarrier, manager.enemyMist, manager.trapDarkMist,
            new SceneObject("Shooter") { shot },
            manager.trapElectricBarrier.pillars.Select(static pillar => pillar.Host),
            manager.enemyMist.mists,
            manager.trapDarkMist.darkMist,
        };
    }

    static ThunderPillar Thunder()
    {
        const float Length = 22;
        var line = new LineRenderer("engine/lightning", 0.7f)
        {
            TextureLength = 1.8f, Jitter = 0.14f, InWorld = false, Color = Color.Hex("#E0C0FF"), Look = light, Order = Order,
        };
        line.Set(new(0, -Length / 2), new(0, Length / 2));
        // The sound plays whenever this is switched on, so each strike is heard without a call
        // from ThunderPillar.
        var strike = new SceneObject("Strike", active: false) { line, new AudioSource { Clip = "Zap", PlayOnEnabled = true } };
        var mark = Warnings.Line(Length, thunder);
        var pillar = new ThunderPillar { AtkData = new(), Range = new(0.4f, Length), thunderObj = strike, noti = mark };
        // The new object needs no name here: Hazards reaches it through the pillar's Host. It is
        // inactive, so it does nothing until it is placed.
        _ = new SceneObject("Thunder", active: false) { pillar, strike, mark, Seen(Length) };
        return pillar;
    }

    /// <summary>Thick enough to hide an enemy, never a bullet.</summary>
    static IEnumerable<SceneObject> Mists()
    {
        // Smoke rises for 4 seconds and a puff lives 2 at most, so the last has faded just as
        // AutoDisable ends the mist at 6. A wraith casts every 4 seconds, so two of its mists
        // overlap for 2, and with five places none is needed again while it still lies there.
        const float Life = 6;
        (float X, float Y)[] places = [(-2, 3.4f), (1.9f, 2.6f), (0, 0.6f), (-1.8f, -1.4f), (2, -0.8f)];
        return places.Select(at => new SceneObject("Mist", at: new(at.X, at.Y), active: false)
        {
            new AutoDisable { lifeTime = Life },
            new Particles("engine/smoke")
            {
                Loop = false, Duration = Life - 2, Rate = 14, From = Emitter.Circle(1), Lifetime = (1.6f, 2),
                Speed = 0.12f, Size = (1.8f, 2.8f), Angle = (0, 360), Spin = (-20, 20),
                Colors = new Gradient(Color.Hex("#2A1A48"), Color.Hex("#120A24")).Fade((0, 0), (0.3f, 0.75f), (0.7f, 0.75f), (1, 0)), Order = 30,
            },
        });
    }

    /// <summary>How far its next scream will carry, for a size of 1.</summary>
    static SceneObject Reach() => new("Reach", active: false)
    {
        new SpriteRenderer("engine/ring") { Size = new(2.1f), Color = fear, Look = light, Order = Beneath },
        new Animator { new Clip("Blink", 0.3f, loop: true).Fade("", (0, 0.75f), (0.15f, 0.3f), (0.3f, 0.75f)) },
    };

    /// <summary>
    /// A looping ring lasts as long as its one particle, so the next starts as the last fades. One
    /// that does not loop gives a single ring for each Play.
    /// </summary>
    static Particles Ring(Color color, float size, float life, bool loop = false) => new("engine/ring")
    {
        Loop = loop, Duration = loop ? life : 0.1f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = life, Size = size, InWorld = false,
        Sizes = new() { { 0, 0.3f }, { 1, 1 } }, Colors = new Gradient(color, color).Fade((0, 0), (0.2f, 1), (1, 0)), Look = light, Order = 7,
    };

    static Particles Flames(Color color) => new("engine/smoke")
    {
        Rate = 22, From = Emitter.Circle(0.25f), Lifetime = (0.3f, 0.55f), Speed = 0.2f, Gravity = new(0, 2.4f), Size = (0.25f, 0.45f), Angle = (0, 360),
        Colors = new Gradient(color, color).Fade((0, 0), (0.25f, 0.8f), (1, 0)), Look = light, Order = 1,
    };

    /// <summary>
    /// Has no additive Look, unlike the other signs: added light cannot darken what lies behind it.
    /// </summary>
    static Particles Smoke(Color color) => new("engine/smoke")
    {
        Rate = 16, From = Emitter.Circle(0.35f), Lifetime = (0.5f, 0.9f), Speed = 0.3f, Size = (0.4f, 0.7f), Angle = (0, 360), Spin = (-60, 60),
        Colors = new Gradient(color, color).Fade((0, 0), (0.3f, 0.65f), (1, 0)), Order = 1,
    };

    /// <summary>
    /// At 34 a second, living 0.25 seconds at most, only about eight are seen at once.
    /// </summary>
    static Particles Sparks(Color color) => new("engine/spark")
    {
        Rate = 34, From = Emitter.Circle(0.4f, 1), Lifetime = (0.1f, 0.25f), Speed = (0.5f, 2), Size = (0.08f, 0.16f), Stretch = 0.1f, FaceWay = true,
        Colors = new Gradient(Color.White, color).Fade((0, 1), (1, 0)), Look = light, Order = 7,
    };
}
