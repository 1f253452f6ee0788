namespace Torvane;

// What the campaign map shows of them.
public partial class NewbieEventManager
{
    [StandIn]
    public static bool GetIsClearedCampaignTabPaid(int tab) => true;

    /// <summary>The tab that a quest leads to; asking takes it away.</summary>
    [StandIn]
    public static UIChooseLevel.Type GetChooseLevelInitType() => UIChooseLevel.Type.None;
}
