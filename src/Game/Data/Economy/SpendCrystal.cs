/*
 * Labels crystal spending for analytics, where renaming a member renames its channel.
 */
namespace Torvane;

/// <summary>What crystals were spent on; the name is the analytics channel.</summary>
public enum SpendCrystal
{
    /// <summary>
    /// Counting starts at PvP = 0 with no neutral member, so an unset value reads as PvP.
    /// </summary>
    PvP, BuyChest, Spin, BuyShip, SpaceSkin, Card, RentSpaceship, Tournament, LiveOps, Rent, Relife, UpdateSpaceShip, Endless, PvPArena,
    DonateClan, CreateClan, ChangeAvatar, PlayClanBoss, ExchangeGold, ExchangeItem, PvPClan, Cho, ClanMarket, NotEnoughGold, Survival,
    PaidUser, DailyChallenge, BuyEnergy, RunMatrix, RunMatrixMulti, BuyMatrixEndgame, UnlockDroneSkin, UpgradeSkin, MiniEventDrone,
    RelifeSpecial, Talent, MiniEventBoss, ExchangeMatrix, BattlePass, Pilot, ItemInGame, MiniEventStone, GiftCode, ZarozedMerge, BossRush,
    UnlockMiniShip, Rename, BuyPreset,
}
