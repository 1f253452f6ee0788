namespace Torvane;

/// <summary>The talk in the lobby of the clans' matches.</summary>
[StandIn]
public partial class ClanPvPChat : Singleton<ClanPvPChat>
{
    public void ActionBack() { }

    /// <summary>The member waits for nobody any more, and can be challenged.</summary>
    public void HideWaiting() { }
}
