namespace Torvane;

/// <summary>The room of a squad survival match.</summary>
[StandIn]
public partial class JoinPvPSurvivalSquadResponse
{
}
