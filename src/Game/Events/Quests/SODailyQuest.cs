using System.Globalization;

namespace Torvane;

/// <summary>
/// The quests of a track by their numbers, and the five gifts for their points. Each row of the table begins with the name of its quest; "gifts" has the gifts.
/// </summary>
/// <param name="kinds">The enumeration of the quests.</param>
public sealed class SODailyQuest(string table, Type kinds)
{
    readonly Dictionary<string, string[]> rows = TuningTable.Rows(table).ToDictionary(static row => row[0]);

    public DailyQuestInfo[] listQuest => field ??=
    [
        .. from kind in Enum.GetNames(kinds)
        select TuningTable.Read(table, rows[kind], static row =>
            new DailyQuestInfo(row[1], Number(row[2]), Number(row[3]), Enum.Parse<GoSceneQuest>(row[4]), row[5], row.Length > 6 ? Number(row[6]) : 0)),
    ];

    public PackItem[] rewardStage => field ??= TuningTable.Read(table, rows["gifts"], static row => PackTable.Read(row[1]));

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

/// <param name="content">The key of a text that takes the target.</param>
/// <param name="battles">In the campaign: asked for instead while the player has not come as far as the quest's place. 0 for none.</param>
public sealed record DailyQuestInfo(string content, int target, int questPoint, GoSceneQuest goScene, string icon, int battles);
