using static Torvane.PvPConst;

namespace Torvane;

/// <summary>
/// The one place where live matches talk to the rooms' service: it finds and makes rooms, restores a lost link, and passes on what it hears.
/// </summary>
public partial class PvPPhotonEventHandler : PvPSington<PvPPhotonEventHandler>, IRoomEvents
{
    const float LeaveTimeOut = 2;

    /// <summary>What leads to the rooms: it takes how to reach this side, and gives how to reach it, or null. Without it there are none.</summary>
    public static Func<Action<byte[]>, Action<byte[]>> Service;

    Action whenLinked, leaveRoomCallback;
    bool isJoiningRoom, isLeavingRoom, isRoomDestroy;
    Routine mILeaveRoom;

    public RoomLink Link { get; private set; }

    /// <summary>The last room was left.</summary>
    public bool IsLeftRoom { get; private set; }

    /// <summary>Seconds on the clock that all players of a match share.</summary>
    public static double NetworkTime => _instance != null ? _instance.Link.Clock : Time.Real;

    static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    /// <summary>Leaves the room for good.</summary>
    public static void Disconnect()
    {
        if (_instance == null)
            return;
        isReconnect = false;
        _instance.Link.Disconnect();
    }

    public void Connect()
    {
        var asked = WKDebugHotkey.instance != null && WKEncryptedData.GetInt("PhotonVersion") is not 0 and var own ? $"{own}" : version;
        Log.Info($"version: {asked}");
        PhotonRegionSelector.Instance.Init();
        Link.Connect(Service, FiBPvPLeaderBoard.GetOrRandomUserId(), SyncDataUtil.GetNameUser("NoName"), asked);
    }

    /// <summary>Looks in the rooms of each filter, best first, and opens one when all are looked through.</summary>
    public void JoinRandomRoom(PvPGameConfig config) => Request(() => Link.JoinRandom(CreateRoomProps(config, config.roomFilterIndex), config.maxPlayer));

    public void CreateRoomWithCode(PvPGameConfig config) => Request(() => Link.Create(config.password, config.maxPlayer));

    public void JoinRoomWithCode(PvPGameConfig config) => Request(() => Link.Join(config.password));

    /// <summary>A second request while one runs is not heard.</summary>
    public void LeaveRoom(Action callback)
    {
        if (whenLinked != null)
            (whenLinked, isJoiningRoom) = (null, false); // no room has been asked for yet
        if (!Web.Reachable)
        {
            callback?.Invoke();
            return;
        }
        if (isLeavingRoom)
            return;
        isLeavingRoom = true;
        leaveRoomCallback = callback;
        Halt(mILeaveRoom);
        mILeaveRoom = Run(Leave());
    }

    /// <summary>Others may join again.</summary>
    public void PublishRoom(PvPGameConfig config) => Link.SetRoom(CreateRoomProps(config, config.roomFilterIndex), isOpen: true);

    /// <summary>The room is full: nobody else finds it, and its filter is the match's number from now on.</summary>
    public void UnpublishRoom(int privateKey, int maxPlayer) => Link.SetRoom(new() { [MakeRoomFilterKeyByMaxPlayer(maxPlayer)] = privateKey }, isOpen: false);

    public int GetPrivateKey(int maxPlayer) => Link.Properties.GetValueOrDefault(MakeRoomFilterKeyByMaxPlayer(maxPlayer)) is int key ? key : 0;

    public static Dictionary<string, object> CreateRoomProps(PvPGameConfig config, int roomFilterIndex) =>
        new() { [MakeRoomFilterKeyByMaxPlayer(config.maxPlayer)] = config.roomFilters[roomFilterIndex] };

    public static string MakeRoomFilterKeyByMaxPlayer(int maxPlayer) => KEY_ROOM_FILTER + maxPlayer;

    protected override void OnWake() => Link = new(this, static () => Time.Real);

    protected override void OnFrame()
    {
        RoomHub.Step();
        Link.Step();
    }

    void Request(Action ask)
    {
        isReconnect = isLeavingRoom = false;
        isJoiningRoom = true;
        countRetryReconnect = 0;
        if (Link.IsReady)
        {
            ask();
            return;
        }
        whenLinked = ask;
        if (!Link.IsLinking)
            Connect();
    }

    IEnumerator<Wait> Leave()
    {
        for (var end = Time.Real + LeaveTimeOut; isJoiningRoom && Time.Real < end;)
            yield return Wait.EndOfFrame;
        if (!isRoomDestroy && Link.Room != null)
        {
            Link.Leave();
            yield break;
        }
        isRoomDestroy = isLeavingRoom = false;
        TakeCallback()?.Invoke();
    }

    Action TakeCallback()
    {
        var callback = leaveRoomCallback;
        leaveRoomCallback = null;
        return callback;
    }
}
