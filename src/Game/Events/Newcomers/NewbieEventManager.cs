namespace Torvane;

/// <summary>
/// The player's first seven days. Each day of play opens six quests more, but all of them count from the beginning. Their points open eight chests.
/// </summary>
public static partial class NewbieEventManager
{
    public const int Days = 7;

    const int FromLevel = 5;
    const string NEWBIEQUEST_LAST_DAY_PROGRESS = "NewbieEvent_LastDayProgress", NEWBIEQUEST_IS_CLAMED = "NewbieEvent_Quest_IsClaimed",
        CHEST_STATE = "NewbieEvent_ChestState", Over = "NewbieEvent_Over";

    /// <summary>By day.</summary>
    public static readonly QuestData7DaySO[][] QuestDatas = [.. TuningTable.Rows("NewbieQuests").Select(static row => row.ReadAll(QuestData7DaySO.Read))];

    public static readonly ChestSO[] ChestDatas =
        [.. TuningTable.Rows("NewbieChests").Select(static row => new ChestSO(row.Number(0), row.Read(1, PackTable.Read)))];

    // The signs ask for all of them each second.
    static readonly string[][] questKeys = [.. QuestDatas.Select(static (quests, day) => quests.Select((_, quest) => $"{NEWBIEQUEST_IS_CLAMED}{day}/{quest}")
        .ToArray())];
    static readonly string[] chestKeys = [.. ChestDatas.Select(static (_, chest) => CHEST_STATE + chest)];
    static readonly Dictionary<QuestData7DaySO.Type, string> progressKeys =
        Enum.GetValues<QuestData7DaySO.Type>().ToDictionary(static type => type, static type => NEWBIEQUEST_LAST_DAY_PROGRESS + type);

    /// <summary>Today, from 0 on. All days up to it are open.</summary>
    public static int GetDayTime() => Math.Clamp(ItemManager.GetDayTotalPlay(), 1, Days) - 1;

    public static bool IsNewbieEvent() => ItemManager.PlayerLevel >= FromLevel && ItemManager.GetDayTotalPlay() <= Days;

    /// <summary>The last day is over, and what was left of all seven is not given yet.</summary>
    public static bool HasRest => WKEncryptedData.GetBool(Over, setDefault: false);

    /// <summary>Until the last day is over, for who plays each day. A day without play does not count.</summary>
    public static TimeSpan TimeLeft => ItemManager.Now.Date.AddDays(Days - GetDayTime()) - ItemManager.Now;

    /// <summary>The points of all quests that were claimed.</summary>
    public static int GetCurrentEventItem()
    {
        var points = 0;
        for (var day = 0; day < Days; day++)
            for (var quest = 0; quest < QuestDatas[day].Length; quest++)
                if (IsClaimed(day, quest))
                    points += QuestData7DaySO.EventItem;
        return points;
    }

    public static void CompleteQuest(QuestData7DaySO.Type type, int value)
    {
        // How far the player has come is known; a new level is a battle, too.
        if (type == QuestData7DaySO.Type.Complete_Campaign_LV)
            type = QuestData7DaySO.Type.Campaign;
        Stored.AddCode(progressKeys[type], value);
    }

    public static int GetProgress(QuestData7DaySO.Type type) =>
        type == QuestData7DaySO.Type.Complete_Campaign_LV ? ItemManager.LevelsWon : DecodeData.Get(progressKeys[type]);

    public static bool IsClaimed(int day, int quest) => DecodeData.Get(questKeys[day][quest]) != 0;

    public static bool IsReady(int day, int quest)
    {
        var data = QuestDatas[day][quest];
        return day <= GetDayTime() && GetProgress(data.type) >= data.totalProgress && !IsClaimed(day, quest);
    }

    public static UIChest.State GetChestState(int chest) => GetChestState(chest, GetCurrentEventItem());

    static UIChest.State GetChestState(int chest, int points) => DecodeData.Get(chestKeys[chest]) != 0 ? UIChest.State.Open
        : points >= ChestDatas[chest].RequirementValue ? UIChest.State.Close : UIChest.State.Disable;

