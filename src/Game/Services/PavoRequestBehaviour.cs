namespace Torvane;

/// <summary>What the game asks its service by itself: whether it is there, which time it is, what is open. It does so while a scene has one of these.</summary>
public partial class PavoRequestBehaviour : Singleton<PavoRequestBehaviour>
{
    const float SecondPing = 30, PingPeriod = 180, SecondOfDevelopers = 2, PeriodOfDevelopers = 12;
    const int LongestWord = 200;

    static bool requestHelp, hasToldProfile;

    int countPing = 1, countPingLog = 1;

    protected override void OnBegin()
    {
        Ping();
        if (WKDebugHotkey.instance == null)
            Every(SecondPing, PingPeriod, Ping);
        else
            Every(SecondOfDevelopers, PeriodOfDevelopers, Ping);
        if (!hasToldProfile)
            UpdateProfileBehaviour.OnSyncProfile();
        hasToldProfile = true;
    }

    /// <summary>A battle is left alone, unless the service wants it otherwise.</summary>
    void Ping()
    {
        var config = UpdateProfileBehaviour.config;
        if (GameManager.hasInstance && !config.cpisp || PvPGameManager.pvpInstance != null && !config.cpipvp)
            return;
        RequestBehaviour.PostRequest(new PingRequest { id = countPing++, ud = TimeFromToGoogle.utcDif }, TakePing);
        if (!GameManager.isPlaying)
            RequestBehaviour.PostRequest(new PingLogRequest { id = countPingLog++ });
    }

    static void TakePing(PingResponse reply)
    {
        if (reply.status != Reply.OK)
            return;
        if (reply.s is { Length: > 0 and <= LongestWord })
            SyncUtils.SetPassword(reply.s);
        if (reply.ts != 0)
            TimeFromToGoogle.SetZelTime(reply.ts);
        if (reply.uc == SyncDataUtil.userClassifed)
            return;
        SyncDataUtil.userClassifed = reply.uc;
        DialogConfirm.Show(Text("msg_restart_game_update"), () => SyncUtils.QuitApp(restart: true));
    }

    /// <summary>Tells the service, once, that the player is past the tutorial.</summary>
    public static void RequestTutorial()
    {
        if (!requestHelp)
            RequestBehaviour.PostRequest(new GetTutorialRequest());
        requestHelp = true;
    }

    /// <param name="whenDone">Whether the game must be updated, what to tell the player, and whether he may go on without.</param>
    public static void CheckVersionUpdate(Action<bool, string, bool> whenDone) =>
        RequestBehaviour.PostRequest(new CheckVersionRequest { version = UserFootprint.GetIntVersion(WKUtils.AppVersion), platform = DeviceType.ANDROID },
            reply => whenDone(reply.status == Reply.OK && reply.needUpdate, reply.message, reply.forceUpdate));

    /// <summary>Which live matches are open. Without an answer none is.</summary>
    public static void RequestPvPSetting(Action<ReadSettingResponse> whenDone) => RequestBehaviour.PostRequest(new ReadSettingRequest(), whenDone);

    /// <summary>For another ship in a battle that is on. The pilots have paid for it already, and fly on.</summary>
    public static void AddEnergyTime(int energy) => ItemManager.ChangeEnergyOnTheWay(energy);
}
