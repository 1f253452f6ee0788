namespace Torvane;

// What the campaign map shows of them.
public partial class NewbieEventManager
{
    [StandIn]
    public bool GetIsClearedCampaignTabPaid(int tab) => true;

    [StandIn]
    public bool IsNotiNewbieEvent() => false;

    /// <summary>Keeps the time that is left in a text.</summary>
    [StandIn]
    public void SetTimeEvent7Day(Label text) { }

    /// <summary>The tab that a quest leads to; asking takes it away.</summary>
    [StandIn]
    public UIChooseLevel.Type GetChooseLevelInitType() => UIChooseLevel.Type.None;
}
