/*
 * Builds a boss with two shapes for three difficulties, and leaves its behaviour to BossMagePunk.
 * Slot wraps each difficulty in a BossContainer, whose OnInit builds the figure and sets its
 * health and bullet speed. Build makes the boss; Cloak and Wraith each make a shape with its guns,
 * effects and clips and enter them in the boss's fields and lists. In play the clips' events call
 * MagePunkAnimEvent, or Dread for the scream, at set times. The places in those lists matter,
 * because some events pick a gun by its index.
 */
namespace Torvane;

/// <summary>
/// The boss of level 164: a cloak of sable with blades, and what stands up when that has burst. It frightens guns into silence, and marks the
/// places that it will blow up; between them is room. On Crazy they go on burning.
/// </summary>
static class SablePhantom
{
    /// <summary>
    /// The names in the Template attributes below spell this number out, so they have to change
    /// with it.
    /// </summary>
    const int Level = 164;
    /// <summary>
    /// Both are shared between what is seen and what counts: Fear sizes the rings and is the
    /// distance that Dread checks, and ZoneRadius sizes the marks, the fire and the boss's
    /// explosion.
    /// </summary>
    const float Fear = 3.4f, ZoneRadius = 1;

    static readonly Color violet = Color.Hex("#C84AFF"), crimson = Color.Hex("#FF3A6A");

    [Template("DataBossCampaign/LevelBoss164-1")]
    static SceneObject Medium() => Slot(1);

    [Template("DataBossCampaign/LevelBoss164-2")]
    static SceneObject Hard() => Slot(2);

    [Template("DataBossCampaign/LevelBoss164-3")]
    static SceneObject Crazy() => Slot(3);

    static SceneObject Slot(int difficulty)
    {
        var (health, bullets, _, _) = BossDesign.Hardness(difficulty, Level);
        return new($"LevelBoss{Level}-{difficulty}")
        {
            new BossContainer
            {
                // Just a recipe at this point: the figure is built when the container calls Build
                // on it. The container then writes the health into Enemy, which is why Build sets
                // none.
                prefab = new($"Bosses/{Level}-{difficulty}", () => BossKit.Dress(Build(difficulty), difficulty)),
                // It never heals itself: that would be more with each round, and who fires too little would fight for ever.
                maxHp = health, bullSpeedMult = bullets,
            },
            new BossCampain(),
        };
    }

