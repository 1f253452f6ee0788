namespace Torvane;

/// <summary>
/// What the player does, by fixed names, for whoever balances the game. It is off unless a developer wants it, and nothing of it leaves this machine.
/// </summary>
public static class EventLog
{
    public static bool IsOn;

    /// <param name="values">Enumerations go by the names of their members.</param>
    public static void Add(string name, params ReadOnlySpan<(string Key, object Value)> values)
    {
        if (!IsOn)
            return;
        var line = "Event " + name;
        foreach (var (key, value) in values)
            line += FormattableString.Invariant($" {key}={value}");
        Log.Info(line);
    }
}
