using System.Diagnostics;

namespace Torvane.Desktop;

static class StartBench
{
    /// <summary>The whole command with one frame, the end included; the better of three, as others use the machine, too.</summary>
    [Bench]
    static IEnumerable<Figure> Start()
    {
        var best = double.MaxValue;
        for (var i = 0; i < 3; i++)
        {
            var clock = Stopwatch.StartNew();
            using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath, ["--seconds", "0"]) { RedirectStandardOutput = true });
            game.WaitForExit();
            best = Math.Min(best, clock.Elapsed.TotalSeconds);
        }
        yield return new("Start to first frame, seconds", best, "below 2");
    }
}
