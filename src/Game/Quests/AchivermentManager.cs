namespace Torvane;

/// <summary>Counts what the player has done, for his achievements.</summary>
[StandIn]
public partial class AchivermentManager : Singleton<AchivermentManager>
{
    public static int timesPassWaveCampaign, playPVPSurvival, timeJoinTournament;

    /// <summary>Saves the counters and looks at the goals.</summary>
    public void UpdateData() { }
}
