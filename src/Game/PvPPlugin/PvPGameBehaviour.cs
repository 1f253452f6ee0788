namespace Torvane;

/// <summary>The base of every battle manager: while it is enabled it hears what happens in a live match.</summary>
[StandIn]
public abstract class PvPGameBehaviour : Component
{
    public virtual PvPPlayerData InitLocalPlayerData() => null;
    public virtual bool IsFirstHigherSecondResult(PvPPlayerData first, PvPPlayerData second) => true;
    public virtual bool IsValidOpponentWinResult(PvPPlayerData winPlayer, PvPPlayerData localPlayer) => true;
    public virtual void OnCountDownTickEvent(string remainTimeInSeconds) { }
    public virtual void OnCountDownEndMatchTickEvent(string remainTimeInSeconds) { }
    public virtual void OnCountDownEndingMatchTickEvent(string remainTimeInSeconds) { }
    public virtual bool IsLoseSoFarCompareWithLeader(PvPPlayerData localPlayer, PvPPlayerData leader) => false;
}
