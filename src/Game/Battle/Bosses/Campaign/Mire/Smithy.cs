/*
 * Runs two attacks of a forge: Drop sends hammers down on chains, Rain spawns blades from a pool.
 * Of gathers the hammers with their modules, homes and warning columns into arrays that share one
 * index, and DropOne moves a single hammer through its trip by that index. Where a hammer is tells
 * whether it is free: away from its home it can't be dropped again. Each blade runs its own course
 * in Falling, without the Smithy.
 */
namespace Torvane;

/// <summary>What a boss does with its forge: hammers on chains that drop on the ship, and blades that rain from it.</summary>
sealed class Smithy : Component
{
    /// <summary>
    /// 0.7 + 0.45 + 0.3 + 0.5 + 0.9 = 2.85 seconds, the way home included, although DropOne itself
    /// ends when that begins.
    /// </summary>
    public const float Length = Swing + Hang + Fall + Lies + Return;
    const float Swing = 0.7f, Hang = 0.45f, Fall = 0.3f, Lies = 0.5f, Return = 0.9f;
    const float Above = 0.6f, Floor = -5, Edge = 2.9f;
    const int Lanes = 5;

    public int atOnce = 1;
    public Transform[] hammers;
    public WKBaseModule[] modules;
    public Vector2[] homes;
    public QorBaseShot sparks;
    public WKShotConfigurator strength;           // the last hammer strikes harder
    public SceneObject[] columns;                 // where each of them will fall

    /// <summary>
    /// Index of the hammer dropped last. It starts at 0, so the first to fall is number 1, the left
    /// one.
    /// </summary>
    int last;

