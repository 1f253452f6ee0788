/*
 * Describes a crown of six eyes on a turning rim around a great one, in three phases, and builds
 * its lasers. Finish adds the wheels, the star and the columns to the body; the attacks Turning,
 * Star and Columns find them again by type and start them. It also writes blinks into the clips,
 * shuts the eyes that die, and puts out the beams when a phase ends. The last phase opens with
 * Grow, which enlarges the middle eye.
 */
namespace Torvane;

/// <summary>
/// The boss of level 100: a crown whose eyes all follow the ship. They burn down columns of the field, one step after the other; then the crown's
/// beams turn; and from Hard on the great eye in its middle opens into a star.
/// </summary>
static class CrownOfEyes
{
    /// <summary>
    /// The eyes stand 60 degrees apart and alternate between the first two phases: Eye1, Eye3 and
    /// Eye5 belong to phase 0, the others to phase 1.
    /// </summary>
    const int Eyes = 6;
    /// <summary>
    /// Socket is the distance from the middle at which an eye has its hit area, its muzzle and its
    /// iris; the three have to stay together.
    /// </summary>
    const float Size = 0.8f, Socket = 1.02f;

    /// <summary>
    /// The shares add up to 1: six eyes with 0.08 each and 0.52 for the heart.
    /// </summary>
    [Boss(100)]
    static BossDesign Design(int difficulty) => new("CrownOfEyes")
    {
        Light = "#FF8A5A",
        Speaks = (2, "crown-iris"),
        IsLayered = true,
        Size = new(3, 3),
        Parts =
        [
            new("Rim", null, 0, 0, 0) { Spins = 16 },
            .. Enumerable.Range(0, Eyes).Select(static i => new BossPart($"Eye{i + 1}", "crown-rim", 0, 0, 3)
            {
                On = "Rim", Turn = i * 360f / Eyes, Size = Size, Area = new(0, Socket, 0.48f), Phase = i % 2,
                Share = 0.08f, Muzzle = new(0, Socket), More = static () => Iris(Socket, 0.07f, 6),
            }),
            new("Heart", "crown-hub", 0, 0, 8)
            {
                Size = Size, Area = new(0, 0, 0.7f), Phase = 2, Share = 0.52f, Muzzle = new(0, 0), More = static () => Iris(0, 0.13f, 11, 1.5f),
            },
            new("Lid", "crown-lid", 0.01f, 0, 14) { Twice = true, Size = Size, BurstsAt = 2 },
        ],
        Phases =
        [
            [BossAttacks.Burst("Heart", 14), Columns(), BossAttacks.Chase("Heart")],
            [BossAttacks.Fan("Heart", ways: 6), Turning(), BossAttacks.Ring("Heart")],
            [BossAttacks.Aim("Heart"), difficulty == 1 ? BossAttacks.Splinters("Heart") : Star(), BossAttacks.Swirl("Heart"), Turning()],
        ],
        Finish = (boss, body) =>
        {
            // Now this one blinks and now that one, and all of them when the next ones open.
            boss.animEvent.childAnims = [.. body.AllInChildren<WKTrackingEye>(inactive: true).Select(static eye => eye.eye.Host.Get<Animator>())];
            // A clip of 2 seconds gets blinks at 0.5 and 1.4. They reach the eyes through
            // childAnims, filled just above.
            foreach (var clip in boss.anim.Clips.FindAll(static clip => clip.Name.EndsWith("_S0", StringComparison.Ordinal)))
                for (var at = 0.5f; at < clip.Length; at += 0.9f)
                    clip.At(at, static (WKAnimEvent hub) => hub.OnPlayChildrenAnim("Blink|rnd"));
            foreach (var clip in boss.anim.Clips.FindAll(static clip => clip.Name.EndsWith("_In", StringComparison.Ordinal)))
                clip.At(1.2f, static (WKAnimEvent hub) => hub.OnPlayChildrenAnim("Blink"));
            foreach (var module in boss.childModules)
            {
                // Declared inside the loop, so each handler shuts the socket of its own eye. The
                // child named Socket comes from Iris.
                var socket = module.Transform.Find("Socket").Host;
                module.invokeOnDes += () => socket.SetActive(false);
            }
            body.Add(Wheel(4, 13));
            if (difficulty == 3)
                body.Add(Wheel(2, 7));
            Particles charge = LaserTemplates.Gathering(1.7f), blaze = LaserTemplates.Blaze();
            // Both wait for the laser group, which would otherwise find them already playing when
            // the boss appears.
            charge.PlayOnEnable = blaze.PlayOnEnable = false;
            var star = new SceneObject("Star") { new SceneObject("Charge") { charge }, new SceneObject("Blaze") { blaze } };
            star.Add(new WKRandomLaserGroup
            {
                prefabLaser = Content.Load("Bosses/BoxLaser"), rotateContainer = star.Transform, numLasers = [3, 4], width = [0.4f, 0.6f], degrees = [18, 28],
                duration = 3.7f, rotationEase = Ease.Linear, anim = boss.anim, fxCharge = charge, acCharge = "Charge", fxMuzzle = blaze, acBeam = "Beam Start",
            });
            body.Add(star);
            // The wheels are collected by a search of the body, so they have to be added before
            // this line, or the heart's death would leave them burning.
            boss.phase2Objs[0].deactivateOnDes = [star, .. body.AllInChildren<WKLaserWheel>(inactive: true).Select(static wheel => wheel.Host)];
            var columns = Matrix();
            body.Add(columns);
            // Nothing burns on while the next eyes open.
            foreach (var eye in boss.phase0Objs)
                eye.invokeOnDes += columns.Get<WKLaserMatrix>().Stop;
            // CancelAll comes before HideAll: a Turning from the phase before may still have
            // ShowLasers pending, and it would light the beams again after they were hidden.
            boss.anim.Clips.Find(static clip => clip.Name == "P2_In").At(0, static (WKAnimEvent hub) =>
            {
                Grow(hub.Host.Transform);
                foreach (var wheel in hub.Host.AllInChildren<WKLaserWheel>())
                {
                    wheel.CancelAll();
                    wheel.HideAll();
                }
            });
        },
    };

