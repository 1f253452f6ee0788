/*
 * Runs a bot's battle in this game and another in a second copy of its assemblies, in turns, and
 * times each. The copy is reached by reflection through Begin, Step and End, which work on the
 * copy's own static battle.
 */
using System.Diagnostics;
using System.Reflection;
using System.Runtime.Loader;

namespace Torvane.Desktop;

/// <summary>Matches are tested with two games in one process, each with statics of its own.</summary>
static class TwinBench
{
    const int Frames = 1200;

    /// <summary>
    /// Only the game's own assemblies are loaded again. Null leaves the rest to the default
    /// context, so types such as Action are the same on both sides and delegates can cross.
    /// </summary>
    sealed class Copy() : AssemblyLoadContext("copy")
    {
        protected override Assembly Load(AssemblyName name) =>
            name.Name.StartsWith("Torvane", StringComparison.Ordinal) ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll")) : null;
    }

    static BattleBench.Battle battle;

    [Bench]
    static IEnumerable<Figure> TwoBattles()
    {
        var copy = new Copy().LoadFromAssemblyPath(typeof(TwinBench).Assembly.Location).GetType(typeof(TwinBench).FullName);
        Action Of(string method) => copy.GetMethod(method).CreateDelegate<Action>();
        var step = Of(nameof(Step));
        battle = new(level: 5, bot: true);
        Of(nameof(Begin))();
        // The first round only warms both up; its times are dropped.
        Watch(step);
        var (own, other) = Watch(step);
        yield return new("Two battles in one process, ms of logic a frame", own + other, $"twice {own:0.##}, that of one");
        Of(nameof(End))();
        End();
    }

    /// <summary>
    /// Runs inside the copy, whose content registry is still empty. These three are public because
    /// GetMethod finds only public methods by name.
    /// </summary>
    public static void Begin()
    {
        Content.Register(typeof(Frame).Assembly);
        Content.Register(Assembly.Load("Torvane.Game"));
        battle = new(level: 5, bot: true);
    }

    public static void Step() => Frame.Step();

    public static void End() => battle.Dispose();

    static (double Own, double Other) Watch(Action step)
    {
        var (own, other) = (new Stopwatch(), new Stopwatch());
        for (var i = 0; i < Frames; i++)
        {
            own.Start();
            Frame.Step();
            own.Stop();
            other.Start();
            step();
            other.Stop();
            // Outside both clocks, four times a round.
            if (i % 300 == 0)
                Thread.Sleep(150); // what is called often is compiled well once nothing new has come for a while
        }
        return (own.Elapsed.TotalMilliseconds / Frames, other.Elapsed.TotalMilliseconds / Frames);
    }
}
