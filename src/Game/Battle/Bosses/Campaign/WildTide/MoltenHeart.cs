/*
 * Builds a boss in two stages: crusts on a spinning ring, then the heart beneath them. Both the
 * breaking of a crust and the attack Spit spawn the pooled SlagFire, a column that warns, burns
 * and goes by a single animation clip. Finish also sets up two pairs of vents, slow and fast, and
 * hands them to ctrl_gun together with the boss. Beat gives one interval to the heart, the sway of
 * the vents and the fast guns, so a change there moves all of them.
 */
namespace Torvane;

/// <summary>
/// The boss of level 132: a heart in slag. Each crust leaves a column of fire where it breaks, so one
/// chooses where; from half its health on the heart is bare: two rings leave it with each beat, it spits
/// fire into the lanes, and its vents fire at the double. On Crazy each beat comes sooner than the last one.
/// </summary>
static class MoltenHeart
{
    /// <summary>
    /// Each crust takes 0.5 / 5 = 0.1 of the health, so that with the heart's 0.5 the shares add up
    /// to one for any number of crusts.
    /// </summary>
    const int Crusts = 5;
    /// <summary>
    /// The radius of the circle of crusts. They start at the top and go round clockwise, 72 degrees
    /// apart: the second sits at about (1.54, 0.50) and is turned by -72.
    /// </summary>
    const float Reach = 1.62f;

    static readonly Color fire = Color.Hex("#FF7A2A");

    [Boss(132)]
    static BossDesign Design(int difficulty) => new("MoltenHeart")
    {
        Light = "#FFB04A",
        Size = new(2.6f, 2.8f),
        Way = [new(0, 3.1f), new(-0.7f, 3.3f), new(0.7f, 3.3f), new(0, 2.9f)],
        Parts =
        [
            new("Vent", "molten-vent", 0.62f, 0.42f, 2) { Twice = true, Muzzle = new(0.66f, -0.78f), Sway = (3, Beat(difficulty)) },
            new("Heart", "molten-heart", 0, 0, 5) { Area = new(0, 0, 0.85f), Phase = 1, Share = 0.5f, Muzzle = new(0, 0), Beat = (0.07f, Beat(difficulty)) },
            new("Ring", null, 0, 0, 0) { Spins = 26 },
            .. Enumerable.Range(0, Crusts)
            .Select(static i => new BossPart($"Slag{i + 1}", "molten-slag",
            Reach * MathF.Sin(i * MathF.Tau / Crusts), Reach * MathF.Cos(i * MathF.Tau / Crusts), 9)
            {
                On = "Ring", Turn = -i * 360f / Crusts, Area = new(0, 0, 0.5f), Phase = 0, Share = 0.5f / Crusts, Muzzle = new(0, 0),
            }),
        ],
        Phases =
        [
            [BossAttacks.Boulders("Heart"), BossAttacks.Eruptions("Heart", times: Math.Min(difficulty, 2)), BossAttacks.Gate("Heart")],
            [Throb(difficulty), BossAttacks.Ring("Heart"), Spit, BossAttacks.Crash("Heart")],
        ],
        Finish = (boss, body) =>
        {
            // The ring spins, so the place is read when the crust breaks and not here. A crust
            // that breaks at x = 3.6 leaves its fire at 3, within the field.
            foreach (var crust in boss.phase0Objs)
                crust.invokeOnDes += () => PoolUtils.Spawn("SlagFire", new(Math.Clamp(crust.Transform.Position.X, -3, 3), 0));
            // It smokes for as long as one of its crusts holds.
            var smoke = new SceneObject("Smoke")
            {
                new Particles("engine/smoke")
                {
                    Rate = 16, From = Emitter.Circle(0.9f), Lifetime = (0.9f, 1.5f), Speed = 0.3f, Gravity = new(0, 1.2f), Size = (0.6f, 1.1f),
                    Angle = (0, 360), Spin = (-60, 60), Colors = new Gradient(fire, Color.Hex("#2A1418")).Fade((0, 0), (0.2f, 0.5f), (1, 0)), Order = 4,
                },
            };
            body.Add(smoke);
            boss.psLife = [smoke.Get<Particles>()];
            SceneObject[] vents = [.. boss.phase0Objs.Select(static crust => crust.weapon)];
            // Every vent gets the whole group, since any of them may be the last one left.
            foreach (var vent in vents)
                vent.Add(new WKAttachExistanceGroup { target = smoke, group = [.. vents] });
            // Vents is lazy and builds new guns each time it is enumerated, so each set is spread
            // into its list just once.
            var guns = new ctrl_gun { currentBoss = boss, Gun100 = [.. Vents(3.4f, false)], Gun50 = [.. Vents(Beat(difficulty), true)] };
            var arsenal = new SceneObject("Arsenal") { guns, guns.Gun100, guns.Gun50 };
            body.Add(arsenal);
            // One list serves both cases: the guns fall silent when the boss is stunned and when
            // its heart is destroyed.
            boss.deactivateOnStunned = boss.phase1Objs[0].deactivateOnDes = [arsenal];
        },
    };

