using System.Diagnostics;

namespace Torvane.Desktop;

static class StartBench
{
    /// <summary>The whole command, the end included; the best of three, as others use the machine, too.</summary>
    [Bench]
    static IEnumerable<Figure> Start()
    {
        // The scene opens in the first frame of logic and is seen from the second on.
        var first = Best("0.033", out _);
        yield return new("Start to first frame, seconds", first, "below 2");

        // A new player goes straight into a battle, which then runs.
        var battle = Best("1", out var report);
        yield return new("First frame to a running battle, seconds", report.Contains("\"Playing\"") ? battle - first : double.NaN, "below 2");
    }

    static double Best(string seconds, out string report)
    {
        var best = double.MaxValue;
        report = "";
        for (var i = 0; i < 3; i++)
        {
            var clock = Stopwatch.StartNew();
            using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath, ["--seconds", seconds]) { RedirectStandardOutput = true });
            report = game.StandardOutput.ReadToEnd();
            game.WaitForExit();
            best = Math.Min(best, clock.Elapsed.TotalSeconds);
        }
        return best;
    }
}
