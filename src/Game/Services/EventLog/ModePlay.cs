namespace Torvane;

/// <summary>The modes by the names that their events have.</summary>
public enum ModePlay
{
    Camgpaign, BossMode, PvP2, PvP4, EndLess, Tourmament, Event, BossWorld, SpecialMode, PvPArena, PvPTeam, ClanTour, Survival, HeroMode,
    DailyChalenge, PvP2Champion,
}

public enum TypePvP { PVP2, PVP4 }

public enum TypeBossMode { Easy, Medium, Hard }
