namespace Torvane;

/// <summary>The base of every screen before a match: while it is enabled it hears what happens in the room.</summary>
public abstract class PvPRoomBehaviour : Component, IRoomCallback
{
    public virtual PvPPlayerData InitLocalPlayerData() => null;
    public virtual string CreateLevelData() => "";
    public virtual void OnGameFlowEvent(PvPGameFlowEvent eventType) { }
    public virtual void OnReceivedSyncLevelDataEvent(string jsonLevelData) { }
    public virtual void OnSubOrAddBetEvent(int betAmount, BetType betType) { }
    public virtual void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas, DataIn dataPlace) { }
    public virtual void OnDelayCountdownTick(int remainSeconds) { }
    public virtual void OnLastReplayPlayerQuit(int countDownSeconds) { }
    public virtual void OnPublishRoomToFindOtherPlayer() { }
    public virtual void ShowRandomShip() { }
    public virtual void ShowVoteMode() { }

    /// <summary>The way into the room from each of these screens: the player wears what he has chosen for duels, and his boosters come along.</summary>
    protected static void Enter()
    {
        if (ItemManager.isPvpFullSkill)
            ItemManager.DisableSkinSuperLeague();
        else
            ItemManager.CheckSkinUsePvP(true);
        PvPBooster.TakeAlong();
        if (PvPGameFlowHandler.Instance.Config != null)
            PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.LoadRoomCompleted);
    }

    protected override void OnEnabled()
    {
        WKDebug.Log(DevId.Pavo, Host.Name);
        PvPGameFlowHandler.SetRoomCallback(this);
    }

    protected override void OnDisabled()
    {
        if (PvPGameFlowHandler.RoomCallback == (IRoomCallback)this)
            PvPGameFlowHandler.SetRoomCallback(null);
    }
}
