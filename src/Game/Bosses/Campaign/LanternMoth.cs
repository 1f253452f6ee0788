/*
 * Builds the moth boss as a tree of scene objects and gives it the clips that drive it. Build
 * makes the bars, wings, tail and head, joins them under Body, and sorts the damageable modules
 * into two phases: both wings, then the tail. Clips reaches these objects by path and the guns by
 * name, so a renamed object must be renamed in the strings too. The event hub on Body links the
 * two sides: clip events call it to fire, open the lantern or jump.
 */
namespace Torvane;

/// <summary>
/// The boss of level 4: a moth that carries its light in a lantern. First it folds its wings before it throws rings, and beats them for a
/// rain of dust; without them it tears the lantern open, and falls on whoever stands below it.
/// </summary>
static class LanternMoth
{
    /// <summary>
    /// Offsets are written for the right side; Wing negates X for the left, so spot becomes (-1.22,
    /// 0.72). The light, its collider, halo, shutters and guns all use lantern, which keeps them on
    /// one point.
    /// </summary>
    static readonly Vector2 wingRoot = new(0.2f, 0.3f), spot = new(1.22f, 0.72f), lantern = new(0, -1);

    [Template("Bosses/LanternMoth")]
    static SceneObject Build()
    {
        var hub = new WKAnimEvent { jumpingShotIds = ["Crash"] };
        SceneObject barL = BossKit.Bar("BarL", new(-1.7f, 0.1f)), barR = BossKit.Bar("BarR", new(1.7f, 0.1f)), barTail = BossKit.Bar("BarTail", new(0, -1.75f), 1.2f);
        // The tail's bar stays hidden through the wing phase; the entry clip of phase 1 enables it
        // by the name BarTail.
        barTail.SetActive(false);
        var left = Wing("L", true, barL, hub);
        var right = Wing("R", false, barR, hub);
        var tail = Tail(barTail);
        var head = new SceneObject("Head", at: new(0, 0.42f)) { Feeler("FeelerL", true), Feeler("FeelerR", false), BossKit.Picture("Face", "moth-head", default, 10), BossKit.Glow("Eyes", new(0, -0.08f), 1.6f, 12) };
        // The hindwings have their own animator, so they flutter whatever clip Body plays. The
        // loop starts and ends at 3, which hides the seam.
        var hind = new SceneObject("Hind")
        {
            BossKit.Picture("HindL", "moth-hindwing", new(-0.12f, -0.1f), 0, isLeft: true),
            BossKit.Picture("HindR", "moth-hindwing", new(0.12f, -0.1f), 0),
            new Animator { new Clip("Flutter", 0.9f, loop: true).Raise("Hind", (0, 3), (0.45f, -9), (0.9f, 3)) },
        };
        var body = new SceneObject("Body")
        {
            Clips(), hub, hind, left, right, tail, head, barL, barR, barTail,
            BossKit.Gun("Ring", BossAttacks.Ring("Body")),
            BossKit.Gun("Crash", BossAttacks.Crash("Body")),
        };

        var way = BossKit.Way(new(0, 2.9f), new(-0.9f, 3.2f), new(0.9f, 3.2f), new(0, 2.5f));
        var mover = BossKit.Mover(way, pace: 1.7f);
        // P1_Jump fires Crash and shakes at 0.9 s after OnJump(1) at 0, so this duration and those
        // clip times must change together.
        mover.jumpDuration = 0.9f;
        WKBaseModule wingL = left.Get<WKBaseModule>(), wingR = right.Get<WKBaseModule>(), core = tail.Get<WKBaseModule>();
        var boss = BossKit.Boss("LanternMoth", body, mover, new(2.4f, 2.2f));
        // One entry for each phase; the 3 matches the main shot and two specials that Clips
        // defines for each.
        boss.phaseShots = [3, 3];
        boss.childModules = [wingL, wingR, core];
        // The groups follow phaseMainShot: the wings carry 0 and the tail 1. A module moved to
        // another group needs that number changed as well.
        boss.phase0Objs = [wingL, wingR];
        boss.phase1Objs = [core];
        // The pieces are picked by child index: the hindwings are children 0 and 1 of Hind, and
        // Look is the first child object of Tail. Putting another object before them would pick
        // the wrong piece.
        boss.deadExpPieces = [head, hind.Transform[0].Host, hind.Transform[1].Host, tail.Transform[0].Host];
        return BossKit.Whole(boss, body, way);
    }

