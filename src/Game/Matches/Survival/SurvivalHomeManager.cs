/*
 * Leads the player from a tap to a survival room or a squad lobby. The four Send methods go
 * through FindRange, which asks for the player's range, and then through Ask, which sends the real
 * request and passes only a good reply on. Rooms end in Enter, which sets the clock, room id and
 * waves before loading the scene; squads end in Gather, which opens the lobby. From there
 * StartSquad or a lobby ping leads to EnterSquadRoom. The flag clickJoin spans both requests of an
 * entry.
 */
namespace Torvane;

/// <summary>The way into a survival room: the service says among whom the player belongs, then he joins one of their rooms, or a squad.</summary>
public static class SurvivalHomeManager
{
    const string Room = "survivalRoomId";

    /// <summary>One entry at a time.</summary>
    static bool clickJoin;

    static User Me => GAMESTATE.Us;

    public static string RoomId => WKEncryptedData.GetString(Room);

    public static void SendJoinCmd() => FindRange(static range =>
    {
        var me = SurvivalManager.GetSuvivalUserInfo();
        Ask(new JoinPvPSurvivalRequest { id = me.id, name = me.name, rangeId = range, dataLevel = DrawWaves(), uf = GameContext.Instance.UserFootprint },
            static entry =>
        {
            GameContext.Instance.survivalGameConfig = entry;
            Enter(entry, "SurvivalRoom");
        });
    });

    public static void SendQuickJoinSquad() => FindRange(static range => Ask(new QuickJoinPvPSurvivalSquadRequest
    {
        id = Me.k, name = SyncDataUtil.GetNameUser("NoName"), ava = Me.offlineAvatar, cc = Me.idCountry,
        rangeId = range, dataLevel = DrawWaves(), uf = GameContext.Instance.UserFootprint,
    }, EnterSquadRoom));

    /// <summary>
    /// The range is not part of this request, but FindRange also stores it in GAMESTATE, where
    /// StartSquad reads it later.
    /// </summary>
    public static void SendCreateSquad() => FindRange(static _ => Ask(new CreateSquadRequest
    {
        id = Me.k, name = SyncDataUtil.GetNameUser("NoName"), ava = Me.offlineAvatar, cc = Me.idCountry, uf = GameContext.Instance.UserFootprint,
    }, static squad => Gather(squad, isLeader: true)));

    /// <summary>
    /// The squad is put together from the number asked for and the members in the reply.
    /// </summary>
    public static void SendJoinSquad(int squadID) => FindRange(_ => Ask(new JoinSquadRequest
    {
        id = Me.k, name = SyncDataUtil.GetNameUser("NoName"), ava = Me.offlineAvatar,
        cc = Me.idCountry, squadId = squadID, uf = GameContext.Instance.UserFootprint,
    }, joined => Gather(new() { squadId = squadID, squad = joined.squad }, isLeader: false)));

    /// <summary>The squad that has gathered enters a room as one.</summary>
    public static void StartSquad(Action whenFailed)
    {
        // Runs outside FindRange and clickJoin, with the range stored when the squad was made or
        // joined. Failure goes to the caller's action, as the lobby stays open.
        WaitScene.ShowLoading();
        RequestBehaviour.PostRequest(new SquadJoinPvPSurvivalSquadRequest { id = Me.k, rangeId = GAMESTATE.rangeIdSurvivalSquadGame, dataLevel = DrawWaves(), uf = GameContext.Instance.UserFootprint }, entry =>
        {
            WaitScene.HideLoading();
            if (entry.status == Reply.OK)
                EnterSquadRoom(entry);
            else
                whenFailed();
        });
    }

    public static void EnterSquadRoom(JoinPvPSurvivalSquadResponse entry)
    {
        GameContext.Instance.survivalSquadGameConfig = entry;
        Enter(entry, "SurvivalSquadRoom");
    }

    /// <summary>All fly the waves that the room has, not those that this player has offered.</summary>
    static void Enter(SurvivalEntry entry, string scene)
    {
        // The difference between the clock here and the room's time: 12:00:05 here against
        // 12:00:00 in the entry gives 5 seconds.
        AsynDateTime.Instance.SetSurvivalDifferTime(TimeFromToGoogle.UtcNow - ItemManager.ConvertTimestampToUTCtime(entry.time));
        WKEncryptedData.SetString(Room, entry.Room.roomId);
        // Replaces the waves that DrawWaves left in the same generator, and must come before the
        // scene loads.
        PvPLevelGenerator.Instance.ParseLevelData(entry.Room.dataLevel);
        WaitScene.LoadScene(scene);
    }

    static void Gather(CreateSquadResponse squad, bool isLeader)
    {
        (GameContext.Instance.survivalSquadData, GAMESTATE.isLeaderSquad) = (squad, isLeader);
        WaitScene.LoadScene("SurvivalSquadLobby");
    }

    static string DrawWaves()
    {
        // Creating the waves changes the shared generator; the text is only its present content.
        PvPLevelGenerator.Instance.CreateSurvivalLevelData();
        return PvPLevelGenerator.Instance.ToJsonString();
    }

    static void FindRange(Action<int> go)
    {
        // A second tap is dropped silently. The flag is set before the request and released by Ask
        // or Fail, so each action given as go must end in Ask, or no later entry could begin.
        if (clickJoin)
            return;
        clickJoin = true;
        WaitScene.ShowLoading();
        RequestBehaviour.PostRequest(new PvPSurvivalTrafficRequest { id = SurvivalManager.GetSuvivalUserInfo().id, point = WKEncryptedData.GetInt("survivalPoint"), uf = GameContext.Instance.UserFootprint }, reply =>
        {
            GAMESTATE.rangeIdSurvivalSquadGame = reply.rangeId;
            if (reply.status == Reply.OK)
                go(reply.rangeId);
            else
                Fail();
        }, timeout: 10);
    }

    /// <summary>
    /// Second half of an entry. The flag and the loading sign are released before enter runs, since
    /// that changes the scene.
    /// </summary>
    static void Ask<Res>(IRequest<Res> request, Action<Res> enter) where Res : Reply, new() => RequestBehaviour.PostRequest(request, reply =>
    {
        if (reply.status != Reply.OK)
        {
            Fail();
            return;
        }
        clickJoin = false;
        WaitScene.HideLoading();
        enter(reply);
    }, timeout: 10);

    /// <summary>
    /// Common end of both requests when they fail; it frees the flag so the player can try again.
    /// </summary>
    static void Fail()
    {
        clickJoin = false;
        WaitScene.HideLoading();
        DialogConfirm.Show(Text("jon_fail_msg"));
    }
}
