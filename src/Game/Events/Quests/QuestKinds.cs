namespace Torvane;

/// <summary>The quests of each day. The numbers are part of the stored keys.</summary>
public enum NewDailyQuestID
{
    LOGIN, PLAY_CAMPAIGN, PLAY_PVP, PLAY_ENDLESS, PLAY_BOSSMODE, OPEN_CHEST, WATCH_ADS, UPGRADE, MAKE_PURCHASE, PLAY_EVENT, PLAY_TIME, LOGIN_CLAN,
}

/// <summary>The quests of each week. The numbers are part of the stored keys.</summary>
public enum NewWeekyQuestID { WIN_PVPPOINT, DEFEAT_KESTRUNE, DEFEAT_BOSS, EARN_GOLD, EARN_CRYSTAL, OPEN_CHEST }
