using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Torvane;

/// <summary>
/// The game without a window, with a seed and a clock driven by hand. Everything static is put back at the end,
/// and an error that the test did not expect fails it.
/// </summary>
public sealed partial class TestGame : IDisposable
{
    static readonly StaticState[] atStart = [.. Load("Torvane.Game", "Torvane.World").Select(static assembly => new StaticState(assembly))];

    readonly string data = Path.Combine(Path.GetTempPath(), $"torvane-test-{Guid.NewGuid():N}");
    readonly List<string> errors = [];
    readonly List<string> expected = [];

    // Before the first test: to look at everything static begins some of it, as a store without a folder.
    static TestGame() => Array.ForEach(atStart, static state => state.Restore());

    /// <summary>Also before a test that needs no game: what it stores would belong to the start of all others.</summary>
    [ModuleInitializer]
    internal static void Remember()
    {
        RuntimeHelpers.RunClassConstructor(typeof(TestGame).TypeHandle);
        CultureInfo.DefaultThreadCurrentUICulture = new("en"); // whatever the machine speaks
    }

    public TestGame(int seed = 1)
    {
        Frame.Reset();
        Begin();
        Rand.Seed(seed);
    }

    /// <summary>Ends the program and starts it again: only what was stored is still there. One that is killed has no time to store anything more.</summary>
    public void Restart(bool isKilled = false)
    {
        if (isKilled)
            FinishWriting();
        else
        {
            Frame.Quit();
            Prefs.Flush();
        }
        Frame.Reset();
        Array.ForEach(atStart, static state => state.Restore());
        Begin();
    }

    /// <summary>Errors with these words are part of the test; it fails when they do not come.</summary>
    public TestGame Expect(string error)
    {
        expected.Add(error);
        return this;
    }

    public void Load(string scene)
    {
        Scenes.Load(scene);
        Step(1);
    }

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            Frame.Step();
    }

    public void Run(double seconds) => Step((int)Math.Round(seconds * 60));

    /// <summary>Runs until something holds; false when it has not after so many seconds.</summary>
    public bool RunUntil(Func<bool> condition, double atMost = 60)
    {
        for (var i = 0; i < atMost * 60; i++)
        {
            if (condition())
                return true;
            Frame.Step();
        }
        return condition();
    }

    public void Dispose()
    {
        Frame.Quit(); // what is still being written ends before its folder does
        Frame.Reset();
        Array.ForEach(atStart, static state => state.Restore());
        if (Directory.Exists(data))
            Directory.Delete(data, recursive: true);
        Assert.True(errors.Count == 0, string.Join("\n", errors));
        Assert.Empty(expected);
    }

    /// <summary>There is no store without the game.</summary>
    partial void FinishWriting();

    /// <summary>The events' boards are made once for the whole process; none may run on from another test.</summary>
    partial void StopBoards();

    void Begin()
    {
        StopBoards();
        Files.Folder = data;
        Prefs.Open("prefs.json");
        Web.Server = _ => WebReply.Failed("a test has no network");
        Log.Written += Hear;
    }

    void Hear(LogLine line)
    {
        if (line.Level != LogLevel.Error)
            return;
        var text = line.Exception == null ? line.Text : $"{line.Text}: {line.Exception}";
        var hit = expected.FindIndex(text.Contains);
        if (hit >= 0)
            expected.RemoveAt(hit);
        else
            errors.Add(text);
    }

    /// <summary>The engine's own tests have neither.</summary>
    static IEnumerable<Assembly> Load(params string[] names)
    {
        foreach (var file in names.Select(static name => Path.Combine(AppContext.BaseDirectory, name + ".dll")).Where(File.Exists))
        {
            var assembly = Assembly.LoadFrom(file);
            Content.Register(assembly);
            yield return assembly;
        }
    }
}
