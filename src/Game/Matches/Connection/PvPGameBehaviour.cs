/*
 * Puts the enabled battle manager into the one static slot of PvPGameFlowHandler and takes it out
 * again when it is disabled. The notices do nothing until a manager overrides them, and the
 * questions have fixed answers, so a subclass writes only what its kind of battle needs.
 */
namespace Torvane;

/// <summary>The base of every battle manager: while it is enabled it hears what happens in a live match.</summary>
public abstract class PvPGameBehaviour : Component, IGameCallback
{
    public virtual PvPPlayerData InitLocalPlayerData() => null;
    public virtual bool IsFirstHigherSecondResult(PvPPlayerData first, PvPPlayerData second) => true;
    public virtual bool IsValidOpponentWinResult(PvPPlayerData winPlayer, PvPPlayerData localPlayer) => true;
    public virtual void OnCountDownTickEvent(string remainTimeInSeconds) { }
    public virtual void OnCountDownEndMatchTickEvent(string remainTimeInSeconds) { }
    public virtual void OnCountDownEndingMatchTickEvent(string remainTimeInSeconds) { }
    public virtual void OnGameFlowEvent(PvPGameFlowEvent eventType) { }
    public virtual void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas,
        DataIn dataPlace, IReadOnlyList<PvPPlayerData> disconnectedPlayers)
    { }
    public virtual void OnSubOrAddBetEvent(int betAmount, BetType betType) { }
    public virtual void OnChangeLeaderEvent(int positionIndex) { }
    public virtual bool IsLoseSoFarCompareWithLeader(PvPPlayerData localPlayer, PvPPlayerData leader) => false;
    public virtual void ShowMsgWaitOptPlaying(bool active) { }
    public virtual void ShowMsgWaitWhileCountdownResult(bool active) { }
    public virtual void OnReplayDelayCountdownTick(int remainSeconds) { }
    public virtual void OnLastOptHasLeaveRoom() { }
    public virtual void OnReplayRequest(int count) { }

    /// <summary>
    /// A manager that overrides this must call the base, or it is not entered and hears nothing.
    /// </summary>
    protected override void OnEnabled() => PvPGameFlowHandler.SetGameCallback(this);

    protected override void OnDisabled()
    {
        // If the next manager is enabled before this one is disabled, the slot already holds the
        // next, and clearing it would cut that one off.
        if (PvPGameFlowHandler.GameCallback == (IGameCallback)this)
            PvPGameFlowHandler.SetGameCallback(null);
    }
}
