namespace Torvane;

/// <summary>The kinds of matches; a kind is stored and sent by its number.</summary>
public enum PVPType
{
    PvP1vs1 = 1, PvP1vs1Super, PvP1vs3, PvP1vs3Super, PvP2vs2, PvP2vs2Super, PVPArena, PvP1vs1Chat, PvP1vs1Clan, PVP1vs1Random,
    PVP1vs3Random, PVP1vs1ClanTour, PVPSurvival, PvPSocketInvite, PvPCoUp, PvP1vs1Champion, PVPSurvival_Master, PVPSurvival_1vs100,
    PVPSurvival_1vs100_Master, PVPSurvival_Squad, PVPSurvival_Squad_Master,
}
