using System.Diagnostics;
using System.Numerics;

namespace Torvane.Desktop;

static class BattleBench
{
    const int Bullets = 2000, Enemies = 100, Guns = 8, Frames = 60;
    const float Life = 5;

    /// <summary>A full field: spirals that never end, with as many bullets coming as going, and enemies that are shot at. All of it moves and collides.</summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> Crowd()
    {
        using var battle = new Battle(level: 1);
        foreach (var part in new[] { "Space", "Banners(Clone)", "UIGameplay(Clone)", "CanvasHUD(Clone)" })
            Scenes.FindPath(part)?.SetActive(false);
        LevelManager.Instance.Host.DestroyNow();
        for (var i = 0; i < Guns; i++)
            new SceneObject("Gun", at: new(i % 2 * 3 - 1.5f, i / 2 * 2.6f - 3.9f))
            {
                new QorSpiralNwayShot
                {
                    _BulletPrefab = i % 2 == 0 ? EnemyBulls.Orb : EnemyBulls.Pearl, _BulletNum = 1_000_000, _BetweenAngle = 72, _ShiftAngle = 7,
                    _NextLineDelay = Guns * 5 * Life / Bullets, _BulletSpeed = 0.55f, _AutoReleaseTime = Life, shotOnEnable = true, _InitialPooling = false,
                },
            }.Place();
        var enemies = new Enemy[Enemies];
        for (var i = 0; i < Enemies; i++)
        {
            enemies[i] = PoolUtils.Spawn<Enemy>("EnemyNew", Place(i));
            enemies[i].hp = enemies[i].maxHp = 1e9f;
        }

        var frame = 0;
        void Step()
        {
            frame++;
            for (var i = 0; i < Enemies; i++)
                enemies[i].Transform.Position = Place(i) + 0.3f * new Vector2(MathF.Sin(frame * 0.05f + i), MathF.Cos(frame * 0.04f + i));
            Frame.Step();
        }

        while (frame < (Life + 1) * 60)
            Step();
        yield return new("Bullets alive", Scenes.FindAll<QorBullet>().Count, $"{Bullets:N0}, with {GameManager.aliveEnemies.Count} enemies");

        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < Frames; i++)
            Step();
        yield return new("With them, ms of logic a frame", clock.Elapsed.TotalMilliseconds / Frames, "below 6 with nothing beside it");
        yield return new("With them, bytes allocated a frame", (GC.GetAllocatedBytesForCurrentThread() - allocated) / Frames, "below 1,000");
        var (speed, ratio) = BareLoop.Compare(() =>
        {
            Step();
            Window.Draw();
        });
        yield return new("With them, frames a second", speed, "at least 60 with nothing beside it");
        yield return new("With them, part of a bare loop's speed", ratio, "at least 0.7");
    }

    /// <summary>A level of the campaign, played by the bot.</summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> Allocation()
    {
        const int WarmUp = 900, Watched = 1200;
        using var battle = new Battle(level: 5, bot: true);
        for (var i = 0; i < WarmUp; i++)
            Frame.Step();
        long logic = 0, drawing = 0;
        for (var i = 0; i < Watched; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frame.Step();
            var between = GC.GetAllocatedBytesForCurrentThread();
            Window.Draw();
            logic += between - before;
            drawing += GC.GetAllocatedBytesForCurrentThread() - between;
        }
        yield return new("A running battle, bytes allocated a frame", logic / (double)Watched, "below 1,000");
        yield return new("Drawing it, bytes allocated a frame", drawing / (double)Watched, "below 1,000");
    }

    [Bench]
    static IEnumerable<Figure> Bot()
    {
        const int Seconds = 60;
        using var battle = new Battle(level: 5, bot: true);
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < Seconds * 60; i++)
            Frame.Step();
        yield return new("A bot's battle without a window, times as fast as a player's", Seconds / clock.Elapsed.TotalSeconds, "at least 40");
    }

    static Vector2 Place(int i) => new(i % 10 * 0.7f - 3.15f, i / 10 * 0.55f + 0.6f);

    /// <summary>A battle with a data folder of its own, and a ship that nothing hurts.</summary>
    internal sealed class Battle : IDisposable
    {
        readonly string folder = Directory.CreateTempSubdirectory("torvane-").FullName;

        public Battle(int level, bool bot = false)
        {
            Files.Folder = folder;
            Rand.Seed(1);
            LaunchOptions.Current.Bot = bot;
            GameManager.levelScene = level;
            Scenes.Load("Level");
            for (var i = 0; i < 120; i++)
                Frame.Step();
            Player.Instance.SetInvul(1e6f);
        }

        public void Dispose()
        {
            Frame.Quit();
            Frame.Reset();
            Directory.Delete(folder, recursive: true);
        }
    }
}
