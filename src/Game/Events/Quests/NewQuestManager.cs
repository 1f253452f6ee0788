namespace Torvane;

/// <summary>What counts for the quests of the day and of the week, told by whoever sees it happen.</summary>
public static class NewQuestManager
{
    const int LongestPlay = 19; // minutes

    /// <summary>What the next screen opens at once.</summary>
    public static bool isGoSpin, isGoMatrix;

    /// <summary>A quest leads to this mode: the campaign map opens its tab.</summary>
    public static bool isGoEndless, isGoBoss, isGoHero;

    /// <summary>What a battle counts for, by its mode. An endless run counts for the day where it begins.</summary>
    static readonly Dictionary<GamePlayMode, (NewDailyQuestID? Daily, QuestData7DaySO.Type OfNewcomer)> battles = new()
    {
        [GamePlayMode.Campaign] = (NewDailyQuestID.PLAY_CAMPAIGN, QuestData7DaySO.Type.Campaign),
        [GamePlayMode.Endless] = (null, QuestData7DaySO.Type.Endless),
        [GamePlayMode.BossCampaign] = (NewDailyQuestID.PLAY_BOSSMODE, QuestData7DaySO.Type.Boss),
        [GamePlayMode.MiniBoss] = (NewDailyQuestID.PLAY_BOSSMODE, QuestData7DaySO.Type.Boss),
        [GamePlayMode.PVP] = (NewDailyQuestID.PLAY_PVP, QuestData7DaySO.Type.PVP),
        [GamePlayMode.Survival] = (NewDailyQuestID.PLAY_PVP, QuestData7DaySO.Type.PVP),
        [GamePlayMode.DailyChallenge] = (NewDailyQuestID.PLAY_EVENT, QuestData7DaySO.Type.None),
        [GamePlayMode.BossRush] = (NewDailyQuestID.PLAY_EVENT, QuestData7DaySO.Type.None),
        [GamePlayMode.RaduvizoZ] = (NewDailyQuestID.PLAY_EVENT, QuestData7DaySO.Type.None),
        [GamePlayMode.Event] = (NewDailyQuestID.PLAY_EVENT, QuestData7DaySO.Type.None),
    };

    /// <summary>The second of this run up to which the time was counted.</summary>
    static int saveTime;

    public static void SetDailyQuestProgress(NewDailyQuestID quest, int value)
    {
        QuestTrack.Daily.AddProgress((int)quest, value);
        if (value != 0 && quest != NewDailyQuestID.LOGIN)
            BrisaEventManager.ChangeQuestData(quest, value);
    }

    public static void SetWeeklyQuestProgress(NewWeekyQuestID quest, int value) => QuestTrack.Weekly.AddProgress((int)quest, value);

    /// <summary>For the result screen of each mode, once a battle.</summary>
    public static void CountBattle(GamePlayMode mode)
    {
        if (!battles.TryGetValue(mode, out var quests))
            return;
        if (quests.Daily is { } daily)
            SetDailyQuestProgress(daily, 1);
        if (quests.OfNewcomer != QuestData7DaySO.Type.None)
            NewbieEventManager.CompleteQuest(quests.OfNewcomer, 1);
    }

    /// <summary>Counts whole minutes in the game, wherever the player is.</summary>
    public static void CheckPlayTime()
    {
        var minutes = ((int)Time.Real - saveTime) / 60;
        if (minutes == 0)
            return;
        saveTime += minutes * 60;
        if (QuestTrack.Daily.GetProgress((int)NewDailyQuestID.PLAY_TIME) <= LongestPlay)
            SetDailyQuestProgress(NewDailyQuestID.PLAY_TIME, minutes);
    }

    [Each(Turn.Day, 40)]
    static void TellBoards() => BrisaEventManager.ChangeQuestData(NewDailyQuestID.LOGIN, 1);

    [Each(Turn.Day, 52)]
    static void RenewDailyQuest() => QuestTrack.Daily.Renew();

    [Each(Turn.Week, 2)]
    static void RenewWeeklyQuest() => QuestTrack.Weekly.Renew();
}
