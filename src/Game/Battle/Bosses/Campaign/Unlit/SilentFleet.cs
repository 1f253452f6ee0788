/*
 * Sets up a boss fight in three phases, each with its own helper for the field. In the first, Tie
 * draws lightning between two escorts while Ties moves them apart. In the second, Lay has a
 * connector manager spawn drones from the templates below, and Recall removes them when the attack
 * ends or both bays are lost. In the third, Crossfire calls Pickets, ships that slide in from the
 * edges and shoot along marked rows. Finish creates these helpers and puts them where the attacks
 * look for them: ties and manager in the body, drones and pickets outside it.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>
/// The boss of level 188: a flagship and five escorts, none of which ever answers a call. The escorts stretch lightning between them; then the bays
/// lay eggs, whose drones do the same; and when the bridge seems alone, others fire out of the dark on both sides. On Crazy it lays nine at a time.
/// </summary>
static class SilentFleet
{
    /// <summary>
    /// Counted from 0 in the first list of Phases. Reordering that list means changing this number,
    /// or the wrong attack is dropped in Finish.
    /// </summary>
    const int Lightning = 1; // its place among the attacks of the escorts

    /// <summary>Where drones rest. The last ones are taken first: they cut the field in two, and all others lie above them.</summary>
    static readonly Vector2[] anchors =
    [
        new(-3, 4.6f), new(3, 4.6f), new(0, 5.4f), new(-2, 1.6f), new(2, 1.6f), new(-3.1f, 3.2f),
        new(3.1f, 3.2f), new(-1.2f, -0.2f), new(1.2f, -0.2f), new(0, -0.6f), new(-3.1f, -1.8f), new(3.1f, -3),
    ];

    /// <summary>
    /// The shares add up to 1 with doubled parts counted twice: 2 x 0.15 + 0.36 + 2 x 0.07 + 2 x
    /// 0.07 + 0.06.
    /// </summary>
    [Boss(188)]
    static BossDesign Design(int difficulty) => new("SilentFleet")
    {
        Light = "#F0A0FF",
        Size = new(3.4f, 2.6f),
        Way = [new(0, 3.2f), new(-0.5f, 3.4f), new(0.5f, 3.4f), new(0, 2.9f)],
        Pace = 0.9f,
        Parts =
        [
            new("Hull", "fleet-hull", 0, 0.4f, 2) { Size = 1.05f },
            new("Bay", "fleet-bay", 1.2f, 0.5f, 5)
            {
                Twice = true, LeavesWreck = true, Area = new(0, 0, 0.95f, 1), Phase = 1, Share = 0.15f, Muzzle = new(0.1f, -0.1f),
            },
            new("Bridge", "fleet-bridge", 0, 0.1f, 7) { Area = new(0, 0, 1.1f, 1.2f), Phase = 2, Share = 0.36f, Muzzle = new(0, -0.02f), Beat = (0.03f, 1.4f) },
            new("Guard", "fleet-escort", 1.05f, -1.2f, 11)
            {
                Twice = true, Area = new(0, 0, 0.8f, 1.1f), Phase = 0, Share = 0.07f, Muzzle = new(0, -0.45f), Sway = (3, 2.4f),
            },
            new("Flank", "fleet-escort", 2.35f, -0.4f, 12)
            {
                Twice = true, Area = new(0, 0, 0.8f, 1.1f), Phase = 0, Share = 0.07f, Muzzle = new(0, -0.45f), Sway = (3, 2.9f),
            },
            new("Lead", "fleet-escort", 0, -1.75f, 13)
            {
                Size = 1.15f, Area = new(0, 0, 0.85f, 1.2f), Phase = 0, Share = 0.06f, Muzzle = new(0, -0.5f), Sway = (2, 2.1f),
            },
        ],
        Phases =
        [
            [
                BossAttacks.Aim("Guard"), Ties((0.6f, -5.6f), (-0.2f, -0.2f)).Then(Ties((0.2f, 0), (-0.7f, -6.4f))), BossAttacks.Needles("Flank", 4),
                BossAttacks.Fan("Lead", 5) with { Rest = 2.3f },
            ],
            [BossAttacks.Needles("Bay", 4), Lay, BossAttacks.Blades("Bay")],
            [BossAttacks.Splinters("Bridge"), Crossfire, BossAttacks.Weave("Bridge"), BossAttacks.Burst("Bridge").Then(BossAttacks.Blades("Bridge"))],
        ],
        Finish = (boss, body) =>
        {
            // Bays and bridge can't be hit while the escorts are still being fought.
            foreach (var later in boss.phase1Objs.Concat(boss.phase2Objs))
                later.hitBox.On = false;
            // One tie for each side, GuardR with FlankR and GuardL with FlankL. They belong to the
            // body because Light searches there.
            Tie[] ties = [.. "RL".Select(side => Tie.Between(boss, "Guard" + side, "Flank" + side))];
            Array.ForEach(ties, tie => body.Add(tie.Host));
            boss.onFilterPhaseShots += () =>
            {
                // Once each side has lost an escort there is nothing left to join, so the attack
                // is taken out of the choice: 0, 1, 2, 3 becomes 0, 2, 3. One whole pair is enough
                // to keep it.
                if (boss.currentPhase == 0 && !Array.Exists(ties, static tie => tie.IsWhole))
                    boss.extFilteredPhaseShots.Remove(Lightning);
            };
            SceneObject drones = new("Drones"), lines = new("Lines"), places = new("Places");
            var manager = new TZConnectorManager
            {
                drone = Content.Load("Bosses/FleetDrone"), line = Content.Load("Bosses/FleetLine"), rootDrones = drones.Transform, rootLines = lines.Transform,
            };
            // The order of the anchors is kept, and it matters to which places are taken first.
            foreach (var at in anchors)
            {
                var anchor = new SceneObject("Anchor", at: at);
                places.Add(anchor);
                manager.connectStartPos.Add(anchor.Transform);
            }
            // The manager itself stays in the body, where Lay and its End look for it, though its
            // drones and lines live outside.
            body.Add(new SceneObject("Nest") { manager });
            // They fly apart from the ship that laid them.
            boss.wkBossMove.startPoint.Parent.Host.Add(new SceneObject("Brood") { drones, lines, places });
            boss.wkBossMove.startPoint.Parent.Host.Add(Pickets.Make());
            foreach (var bay in boss.phase1Objs)
                bay.invokeOnDes += () =>
                {
                    // The loss of one bay leaves the drones alone; they are recalled when the
                    // other is dead too.
                    if (boss.phase1Objs.All(static part => part.isDead))
                        Recall(manager);
                };
        },
    };

    /// <summary>
    /// Three volleys, each begun when the time of the one before is over.
    /// </summary>
    static BossAttack Crossfire => BossAttacks.Do("Bridge", static hub => hub.owner.Transform.Parent.Host.InChildren<Pickets>().Fire()) with
    { Gesture = Gestures.Swell, Warning = 0.5f, Times = 3, Between = Pickets.Length, Lasts = Pickets.Length, Rest = 0.6f };

    /// <summary>The escorts on each side fly apart, and lightning stands between them: by so much each pair moves.</summary>
    static BossAttack Ties((float X, float Y) flank, (float X, float Y) guard) => new("Lead", null)
    {
        Gesture = (posture, _, start, shot) =>
        {
            // As long as Lasts below, so the escorts hold still while the lightning stands. They
            // arrive half a second before it and take 1 s to return, which fits into the Rest of
            // 1.2 s. In the first use a flank at (2.35, -0.4) moves by (0.6, -5.6) to (2.95, -6).
            const float Lit = 2;
            posture.Move("Flank", (start, 0, 0), (shot - 0.5f, flank.X, flank.Y), (shot + Lit, flank.X, flank.Y), (shot + Lit + 1, 0, 0));
            posture.Move("Guard", (start, 0, 0), (shot - 0.5f, guard.X, guard.Y), (shot + Lit, guard.X, guard.Y), (shot + Lit + 1, 0, 0));
        },
        Warning = 1.9f, Lasts = 2, Rest = 1.2f, PlayedBy = ["Guard", "Flank"], Act = static hub => Light(hub, true), End = static hub => Light(hub, false),
    };

    static void Light(WKAnimEvent hub, bool isOn)
    {
        // Asks every tie, broken ones too; a tie that has lost an escort stays dark by its own
        // check.
        foreach (var tie in hub.Host.AllInChildren<Tie>())
            tie.Light(isOn);
    }

    /// <summary>
    /// The drones get 9 s. End recalls them, so none of this brood is left for the next attack.
    /// </summary>
    static BossAttack Lay => BossAttacks.Do("Bay", static hub => hub.InChildren<TZConnectorManager>().SpawnDrone()) with
    { Gesture = Gestures.Swell, Lasts = 9, Rest = 0.8f, End = static hub => Recall(hub.InChildren<TZConnectorManager>()) };

    static void Recall(TZConnectorManager manager)
    {
        // Copied to a list first, because taking a drone away may change the children that are
        // being walked through.
        foreach (var drone in manager.rootDrones.Host.AllInChildren<TZDroneEgg>().ToList())
            manager.DeactiveDrone(drone);
    }

    [Template("Bosses/FleetDrone")]
    static SceneObject Drone()
    {
        // The keys of the Fly clip set the scale outright, so they have to contain this size as
        // well: the wings go from 0.8 to 0.68 and back.
        const float Size = 0.8f;
        var egg = new SceneObject("Egg") { new SpriteRenderer("bosses/fleet-egg") { Order = 17 } };
        var head = new SceneObject("Head", scale: Size) { new SpriteRenderer("enemies/wingman") { Order = 18 } };
        var wings = new SceneObject("Wings", scale: Size);
        // One picture serves for both wings: the left one is mirrored, in its place and in its
        // look.
        foreach (var side in new[] { -1, 1 })
            wings.Add(new SceneObject("Wing", at: EnemyTemplates.wingRoot with { X = EnemyTemplates.wingRoot.X * side })
            {
                new SpriteRenderer("enemies/wingman-wing") { FlipX = side < 0, Order = 17 },
            });
        var moves = new Animator
        {
            new Clip("Idle", 1.6f, loop: true).Turn("Wings", (0, -4), (0.8f, 4), (1.6f, -4)),
            new Clip("Fly", 0.3f, loop: true).Scale("Wings", (0, Size), (0.15f, Size * 0.85f), (0.3f, Size)),
        };
        // It can neither die nor take damage, so shooting doesn't clear the field of drones;
        // Recall does.
        return new("FleetDrone", Layers.EnemyBullet, tag: "Ebull")
        {
            new CircleCollider(0.28f), new Enemy { isNotInWave = true, canDie = false, enableDamage = false },
            new TZDroneEgg { m_Egg = egg, m_Head = head, m_Wing = wings, mAnimator = moves }, moves, egg, head, wings,
        };
    }

    [Template("Bosses/FleetLine")]
    static SceneObject Line()
    {
        var light = new LineRenderer("engine/lightning", 0.45f)
        {
            InWorld = false, Color = Color.Hex("#EEB0FF"), TextureLength = 1, Jitter = 0.05f, ScrollSpeed = 2, Look = BossKit.Light, Order = 16,
        };
        // Light, warning and collider all cover the same stretch, from 0 to 1 along y. That way
        // they stay together when the beam is stretched as a whole; changing one means changing
        // the others.
        light.Set(default, new(0, 1));
        var mark = Warnings.Line(1, Color.Hex("#E06AFF"));
        mark.Transform.LocalPosition = new(0, 0.5f);
        // The collider sits on the Bolt, which starts hidden, so the beam can't hit anything
        // during its warning.
        var beam = new SceneObject("Beam")
        {
            mark, new SceneObject("Bolt", Layers.EnemyBullet, tag: "Ebull", active: false) { new BoxCollider(0.16f, 1, new(0, 0.5f)), light },
        };
        var sparks = new Particles("engine/spark")
        {
            Rate = 14, From = Emitter.Box(0.25f, 1), Lifetime = (0.2f, 0.4f), Speed = 0.4f, Size = (0.08f, 0.16f), InWorld = false,
            Colors = new Gradient(Color.White, Color.Hex("#F0A0FF")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 17,
        };
        // At 0.8 s the Strike clip swaps the mark for the bolt. It finds both by path, so their
        // names must stay.
        return new("FleetLine")
        {
            new TZLineConnect { mTransBeam = beam.Transform, muzzleElect = sparks }, beam, new SceneObject("Sparks") { sparks },
            new Animator { new Clip("Strike", 1).Show("Beam/Mark", (0, true), (0.8f, false)).Show("Beam/Bolt", (0, false), (0.8f, true)) },
        };
    }

    /// <summary>Ships that nobody has seen before. They come in from both edges and fire along rows that are marked; between these is room.</summary>
    sealed class Pickets : Component
    {
        /// <summary>
        /// Must be longer than one run of FireOne: 1.15 s to aim, 0.5 s to fire and 0.5 s to leave
        /// make 2.15 s. At normal pace the ships are hidden again before the next volley.
        /// </summary>
        public const float Length = 2.5f;
        /// <summary>
        /// The five rows lie 1.1 apart, from -5.4 up to -1.
        /// </summary>
        const float Aim = 1.15f, Firing = 0.5f, Hidden = 4.4f, Seen = 3.35f, Lowest = -5.4f, Apart = 1.1f;
        const int Rows = 5;

        readonly SceneObject[] ships = new SceneObject[Rows];
        /// <summary>
        /// The row the last volley began with, 0 or 1. It is kept between attacks, so the rows go
        /// on alternating.
        /// </summary>
        int first;

        public static SceneObject Make()
        {
            var pickets = new Pickets();
            var all = new SceneObject("Pickets") { pickets };
            for (var row = 0; row < Rows; row++)
            {
                // Even rows stand on the right and odd ones on the left, with ship and gun turned
                // inwards by the same sign.
                var side = row % 2 == 0 ? 1 : -1;
                var mark = Warnings.Line(8, Color.Hex("#E06AFF"), from: 0.5f);
                all.Add(pickets.ships[row] = new("Picket", at: new(side * Hidden, Lowest + row * Apart), turn: -90 * side, active: false)
                {
                    new SpriteRenderer("bosses/fleet-escort") { Order = 14 }, mark,
                    BossKit.Gun("Gun", new QorLinearShot
                    {
                        _BulletPrefab = EnemyBulls.Needle, _BulletNum = 5, _Angle = 90 * side,
                        _BetweenDelay = 0.1f, _BulletSpeed = 6, shotAudioClip = "Enemy Shot 1",
                    }),
                });
            }
            return all;
        }

        /// <summary>Neighbours leave a row free between them, each time others.</summary>
        public void Fire()
        {
            // Switched before use, so the first volley takes rows 1 and 3 and the next 0, 2 and 4.
            // As the side depends on the row as well, one volley comes from one edge, with 2.2
            // between its rows.
            first = (first + 1) % 2;
            for (var row = first; row < Rows; row += 2)
                if (!ships[row].ActiveSelf) // in a fight of a quarter of an hour the boss grows so hasty that some still fire
                    Run(FireOne(ships[row]));
        }

        protected override void OnDisabled()
        {
            foreach (var ship in ships)
            {
                // The run may be cut off at any point, so the ship is put back as Make left it:
                // outside, unmarked and inactive. A ship left active would be passed over by Fire.
                Tweens.Stop(ship.Transform);
                ship.Transform.LocalPosition = ship.Transform.LocalPosition with { X = MathF.Sign(ship.Transform.LocalPosition.X) * Hidden };
                ship.Transform.Find("Mark").Host.SetActive(false);
                ship.SetActive(false);
            }
        }

        IEnumerator<Wait> FireOne(SceneObject ship)
        {
            var (thing, mark) = (ship.Transform, ship.Transform.Find("Mark").Host);
            // The side is read from the place, which works because x stays between 3.35 and 4.4 on
            // its own side and never reaches 0.
            var side = MathF.Sign(thing.LocalPosition.X);
            ship.SetActive(true);
            thing.LocalMoveTo(thing.LocalPosition with { X = side * Seen }, 0.5f).With(Ease.OutQuad);
            mark.SetActive(true);
            yield return Aim;
            mark.SetActive(false);
            // Asked after the wait, since the fight may have ended meanwhile. The ship then leaves
            // without a shot.
            if (GameManager.isPlaying && !WKBossController.AreBeaten)
                ship.InChildren<QorLinearShot>().Shot();
            yield return Firing;
            // Inactive only once it is out of sight; until then Fire takes it as busy.
            thing.LocalMoveTo(thing.LocalPosition with { X = side * Hidden }, 0.5f).With(Ease.InQuad).Then(() => ship.SetActive(false));
        }
    }

    /// <summary>Lightning between two escorts, as long as both live. A thin line goes before it.</summary>
    sealed class Tie : Component
    {
        public WKBaseModule one, other;
        public ThunderEffect thunder;
        public SceneObject mark;

        /// <summary>
        /// Whether lightning stands now, which can differ from what was asked for: Light keeps it
        /// false for a broken pair.
        /// </summary>
        bool isLit;

        public bool IsWhole => !one.isDead && !other.isDead;

        public static Tie Between(WKBossController boss, string one, string other)
        {
            var bolt = GateMiniBosses.Thunder("Bolt", hurts: true, out var thunder);
            var tie = new Tie { one = Of(one), other = Of(other), thunder = thunder, mark = Warnings.Line(1, Color.Hex("#E06AFF")) };
            // Gives the tie its Host, which Finish then adds to the body.
            _ = new SceneObject("Tie") { tie, bolt, tie.mark };
            return tie;

            // The name must be that of a part of the first phase with its side, such as GuardR.
            // Otherwise Find gives null and IsWhole fails.
            WKBaseModule Of(string name) => Array.Find(boss.phase0Objs, part => part.Host.Name == name);
        }

        public void Light(bool isOn)
        {
            isLit = isOn && IsWhole;
            thunder.Host.SetActive(isLit);
            if (isLit)
                SoundManager.instance.PlaySoundFx("Zap", 0.7f);
        }

        protected override void OnLateFrame()
        {
            // An escort that dies while the lightning stands puts it out in the same frame.
            if (isLit && !IsWhole)
                Light(false);
            // At rest a guard and its flank are about 1.5 apart, by their places in Design. The
            // limit of 2.6 lies above that, so the thin line doesn't show while they fly in
            // formation.
            Vector2 from = one.Transform.Position, to = other.Transform.Position;
            // Only while they are on their way.
            var isComing = !isLit && IsWhole && Vector2.Distance(from, to) > 2.6f;
            mark.SetActive(isComing);
            if (isComing)
                Warnings.Span(mark.Transform, from, to);
            // The escorts sway and the boss moves, so both ends are set anew in each frame.
            if (isLit)
                thunder.Setup(from, to);
        }

        protected override void OnDisabled() => Light(false);
    }
}
