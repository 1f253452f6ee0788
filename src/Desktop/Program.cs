using System.Runtime.InteropServices;

namespace Torvane.Desktop;

static class Program
{
    const string Title = "Torvane";
    const string FirstScene = "Start", Gallery = "Gallery";

    static int Main(string[] words)
    {
        CommandLine options;
        try
        {
            options = CommandLine.Parse(words);
        }
        catch (FormatException mistake)
        {
            Console.Error.WriteLine(mistake.Message);
            return 2;
        }
        if (options.NeedsHelp)
        {
            Console.WriteLine(CommandLine.Help);
            return 0;
        }
        if (options.Bench)
            return Benches.Run(options.BenchWord);

        var passing = options.IsTrial && options.Data == null ? Directory.CreateTempSubdirectory("torvane-").FullName : null;
        try
        {
            Files.Folder = options.Data ?? passing ?? Files.SystemFolder("torvane");
            if (Files.Claim())
                return Play(options);
            Console.Error.WriteLine($"The game is running already. Its files are in {Files.Folder}.");
            return 1;
        }
        catch (Exception failure)
        {
            // What the disk refuses says enough by itself.
            Console.Error.WriteLine(failure is IOException or UnauthorizedAccessException ? failure.Message : failure);
            return 1;
        }
        finally
        {
            if (passing != null)
                Directory.Delete(passing, recursive: true);
        }
    }

    static int Play(CommandLine options)
    {
        var failures = 0;
        Log.Written += line => failures += line.Exception == null ? 0 : 1;
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseFirst);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseFirst);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, CloseFirst);

        if (!Directory.Exists(Content.Folder))
        {
            Console.Error.WriteLine($"The game's pictures, texts and levels are missing: {Content.Folder}");
            return 1;
        }
        Content.Register(typeof(Frame).Assembly);
        Content.Register(System.Reflection.Assembly.Load("Torvane.Game"));
        var scene = options.Scene ?? (Scenes.Exists(FirstScene) ? FirstScene : Gallery);
        if (!Scenes.Exists(scene))
        {
            Console.Error.WriteLine($"There is no scene \"{scene}\". There are: {string.Join(", ", Scenes.Names.Order())}");
            return 2;
        }
        if (!options.Fast)
        {
            if (Window.Open(Title) is { } obstacle)
            {
                Console.Error.WriteLine(obstacle);
                return 1;
            }
            Window.SetIcon("icon");
        }
        if (VirtualScreen.Display != null && !options.IsTrial)
            Console.Error.WriteLine("There is no display: the game runs on a virtual one.");
        Prefs.Open("prefs.json");
        Hosts.Open();
        Window.Restore();
        Rand.Seed(options.Seed ?? Environment.TickCount);
        LaunchOptions.Current = new() { Scene = options.Scene == FirstScene ? null : options.Scene, Page = options.Page, Level = options.Level, Bot = options.Bot };
        // The first scene leads to any other.
        Scenes.Load(Scenes.Exists(FirstScene) ? FirstScene : scene);

        var loop = new GameLoop(options);
        try
        {
            loop.Run();
        }
        finally
        {
            // Not even a failure of the window costs the player what he has reached.
            Frame.Quit();
            Prefs.Flush();
        }
        if (options.IsTrial)
            Console.WriteLine(loop.Report(Log.Errors));
        Window.Shut();
        return failures == 0 ? 0 : 1;
    }

    /// <summary>Asked to end from outside, the game saves first. Asked twice, it ends at once.</summary>
    static void CloseFirst(PosixSignalContext signal)
    {
        signal.Cancel = !Window.Closing;
        Window.Close();
    }
}
