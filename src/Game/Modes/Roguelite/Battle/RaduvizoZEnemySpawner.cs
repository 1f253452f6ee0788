/*
 * Sends small formations of ten enemies while a wave runs, and opens a gate for a lucky enemy when
 * SpawnLucky is called. The _SpawnMiniWave event starts SpawnTiming, which sends one formation at
 * once and then one every spawnTime seconds until StopSpawning. SpawnMiniWave draws a shape into
 * pathIndex, ReadPaths writes its paths and delays into the public lists, and a SpawnEnemy from
 * the queue is started. The lists have to be filled before that start.
 */
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Keeps the field busy beside the waves: small formations that fly across it, and now and then a lucky enemy.</summary>
public class RaduvizoZEnemySpawner : Component
{
    /// <summary>
    /// Diagonal and Slam are indexes of shapes. The same numbering runs through pathRate,
    /// pathSpeed, the shapes array and the switch in ReadPaths, so a new shape needs its place in
    /// all of them.
    /// </summary>
    const int Prepared = 20, Enemies = 10, Diagonal = 2, Slam = 3, FromBelowSince = 8;
    const float spawnTime = 5, DELAY_SPAWN_TIME_OFFSET = 0.1f, Gap = 0.15f, Side = 2.8f, Height = 5;

    /// <summary>How often each shape comes.</summary>
    static readonly List<float> pathRate = [15, 20, 5, 5, 20, 10, 10, 15];

    /// <summary>Seconds that an enemy takes for a path, at the first wave; half of it at the last.</summary>
    static readonly float[] pathSpeed = [4, 4, 5, 3.5f, 4, 5, 6, 4.5f];

    public static RaduvizoZEnemySpawner instance;

    public STimer spawnTimer;

    // The paths of the small wave that comes next: a list for each shape, with a path for each enemy.
    public List<Vector2[]> flock = [], rain = [], diagonal = [], slam = [], cross = [], twist = [], star = [], twistRain = [];
    /// <summary>
    /// One entry for each enemy, in the same order as the paths of the current shape.
    /// </summary>
    public List<float> delaySpawnTime = [];
    public int pathIndex;

    readonly Queue<SpawnEnemy> waveSpawners = [];
    /// <summary>
    /// Shared by all small waves, as enemies and as paths. A JsonNode can have only one parent, so
    /// each row is a clone of its own.
    /// </summary>
    readonly JsonArray eData = new([.. Enumerable.Range(0, Enemies).Select(static _ => WaveRows.One("dart", 1).DeepClone())]);
    SceneObject gate;

    public void SpawnLucky(int tier)
    {
        const float Opening = 1, Open = 3.5f;
        var at = new Vector2(Rand.Range(-Side, Side), Rand.Range(0, Height));
        gate.Transform.Position = at;
        gate.SetActive(true);
        // The enemy appears one second after the gate, at the same place, and the gate stays open
        // for another 2.5 seconds. Where nothing is spawned, the visit is left out.
        After(Opening, () => PoolUtils.Spawn<RaduvizoZEnemyLucky>("LuckyEnemyRed", at)?.Come(tier));
        After(Open, () => gate.SetActive(false));
    }

    /// <summary>How long an enemy takes for a path of this shape: less from wave to wave.</summary>
    public float GetPathSpeed(int shape) => pathSpeed[shape] * (1 - 0.5f * Math.Min(1, LevelManager.GetWaveIndex() / 31f));

    public void StopSpawning() => spawnTimer.Stop();

    protected override void OnWake()
    {
        instance = this;
        spawnTimer = TimerManager.inst.PopSTimer();
        // The event is static and outlives this component, so OnDestroyed has to unsubscribe;
        // otherwise it would go on calling a destroyed spawner.
        LevelManager._SpawnMiniWave += SpawnTiming;
        for (var i = 0; i < Prepared; i++)
        {
            var wave = new SpawnEnemy { nameData = "Small wave", isMiniWave = true };
            new SceneObject("Wave") { wave }.Place(Transform);
            waveSpawners.Enqueue(wave);
        }
        gate = new("Gate", active: false)
        {
            new Particles("engine/ring")
            {
                Rate = 3, From = Emitter.Circle(), Speed = 0, Lifetime = 0.9f, Size = 2.6f, Sizes = new() { { 0, 0.3f }, { 1, 1 } },
                Look = new() { Additive = 1 }, Order = 3, Colors = new Gradient(Ink.Gold, Color.White).Fade((0, 0), (0.3f, 0.9f), (1, 0)),
            },
            new SpriteRenderer("engine/glow") { Size = new(2.2f), Color = Ink.Gold.Fade(0.5f), Look = new() { Additive = 1 }, Order = 2 },
        };
        gate.Place(Transform);
    }

    protected override void OnDestroyed()
    {
        LevelManager._SpawnMiniWave -= SpawnTiming;
        // The timer was borrowed from TimerManager in OnWake and goes back there.
        TimerManager.inst.PushSTimer(spawnTimer);
    }

    void SpawnTiming()
    {
        SpawnMiniWave();
        spawnTimer.Start(spawnTime, SpawnMiniWave, isLoop: true);
    }

