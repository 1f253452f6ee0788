/*
 * Makes the scene objects for the arena's traps: one manager with the trap controllers beneath it,
 * and the pooled hazards. Manager stores each controller in TrapManager while placing it in the
 * scene, and the helpers at the end build its marks. Several pooled hazards are driven by an
 * Animator clip whose keys show their parts and switch them off again, so timing and harm are
 * tuned together there. Colliders that hit lie on the EnemyBullet layer, while areas tagged with
 * Warnings.Tag announce where a hit will come.
 */
namespace Torvane;

/// <summary>
/// What the arena's traps put on the field, and the marks that warn of it.
/// Whatever comes without a mark grows for a second or more before it can hurt.
/// </summary>
static class ArenaTrapTemplates
{
    /// <summary>
    /// Hazards are drawn at 30 and the wide warning areas at -10, so a warning does not cover what
    /// it warns of.
    /// </summary>
    const int Order = 30, Beneath = -10;

    static readonly Color Red = Color.Hex("#FF4A5C");
    static readonly Look light = new() { Additive = 0.85f };

    [Template("TrapManager")]
    static SceneObject Manager()
    {
        // The assignments inside the initializer below do two jobs: they fill the manager's field
        // and hand the same controller to the helper that hosts it. The number of marks limits the
        // index a trap may give to Warn: five marks allow 0 to 4, and a higher index throws.
        var manager = new TrapManager();
        return new("TrapManager")
        {
            manager,
            Trap(manager.trapExplose = new() { noti = Marks(5, 2.1f) }),
            Trap(manager.trapBlackHole = new()),
            Poison(manager.trapPoison = new()),
            Trap(manager.trapRocket = new() { noti = Lanes(6) }),
            Trap(manager.trapTotem = new()),
            Trap(manager.trapWeb = new() { noti = Marks(2, 1.3f) }),
            Ghosts(manager.trapGhost = new()),
            Trap(manager.trapWall = new()),
            Lasers(manager.trapLaser = new()),
            Trap(manager.trapGift = new() { noti = Marks(3, 1) }),
            Trap(manager.trapEnemySpawn = new() { noti = Lanes(TrapPredatorWings.Falling) }),
            V2Templates.Hazards(manager),
        };
    }

    [Template("Pools/FxTrapExplose")]
    static SceneObject Blast()
    {
        var blast = ExplosionTemplates.Blast("FxTrapExplose", 1.3f);
        (blast.Layer, blast.Tag) = (Layers.EnemyBullet, "Ebull");
        var area = new CircleCollider(0.8f);
        blast.Add(area);
        // The collider gets 0.25 seconds and the whole object 1.6, so the blast stops hitting well
        // before its picture and sound are done.
        blast.Add(new WKAutoDisableCol { col = area, lifeTime = 0.25f });
        blast.Add(new EffectRelease { time = 1.6f });
        blast.Add(new WKPlayAudioRemote { ac = ["Explosion 1", "Explosion 2"], playOnEnabled = true });
        return blast;
    }

    [Template("Pools/BlackHole")]
    static SceneObject BlackHole()
    {
        // Open is when the warning goes and the core wakes, End when the clip is over. The core is
        // shown from 1.2 to 2.6 seconds, so neither the growing nor the shrinking swirl can hit.
        const float Open = 1.2f, End = 3;
        // Two levels keep movements apart: the clip scales Swirl and WKSpin turns it, while the
        // BlackHole component is given the outer Turn.
        var turn = new SceneObject("Turn")
        {
            new SceneObject("Swirl") { new SpriteRenderer("traps/black-hole") { Order = Order }, new WKSpin { speed = -220 } },
        };
        return new("BlackHole")
        {
            new BlackHole { trap = turn.Transform }, new LeftBehind(),
            new WKPlayAudioRemote { ac = ["Charge"], playOnEnabled = true, volume = 0.6f },
            Warnings.Spot(1.5f, "Reach"),
            turn,
            new SceneObject("Core", Layers.EnemyBullet, tag: "Ebull", active: false) { new CircleCollider(0.44f) },
            new Animator
            {
                new Clip("Live", End)
                    .Show("Reach", (0, true), (Open, false))
                    .Scale("Turn/Swirl", (0, 0), (Open * 0.7f, 0.35f), (Open, 1), (End - 0.4f, 1), (End, 0))
                    .Show("Core", (0, false), (Open, true), (End - 0.4f, false)),
            },
        };
    }

