namespace Torvane;

/// <summary>
/// The boss of level 200, the last one: a hole that wears the limbs of those who fell before it. One after the other it loses wings, claws and
/// hands, in whose grip the player's own ship turns against him. Then it dies; and time runs backwards, all that was torn off flies home, and only
/// now the last star lies bare; but the nine that he has freed remember him. On Crazy time runs back twice.
/// </summary>
static class Unmaker
{
    const int Hands = 2, Star = 3;

    static readonly Color violet = Color.Hex("#FF8AE8");

    /// <summary>What shines round its hole in each phase; in the last one it is the light of the stars.</summary>
    static readonly Color[] glows =
    [
        Color.Hex("#5A2AC8").Fade(0.85f), Color.Hex("#C82A3A").Fade(0.75f), Color.Hex("#C82AA8").Fade(0.75f), Color.Hex("#FFC870").Fade(0.6f),
    ];

    [Boss(200)]
    static BossDesign Design(int difficulty) => new("Unmaker")
    {
        Light = "#FF8AE8",
        Speaks = (0, "unmaker-hole"),
        Size = new(3.6f, 2.8f),
        Way = [new(0, 3.1f), new(-0.5f, 3.3f), new(0.5f, 3.3f), new(0, 2.8f)],
        Pace = 1.2f,
        Parts =
        [
            new("Ring", "unmaker-ring", 0, 0, 0) { Spins = 16 },
            new("Wing", "moth-wing", 0.6f, 0.4f, 3)
            {
                Twice = true, Size = 0.92f, Area = new(1.1f, 0.62f, 1.75f, 1.05f, 24), Phase = 0, Share = 0.06f, Muzzle = new(1.12f, 0.66f), Sway = (4, 1.7f),
            },
            new("Hind", "ghost-wing", 0.7f, -0.1f, 2)
            {
                Twice = true, Turn = -34, Size = 0.95f, Area = new(0.85f, 0.2f, 1.4f, 0.9f, 12),
                Phase = 0, Share = 0.06f, Muzzle = new(0.8f, 0.2f), Sway = (6, 1.3f),
            },
            new("Claw", "crab-claw", 1.75f, -0.1f, 6)
            {
                Twice = true, Area = new(-0.06f, -0.6f, 0.95f, 1.5f), Phase = 1, Share = 0.055f, Muzzle = new(-0.04f, -0.32f), Sway = (4, 2.1f),
            },
            new("Scythe", "reaver-scythe", 0.3f, -0.45f, 12)
            {
                Twice = true, Size = 0.8f, Area = new(0.76f, -0.3f, 0.6f, 1.6f, -8), Phase = 1, Share = 0.055f, Muzzle = new(0.56f, -1), Sway = (4, 2.6f),
            },
            new("Hole", "unmaker-hole", 0, 0, 9) { Muzzle = new(0, 0), Beat = (0.02f, 2.2f) },
            new("Hand", "regent-hand", 2.2f, -0.1f, 15)
            {
                Twice = true, Area = new(0, -0.35f, 1, 1.2f), Phase = Hands, Share = 0.055f, Muzzle = new(0, -0.28f), Sway = (5, 2.4f),
            },
            new("Spike", "needle-hand", 1.05f, -0.75f, 13)
            {
                Twice = true, Size = 0.85f, Area = new(0, -0.35f, 0.7f, 0.95f), Phase = Hands, Share = 0.055f, Muzzle = new(0, -1.4f), Sway = (5, 2),
            },
            new("Star", "unmaker-star", 0, 0, 11) { Area = new(0, 0, 0.55f), Phase = Star, Share = 0.32f, Muzzle = new(0, 0), Beat = (0.08f, 1.1f) },
            new("Lid", "unmaker-lid", 0, 0, 18) { Twice = true, BurstsAt = Star },
        ],
        Phases =
        [
            [BossAttacks.Dust("Wing"), Gale, BossAttacks.Tide("Hind"), BossAttacks.Corkscrew("Hole")],
            [
                BossAttacks.Needles("Scythe", 4), Pincers(-6.9f).Then(Pincers(-5)), BossAttacks.Burst("Hole"), BossAttacks.Crash("Hole"),
                BossAttacks.Boulders("Hole"),
            ],
            [BossAttacks.Aim("Hand"), BossAttacks.Splinters("Spike") with { Times = 1, InTurn = true, Between = 1.4f }, BossAttacks.Verdict("Hole")],
            [
                Ebb(difficulty), BossAttacks.Tide("Wing").Then(BossAttacks.Ring("Star")), BossAttacks.Needles("Scythe", 4).Then(BossAttacks.Burst("Star")),
                BossAttacks.Aim("Hand").Then(BossAttacks.Whirl("Star")), BossAttacks.Petals("Star"),
            ],
        ],
        Finish = (boss, body) =>
        {
            foreach (var limb in boss.phase0Objs.Concat(boss.phase1Objs).Concat(boss.phase2Objs))
                limb.Host.Add(new StolenLimb { part = limb, look = limb.Transform.Find("Look").Host });
            foreach (var later in boss.childModules.Where(static part => part.myPhase > 0))
                later.hitBox.On = false;
            var rewinding = new Rewinding
            {
                boss = boss, helpers = new() { target = boss.phase3Objs[0] }, left = difficulty == 3 ? 2 : 1,
                pieces = [.. new[] { "Ring", "Hole", "Star", "LidR", "LidL" }.Select(name => body.Transform.Find(name + "/Look"))],
            };
            body.Add(new SceneObject("Rewinding") { rewinding, rewinding.group, rewinding.helpers });
            boss.phase3Objs[0].invokeOnDes = rewinding.Free;
            var clips = body.Get<Animator>();
            for (var phase = 1; phase <= Hands; phase++)
            {
                var limbs = boss.childModules.Where(part => part.myPhase == phase).Select(static part => part.Get<StolenLimb>()).ToArray();
                foreach (var limb in limbs)
                    limb.look.SetActive(false);
                clips.Clips.Find(clip => clip.Name == $"P{phase}_In").At(0.5f, (WKAnimEvent _) => Array.ForEach(limbs, static limb => limb.Wear()));
            }
            clips.Clips.Find(static clip => clip.Name == $"P{Hands}_In").At(0.5f, (WKAnimEvent hub) => ShadowShip.Learn(hub.owner, all: difficulty > 1));
            for (var phase = Hands; phase <= Star; phase++)
                clips.Add(ShadowShip.Conjure(phase));
            // It dies here, or so it seems.
            clips.Clips.RemoveAll(static clip => clip.Name == $"P{Star}_In");
            clips.Add(Rewinding.Death());
            var glow = new SpriteRenderer("engine/glow")
            {
                Size = new(14), Color = glows[0], Look = BossKit.Light, SortingLayer = QorBackground.Behind, Order = 60,
            };
            body.Add(new SceneObject("Sky") { glow });
            for (var phase = 1; phase <= Star; phase++)
            {
                var light = glows[phase];
                clips.Clips.Find(clip => clip.Name == (phase == Star ? "P3_S0" : $"P{phase}_In")).At(0.1f, (WKAnimEvent _) => glow.ColorTo(light, 1.2f));
            }
        },
    };