    /// <summary>How many quests of a day can be claimed.</summary>
    public static int Waiting(int day)
    {
        var waiting = 0;
        for (var quest = 0; quest < QuestDatas[day].Length; quest++)
            waiting += IsReady(day, quest) ? 1 : 0;
        return waiting;
    }

    /// <summary>How many quests and chests can be claimed.</summary>
    public static int Waiting()
    {
        var (waiting, points) = (0, GetCurrentEventItem());
        for (var day = 0; day < Days; day++)
            waiting += Waiting(day);
        for (var chest = 0; chest < ChestDatas.Length; chest++)
            waiting += GetChestState(chest, points) == UIChest.State.Close ? 1 : 0;
        return waiting;
    }

    /// <summary>False where there is nothing to claim.</summary>
    public static bool ClaimNewbieQuest(int day, int quest)
    {
        if (!IsReady(day, quest))
            return false;
        DecodeData.Set(questKeys[day][quest], 1);
        GoldInapp.UpdateCrystal(QuestData7DaySO.CrystalItem, CollectCrystal.Event, "", true, WKUtils.NewId_FromRandomLong(), TransactionSource.NewbieEvent);
        UIRewardAll.ShowCrystal(QuestData7DaySO.CrystalItem, isOnlyAnim: true);
        return true;
    }

    /// <summary>Takes all that are reached up to this one. False where it is out of reach, or empty.</summary>
    public static bool ClaimNewbieChest(int chest) =>
        IsFull(chest) && Present.Show([.. Enumerable.Range(0, chest + 1).Where(IsFull).Select(TakeChest)]);

    /// <summary>Claims all quests that are done, and takes the chests that they fill. False where there is nothing to claim.</summary>
    public static bool ClaimAll()
    {
        var isAny = false;
        for (var day = 0; day < Days; day++)
            for (var quest = 0; quest < QuestDatas[day].Length; quest++)
                isAny |= ClaimNewbieQuest(day, quest);
        return Enumerable.Range(0, ChestDatas.Length).LastOrDefault(IsFull, -1) is >= 0 and var last ? ClaimNewbieChest(last) : isAny;
    }

    /// <summary>Gives what was done and reached, but not claimed.</summary>
    internal static void GiveRest(Present present)
    {
        WKEncryptedData.SetBool(Over, false);
        for (var day = 0; day < Days; day++)
            for (var quest = 0; quest < QuestDatas[day].Length; quest++)
                if (IsReady(day, quest))
                {
                    DecodeData.Set(questKeys[day][quest], 1);
                    present.Give(TypeRewardAll.CRYSTAL, QuestData7DaySO.CrystalItem);
                }
        foreach (var gift in Enumerable.Range(0, ChestDatas.Length).Where(IsFull).SelectMany(static chest => TakeChest(chest).Items))
            present.Note(gift.Kind, gift.Amount);
    }

    static bool IsFull(int chest) => GetChestState(chest) == UIChest.State.Close;

    static Present TakeChest(int chest)
    {
        DecodeData.Set(chestKeys[chest], (int)UIChest.State.Open);
        var present = new Present(TransactionSource.NewbieEvent, DetailSource.NewbieEvent);
        present.Give(ChestDatas[chest].Rewards.Select(BrisaEventManager.UnlessOwned));
        AnalysticManager.ClaimNewbieCarnival(chest, GetDayTime());
        return present;
    }

    /// <summary>As if nothing had been done or claimed.</summary>
    internal static void ResetNewbieData()
    {
        foreach (var key in questKeys.SelectMany(static keys => keys).Concat(chestKeys).Concat(progressKeys.Values))
            DecodeData.Set(key, 0);
    }

    [Each(Turn.Date, 5)]
    static void Login()
    {
        CompleteQuest(QuestData7DaySO.Type.Login, 1);
        if (ItemManager.PlayerLevel >= FromLevel && ItemManager.GetDayTotalPlay() == Days + 1)
            WKEncryptedData.SetBool(Over, true);
    }
}