    static SceneObject Build(int difficulty)
    {
        var bar = BossKit.Bar("Bar", default, 1.6f);
        // The two flash pictures are made here but placed later: sprBody goes into the hood of the
        // first shape and sprLeft into the skull of the second.
        var enemy = new Enemy
        {
            boss = true, timeDelayAnim = -1, healthBar = bar.Get<WKProgressBar>(), autoTurnOnHPBar = true,
            specialExplosionPrefab = Content.Load("Bosses/Blast"),
            sprBody = new("bosses/phantom-hood") { Order = 11 }, sprLeft = new("bosses/phantom-skull") { Order = 11 }, // only its faces flash
        };
        // Two bodies on one object: the spinning one starts switched off, and the boss holds both.
        Collider body = new CircleCollider(0.8f, new(0, 0.1f)), blades = new CircleCollider(0.8f) { On = false };
        var boss = new BossMagePunk { enemy = enemy, normalCollider = body, spinCollider = blades, explodeRadius = ZoneRadius };
        var mark = Warnings.Spot(2.8f);
        var big = new SceneObject("BigBlast", active: false) { ExplosionTemplates.Blast("Blast", 4) };
        // Holds the flier next to what must not move with it: the way, the marked places and the
        // pool of zones.
        var whole = new SceneObject("SablePhantom");
        (boss.bossObj1, boss.bossObj2) = (Cloak(boss, enemy.sprBody), Wraith(boss, enemy.sprLeft));
        (boss.dashMark, boss.bigExplosion) = (mark, big);
        boss.bossMinimove = new() { rotSpeed = 2.5f, most = 32 };
        boss.pool = Pool("Blasts", ExplosionTemplates.Blast("Blast", 1.4f), 3);
        // Five zones, one for each place marked in the field below. Add a place and this amount
        // should grow too.
        boss.localPool = Pool("Zones", Zone(isLasting: difficulty == 3), 5);
        // Enemy Shot 1 and Charge are each in here twice, so an entry is not told apart by its
        // name. Keep the order, and do not merge equal ones.
        boss.audioList =
        [
            "Enemy Shot 3", "Enemy Shot 1", "Charge", "Dash", "Explosion 1", "Big Explosion", "Boss Roar",
            "Hit Metal", "Enemy Shot 1", "Charge", "Warning Tick", "Explosion 2", "Boss Laugh",
        ];
        // Starts at a height of 9, far above the first point of its way at 2.9. Both shapes ride
        // on this one object, the second switched off.
        var flier = new SceneObject("Boss", Layers.Enemy, at: new(0, 9), tag: "Ebull")
        {
            enemy, boss, boss.bossMinimove, body, blades, boss.bossObj1, boss.bossObj2, SpreadGun(boss, -1), SpreadGun(boss, 1), boss.pool.Host, big,
        };
        // Has to come after all guns are in place, and has to include inactive ones, since the
        // second shape is switched off. The container sets the speed of just the guns in this
        // list; one added later would keep its plain speed.
        boss.allShots = [.. flier.AllInChildren<QorBaseShot>(inactive: true)];
        BossKit.Follow(bar, flier, 1.8f);

        var way = BossKit.Way(new(0, 2.9f), new(-1.1f, 3.2f), new(1.1f, 3.2f), new(-0.7f, 2), new(0.7f, 2));
        // The first point is also in listPoint, so the boss can come back to it.
        boss.startPoint = way.Transform[0];
        boss.listPoint = [.. way.Transform.GetChildren()];
        var field = new SceneObject("Field");
        // There is room above the middle one, below it, and on both sides.
        foreach (var at in new Vector2[] { new(-2.3f, -2), new(2.3f, -2), new(0, -3.6f), new(-2.3f, -5.2f), new(2.3f, -5.2f) })
        {
            // The nearest places are 2.8 apart, 2.3 across and 1.6 down. With a blast radius of 1
            // that leaves a gap of 0.8 to stand in, and a radius of 1.4 would close it.
            var zone = Warnings.Spot(2.7f * ZoneRadius, "Zone");
            zone.Transform.Position = at;
            field.Add(zone);
            // The boss gets its places from this list, so a mark that is merely added to the field
            // would be a picture and nothing more.
            boss.explosionZone.Add(zone.Transform);
        }
        whole.Add(flier);
        whole.Add(bar);
        whole.Add(way);
        whole.Add(field);
        whole.Add(mark);
        whole.Add(boss.localPool.Host);
        return whole;
    }

