namespace Torvane;

/// <summary>
/// The boss of level 192: a moon before a sun. It brings the night, in which only its beads and its shots are seen; then a ring of light breaks out
/// behind it, for as long as an eclipse lasts, and burns all that does not hide in the shadow of the moon; and without the moon the sun is bare, and
/// stands high at noon in the middle of the field. On Crazy the night is darker.
/// </summary>
static class LastEclipse
{
    const int Beads = 4;
    const float Rim = 1.34f, Totality = 45;

    [Boss(192)]
    static BossDesign Design(int difficulty) => new("LastEclipse")
    {
        Light = "#FFE0A0",
        Size = new(3, 3),
        Parts =
        [
            new("Corona", "eclipse-corona", 0, 0, 0) { Spins = 9, Beat = (0.05f, 1.9f) },
            new("Sun", "eclipse-sun", 0, 0, 4) { Area = new(0, 0, 0.95f), Phase = 2, Share = 0.42f, Muzzle = new(0, 0), Beat = (0.03f, 1.3f) },
            new("Moon", "eclipse-moon", 0, 0, 8) { Area = new(0, 0, 1), Phase = 1, Share = 0.34f, Muzzle = new(0, 0), Sway = (2, 3.4f), More = Eyes },
            new("Orbit", null, 0, 0, 0) { Spins = -26 },
            .. Enumerable.Range(0, Beads)
            .Select(static i => new BossPart($"Bead{i + 1}", "eclipse-bead", Rim * MathF.Sin(i * MathF.Tau / Beads), Rim * MathF.Cos(i * MathF.Tau / Beads), 12)
            {
                On = "Orbit", Area = new(0, 0, 0.38f), Phase = 0, Share = 0.06f, Muzzle = new(0, 0), Beat = (0.15f, 0.9f), More = static () => Lamp(1.5f),
            }),
        ],
        Phases =
        [
            [BossAttacks.Aim("Moon").Again(3, 1.1f), Crescent(1), BossAttacks.Thread("Moon"), Crescent(-1)],
            [BossAttacks.Ring("Moon"), Glare, BossAttacks.Corkscrew("Moon"), Glare.Then(BossAttacks.Splinters("Moon") with { Times = 1 })],
            [BossAttacks.Burst("Sun", 16), BossAttacks.Whirl("Sun", 4), Noon, BossAttacks.Crash("Sun")],
        ],
        Finish = (boss, body) =>
        {
            foreach (var later in boss.phase1Objs.Concat(boss.phase2Objs))
                later.hitBox.On = false;
            PhaseClock.Set(boss, Totality);
            var gloom = new SceneObject("Gloom", active: false) { new Gloom { depth = difficulty == 3 ? Night.Deep : 1 } };
            body.Add(gloom);
            var clips = body.Get<Animator>().Clips;
            clips.Find(static clip => clip.Name == "P0_In").At(1.2f, (WKAnimEvent _) => gloom.SetActive(true));
            var shadow = new SceneObject("Shadow", active: false) { new Shadow() };
            boss.Transform.Parent.Host.Add(shadow);
            boss.phase1Objs[0].deactivateOnDes = [gloom, shadow];
            // Each of its guns lights the field for a moment.
            foreach (var shot in body.AllInChildren<QorBaseShot>(inactive: true))
                shot.onPreShot += static _ => Night.Flash();
        },
    };

    /// <summary>A row bent like a young moon, or like an old one.</summary>
    static BossAttack Crescent(int bend) => BossAttacks.Rank("Moon", 1, shape: along => 0.9f * bend * (along * along - 0.5f));

    static BossAttack Glare => BossAttacks.Do("Moon", static hub => hub.owner.Transform.Parent.Find("Shadow").Host.SetActive(true)) with
    { Gesture = Gestures.Swell, Warning = 0.7f, Lasts = Shadow.Warning + Shadow.Burning, Rest = 0.6f };

    /// <summary>It darts to a marked place in the middle of the field, and shines on all sides from there.</summary>
    static BossAttack Noon
    {
        get
        {
            const float Sign = 1.2f, Arrives = 0.7f;
            var rise = BossAttacks.Do("Sun", static hub =>
            {
                PoolUtils.Despawn(PoolUtils.Spawn("GroundMark", default), Sign + Arrives);
                hub.owner.wkBossMove.After(Sign, () => Rise(hub.owner.wkBossMove));
            });
            return (rise with { Gesture = Gestures.Swell, Warning = 0.6f, Lasts = Sign + Arrives, Rest = 0 })
                .Then(BossAttacks.Petals("Sun") with { Warning = 0.8f, Shot = Shine });
        }
    }

    /// <summary>From so near they come more slowly.</summary>
    static QorBaseShot Shine()
    {
        var shot = BossAttacks.Petals("Sun").Shot();
        shot._BulletSpeed = 1.8f;
        return shot;
    }

    static void Rise(WKBossMove mover)
    {
        const float Shines = 5;
        mover.FastZero();
        mover.After(Shines, () =>
        {
            mover.SetMoveSpeedMult(1);
            mover.ReturnToStart(0);
        });
    }

    static SceneObject Lamp(float size) => new("Lamp")
    {
        new SpriteRenderer("engine/glow") { Size = new(size), Color = Color.Hex("#FFD890").Fade(0.8f), Look = BossKit.Light, Order = Night.Order + 1 },
    };

    static SceneObject Eyes()
    {
        var eyes = new SceneObject("Eyes");
        foreach (var x in new[] { -0.24f, 0.24f })
        {
            var lamp = Lamp(0.6f);
            lamp.Transform.LocalPosition = new(x, -0.05f);
            eyes.Add(lamp);
        }
        return eyes;
    }

    /// <summary>It is night while this is shown.</summary>
    sealed class Gloom : Component
    {
        public int depth;

        protected override void OnEnabled() => Night.Call(depth);

        protected override void OnDisabled() => Night.Call(-depth);
    }

    /// <summary>The light falls past the moon on both sides. What lies between wanders off, slowly enough to stay in it.</summary>
    sealed class Shadow : Component
    {
        public const float Warning = 1.9f, Burning = 3;
        const float Width = 1.9f, Beside = 8, Farthest = 1.8f, Speed = 0.55f;

        float left, to;

        protected override void OnWake()
        {
            foreach (var side in new[] { -1, 1 })
            {
                var strip = BurningStrip.Make(Beside, Warning, Burning, Color.Hex("#FFC860"));
                strip.Transform.LocalPosition = new(side * (Width + Beside) / 2, 0);
                Host.Add(strip);
            }
        }

        protected override void OnEnabled()
        {
            left = Warning + Burning + 0.4f;
            Transform.Position = new(Rand.Range(-Farthest, Farthest), 0);
            to = Transform.Position.X > 0 ? -1 : 1;
            foreach (var strip in Transform)
                strip.Host.SetActive(true);
        }

        protected override void OnDisabled()
        {
            foreach (var strip in Transform)
                strip.Host.SetActive(false);
        }

        protected override void OnFrame()
        {
            left -= Time.Delta;
            if (left < Burning)
                Transform.Position += new Vector2(to * Speed * Time.Delta, 0);
            if (left <= 0)
                Host.SetActive(false);
        }
    }
}