    static SceneObject Wing(string side, bool isLeft, SceneObject bar, WKAnimEvent hub)
    {
        var sign = isLeft ? -1 : 1;
        var look = BossKit.Picture("Look", "moth-wing", default, 3, isLeft);
        var box = new BoxCollider(1.9f, 1.15f, new(1.2f * sign, 0.68f), 24 * sign);
        // The third argument adds up to 1 over the boss: 0.2 for each wing and 0.6 for the tail.
        var part = BossKit.Part(look, box, 0.2f, bar);
        part.phaseMainShot = 0;
        // The gun names end in the side, so a clip can fire one wing alone. The Dust fans mirror
        // about 180: centre 174 on the left, 186 on the right, each with six lanes 17 degrees
        // apart, 85 across.
        part.weapon = new SceneObject("Guns", at: spot with { X = spot.X * sign })
        {
            BossKit.Gun("Aim" + side, BossAttacks.Aim("Wing")),
            BossKit.Gun("Dust" + side, new QorNwayShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 6, _WayNum = 6, _CenterAngle = 180 + 6 * sign, _BetweenAngle = 17, _BulletSpeed = 2.1f, shotAudioClip = "Enemy Shot 2" }),
        };
        // The path starts below Body, not below the wing. Spot is a child of Look, so it goes with
        // the torn wing.
        part.invokeOnDes = BossKit.TearOff(hub, $"Wing{side}/Look", 0.7f * sign, 0.4f);
        look.Add(BossKit.Glow("Spot", spot with { X = spot.X * sign }, 1.5f, 6));
        return new("Wing" + side, Layers.Enemy, at: wingRoot with { X = wingRoot.X * sign }, tag: "Ebull") { part, box, look, part.weapon };
    }

    /// <summary>Its shutters keep all harm from it until the wings are gone.</summary>
    static SceneObject Tail(SceneObject bar)
    {
        var look = new SceneObject("Look", at: lantern) { new SpriteRenderer("bosses/moth-light") { Order = 6 } };
        var box = new CircleCollider(0.5f, lantern);
        var part = BossKit.Part(look, box, 0.6f, bar);
        // The tail starts closed to damage; the entry clip of phase 1 calls SetCanTakeDamage(true)
        // on the boss at the moment the shutters burst.
        part.enableDamage = false;
        part.phaseMainShot = 1;
        return new("Tail", Layers.Enemy, tag: "Ebull")
        {
            part, box, look,
            BossKit.Glow("Halo", lantern, 3.2f, 5),
            BossKit.Picture("Trunk", "moth-body", new(0, -0.3f), 4),
            BossKit.Picture("ShutterL", "moth-shutter", lantern, 8, isLeft: true),
            BossKit.Picture("ShutterR", "moth-shutter", lantern, 8),
            new SceneObject("Guns", at: lantern)
            {
                BossKit.Gun("Whirl", BossAttacks.Whirl("Tail")),
                BossKit.Gun("Flash", BossAttacks.Splinters("Tail")),
            },
        };
    }

    static SceneObject Feeler(string name, bool isLeft) => BossKit.Picture(name, "moth-feeler", new(isLeft ? -0.24f : 0.24f, 0.5f), 9, isLeft);

    /// <summary>
    /// Keys begin with a time in seconds, and the first number of a clip is its phase. Raise takes
    /// "Wing" for the pair WingL and WingR. Shots sit on the pose that explains them: Dust fires at
    /// 1.1, 1.9 and 2.7 s, just when the wings reach -16. Special(1, 2) ends with OnFinishJumpPre;
    /// P1_Jump calls OnJump(1) at its start and OnJump(0) at 2 s, before it hands over to P1_S0.
    /// </summary>
    static Animator Clips() => new()
    {
        BossClips.Entry(0, 2.6f).Raise("Wing", (0, 60), (1.5f, 60), (1.9f, -6), (2.6f, 0)).Charge("Head/Eyes", 0.8f, 1.8f).Say(1.7f, "Roar").Shake(1.9f, 0.3f),

        BossClips.MainShot(0, 3.4f)
            .Raise("Wing", (0, 0), (0.85f, 9), (1.7f, -3), (2.55f, 9), (3.4f, 0))
            .Charge("WingR/Look/Spot", 0.5f, 1.2f).Fire(1.2f, "AimR")
            .Charge("WingL/Look/Spot", 2, 2.7f).Fire(2.7f, "AimL"),

        // It hides behind its wings, and throws them open.
        BossClips.Special(0, 1, 3.8f).Stay()
            .Raise("Wing", (0, 0), (0.9f, 56), (1.4f, 62), (1.55f, -10), (2, 4), (2.3f, 30), (2.45f, -8), (3.1f, 0))
            .Charge("WingR/Look/Spot", 0.3f, 1.5f).Charge("WingL/Look/Spot", 0.3f, 1.5f).Charge("Head/Eyes", 0.2f, 1.5f)
            .Say(0.3f, "Charge").Fire(1.5f, "Ring").Fire(2.4f, "Ring").Shake(1.5f, 0.15f),
        BossClips.BreakOff(0, 1),

        // It rises, and three beats shake the dust down.
        BossClips.Special(0, 2, 4.4f).Stay()
            .Raise("Wing", (0, 0), (0.9f, 42), (1.1f, -16), (1.7f, 34), (1.9f, -16), (2.5f, 34), (2.7f, -16), (3.6f, 0))
            .Move("Tail", (0, 0, 0), (0.9f, 0, 0.12f), (1.1f, 0, -0.1f), (1.7f, 0, 0.1f), (1.9f, 0, -0.1f), (2.5f, 0, 0.1f), (2.7f, 0, -0.1f), (3.6f, 0, 0))
            .Charge("WingR/Look/Spot", 0.3f, 1.1f).Charge("WingL/Look/Spot", 0.3f, 1.1f)
            .Fire(1.1f, "DustL").Fire(1.1f, "DustR").Fire(1.9f, "DustL").Fire(1.9f, "DustR").Fire(2.7f, "DustL").Fire(2.7f, "DustR"),
        BossClips.BreakOff(0, 2),

        // The shutters burst, and the light itself comes out.
        BossClips.Entry(1, 2.4f)
            .Turn("Head", (0, 0), (0.15f, -14), (0.3f, 12), (0.45f, -10), (0.6f, 8), (0.9f, 0)).Move("Tail", (0, 0, 0), (0.3f, 0, 0.14f), (1.1f, 0, 0.2f), (1.3f, 0, -0.12f), (1.8f, 0, 0))
            .Charge("Tail/Halo", 0.5f, 1.3f).Say(0.4f, "Charge").Say(1.3f, "Break").Shake(1.3f, 0.4f)
            .At(1.3f, (WKAnimEvent hub) =>
            {
                // Each string packs a path and two numbers, split by bars; the opposite signs of
                // -1 and 0.4 send the shutters apart.
                hub.OnBlowAway("Tail/ShutterL|-1|0");
                hub.OnBlowAway("Tail/ShutterR|0.4|0");
                hub.OnEnableObject("BarTail");
                hub.owner.SetCanTakeDamage(true);
            }),

        BossClips.MainShot(1, 3.6f)
            .Turn("Tail", (0, 0), (0.9f, 14), (2.7f, -14), (3.6f, 0)).Fade("Tail/Halo", (0, 0.35f), (0.4f, 0.8f), (2.8f, 0.8f), (3.6f, 0.35f))
            .Fire(0.5f, "Whirl"),

        // The light goes out, and comes back at once.
        BossClips.Special(1, 1, 4).Stay()
            .Scale("Tail/Look", (0, 1), (0.9f, 0.45f), (1.1f, 0.45f), (1.2f, 1.3f), (1.7f, 0.45f), (2.1f, 0.45f), (2.2f, 1.3f), (2.8f, 1))
            .Charge("Head/Eyes", 0.1f, 1.2f).Charge("Tail/Halo", 0.9f, 1.2f).Say(0.1f, "Charge").Fire(1.2f, "Flash").Fire(2.2f, "Flash"),
        BossClips.BreakOff(1, 1),

        // It draws itself up over a column of light, and drops.
        BossClips.Special(1, 2, 1.5f).Stay()
            .Move("", (0, 0, 0), (0.9f, 0, 0.45f), (1.5f, 0, 0.5f)).Turn("Head", (0, 0), (0.7f, 0), (0.8f, 6), (0.9f, -6), (1, 6), (1.1f, -6), (1.2f, 6), (1.5f, 0))
            .Charge("Head/Eyes", 0.1f, 1.4f).Say(0.1f, "Charge").At(1.45f, (WKAnimEvent hub) => hub.OnFinishJumpPre()),
        BossClips.BreakOff(1, 2),
        new Clip("P1_Jump", 2.1f).At(0, (WKAnimEvent hub) => hub.OnJump(1)).Turn("", (0, 0), (0.2f, 10), (0.5f, -6), (0.9f, 0), (2.1f, 0))
            .Fire(0.9f, "Crash").Shake(0.9f, 0.4f).At(2, (WKAnimEvent hub) => hub.OnJump(0)).Next("P1_S0").Blend(0.3f),

        BossClips.Death(2.2f),
    };
}
