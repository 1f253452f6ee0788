/*
 * Labels the origin of a chest; no member has an explicit number, so each value is its position,
 * and inserting or reordering members shifts all that follow.
 */
namespace Torvane;

/// <summary>Where a chest came from.</summary>
public enum CollectChest
{
    Tournament, Endless, Boss, Buy, InviteFB, DailyQuest, IAP, DailyVipReward, DailyGift, SpecialMode, ClanReward, Xin, Cho, PVPReward,
    Grateful, DayTop1, Comeback, ClanMarket, BossWorld, Subscription, ItemLucky, BattlePass, FirstReward, VIPreward, GiftCode, PVPRanking,
    PVPSurvival, TodayPvP, BossPack, VideoRecord, MiniEventPvP, PVPSeason, Event, Mail, TorvaneShopVideo, BossRush, WeeklyQuest,
    RavU_Reward, Gacha, DailyChallenge, Chrono, NewbieEvent, InviteFriends, BossReward, OnlineQuest, Inbox,
}
