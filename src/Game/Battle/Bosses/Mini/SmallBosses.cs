/*
 * Builds small bosses from designs: each template lists body parts and one phase of two attacks,
 * and Small turns that into a finished mini-boss that either hops or follows a given way. Attacks
 * find their parts by name, so a part and the attacks that use it must be renamed together. The
 * private attacks below add what the shared ones lack: a roll down a marked lane, a clap of hands,
 * and the laying of eggs. Laying and StandingStill do their work when they are enabled, as an
 * attack brings its object in.
 */
namespace Torvane;

/// <summary>The young of great bosses: smaller, with two tricks each.</summary>
static class SmallBosses
{
    /// <summary>
    /// CubReach gives both the cub's reach and the width of its lane, so the warning keeps up with
    /// the body.
    /// </summary>
    const float Size = 0.6f, CubReach = 0.75f;

    /// <summary>
    /// Lay works from the part called Belly, and the needles come from the two blades.
    /// </summary>
    [Template("Bosses/SmallWidow")]
    static SceneObject SmallWidow() => Small(0.65f, new("SmallWidow")
    {
        Light = "#FF8AD8",
        Parts =
        [
            .. BodyPlans.Spinner("widow-leg", new(0.3f, -0.1f), turns: [40, 14, -14], "rose"),
            new("Belly", "widow-belly", 0, 0.85f, 6) { Palette = "rose", Muzzle = new(0, 0), Beat = (0.04f, 1.6f) },
            new("Blade", "widow-blade", 0.42f, -0.3f, 10) { Twice = true, Palette = "rose", Muzzle = new(0.24f, -1.05f), Sway = (3, 2.6f) },
            new("Head", "widow-head", 0, -0.3f, 12) { Palette = "rose", Muzzle = new(0, -0.85f), Sway = (2, 3.4f) },
        ],
        Phases = [[BossAttacks.Needles("Blade") with { Times = 2 }, Lay]],
    });

    [Template("Bosses/ThornCub")]
    static SceneObject ThornCub() => Small(CubReach, new("ThornCub")
    {
        Parts =
        [
            .. BodyPlans.Rays("thorn-quill", new(0.1f, 0.3f), [12, 38, 64, 90], "storm"),
            new("Hull", "thorn-shell", 0, 0, 4) { Palette = "storm", Muzzle = new(0, 0) },
            new("Paw", "thorn-paw", 1.05f, -0.55f, 7) { Twice = true, Palette = "storm", Sway = (4, 2) },
            new("Head", "thorn-head", 0, -0.6f, 12) { Palette = "storm", Muzzle = new(0, -0.2f), Sway = (3, 2.4f) },
        ],
        Phases = [[Roll, Burrs]],
    });

