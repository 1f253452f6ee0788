/*
 * Covers developer logging, crash reports and the on-screen log. The constructor subscribes to
 * Log.Written and keeps each line as its level, a space and its text, and the tests then compare
 * or filter that list. xUnit builds a new instance for each test, so each has its own game and its
 * own list.
 */
namespace Torvane.Tests;

public class LogTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> lines = [];

    public LogTests() => Log.Written += line => lines.Add($"{line.Level} {line.Text}");

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Both steps are needed: with the flag alone a developer's line stays unwritten, as the first
    /// test shows with "unheard". Tests that bring a WKDebug.json write it before calling this.
    /// </summary>
    void Develop()
    {
        WKDebug.logging = true;
        new SceneObject("Panel") { new WKDebugHotkey() }.Place();
    }

    [Fact]
    public void OrdinaryLinesAreForDevelopers()
    {
        WKDebug.logging = true;
        WKDebug.Log(DevId.Torm, "unheard");
        Develop();
        WKDebug.Log(DevId.Torm, "heard");
        WKDebug.Log((string)null, "plain");
        Assert.Equal(["Info <color=#25CC4A>[Torm] heard</color>", "Info plain"], lines.Where(line => !line.Contains("config file")));
    }

    [Fact]
    public void TheFileSwitchesTagsAndColours()
    {
        // Torm is silenced by its false. Pavo and Velko are missing from logEnabledDevs and are
        // still written, Velko without a colour tag because it has no colour here either.
        Files.Write("WKDebug.json", """{"logEnabledDevs":{"Torm":false},"logHexColors":{"Pavo":"FF0000"}}""");
        Develop();
        WKDebug.Log(DevId.Torm, "off");
        WKDebug.Log(DevId.Pavo, "red");
        WKDebug.Log(DevId.Velko, "not in the file");
        Assert.Equal(["Info <color=#FF0000>[Pavo] red</color>", "Info [Velko] not in the file"], lines.Where(line => line.Contains('[')));
    }

    [Fact]
    public void ABrokenFileStopsNothing()
    {
        Files.Write("WKDebug.json", "{");
        Develop();
        WKDebug.Log(DevId.Torm, "heard");
        Assert.Contains(lines, line => line.Contains("heard"));
    }

    [Fact]
    public void ErrorsAreAlwaysWrittenWithTheVersion()
    {
        // Develop is not called, so the error has to get through without developer logging. It
        // yields two lines, an Error followed by an Info.
        game.Expect("av1.0 uv202504280 broken");
        WKDebug.LogError("broken");
        Assert.Equal(["Error", "Info"], lines.Select(line => line.Split(' ')[0]));
    }

    [Fact]
    public void LongLinesAreSplit()
    {
        WKDebug.useLogSplit = true;
        WKDebug.LogSplit(new string('x', 2500), colorHex: "FFFFFF");
        // The extra 23 characters are the colour tags around the first piece: 15 for the opening
        // tag and 8 for the closing one. The subtracted "Info " is the prefix added by the
        // constructor's handler.
        Assert.Equal([1000 + 23, 1000, 502], lines.Select(line => line.Length - "Info ".Length));
    }

    [Fact]
    public void FailuresOfAListedPlayerAreReported()
    {
        var reports = new List<string>();
        // Stands in for the network: it keeps the bodies sent to the report address and answers
        // each request with 200.
        Web.Server = request =>
        {
            if (request.Url == "https://reports.example/")
                reports.Add(System.Text.Encoding.UTF8.GetString(request.Body));
            return new(200, "");
        };
        // A Running file that exists at the start marks a run that never quit properly. Its
        // content, 6.2, turns up in the report as the version that broke off, and Frame.Quit
        // deletes the file.
        Files.Write("Running", "6.2");
        var settings = new ExtraConfig { bta = "https://reports.example/", btus = ["somebody else"], btrpm = 2 };
        CrashReporter.Apply(settings);
        Fail();
        Assert.Empty(reports);

        // Reports go out only once the current id is listed in btus. Fail then runs twice, yet the
        // star appears in just one report, next to the one about the interrupted run.
        settings.btus = [WKEncryptedData.GetCurrentId()];
        CrashReporter.Apply(settings);
        Fail();
        Fail();
        Assert.Collection(reports, report => Assert.Contains("version 6.2, broke off", report), report => Assert.Contains("no such star", report));
        Frame.Quit();
        Assert.False(Files.Exists("Running"));
    }

    [Fact]
    public void TheLogCanBeReadOnTheScreen()
    {
        ItemManager.ToggelDebug();
        game.Step();
        Log.Info("a line\nand its second");
        game.Step();
        // The text was logged with a line break, and its first line has a label to itself.
        Assert.Contains(Scenes.FindAll<Label>(), label => label.Text == "a line");
        ItemManager.ToggelDebug();
        game.Step();
        Assert.DoesNotContain(Scenes.FindAll<Label>(), label => label.Text == "a line");
    }

    /// <summary>
    /// The error is announced to the game before it is logged, and two frames pass afterwards so
    /// that a report can go out before the caller looks.
    /// </summary>
    void Fail()
    {
        game.Expect("loading a star");
        Log.Error(new InvalidOperationException("no such star"), "loading a star");
        game.Step(2);
    }
}
