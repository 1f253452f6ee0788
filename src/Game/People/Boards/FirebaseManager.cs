using System.Text.Json;

namespace Torvane;

/// <summary>Reads from the hosted database what is switched on and what is given away, and tells the services how the player stands.</summary>
public partial class FirebaseManager : TSingleton<FirebaseManager>
{
    public Action LoadDoneEvent;

    /// <summary>The boards were not read yet in this run.</summary>
    public static bool GEttop30 = true;

    /// <summary>What was given to the player meanwhile. The home screen shows it when nothing else is on it.</summary>
    public static Present award;

    /// <summary>The player as the game began.</summary>
    public gamstate PROFILE = new();

    protected override void OnBegin()
    {
        PROFILE.getdata();
        FBRemoteConfigManager.InitRemoteConfig(OnFetchCompleted: TakeRemoteConfig);
        BossWorldHomeController.Visit(); // before the home screen is put together
        GetControl();
        UpdateLeaderboard();
        Run(CorUpdateLeaderboard());
        LoadDoneEvent?.Invoke(); // the questions are on their way: nobody waits for the answers
    }

    /// <summary>Reads a node; what cannot be read is none.</summary>
    public static void Read<T>(string path, Action<T> whenRead, Action whenNone = null) where T : class =>
        RequestBehaviour.PostRequest(new TreeRequest { path = path }, reply =>
    {
        if (NodeIn<T>(reply, path) is { } node)
            whenRead(node);
        else
            whenNone?.Invoke();
    });

    /// <summary>Changes a node. Others write there, too: then the step is asked again, with what stands there now.</summary>
    /// <param name="step">Gets null where there is no node yet, and gives null to leave it as it is.</param>
    /// <param name="whenDone">Hears what stands there now, or null when it could not be changed.</param>
    public static void Change<T>(string path, Func<T, T> step, Action<T> whenDone, int tries = 5) where T : class =>
        RequestBehaviour.PostRequest(new TreeRequest { path = path }, seen =>
    {
        if (seen.status != Reply.OK || step(NodeIn<T>(seen, path)) is not { } node)
        {
            whenDone(NodeIn<T>(seen, path));
            return;
        }
        RequestBehaviour.PostRequest(new ChangeTreeRequest { path = path, seen = seen.value, value = ConfigJson.Write(node) }, reply =>
        {
            if (reply.status == ChangeTreeRequest.Changed && tries > 1)
                Change(path, step, whenDone, tries - 1);
            else
                whenDone(reply.status == Reply.OK ? node : null);
        });
    });

    static T NodeIn<T>(TreeResponse reply, string path) where T : class
    {
        try
        {
            return reply.status == Reply.OK && !string.IsNullOrEmpty(reply.value) ? ConfigJson.Read<T>(reply.value) : null;
        }
        catch (JsonException failure)
        {
            Log.Error(failure, $"reading {path}");
            return null;
        }
    }

    /// <summary>The offer of the day, if there is one.</summary>
    public static void GetInforLiveOps() => Read<LiveOps>("LiveOpsAndRent/LiveOps", Rentmanager.HandleLiveOps);

    /// <summary>Also while the game stays open: messages are for a day, and gifts for a few.</summary>
    [Each(Turn.Day, 89)]
    static void GetControl() => Read<ControlFirebaseDatabase>("Control", static control =>
    {
        GAMESTATE.isClan = control.isClan != 0;
        if (control.isGiveForAllUser != 0)
            GetAwardAllUser();
        if (control.isListGive != 0)
            GetAwardByList(WKMonoAccount.primeAccountId);
        if (control.isMessage != 0)
            RequestBehaviour.PostRequest(new GetMessageRequest(), static reply => GAMESTATE.Mes = reply.status == Reply.OK ? reply.data : null);
    });

    static void GetAwardAllUser() => Read<Award>("Award/AllUser", static given => award ??= HandleAward.Take(given, "TitGiftAll", "AllUser"));

    /// <summary>A gift of the makers for this player alone.</summary>
    static void GetAwardByList(string id) => Read<Award>("Award/ListUser/" + id, static given => award ??= HandleAward.Take(given, "TitGiftList", "ListUser"));

    /// <summary>The named values that battles ask for all the time.</summary>
    static void TakeRemoteConfig()
    {
        GameContext.Instance.syncGameProgessDuration = FBRemoteConfigManager.GetIntValue(RemoteConfigKey.min_sync_game_progress_durarion_in_seconds);
        if (FBRemoteConfigManager.IsPredictSpendUser())
            AnalysticManager.SetPridictUserProperties(true);
        if (FBRemoteConfigManager.IsPredictNotSpendUser())
            AnalysticManager.SetPridictUserProperties(false);
        GAMESTATE.isChangeLevelofDefficult = FBRemoteConfigManager.GetBoolValue(RemoteConfigKey.is_change_level_of_defficult_new);
        try
        {
            if (ConfigJson.Read<PackDataConfig>(FBRemoteConfigManager.GetStringValue(RemoteConfigKey.data_config_level_of_defficult)) is { PackData.Count: > 0 } bands)
                GAMESTATE.dataConfig = bands;
        }
        catch (JsonException failure)
        {
            Log.Error(failure, "reading the bands of difficulty");
        }
    }
}
