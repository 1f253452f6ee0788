/*
 * Builds the boss design for level 8: parts, attacks, the gestures that move the parts in time
 * with the shots, and the jump of its last phase. A gesture writes keys into the posture of an
 * attack, reckoned from its start and its shot, and finds its parts by name. Finish runs on the
 * built boss: it lets the claws tear off when destroyed, and ThrowItself then sets up the mover
 * and adds a clip before the jump. Part names, phase numbers and clip names therefore have to
 * agree.
 */
namespace Torvane;

/// <summary>
/// The boss of level 8: a crab with a furnace for a heart. One after the other it loses its claws and the plates of its shell; the heart
/// beats faster than all of them, sets the ground on fire, and throws itself at the ship as long as it has its front legs.
/// </summary>
static class FurnaceCrab
{
    /// <summary>
    /// The last phase, counted from 0. It also goes into the clip names, such as P2_Jump, but
    /// phase2Objs below is written out and would have to be changed by hand.
    /// </summary>
    const int Bare = 2;

    /// <summary>
    /// Claws with 0.28, plates with 0.32 and the heart with 0.4 make 1; the front legs add 0.06 on
    /// top. Difficulty gives the needles 5, 7 or 9, and the eruptions 2, 3 or 4.
    /// </summary>
    [Boss(8)]
    static BossDesign Design(int difficulty) => new("FurnaceCrab")
    {
        Health = 1.85f,
        Size = new(2.8f, 1.8f),
        Way = [new(0, 2.9f), new(-0.6f, 3.2f), new(0.6f, 3.2f), new(0, 2.5f)],
        Pace = 1.5f,
        Parts =
        [
            new("Leg1", "crab-leg", 1.05f, 0.3f, 1) { Twice = true, Turn = 8, Area = new(0.75f, 0, 0.42f), Phase = Bare, Share = 0.03f, Sway = (5, 1.1f) },
            new("Leg2", "crab-leg", 0.85f, 0.5f, 1) { Twice = true, Turn = 34, Sway = (5, 1.3f) },
            new("Leg3", "crab-leg", 0.65f, 0.62f, 1) { Twice = true, Turn = 58, Sway = (5, 1.5f) },
            new("Chimney", "crab-chimney", 0.62f, 0.68f, 3) { Twice = true, Turn = -14, More = Smoke },
            new("Arm", "crab-arm", 1.3f, -0.05f, 5) { Twice = true },
            new("Claw", "crab-claw", 0.88f, 0, 7)
            {
                Twice = true, On = "Arm", Area = new(-0.06f, -0.6f, 0.95f, 1.5f), Phase = 0, Share = 0.14f, Muzzle = new(-0.04f, -0.32f),
            },
            new("Finger", "crab-finger", -0.2f, -0.62f, 6) { Twice = true, On = "Claw" },
            new("Hull", "crab-hull", 0, 0, 4),
            new("Heart", "crab-heart", 0, 0.27f, 6)
            {
                Size = 0.86f, Area = new(0, 0, 0.62f), Phase = Bare, Share = 0.4f, IsCritical = true, Muzzle = new(0, 0), Beat = (0.12f, 0.8f),
            },
            new("Plate", "crab-plate", 0, 0.2f, 10) { Twice = true, Area = new(0.76f, -0.05f, 1.5f, 1.5f), Phase = 1, Share = 0.16f },
            new("Eye", "crab-eye", 0.62f, -0.16f, 13) { Twice = true, Sway = (6, 2.1f) },
            new("Mouth", null, 0, -0.55f, 12) { Muzzle = new(0, 0) },
        ],
        Phases =
        [
            [
                BossAttacks.Needles("Claw", 3 + 2 * difficulty) with { Gesture = snip }, Hammer,
                BossAttacks.Blades("Claw") with { Gesture = snip, Warning = 1.4f },
            ],
            [BossAttacks.Boulders("Mouth"), Vent(difficulty), BossAttacks.Curtain("Mouth") with { Gesture = scuttle }],
            [
                BossAttacks.Burst("Heart"), BossAttacks.Eruptions("Heart", times: 1 + difficulty),
                BossAttacks.Crash("Heart") with { Late = 1, PlayedBy = ["Leg1"] }, BossAttacks.Whirl("Heart", arms: 4),
            ],
        ],
        Finish = static (boss, body) =>
        {
            var hub = body.Get<WKAnimEvent>();
            // This counts on the right claw standing before the left in phase0Objs. The side picks
            // the path of the finger and the direction in which it flies off, 0.9 or -0.9.
            foreach (var (claw, side) in new[] { (boss.phase0Objs[0], "R"), (boss.phase0Objs[1], "L") })
                claw.invokeOnDes += BossKit.TearOff(hub, $"Arm{side}/Claw{side}/Finger{side}", side == "R" ? 0.9f : -0.9f, 0.5f);
            ThrowItself(boss);
        },
    };

