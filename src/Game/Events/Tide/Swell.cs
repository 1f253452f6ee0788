using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>
/// The sea in the levels of the tide. Foam gathers below the ship and follows it; where it is then a breaker rolls up the field, which washes shots away and
/// strikes enemies. Then the water falls back down marked lanes, but never where it rose. Who sends the wave well has a safe place as well.
/// </summary>
public sealed class Swell : Component
{
    const int Lanes = 6, MostFalls = 3;
    const float LaneWidth = 1.2f, Widest = 2.3f, Bottom = -6.4f;
    const float Gathers = 1.5f, Rolls = 1.5f, Warns = 2, Falls = 2.4f, Ahead = 0.12f;

    /// <summary>Of the tide, from 1.</summary>
    public int level = 1;

    readonly List<float> lanes = [];
    SceneObject foam, sea;
    bool isGathering;

    static Color Water => Color.Hex("#3FC8F0");

    static Color Deep => Color.Hex("#FF6AA8");

    /// <summary>How many lanes the water takes back: more from level to level, and from wave to wave. A boss has blows of his own.</summary>
    int FallsNow => LevelManager.Instance.isBossWave ? 1 : Math.Min(MostFalls, 1 + (level + 2 * LevelManager.GetWaveIndex()) / 12);

    float Pause => 2.6f - 0.08f * level;

    protected override void OnBegin()
    {
        sea = new("Sea", at: new(0, Bottom)) { Surf(-0.1f, 0.5f, "#0E3E62", 5), Surf(-0.5f, -0.4f, "#1A6A94", 3.6f) };
        foam = new("Foam", active: false)
        {
            new Particles("engine/glow")
            {
                Rate = 46, From = Emitter.Box(Breaker.Width, 0.3f), Speed = 0, Gravity = new(0, 2.4f), Lifetime = (0.4f, 0.8f), Size = (0.15f, 0.45f),
                Colors = new Gradient(Color.White, Water).Fade((0, 0), (0.2f, 0.9f), (1, 0)), Look = BossKit.Light, Order = 4,
            },
            new SceneObject("Way", at: new(0, 6)) { new SpriteRenderer(Breaker.Width, 12, Water.Fade(0.13f)) { Order = -9 } },
        };
        Host.Add(sea);
        Host.Add(foam);
        Run(Live());
    }

    protected override void OnFrame()
    {
        if (isGathering && PlayerController.Instance is { } ship)
            foam.Transform.Position = new(Math.Clamp(ship.Transform.Position.X, -Widest, Widest), Bottom + 0.4f);
    }

    static bool IsFight => GameManager.state == GameManager.State.Playing && PlayerController.Instance != null
        && (GameManager.aliveEnemies.Exists(static enemy => enemy.isInsideScreen)
            || Scenes.FindAll<Stone>().Any(static rock => GameManager.IsInsideScreen(rock.Transform.Position)));

    IEnumerator<Wait> Live()
    {
        Explain();
        while (true)
        {
            while (!IsFight)
                yield return 0.2f;
            isGathering = true;
            OnFrame();
            foam.SetActive(true);
            sea.Transform.LocalMoveYTo(Bottom - 0.5f, Gathers);
            SoundManager.instance.PlaySoundFx("Swell");
            yield return Gathers;
            isGathering = false;
            foam.SetActive(false);
            var rose = foam.Transform.Position.X;
            PoolUtils.Spawn("Breaker", new(rose, Bottom - 1)).MoveYTo(8, Rolls).With(Ease.Linear);
            sea.Transform.LocalMoveYTo(Bottom + 0.1f * LevelManager.GetWaveIndex(), Rolls).With(Ease.OutBack);
            yield return Rolls;
            Choose(rose);
            foreach (var lane in lanes)
                PoolUtils.Spawn("Ebb", new(lane, 0));
            yield return Warns + Falls + Pause;
        }
    }

    /// <summary>In the first flights, while the enemies are still on their way.</summary>
    static void Explain()
    {
        const string Told = "TideWaveTold";
        const int Flights = 2;
        if (WKEncryptedData.GetInt(Told) >= Flights)
            return;
        WKEncryptedData.SetInt(Told, WKEncryptedData.GetInt(Told) + 1);
        ToastManager.Show(Text("msg_tide_wave"));
    }

    /// <summary>Those in which the water falls: the ship's own, so that nobody waits for it elsewhere, and others with room between them.</summary>
    void Choose(float rose)
    {
        var ship = PlayerController.Instance is { } player ? player.Transform.Position.X : 0;
        var free = Enumerable.Range(0, Lanes).Select(static i => (i - (Lanes - 1) / 2f) * LaneWidth)
            .Where(lane => MathF.Abs(lane - rose) > (LaneWidth + Breaker.Width) / 2 - Ahead).ToList();
        lanes.Clear();
        while (lanes.Count < FallsNow && free.Count > 0)
        {
            var lane = lanes.Count == 0 ? free.MinBy(lane => MathF.Abs(lane - ship)) : free[Rand.Range(0, free.Count)];
            lanes.Add(lane);
            free.RemoveAll(other => MathF.Abs(other - lane) < LaneWidth * 1.5f);
        }
    }

