/*
 * Builds a clock boss in three phases: four quarters on a turning rim, then two hands, then the
 * bare hub. Design lists the parts and plain attacks, and Wind adds the works: a disc that turns
 * the rim and plays the shot sets made by Face, a spring, a beam and a repairing robot. The boss's
 * entry clips drive them: P0_In starts the disc, P1_In ends it, plays the beam and sends the
 * mechanic, and P2_In takes the mechanic away. Spring and Mechanic both work on the disc, so Wind
 * makes it before them.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>
/// The boss of level 144: a clock that turns its quarters to the ship, one after
/// the other, until its spring breaks. When the dial is gone its power is the
/// ship's, but a mechanic mends the hands; and the bare face strikes midnight.
/// </summary>
static class CrimsonDial
{
    /// <summary>
    /// Quarters has to match the four shots in Wind, which go to the quarters by index. Strokes
    /// must be at least 1, because Aggregate without a seed throws on an empty sequence.
    /// </summary>
    const int Quarters = 4, Strokes = 12;
    /// <summary>
    /// The radius of the mechanic's path, a little beyond the muzzle of the minute hand at 1.45.
    /// </summary>
    const float Rim = 1.62f;

    /// <summary>
    /// The modulator's ratio of 1.41 is no whole number, which makes the overtones inharmonic, like
    /// those of a bell. The second tone lies an octave below the first, 98 to 196, and dies away
    /// sooner.
    /// </summary>
    [Sound("Toll", Loudness = -24)]
    static Synth Toll() => new()
    {
        new Tone(Timbre.Sine, 196, 194) { Decay = 1.5f, Fm = 2.2f, FmRatio = 1.41f, FmDecay = 0.9f },
        new Tone(Timbre.Sine, 98, 97) { Level = 0.7f, Decay = 1.1f, Drive = 1 },
    };

    /// <summary>
    /// The shares add up to 1: four quarters at 0.1, two hands at 0.13 and the heart at 0.34. The
    /// quarters sit on the Rim part, which has no picture and carries them round; their turns are
    /// 90 degrees apart, 180, 270, 360 and 450.
    /// </summary>
    [Boss(144)]
    static BossDesign Design(int difficulty) => new("CrimsonDial")
    {
        Light = "#FF8A9A",
        IsLayered = true,
        Size = new(3, 3),
        Way = [new(0, 2.7f), new(-0.7f, 3), new(0.7f, 3), new(0, 2.4f)],
        Parts =
        [
            new("Pendulum", "dial-pendulum", 0, -0.4f, 0) { Muzzle = new(0, -1.8f), Sway = (11, 2.2f) },
            new("Case", "dial-case", 0, 0, 2),
            new("Rim", null, 0, 0, 0),
            .. Enumerable.Range(0, Quarters).Select(static i => new BossPart($"Quarter{i + 1}", "dial-quarter", 0, 0, 4)
            {
                On = "Rim", Turn = 180 + i * 90, Area = new(0, 1.2f, 1.5f, 0.6f), Phase = 0, Share = 0.1f, Muzzle = new(0, 1.2f),
            }),
            new("Heart", "dial-hub", 0, 0, 7) { Area = new(0, 0, 0.68f), Phase = 2, Share = 0.34f, Muzzle = new(0, -0.2f), Beat = (0.03f, 1) },
            new("Hour", "dial-hour", 0, 0, 10) { Turn = -122, Area = new(0, 0.6f, 0.4f, 1.1f), Phase = 1, Share = 0.13f, Muzzle = new(0, 1.1f), Sway = (4, 4) },
            new("Minute", "dial-minute", 0, 0, 12)
            {
                Turn = 140, Area = new(0, 0.8f, 0.4f, 1.4f), Phase = 1, Share = 0.13f, Muzzle = new(0, 1.45f), Sway = (6, 2),
            },
        ],
        Phases =
        [
            [BossAttacks.Aim("Pendulum") with { Rest = 3.4f }],
            [BossAttacks.Needles("Minute") with { Times = 2 }, BossAttacks.Fan("Hour"), BossAttacks.Thread("Minute")],
            [BossAttacks.Aim("Heart", 5), Midnight, BossAttacks.Blades("Heart")],
        ],
        Finish = (boss, body) => Wind(boss, body, difficulty),
    };

    /// <summary>Twelve rings, and their gap swings like a pendulum.</summary>
    static BossAttack Midnight
    {
        get
        {
            // The gap lies at 180 + 15 * sin(0.75 * stroke), which gives about 180, 190 and 195
            // for the first three strokes and 165 for stroke 6. From one ring to the next it moves
            // by 11 degrees at most, so the ship can follow it.
            const float Swing = 15, Step = 0.75f;
            // The rings are chained into one attack. Only the first has the long warning and only
            // the last a rest; the zeros in between let each stroke follow on the warning of the
            // next, 0.6 seconds.
            return Enumerable.Range(0, Strokes).Select(static stroke => BossAttacks.Gate("Heart", 180 + Swing * MathF.Sin(stroke * Step)) with
            {
                Gesture = Gestures.Swell,
                Warning = stroke == 0 ? 1.4f : 0.6f,
                Lasts = 0,
                Rest = stroke == Strokes - 1 ? 2 : 0,
                Act = static _ => SoundManager.instance.PlaySoundFx("Toll"),
            }).Aggregate(static (all, next) => all.Then(next));
        }
    }

    /// <summary>Sets the works going, and lets each phase begin with what becomes of them.</summary>
    static void Wind(WKBossController boss, SceneObject body, int difficulty)
    {
        foreach (var module in boss.childModules)
        {
            // All of them turn about the same point.
            var bar = module.healthBar.Get<WKAttachTransform>();
            (bar.target, bar.offsetPos) = (module.weapon.Transform, new(0, -0.45f));
        }
        var rim = body.Transform.Find("Rim").Host;
        // These attacks are made only to get their shots, so they need no part name.
        QorBaseShot[] shots = [BossAttacks.Fan("").Shot(), BossAttacks.Splinters("").Shot(), BossAttacks.Scatter("").Shot(), BossAttacks.Chase("").Shot()];
        // ToList matters: Face adds an object to the quarter, and a query left open would add
        // another one each time it was walked. The same faces are used by the disc and by the
        // pairing below.
        var faces = shots.Select((shot, i) => Face(boss.phase0Objs[i], shot)).ToList();
        // The buffer set sits on the heart, which has its turn only in phase 2 and so is still
        // there to fire while the quarters fall. It alone has patience, 15 seconds.
        var disc = boss.bossDisc = new()
        {
            owner = boss, rotContainer = rim.Transform, mainShotSets = faces, bufferShotSets = [Face(boss.phase2Objs[0], Stroke(), patience: 15)],
            rotDuration = 3.4f, restDuration = 0.5f, canRev = difficulty == 3,
        };
        rim.Add(disc);
        var tick = Tick();
        rim.Add(tick);
        var spring = Spring.Of(disc);
        rim.Add(spring);
        // The entries go with the three names of the buffer set. With Strike nothing is switched;
        // with Hurry the ticking ring comes on; with Rest the ring goes off and the spring leaps
        // out.
        var buffer = disc.bufferShotSets[0];
        (buffer.phaseActivateObjects, buffer.phaseDeactivateObjects) = ([new(), new() { gameObjects = [tick] }, new() { gameObjects = [spring] }],
            [new(), new(), new() { gameObjects = [tick] }]);
        // This is the index of Rest, the phase in which the buffer no longer strikes.
        buffer.discSkipPhase = 2;
        // Twelve and six go first; each lets a neighbour follow.
        foreach (var first in new[] { 0, 2 })
        {
            // With first = 0 the face of quarter 1 is held back by discSkip until quarter 0 dies
            // and OnSetDie is called; with 2 the same goes for quarter 3. The handler is bound to
            // the death of the quarter and not to a time.
            var after = new WKBoss_Disc_P0 { pairedSet = faces[first], skips = [faces[first + 1]] };
            faces[first + 1].discSkip = true;
            boss.phase0Objs[first].invokeOnDes += after.OnSetDie;
            rim.Add(after);
        }
        var line = new LineRenderer("engine/lightning", 0.5f)
        {
            TextureLength = 1.6f, Jitter = 0.12f, Color = Color.Hex("#D8B8FF"), Look = BossKit.Light, Order = 30,
        };
        // Switching it on starts the beam and its sound, and AutoDisable ends both after 1.1
        // seconds.
        var gift = new SceneObject("Gift", active: false)
        {
            new LineBeamAnimator { line = line, startObj = body.Transform, minWidth = 0.5f }, line,
            new AudioSource { Clip = "Zap", PlayOnEnabled = true }, new AutoDisable { lifeTime = 1.1f },
        };
        body.Add(gift);
        body.Add(new WKBoss_Disc_Die { lbas = [gift.Get<LineBeamAnimator>()] });
        // Mechanic reads boss.bossDisc, so it can be called only after the disc has been assigned.
        body.Add(Mechanic(boss));
        Begins(0).At(2.3f, static (WKAnimEvent hub) => hub.owner.bossDisc.PlayShotSet());
        Begins(1).At(0.1f, static (WKAnimEvent hub) => hub.owner.bossDisc.Die()).At(0.9f, static (WKBoss_Disc_Die gift) => gift.Play())
            .At(1.6f, static (WKAnimEvent hub) => hub.OnEnableObject("Mechanic"));
        // The hands belong to phase 1, so there is nothing left to mend from the first moment of
        // phase 2.
        Begins(2).At(0, static (WKAnimEvent hub) => hub.OnDisableObject("Mechanic"));

        // Find gives null for a name that is not there, so P0_In, P1_In and P2_In have to be among
        // the clips before Wind runs.
        Clip Begins(int phase) => boss.anim.Clips.Find(clip => clip.Name == $"P{phase}_In");
    }

    /// <summary>A ring that opens within half a second, so that one can follow the other.</summary>
    static QorSpiralShot Stroke() => new()
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 20, _StartAngle = 90, _ShiftAngle = 17,
        _BetweenDelay = 0.025f, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 2",
    };

    /// <summary>Its patience is at an end.</summary>
    static SceneObject Tick() => new("Tick", active: false)
    {
        new SpriteRenderer("engine/ring") { Size = new(3.6f), Color = Color.Hex("#FFC0C8"), Look = BossKit.Light, Order = 9 },
        new Animator
        {
            new Clip("Tick", 0.5f, loop: true).At(0, static (Animator _) => SoundManager.instance.PlaySoundFx("Warning Tick", 0.3f))
                .Scale("", (0, 0.85f), (0.5f, 1.15f)).Fade("", (0, 1), (0.5f, 0)),
        },
    };

    /// <summary>It fires twice when it is in front.</summary>
    /// <param name="patience">Seconds until it strikes four times, and again until it is worn out; without them it stays as it is.</param>
    static WKBossShotSet Face(WKBaseModule module, QorBaseShot shot, float patience = 0)
    {
        var glow = BossKit.Glow("Glow", default, 1.5f, 8, "#FF8A9A");
        // There is one name for each phase of the set. With a patience of 15 it goes from Strike
        // to Hurry after 15 seconds and to Rest after 30; with 0 it has a single name and nothing
        // to switch to.
        var set = new WKBossShotSet { animNames = patience > 0 ? ["Strike", "Hurry", "Rest"] : ["Strike"], switchTime = patience, modules = [module] };
        // Hurry fires every 0.6 seconds from 0.7 to 2.5, which leaves room for Stroke, whose 20
        // bullets take 20 x 0.025 = 0.5 seconds. OnComplete comes at 2.7 in both clips, after the
        // last shot and just before Rest puts out the glow.
        set.anim = new()
        {
            new Clip("Rest", 1, loop: true).Fade("Glow", (0, 0)),
            new Clip("Strike", 2.8f).Charge("Glow", 0, 0.9f).At<WKBossShotSet>(0.9f, Fire).At<WKBossShotSet>(1.9f, Fire)
                .At(2.7f, static (WKBossShotSet set) => set.OnComplete()).Next("Rest"),
            new Clip("Hurry", 2.8f).Charge("Glow", 0, 0.7f).At<WKBossShotSet>(0.7f, Fire).At<WKBossShotSet>(1.3f, Fire).At<WKBossShotSet>(1.9f, Fire)
                .At<WKBossShotSet>(2.5f, Fire).At(2.7f, static (WKBossShotSet set) => set.OnComplete()).Next("Rest"),
        };
        // The set and the shot have to share one object, because Fire gets the shot from the
        // object of the set. It stands in the middle of the hit box, so a quarter fires from 1.2
        // outside the centre.
        module.Host.Add(new SceneObject("Face", at: module.hitBox.Offset) { set, set.anim, shot, glow });
        return set;

        static void Fire(WKBossShotSet set)
        {
            // The clip may still be running when its part has died. The set has a single module,
            // so a negative index means that this one is dead, and the shot is left out.
            if (set.GetFirstAlive() >= 0)
                set.Get<QorBaseShot>().Shot();
        }
    }

    /// <summary>Who holds out long enough sees it break: nothing fires any more while the dial turns, but that spins the faster.</summary>
    sealed class Spring : Component
    {
        /// <summary>
        /// Replaces the disc's rotDuration of 3.4, which takes a second off each turn.
        /// </summary>
        const float Loose = 2.4f;

        WKBoss_Disc disc;

        /// <summary>
        /// Switching this object on sets off everything at once: the burst, the sound, the clip and
        /// OnEnabled. The coil starts at scale 0 and is not seen until Leap scales it up from 0.3.
        /// </summary>
        public static SceneObject Of(WKBoss_Disc disc) => new("Spring", active: false)
        {
            new Spring { disc = disc },
            new Particles("engine/spark")
            {
                Loop = false, Duration = 0.1f, Bursts = [new(40)], From = Emitter.Circle(0.5f), Lifetime = (0.4f, 1), Speed = (2, 6), Gravity = new(0, -5),
                Size = (0.1f, 0.22f), Colors = new Gradient(Color.White, Color.Hex("#FFC060")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 18,
            },
            new AudioSource { Clip = "Shield Break", PlayOnEnabled = true },
            new SceneObject("Coil", scale: 0) { new SpriteRenderer("bosses/dial-spring") { Order = 17 } },
            new Animator
            {
                new Clip("Leap", 1.6f).Move("Coil", (0, 0, 0), (0.5f, 1.3f, 1.9f), (1.6f, 2.6f, -7)).Turn("Coil", (0, 0), (1.6f, -620))
                    .Scale("Coil", (0, 0.3f), (0.3f, 1.3f), (1.6f, 1)).Fade("Coil", (1.3f, 1), (1.6f, 0)),
            },
        };

        /// <summary>
        /// Nothing here sets the time back, so the dial keeps its new speed.
        /// </summary>
        protected override void OnEnabled() => disc.rotDuration = Loose;
    }

    /// <summary>It runs along the rim to the tip of a hand, and welds.</summary>
    static SceneObject Mechanic(WKBossController boss)
    {
        // The clips find the sparks by this path, so it has to match the names of the nested
        // objects below.
        const string Sparks = "Arm/Robot/Sparks";
        var health = DifficultyCurve.Of(144).Boss;
        var robot = new WKEnemy
        {
            isNotInWave = true, maxHpOnEnable = true, maxHp = health * 0.08f, despawnOnDes = false, destOnDes = true, disableOnly = true,
        };
        // The arm turns about the middle of the dial and the robot sits at its end, so turning the
        // arm is enough to carry it along the rim.
        var arm = new SceneObject("Arm")
        {
            new SceneObject("Robot", Layers.Enemy, at: new(0, Rim), tag: "Ebull")
            {
                robot, new CircleCollider(0.34f), new SpriteRenderer("bosses/dial-mechanic") { Order = 16 },
                new SceneObject("Sparks", at: new(0, -0.2f), active: false)
                {
                    new Particles("engine/spark")
                    {
                        Rate = 40, From = Emitter.Circle(0.06f), Lifetime = (0.15f, 0.4f), Speed = (1, 3), Gravity = new(0, -4), Size = (0.07f, 0.14f),
                        Colors = new Gradient(Color.White, Color.Hex("#FF8AC0")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 17,
                    },
                },
            },
        };
        // The rate is 0.6 percent of the boss's health a second. A hand holds 13 percent, so
        // mending one from nothing would take about 22 seconds.
        var mechanic = new WKUFOBot { disc = boss.bossDisc, boss = boss, enemy = robot, container = arm.Transform, repairHpPerSec = health * 0.006f };
        // Look is the state between jobs: it hides the sparks and leaves for Mend or Rest as soon
        // as Working or SelfRepair is on. Both loop every half second and call their repair once
        // in each loop, until their flag goes off and they fall back to Look.
        mechanic.anim = new()
        {
            new Clip("Intro", 0.8f).Scale("Arm/Robot", (0, 0), (0.5f, 1.2f), (0.8f, 1)).At(0.7f, static (WKUFOBot bot) => bot.OnDoneIntro()).Next("Look"),
            new Clip("Look", 0.4f, loop: true).Show(Sparks, (0, false)).To("Mend", If.On("Working")).To("Rest", If.On("SelfRepair")),
            new Clip("Mend", 0.5f, loop: true).Show(Sparks, (0, true)).At(0.3f, static (WKUFOBot bot) => bot.OnRepair()).To("Look", If.Off("Working")),
            new Clip("Rest", 0.5f, loop: true).Show(Sparks, (0, true)).At(0.3f, static (WKUFOBot bot) => bot.OnSelfRepair()).To("Look", If.Off("SelfRepair")),
        };
        // The name has to match the one that the entry clips in Wind switch on and off.
        return new("Mechanic", active: false) { mechanic, mechanic.anim, arm };
    }
}
