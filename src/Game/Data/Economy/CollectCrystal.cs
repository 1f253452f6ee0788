/*
 * Labels the origin of gained crystals for GoldInapp.UpdateCrystal, which passes the label on to
 * the profile service and also decides by it what counts as earned.
 */
namespace Torvane;

/// <summary>How crystals came in; the name is the analytics channel.</summary>
public enum CollectCrystal
{
    /// <summary>
    /// IAP, VIPreward and VIPdailyReward stay out of the crystals earned today, and IAP without a
    /// binding token logs an error.
    /// </summary>
    Achievement, PvP, BossDrop, Chest, IAP, VIPreward, VIPdailyReward, DailyQuest, InviteFriends, DailyGift, GiftCode, Event, Tourament,
    Subscription, BossReward, VideoReward, BossWorld, SpecialMode, WeekyQuest, Spin, PVPReward, Endless, ShopClan, ClanReward, PvPArena,
    PvPClan, Cho, ClanMarket, Inbox, LuckyBonus, DroneMission, DailyGiftX2, WeekyQuestX2, DailyQuestX2, SpinX2, PVPRewardSeason, Grateful,
    DailyVideoReward, SpinEndgame, PVPSurvival, OnlineQuest, WinHeroMode, SpinEndless, NotEnoughCrystalAds, DailyChalenge, Comeback,
    FirstLoginFB, TodayPvP, WinStreak, MiniEvent, MaxVideoToday, BossPack, VideoRecord, MiniEventPvP, FrozenGift, WatchVideoInShop,
    PVPSeason, Piggy, FlashSale, BattlePass, DeepLink, IAP_Matrix, IAP_TorvaneShop, IAP_Newbie, WatchVideoInShop2, WatchVideoInShop3,
    BossRush, StarterPack, RavU_Reward, Gacha, NewbieEvent, Chrono,
}
