namespace Torvane;

/// <summary>
/// What a player of a room publishes: his record, and how far he is with loading,
/// falling and counting. All of it goes out with each update; the code says what is new.
/// </summary>
public sealed class PlayerProperties
{
    public readonly Dictionary<string, object> Table = new()
    {
        [PvPConst.KEY_REPLAY_REQUEST] = null,
        [PvPConst.KEY_LOAD_COMPLETED] = 0,
        [PvPConst.KEY_PLAYER_DEATH] = 0,
        [PvPConst.KEY_START_COUNTDOWN] = 0,
        [PvPConst.KEY_STOP_COUNTDOWN] = 0,
        [PvPConst.KEY_HIGHEST_DEATH_PLAYER_DATA] = null,
        [PvPConst.KEY_DEATH_PLAYER_DATA] = null,
    };

    /// <param name="data">A record's table, or the number that the code carries. Without one, what was published before stays.</param>
    public void Update(PvPSyncDataCode code, object data = null)
    {
        Table[PvPConst.KEY_EVENT_CODE] = (byte)code;
        switch (code)
        {
            case PvPSyncDataCode.RoomDataChange or PvPSyncDataCode.GameDataChange or PvPSyncDataCode.ForceRoomDataChange when data != null:
                Table[PvPConst.KEY_PLAYER_DATA] = data;
                break;
            case PvPSyncDataCode.LoadGamePlayCompleted:
                Table[PvPConst.KEY_LOAD_COMPLETED] = data;
                break;
            case PvPSyncDataCode.ResetLoadRoomCompleted:
                Table[PvPConst.KEY_LOAD_COMPLETED] = 0;
                break;
            case PvPSyncDataCode.Death:
                Table[PvPConst.KEY_PLAYER_DEATH] = 1;
                if (data != null)
                    Table[PvPConst.KEY_DEATH_PLAYER_DATA] = data;
                break;
            case PvPSyncDataCode.StartCountDown:
                Table[PvPConst.KEY_START_COUNTDOWN] = 1;
                Table[PvPConst.KEY_HIGHEST_DEATH_PLAYER_DATA] = data;
                break;
            case PvPSyncDataCode.StopCountDown:
                Table[PvPConst.KEY_STOP_COUNTDOWN] = 1;
                Table[PvPConst.KEY_HIGHEST_DEATH_PLAYER_DATA] = null;
                break;
            case PvPSyncDataCode.RequestReplay:
                Table[PvPConst.KEY_REPLAY_REQUEST] = data;
                break;
            case PvPSyncDataCode.EndGamePlayersData:
                Table[PvPConst.KEY_END_GAME_SYNC_DATA] = data;
                break;
            case PvPSyncDataCode.PlayerVote:
                Table[PvPConst.KEY_PLAYER_VOTE] = data;
                break;
        }
    }
}
