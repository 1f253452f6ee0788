/*
 * Names where card pieces come from or go; the PIECE reward rule matches a DetailSource to it by
 * exact name, else NONE.
 */
namespace Torvane;

/// <summary>Where card pieces came from or went.</summary>
public enum PieceSource
{
    NONE, Chest, Matrix, Event, BattlePass, OnlineQuest, PvpDailyReward, Iap, PvpSeason, SpinEndGame, DailyChallenge, LuckyKestrune,
    BossWorld, Grateful, StoneFusion, MergeShip, UnlockDrone, UpgradeDrone, UpgradeShipSkin, GiftCode, WKBuffer, UnlockShipSkin, Spin,
    UnlockShip10, UpgradeShip, Mail, BossRush, RavU_Reward, Gacha, Chrono, InviteFriends, Inbox,
}
