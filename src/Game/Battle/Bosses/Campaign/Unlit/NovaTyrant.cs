/*
 * Sets up a boss fight in three phases around two countdowns. The clock, built by Clock, starts as
 * the mask's phase comes in and speeds up the mask's shots and the boss's animator. Count is an
 * attack on the field: three numbered strips that burn in turn, shown by CountDown and hidden
 * again by itself. Finish creates both switched off, places them outside the body, and ties them
 * to the mask so that they go when it is destroyed. At difficulty 3 it also prepares the falling
 * stars that Dash needs.
 */
namespace Torvane;

/// <summary>
/// The boss of level 184: it is about to burst, and counts. Its hands fight while it taunts; then the clock on its brow runs out, and from there on it
/// grows stronger with each second; behind the mask at last burns the nova itself. It counts on the field, too: where the three stands it burns first.
/// On Crazy it counts faster.
/// </summary>
static class NovaTyrant
{
    /// <summary>
    /// Phase numbers, counted from 0. They also make up the clip name P1_In and end the loop over
    /// the taunts, so they must match the order of Phases.
    /// </summary>
    const int Mask = 1, Nova = 2;

    /// <summary>
    /// The seven rays fan out from the middle one (i = 0, upright): at i = 3 a ray sits at about
    /// (0.53, 0.46), is turned by -63 degrees and has size 0.79. The shares add up to 1 with both
    /// hands counted: 2 x 0.14 + 0.34 + 0.38.
    /// </summary>
    [Boss(184)]
    static BossDesign Design(int difficulty) => new("NovaTyrant")
    {
        Light = "#FFD08A",
        Size = new(3.2f, 2.6f),
        Parts =
        [
            new("Mantle", "nova-mantle", -0.1f, -0.05f, 0) { Twice = true, Sway = (2, 1.9f) },
            .. Enumerable.Range(-3, 7)
            .Select(static i => new BossPart($"Ray{i + 4}", "nova-ray", 0.6f * MathF.Sin(i * 0.36f), 0.12f + 0.72f * MathF.Cos(i * 0.36f), 4)
            {
                Turn = -i * 21, Size = 1 - 0.07f * Math.Abs(i), Beat = (0.12f, 0.7f + 0.1f * Math.Abs(i)),
            }),
            new("Core", "nova-core", 0, 0.05f, 6) { Area = new(0, 0, 0.62f), Phase = Nova, Share = 0.38f, Muzzle = new(0, 0), Beat = (0.1f, 0.8f) },
            new("Head", "nova-mask", 0, 0, 9) { Area = new(0, 0, 1, 1.4f), Phase = Mask, Share = 0.34f, Muzzle = new(0, -0.1f), Sway = (2, 2.9f) },
            new("Hand", "nova-hand", 1.95f, -0.5f, 14)
            {
                Twice = true, Area = new(0, -0.1f, 0.95f, 1.05f), Phase = 0, Share = 0.14f, Muzzle = new(0, -0.06f), Sway = (5, 2.2f),
            },
        ],
        Phases =
        [
            [BossAttacks.Aim("Hand"), BossAttacks.Boulders("Hand") with { InTurn = true, Between = 1.4f }, BossAttacks.Scatter("Head")],
            [BossAttacks.Dust("Head"), CountDown, BossAttacks.Ring("Head"), BossAttacks.Verdict("Head")],
            [BossAttacks.Burst("Core", 14), Flares, BossAttacks.Whirl("Core"), difficulty == 3 ? Dash with { Seldom = 1 } : BossAttacks.Crash("Core")],
        ],
        Finish = (boss, body) =>
        {
            var clips = body.Get<Animator>().Clips;
            var still = boss.wkBossMove.startPoint.Parent.Host;
            for (var phase = 0; phase <= Nova; phase++)
                BossSpeech.Say(boss, phase, Text($"txt_nova_taunt{phase + 1}"), "nova-mask");
            boss.phase2Objs[0].hitBox.On = false; // it lies behind the mask
            // The same condition chooses Dash in Phases. Dash looks for the attack that is added
            // here, so the two must change together.
            if (difficulty == 3)
                CallStars(boss, body);
            // What the mask fires follows the clock.
            var clock = Clock(difficulty == 3);
            // Guns are looked up once, here, hidden ones included; a gun added to the mask later
            // would not follow the clock. The animator follows with a strength of 0.8.
            clock.varRefs =
            [
                .. boss.phase1Objs[0].Host.AllInChildren<QorBaseShot>(inactive: true).Select(static shot => new WKBossDifficultyController.VariableReference
                {
                    component = shot, variablePath = nameof(QorBaseShot._BulletSpeed),
                }),
                new() { component = body.Get<Animator>(), variablePath = nameof(Animator.Speed), strength = 0.8f },
            ];
            still.Add(clock.Host);
            clips.Find(static clip => clip.Name == $"P{Mask}_In").At(1.4f, (WKAnimEvent _) => clock.Host.SetActive(true));
            // CountDown finds this object by its name among the children of the boss's parent.
            var count = new SceneObject("Count", active: false) { new Count() };
            boss.Transform.Parent.Host.Add(count);
            boss.phase1Objs[0].deactivateOnDes = [clock.Host, count];
        },
    };

    /// <summary>
    /// Count does its work as it is enabled, so showing it is enough to start a round.
    /// </summary>
    static BossAttack CountDown => BossAttacks.Do("Head", static hub => hub.owner.Transform.Parent.Find("Count").Host.SetActive(true)) with
    { Gesture = Gestures.Swell, Warning = 0.6f, Lasts = Count.Lasting, Rest = 0.6f };