    [Template("Pools/TrapTotem")]
    static SceneObject Totem()
    {
        // The warning vanishes at 4 seconds, just as the wing reaches full size and opacity. Until
        // 3.8 it stays small and faint, then it grows within 0.2 seconds. Keep these keys tied to
        // Awake.
        const float Awake = 4;
        // Starts switched off, and the clip has no key for it. TrapTotemItem is handed the box, so
        // the warning time does not hurt by itself.
        var box = new BoxCollider(1.3f, 1.3f) { On = false };
        var wing = new SceneObject("Wing", scale: 0.75f) { new SpriteRenderer("traps/totem-wing") { Order = Order } };
        return new("TrapTotem", Layers.EnemyBullet, tag: "Ebull")
        {
            new TrapTotemItem { boxCollider = box, wing = wing.Transform },
            box, wing,
            Warnings.Spot(1.8f, "Reach"),
            new SceneObject("Head", scale: 0.8f) { new SpriteRenderer("traps/totem") { Order = Order + 1 } },
            new Animator
            {
                new Clip("Live", 20)
                    .Scale("Head", (0, 0), (0.3f, 0.9f), (0.4f, 0.8f)).Show("Reach", (0, true), (Awake, false))
                    .Scale("Wing", (0, 0), (0.5f, 0), (1, 0.3f), (Awake - 0.2f, 0.3f), (Awake, 0.75f))
                    .Fade("Wing", (0, 0.35f), (Awake - 0.2f, 0.4f), (Awake, 1)),
            },
        };
    }

    [Template("Pools/TrapWallThunder")]
    static SceneObject Wall()
    {
        // The pylons stand 6.7 apart, and the box between them is 6.6 wide, so it ends just short
        // of their centres.
        SceneObject left = Pylon("Left", -3.35f), right = Pylon("Right", 3.35f);
        var line = new LineRenderer("engine/lightning", 0.1f)
        {
            TextureLength = 1.6f, Jitter = 0.12f, ScrollSpeed = 2, Color = Color.Hex("#EEB0FF"), Look = light, Order = Order,
        };
        var box = new BoxCollider(6.6f, 0.34f);
        // Inactive at first, which silences the line, the box, the warning area and the sound
        // together. The area named Way is 0.6 high against 0.34 for the hurting box, so it reaches
        // beyond the harm on both sides.
        var thunder = new SceneObject("Thunder", Layers.EnemyBullet, tag: "Ebull", active: false)
        {
            line, box, new SceneObject("Way", Layers.EnemyBullet, tag: Warnings.Tag) { new BoxCollider(6.6f, 0.6f) },
            new AudioSource { Clip = "Zap", PlayOnEnabled = true },
        };
        return new("TrapWallThunder")
        {
            new TrapWallItem { posDie1 = left.Transform, posDie2 = right.Transform, thunderLine = thunder, lrThunder = line, hurting = box },
            left, right, thunder,
        };

        static SceneObject Pylon(string name, float x) => new(name, at: new(x, 0), scale: 0.7f) { new SpriteRenderer("traps/pylon") { Order = Order + 1 } };
    }

