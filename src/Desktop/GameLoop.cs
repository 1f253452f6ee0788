using System.Diagnostics;
using System.Text.Json.Nodes;

namespace Torvane.Desktop;

/// <summary>Runs the game's frames at their pace, draws them, and keeps count.</summary>
sealed class GameLoop(CommandLine options)
{
    const double Step = 1 / 60.0, LongestFrame = 5;
    const int CatchUp = 4, FramesAside = 4;

    readonly long lastFrame = options.IsTrial ? Math.Max(1, (long)Math.Round((options.Seconds ?? 1) * 60)) : long.MaxValue;
    readonly Stopwatch clock = new();
    readonly Onlooker onlooker = options.Ask ? new() : null;
    int drawn;
    double slowest;
    double next = Step; // the next picture is due when so much is
    int oddRate;        // pictures a second of a screen that the steps do not fit, else 0

    /// <summary>The player does something else beside it: a picture now and then will do.</summary>
    bool IsAside => !options.IsTrial && onlooker == null && !Frame.HasFocus;

    bool Ended => Window.Closing || Time.Frame >= lastFrame;

    public void Run()
    {
        clock.Start();
        if (options.Fast)
            while (!Ended)
            {
                var begun = Uptime.Seconds;
                Frame.Step();
                Count(begun);
            }
        else
            RunInWindow();
        clock.Stop();
    }

    /// <summary>The run in one line, for scripts.</summary>
    public string Report(int errors)
    {
        var took = clock.Elapsed.TotalSeconds;
        return new JsonObject
        {
            ["scene"] = Scenes.Current,
            ["level"] = LaunchOptions.Current.Level,
            ["state"] = LaunchOptions.Current.State,
            ["seconds"] = Math.Round(Time.Real, 2),
            ["frames"] = drawn,
            ["fps"] = Math.Round(drawn / Math.Max(took, 0.001), 1),
            ["slowest"] = Math.Round(slowest * 1000, 1),
            ["errors"] = errors,
            ["chance"] = Rand.Value, // the next draw: two runs that went the same way have the same
        }.ToJsonString();
    }

    void RunInWindow()
    {
        var seen = Uptime.Seconds;
        var due = Step;
        while (!Ended)
        {
            if (Window.Minimized)
            {
                Sleep();
                seen = Uptime.Seconds;
                continue;
            }
            var now = Uptime.Seconds;
            // The machine has slept, and its player may not be back yet. With the next events the window tells where he is.
            if (now - seen > LongestFrame && Frame.HasFocus)
                Frame.Focus(false);
            due += now - seen;
            seen = now;
            if (due < next)
            {
                Leftovers.Collect();
                Window.Idle(Math.Min(next - due, 0.004));
                continue;
            }
            var steps = Math.Min((int)(due / Step), CatchUp);
            due = steps == CatchUp ? 0 : due - steps * Step;
            if (due < 0.0005) // a screen of 59.94 Hz would else stutter every few seconds
                due = 0;
            if (options.Speed > 1)
                steps = options.Speed;
            if (steps == 0) // where the screen makes the game wait there is no better time
                Leftovers.Collect();
            for (; steps > 0 && !Ended; steps--)
            {
                if (oddRate > 0)
                    Glide.Note();
                Frame.Step();
            }
            if (Time.Frame % 60 == 1) // from the first on: the player may have moved the window to another screen, or unplugged its own
            {
                Window.Return();
                oddRate = options.IsTrial || options.Ask || options.Speed > 1 || IsAside ? 0 : Window.OddRate;
            }
            // Such a screen makes the game wait by itself, unless its driver is told not to.
            (next, Glide.At) = oddRate == 0 ? (Step, 1) : (due + 0.9 / oddRate, (float)(due / Step));
            if (Scenes.IsNew && !Ended || IsAside && Time.Frame % FramesAside != 0)
                continue;
            Window.Draw(Ended ? options.Shot : onlooker?.Hear());
            onlooker?.Answer(options);
            Count(now);
        }
    }

    /// <summary>The player has put the game aside: it stands still until he is back.</summary>
    static void Sleep()
    {
        Frame.Pause(true);
        Prefs.Save();
        while (Window.Minimized && !Window.Closing)
            Window.Idle(0.05);
        Frame.Pause(false);
    }

    void Count(double begun)
    {
        // The first one compiles and loads: it belongs to the start.
        if (drawn++ > 0)
            slowest = Math.Max(slowest, Uptime.Seconds - begun);
    }
}
