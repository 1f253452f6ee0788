/*
 * Shows the newest sixteen log lines in a panel that outlives scene changes. Show builds or
 * destroys the single window. Hear shortens and colours each line on the thread that logged it and
 * puts it in a queue, and OnLateFrame copies the queue into the labels, both under the same lock.
 */
namespace Torvane;

/// <summary>The last lines of the log, in the colours of their tags, over whatever is on the screen. It takes no presses.</summary>
sealed class LogWindow : Component
{
    const int Lines = 16, LongestLine = 120, AboveAll = 950;
    const float LineHeight = 22;

    static LogWindow instance;

    readonly Label[] labels = new Label[Lines];
    readonly Queue<string> texts = new();
    /// <summary>
    /// Guarded by the lock on texts; spares rewriting the labels in frames without new lines.
    /// </summary>
    bool hasChanged;

    public static void Show(bool isShown)
    {
        if (isShown && instance == null)
            Build().Place();
        else if (!isShown && instance != null)
            instance.Host.Destroy();
    }

    protected override void OnWake()
    {
        instance = this;
        Log.Written += Hear;
    }

    protected override void OnDestroyed()
    {
        Log.Written -= Hear;
        if (instance == this)
            instance = null;
    }

    protected override void OnLateFrame()
    {
        lock (texts)
        {
            if (!hasChanged)
                return;
            hasChanged = false;
            var line = 0;
            // Hear never leaves more than Lines entries behind, so the index stays within the
            // labels. The oldest text comes first.
            foreach (var text in texts)
                labels[line++].Text = text;
        }
    }

    static SceneObject Build()
    {
        var window = new LogWindow();
        var panel = new Image(Picture.White, 720, Lines * LineHeight + 12, Color.Black.Fade(0.55f)).Pin(0.5f, 0).At(0, 0);
        // Label 0 sits on top, at 7.5 * 22 = 165 above the middle, and label 15 at -165, so new
        // lines appear at the bottom.
        for (var i = 0; i < Lines; i++)
            panel.Add(new Label("", 17, Ink.Ice, 704, LineHeight, Align.Left) { Rich = true }.At(0, ((Lines - 1) / 2f - i) * LineHeight)
                .Out(out window.labels[i]));
        var canvas = new Canvas("Log", AboveAll, SortingLayers.Of("dialog")) { panel }.Host;
        canvas.Add(window);
        canvas.Add(new DontDesTroyObject());
        return canvas;
    }

    /// <summary>On any thread.</summary>
    void Hear(LogLine line)
    {
        var text = line.Exception == null ? line.Text : $"{line.Text}: {line.Exception.Message}";
        var end = text.IndexOf('\n');
        if (end >= 0)
            text = text[..end];
        if (text.Length > LongestLine)
            text = text[..LongestLine];
        // The colour tags go on after the cutting, otherwise a long line could lose its closing
        // tag.
        if (line.Level != LogLevel.Info)
            text = $"<color={(line.Level == LogLevel.Error ? "#FF5A5A" : "#FFC933")}>{text}</color>";
        lock (texts)
        {
            texts.Enqueue(text);
            if (texts.Count > Lines)
                texts.Dequeue();
            hasChanged = true;
        }
    }
}
