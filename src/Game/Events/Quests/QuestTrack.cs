using static Torvane.NewDailyQuestID;

namespace Torvane;

/// <summary>
/// Quests that begin anew with each day or each week. What was done for them and what was claimed lies in the store, by the number of the quest. Claimed quests
/// give points, and the points open five gifts.
/// </summary>
public sealed class QuestTrack
{
    const int PassExp = 100;
    const string LevelOfWeek = "WeeklyQuestLevel", LevelOfDay = "DailyQuestLevel", NumberOfDay = "DailyQuestNumber";

    public static readonly int[] pointStage = [20, 40, 60, 80, 100];

    /// <summary>Three of them count double, others each day.</summary>
    static readonly NewDailyQuestID[] turns = [PLAY_PVP, PLAY_CAMPAIGN, PLAY_BOSSMODE, PLAY_EVENT, UPGRADE, PLAY_ENDLESS, OPEN_CHEST];

    readonly bool isDaily;
    readonly string progress, claimed, claimedStage;

    QuestTrack(string table, bool isDaily, string progress, string claimed, string claimedStage)
    {
        (this.isDaily, this.progress, this.claimed, this.claimedStage) = (isDaily, progress, claimed, claimedStage);
        Table = new(table, isDaily ? typeof(NewDailyQuestID) : typeof(NewWeekyQuestID));
    }

    public static QuestTrack Daily { get; } = new("DailyQuests", true, GAMESTATE.DAILY_QUEST_PROGRESS,
        GAMESTATE.CLAIM_DAILY_QUEST, GAMESTATE.CLAIM_DAILY_QUEST_STAGE);

    public static QuestTrack Weekly { get; } = new("WeeklyQuests", false,
        GAMESTATE.WEEKLY_QUEST_PROGRESS, GAMESTATE.CLAIM_WEEKLY_QUEST, GAMESTATE.CLAIM_WEEKLY_QUEST_STAGE);

    public SODailyQuest Table { get; }

    /// <summary>The points of the quests that were claimed.</summary>
    public int Points
    {
        get
        {
            var points = 0;
            for (var quest = 0; quest < Table.listQuest.Length; quest++)
                if (IsClaimed(quest))
                    points += PointsOf(quest);
            return points;
        }
    }

    /// <summary>How many quests and gifts can be claimed.</summary>
    public int Waiting
    {
        get
        {
            var points = Points;
            return Enumerable.Range(0, Table.listQuest.Length).Count(quest => IsDone(quest) && !IsClaimed(quest))
                + Enumerable.Range(0, pointStage.Length).Count(stage => GetStageState(stage, points) == UIChest.State.Close);
        }
    }

    /// <summary>Today it counts double.</summary>
    public bool IsDouble(int quest)
    {
        const int AtOnce = 3;
        var turn = isDaily ? Array.IndexOf(turns, (NewDailyQuestID)quest) : -1;
        return turn >= 0 && (turn + AtOnce * WKEncryptedData.GetInt(NumberOfDay, ItemManager.GetDayTotalPlay(), setDefault: false)) % turns.Length < AtOnce;
    }

    public int PointsOf(int quest) => (IsDouble(quest) ? 2 : 1) * Table.listQuest[quest].questPoint;

    public int GetProgress(int quest) => DecodeData.Get(progress + quest);

    /// <summary>It goes on after the target is reached.</summary>
    public void AddProgress(int quest, int value)
    {
        if (value != 0)
            Stored.AddCode(progress + quest, value);
    }

    /// <summary>
    /// What this player is asked for, and how much of it he has done. So a newcomer can reach all stages, too. A place that opens during the day changes
    /// nothing until the next one, as what was done would be lost.
    /// </summary>
    public (DailyQuestInfo Quest, int Progress) Asked(int quest)
    {
        const int Campaign = (int)PLAY_CAMPAIGN, GoldOfLevel = 3000;
        var (info, progress) = (Table.listQuest[quest], GetProgress(quest));
        if (!isDaily && quest == (int)NewWeekyQuestID.EARN_GOLD) // a strong player earns much more, but what is asked stays for the week
            info = info with { target = Math.Max(info.target, GoldOfLevel * WKEncryptedData.GetInt(LevelOfWeek)) };
        var level = WKEncryptedData.GetInt(LevelOfDay, ItemManager.PlayerLevel, setDefault: false);
        return info.battles == 0 || progress >= info.target || QuestWay.Of(info.goScene)?.FromLevel <= level ? (info, progress)
            : (Table.listQuest[Campaign] with { target = info.battles, questPoint = info.questPoint }, GetProgress(Campaign));
    }