    /// <summary>A storm that its wings beat up carries the ship along, first to one side and then to the other.</summary>
    static BossAttack Gale => BossAttacks.Weave("Hole") with
    {
        Gesture = static (posture, _, start, shot) =>
        {
            Gestures.Beat(posture, "Wing", start, shot);
            Gestures.Beat(posture, "Hind", start, shot);
            Gestures.Sway(posture, "", start, shot);
        },
        Warning = 1.3f,
        Lasts = 4,
        Arm = static () => new("Wind") { new Wind() },
    };

    /// <summary>Its claws fly to both edges, and snap together over the whole width of the field, at a height that a line shows.</summary>
    static BossAttack Pincers(float height) => new("Hole", null)
    {
        Gesture = (posture, _, start, shot) =>
        {
            const float Out = 2.85f, In = 0.3f;
            posture.Turn("Claw", (start, 0), (shot - 0.6f, -90), (shot + 0.8f, -90), (shot + 1.6f, 0));
            posture.Move("Claw", (start, 0, 0), (start + 0.4f, Out * 0.8f, 0), (shot - 0.6f, Out, height), (shot - 0.14f, Out + 0.3f, height),
                (shot, In, height), (shot + 0.3f, In, height), (shot + 0.8f, Out, height), (shot + 1.6f, 0, 0));
        },
        Warning = 1.7f, Lasts = 1.7f, Rest = 0.4f, PlayedBy = ["Claw"],
        Arm = () => new("Jaws") { new JawLine { height = height } },
        Act = static hub =>
        {
            SoundManager.instance.PlaySoundFx("Hit Metal");
            hub.OnMiniShakeScreen(0.2f);
        },
    };

