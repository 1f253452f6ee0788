using System.Globalization;

namespace Torvane;

/// <summary>The quests of a track by their numbers, and the five gifts for their points. The last row of the table has the gifts.</summary>
public sealed class SODailyQuest(string table)
{
    readonly string[][] rows = [.. TuningTable.Rows(table)];

    public DailyQuestInfo[] listQuest => field ??=
    [
        .. rows.SkipLast(1).Select(static row => new DailyQuestInfo(row[0], Number(row[1]), Number(row[2]), Enum.Parse<GoSceneQuest>(row[3]), row[4], row.Length > 5 ? Number(row[5]) : 0)),
    ];

    public PackItem[] rewardStage => field ??= PackTable.Read(rows[^1][1]);

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

/// <param name="content">The key of a text that takes the target.</param>
/// <param name="battles">In the campaign: they are asked for instead while the player has not come as far as the quest's place. 0 where nothing stands in.</param>
public sealed record DailyQuestInfo(string content, int target, int questPoint, GoSceneQuest goScene, string icon, int battles);
