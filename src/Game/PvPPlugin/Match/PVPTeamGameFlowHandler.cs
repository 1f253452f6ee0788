namespace Torvane;

/// <summary>A match of two teams of two.</summary>
[StandIn]
public partial class PVPTeamGameFlowHandler : PVPBaseController
{
    /// <summary>The waves of both, those who left included.</summary>
    public int GetMyTeamAWave() => 0;
    public int GetTeamOptWave() => 0;
}
