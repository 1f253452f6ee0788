namespace Torvane;

/// <summary>The mode chosen in the lobby.</summary>
public enum PvPMode
{
    None, PVP2, PVP4, PVPTeam, PVPArena, PVPSuper, ClanTour,
}
