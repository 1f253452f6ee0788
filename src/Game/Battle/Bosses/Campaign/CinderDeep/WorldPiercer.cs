/*
 * Describes the boss as a table of parts and phases, then hangs on the built body what a table
 * can't hold. Finish adds the Bore, the worm spawner, the Brood, the ring burst and the Grudge;
 * the attacks Pierce, Worms and Martyrs look up the first three from the hub they are handed, so
 * Finish must have run before they fire. Bore takes the boss from its mover, drives it through one
 * pass and hands it back. Grudge works apart from the attacks and raises the speed rates of the
 * same controller.
 */
namespace Torvane;

/// <summary>
/// The boss of level 172: iron with a drill at each end. It leaves the field and comes back straight through it, from any side; then worms crawl
/// after it; and at last it brings martyrs, and is faster for each that dies. On Crazy a second drill crosses its way.
/// </summary>
static class WorldPiercer
{
    /// <summary>
    /// The other parts hang on this empty one, and Finish puts Bore on it too. Bore turns its own
    /// Transform, so the parts swing round together while the boss's root, which it only moves,
    /// keeps its rotation.
    /// </summary>
    const string Frame = "Frame";

    /// <summary>
    /// A part's Phase is the index of its row in Phases. The shares add up to one, with a part that
    /// is there twice counted twice: Fin 2 × 0.14, Drill 0.3 and Eye 0.42. Whoever changes one must
    /// balance the others.
    /// </summary>
    [Boss(172)]
    static BossDesign Design(int difficulty) => new("WorldPiercer")
    {
        Light = "#FF8A5A",
        Size = new(2, 2.6f),
        Way = [new(0, 2.7f), new(-0.7f, 2.9f), new(0.7f, 2.9f), new(0, 2.4f)],
        Parts =
        [
            // What turns as a whole when it comes from the side.
            new(Frame, null, 0, 0, 0),
            new("Stern", "piercer-drill", 0, 0.72f, 1) { On = Frame, Turn = 180, Size = 0.6f },
            new("Fin", "piercer-fin", 0.62f, 0.1f, 2)
            {
                On = Frame, Twice = true, Size = 0.62f, Area = new(0.42f, 0.1f, 0.42f), Phase = 0, Share = 0.14f, Muzzle = new(0.8f, 0.4f), Sway = (5, 1.9f),
            },
            new("Drill", "piercer-drill", 0, -0.72f, 3)
            {
                On = Frame, Size = 0.8f, Area = new(0, -0.6f, 0.6f), Phase = 1, Share = 0.3f, Muzzle = new(0, -1.6f),
            },
            new("Hull", "piercer-hull", 0, 0, 6) { On = Frame, Size = 0.95f, Muzzle = new(0, 0) },
            new("Eye", "piercer-eye", 0, 0, 8) { On = Frame, Area = new(0, 0, 0.6f), Phase = 2, Share = 0.42f, Muzzle = new(0, 0), Beat = (0.08f, 1.1f) },
            new("Ring", "piercer-ring", 0, -0.74f, 9) { On = Frame, Size = 0.85f },
        ],
        Phases =
        [
            [BossAttacks.Aim("Fin").Of(EnemyBulls.Bodkin), Pierce.First(), BossAttacks.Blades("Fin")],
            [BossAttacks.Fan("Drill", ways: 5), Pierce.Then(Worms).First(), BossAttacks.Weave("Drill")],
            [BossAttacks.Burst("Eye", 12), Martyrs, Pierce, BossAttacks.Corkscrew("Eye")],
        ],
        Finish = (boss, body) =>
        {
            // The lanes and the second drill hang beside the boss and not under it, because Bore
            // moves the boss's root across the field and would drag its children along.
            var whole = boss.Transform.Parent.Host;
            var frame = body.Transform.Find(Frame).Host;
            var bore = new Bore { boss = boss, furrow = new(), lane = Lane() };
            // Plays when Grudge restarts it: two rings 0.15 seconds apart, each shrinking from
            // size 4 to 0.8 in 0.6 seconds.
            var glow = new Particles("engine/ring")
            {
                PlayOnEnable = false, Loop = false, Bursts = [new(0, 1), new(0.15f, 1)], From = Emitter.Circle(), Lifetime = 0.6f,
                Speed = 0, Size = 4, Sizes = new() { { 0, 1 }, { 1, 0.2f } }, InWorld = false,
                Colors = new Gradient(Color.White, Color.Hex("#FF2A5A")).Fade((0, 0), (0.2f, 1), (1, 0)), Look = BossKit.Light, Order = 18,
            };
            frame.Add(Furrow.Of(bore.furrow, 0.3f, 1.3f));
            frame.Add(bore);
            whole.Add(bore.lane);
            if (difficulty == 3)
            {
                // Below difficulty 3 this and secondLane stay null, which Bore checks for.
                bore.second = new("Second", Layers.EnemyBullet, tag: "Ebull", active: false)
                {
                    new SpriteRenderer("bosses/piercer-drill") { Order = 30 }, new BoxCollider(0.9f, 1.5f, new(0, -0.8f)),
                };
                whole.Add(bore.second);
                whole.Add(bore.secondLane = Lane());
            }
            body.Add(new WKSpawnWorms { autoSpawn = false, wormPrefab = Content.Load("Pools/EnemyWorm") });
            body.Add(new Brood { template = "EnemySwornMartyr", most = 4 });
            body.Add(new Grudge { boss = boss, glow = glow });
            // Without its drill the ring bursts that held it, and for a moment it is helpless.
            var ring = new WKRingBlowPhysic
            {
                owner = boss, stunDuration = 1.2f, isNonCircle = true, pieces = [frame.Transform.Find("Ring/Look").Host],
                acInit = "Glitch 2", blowDelay = 0.35f, acBlow = "Shield Break",
            };
            body.Add(new SceneObject("Burst") { ring });
            // Tied to the clip by its name and to a moment 2.2 seconds into it, so a change to
            // either must be matched here.
            body.Get<Animator>().Clips.Find(static clip => clip.Name == "P2_In").At(2.2f, (WKAnimEvent _) => ring.Blow());
            body.Add(new SceneObject("Grudge") { glow });
        },
    };

