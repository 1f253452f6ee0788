using System.Globalization;

namespace Torvane;

/// <summary>The levels of players, from content/tuning/UserLevels.tsv: the experience that each takes, and what the talent costs that it opens.</summary>
public static class UserEXPManager
{
    public static readonly List<(int level, int exp, int cost)> listUserLv =
    [
        .. TuningTable.Rows("UserLevels", static row => Array.ConvertAll(row, static cell => int.Parse(cell, CultureInfo.InvariantCulture)))
            .Select(static row => (row[0], row[1], row[2])),
    ];
}
