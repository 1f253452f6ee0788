namespace Torvane;

/// <summary>What an update of a player's properties tells, and some events of his own game. The numbers travel.</summary>
public enum PvPSyncDataCode : byte
{
    None, LevelData, RoomDataChange, GameDataChange, LoadGamePlayCompleted, LoadRoomCompleted, ResetState, WinOnReachTargetFirst, Death, StartCountDown,
    StopCountDown, RequestReplay, EndGamePlayersData, ResetLoadRoomCompleted, ForceRoomDataChange, Reconnect, Revive, Ping, Pong, PlayerVote,
}
