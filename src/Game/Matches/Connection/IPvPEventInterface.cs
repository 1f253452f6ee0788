namespace Torvane;

/// <summary>What a match hears from its players, the own one included.</summary>
public interface IPvPEventInterface
{
    void OnOpponentLoadGameCompleted();
    void OnOpponentWin(RoomPlayer player, PvPPlayerData winPlayerData);
    void OnOpponentDeath(PvPPlayerData deathPlayer);

    /// <param name="forceUpdate">The record's ship is taken over at once.</param>
    void OnOpponentDataChange(DataIn dataIn, PvPPlayerData opt, bool forceUpdate);

    void OnReplayRequestEvent(PvPPlayerData replayPlayer);
    void OnStartCountDown(PvPPlayerData triggerPlayer);
    void OnStopCountDown();
    void OnSyncEndgameWithWinPlayerData(PvPPlayerData[] winPlayers, PvPPlayerData[] losePlayers);
}
