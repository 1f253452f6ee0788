/*
 * Builds the gazers and the stars they call down. A gazer is a plain EnemyTemplates body with a
 * caller from Calling under its wrapper, and a Habit that triggers CallIn at intervals. The caller
 * spawns one of the three star templates, which all come from Star and differ in drift and in what
 * they do to shields. Calling is public so that others can use the same attack with more stars.
 */
namespace Torvane;

/// <summary>An enemy that looks up and calls stars, and the stars.</summary>
static class GazerTemplates
{
    /// <summary>
    /// The radius of a star's reach, in world units. The effect, the disc, the rim, the calm sparks
    /// and the speed of the pull all derive from it, so that what is drawn and what is in force
    /// stay the same size.
    /// </summary>
    const float Silence = 1.25f;
    /// <summary>
    /// Drawing orders: the reach lies far below at -9 with its sparks just over it, while the heart
    /// is at 32 with flare and fangs one step behind.
    /// </summary>
    const int Beneath = -9, Order = 32;

    static readonly Color violet = Color.Hex("#B46AFF"), hot = Color.Hex("#FF6AC0");

    [Template("Pools/EnemyGazer")]
    static SceneObject Gazer() => Build("EnemyGazer", "Pools/FallingStar");

    /// <summary>Near its stars no shield holds, either.</summary>
    [Template("Pools/EnemyOracle")]
    static SceneObject Oracle() => Build("EnemyOracle", "Pools/BareStar");

    static SceneObject Build(string name, string star) => EnemyTemplates.Build(name, "gazer", setUp: enemy =>
    {
        var call = Calling(stars: 1);
        // This replaces the star that Calling has chosen, so its drifts argument has no effect for
        // gazers.
        call.prefabOrb = Content.Load(star);
        call.Host.Add(new Habit { enemy = enemy, act = call.CallIn, every = 5.5f });
        enemy.wrapper.Host.Add(call.Host);
    });

    /// <summary>For enemies and bosses: the stars come down where the ship flies.</summary>
    public static WKAttack_FallingStar Calling(int stars, bool drifts = true)
    {
        // The grid covers X from -3.3 to 3.3 and Y from -5.4 to 0.6 about its centre. The warning
        // is three rings, 0.3 s apart, each shrinking from 2.4 to 0.24 within 0.5 s, so the last
        // one closes 1.1 s after the start.
        var call = new WKAttack_FallingStar
        {
            numCallIn = stars, callInGap = [0.35f, 0.5f], prefabOrb = Content.Load(drifts ? "Pools/FallingStar" : "Pools/StillStar"),
            grid = new() { numCols = 5, numRows = 5, gridWidth = 6.6f, gridHeight = 6, gridCenter = new(0, -2.4f) },
            fxWarn = new("engine/ring")
            {
                PlayOnEnable = false, Loop = false, Bursts = [new(0, 1), new(0.3f, 1), new(0.6f, 1)], From = Emitter.Circle(),
                Lifetime = 0.5f, Speed = 0, Size = 2.4f, Sizes = new() { { 0, 1 }, { 1, 0.1f } }, Look = BossKit.Light, Order = Order,
                Colors = new Gradient(violet, Color.White).Fade((0, 0), (0.5f, 0.9f), (1, 0.5f)),
            },
        };
        call.onSpawn = static () => SoundManager.instance.PlaySoundFx("Warp In", 0.5f);
        // The new object is not lost, though the result is dropped: adding the components gives
        // the caller its Host, and through call.Host users put the whole tree in place.
        _ = new SceneObject("Call") { call, call.grid, new SceneObject("Warning") { call.fxWarn } };
        return call;
    }

    [Template("Pools/FallingStar")]
    static SceneObject Drifting() => Star(0.35f);

    [Template("Pools/StillStar")]
    static SceneObject Still() => Star(0);

    [Template("Pools/BareStar")]
    static SceneObject Bare()
    {
        var star = Star(0.35f);
        // Star has to keep a component that Get finds as WKEMPTrap, or this variant cannot be
        // built.
        star.Get<WKEMPTrap>().canDisruptShield = true;
        // The fangs turn against the heart, -60 to its 40, and mark by sight the star that breaks
        // shields.
        star.Add(new SceneObject("Fangs") { new SpriteRenderer("enemy-bullets/disrupt") { Size = new(1.5f), Order = Order - 1 }, new WKSpin { speed = -60 } });
        return star;
    }

