/*
 * Starts the program as a process of its own and judges it from outside, by its output, its exit
 * code and the files it leaves. Tests that want the report of a good run go through Run; those
 * that expect a failure, a signal or a hang hold the process themselves. xUnit makes a new
 * instance for each test, so each has an empty folder of its own, deleted after it.
 */
using System.Diagnostics;
using System.Net.Sockets;
using System.Text.Json.Nodes;

namespace Torvane.Tests;

/// <summary>The program itself, as a person or a script starts it.</summary>
public sealed class ProgramTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("torvane-test-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static JsonObject Run(string options)
    {
        using var program = GameProgram.Start(options);
        // Read to the end before the wait: a program whose output fills the pipe would stand
        // still, and both would wait for each other. The whole output must be one JSON value, or
        // Parse throws.
        var line = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        Assert.True(program.ExitCode == 0, line + program.StandardError.ReadToEnd());
        return JsonNode.Parse(line).AsObject();
    }

    [Fact]
    public void A_run_saves_its_picture_and_tells_in_one_line_how_it_went()
    {
        var picture = Path.Combine(folder, "deep", "shot.png");
        var report = Run($"--scene Gallery --page Kit --seconds 0.5 --shot \"{picture}\"");
        // The names are compared in their order too, so a member added, renamed or moved in the
        // report fails here.
        Assert.Equal(["scene", "level", "state", "seconds", "frames", "fps", "slowest", "errors", "chance"], report.Select(member => member.Key));
        Assert.Equal(("Gallery", 0.5, 0), ((string)report["scene"], (double)report["seconds"], (int)report["errors"]));
        var shot = Texture.Read(File.ReadAllBytes(picture));
        Assert.Equal((720, 1280), (shot.Width, shot.Height));
    }

    [Fact]
    public void A_battle_goes_the_same_way_whether_anybody_watches_or_not()
    {
        const string Battle = "--scene Level --level 3 --bot --seed 3 --seconds 20";
        var unseen = Run(Battle + " --fast");
        var seen = Run(Battle + " --speed 30");
        Assert.Equal("Playing", (string)unseen["state"]);
        Assert.Equal((float)unseen["chance"], (float)seen["chance"]);
        // Another seed has to end with another chance, else the equality above would prove little.
        // Only the seed is replaced; level 3 stays.
        Assert.NotEqual((float)unseen["chance"], (float)Run(Battle.Replace("seed 3", "seed 4") + " --fast")["chance"]);
    }

    [Fact]
    public void Who_wanted_a_new_game_has_it_at_the_next_start()
    {
        string Start(string options) => (string)Run($"{options} --seconds 6 --fast --data \"{folder}\"")["scene"];
        // Its answer is not needed: it fills the folder, which the starts here share, so that the
        // next one finds a player and goes Home.
        Start("--level 7");
        Assert.Equal("Home", Start(""));
        File.WriteAllText(Path.Combine(folder, SyncGameManager.Mark), "");
        Assert.Equal("Level", Start("")); // the first battle of all
        Assert.False(File.Exists(Path.Combine(folder, SyncGameManager.Mark)));
    }

    [Fact]
    public void Interrupted_in_its_terminal_it_saves_first()
    {
        using var program = GameProgram.Start($"--data \"{folder}\"");
        var patience = Stopwatch.StartNew();
        // A stored file shows that the program is under way; a signal sent earlier might end it
        // before it has anything to save.
        while (!File.Exists(Path.Combine(folder, "encData3")) && patience.Elapsed.TotalSeconds < 30)
            Thread.Sleep(20);
        var asked = DateTime.UtcNow;
        // The minus before the number means the whole process group, as with Ctrl+C in a terminal;
        // -- keeps kill from taking it for an option.
        using var end = Process.Start("kill", ["-INT", "--", $"-{program.Id}"]);
        var hasEnded = program.WaitForExit(30_000);
        program.Kill();
        Assert.True(hasEnded);
        Assert.True(program.ExitCode == 0, program.StandardError.ReadToEnd());
        Assert.Contains(Directory.GetFiles(folder), file => File.GetLastWriteTimeUtc(file) >= asked);
    }

    [Fact]
    public void Without_a_driver_for_its_pictures_it_says_what_to_install()
    {
        using var program = GameProgram.Start($"--data \"{folder}\" --seconds 1 --shot \"{folder}/a.png\"", drivers: folder);
        Assert.Contains("apt-get install", program.StandardError.ReadToEnd());
        program.WaitForExit();
        Assert.Equal(1, program.ExitCode);
    }

    [Fact]
    public void It_ends_also_where_the_sound_server_never_answers()
    {
        var line = Path.Combine(folder, "sound");
        using var server = new System.Net.Sockets.Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        server.Bind(new UnixDomainSocketEndPoint(line));
        // It listens but accepts nobody: a connection can be made, and then no answer comes.
        server.Listen();
        using var program = GameProgram.Start($"--data \"{folder}\" --scene Gallery --seconds 1", sound: "unix:" + line);
        var hasEnded = program.WaitForExit(60_000);
        program.Kill();
        Assert.True(hasEnded);
    }

    [Fact]
    public void It_begins_also_where_NET_is_told_to_know_no_languages()
    {
        using var program = GameProgram.Start("--seconds 6 --fast", neutral: true);
        var report = JsonNode.Parse(program.StandardOutput.ReadToEnd());
        Assert.Equal(("Level", 0), ((string)report["scene"], (int)report["errors"]));
    }

    [Theory]
    [InlineData("--speed x", "--speed needs a whole number")]
    [InlineData("--data \"\"", "--data needs a value")]
    [InlineData("--sped 2", "There is no option \"--sped\"")]
    [InlineData("--fast --scene Nowhere", "There is no scene \"Nowhere\"")]
    public void A_slip_of_the_pen_is_told(string options, string told)
    {
        // The good folder comes last, so an empty --data has to be told even though a valid one
        // follows.
        using var program = GameProgram.Start($"{options} --data \"{folder}\"");
        Assert.Contains(told, program.StandardError.ReadToEnd());
        program.WaitForExit();
        Assert.Equal(2, program.ExitCode);
    }
}
