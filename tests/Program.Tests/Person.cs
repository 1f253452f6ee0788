using System.Diagnostics;
using System.Text;
using System.Text.Json.Nodes;

namespace Torvane.Tests;

/// <summary>
/// Somebody who plays with a real mouse in the real window. He asks the program what he sees, presses only that, and waits for what
/// should come of it, never for a time.
/// </summary>
sealed class Person : IDisposable
{
    /// <summary>Frames of logic for each one drawn: in battles, and in menus.</summary>
    public const int Quick = 20, Brisk = 2;

    /// <summary>On which he begins. On some others something is given that nobody expects here.</summary>
    public static readonly DateTime Day = new(2026, 12, 8);

    const int Patience = 60; // seconds for an answer

    /// <summary>Seconds of the game: on a busy machine it takes longer to get there.</summary>
    const int Longest = 300;

    readonly Process program;
    readonly StringBuilder complaints = new();
    readonly string display;

    public Person(string data, string options = "")
    {
        program = GameProgram.Start($"--ask --seed 1 --date {Day:yyyy-MM-dd} --data \"{data}\" {options}", "en_US.UTF-8");
        program.ErrorDataReceived += (_, line) => complaints.AppendLine(line.Data);
        program.BeginErrorReadLine();
        display = (string)Look()["display"];
    }

    /// <summary>The program does not even notice: what it has not stored by now is lost.</summary>
    public void Dispose()
    {
        program.Kill();
        program.WaitForExit();
        program.Dispose();
    }

    public JsonNode Look() => Ask("look");

    public void SetSpeed(int speed) => Ask($"speed {speed}");

    public void WaitFor(string what, Func<JsonNode, bool> condition)
    {
        var seen = Look();
        for (var end = (double)seen["seconds"] + Longest; !condition(seen); seen = Look())
            Assert.True((double)seen["seconds"] < end, $"Waited in vain for {what}. There is: {seen}\n{complaints}");
    }

    public void WaitForScene(string name) => WaitFor("the scene " + name, seen => (string)seen["scene"] == name);

    public void WaitForControl(string control) => WaitFor($"a control \"{control}\"", seen => Place(seen, control) != null);

    public void WaitForText(string text) => WaitFor($"\"{text}\"", SeesText(text));

    public static Func<JsonNode, bool> SeesText(string text) => seen => Texts(seen).Contains(text);

    /// <summary>Presses what bears this text or icon, once it is there and stands still.</summary>
    public void Press(string control)
    {
        const double Seeing = 0.5; // seconds: he does not press blindly what comes up under his finger
        (int, int)? place = null;
        double since = 0;
        WaitFor($"a control \"{control}\"", seen =>
        {
            var now = (double)seen["seconds"];
            if (Place(seen, control) is var next && next != place)
                (place, since) = (next, now);
            return place != null && now - since > Seeing;
        });
        var (x, y) = place.Value;
        Hand($"mousemove {x} {y} mousedown 1");
        Look(); // so long the finger stays down
        Hand("mouseup 1");
    }

    public void PressRight()
    {
        Hand("mousedown 3");
        Look();
        Hand("mouseup 3");
    }

    /// <summary>Moves the mouse a little, wherever it is.</summary>
    public void Nudge(int x, int y) => Hand($"mousemove_relative -- {x} {y} sleep 0.05");

    /// <summary>As when the machine sleeps.</summary>
    public void Halt(int seconds)
    {
        using var halt = Process.Start("sh", ["-c", $"kill -STOP {program.Id}; sleep {seconds}; kill -CONT {program.Id}"]);
        halt.WaitForExit();
    }

    /// <summary>Its upper left corner stays; the mouse stands in it.</summary>
    public void Resize(int width, int height) => Hand($"search --name Torvane windowsize {width} {height} mousemove 400 400");

    /// <summary>The ship on the screen, once it rests.</summary>
    public (int X, int Y) FindShip()
    {
        (int, int) last = default, at = default;
        WaitFor("a ship that rests", seen =>
        {
            last = at;
            at = seen["ship"] is { } ship ? ((int)ship["x"], (int)ship["y"]) : default;
            return at != default && at == last && Place(seen, "pause") is var (_, bottom) && at.Item2 < bottom;
        });
        return at;
    }

    /// <summary>Flies from side to side until something holds: low over the ground, or high, where the enemies are.</summary>
    public void FlyUntil(string what, Func<JsonNode, bool> condition, bool high = false)
    {
        const int Left = 290, Right = 990, Low = 1250; // the window stands in the middle of a screen of 1280 × 1500
        // The ship follows each move of the finger: pushed into the corner, it is where the finger is.
        Hand($"mousemove {Right} 500 mousedown 1");
        Look();
        Hand(string.Join(" ", Enumerable.Range(1, 20).Select(i => $"mousemove {Right - i * 35} {500 + i * 44} sleep 0.015")));
        var turn = 0;
        WaitFor(what, seen =>
        {
            if (condition(seen))
                return true;
            var height = Low - turn / 2 % 3 * 120 - (high ? 600 : 0);
            var way = Enumerable.Range(0, 15).Select(i => Left + i * (Right - Left) / 14);
            Hand(string.Join(" ", (turn++ % 2 == 0 ? way : way.Reverse()).Select(x => $"mousemove {x} {height} sleep 0.015")));
            return false;
        });
        Hand("mouseup 1");
    }

    static IEnumerable<string> Texts(JsonNode seen) => seen["texts"].AsArray().Select(text => (string)text);

    static (int, int)? Place(JsonNode seen, string control) => seen["controls"].AsArray()
        .Where(one => $"{one["text"]} ".StartsWith(control + " ") || ((string)one["pictures"]).Split(' ').Contains("ui/icons/" + control))
        .Select(one => ((int, int)?)((int)one["x"], (int)one["y"])).FirstOrDefault();

    JsonNode Ask(string question)
    {
        program.StandardInput.WriteLine(question);
        program.StandardInput.Flush();
        while (Next() is { } line)
            if (line.StartsWith('{'))
                return JsonNode.Parse(line);
        program.WaitForExit();
        throw new InvalidOperationException($"The game has ended. It said:\n{complaints}");
    }

    string Next()
    {
        var line = program.StandardOutput.ReadLineAsync();
        Assert.True(line.Wait(Patience * 1000), "The game does not answer.");
        return line.Result;
    }

    void Hand(string does)
    {
        var start = new ProcessStartInfo("xdotool", does) { Environment = { ["DISPLAY"] = display } };
        using var hand = Process.Start(start);
        Assert.True(hand.WaitForExit(Patience * 1000) && hand.ExitCode == 0, "xdotool " + does);
    }
}
