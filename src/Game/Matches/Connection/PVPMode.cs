namespace Torvane;

/// <summary>Every player for himself, or two teams.</summary>
public enum PVPMode { PVPSingle, PVPTeam }

/// <summary>Where a player's data changed: in the battle or in the waiting room.</summary>
public enum DataIn { Game, Room }

/// <summary>What the screens hear of a match's course.</summary>
public enum PvPGameFlowEvent
{
    Disconnected, OptDisconnected, MatchEndedWhileInBackground, LoadGamePlayFaildCauseTimeOut, StartLoadingGameScene, StartGame, WaitOptLoadingTimeOut,
    WaitOptReplayTimeOut, AllPlayerJoinedRoomDone, LoseGame, ReplayTimeOut, JoinRoomFailed, StartGameFailed, LoadingWaitingRoom, WinGame,
}