    /// <summary>
    /// The gesture is empty, as Bore itself moves the boss. Lasts has to cover all of Go: 0.6 + 1.5
    /// + 0.9 + 0.9 = 3.9 seconds, which leaves 0.7 to spare.
    /// </summary>
    static BossAttack Pierce => BossAttacks.Do("Hull", static hub => hub.InChildren<Bore>().Begin()) with
    {
        Gesture = static (_, _, _, _) => { },
        Warning = 0.6f,
        Lasts = 4.6f,
        Rest = 0.8f,
    };

    static BossAttack Worms => BossAttacks.Do("Hull", static hub =>
    {
        var worms = hub.Get<WKSpawnWorms>();
        // Picked at the moment of the call, so a part without hp is passed over. It is null when
        // no part of the phase has any left.
        worms.healTarget = Array.Find(hub.owner.phaseObjects[hub.owner.currentPhase], static part => part.hp > 0);
        worms.Spawn();
    }) with
    { Times = 2, Between = 1, Warning = 0.3f, Lasts = 0.6f, Rest = 0.8f };

    static BossAttack Martyrs => BossAttacks.Do("Hull", static hub =>
    {
        foreach (var side in new[] { -1.5f, 1.5f })
            hub.Get<Brood>().Bring(hub.Transform.Position + new Vector2(side, -0.6f));
    }) with
    { Gesture = Gestures.Swell, Rest = 1.6f };

    /// <summary>
    /// Collider and tinted ground share one width and length, so that what is shown matches what is
    /// covered.
    /// </summary>
    static SceneObject Lane()
    {
        const float Length = 16, Width = 2.8f;
        var lane = Warnings.Line(Length, Color.Hex("#FF5A3A"));
        lane.Get<BoxCollider>().Size = new(Width, Length);
        lane.Add(new SceneObject("Ground") { new SpriteRenderer(Width, Length, Color.Hex("#FF2A2A").Fade(0.15f)) { Order = -10 } });
        return lane;
    }

