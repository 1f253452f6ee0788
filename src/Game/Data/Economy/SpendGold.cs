namespace Torvane;

/// <summary>What gold was spent on; the name is the analytics channel.</summary>
public enum SpendGold
{
    UpgradeSpaceship, PvP, Tournament, Spin, ItemInGame, Relife, Card, Ship, Subscription, BossWorld, UpgradeMiniShip, JoinClan, CreateClan,
    PvPArena, DonateClan, ChangeAvatar, PvPClan, Cho, ClanMarket, Survival, Fusion, DailyChallenge, SpaceSkin, UpgradeSkin, RankUp,
    UpgradeDroneSkin, RelifeSpecial, Talent, BattleGear,
}
