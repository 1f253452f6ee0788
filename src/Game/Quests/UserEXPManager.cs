namespace Torvane;

/// <summary>The levels of players.</summary>
[StandIn]
public static partial class UserEXPManager
{
    /// <summary>A row for each level.</summary>
    public static List<(int level, int exp, int cost)> listUserLv = [.. Enumerable.Range(0, 200).Select(level => (level, level * 100, level * 500))];
}