    /// <summary>The first shape.</summary>
    static SceneObject Cloak(BossMagePunk boss, SpriteRenderer flash)
    {
        // BossDesign serves here just to put a figure together from parts; the phases and attacks
        // of this boss come from BossMagePunk.
        var shape = new BossDesign("Shape1")
        {
            Parts =
            [
                new("Cloak", "phantom-cloak", 0, 0, 2),
                new("Blade", "phantom-blade", 0.72f, 0.35f, 6) { Twice = true, Muzzle = new(0.5f, -0.1f) },
                new("Hood", "phantom-hood", 0, 0.62f, 10) { More = () => new("Flash") { flash } },
            ],
        }.BuildFigure();
        // The right side goes first, so index 0 of homingShot and trailBlade is the right blade
        // and 1 the left.
        foreach (var side in new[] { 1, -1 })
        {
            var blade = shape.Transform.Find(side > 0 ? "BladeR" : "BladeL");
            // Borrows the shot of a ready-made attack. The cast throws if Seekers ever makes
            // another kind of shot.
            boss.homingShot.Add(Arm(blade, (QorHomingShot)BossAttacks.Seekers("Blade").Shot()));
            boss.trailBlade.Add(Trail(blade, new(1.05f * side, -1.2f), 0.8f, crimson));
        }
        // Three ways 120 degrees apart go evenly around the circle. 24 bullets make 8 lines, and
        // with 0.4 seconds between them the last leaves after 2.8.
        boss.wavingShot = new()
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 24, _WayNum = 3, _BetweenAngle = 120, _WaveRangeSize = 60,
            _WaveSpeed = 3, _NextLineDelay = 0.4f, _BulletSpeed = 1.9f, shotAudioClip = "Enemy Shot 2",
        };
        shape.Add(BossKit.Gun("Gun", boss.wavingShot));
        // The clips set the time of each attack, so a movement and its event belong together: in
        // ChargeShoot the blades rise until 0.7 and snap down by 0.85, and the shot leaves at 0.8.
        // EndPhase has no next clip; it shrinks the shape to a tenth and then reports the change
        // at 0.95.
        boss.anim = new()
        {
            new Clip("Idle", 2.4f, loop: true).Raise("Blade", (0, 0), (1.2f, 7), (2.4f, 0)).Move("Hood", (0, 0, 0.62f), (1.2f, 0, 0.56f), (2.4f, 0, 0.62f))
                .Stretch("Cloak", (0, 1, 1), (1.2f, 1.03f, 0.98f), (2.4f, 1, 1)).To("Spin", If.Pulled("SpinForm")),
            new Clip("ChargeShoot", 1.4f).At(0, static (MagePunkAnimEvent hub) => hub.OnChargeIn()).Raise("Blade", (0, 0), (0.7f, 34), (0.85f, -16), (1.4f, 0))
                .At(0.8f, static (MagePunkAnimEvent hub) => hub.OnChargeShoot()).Next("Idle").Blend(0.2f),
            new Clip("HomingShoot", 1.3f).Raise("Blade", (0, 0), (0.6f, -20), (1.3f, 0))
                .Move("Hood", (0, 0, 0.62f), (0.6f, 0, 0.9f), (0.75f, 0, 0.45f), (1.3f, 0, 0.62f)).Charge("BladeR/Look/Glow", 0.1f, 0.7f)
                .Charge("BladeL/Look/Glow", 0.1f, 0.7f)
                .At(0.7f, static (MagePunkAnimEvent hub) => hub.OnHomingShoot()).Next("Idle").Blend(0.2f),
            // It draws itself in, and is only blades and cloth for three seconds.
            new Clip("Spin", 4.1f).Turn("", (0, 0), (0.5f, 20), (1, -60), (4.1f, -1800)).With(Ease.InSine)
                .Scale("", (0, 1), (0.7f, 0.76f), (1, 0.86f), (3.9f, 0.86f), (4.1f, 1)).Raise("Blade", (0, 0), (0.8f, 70), (3.8f, 70), (4.1f, 0))
                .At(1, static (MagePunkAnimEvent hub) => hub.OnStartSpin()).At(4, static (MagePunkAnimEvent hub) => hub.OnStopSpin()).Next("Idle"),
            new Clip("SpinToIdle", 0.5f).Scale("", (0, 0.86f), (0.3f, 1.06f), (0.5f, 1)).Next("Idle").Blend(0.1f),
            new Clip("EndPhase", 1).At(0, static (MagePunkAnimEvent hub) => hub.StartPhaseChange()).Scale("", (0, 1), (0.5f, 1.25f), (0.9f, 0.1f))
                .Move("", (0, 0, 0), (0.1f, -0.1f, 0), (0.2f, 0.1f, 0.05f), (0.3f, -0.1f, 0), (0.4f, 0.1f, 0), (0.5f, 0, 0))
                .At(0.95f, static (MagePunkAnimEvent hub) => hub.OnPhaseChanged()),
        };
        shape.Add(boss.anim);
        // The events above ask for this component, so it sits on the same shape as the animator.
        // This one knows the first animator, and the one in Wraith knows the second.
        shape.Add(new MagePunkAnimEvent { boss = boss, anim = boss.anim });
        return shape;
    }

    /// <summary>The second one: horns, bare ribs, and what burns in them.</summary>
    static SceneObject Wraith(BossMagePunk boss, SpriteRenderer flash)
    {
        var shape = new BossDesign("Shape2")
        {
            Parts =
            [
                new("Ribs", "phantom-ribs", 0, 0, 4),
                new("Heart", null, 0, 0.06f, 5) { More = Heart },
                new("Skull", "phantom-skull", 0, 0.82f, 10) { More = () => new("Flash") { flash } },
                new("Hand", "phantom-claw", 0.95f, 0, 12) { Twice = true, Muzzle = new(0.3f, -0.8f) },
            ],
        }.BuildFigure();
        // Hidden until the phase changes. It is built in full all the same, so that its guns are
        // there when Build collects them.
        shape.SetActive(false);
        // Right before left again, and here the clips rely on it: in Spell2 the right hand strikes
        // at 0.6 with LinearShoot(0), the left at 0.9 with LinearShoot(1).
        foreach (var side in new[] { 1, -1 })
        {
            var hand = shape.Transform.Find(side > 0 ? "HandR" : "HandL");
            // The angles mirror each other around 180: 166 for the right hand and 194 for the
            // left.
            boss.linearShot.Add(Arm(hand, new QorLinearShot
            {
                _BulletPrefab = EnemyBulls.Needle, _BulletNum = 6, _Angle = 180 - 14 * side,
                _BetweenDelay = 0.1f, _BulletSpeed = 3.8f, shotAudioClip = "Enemy Shot 1",
            }));
            boss.trailHand.Add(Trail(hand, new(0.3f * side, -0.5f), 0.7f, violet));
            var muzzle = new Particles("engine/flare")
            {
                PlayOnEnable = false, Loop = false, Bursts = [new(2)], From = Emitter.Circle(0.1f), Lifetime = 0.4f, Speed = 0, Size = 1.1f,
                Colors = new Gradient(Color.White, violet).Fade((0, 1), (1, 0)), InWorld = false, Look = BossKit.Light, Order = 17,
            };
            boss.hornMuzzle.Add(muzzle);
            // Hung on the skull, so that the flares follow it when the clips move it.
            shape.Transform.Find("Skull").Host.Add(new SceneObject("Horn", at: new(1.05f * side, 0.8f)) { muzzle });
        }
        // 30 bullets have 29 pauses of 0.02 to 0.06 seconds, so the whole spray lasts between
        // about 0.6 and 1.7.
        boss.randomShot = new()
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 30, _RandomRangeSize = 130, _RandomSpeedMin = 1.8f,
            _RandomSpeedMax = 3, _RandomDelayMin = 0.02f, _RandomDelayMax = 0.06f, shotAudioClip = "Enemy Shot 1",
        };
        // 12 bullets in 4 ways make three lines, sent over 0.8 seconds.
        boss.sinShot = new()
        {
            _BulletPrefab = EnemyBulls.Star, _BulletNum = 12, _WayNum = 4, _BetweenAngle = 30, _WaveRangeSize = 34,
            _WaveSpeed = 4, _NextLineDelay = 0.4f, _BulletSpeed = 2.3f, shotAudioClip = "Enemy Shot 2",
        };
        // Unlike the gathering sparks of the spread guns this one loops, so whoever starts it also
        // has to stop it.
        boss.redCharge = Gathering(crimson, 1.2f, loop: true);
        // Drawn from white to violet, whatever the field's name says.
        boss.greenShield = new("enemies/shield")
        {
            PlayOnEnable = false, Rate = 4, From = Emitter.Circle(), Lifetime = 0.7f, Speed = 0, Size = 2.9f, Sizes = new() { { 0, 0.92f }, { 1, 1.04f } },
            InWorld = false, Colors = new Gradient(Color.White, violet).Fade((0, 0), (0.4f, 0.9f), (1, 0)), Order = 16,
        };
        // Two rings, 0.12 seconds apart, grow to a width of 6.8. That is twice Fear, so their edge
        // ends where the scream's reach does.
        boss.fearExplosion = new("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(0, 1), new(0.12f, 1)], From = Emitter.Circle(),
            Lifetime = 0.5f, Speed = 0, Size = 2 * Fear, Sizes = new() { { 0, 0.1f }, { 1, 1 } }, InWorld = false,
            Colors = new Gradient(Color.White, violet).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 18,
        };
        // The boss pulls a trigger, and FromAny starts that spell from whatever clip is running.
        // Spell1 to Spell3 report their end shortly before they return to Idle. Spell4 goes on to
        // Spell4Cast, which casts once in each round of 0.55 seconds and repeats until
        // Spell4ToIdle is pulled; without that trigger it would not end by itself.
        boss.animPhase2 = new()
        {
            new Clip("Idle", 2, loop: true).Raise("Hand", (0, 0), (1, -8), (2, 0)).Move("Skull", (0, 0, 0.82f), (1, 0, 0.76f), (2, 0, 0.82f)),
            new FromAny("Spell1", If.Pulled("Spell1")), new FromAny("Spell2", If.Pulled("Spell2")),
            new FromAny("Spell3", If.Pulled("Spell3")), new FromAny("Spell4", If.Pulled("Spell4")),
            // The ring on the ground says how far it reaches.
            new Clip("Spell1", 1.4f).At(0, static (MagePunkAnimEvent hub) => hub.OnCastSpell1()).Show("Reach", (0, true), (1.1f, false))
                .Scale("Reach", (0, 0.2f), (0.8f, 1), (1.1f, 1)).Raise("Hand", (0, 0), (0.8f, 50), (0.95f, -30), (1.4f, 0))
                .At(0.9f, static (MagePunkAnimEvent hub) => hub.ExecuteSpell1()).At(1.05f, static (Dread dread) => dread.Frighten())
                .At(1.35f, static (MagePunkAnimEvent hub) => hub.OnEndSpell1()).Next("Idle").Blend(0.15f),
            new Clip("Spell2", 1.45f).At(0, static (MagePunkAnimEvent hub) => hub.OnCastSpell2())
                .At(0.4f, static (MagePunkAnimEvent hub) => hub.PlayMetalSound())
                .Move("HandR", (0, 0.95f, 0), (0.45f, 1.25f, 0.4f), (0.6f, 1, -0.2f), (1.45f, 0.95f, 0))
                .Move("HandL", (0, -0.95f, 0), (0.75f, -1.25f, 0.4f), (0.9f, -1, -0.2f), (1.45f, -0.95f, 0)).Charge("HandR/Look/Glow", 0, 0.6f)
                .Charge("HandL/Look/Glow", 0.2f, 0.9f)
                .At(0.6f, static (MagePunkAnimEvent hub) => hub.LinearShoot(0)).At(0.9f, static (MagePunkAnimEvent hub) => hub.LinearShoot(1))
                .At(1.15f, static (MagePunkAnimEvent hub) => hub.SpreadShoot(Rand.Range(0, 2)))
                .At(1.4f, static (MagePunkAnimEvent hub) => hub.OnEndSpell2()).Next("Idle").Blend(0.15f),
            new Clip("Spell3", 1.45f).At(0, static (MagePunkAnimEvent hub) => hub.OnCastSpell3())
                .Scale("Skull", (0, 1), (0.8f, 0.86f), (0.92f, 1.16f), (1.45f, 1)).At(0.9f, static (MagePunkAnimEvent hub) => hub.ExecuteSpell3())
                .At(1.35f, static (MagePunkAnimEvent hub) => hub.OnEndSpell3()).Next("Idle").Blend(0.15f),
            new Clip("Spell4", 1.6f).Raise("Hand", (0, 0), (1.4f, 70)).At(1.5f, static (MagePunkAnimEvent hub) => hub.Spell4CastDone()).Next("Spell4Cast"),
            new Clip("Spell4Cast", 0.55f, loop: true).Raise("Hand", (0, 70), (0.2f, 84), (0.55f, 70))
                .Move("Skull", (0, 0, 0.82f), (0.2f, 0, 0.98f), (0.55f, 0, 0.82f))
                .At(0.2f, static (MagePunkAnimEvent hub) => hub.ExecuteSpell4()).At(0.5f, static (MagePunkAnimEvent hub) => hub.OnEndExecuteSpell4())
                .To("Spell4ToIdle", If.Pulled("Spell4ToIdle")),
            new Clip("Spell4ToIdle", 1.9f).Raise("Hand", (0, 70), (0.9f, 90), (1.05f, -30), (1.9f, 0))
                .At(1, static (MagePunkAnimEvent hub) => hub.Spell4Explosion()).At(1.8f, static (MagePunkAnimEvent hub) => hub.OnEndSpell4()).Next("Idle"),
        };
        shape.Add(boss.animPhase2);
        shape.Add(new MagePunkAnimEvent { boss = boss, animPhase2 = boss.animPhase2 });
        // Spell1 calls this at 1.05, when its ring has stood at full size since 0.8, so there is a
        // quarter of a second to see the true reach.
        shape.Add(new Dread { boss = boss });
        // Both guns have the same name, which does no harm as the boss holds their shots directly.
        // Reach is different: Spell1 shows and scales it by name.
        foreach (var thing in new SceneObject[]
        {
            BossKit.Gun("Gun", boss.randomShot), BossKit.Gun("Gun", boss.sinShot),
            new("Reach", active: false)
            {
                new SpriteRenderer("engine/ring") { Size = new(2 * Fear), Color = violet.Fade(0.6f), Look = BossKit.Light, Order = -9 },
            },
            new("Charge") { boss.redCharge }, new("Shield", at: new(0, 0.2f)) { boss.greenShield }, new("Fear") { boss.fearExplosion },
        })
            shape.Add(thing);
        return shape;
    }

    /// <summary>
    /// Has an animator of its own, so the beat goes on unchanged through all the spells.
    /// </summary>
    static SceneObject Heart() => new("Light")
    {
        new SpriteRenderer("engine/glow") { Size = new(1.1f), Color = violet.Fade(0.7f), Look = BossKit.Light, Order = 5 },
        new Animator { new Clip("Beat", 0.9f, loop: true).Scale("", (0, 0.8f), (0.15f, 1.25f), (0.4f, 0.85f), (0.9f, 0.8f)) },
    };

    /// <summary>
    /// Returns the shot it was given, so that the caller can hang it on the limb and enter it in a
    /// list in one step. The limb needs a child named Guns.
    /// </summary>
    static T Arm<T>(Transform limb, T shot) where T : QorBaseShot
    {
        limb.Find("Guns").Host.Add(BossKit.Gun("Gun", shot));
        return shot;
    }

    /// <summary>
    /// Starts switched off and is returned, so that the boss can show it for the length of a move.
    /// </summary>
    static SceneObject Trail(Transform limb, Vector2 at, float width, Color color)
    {
        var trail = new SceneObject("Trail", at: at, active: false)
        {
            new TrailRenderer("engine/trail", width) { Lifetime = 0.25f, Color = color.Fade(0.6f), Order = 4 },
        };
        limb.Host.Add(trail);
        return trail;
    }

    /// <summary>Both shapes have these two.</summary>
    static SceneObject SpreadGun(BossMagePunk boss, int side)
    {
        // 15 bullets in 5 ways are three to a way, and 20 degrees between the ways open a fan of
        // 80.
        var shot = new QorSpreadNwayShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 15, _WayNum = 5, _BetweenAngle = 20,
            _BulletSpeed = 2.6f, _DiffSpeed = 0.5f, shotAudioClip = "Enemy Shot 3",
        };
        var charge = Gathering(crimson, 0.8f);
        // The shot and its charge go into their lists together and so share an index. Build asks
        // for side -1 first, so index 0 is the left gun here, the other way round from the blades
        // and hands.
        boss.spreadShot.Add(shot);
        boss.SpreadCharge.Add(charge);
        var gun = BossKit.Gun("Gun", shot, new(1.1f * side, -0.3f));
        gun.Add(new SceneObject("Charge") { charge });
        return gun;
    }

    /// <summary>
    /// The speed is the radius divided by the lifetime, and negative, so each spark starts on the
    /// rim and dies right in the middle: with a radius of 1.2 it flies at about 3.4 for 0.35
    /// seconds.
    /// </summary>
    static Particles Gathering(Color color, float radius, bool loop = false) => new("engine/spark")
    {
        PlayOnEnable = false, Loop = loop, Duration = 0.6f, Rate = 50, From = Emitter.Circle(radius, 1),
        Lifetime = 0.35f, Speed = -radius / 0.35f, Size = (0.1f, 0.2f), InWorld = false,
        Colors = new Gradient(color, Color.White), Look = BossKit.Light, Order = 19,
    };

    /// <summary>
    /// The model is switched off first, so that it does not go off itself. The object made here is
    /// the pool's Host, which Build then adds where the copies should live.
    /// </summary>
    static ObjectContainer Pool(string name, SceneObject thing, int amount)
    {
        thing.SetActive(false);
        var pool = new ObjectContainer { MainObjects = [thing], Amounts = [amount] };
        _ = new SceneObject(name) { pool, thing };
        return pool;
    }

    static SceneObject Zone(bool isLasting)
    {
        var zone = ExplosionTemplates.Blast("Zone", 1.5f);
        // Below Crazy a zone is the blast and nothing else.
        if (!isLasting)
            return zone;
        // Its collider has 0.8 of the zone's radius, so the fire stays inside the place that was
        // marked.
        zone.Add(new SceneObject("Fire", Layers.EnemyBullet, tag: "Ebull", active: false)
        {
            new CircleCollider(0.8f * ZoneRadius),
            new Particles("engine/smoke")
            {
                Rate = 40, From = Emitter.Circle(0.7f * ZoneRadius), Lifetime = (0.3f, 0.5f), Speed = 0.2f, Gravity = new(0, 2), Size = (0.5f, 0.9f),
                Angle = (0, 360), Colors = new Gradient(violet, crimson).Fade((0, 0), (0.25f, 0.8f), (1, 0)), Look = BossKit.Light, Order = 15,
            },
        });
        // The fire comes half a second after the blast and burns for 1.4. The clip does not loop,
        // so it burns once each time.
        zone.Add(new Animator { new Clip("Burn", 2).Show("Fire", (0, false), (0.5f, true), (1.9f, false)) });
        return zone;
    }

    /// <summary>Who is near when it screams cannot shoot for a while.</summary>
    sealed class Dread : Component
    {
        const float Lasts = 2;

        public BossMagePunk boss;

        public void Frighten()
        {
            // The answer comes back in boss.targets, the boss's own list. It matters just whether
            // anything is in it: the fear goes to the player's ship, for two seconds, and may add
            // to fear that is already there.
            boss.playerDetection.CheckTargets(Transform.Position, Fear, boss.targets);
            if (boss.targets.Count > 0)
                PlayerController.Instance.ApplyDebuff(PlayerDebuff.Fear, Lasts, canStack: true);
        }
    }
}
