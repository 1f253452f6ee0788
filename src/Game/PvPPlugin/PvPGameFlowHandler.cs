namespace Torvane;

/// <summary>The way from the screens and the battle to the live match.</summary>
[StandIn]
public partial class PvPGameFlowHandler : TSingleton<PvPGameFlowHandler>
{
    public static bool isChampionsLeague;

    public PvPGameConfig Config { get; } = new();

    public PVPBaseController PVPController => null;

    public bool noAttackRestriction => false;

    public void LeaveRoom(Action whenLeft) => whenLeft?.Invoke();
    public void Replay() { }
    public void QuickPlayOther() { }
    public void FireGameEvent(PvPSyncDataCode gameEvent, PvPPlayerData data = null) { }
    public bool IsSuperLeague() => false;
}
