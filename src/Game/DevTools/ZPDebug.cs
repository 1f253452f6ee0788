/*
 * Shows the latest log lines on a canvas above the game. Follow creates or destroys the one
 * instance; while it lives, Log.Written feeds Hear, which queues each line with the time it runs
 * out. OnFrame drops expired lines, and Write rebuilds the label from the queue after each change.
 */
namespace Torvane;

/// <summary>The log on the screen: each line stays a while. It is there while <see cref="WKDebug.showLogWindow"/> says so.</summary>
public sealed class ZPDebug : TSingleton<ZPDebug>
{
    const int Lines = 16, Longest = 90;
    const double Seconds = 8;

    readonly Queue<(string Text, double Until)> lines = new();
    Label text;

    public static void LogMessage(string msg, bool error)
    {
        if (error)
            Log.Error(msg);
        else
            Log.Info(msg);
    }

    /// <summary>Comes or goes, as the switch stands.</summary>
    public static void Follow()
    {
        if (WKDebug.showLogWindow)
            _ = Instance;
        else if (hasInstance)
            _instance.Host.Destroy();
    }

    protected override void OnWake()
    {
        new Canvas("Log", order: 880) { new Label("", 17, Ink.Ice, 700, 420, Align.Left) { Outline = 2 }.Pin(0, 0).At(10, 40).Out(out text) }.Host.Transform.SetParent(Transform);
        Log.Written += Hear;
    }

    /// <summary>
    /// Without this the log's event would go on calling, and holding, a destroyed window.
    /// </summary>
    protected override void OnDestroyed() => Log.Written -= Hear;

    protected override void OnFrame()
    {
        // Lines all last equally long, so the oldest, at the head, runs out first and no other
        // needs a look.
        if (lines.Count == 0 || lines.Peek().Until > Time.Real)
            return;
        lines.Dequeue();
        Write();
    }

    /// <summary>Lines come from any thread.</summary>
    void Hear(LogLine line) => MainThread.Post(() =>
    {
        // A posted line may run after the window has gone, with its label.
        if (IsDestroyed)
            return;
        // One row per entry: 16 entries never make more than 16 rows.
        var first = line.Text.Split('\n')[0];
        lines.Enqueue((first.Length > Longest ? first[..Longest] : first, Time.Real + Seconds));
        if (lines.Count > Lines)
            lines.Dequeue();
        Write();
    });

    void Write() => text.Text = string.Join('\n', lines.Select(static line => line.Text));
}
