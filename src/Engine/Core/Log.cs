namespace Torvane.Engine;

public enum LogLevel { Info, Warning, Error }

public readonly record struct LogLine(LogLevel Level, string Text, Exception Exception);

/// <summary>What the program reports. Errors are counted: a run that had one says so at its end.</summary>
public static class Log
{
    static readonly Lock gate = new();

    /// <summary>Hears every line, on the thread that wrote it.</summary>
    public static event Action<LogLine> Written;

    public static int Errors { get; private set; }

    public static void Info(string text) => Write(new(LogLevel.Info, text, null));

    public static void Warn(string text) => Write(new(LogLevel.Warning, text, null));

    public static void Error(string text) => Write(new(LogLevel.Error, text, null));

    /// <summary>Logs a failure once, where it is handled, with what was being done and to what.</summary>
    public static void Error(Exception exception, string doing) => Write(new(LogLevel.Error, doing, exception));

    internal static void Reset()
    {
        Errors = 0;
        Written = null;
    }

    static void Write(LogLine line)
    {
        lock (gate)
        {
            if (line.Level == LogLevel.Error)
                Errors++;
            if (line.Level != LogLevel.Info)
                Print(line.Exception == null ? $"{line.Level}: {line.Text}" : $"{line.Level}: {line.Text}: {line.Exception}");
        }
        Written?.Invoke(line);
    }

    static void Print(string text)
    {
        try
        {
            Console.Error.WriteLine(text);
        }
        catch (IOException)
        {
            // The terminal was closed, or the disk that takes the text is full. The game must still save.
        }
    }
}