    static BossAttack Dash => BossAttacks.Do("Core", static hub => hub.owner.InChildren<WKAttack_FallingStar>().CallIn()) with
    {
        Gesture = Gestures.Rear,
        Warning = 0.8f,
        Lasts = 7.4f,
        Rest = 1,
    };

    /// <summary>They fall for it, and once all of them stand there it leaps from one to the next along marked lines.</summary>
    static void CallStars(WKBossController boss, SceneObject body)
    {
        // Both the number of stars called and the number of posts on the line, which gets one
        // position per star.
        const int Stars = 3;
        var call = GazerTemplates.Calling(Stars, drifts: false);
        body.Add(call.Host);
        var dash = new WKAttack_ElectroDash { dashingObject = boss.Transform, dashGap = 0.4f, killRayRadius = 0.4f };
        var line = PostLine.Make(dash, Stars, size: 1.6f);
        line.warningTime = 1.6f;
        line.Host.Add(dash);
        // Beside the boss and not in it: the boss itself is what dashes, and the marked line must
        // not move along.
        boss.Transform.Parent.Host.Add(line.Host);
        boss.phase2Objs[0].deactivateOnDes = [line.Host];
        call.onCreateOrbArray += stars => call.Run(Follow(stars));

        IEnumerator<Wait> Follow(SceneObject[] stars)
        {
            // The array is handed over before its slots are filled, so this looks again each frame
            // until none is null.
            while (Array.Exists(stars, static star => star == null))
                yield return Wait.Frame;
            yield return 0.1f; // they are at their places a moment later
            // The boss may have begun to die during the wait; then no dash is laid.
            if (!boss.isPlayingDieAnim)
                line.Lay(stars.Select(static star => star.Transform.Position));
        }
    }

    /// <summary>Fans whose outer shots snake the most.</summary>
    static BossAttack Flares => new("Core", static () => new WKQorSpreadNwayShot
    {
        _BulletPrefab = EnemyBulls.Star, _BulletNum = 14, _WayNum = 7, _TotalAngle = 170, _BulletSpeed = 2.7f,
        _DiffSpeed = 0.7f, _SineWaveSpeed = 4, _SineWaveRangeSize = 36, _FlipHalfTurn = true, _SineWaveAngleRelSpeed = true,
        shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Swell, Times = 3, Between = 1.4f };

    static WKBossDifficultyController Clock(bool isFast)
    {
        // The fast clock waits 7 s instead of 12 and gains 0.02 a second instead of 0.012; both
        // stop at 1.5.
        var clock = new WKBossDifficultyController
        {
            id = "NovaTyrant", difIncrDelay = isFast ? 7 : 12, difIncrPerSec = isFast ? 0.02f : 0.012f,
            rageDifStart = 1.1f, difIncrMax = 1.5f, resetOnDisable = true,
        };
        var canvas = new Canvas("Count", order: 9)
        {
            new Image("engine/glow", 330, 120, Color.Hex("#FF3A2A").Fade(0.35f)).Pin(0.5f, 1).At(0, -128).Out(out clock.imgRage),
            new Label("", 30, Color.Hex("#FFD8A0"), 400, 40).Pin(0.5f, 1).At(0, -128).Out(out clock.txtRage),
        };
        clock.olRage = clock.txtRage;
        // The new object becomes the clock's Host, through which Finish reaches it. It starts
        // inactive, so that nothing counts before the mask's phase.
        _ = new SceneObject("Clock", active: false) { clock, canvas.Host };
        return clock;
    }

    /// <summary>Three strips with a number each that burn one after the other: stand beside them, or where it has burnt.</summary>
    sealed class Count : Component
    {
        /// <summary>
        /// 2.3 + 2 x 2 + 0.5 = 6.8 s, from the first warning to the end of the last fire.
        /// </summary>
        public const float Lasting = First + 2 * Between + Burning;
        /// <summary>
        /// The strips burn at 2.3, 4.3 and 6.3 s. With centres 2.4 apart and a width of 1, a gap of
        /// 1.4 stays free between neighbours.
        /// </summary>
        const float First = 2.3f, Between = 2, Burning = 0.5f, Width = 1, Apart = 2.4f;
        const int Strips = 3;

        protected override void OnWake()
        {
            for (var i = 0; i < Strips; i++)
            {
                // Built once, in the order of burning: child i burns as number i and shows 3, 2 or
                // 1. OnEnabled relies on that order and changes just the places.
                var strip = BurningStrip.Make(Width, First + i * Between, Burning, Color.Hex("#FF8A4A"));
                strip.Add(new SceneObject("Number", at: new(0, -1), scale: 0.01f) { new Label($"{Strips - i}", 150, Color.Hex("#FFE0B0"), 200, 180) });
                Host.Add(strip);
            }
        }

        protected override void OnEnabled()
        {
            // A start and a step of 1 or 2 give three different places, since neither step divides
            // 3, and all six orders can come up. With shift 1 and way 2 the places are 1, 0, 2, so
            // the strips stand at 0, -2.4 and 2.4.
            var shift = Rand.Range(0, Strips);
            var way = Rand.Range(0, 2) == 0 ? 1 : 2;
            for (var i = 0; i < Strips; i++)
            {
                var strip = Transform[i];
                strip.LocalPosition = new(((shift + i * way) % Strips - 1) * Apart, 0);
                strip.Host.SetActive(true);
            }
            After(Lasting + 0.4f, () => Host.SetActive(false));
        }

        protected override void OnDisabled()
        {
            // If the mask dies in mid-count, the timer of this round would otherwise still be
            // running and could end a later one too soon.
            CancelAll();
            // Switched off here so that the next OnEnabled really activates them again.
            foreach (var strip in Transform)
                strip.Host.SetActive(false);
        }
    }
}