    /// <summary>A ring goes out as far as the edge of the field, stands still, and goes home the way it came.</summary>
    static BossAttack Ebb(int difficulty) => new("Star", () =>
    {
        const float Speed = 5.2f, Slowing = 1.65f;
        // What flies faster must turn as far away.
        var pace = difficulty switch { 1 => 1, 2 => 1.15f, _ => 1.3f };
        return new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 14, useRandomAngle = true, _BulletSpeed = Speed, _AccelerationSpeed = -Slowing * pace * pace,
            _AutoReleaseTime = 2 * Speed / Slowing / pace - 0.4f, autoReleaseByScaleDur = 0.3f, shotAudioClip = "Enemy Shot 3",
        };
    })
    { Gesture = Gestures.Swell, Times = 2, Between = 1.3f, Lasts = 3.4f, Rest = 1 };

    sealed class Wind : Component
    {
        const float Speed = 1.5f, Turns = 2.9f, Edge = 3.2f;

        readonly Particles streaks = new("engine/spark")
        {
            Rate = 60, From = Emitter.Box(11, 3), Lifetime = (0.5f, 0.8f), Speed = (8, 12), Size = (0.05f, 0.09f), Stretch = 0.09f, FaceWay = true,
            Colors = new Gradient(violet, Color.White).Fade((0, 0), (0.3f, 0.5f), (1, 0)), Look = BossKit.Light, Order = 30,
        };

        float passed;
        int side = 1;

        protected override void OnWake() => Host.Add(new SceneObject("Streaks") { streaks });

        protected override void OnEnabled()
        {
            passed = 0;
            side = Rand.Value > 0.5f ? 1 : -1;
            SoundManager.instance.PlaySoundFx("Warp In", 0.7f);
        }

        protected override void OnFrame()
        {
            passed += Time.Delta;
            var way = passed < Turns ? side : -side;
            (streaks.Transform.Position, streaks.Transform.Rotation) = (new(-3 * way, -1.5f), -90 * way);
            if (PlayerController.Instance is not { } ship)
                return;
            var at = ship.Transform.Position;
            // It rises and falls, so that a hand can feel it and hold against it.
            var strength = MathF.Abs(MathF.Sin(passed / Turns * MathF.PI));
            ship.Transform.Position = at with { X = Math.Clamp(at.X + way * Speed * strength * Time.Delta, Math.Min(-Edge, at.X), Math.Max(Edge, at.X)) };
        }
    }

    /// <summary>Where the claws that are left will close.</summary>
    sealed class JawLine : Component
    {
        const float Reach = 3.6f, Beyond = -0.1f;

        public float height;

        readonly SceneObject[] lines = [Warnings.Line(Reach, violet), Warnings.Line(Reach, violet)];

        protected override void OnWake()
        {
            foreach (var line in lines)
                Host.Add(line);
        }

        protected override void OnEnabled()
        {
            var claws = InParents<WKBossController>().phase1Objs;
            for (var i = 0; i < lines.Length; i++)
            {
                var side = i == 0 ? 1 : -1;
                lines[i].SetActive(Array.Exists(claws, claw => claw.Host.Name == (side > 0 ? "ClawR" : "ClawL") && !claw.isDead));
                lines[i].Transform.LocalPosition = new(side * Reach / 2, height + Beyond);
                lines[i].Transform.LocalRotation = 90;
            }
        }
    }
}
