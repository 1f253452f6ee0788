/*
 * Fills battles with bullets and enemies, or lets a bot play them, and yields figures on speed,
 * logic time and allocation. The two crowd benches quiet a loaded level, add enemies and guns or
 * shots of their own, and hand over to Watch, which runs the field in before it measures. Each
 * bench holds a Battle with "using" inside an iterator, so the battle stays open until the caller
 * has taken the last figure or stops early. A Battle works through game-wide statics, so two must
 * not overlap in one copy of the game.
 */
using System.Diagnostics;
using System.Numerics;

namespace Torvane.Desktop;

static class BattleBench
{
    const int Bullets = 2000, Enemies = 100, Guns = 8, Frames = 60;
    const float Life = 5;

    /// <summary>
    /// A full field: spirals that never end, with as many bullets coming as going, and enemies that are shot at. All of it moves and collides.
    /// </summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> Crowd()
    {
        using var battle = new Battle(level: 1);
        // A part that the scene lacks is passed over.
        foreach (var part in new[] { "Space", "Banners(Clone)", "UIGameplay(Clone)", "CanvasHUD(Clone)" })
            Scenes.FindPath(part)?.SetActive(false);
        LevelManager.Instance.Host.DestroyNow();
        // Two columns at x -1.5 and 1.5, and four rows from y -3.9 up, 2.6 apart: gun 5 stands at
        // (1.5, 1.3).
        for (var i = 0; i < Guns; i++)
            new SceneObject("Gun", at: new(i % 2 * 3 - 1.5f, i / 2 * 2.6f - 3.9f))
            {
                new QorSpiralNwayShot
                {
                    // Five bullets 72 degrees apart close a circle. The pause between lines is 8 *
                    // 5 * 5 / 2000 = 0.1 s, so eight guns send off 400 bullets a second, and with
                    // 5 s to live about 2,000 are in the air.
                    _BulletPrefab = i % 2 == 0 ? EnemyBulls.Orb : EnemyBulls.Pearl, _BulletNum = 1_000_000, _BetweenAngle = 72, _ShiftAngle = 7,
                    _NextLineDelay = Guns * 5 * Life / Bullets, _BulletSpeed = 0.55f, _AutoReleaseTime = Life, shotOnEnable = true, _InitialPooling = false,
                },
            }.Place();
        var enemies = Many(Enemies);
        foreach (var figure in Watch("a crowd", enemies, 10, part: 0.75, () => Scenes.FindAll<QorBullet>().Count, Bullets))
            yield return figure;
    }

    /// <summary>The same in the roguelite mode, with a ship that has learned as much as a run can teach it.</summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> RunCrowd()
    {
        const int Shots = 1500, InRun = 300;
        string[] learned = ["MachineGun", "TrackingMissile", "SpreadThunder", "MeteorShower", "FireSpirit"];
        using var battle = new Battle(level: 1, scene: "RaduvizoZ");
        foreach (var part in new[] { "Space", "Banners(Clone)", "UIGameplay(Clone)", "CanvasHUD(Clone)" })
            Scenes.FindPath(part)?.SetActive(false);
        LevelManager.Instance.Host.DestroyNow();
        RaduvizoZEnemySpawner.instance.StopSpawning();
        var ship = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>();
        // Each pass adds only to skills still below its level, so they rise side by side and those
        // that are ahead wait. The weapon is read anew on each pass.
        for (var level = 1; level <= RaduvizoZSkill.MAX_LEVEL; level++)
            foreach (var skill in ship.ActiveSkills.Where(skill => learned.Contains(skill.Arm)).Append(ship.Weapon))
                if (skill.SkillLevel < level)
                    ship.AddSkill(skill);
        var enemies = Many(InRun);
        var shots = new EBull[Shots];
        // Scattered over the whole height, so that they do not all end together; Refill later
        // sends new ones in from y 6.
        for (var i = 0; i < Shots; i++)
            shots[i] = Fire(Rand.Range(-6f, 6f));
        foreach (var figure in Watch("a run's crowd", enemies, 20, part: 0.7, CountShots, Shots, Refill))
            yield return figure;

        static EBull Fire(float y) => PoolUtils.Spawn<EBull>("UniXEBullNormal", new(Rand.Range(-3.4f, 3.4f), y));

        // Two passes, because the pool may hand out an object that another slot still holds. If
        // slots 3 and 7 have ended and slot 3 were filled at once, it could get slot 7's bullet;
        // slot 7 would then look alive, and two slots would share one shot.
        void Refill()
        {
            // Those that are sent off anew are among those that have ended.
            for (var i = 0; i < Shots; i++)
                if (!shots[i].Host.Active)
                    shots[i] = null;
            for (var i = 0; i < Shots; i++)
                shots[i] ??= Fire(6);
        }

        static int CountShots() => Scenes.FindAll<EBull>().Count + Scenes.FindAll<BulletController>().Count + Scenes.FindAll<Collide2DModule>().Count;
    }

