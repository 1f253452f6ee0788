namespace Torvane;

/// <summary>Whether timed rounds run, and with which rules.</summary>
public class PvpMultiverseSetting
{
    public bool enable, ontime;

    /// <summary>Milliseconds to the end of this period, and to the next one.</summary>
    public long tillEndMs, tillNextMs;

    public List<int> modes = [2, 3, 4, 5];
}