    /// <summary>Out at the top, through the ship's place from somewhere else, and home.</summary>
    sealed class Bore : BossTrick
    {
        const float Leaving = 0.6f, Sign = 1.5f, Rush = 0.9f, Return = 0.9f, Far = 9;

        public WKBossController boss;
        public Furrow furrow;
        public SceneObject lane, second, secondLane;

        /// <summary>
        /// Serves twice: when the trick is disabled midway, and when Go calls it after the rush.
        /// The lanes and the second drill aren't children of the boss, so they would not go out
        /// with it.
        /// </summary>
        protected override void OnDisabled()
        {
            furrow.Cut(false);
            foreach (var thing in new[] { lane, second, secondLane })
                thing?.SetActive(false);
        }

        public void Begin() => Run(Go());

        IEnumerator<Wait> Go()
        {
            var mover = boss.wkBossMove;
            var animal = boss.Transform;
            // The mover has to let go first, or it and the tweens below would both set the
            // position. OnCompleteMove hands control back after the last tween.
            mover.StopMoving(false);
            animal.MoveYTo(Far, Leaving).With(Ease.InQuad);
            yield return Leaving;
            if (PlayerController.Instance is not { } ship)
                yield break;
            // Read once, before the warning, so the lane stays put and the ship has 1.5 seconds to
            // leave it. A ship at (3, 0) gives (2.4, -1).
            var through = Vector2.Clamp(ship.Transform.Position, new(-2.4f, -5), new(2.4f, -1));
            var turn = Rand.Range(0, 4) * 90 + Rand.Range(-18f, 18);
            var way = Mark(lane, through, turn);
            // Square to the first way and 0.4 higher. Both drills rush for the same time over the
            // same distance, so they pass the middle together.
            var other = secondLane != null ? Mark(secondLane, through + new Vector2(0, 0.4f), turn + 90) : default;
            yield return Sign;
            SoundManager.instance.PlaySoundFx("Dash");
            (animal.Position, Transform.Rotation) = (through - way * Far, turn);
            // Cut only after the jump to the start, so that the furrow belongs to the rush and not
            // to the jump.
            furrow.Cut(true);
            animal.MoveTo(through + way * Far, Rush).With(Ease.Linear);
            if (second != null)
            {
                (second.Transform.Position, second.Transform.Rotation) = (through - other * Far, turn + 90);
                second.SetActive(true);
                second.Transform.MoveTo(through + other * Far, Rush).With(Ease.Linear);
            }
            yield return Rush;
            // Ends the furrow before the boss jumps back above the field, for the same reason.
            OnDisabled();
            (animal.Position, Transform.Rotation) = (new(0, Far), 0);
            animal.MoveTo(mover.startPoint.Position, Return).With(Ease.OutQuad).Then(mover.OnCompleteMove);
        }

        /// <summary>Where a drill leads that is turned so far from pointing down.</summary>
        static Vector2 Mark(SceneObject lane, Vector2 through, float turn)
        {
            (lane.Transform.Position, lane.Transform.Rotation) = (through, turn);
            lane.SetActive(true);
            // At turn 0 the drill points down and this is (0, -1), so the rush starts 9 units
            // above the crossing point and ends 9 below it; at 180 it runs upwards.
            return -lane.Transform.Up;
        }
    }

    /// <summary>What the martyrs die for.</summary>
    public sealed class Grudge : Component
    {
        const float Each = 0.06f, Most = 0.42f;

        public WKBossController boss;
        public Particles glow;

        public void Grow()
        {
            glow.Restart();
            // Adds a step up to the cap, but never lowers a rate that is already above it: 0.40
            // becomes 0.42, while 0.50 stays. The bullet rate is overwritten with the result for
            // the animation.
            boss.curAngryRateAnim = boss.curAngryRateBullet = Math.Max(boss.curAngryRateAnim, Math.Min(boss.curAngryRateAnim + Each, Most));
            boss.SetAnimSpeedMult(0);
            boss.SetBulletSpeedMult(-1);
        }
    }
}
