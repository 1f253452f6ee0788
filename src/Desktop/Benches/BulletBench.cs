/*
 * Keeps about 2,000 enemy bullets flying past a lone ship, without a level around them, and
 * compares the game's speed with that of a bare loop that shows the same sprites. The field is run
 * in for six seconds, each way of drawing is run once unmeasured, and then logic alone and five
 * rounds of both are timed.
 */
using System.Diagnostics;

namespace Torvane.Desktop;

static class BulletBench
{
    const int Bullets = 2000, Frames = 60, Rounds = 5;
    const float Life = 5;

    /// <summary>Spirals that never end: as many bullets come as go, all of them fly, and a ship among them meets some.</summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> EnemyBullets()
    {
        const int Guns = 8;
        var pause = Guns * 5 * Life / Bullets;
        for (var i = 0; i < Guns; i++)
        {
            var shot = new QorSpiralNwayShot
            {
                _BulletPrefab = i % 2 == 0 ? EnemyBulls.Orb : EnemyBulls.Pearl, _BulletNum = 1_000_000, _BetweenAngle = 72, _ShiftAngle = 7, _NextLineDelay = pause,
                _BulletSpeed = 0.55f, _AutoReleaseTime = Life, shotOnEnable = true,
            };
            new SceneObject("Gun", at: new(i % 2 * 3 - 1.5f, i / 2 * 2.6f - 3.9f)) { shot }.Place();
        }
        new SceneObject("Ship", 8, new(0, -4)) { new CircleCollider(0.2f) }.Place();
        for (var frame = 0; frame < (Life + 1) * 60; frame++)
            Frame.Step();
        // Found once, after the run-in: the bare loop gets this same list in every round, and its
        // length is the count reported.
        var sprites = Scenes.FindAll<SpriteRenderer>();

        // Gives frames a second, so the logic figure below is turned round: 500 a second are 1000
        // / 500 = 2 ms each.
        double Run(Action draw)
        {
            var clock = Stopwatch.StartNew();
            for (var frame = 0; frame < Frames; frame++)
                draw();
            return Frames / clock.Elapsed.TotalSeconds;
        }

        static void Game()
        {
            Frame.Step();
            Window.Draw();
        }

        void Bare() => BareLoop.Show(sprites);

        Run(Game);
        Run(Bare);
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var logic = Run(Frame.Step);
        allocated = (GC.GetAllocatedBytesForCurrentThread() - allocated) / Frames;
        var speeds = new double[Rounds];
        var ratios = new double[Rounds];
        // Game and bare loop take turns, so a slow spell of the machine tends to hit both halves
        // of a ratio.
        for (var i = 0; i < Rounds; i++)
        {
            speeds[i] = Run(Game);
            ratios[i] = speeds[i] / Run(Bare);
        }
        // Sorted, the middle one of five is the median, which one disturbed round cannot spoil.
        // Speeds and ratios are sorted apart, so the two medians may come from different rounds.
        Array.Sort(speeds);
        Array.Sort(ratios);
        yield return new("Enemy bullets alive", sprites.Count, $"{Bullets:N0}");
        yield return new("With them, frames a second", speeds[Rounds / 2], "at least 60 with nothing beside it");
        yield return new("With them, part of a bare loop's speed", ratios[Rounds / 2], "at least 0.7");
        yield return new("With them, ms of logic a frame", 1000 / logic, "below 4");
        yield return new("With them, bytes allocated a frame", allocated, "below 100");
    }
}