    /// <summary>
    /// So many hit points keep the enemies alive while they are watched, so the load stays even.
    /// All spawn in one spot, and Step in Watch puts them in their rows.
    /// </summary>
    static Enemy[] Many(int count)
    {
        var enemies = new Enemy[count];
        for (var i = 0; i < count; i++)
        {
            enemies[i] = PoolUtils.Spawn<Enemy>("EnemyNew", default);
            enemies[i].hp = enemies[i].maxHp = 1e9f;
        }
        return enemies;
    }

    /// <summary>Lets them sway in rows, and tells what a frame costs.</summary>
    /// <param name="part">Of a bare loop's speed. What a ship can learn in a run costs more than that loop has.</param>
    static IEnumerable<Figure> Watch(string who, Enemy[] enemies, int inRow, double part, Func<int> countShots, int wanted, Action each = null)
    {
        var frame = 0;
        // Shared by the run-in, the measured frames and the drawn ones, so the count of frames
        // goes on and the sway does not jump. Places are set, not added to, which overrides
        // whatever moved an enemy in the frame before.
        void Step()
        {
            frame++;
            for (var i = 0; i < enemies.Length; i++)
                enemies[i].Transform.Position = Place(i, inRow) + 0.3f * new Vector2(MathF.Sin(frame * 0.05f + i), MathF.Cos(frame * 0.04f + i));
            each?.Invoke();
            Frame.Step();
        }

        // 360 frames, one bullet's life and a second more: by then the first bullets have ended
        // and as many go as come.
        while (frame < (Life + 1) * 60)
            Step();
        yield return new($"Shots alive with {who}", countShots(), $"{wanted:N0}, with {GameManager.aliveEnemies.Count} enemies");

        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var clock = Stopwatch.StartNew();
        // Nothing is drawn in these frames, so the time is that of logic, with the sway and the
        // refill in it: 300 ms for all 60 would give 5 ms a frame.
        for (var i = 0; i < Frames; i++)
            Step();
        yield return new($"With {who}, ms of logic a frame", clock.Elapsed.TotalMilliseconds / Frames, "below 6 with nothing beside it");
        yield return new($"With {who}, bytes allocated a frame", (GC.GetAllocatedBytesForCurrentThread() - allocated) / Frames, "below 1,000");
        void Show()
        {
            Step();
            Window.Draw();
        }

        foreach (var figure in BareLoop.Compare($"With {who}", Show, speed: 60, part))
            yield return figure;
    }

    /// <summary>A level of the campaign, played by the bot.</summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> Allocation()
    {
        // What is allocated on first use falls into the warm-up and is not counted.
        const int WarmUp = 900, Watched = 1200;
        using var battle = new Battle(level: 5, bot: true);
        for (var i = 0; i < WarmUp; i++)
            Frame.Step();
        long logic = 0, drawing = 0;
        for (var i = 0; i < Watched; i++)
        {
            // The middle reading ends the share of logic and begins that of drawing, so nothing
            // between the two is lost or counted twice.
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

    /// <summary>
    /// The clock starts once the battle has loaded. 3,600 frames are 60 s of play, so 1.5 s on the
    /// clock would give 40.
    /// </summary>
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

    /// <summary>
    /// Spreads a row evenly over x -3.5 to 3.5 and stacks the rows upwards from y 0.6. With 10 in a
    /// row, enemy 0 is at (-3.15, 0.6) and enemy 10 right above it at y 1.15; fuller rows stand
    /// closer, 0.37 apart.
    /// </summary>
    static Vector2 Place(int i, int inRow) => new((i % inRow + 0.5f) * 7 / inRow - 3.5f, i / inRow * (inRow > 10 ? 0.37f : 0.55f) + 0.6f);

    /// <summary>A battle with a data folder of its own, and a ship that nothing hurts.</summary>
    internal sealed class Battle : IDisposable
    {
        readonly string folder = Directory.CreateTempSubdirectory("torvane-").FullName;

        public Battle(int level, bool bot = false, string scene = "Level")
        {
            // The order counts: the folder is set before anything opens, and chance, bot and level
            // before the scene that is to start with them loads.
            Files.Folder = folder;
            Hosts.Open();
            Rand.Seed(1);
            LaunchOptions.Current.Bot = bot;
            GameManager.levelScene = level;
            Scenes.Load(scene);
            // Two seconds of play let the scene settle before its player is asked for.
            for (var i = 0; i < 120; i++)
                Frame.Step();
            Player.Instance.SetInvul(1e6f);
        }

        /// <summary>
        /// The folder goes last, so that it is still there for whatever the game does with its
        /// files while it quits.
        /// </summary>
        public void Dispose()
        {
            Frame.Quit();
            Frame.Reset();
            Directory.Delete(folder, recursive: true);
        }
    }
}