    /// <summary>Two rings, close behind each other, as a heart beats.</summary>
    static BossAttack Throb(int difficulty) => BossAttacks.Burst("Heart", 11) with
    {
        Warning = 0.9f,
        Between = 0.45f,
        Rest = 1.5f,
        Act = hub =>
        {
            hub.OnMiniShakeScreen(0.1f);
            if (difficulty == 3)
                hub.OnIncreaseAnimSpeed(1.01f);
        },
    };

    /// <summary>Columns of fire where the ship is, and on both sides of that.</summary>
    static BossAttack Spit => BossAttacks.Do("Heart", static _ =>
    {
        const float Apart = 2.4f, Edge = 3.1f;
        // Without a ship there is nothing to aim at, and the attack passes without fire.
        if (PlayerController.Instance is not { } ship)
            return;
        // Two lanes on either side are tried, so that a ship near one edge still has fire across
        // the field. With the ship at 0, the lanes at -2.4, 0 and 2.4 pass; with the ship at 2,
        // those at -2.8, -0.4 and 2 do.
        for (var lane = -2; lane <= 2; lane++)
            if (ship.Transform.Position.X + lane * Apart is > -Edge and < Edge and var x)
                PoolUtils.Spawn("SlagFire", new(x, 0));
    }) with
    { Gesture = Gestures.Swell, Warning = 0.7f, Lasts = 3, Rest = 1.6f };

    /// <summary>Seconds from one beat to the next.</summary>
    static float Beat(int difficulty) => difficulty == 3 ? 0.9f : 1.4f;

    static IEnumerable<SceneObject> Vents(float every, bool isFast)
    {
        foreach (var side in new[] { 1, -1 })
        {
            QorBaseShot shot = isFast
                ? new QorNwayShot
                {
                    _BulletPrefab = EnemyBulls.Needle, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 26, _BulletSpeed = 3.8f, shotAudioClip = "Enemy Shot 1",
                }
                : new QorLinearShot { _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 1, _Angle = 180, _BulletSpeed = 1.8f, shotAudioClip = "Enemy Shot 3" };
            var gun = BossKit.Gun(isFast ? "Fast" : "Slow", shot, new(1.28f * side, -0.36f));
            // The two sides start half an interval apart and so take turns: at 3.4 seconds the
            // right one waits 3.85 and the left one 2.15.
            gun.Add(new QorShotCtrl { _StartOnEnable = true, _StartOnEnableDelay = 3 + side * every / 4, _ShotList = [new(shot, every)] });
            // Both sets start switched off, and the delay counts from the moment a gun is enabled.
            gun.SetActive(false);
            yield return gun;
        }
    }

    /// <summary>Where a crust has broken.</summary>
    [Template("Pools/SlagFire")]
    static SceneObject SlagFire()
    {
        // Times in seconds from the spawn. The heat shows from 1.2 to 2; the fire appears at 1.8
        // with a tenth of its width and is full at 2. From 3.5 on it narrows, it is switched off
        // at 3.8, and at 3.9 the whole object is released. With a height of 14 about its middle it
        // covers y from -7 to 7, which is why it is spawned at y = 0.
        const float Height = 14, Width = 0.5f, Hot = 1.2f, Warning = 1.8f, Rising = 0.2f, End = 3.9f;
        var mark = Warnings.Line(Height, fire);
        mark.SetActive(true);
        // The heat is 0.9 wide, broader than the fire's collider of 0.5, and is given the 0.6
        // seconds that are left until the fire.
        var heat = Warnings.Heat(Height, Width * 1.8f, Warning - Hot, fire);
        var flame = new LineRenderer("engine/beam", 1.1f)
        {
            InWorld = false, TextureLength = 2, ScrollSpeed = 2, Color = fire, Look = BossKit.Light, Order = 15,
        };
        flame.Set(new(0, -Height / 2), new(0, Height / 2));
        return new("SlagFire")
        {
            new EffectRelease { time = End }, new LeftBehind(), mark, heat,
            new SceneObject("Fire", Layers.EnemyBullet, tag: "Ebull", active: false)
            {
                new BoxCollider(Width, Height), flame, new AudioSource { Clip = "Beam Start", PlayOnEnabled = true, Volume = 0.5f },
            },
            new Animator
            {
                new Clip("Burn", End).Show(heat.Name, (0, false), (Hot, true), (Warning + Rising, false))
                    .Show("Fire", (0, false), (Warning, true), (End - 0.1f, false))
                    .Stretch("Fire", (0, 0.1f, 1), (Warning, 0.1f, 1), (Warning + Rising, 1, 1), (End - 0.4f, 1, 1), (End, 0, 1)),
            },
        };
    }
}
