namespace Torvane;

/// <summary>The levels of players, from content/tuning/UserLevels.tsv: the experience that each takes, and what the talent costs that it opens.</summary>
public static class UserEXPManager
{
    public static readonly List<(int level, int exp, int cost)> listUserLv =
        [.. TuningTable.Rows("UserLevels").Select(static row => (row.Number(0), row.Number(1), row.Number(2)))];
}
