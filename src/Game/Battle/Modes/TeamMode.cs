namespace Torvane;

/// <summary>Two against two.</summary>
[StandIn]
sealed class TeamMode() : FourMode("4PlayerTeamGame", "Loading4PlayerTeamGame");