    /// <summary>Only its heart kills, and not before it has opened. All round it no gun fires.</summary>
    static SceneObject Star(float speed)
    {
        // Open and End time the whole life. The heart stays small until 0.8 s, springs to 1.2 at
        // 0.9 s and settles at 1, and in that same moment Core, the only collider here, comes on.
        // Core goes off at 7.1 s, so the last 0.4 s of shrinking no longer kill. End is also the
        // time given to EffectRelease, so the clip and the release must change together.
        const float Open = 0.9f, End = 7.5f;
        // The speed is the reach divided by the lifetime, 1.25 / 0.35 or about 3.57, so a spark
        // travels just the length of the reach before it dies. A new lifetime must go into both
        // places.
        var pull = new Particles("engine/spark")
        {
            PlayOnEnable = false, Rate = 40, From = Emitter.Cone(6), Lifetime = 0.35f, Speed = Silence / 0.35f, Size = (0.12f, 0.22f),
            Stretch = 0.05f, FaceWay = true, Look = BossKit.Light, Order = Order, Colors = new Gradient(Color.White, hot).Fade((0, 1), (1, 0.3f)),
        };
        var splash = new Particles("engine/spark")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(0, 14)], From = Emitter.Circle(0.1f),
            Lifetime = (0.2f, 0.45f), Speed = (2, 5), Drag = 3, Size = (0.12f, 0.24f), Stretch = 0.06f, FaceWay = true,
            Look = BossKit.Light, Order = Order, Colors = new Gradient(Color.White, violet).Fade((0, 1), (1, 0)),
        };
        var tether = new SceneObject("Tether") { pull };
        // The sparks start within nine tenths of the reach, 1.125, and so stay inside the rim.
        // With InWorld off they move along with a drifting star.
        var calm = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 5, From = Emitter.Circle(Silence * 0.9f), Lifetime = 0.8f, Speed = 0, Size = (0.12f, 0.24f),
            InWorld = false, Look = BossKit.Light, Order = Beneath + 1, Colors = new Gradient(violet, violet).Fade((0, 0), (0.5f, 0.8f), (1, 0)),
        };
        var flare = new Particles("engine/flare")
        {
            Rate = 6, From = Emitter.Circle(), Lifetime = 0.5f, Speed = 0, Size = 1.5f, Angle = (0, 90),
            Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.5f, 0.8f), (1, 0)), InWorld = false, Look = BossKit.Light, Order = Order - 1,
        };
        return new("FallingStar")
        {
            new WKAttack_FallingStar_Projectile
            {
                // Pull, calm and splash do not play on enable; the projectile holds them and
                // decides when they run. The tether object is handed over as well, for it carries
                // the pull.
                radius = Silence, duration = 0.25f, moveSpeed = new(0, speed), landingSound = new() { clips = ["Thunder Strike"], volume = 0.4f },
                fxLanding = splash, psTether = pull, psNoTether = calm, psFlare = flare, tetherContainer = tether.Transform,
            },
            new EffectRelease { time = End }, new LeftBehind(),
            tether,
            new SceneObject("Calm") { calm }, new SceneObject("Splash") { splash }, new SceneObject("Flare") { flare },
            new SceneObject("Reach")
            {
                new SpriteRenderer("engine/disc") { Size = new(Silence * 2), Color = violet.Fade(0.16f), Order = Beneath },
                new SceneObject("Rim") { new SpriteRenderer("engine/ring") { Size = new(Silence * 2.1f), Color = violet.Fade(0.7f), Order = Beneath } },
            },
            new SceneObject("Heart") { new SpriteRenderer("effects/star") { Order = Order }, new WKSpin { speed = 40 } },
            new SceneObject("Core", Layers.EnemyBullet, tag: "Ebull", active: false) { new CircleCollider(0.2f) },
            new Animator
            {
                new Clip("Live", End)
                    .Scale("Reach", (0, 0), (Open, 1), (End - 0.4f, 1), (End, 0))
                    .Scale("Heart", (0, 0), (0.15f, 0.3f), (Open - 0.1f, 0.4f), (Open, 1.2f), (Open + 0.2f, 1), (End - 0.4f, 1), (End, 0))
                    .Show("Core", (0, false), (Open, true), (End - 0.4f, false)),
            },
        };
    }
}
