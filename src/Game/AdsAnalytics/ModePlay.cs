namespace Torvane;

/// <summary>The modes by the names that the analytics services know.</summary>
public enum ModePlay
{
    Camgpaign, BossMode, PvP2, PvP4, EndLess, Tourmament, Event, BossWorld, SpecialMode, PvPArena, PvPTeam, ClanTour, Survival, HeroMode,
    DailyChalenge, PvP2Champion,
}