    /// <summary>Its fingers open, and snap behind the shot.</summary>
    static readonly Gesture snip = static (posture, part, start, shot) =>
    {
        // "Claw" has four letters, so "ClawL" leaves "L", and "Claw" alone leaves nothing, which
        // makes the names below "Finger" and "Arm". A part with a name of another length would not
        // fit.
        var side = part[4..]; // of one claw, or of both
        // The finger is open from 0.3 before the shot and shut 0.15 after it. The start must lie
        // more than 0.3 before the shot, or the keys are out of order.
        posture.Turn("Finger" + side, (start, 0), (shot - 0.3f, -42), (shot, -42), (shot + 0.15f, 6), (shot + 0.5f, 0));
        posture.Turn("Arm" + side, (start, 0), (shot - 0.2f, 12), (shot, -4), (shot + 0.6f, 0));
    };

    /// <summary>The plates lift, and let the steam out.</summary>
    static readonly Gesture lift = static (posture, _, start, shot) =>
    {
        // The part that shoots is ignored, for the steam comes from the heart while the plates
        // move. They stay up until 2.3 after the shot; turn and move share their times and should
        // be changed together.
        posture.Turn("Plate", (start, 0), (shot - 0.2f, 24), (shot + 2.3f, 26), (shot + 2.8f, 0));
        posture.Move("Plate", (start, 0, 0), (shot - 0.2f, 0.16f, 0.1f), (shot + 2.3f, 0.16f, 0.1f), (shot + 2.8f, 0, 0));
    };

    /// <summary>On Medium only two jets, with room between them.</summary>
    static BossAttack Vent(int difficulty) =>
        (difficulty == 1 ? BossAttacks.Steam("Heart", ways: 2, between: 50) : BossAttacks.Steam("Heart")) with { Gesture = lift };

    /// <summary>It lifts one hammer after the other.</summary>
    static BossAttack Hammer => BossAttacks.Ring("Claw") with
    {
        Gesture = static (posture, part, start, shot) => posture.Turn("Arm" + part[4..],
            (start, 0), (shot - 0.35f, 74), (shot - 0.12f, 80), (shot, -14), (shot + 0.4f, 0)),
        Warning = 1.4f,
        Times = 1,
        Between = 1.7f,
        InTurn = true,
        Act = static hub => hub.OnMiniShakeScreen(0.2f),
    };

    /// <summary>It runs from side to side, and drips.</summary>
    static readonly Gesture scuttle = static (posture, _, start, shot) =>
    {
        // To the left before the shot, then 3 across in 2 while it drips, a short stop, and back
        // to the middle at 3.4.
        posture.Move("", (start, 0, 0), (shot - 0.3f, -1.5f, 0), (shot, -1.5f, 0), (shot + 2, 1.5f, 0), (shot + 2.3f, 1.5f, 0), (shot + 3.4f, 0, 0));
        // The tilt follows the run: -7 halfway to the right, 7 on both ways to the left, and level
        // where it turns round.
        posture.Turn("", (start, 0), (shot - 0.7f, 7), (shot - 0.1f, 0), (shot + 1, -7), (shot + 2, 0), (shot + 2.7f, 7), (shot + 3.4f, 0));
    };