    /// <summary>The great eye takes the place of the crown. Shots reach it where they did.</summary>
    static void Grow(Transform body)
    {
        const float By = 1.45f, Seconds = 1.2f;
        var heart = body.Find("Heart");
        // Scales from the present size, since the look and the socket need not have the same one.
        // A second call would enlarge them again.
        foreach (var part in new[] { heart.Find("Look"), heart.Find("Socket") })
            part.ScaleTo(part.LocalScale.X * By, Seconds).With(Ease.OutBack);
        // The health bar moves out by the same factor, so that the larger eye does not cover it.
        body.Find("BarHeart").Host.Get<WKAttachTransform>().offsetPos *= By;
    }

    /// <summary>
    /// Stretch sets the scale itself, so the blink has to name the iris's own size: at 1.5 it goes
    /// from 1.5 down to 0.09 and back. The socket around it keeps its scale, which leaves Grow free
    /// to change that one.
    /// </summary>
    static SceneObject Iris(float y, float reach, int order, float size = 0.8f)
    {
        var iris = new SceneObject("Iris", scale: size)
        {
            new SpriteRenderer("bosses/crown-iris") { Order = order },
            new Animator
            {
                new Clip("Open", 1), new Clip("Blink", 0.26f).Stretch("", (0, size, size), (0.1f, size, 0.06f * size), (0.26f, size, size)).Next("Open"),
            },
        };
        return new("Socket", at: new(0, y)) { iris, new WKTrackingEye { eye = iris.Transform, radius = reach } };
    }

    static SceneObject Wheel(int spokes, float speed)
    {
        var wheel = LaserTemplates.Wheel(spokes, 0.4f, from: 0.5f);
        wheel.Add(new WKSpin { speed = speed });
        return wheel;
    }

    /// <summary>First both sides, then the middle.</summary>
    static SceneObject Matrix()
    {
        // Each beam takes 1.2 seconds to charge and 0.8 to burn, 2 in all. Nothing plays until
        // Columns calls Play.
        SceneObject left = LaserTemplates.MatrixBeam(0.8f), middle = LaserTemplates.MatrixBeam(0.8f), right = LaserTemplates.MatrixBeam(0.8f);
        (left.Transform.LocalPosition, right.Transform.LocalPosition) = (new(-1.7f, 0), new(1.7f, 0));
        WKLaserMatrixBeam Of(SceneObject beam) => beam.Get<WKLaserMatrixBeam>();
        return new("Columns")
        {
            left, middle, right,
            new WKLaserMatrix
            {
                playOnAwake = false, chargeTime = 1.2f, lifeTime = 0.8f,
                sequences = [new() { beams = [Of(left), Of(right)], delayAfter = 1.6f }, new() { beams = [Of(middle)], delayAfter = 1.6f }],
            },
        };
    }

    static BossAttack Columns() => BossAttacks.Do("Heart", static hub => hub.InChildren<WKLaserMatrix>().Play()) with
    {
        Gesture = Gestures.Shiver,
        Warning = 0.6f,
        Lasts = 3.8f,
    };

    /// <summary>An angry boss hurries, and must not fly on while its beams burn.</summary>
    static float Pace(WKAnimEvent hub) => 1 / Math.Max(1, hub.owner.anim.Speed);

    static BossAttack Turning() => BossAttacks.Do("Heart", static hub =>
    {
        // At speed 2 this is 0.5, so the beams light after 0.75 seconds and end after 1.85. A
        // speed below 1 still gives 1, so the times never grow beyond those written here.
        var pace = Pace(hub);
        foreach (var wheel in hub.Host.AllInChildren<WKLaserWheel>())
        {
            // The charges warn for 1.5 seconds, then the beams burn for 2.2. The delays belong to
            // the wheel itself, which lets the last phase's opening cancel them.
            wheel.ShowCharges();
            wheel.After(1.5f * pace, wheel.ShowLasers);
            wheel.After(3.7f * pace, wheel.HideAll);
        }
    }) with
    { Gesture = Gestures.Swell, Warning = 0.6f, Lasts = 4, Rest = 0.8f };

    static BossAttack Star() => BossAttacks.Do("Heart", static hub =>
    {
        var star = hub.InChildren<WKRandomLaserGroup>();
        var pace = Pace(hub);
        star.ShowPainter();
        // While it only warns already: its lines show which side of them will be swept.
        star.StartRotating();
        star.After(1.5f * pace, star.ShowBeam);
        // Matches the group's duration of 3.7 at normal speed, and stays within the 4 seconds that
        // the attack lasts.
        star.After(3.7f * pace, star.Hide);
    }) with
    { Gesture = Gestures.Swell, Warning = 0.6f, Lasts = 4, Rest = 0.8f };
}
