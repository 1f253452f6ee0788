namespace Torvane;

/// <summary>
/// The quests of a track by their numbers, and the five gifts for their points. Each row of the table begins with the name of its quest; "gifts" has the gifts.
/// </summary>
/// <param name="kinds">The enumeration of the quests.</param>
public sealed class SODailyQuest(string table, Type kinds)
{
    const string Gifts = "gifts";

    readonly Dictionary<string, TuningRow> rows = TuningTable.ByKey(
        table,
        row => row.Read(0, name => name == Gifts || Enum.IsDefined(kinds, name) ? name : throw new FormatException($"There is no quest \"{name}\".")),
        static row => row);

    public DailyQuestInfo[] listQuest => field ??=
    [
        .. from kind in Enum.GetNames(kinds)
        let row = rows[kind]
        select new DailyQuestInfo(row[1], row.Number(2), row.Number(3), row.Name<GoSceneQuest>(4), row[5], row.Number(6, empty: 0)),
    ];

    public PackItem[] rewardStage => field ??= rows[Gifts].Read(1, PackTable.Read);
}

/// <param name="content">The key of a text that takes the target.</param>
/// <param name="battles">In the campaign: asked for instead while the player has not come as far as the quest's place. 0 for none.</param>
public sealed record DailyQuestInfo(string content, int target, int questPoint, GoSceneQuest goScene, string icon, int battles);
