namespace Torvane;

public partial class LoadDataJson
{
    /// <summary>How many percent of all players have not come to this wave; 0 where nobody knows.</summary>
    [StandIn]
    public static float GetCampaignBeat(int level, int difficult, int wave) => 0;
}
