/*
 * Names the spots that offer a video; a name also reaches the log and, through ToString, the call
 * for an advertisement.
 */
namespace Torvane;

/// <summary>Where an advertisement is shown. The name goes to the advertising service, the number to the analytics.</summary>
public enum PlacementName
{
    /// <summary>
    /// Numbers follow from position, ClanBoss being 0 and NotEnoughGold 12. A value put in between
    /// shifts the later ones, so add new ones at the end.
    /// </summary>
    ClanBoss, DailyChallenge, BossWorld, Survival, BonusEnergy, TorvaneShop, FrozenGift, RetryBooster, X2Reward, SpinEndGame, SpinEndless,
    VideoRecord, NotEnoughGold, BossMode3Star, MiniEventBoss, MiniEventPVP, MiniEventStone, DoubleGold, BonusGold, BonusCrystal, BackUpShip,
    SaveMe, ChestVideo, OfflineGold, SuperLeague, FreeGold, FreeToday, FreeCrystal, FreeEventCoin, BossEasy, BossMedium, BossHard, Spin,
    BonusClanPoint, DefaultRewardedVideo, DailyGoldCrystal, DailyTicket, DailyStone, DailyNormalChest, DailyEpicChest, DailyMythicalChest,
    DailyPilotEnergy, BossRush, RaduvizoZTalent, RaduvizoZMap, RenewRushShop, MiniEventLuckyDraw, MiniEventLuckyLottery,
    MiniEventMysticalDiamond, LetterEvent, RefreshChrono, DailyGoldenLife, Replay, ClickHome,
}
