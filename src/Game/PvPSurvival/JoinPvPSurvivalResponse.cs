namespace Torvane;

/// <summary>The room of a survival match.</summary>
[StandIn]
public partial class JoinPvPSurvivalResponse
{
}
