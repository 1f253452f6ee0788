/*
 * Labels economy changes with a number that is sent and a name that the reward rules match against
 * other enums. Both are therefore fixed: a new number changes what is sent, a new name changes
 * which origin a reward is booked under.
 */
namespace Torvane;

/// <summary>Where a change of the economy came from. The numbers are sent as they stand, gaps included.</summary>
public enum TransactionSource
{
    /// <summary>
    /// Matching respects letter case: IAP does not find Iap in SkinUnlockType, so a skin from that
    /// source takes its origin from the detail instead.
    /// </summary>
    None, Achievement, PvP, BossDrop, Chest, IAP, VIPreward, VIPdailyReward, DailyQuest, InviteFriends, DailyGift, GiftCode, Event,
    Tournament, Subscription, BossReward, VideoReward, BossWorld, SpecialMode, WeekyQuest, Spin, SpinX2, SpinVip, SpinX2Vip, PVPReward,
    Endless, ShopClan, ClanReward, PvPArena, PvPClan, ClanAid, ClanMarket, Inbox, LuckyBonus, DroneMission, DailyGiftX2, WeekyQuestX2,
    DailyQuestX2, PVPRewardSeason, Grateful, DailyVideoReward, SpinEndgame, PVPSurvival, OnlineQuest, WinHeroMode, SpinEndless,
    NotEnoughCrystalAds, DailyChalenge, Comeback, FirstLoginFB, TodayPvP, WinStreak, MiniEvent, MaxVideoToday, BossPack, VideoRecord,
    MiniEventPvP, FrozenGift, WatchVideoInShop, PVPSeason, Piggy, FlashSale, BattlePass, DeepLink, IAP_Matrix, IAP_TorvaneShop, IAP_Newbie,
    WatchVideoInShop3, PvPBet, BuyShip, SpaceSkin, MiniEventBoss, Card, LiveOps, RentShip, UpgradeShip, Exchange, Matrix, MatrixEndGame,
    DroneSkin, ShipSkin, Talent, Drone, Fusion, Transfer, UpShip, EvolveShip, ZarozedCraftKey, ZarozedCraftShip, ZarozedMerge, WebShop,
    BossRush, BossRushExchange, TorvaneMission, NewbieEndgame, MiniBossReward, StarterPack, EventMatrix, BattleGear_Charge,
    BattleGear_Upgrade, Relife, Chrono, DragonNest_Play, DragonNest_Progress, DragonNest_Quest, MysticalDiamond_Play,
    MysticalDiamond_Progress, MysticalDiamond_Exchange, MysticalDiamond_Quest, LuckyDraw_Play, LuckyDraw_Progress, LuckyDraw_Exchange,
    /// <summary>
    /// Numbering jumps to 2000 here and runs on to NewbieEvent at 2012. A member added just before
    /// RavU_Game leaves the later numbers as they are.
    /// </summary>
    LuckyDraw_Quest, Lottery_Play, Lottery_Progress, Lottery_Exchange, Lottery_Quest, RavU_Game = 2000, RavU_Upgrade, RavU_Talent,
    RavU_Map_Reward, RavU_Video, RavU_Test, RavU_Map, RavU_Reset_Season, Ravu_Reset_Daily, Ravu_InApp, RavU_TradeXCoin, MonthlySubscription,
    NewbieEvent, Cheat = 9999, Promotion,
}