    public bool IsDone(int quest)
    {
        var (asked, progress) = Asked(quest);
        return progress >= asked.target;
    }

    public bool IsClaimed(int quest) => DecodeData.Get(claimed + quest) != 0;

    public UIChest.State GetStageState(int stage) => GetStageState(stage, Points);

    /// <summary>What a stage gives this player. Gold grows with his level, until a chest takes its place, which grows by itself.</summary>
    public PackItem GiftOf(int stage)
    {
        const int FirstVipWithTwice = 10, FirstLevelWithChest = 100, GoldOfLevel = 50;
        var gift = Table.rewardStage[stage];
        if (gift.Kind == TypeRewardAll.GOLD)
            gift = ItemManager.PlayerLevel >= FirstLevelWithChest
                ? new(TypeRewardAll.NORMAL_CHEST, 1)
                : gift with { Amount = Math.Max(gift.Amount, GoldOfLevel * ItemManager.PlayerLevel) };
        return isDaily && DecodeData.Get(GAMESTATE.VIP) >= FirstVipWithTwice ? gift with { Amount = 2 * gift.Amount } : gift;
    }

    /// <summary>False where there is nothing to claim.</summary>
    public bool Claim(int quest)
    {
        if (!IsDone(quest) || IsClaimed(quest))
            return false;
        DecodeData.Set(claimed + quest, 1);
        BattlePassManager.SetBattlePassEXP(PassExp);
        PavoRequestBehaviour.ContributeClanPoint(isDaily ? ClanPointSupply.DailyQuest : ClanPointSupply.WeeklyQuest2,
            isDaily ? ClanConfig.instance.dqcp : ClanConfig.instance.wq2cp);
        return true;
    }

    /// <summary>
    /// Claims all quests that are done, and takes the gifts that their points open; today's take those for the gold of battles along. False where there is
    /// nothing to claim.
    /// </summary>
    public bool ClaimAll()
    {
        var before = Points;
        for (var quest = 0; quest < Table.listQuest.Length; quest++)
            Claim(quest);
        if (Points > before)
            UIRewardAll.ShowItem([(int)(isDaily ? TypeRewardAll.DAILY_QUEST_POINT : TypeRewardAll.WEEKLY_QUEST_POINT)], [Points - before], isOnlyAnim: true);
        var gifts = Enumerable.Range(0, pointStage.Length).Where(IsReached).Select(TakeStage);
        return Present.Show([.. gifts, .. isDaily ? DailyTaskManager.TakeAll() : []]) || Points > before;
    }

    bool IsReached(int stage) => GetStageState(stage) == UIChest.State.Close;

    Present TakeStage(int stage)
    {
        const int CoinsOfEvent = 10, StageOfBox = 2;
        DecodeData.Set(claimedStage + stage, 1);
        var (kind, amount, _) = GiftOf(stage);
        var gifts = new Present(isDaily ? TransactionSource.DailyQuest : TransactionSource.WeekyQuest, DetailSource.DailyQuest);
        gifts.Give(kind, amount);
        if (stage == pointStage.Length - 1)
            gifts.Give(TypeRewardAll.PILOT_ITEM_RECHARGE, amount);
        if (isDaily && stage == StageOfBox && ItemManager.isEasterEggEvent)
            gifts.Give(TypeRewardAll.EASTER_EGG, 1);
        if (ItemManager.isCurrentEvent && ItemManager.PlayerLevel >= SyncDataUtil.LEVEL_EVENT)
        {
            gifts.Give(TypeRewardAll.COIN_EVENT, ItemManager.GetSubEvent() == 1 ? 2 * CoinsOfEvent : CoinsOfEvent);
            UIRewardAll.isShowEvent = EventController.IsOpen;
        }
        return gifts;
    }

    /// <summary>What was not claimed by now is lost.</summary>
    public void Renew()
    {
        if (isDaily)
        {
            WKEncryptedData.SetInt(NumberOfDay, ItemManager.GetDayTotalPlay());
            WKEncryptedData.SetInt(LevelOfDay, ItemManager.PlayerLevel);
        }
        else
            WKEncryptedData.SetInt(LevelOfWeek, ItemManager.PlayerLevel);
        for (var quest = 0; quest < Table.listQuest.Length; quest++)
        {
            DecodeData.Set(progress + quest, 0);
            DecodeData.Set(claimed + quest, 0);
        }
        for (var stage = 0; stage < pointStage.Length; stage++)
            DecodeData.Set(claimedStage + stage, 0);
    }

    UIChest.State GetStageState(int stage, int points) =>
        DecodeData.Get(claimedStage + stage) != 0 ? UIChest.State.Open : points >= pointStage[stage] ? UIChest.State.Close : UIChest.State.Disable;
}
