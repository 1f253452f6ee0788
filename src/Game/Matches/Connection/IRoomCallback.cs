namespace Torvane;

/// <summary>What a match asks and tells the screen before the battle.</summary>
public interface IRoomCallback
{
    PvPPlayerData InitLocalPlayerData();

    /// <summary>The waves, as the room's master sends them to the others.</summary>
    string CreateLevelData();

    void OnGameFlowEvent(PvPGameFlowEvent eventType);
    void OnReceivedSyncLevelDataEvent(string jsonLevelData);

    /// <summary>The stake is taken (below 0) or given back.</summary>
    void OnSubOrAddBetEvent(int betAmount, BetType betType);

    /// <summary>A place without a player is null.</summary>
    void OnSomePlayerDataChangeEvent(IReadOnlyList<PvPPlayerData> listPlayerDatas, DataIn dataPlace);

    /// <summary>Until the battle is loaded; -1 when the count has stopped.</summary>
    void OnDelayCountdownTick(int remainSeconds);

    void OnLastReplayPlayerQuit(int countDownSeconds);
    void OnPublishRoomToFindOtherPlayer();
    void ShowRandomShip();
    void ShowVoteMode();
}