    /// <summary>
    /// Bullets and ways are both three, so this is a single row, 68 degrees from end to end. The
    /// lambda makes a new shot at each call.
    /// </summary>
    static BossAttack Burrs => new("Head", static () => new QorNwayLockOnShot
    {
        _BulletPrefab = EnemyBulls.Burr, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 34, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Shiver };

    [Template("Bosses/LittleAnvil")]
    static SceneObject LittleAnvil() => Small(0.75f, new("LittleAnvil")
    {
        Light = "#FF7A3A",
        Parts =
        [
            new("Deck", "plan-deck", 0, 0.3f, 2) { Palette = "night" },
            new("Hammer", "anvil-hammer", 1.6f, 0.35f, 9) { Twice = true, Muzzle = new(0, -1.6f), Sway = (4, 2.4f) },
            new("Head", "anvil-bridge", 0, 0.1f, 10) { Muzzle = new(0, -0.2f) },
        ],
        Phases = [[BossAttacks.Ring("Hammer") with { InTurn = true, Between = 1.6f }, BossAttacks.Verdict("Head")]],
    }, new() { coutMove = 1.7f });

    /// <summary>
    /// The rim has no picture; it only spins, and carries the four quarters set at 0, 90, 180 and
    /// 270 degrees. The hub stands outside it and does not turn along.
    /// </summary>
    [Template("Bosses/SawPup")]
    static SceneObject SawPup() => Small(0.8f, new("SawPup")
    {
        Light = "#FF8AB0",
        Parts =
        [
            new("Rim", null, 0, 0, 0) { Spins = 70 },
            .. Enumerable.Range(0, 4).Select(static i => new BossPart($"Quarter{i + 1}", "queen-rim", 0, 0, 3)
            {
                On = "Rim", Turn = i * 90, Palette = "storm",
            }),
            new("Hub", "queen-hub", 0, 0, 7) { Palette = "storm", Muzzle = new(0, 0), Beat = (0.04f, 1) },
        ],
        Phases = [[BossAttacks.Blades("Hub") with { Gesture = Gestures.Swell }, BossAttacks.Whirl("Hub", arms: 4)]],
    }, new() { miniboss = true });

    [Template("Bosses/HydraCalf")]
    static SceneObject HydraCalf() => Small(0.8f, new("HydraCalf")
    {
        Parts =
        [
            new("Trunk", "hydra-trunk", 0, 0.8f, 4) { Palette = "plum", Beat = (0.03f, 2) },
            new("Neck", "hydra-neck", 0.75f, 0.25f, 3) { Twice = true, Palette = "plum", Turn = 18, Sway = (6, 2) },
            new("Side", "hydra-head", 1.15f, -0.25f, 8) { Twice = true, Palette = "plum", Muzzle = new(0, -0.5f), Sway = (5, 1.9f) },
            new("Head", "hydra-head", 0, -0.65f, 9) { Palette = "plum", Muzzle = new(0, -0.5f), Sway = (5, 2.3f) },
        ],
        Phases = [[BossAttacks.Tide("Side"), BossAttacks.Splinters("Head")]],
    });

    /// <summary>
    /// Clap moves the part called Hand, so the mask must have one. The hands swing out by 0.5
    /// first, are 1.7 inward at the shot, stay there for about 0.3 seconds and are back 0.9 after
    /// it.
    /// </summary>
    [Template("Bosses/HeirOfMasks")]
    static SceneObject HeirOfMasks() => Small(0.8f, new("HeirOfMasks")
    {
        Parts = [.. BodyPlans.Mask("needle-mask", "crimson").Select(static part => part with { Phase = -1 })],
        Phases = [[Clap, BossAttacks.Seekers("Head", seekers: 4)]],
    });

    /// <summary>From the edges to the middle: the ring begins where the hands meet.</summary>
    static BossAttack Clap => BossAttacks.Ring("Head") with
    {
        Times = 1,
        Gesture = static (posture, _, start, shot) => posture.Move("Hand", (start, 0, 0),
            (shot - 0.3f, 0.5f, 0.2f), (shot, -1.7f, -0.6f), (shot + 0.3f, -1.6f, -0.6f), (shot + 0.9f, 0, 0)),
    };

    /// <summary>It curls up over a line, rolls down that and out, and drops in again from above.</summary>
    static BossAttack Roll => new("Hull", null)
    {
        Warning = 1.6f, Lasts = 1.3f, Rest = 1.5f, Arm = Lane,
        Gesture = static (posture, _, start, shot) =>
        {
            // The keys are time, x and y. The body falls to -12 in 1.3 seconds, jumps to 5 within
            // 0.02, and sinks back to its place by 2.2 after the shot, which is before Lasts and
            // Rest are over (2.8).
            posture.Move("", (start, 0, 0), (shot - 0.2f, 0, 0.5f), (shot, 0, 0.4f), (shot + 1.3f, 0, -12), (shot + 1.32f, 0, 5), (shot + 2.2f, 0, 0));
            // Two whole turns on the way down. The angle goes back to 0 during the same short
            // jump, while the body is far from its place, so that it comes in upright.
            posture.Turn("", (start, 0), (shot, 0), (shot + 1.3f, -720), (shot + 1.32f, 0));
        },
    };

    /// <summary>It rolls where the line was, and the band beside that shows how wide it is.</summary>
    static SceneObject Lane()
    {
        // Dividing by Size makes up for the scale of the body: 2 * 0.85 / 0.6 is about 2.83, which
        // at scale 0.6 measures 1.7 across, the cub's width and 0.1 to spare on each side.
        const float Long = 22, Wide = 2 * (CubReach + 0.1f) / Size;
        var red = Color.Hex("#FF4A5C");
        var lane = Warnings.Line(Long, red, from: 0.5f, Wide);
        lane.Add(new SceneObject("Band", at: new(0, -Long / 2))
        {
            new SpriteRenderer { Picture = Picture.White, Size = new(Wide, Long), Color = red.Fade(0.14f), Order = 29 },
        });
        // Has to outlast the 1.6 of warning and the 2.2 until the body is back, 3.8 together.
        // Raise it if Roll gets longer, or the cub may hop away in the middle of its roll.
        lane.Add(new StandingStill { seconds = 4 });
        // The body turns over twice as it rolls, and the lane must not turn with it.
        lane.Add(new WKKeepRotation());
        return lane;
    }

    /// <summary>Her young hatch unless they are shot in time.</summary>
    static BossAttack Lay => new("Belly", null)
    {
        Gesture = Gestures.Swell, Lasts = 0.3f, Rest = 2.8f,
        Arm = static () => new("Eggs") { new Laying() },
    };

    /// <param name="way">To and fro or round a square, where it does not hop.</param>
    static SceneObject Small(float reach, BossDesign design, BossMove way = null)
    {
        // Without a way the boss hops by itself. With one, an outer object moves and the boss
        // rides in it.
        var boss = design.BuildSmall(Size, reach);
        if (way == null)
        {
            boss.Add(MiniBossKit.Hops(3.2f));
            return MiniBossKit.Together(boss);
        }
        // What carries it moves: a wave waits for whoever has such a mover himself, and this one goes by its group.
        var start = new SceneObject("Start", at: new(way.miniboss ? -0.5f : 0, 2.8f));
        // The start point is put beside the carrier below, not inside it, so it does not move
        // along with what it guides.
        way.startPoint = start.Transform;
        // Takes over the boss's place before that is set to zero; in the other order the place
        // would be lost, and without the zero it would count twice.
        var carrier = new SceneObject("Way", at: boss.Transform.LocalPosition) { way, boss };
        boss.Transform.LocalPosition = default;
        return new(boss.Name) { new MiniBossGroup { bosses = [boss] }, carrier, start };
    }

    sealed class Laying : Component
    {
        /// <summary>
        /// One egg each time this is enabled, at a random spot around the belly. It hangs on the
        /// group and not on her, so it stays where it was laid when she hops on. If the pool gives
        /// none, nothing is laid.
        /// </summary>
        protected override void OnEnabled() =>
            PoolUtils.Spawn("HeroEnemyEgg", Transform.Position + new Vector2(Rand.Range(-1.2f, 1.2f), Rand.Range(-0.8f, 0.2f)))
                ?.SetParent(InParents<MiniBossGroup>().Transform);
    }

    /// <summary>Keeps a mini-boss from hopping on for a while, and the sign where it was laid.</summary>
    sealed class StandingStill : Component
    {
        public float seconds;
        Vector2 place;

        protected override void OnEnabled()
        {
            // First goes to the middle of its parent, then remembers that spot in the world.
            // OnLateFrame puts it back there after the frame's other moves, so the sign stays
            // while the body rolls away.
            Transform.LocalPosition = default;
            place = Transform.Position;
            InParents<BossMoveRandom>().Rest(seconds);
        }

        protected override void OnLateFrame() => Transform.Position = place;
    }
}