    /// <summary>A row of waves that sways.</summary>
    static SceneObject Surf(float y, float x, string tint, float seconds)
    {
        const float Length = 4.8f;
        var surf = new SceneObject("Surf", at: new(x, y));
        for (var i = -1; i <= 1; i++)
            surf.Add(new SceneObject("Wave", at: new(i * Length, 0)) { new SpriteRenderer("events/wave") { Color = Color.Hex(tint).Fade(0.55f), Order = -12 } });
        surf.Add(new Animator { new Clip("Sway", seconds * 2, loop: true).Move("", (0, x, y), (seconds, -x, y + 0.12f), (seconds * 2, x, y)).With(Ease.InOutSine) });
        return surf;
    }

    [Template("Pools/Breaker")]
    static SceneObject Rising() => new("Breaker", Layers.Breaker)
    {
        new Breaker(), new BoxCollider(Breaker.Width, 1.6f), new Body { Kinematic = true }, new EffectRelease { time = Rolls + 0.6f },
        Crest(Breaker.Width * 1.1f, null, 16),
        new Particles("engine/glow")
        {
            Rate = 90, From = Emitter.Box(Breaker.Width, 0.4f), Speed = (0, 1), Lifetime = (0.3f, 0.9f), Size = (0.12f, 0.42f),
            Colors = new Gradient(Color.White, Water).Fade((0, 0.9f), (1, 0)), Look = BossKit.Light, Order = 17,
        },
        new AudioSource { Clip = "Breaker", PlayOnEnabled = true },
    };

    /// <summary>Its lane is marked first.</summary>
    [Template("Pools/Ebb")]
    static SceneObject Falling()
    {
        const float Above = 8.2f;
        var mark = Warnings.Line(14, Deep, width: LaneWidth * 0.8f);
        mark.Add(new SceneObject("Way") { new SpriteRenderer(LaneWidth, 14, Deep.Fade(0.14f)) { Order = -9 } });
        return new("Ebb")
        {
            mark,
            new SceneObject("Water", Layers.EnemyBullet, tag: "Ebull", at: new(0, Above), active: false)
            {
                new BoxCollider(LaneWidth * 0.6f, 0.7f), new Body { Kinematic = true },
                new SceneObject("Fall", turn: 180) { Crest(LaneWidth, "ebb", 15) },
            },
            new Animator
            {
                new Clip("Fall", Warns + Falls).Show("Mark", (0, true), (Warns, false)).Show("Water", (0, false), (Warns, true))
                    .Move("Water", (0, 0, Above), (Warns, 0, Above), (Warns + Falls, 0, -Above)),
            },
            new EffectRelease { time = Warns + Falls },
        };
    }

    static SpriteRenderer Crest(float width, string palette, int order) => new("effects/breaker", palette) { Size = new Vector2(1, 1.07f) * width, Order = order };

    [Sound("Swell", Loudness = -30)]
    static Synth Gathering() => new() { new Noise { Attack = 1.1f, Decay = 0.5f, BandPass = 300, BandPassTo = 1100, Resonance = 0.2f } };

    [Sound("Breaker", Loudness = -24)]
    static Synth Rushing() => new()
    {
        new Noise { Attack = 0.08f, Hold = 0.4f, Decay = 0.9f, BandPass = 1500, BandPassTo = 420, Resonance = 0.1f },
        new Noise { Level = 0.6f, Attack = 0.02f, Decay = 0.5f, LowPass = 400, LowPassTo = 120 },
    };
}

/// <summary>What rolls up the field: it takes shots, rocks and the small fry along, and batters the others.</summary>
sealed class Breaker : Component
{
    public const float Width = 2.8f;
    const float Strength = 12, PercentOfBoss = 2.5f; // beside what the weakest can stand, which have 6 to 10

    readonly HashSet<Enemy> struck = [];

    protected override void OnEnabled() => struck.Clear();

    protected override void OnContactEnter(Collider other)
    {
        if (other.Get<EBull>() is { } shot)
            shot.HitFlore();
        else if (other.Get<Stone>() is { isIron: false } rock)
            rock.Destroy();
        else if (other.GetEnemy(true) is { } enemy && struck.Add(enemy))
            Harm.Do(other, Strength * DifficultyCurve.Here.InWave(LevelManager.GetWaveIndex()), DamageType.Beam, bossPercent: PercentOfBoss);
    }
}
