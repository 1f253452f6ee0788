namespace Torvane;

/// <summary>What a match asks and tells the battle.</summary>
public interface IGameCallback
{
    PvPPlayerData InitLocalPlayerData();
    bool IsFirstHigherSecondResult(PvPPlayerData first, PvPPlayerData second);
    bool IsValidOpponentWinResult(PvPPlayerData winPlayer, PvPPlayerData localPlayer);

    /// <summary>The count that a fallen leader has started; empty when there is none.</summary>
    void OnCountDownTickEvent(string remainTimeInSeconds);

    void OnCountDownEndMatchTickEvent(string remainTimeInSeconds);

    /// <summary>The same within the last 30 seconds.</summary>
    void OnCountDownEndingMatchTickEvent(string remainTimeInSeconds);

    void OnGameFlowEvent(PvPGameFlowEvent eventType);
    void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas, DataIn dataPlace, IReadOnlyList<PvPPlayerData> disconnectedPlayers);

    /// <summary>The stake is taken (below 0) or given back.</summary>
    void OnSubOrAddBetEvent(int betAmount, BetType betType);

    /// <param name="positionIndex">The leader's panel; of teams, 0 is the own one.</param>
    void OnChangeLeaderEvent(int positionIndex);

    /// <summary>Whether one is so far behind that the match is over.</summary>
    bool IsLoseSoFarCompareWithLeader(PvPPlayerData localPlayer, PvPPlayerData leader);

    void ShowMsgWaitOptPlaying(bool active);
    void ShowMsgWaitWhileCountdownResult(bool active);
    void OnReplayDelayCountdownTick(int remainSeconds);
    void OnLastOptHasLeaveRoom();

    /// <param name="count">How many ask for a rematch.</param>
    void OnReplayRequest(int count);
}