    /// <summary>
    /// Needs "HammerR" and "HammerL" on the body, each with its module and at rest, because their
    /// positions now are kept as the homes.
    /// </summary>
    public static SceneObject Of(SceneObject body, WKBossController boss, int atOnce)
    {
        Transform[] hammers = [body.Transform.Find("HammerR"), body.Transform.Find("HammerL")];
        var sparks = new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletSpeed = 2, useRandomAngle = true, shotAudioClip = "Enemy Shot 3", shotAudioVolume = 0.7f,
        };
        var smithy = new Smithy
        {
            atOnce = atOnce, hammers = hammers, modules = Array.ConvertAll(hammers, static hammer => hammer.Host.Get<WKBaseModule>()),
            homes = Array.ConvertAll(hammers, static hammer => hammer.LocalPosition), sparks = sparks,
            strength = new() { settings = [new() { shot = sparks, bulletNum = 7 }, new() { shot = sparks, bulletNum = 11, bulletSpeed = 2.4f }] },
            columns = Array.ConvertAll(hammers, static _ => Warnings.Line(12, Color.Hex("#FF7A3A"), width: 1.6f)),
        };
        var made = new SceneObject("Smithy") { smithy, smithy.strength, new SceneObject("Sparks") { sparks } };
        // The chain starts nearer to the middle than the hammer hangs: for one at x = 1.8, at
        // 1.62. Chain and column go out with their hammer; the column hangs beside the boss so
        // that it doesn't move along with it.
        for (var i = 0; i < hammers.Length; i++)
        {
            var chain = new LineRenderer("bosses/anvil-chain", 0.3f) { InWorld = false, TextureLength = 0.45f, Order = 9 };
            chain.Set(new Vector2(smithy.homes[i].X * 0.9f, 0.45f), smithy.homes[i]);
            made.Add(new SceneObject("Chain") { chain, new WkLaserPointer { laserPointer = hammers[i], laserLine = chain } });
            boss.Transform.Parent.Host.Add(smithy.columns[i]);
            smithy.modules[i].deactivateOnDes = [chain.Host, smithy.columns[i]];
        }
        return made;
    }

    /// <summary>The next one that is left; all at once side by side.</summary>
    public void Drop()
    {
        if (PlayerController.Instance is not { } ship)
            return;
        // A second hammer falls 2 further towards the middle: a ship at 1 draws them to 1 and -1,
        // a ship at -2.5 to -2.5 and -0.5.
        for (var i = 0; i < atOnce; i++)
        {
            // With two hammers, one more step past a broken one always lands on the other. If that
            // is broken as well, the check below lets nothing fall.
            last = (last + 1) % hammers.Length;
            if (modules[last].isDead)
                last = (last + 1) % hammers.Length;
            // An exact comparison, so whatever moves a hammer must bring it back to precisely its
            // home, or it never drops again.
            if (!modules[last].isDead && hammers[last].LocalPosition == homes[last])
                Run(DropOne(last, Math.Clamp(ship.Transform.Position.X + i * (ship.Transform.Position.X > 0 ? -2 : 2), -Edge, Edge)));
        }
    }

    /// <summary>Over all lanes but two.</summary>
    public void Rain()
    {
        // Adding 1 to 4 and wrapping at 5 can't give the same lane again: free = 3 and a step of 4
        // make 7 % 5 = 2.
        int free = Rand.Range(0, Lanes), other = (free + Rand.Range(1, Lanes)) % Lanes;
        // Three blades fall, in lanes centred at -2.9, -1.45, 0, 1.45 and 2.9.
        for (var lane = 0; lane < Lanes; lane++)
            if (lane != free && lane != other)
                PoolUtils.Spawn("ForgedBlade", new((lane - (Lanes - 1) / 2f) * 1.45f, 1.4f));
    }

    /// <summary>
    /// Hammers caught on their way go straight home; otherwise Drop would pass them over from then
    /// on.
    /// </summary>
    protected override void OnDisabled()
    {
        for (var i = 0; i < hammers.Length; i++)
        {
            columns[i].SetActive(false);
            Tweens.Stop(hammers[i]);
            hammers[i].LocalPosition = homes[i];
        }
    }

    /// <summary>
    /// The lane is fixed at the start and marked for 1.45 seconds: 0.7 to swing over, 0.45 to hang,
    /// 0.3 to fall.
    /// </summary>
    IEnumerator<Wait> DropOne(int index, float x)
    {
        var hammer = hammers[index];
        columns[index].Transform.Position = new(x, 0);
        columns[index].SetActive(true);
        hammer.MoveTo(new(x, Above), Swing).With(Ease.InOutQuad);
        yield return Swing;
        yield return Hang;
        hammer.MoveTo(new(x, Floor), Fall).With(Ease.InQuad);
        yield return Fall;
        columns[index].SetActive(false);
        // A hammer broken on its way down lands without a shake, a sound or sparks.
        if (!modules[index].isDead)
        {
            modules[index].parentBossController.animEvent.OnMiniShakeScreen(0.4f);
            SoundManager.instance.PlaySoundFx("Hit Metal");
            // This hammer is whole, so a broken one can only be the other: then 11 faster pearls
            // fly instead of 7. The setting must be applied before the shot.
            strength.ApplyShotSetting(Array.Exists(modules, static module => module.isDead) ? 1 : 0);
            sparks.Transform.Position = hammer.Position;
            sparks.Shot();
        }
        yield return Lies;
        // Home is local to the body, so the hammer finds back even if the boss has moved since.
        hammer.LocalMoveTo(homes[index], Return).With(Ease.InOutQuad);
    }

    /// <summary>It shines for a moment above its lane, and falls.</summary>
    [Template("Pools/ForgedBlade")]
    static SceneObject Blade() => new("ForgedBlade", Layers.EnemyBullet, tag: "Ebull")
    {
        new BoxCollider(0.26f, 1.5f), new EBull { speed = 0.001f }, new Falling(),
        new SceneObject("Look", turn: 180)
        {
            new SpriteRenderer("bosses/anvil-blade") { Order = 34 },
            new SceneObject("Glow")
            {
                new SpriteRenderer("engine/glow") { Size = new(1.2f, 3), Color = Color.Hex("#FF7A2A").Fade(0.5f), Look = BossKit.Light, Order = 33 },
            },
        },
        new Animator { new Clip("Forged", 1).Scale("Look", (0, 0.1f), (0.35f, 1.1f), (0.5f, 0.9f), (1, 0.9f)) },
    };

    sealed class Falling : Component
    {
        const float Shines = 1, Falls = 0.8f, Bottom = -8.5f;

        /// <summary>
        /// Started on enabling, not on creation, so that a blade taken from the pool again falls
        /// again.
        /// </summary>
        protected override void OnEnabled() => Run(Fall());

        IEnumerator<Wait> Fall()
        {
            var mark = PoolUtils.Spawn("GroundMark", new(Transform.Position.X, -4.4f));
            // The mark goes after 1.4 seconds, halfway through the time of the fall; as the fall
            // speeds up, the blade has then covered only a quarter of its way.
            PoolUtils.Despawn(mark, Shines + 0.5f * Falls);
            yield return Shines;
            Transform.MoveTo(new(Transform.Position.X, Bottom), Falls).With(Ease.InQuad);
            yield return Falls;
            PoolUtils.Despawn(Transform, false);
        }
    }
}