    /// <summary>Falls, ticks and bursts into a ring.</summary>
    [Template("Pools/Drone1_Gift")]
    static SceneObject Gift()
    {
        // The box falls for 2.6 seconds and swells for 0.9, so it bursts at 3.5. The object is
        // released at 4.7, which leaves 1.2 seconds for the blast.
        const float Fall = 2.6f, Tick = 0.9f, End = Fall + Tick;
        var ring = new QorCircleShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 10, _BulletSpeed = 2.4f, useRandomAngle = true, _InitialPooling = false };
        var blast = ExplosionTemplates.Blast("Blast", 0.9f);
        blast.SetActive(false);
        // A clip can show an object but not call a method. Showing Burst at End enables this
        // component, and that fires the ring.
        var burst = new WKInvokeOnEnable { onEnable = ring.Shot };
        return new("Drone1_Gift")
        {
            ring,
            new EffectRelease { time = End + 1.2f },
            new SceneObject("Box", Layers.EnemyBullet, tag: "Ebull", scale: 0.7f)
            {
                new SpriteRenderer("traps/gift") { Order = Order }, new BoxCollider(0.7f, 0.7f),
            },
            new SceneObject("Burst", active: false) { burst },
            blast,
            new Animator
            {
                new Clip("Live", End + 1.2f)
                    .Move("Box", (0, 0, 0), (Fall, 0, -5.6f)).Move("Burst", (0, 0, -5.6f)).Move("Blast", (0, 0, -5.6f))
                    .Turn("Box", (0, -10), (0.65f, 10), (1.3f, -10), (1.95f, 10), (Fall, 0))
                    .Scale("Box", (0, 0.7f), (Fall, 0.7f), (Fall + 0.2f, 0.85f), (Fall + 0.4f, 0.7f), (Fall + 0.6f, 0.95f), (End, 1.1f))
                    .Show("Box", (0, true), (End, false)).Show("Burst", (0, false), (End, true)).Show("Blast", (0, false), (End, true)),
            },
        };
    }

    static SceneObject Poison(TrapPoisonArena trap)
    {
        var start = new SceneObject("Start", at: new(0, 8.5f));
        trap.posStart = start.Transform;
        // Kept on the trap because the cloud starts inactive and needs to be reached later.
        // InWorld is off so that the smoke travels with the cloud, and the rim, 2.3 across, lies a
        // little outside the collider's radius of 1.05.
        trap.poisonFx = new("Cloud", Layers.EnemyBullet, tag: "poison", active: false)
        {
            new CircleCollider(1.05f),
            new Particles("engine/smoke")
            {
                Rate = 26, From = Emitter.Circle(0.8f), Lifetime = (1, 1.8f), Speed = 0.15f,
                Size = (0.9f, 1.6f), Angle = (0, 360), Spin = (-40, 40), InWorld = false, Order = Order,
                Colors = new Gradient(Color.Hex("#E86AD8"), Color.Hex("#6A1E7A")).Fade((0, 0), (0.3f, 0.6f), (1, 0)),
            },
            new SceneObject("Rim")
            {
                new SpriteRenderer("engine/ring") { Size = new(2.3f), Color = Color.Hex("#FF8AE8"), Alpha = 0.55f, Order = Order + 1 },
                new WKSpin { speed = 30 },
            },
        };
        return new("Poison") { trap, start, trap.poisonFx };
    }

    /// <summary>They circle in the upper half: below it one can wait for their end.</summary>
    static SceneObject Ghosts(TrapGhostFly trap)
    {
        const float Arm = 0.55f;
        trap.noti = Marks(1, 1.8f);
        // Starts inactive and at scale 0, so it has to be both shown and grown before it is seen.
        trap.blackHole = new("Portal", scale: 0, active: false)
        {
            new SpriteRenderer("traps/black-hole") { Size = new(1), Alpha = 0.85f, Order = Beneath + 1 }, new WKSpin { speed = 90 },
        };
        var made = new SceneObject("Ghosts", at: new(0, -0.4f)) { trap, trap.blackHole, trap.noti };
        // The three items are turned by 0, 120 and 240 degrees, which spreads the ghosts evenly
        // around the centre. The lambda also adds each item to made, so made must exist before
        // this list is filled.
        trap.listGhost = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var ghost = new SceneObject("Ghost", Layers.EnemyBullet, tag: "Ebull")
            {
                new SpriteRenderer("traps/ghost") { Order = Order }, new WKKeepRotation(), new CircleCollider(0.42f),
            };
            // The ghost hangs in an arm of its own, and TrapGhostItem gets both, so the arm can
            // turn while WKKeepRotation holds the ghost's picture upright.
            var arm = new SceneObject("Arm") { ghost };
            var item = new TrapGhostItem { parent = arm.Transform, child = ghost.Transform };
            made.Add(new SceneObject("Item", turn: i * 120, scale: Arm, active: false) { item, arm });
            return item;
        })];
        return made;
    }

    static SceneObject Lasers(TrapLaserArena trap)
    {
        const float Side = 4.6f, Length = 26;
        int[] types = [1, 4, 2, 1, 4, 2];
        trap.laser = Array.ConvertAll(types, type =>
        {
            // Type 4 lies across the field. Types 1 and 2 are built alike here and differ just in
            // the typeLaser passed on.
            var isLying = type == 4;
            SceneObject At(int side, SceneObject thing)
            {
                // Standing lines go to x = -4.6 and 4.6. Lying ones go to y = -2 - 6 = -8 and -2 +
                // 6 = 4.
                thing.Transform.LocalPosition = isLying ? new(0, -2 + side * 6) : new(side * Side, 0);
                thing.Transform.LocalRotation = isLying ? 90 : 0;
                thing.SetActive(false);
                return thing;
            }
            var item = new TrapLaserItem
            {
                typeLaser = type, noti1 = At(-1, Warnings.Line(Length, Red)),
                noti2 = At(1, Warnings.Line(Length, Red)), laser1 = At(-1, Beam()), laser2 = At(1, Beam()),
            };
            // The result can be discarded because the item keeps its Host, through which the pair
            // is added to the scene below. The item comes first, as Swept needs its warning lines
            // to follow.
            _ = new SceneObject("Pair", active: false)
            {
                item, item.noti1, item.noti2, item.laser1, item.laser2, Swept(-1, item.noti1, isLying ? 90 : 0), Swept(1, item.noti2, isLying ? 90 : 0),
            };
            return item;
        });
        return new("Lasers") { trap, trap.laser.Select(static pair => pair.Host) };

        // All that lies beyond a line will be swept, and stays marked until it has been.
        static SceneObject Swept(int side, SceneObject line, float turn)
        {
            // The area's centre lies 5 - 0.45 = 4.55 outward from the line, so it runs from 0.45
            // on the inner side to 9.55 on the outer. The inner strip covers the beam's own half.
            const float Width = 10, OfBeam = 0.45f;
            // Position alone is copied from the line, so the turn must be given separately for
            // lying pairs.
            return new("Swept", turn: turn)
            {
                new WKAttachTransform { target = line.Transform, position = true },
                new SceneObject("Area", Layers.EnemyBullet, at: new(side * (Width / 2 - OfBeam), 0), tag: Warnings.Tag)
                {
                    new BoxCollider(Width, Length), new SpriteRenderer(Width, Length, Red.Fade(0.13f)) { Order = Beneath },
                },
            };
        }

        static SceneObject Beam()
        {
            // No warning time of its own, since the pair's lines already warn.
            var beam = Warnings.Beam(Length, warning: 0);
            beam.Transform.LocalPosition = new(0, Length / 2);
            // Visibility is decided on the outer Laser object, which At switches off. The beam
            // inside stays on, or showing the wrapper would show nothing.
            beam.SetActive(true);
            return new("Laser") { beam };
        }
    }

    /// <summary>
    /// A trap without marks passes the empty array that noti starts with, so nothing is added for
    /// it.
    /// </summary>
    static SceneObject Trap(ArenaTrap trap) => new(trap.GetType().Name) { trap, trap.noti };

    static SceneObject[] Marks(int count, float size) => [.. Enumerable.Range(0, count).Select(_ => Ticking(Warnings.Spot(size)))];

    static SceneObject Ticking(SceneObject mark)
    {
        // Plays whenever the mark is enabled, so Warn gets its tick by showing the mark.
        mark.Add(new AudioSource { Clip = "Warning Tick", PlayOnEnabled = true });
        return mark;
    }

    /// <summary>Arrows at the top, one over each column.</summary>
    static SceneObject[] Lanes(int count) =>
        [.. Enumerable.Range(0, count).Select(i => new SceneObject("Lane", at: new(-3 + i * 6f / (count - 1), 5.3f), active: false)
    {
        // The lanes spread evenly from x = -3 to 3: six stand 6 / 5 = 1.2 apart, at -3, -1.8, -0.6
        // and so on. At least two are needed, because a count of one divides by zero and gives no
        // valid place.
        new SceneObject("Arrow", turn: 180) { new SpriteRenderer("effects/chevron") { Size = new(0.7f), Color = Color.Hex("#FF5A5A"), Order = Order } },
        new SpriteRenderer(0.05f, 24, Color.Hex("#FF4A5C").Fade(0.25f)) { Order = Beneath },
        new Animator { new Clip("Point", 0.3f, loop: true).Move("Arrow", (0, 0, 0), (0.15f, 0, -0.18f), (0.3f, 0, 0)) },
        new AudioSource { Clip = "Warning Tick", PlayOnEnabled = true },
    })];
}
