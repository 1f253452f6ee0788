namespace Torvane;

/// <summary>Reads the tables of how many players were beaten where.</summary>
[StandIn]
public partial class LoadDataJson : Component
{
    public Action LoadDoneEvent;

    protected override void OnBegin() => LoadDoneEvent?.Invoke();

    /// <summary>How many percent of all players have not come to this wave; 0 where nobody knows.</summary>
    public static float GetCampaignBeat(int level, int difficult, int wave) => 0;
}
