using System.Diagnostics;
using System.Reflection;
using System.Runtime.Loader;

namespace Torvane.Desktop;

/// <summary>Matches are tested with two games in one process, each with statics of its own.</summary>
static class TwinBench
{
    const int Frames = 1200;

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
        var alone = Watch(Frame.Step);
        var both = Watch((Action)Frame.Step + step);
        yield return new("Two battles in one process, ms of logic a frame", both, $"twice {alone:0.##}, that of one");
        Of(nameof(End))();
        End();
    }

    public static void Begin()
    {
        Content.Register(typeof(Frame).Assembly);
        Content.Register(Assembly.Load("Torvane.Game"));
        battle = new(level: 5, bot: true);
    }

    public static void Step() => Frame.Step();

    public static void End() => battle.Dispose();

    static double Watch(Action step)
    {
        for (var i = 0; i < Frames / 4; i++)
            step();
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < Frames; i++)
            step();
        return clock.Elapsed.TotalMilliseconds / Frames;
    }
}