    /// <summary>
    /// Passed on as a method and not as an object, so each call builds particles of its own. The
    /// sparks sit in a child, apart from the smoke.
    /// </summary>
    static SceneObject Smoke() => new("Smoke", at: new(0, 0.84f))
    {
        new Particles("engine/smoke")
        {
            Rate = 7, From = Emitter.Circle(0.08f), Lifetime = (0.8f, 1.4f), Speed = (0.1f, 0.3f), Gravity = new(0, 1.2f), Size = (0.3f, 0.6f),
            Sizes = new() { { 0, 0.5f }, { 1, 1.5f } }, Spin = (-50, 50),
            Colors = new Gradient { { 0, Color.Hex("#8A3038") }, { 1, Color.Hex("#1A0A1C") } }.Fade((0, 0), (0.2f, 0.55f), (1, 0)), Order = 2,
        },
        new SceneObject("Embers")
        {
            new Particles("engine/spark")
            {
                Rate = 6, From = Emitter.Circle(0.1f), Lifetime = (0.5f, 1), Speed = (0.2f, 0.6f), Gravity = new(0, 1.6f), Size = (0.06f, 0.12f),
                Colors = new Gradient { { 0, Color.Hex("#FFE9A0") }, { 1, Color.Hex("#FF5A1F") } }.Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 3,
            },
        },
    };

    /// <summary>Its heart jumps whenever it likes; first it turns to the ship.</summary>
    static void ThrowItself(WKBossController boss)
    {
        // With hasJumpPre set, the mover needs the clip P2_JumpPre, which is added below.
        var mover = boss.wkBossMove;
        (mover.hasJumpPre, mover.minMainToJump) = (true, 0);
        // The same object is given to the mover and added to the boss. It holds the boss straight
        // except between the two OnKeepStraight events below.
        boss.Host.Add(mover.miniMove = new() { keepStraight = true, rotSpeed = 5 });
        // Only the last phase gets this rate, as only there the legs and the heart lie bare.
        boss.jumpRate[Bare] = 0.3f;
        // The modules of this phase are the heart and the pair Leg1; the other legs have no area.
        // "Leg1R" becomes a jumper, "Heart" does not.
        foreach (var part in boss.phase2Objs)
            part.isJumper = part.Host.Name.StartsWith("Leg", StringComparison.Ordinal);
        // At 0 it stops keeping straight, so that it can turn to the ship while it trembles and
        // its heart charges up to 1.25. The event at 1.3, the very end of the clip, reports that
        // the preparation is over; a new length must move it too.
        boss.anim.Add(new Clip($"P{Bare}_JumpPre", 1.3f).Move("", (0, 0, 0), (0.8f, 0, 0.4f), (1.3f, 0, 0.45f))
            .Turn("", (0, 0), (0.6f, 0), (0.7f, 5), (0.8f, -5), (0.9f, 5), (1, -5), (1.3f, 0))
            .Charge("Heart/Look/Glow", 0.1f, 1.25f).Say(0, "Charge").At(0, static (WKAnimEvent hub) => hub.OnKeepStraight(0))
            .At(1.3f, static (WKAnimEvent hub) => hub.OnFinishJumpPre()).Next($"P{Bare}_S0"));
        // The jump clip must already exist when Finish runs, since it is looked up by name here.
        // Its event at 1 undoes the one at 0 above, and the boss stands straight again.
        boss.anim.Clips.Find(static clip => clip.Name == $"P{Bare}_Jump").At(1, static (WKAnimEvent hub) => hub.OnKeepStraight(1));
    }
}