    void SpawnMiniWave()
    {
        pathIndex = Utilities.WheelRandom(pathRate);
        // Formations from below wait until wave index 8. Until then shape 0 takes over their
        // share, 15 + 5 of a total weight of 100.
        if (pathIndex == Diagonal && LevelManager.GetWaveIndex() < FromBelowSince)
            pathIndex = 0;
        // ReadPaths only appends delays, so old ones left here would push the new ones out of step
        // with their paths.
        delaySpawnTime.Clear();
        ReadPaths();
        if (pathIndex is Diagonal or Slam)
            Announce(pathIndex == Diagonal ? [(-2.5f, -5.5f), (0, -5.5f), (2.5f, -5.5f)] : [(-2.5f, -2.5f), (2.5f, -2.5f)]);
        // Taken from the front and put back at the end, so the spawners take turns: with one
        // formation every 5 seconds, each of the 20 has 100 seconds before its next use.
        var wave = waveSpawners.Dequeue();
        waveSpawners.Enqueue(wave);
        wave.eData = wave.ePathData = eData;
        wave.Host.SetActive(true);
        wave.StartSpawn();
    }

    void ReadPaths()
    {
        List<Vector2[]>[] shapes = [flock, rain, diagonal, slam, cross, twist, star, twistRain];
        var paths = shapes[pathIndex];
        paths.Clear();
        // Shape 0 is a row of five, 0.5 apart, reaching 2 to the right of x0, so its range ends at
        // 0.5 and the last enemy stays within 2.5. Other shapes that use x0 swing around it.
        var x0 = pathIndex == 0 ? Rand.Range(-3.5f, 0.5f) : Rand.Range(-2.1f, 2.1f);
        for (var i = 0; i < Enemies; i++)
        {
            var x = pathIndex switch { 1 => Rand.Range(-3.7f, 3.7f), 7 => Rand.Range(-3f, 3), _ => 0 };
            // Splits the ten into two groups of five that mirror each other. Enemy 7 has half 1, k
            // 2 and side -1; in Slam it flies from x -4.5 to 4.5 at y 3 - 5.8 + 0.75 = -2.05.
            var (half, k) = (i / 5, i % 5);
            var side = half == 0 ? 1 : -1;
            paths.Add(pathIndex switch
            {
                0 => [new(x0 + 0.5f * k, 10.5f - 0.5f * half), new(x0 + 0.5f * k, -8 - 0.5f * half)],
                1 => [new(x, 8), new(x, -7.5f)],
                Diagonal => i < 3
                    ? [new(-4 - i, -8 - i), new(15 - i, 19 - i)]
                    : i < 6 ? [new(1 + i, -5 - i), new(-18 + i, 22 - i)]
                    : [new(0, -2 - i), new(0, 25 - i)],
                Slam => [new(4.5f * side, 1.5f * k - 5.8f + 0.75f * half), new(-4.5f * side, 1.5f * k - 5.8f + 0.75f * half)],
                4 => [new(-4 * side, 7), new(4 * side, -7)],
                5 => [new(x0, 9), new(x0 + side, 3), new(x0 - side, -3), new(x0 + side, -9), new(x0 - side, -15)],
                6 => [new(0, 7), new(0, 2), new(2, -3), new(-3, 0), new(3, 0), new(-2, -3), new(0, 2), new(0, -8)],
                _ => [new(x, 8), new(x + 0.5f, 5), new(x - 0.5f, 2), new(x + 0.5f, -1), new(x - 0.5f, -4), new(x + 0.5f, -7)],
            });
            // In shapes 4 and 5 the groups start almost together, the first one 0.1 seconds later:
            // 0.1, 0.25, 0.4 against 0, 0.15, 0.3. In the others the enemies follow one by one,
            // the last after 1.8 seconds.
            delaySpawnTime.Add(pathIndex is 4 or 5 ? Gap * k + (half == 0 ? DELAY_SPAWN_TIME_OFFSET : 0) : 0.2f * i);
        }
    }

    /// <summary>From where they come out of turn: marks that slide away as they do.</summary>
    static void Announce(ReadOnlySpan<(float X, float Y)> places)
    {
        const float Stay = 1, Slide = 0.5f;
        // A mark in the middle slides down and out, one at the side keeps its height and leaves on
        // its own side: from (-2.5, -5.5) to (-6, -5.5). Each returns to the pool after 1.5
        // seconds.
        foreach (var (x, y) in places)
            if (PoolUtils.Spawn("DangerNoti", new(x, y)) is { } mark)
                mark.MoveTo(x == 0 ? new(0, -9) : new(MathF.CopySign(6, x), y), Slide).Delay(Stay).Then(() => PoolUtils.Despawn(mark, true));
    }

    [Template("Pools/DangerNoti")]
    static SceneObject Mark() => new("DangerNoti")
    {
        new SceneObject("Sign") { new SpriteRenderer("effects/warning") { Size = new(0.9f), Order = 20 } },
        new Animator { new Clip("Blink", 0.4f, loop: true).Scale("Sign", (0, 0.9f), (0.2f, 1.15f), (0.4f, 0.9f)) },
    };
}
