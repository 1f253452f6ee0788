using System.Text;

namespace Torvane.Engine;

public enum LogLevel { Info, Warning, Error }

public readonly record struct LogLine(LogLevel Level, string Text, Exception Exception);

/// <summary>What the program reports. Errors are counted: a run that had one says so at its end.</summary>
public static class Log
{
    static readonly Lock gate = new();

    /// <summary>Hears every line, on the thread that wrote it.</summary>
    public static event Action<LogLine> Written;

    /// <summary>The least that the terminal is told. Whoever listens hears all.</summary>
    public static LogLevel Printed { get; set; } = LogLevel.Warning;

    /// <summary>Whether anybody would see an ordinary line, for those that are dear to write.</summary>
    public static bool IsFollowed => Printed == LogLevel.Info || Written != null;

    public static int Errors { get; private set; }

    /// <summary>How many of the errors came from an exception.</summary>
    public static int Failures { get; private set; }

    public static void Info(string text) => Write(new(LogLevel.Info, text, null));

    public static void Warn(string text) => Write(new(LogLevel.Warning, text, null));

    public static void Error(string text) => Write(new(LogLevel.Error, text, null));

    /// <summary>Logs a failure once, where it is handled, with what was being done and to what.</summary>
    public static void Error(Exception exception, string doing) => Write(new(LogLevel.Error, doing, exception));

    internal static void Reset()
    {
        Errors = Failures = 0;
        Written = null;
        Printed = LogLevel.Warning;
    }

    static void Write(LogLine line)
    {
        lock (gate)
        {
            if (line.Level == LogLevel.Error)
                Errors++;
            if (line.Exception != null)
                Failures++;
            if (line.Level >= Printed)
                Print(line.Exception == null ? $"{line.Level}: {line.Text}" : $"{line.Level}: {line.Text}: {line.Exception}");
        }
        Written?.Invoke(line);
    }

    static void Print(string text)
    {
        try
        {
            Console.Error.WriteLine(text.Contains("<color=") ? ForTerminal(text) : text);
        }
        catch (IOException)
        {
            // The terminal was closed, or the disk that takes the text is full. The game must still save.
        }
    }

    /// <summary>Colours as a terminal shows them. A file has none.</summary>
    static string ForTerminal(string text)
    {
        var markup = new Markup();
        markup.Read(text, 0, tags: true);
        var plain = new string(markup.Plain, 0, markup.Length);
        if (Console.IsErrorRedirected)
            return plain;
        var told = new StringBuilder();
        for (var i = 0; i < markup.Spans.Count; i++)
        {
            var (from, color, _) = markup.Spans[i];
            told.Append(markup.Spans[i].HasColor ? $"\e[38;2;{Byte(color.R)};{Byte(color.G)};{Byte(color.B)}m" : "\e[0m")
                .Append(plain, from, (i + 1 < markup.Spans.Count ? markup.Spans[i + 1].From : plain.Length) - from);
        }
        return told.Append("\e[0m").ToString();

        static int Byte(float part) => (int)(part * 255);
    }
}
