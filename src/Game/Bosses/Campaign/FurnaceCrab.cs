/*
 * Builds the crab from a body of named parts. Build makes the bars and the event hub first, hands
 * them to Arm, Plate and Heart, and sorts the WKBaseModule of each part into the phase in which it
 * can be broken: claws in 0, plates in 1, the heart in 2. Clips moves and fires all of this by
 * name, so a renamed object or gun needs the same change in the clips, in the TearOff paths and in
 * the paths of CampaignBosses.
 */
namespace Torvane;

/// <summary>
/// The boss of level 8: a crab with a furnace for a heart. One after the other it loses its claws and the plates of its shell; the heart
/// beats faster than all of them, and throws itself at the ship.
/// </summary>
static class FurnaceCrab
{
    /// <summary>
    /// Places for the right side and the middle; Arm turns the sign of X for the left, so the left
    /// shoulder is at -1.3.
    /// </summary>
    static readonly Vector2 shoulder = new(1.3f, -0.05f), wrist = new(0.88f, 0), mouth = new(0, -0.55f), heart = new(0, 0.27f);

    [Template("Bosses/FurnaceCrab")]
    static SceneObject Build()
    {
        // The id has to be the name of the Crash gun below, which the P2_Jump clip fires.
        var hub = new WKAnimEvent { jumpingShotIds = ["Crash"] };
        // The bars of the arms start at the default place because Arm makes them follow the claws;
        // the others have fixed places.
        SceneObject barL = BossKit.Bar("BarL", default), barR = BossKit.Bar("BarR", default);
        SceneObject plateBarL = BossKit.Bar("PlateBarL", new(-0.75f, 1.25f)), plateBarR = BossKit.Bar("PlateBarR", new(0.75f, 1.25f)), heartBar = BossKit.Bar("HeartBar", new(0, 1.15f), 1.2f);
        SceneObject armL = Arm("L", true, barL, hub), armR = Arm("R", false, barR, hub);
        SceneObject plateL = Plate("L", true, plateBarL, hub), plateR = Plate("R", false, plateBarR, hub);
        var core = Heart(heartBar);
        var hull = BossKit.Picture("Hull", "crab-hull", default, 4);
        var body = new SceneObject("Body")
        {
            Clips(), hub, Legs(), armL, armR, hull, core, plateL, plateR, Eye("EyeL", true), Eye("EyeR", false),
            BossKit.Glow("Mouth", mouth, 1.5f, 14),
            BossKit.Gun("Spit", BossAttacks.Boulders("Mouth"), mouth),
            BossKit.Gun("Needles", new QorNwayLockOnShot { _BulletPrefab = EnemyBulls.Needle, _BulletNum = 6, _WayNum = 2, _BetweenAngle = 12, _NextLineDelay = 0.16f, _BulletSpeed = 4.4f, shotAudioClip = "Enemy Shot 1" }, mouth),
            BossKit.Gun("Steam", BossAttacks.Steam("Heart"), heart),
            BossKit.Gun("Rain", new QorLinearShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 4, _Angle = 180, _BetweenDelay = 0.15f, _BulletSpeed = 2.8f, shotAudioClip = "Enemy Shot 1" }, mouth),
            BossKit.Gun("Crash", new QorHoleCircleLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 24, _HoleSize = 54, _BulletSpeed = 2.8f, shotAudioClip = "Enemy Shot 3" }, heart),
            barL, barR, plateBarL, plateBarR, heartBar,
        };

        var way = BossKit.Way(new(0, 2.9f), new(-0.6f, 3.2f), new(0.6f, 3.2f), new(0, 2.5f));
        var mover = BossKit.Mover(way, pace: 1.5f);
        mover.hasJumpPre = true;
        // Equals the time in P2_Jump between OnJump(1) at 0 and the Crash shot at 0.8, so the ring
        // leaves as the crab lands. Change both together.
        mover.jumpDuration = 0.8f;
        mover.minMainToJump = 0;
        // P2_JumpPre switches keepStraight off with OnKeepStraight(0) to let the crab turn to the
        // ship, and P2_Jump switches it on again at 1 second.
        mover.miniMove = new() { keepStraight = true, rotSpeed = 5 };
        WKBaseModule clawL = armL.InChildren<WKBaseModule>(inactive: true), clawR = armR.InChildren<WKBaseModule>(inactive: true);
        WKBaseModule shellL = plateL.Get<WKBaseModule>(), shellR = plateR.Get<WKBaseModule>(), furnace = core.Get<WKBaseModule>();
        var boss = BossKit.Boss("FurnaceCrab", body, mover, new(2.8f, 1.8f));
        // One entry for each phase, equal to its clips: a main shot and two specials in phases 0
        // and 1, a main shot and one special in phase 2.
        boss.phaseShots = [3, 3, 2];
        // Only the third entry is above 0, and only phase 2 has clips for a jump.
        boss.jumpRate = [0, 0, 0.6f, 0, 0, 0];
        boss.childModules = [clawL, clawR, shellL, shellR, furnace];
        // These groups must agree with phaseMainShot of the parts: 0 for claws, 1 for plates, 2
        // for the heart.
        boss.phase0Objs = [clawL, clawR];
        boss.phase1Objs = [shellL, shellR];
        boss.phase2Objs = [furnace];
        // Lists the hull, the look of the heart and the six legs; claws and plates are left out,
        // for TearOff deals with their looks when they break.
        boss.deadExpPieces = [hull, core.Transform.Find("Look").Host, .. body.Transform.Find("Legs").GetChildren().Select(static leg => leg.Host)];
        return BossKit.Whole(boss, body, way);
    }

    /// <summary>A claw is its look, the finger that opens it, and the gun in its palm.</summary>
    static SceneObject Arm(string side, bool isLeft, SceneObject bar, WKAnimEvent hub)
    {
        // Mirrors what a flipped picture does not: offsets and angles. The palm lies at x 0.04 on
        // the left and -0.04 on the right.
        var sign = isLeft ? -1 : 1;
        Vector2 palm = new(-0.04f * sign, -0.32f), knuckle = new(-0.2f * sign, -0.62f);
        var look = BossKit.Picture("Look", "crab-claw", default, 7, isLeft);
        look.Add(BossKit.Picture("Finger", "crab-finger", knuckle, 6, isLeft));
        look.Add(BossKit.Glow("Palm", palm, 1.3f, 9));
        var box = new BoxCollider(0.95f, 1.5f, new(-0.06f * sign, -0.6f));
        // Two claws at 0.14, two plates at 0.16 and the heart at 0.4 add up to 1. Keep that sum
        // when one of them changes.
        var part = BossKit.Part(look, box, 0.14f, bar);
        part.phaseMainShot = 0;
        // The guns sit in the claw and move with it. Blades point 8 degrees off 180, at 188 on the
        // left and 172 on the right.
        part.weapon = new SceneObject("Guns", at: palm)
        {
            BossKit.Gun("Stream" + side, BossAttacks.Needles("Claw")),
            BossKit.Gun("Slam" + side, new QorHoleCircleLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 30, _HoleSize = 38, _BulletSpeed = 2.5f, shotAudioClip = "Enemy Shot 3" }),
            BossKit.Gun("Blades" + side, new QorOverTakeNwayShot { _BulletPrefab = EnemyBulls.Blade, _BulletNum = 8, _WayNum = 4, _CenterAngle = 180 - 8 * sign, _BetweenAngle = 24, _BulletSpeed = 1.9f, _DiffSpeed = 0.5f, _NextLineDelay = 0.7f, shotAudioClip = "Enemy Shot 2" }),
        };
        // The path starts at the body and must follow the names given here: Arm, Claw, Look.
        part.invokeOnDes = BossKit.TearOff(hub, $"Arm{side}/Claw/Look", 0.6f * sign, 0.2f);
        var claw = new SceneObject("Claw", Layers.Enemy, at: wrist with { X = wrist.X * sign }, tag: "Ebull") { part, box, look, part.weapon };
        BossKit.Follow(bar, claw, 0.45f);
        return new("Arm" + side, at: shoulder with { X = shoulder.X * sign }) { new SpriteRenderer("bosses/crab-arm") { FlipX = isLeft, Order = 5 }, claw };
    }

    static SceneObject Plate(string side, bool isLeft, SceneObject bar, WKAnimEvent hub)
    {
        var sign = isLeft ? -1 : 1;
        var look = BossKit.Picture("Look", "crab-plate", default, 10, isLeft);
        var box = new BoxCollider(1.5f, 1.5f, new(0.76f * sign, -0.05f));
        var part = BossKit.Part(look, box, 0.16f, bar);
        // The plates take no damage at first; the entry clip of phase 1 calls OnShowModuleHitBox
        // for both at 1.2 seconds.
        part.enableDamage = false;
        part.phaseMainShot = 1;
        part.invokeOnDes = BossKit.TearOff(hub, $"Plate{side}/Look", 0.8f * sign, 0.6f);
        bar.SetActive(false);
        return new("Plate" + side, Layers.Enemy, at: new(0, 0.2f), tag: "Ebull") { part, box, look };
    }

    static SceneObject Heart(SceneObject bar)
    {
        // The look has its own place at the heart, so it grows and turns about its centre. The
        // scale begins and ends at 0.86, and the loop has no jump in size.
        var look = new SceneObject("Look", at: heart, scale: 0.86f)
        {
            new SpriteRenderer("bosses/crab-heart") { Order = 6 },
            new Animator { new Clip("Beat", 0.8f, loop: true).Scale("", (0, 0.86f), (0.12f, 0.96f), (0.3f, 0.86f), (0.8f, 0.86f)).Turn("", (0, 0), (0.8f, 60)).With(Ease.Linear) },
        };
        // Stays off while claws and plates are fought; the entry clip of phase 2 calls
        // OnShowModuleHitBox for the heart at 1.3 seconds.
        var box = new CircleCollider(0.62f, heart) { On = false };
        var part = BossKit.Part(look, box, 0.4f, bar);
        part.phaseMainShot = 2;
        bar.SetActive(false);
        return new("Heart", Layers.Enemy, tag: "Ebull")
        {
            part, box, look, BossKit.Glow("Halo", heart, 3.4f, 8),
            new SceneObject("Guns", at: heart)
            {
                BossKit.Gun("Beat", BossAttacks.Burst("Heart")),
                BossKit.Gun("Eruption", new QorSpiralMultiShot { _BulletPrefab = EnemyBulls.Star, _SpiralWayNum = 4, _BulletNum = 72, _StartAngle = 45, _ShiftAngle = 8, _BetweenDelay = 0.14f, _BulletSpeed = 2.5f, shotAudioClip = "Enemy Shot 2" }),
            },
        };
    }

    /// <summary>
    /// Periods of 2.3 and 1.9 seconds let the eyes drift out of step. The keys end at 1.9, so the
    /// left one rests for 0.4 seconds.
    /// </summary>
    static SceneObject Eye(string name, bool isLeft) => new(name, at: new(isLeft ? -0.62f : 0.62f, -0.16f))
    {
        new SpriteRenderer("bosses/crab-eye") { Order = 13 },
        new Animator { new Clip("Sway", isLeft ? 2.3f : 1.9f, loop: true).Turn("", (0, -5), (1, 7), (1.9f, -5)) },
    };

    static SceneObject Legs()
    {
        var legs = new SceneObject("Legs");
        var walk = new Clip("Walk", 1.2f, loop: true);
        legs.Add(new Animator { walk });
        foreach (var (number, turn, y) in new[] { (1, 8, 0.3f), (2, 34, 0.5f), (3, 58, 0.62f) })
            foreach (var sign in new[] { -1, 1 })
            {
                var name = $"Leg{number}{(sign < 0 ? "L" : "R")}";
                // A higher number sits further in: x is 1.05, 0.85 and 0.65 for the legs 1, 2 and
                // 3.
                var leg = BossKit.Picture(name, "crab-leg", new(sign * (1.25f - 0.2f * number), y), 1, sign < 0);
                leg.Transform.LocalRotation = turn * sign;
                legs.Add(leg);
                // The swing of 9 degrees peaks at 0.5, 0.7 and 0.9 seconds, so the legs step one
                // after another. The last key repeats the first to close the loop.
                walk.Turn(name, (0, turn * sign), (0.3f + 0.2f * number, (turn + 9) * sign), (1.2f, turn * sign));
            }
        return legs;
    }

    /// <summary>
    /// Clips for three phases, then the jump and the death. Within a clip, movement and shot are
    /// tied only by their times: in the first special the right arm comes down at 1.4 seconds,
    /// where SlamR fires, and the left at 3.1 with SlamL. Each special is followed by a BreakOff
    /// with the same two numbers. When the time of a key moves, the Charge, Fire and Say beside it
    /// have to move too.
    /// </summary>
    static Animator Clips() => new()
    {
        BossClips.Entry(0, 2.6f).Raise("Arm", (0, 50), (1.5f, 50), (1.8f, -8), (2.6f, 0)).Turn("ArmR/Claw/Look/Finger", (0, -30), (1.6f, -30), (1.8f, 0)).Turn("ArmL/Claw/Look/Finger", (0, 30), (1.6f, 30), (1.8f, 0))
            .Charge("Mouth", 0.8f, 1.8f).Say(1.6f, "Roar").Shake(1.8f, 0.3f),

        // Each claw opens before it fires.
        BossClips.MainShot(0, 4)
            .Raise("Arm", (0, 0), (1, 5), (2, -2), (3, 5), (4, 0))
            .Turn("ArmR/Claw/Look/Finger", (0, 0), (0.8f, -32), (1.7f, -32), (1.9f, 0)).Charge("ArmR/Claw/Look/Palm", 0.3f, 1).Fire(1, "StreamR")
            .Turn("ArmL/Claw/Look/Finger", (0, 0), (2, 0), (2.7f, 32), (3.6f, 32), (3.8f, 0)).Charge("ArmL/Claw/Look/Palm", 2.2f, 2.9f).Fire(2.9f, "StreamL"),

        // It lifts one hammer after the other.
        BossClips.Special(0, 1, 4.6f).Stay()
            .Turn("ArmR", (0, 0), (0.9f, 74), (1.25f, 80), (1.4f, -14), (1.7f, 0)).Turn("ArmL", (0, 0), (1.7f, 0), (2.6f, -74), (2.95f, -80), (3.1f, 14), (3.4f, 0))
            .Charge("ArmR/Claw/Look/Palm", 0.3f, 1.4f).Charge("ArmL/Claw/Look/Palm", 2, 3.1f).Say(0.2f, "Charge")
            .Say(1.4f, "Slam").Fire(1.4f, "SlamR").Shake(1.4f, 0.2f).Say(3.1f, "Slam").Fire(3.1f, "SlamL").Shake(3.1f, 0.2f),
        BossClips.BreakOff(0, 1),

        // Both claws open wide, and snap.
        BossClips.Special(0, 2, 4.8f).Stay()
            .Raise("Arm", (0, 0), (0.8f, 26), (1.3f, 28), (1.5f, -4), (2.2f, 14), (2.4f, -4), (3.4f, 0))
            .Turn("ArmR/Claw/Look/Finger", (0, 0), (0.8f, -44), (1.4f, -44), (1.5f, 6), (2.1f, 0)).Turn("ArmL/Claw/Look/Finger", (0, 0), (0.8f, 44), (1.4f, 44), (1.5f, -6), (2.1f, 0))
            .Charge("ArmR/Claw/Look/Palm", 0.2f, 1.5f).Charge("ArmL/Claw/Look/Palm", 0.2f, 1.5f).Say(0.2f, "Charge").Fire(1.5f, "BladesL").Fire(1.5f, "BladesR"),
        BossClips.BreakOff(0, 2),

        BossClips.Entry(1, 2.2f).Move("", (0, 0, 0), (0.2f, -0.12f, 0.1f), (0.4f, 0.1f, 0), (0.6f, -0.06f, 0.05f), (0.9f, 0, 0)).Raise("Plate", (0, 0), (1, 12), (1.5f, -2), (2.2f, 0))
            .Charge("Mouth", 0.5f, 1.4f).Say(0.5f, "Roar").Shake(1.2f, 0.3f)
            .At(1.2f, (WKAnimEvent hub) =>
            {
                // Damage to the boss is allowed and the plates become targets at the same moment,
                // together with the shake.
                hub.owner.SetCanTakeDamage(true);
                hub.OnShowModuleHitBox("PlateL");
                hub.OnShowModuleHitBox("PlateR");
            }),

        BossClips.MainShot(1, 4.2f)
            .Move("Hull", (0, 0, 0), (0.8f, 0, 0.1f), (1, 0, -0.1f), (1.5f, 0, 0), (2.5f, 0, 0.08f), (2.7f, 0, -0.06f), (3.2f, 0, 0)).Raise("Plate", (0, 0), (2.1f, 4), (4.2f, 0))
            .Charge("Mouth", 0.2f, 1).Fire(1, "Spit").Fire(2.7f, "Needles"),

        // The plates lift, and let the steam out.
        BossClips.Special(1, 1, 4.6f).Stay()
            .Raise("Plate", (0, 0), (0.9f, 24), (3.5f, 26), (4, 0)).Spread("Plate", (0, 0, 0.2f), (0.9f, 0.16f, 0.3f), (3.5f, 0.16f, 0.3f), (4, 0, 0.2f))
            .Fade("Heart/Halo", (0, 0), (1, 0.9f), (3.4f, 0.9f), (4, 0)).Say(0.2f, "Charge").Fire(1.2f, "Steam"),
        BossClips.BreakOff(1, 1),

        // It runs from side to side, and drips.
        BossClips.Special(1, 2, 5).Stay()
            .Move("", (0, 0, 0), (0.9f, -1.5f, 0), (1.2f, -1.5f, 0), (2.7f, 1.5f, 0), (3, 1.5f, 0), (4.4f, 0, 0)).Turn("", (0, 0), (0.5f, 7), (1.1f, 0), (2, -7), (2.8f, 0), (3.6f, 7), (4.4f, 0))
            .Charge("Mouth", 0.4f, 1.2f).Fire(1.25f, "Rain").Fire(2.1f, "Rain").Fire(3.1f, "Rain").Fire(3.8f, "Rain"),
        BossClips.BreakOff(1, 2),

        BossClips.Entry(2, 2.2f).Move("", (0, 0, 0), (0.2f, 0.12f, 0.1f), (0.4f, -0.1f, 0), (0.6f, 0.06f, 0.05f), (0.9f, 0, 0)).Charge("Heart/Halo", 0.3f, 1.3f)
            .Say(0.3f, "Charge").Say(1.3f, "Roar").Shake(1.3f, 0.4f).At(1.3f, (WKAnimEvent hub) => hub.OnShowModuleHitBox("Heart")),

        // Two beats, and it may jump.
        BossClips.MainShot(2, 3.4f).Charge("Heart/Halo", 0.3f, 1).Fire(1, "Beat").Move("Hull", (0, 0, 0), (0.9f, 0, 0.06f), (1, 0, -0.08f), (1.4f, 0, 0), (2.1f, 0, 0.06f), (2.2f, 0, -0.08f), (2.6f, 0, 0)).Fire(2.2f, "Beat").Charge("Mouth", 1, 1.6f).Fire(1.6f, "Needles"),

        BossClips.Special(2, 1, 5).Stay().Fade("Heart/Halo", (0, 0), (1.1f, 1), (3.8f, 1), (4.6f, 0)).Move("", (0, 0, 0), (1, 0, 0.3f), (1.2f, 0, -0.1f), (1.8f, 0, 0))
            .Say(0.1f, "Charge").Fire(1.2f, "Eruption").Shake(1.2f, 0.2f),
        BossClips.BreakOff(2, 1),

        // It turns to the ship before it jumps.
        new Clip("P2_JumpPre", 1.2f).Move("", (0, 0, 0), (0.8f, 0, 0.4f), (1.2f, 0, 0.45f)).Turn("", (0, 0), (0.6f, 0), (0.7f, 5), (0.8f, -5), (0.9f, 5), (1, -5), (1.2f, 0))
            .Charge("Mouth", 0.1f, 1.15f).Say(0, "Charge").At(0, (WKAnimEvent hub) => hub.OnKeepStraight(0)).At(1.2f, (WKAnimEvent hub) => hub.OnFinishJumpPre()).Next("P2_S0"),
        new Clip("P2_Jump", 1.8f).At(0, (WKAnimEvent hub) => hub.OnJump(1)).Fire(0.8f, "Crash").Say(0.8f, "Slam").Shake(0.8f, 0.4f).At(1, (WKAnimEvent hub) => hub.OnKeepStraight(1)).At(1.7f, (WKAnimEvent hub) => hub.OnJump(0)).Next("P2_S0").Blend(0.2f),

        BossClips.Death(2.4f),
    };
}
