/*
 * Labels the origin of gained gold for GoldInapp.UpdateGold, which hands it to analytics unless
 * the amount is 0.
 */
namespace Torvane;

/// <summary>How gold came in; the name is the analytics channel.</summary>
public enum CollectGold
{
    /// <summary>
    /// IAP, VIPreward and VIPdailyreward are left out of the gold earned today; a new label counts
    /// as earned unless it joins boughtGold.
    /// </summary>
    Campaign, Chest, PvP, Tournament, IAP, VIPreward, VIPdailyreward, Spin, DailyQuest, InviteFriends, DailyGift, LoginFB, GilfCode, Event,
    BossWorld, BossReward, Subscription, SpecialMode, WeekyQuest, Endless, PVPReward, WatchVideoInShop, WatchVideoBonus, WatchVideoX2,
    RefundJoinClan, ShopClan, ClanReward, PvPArena, ShopExchange, PvPClan, Cho, Inbox, LuckyBonus, DroneMission, DailyGiftX2, WeekyQuestX2,
    DailyQuestX2, SpinX2, PVPRewardSeason, Grateful, DailyVideoReward, NotEnoughGold, SpinEndgame, PVPSurvival, OnlineQuest, HeroMode,
    SpinEndless, NotEnoughGoldAds, DailyChalenge, Comeback, TodayPvP, WinStreak, GoldOffline, MiniEvent, BossPack, VideoRecord, FrozenGift,
    PVPSeason, Piggy, FlashSale, BattlePass, DeepLink, BossRush, Gacha, Chrono, NewbieEvent, RavU_Reward,
}
