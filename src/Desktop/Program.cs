using System.Reflection;
using System.Runtime.InteropServices;

namespace Torvane.Desktop;

static class Program
{
    const string Title = "Torvane";
    const string FirstScene = "Start", Gallery = "Gallery";

    static int Main(string[] words)
    {
        // Windows opens no terminal for a game, and lets it write into the one that it was started from only when asked.
        if (OperatingSystem.IsWindows() && words.Length > 0 && Console.OpenStandardOutput() == Stream.Null)
            AttachConsole(-1);
        CommandLine options;
        try
        {
            options = CommandLine.Parse(words);
        }
        catch (FormatException mistake)
        {
            Obstacle.Tell(mistake.Message);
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
            // Nobody else comes into a passing folder, and Windows deletes none that is claimed.
            if (passing == null && !TryClaim(out var obstacle))
                return Refuse(options, obstacle);
            return Play(options);
        }
        catch (Exception failure)
        {
            // What the disk refuses says enough by itself.
            Obstacle.Tell(failure is IOException or UnauthorizedAccessException ? failure.Message : failure.ToString());
            return 1;
        }
        finally
        {
            if (passing != null)
                Directory.Delete(passing, recursive: true);
        }
    }

    /// <param name="obstacle">The text for the player.</param>
    static bool TryClaim(out string obstacle)
    {
        obstacle = "msg_trouble_running";
        try
        {
            if (Files.Claim())
                return true;
            Console.Error.WriteLine($"The game is running already. Its files are in {Files.Folder}.");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            obstacle = "msg_trouble_write";
            Console.Error.WriteLine($"The game cannot save in {Files.Folder}: {failure.Message}");
        }
        return false;
    }

    /// <summary>Who has started it without a terminal reads in a window why there is no game.</summary>
    static int Refuse(CommandLine options, string obstacle)
    {
        if (!options.IsTrial && !options.Ask && !VirtualScreen.IsNeeded)
        {
            var folder = Files.Folder;
            Files.Folder = null;
            Play(options, new() { Trouble = obstacle, TroubledFolder = folder });
        }
        return 1;
    }

    static int Play(CommandLine options, LaunchOptions launch = null)
    {
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseFirst);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseFirst);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, CloseFirst);

        if (!Directory.Exists(Content.Folder))
        {
            Obstacle.Tell($"The game's pictures, texts and levels are missing: {Content.Folder}");
            return 1;
        }
        Content.Register(typeof(Frame).Assembly);
        var game = Assembly.Load("Torvane.Game");
        if (!options.Fast)
            _ = PrepareAhead(game);
        Content.Register(game);
        var scene = options.Scene ?? (Scenes.Exists(FirstScene) ? FirstScene : Gallery);
        if (!Scenes.Exists(scene))
        {
            Obstacle.Tell($"There is no scene \"{scene}\". There are: {string.Join(", ", Scenes.Names.Order())}");
            return 2;
        }
        if (launch == null)
            Prefs.Open("prefs.json");
        if (!options.Fast)
        {
            if (Window.Open(Title) is { } obstacle)
            {
                Obstacle.Tell(obstacle);
                return 1;
            }
            Window.SetIcon("icon");
        }
        if (VirtualScreen.Display != null && !options.IsTrial)
            Console.Error.WriteLine("There is no display: the game runs on a virtual one.");
        Hosts.Open();
        Window.Restore();
        Rand.Seed(options.Seed ?? Environment.TickCount);
        LaunchOptions.Current = launch ?? new()
        {
            Scene = options.Scene == FirstScene ? null : options.Scene, Page = options.Page, Level = options.Level, Ship = options.Ship,
            Link = options.Link, Bot = options.Bot, ForDevelopers = options.ForDevelopers, Ahead = options.Date - DateTime.Today ?? default,
        };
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
            Window.Remember();
            Prefs.Flush();
        }
        if (options.IsTrial)
            Console.WriteLine(loop.Report(Log.Errors));
        Window.Shut();
        return Log.Failures == 0 ? 0 : 1;
    }

    /// <summary>Makes ready what the next screens need, while the player looks at the first. Where that fails the game is only slower.</summary>
    static async Task PrepareAhead(Assembly game)
    {
        try
        {
            await Compiling.Begin(game).ConfigureAwait(false);
            Hosts.WarmUp();
        }
        catch (Exception failure)
        {
            Log.Error(failure, "compiling ahead");
        }
    }

    /// <summary>Asked to end from outside, the game saves first. Asked twice, it ends at once.</summary>
    static void CloseFirst(PosixSignalContext signal)
    {
        signal.Cancel = !Window.Closing;
        Window.Close();
    }

    [DllImport("kernel32")]
    static extern int AttachConsole(int process);
}
