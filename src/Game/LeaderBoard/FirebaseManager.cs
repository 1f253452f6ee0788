using System.Text.Json;

namespace Torvane;

/// <summary>Reads the switches of live operations from the hosted database.</summary>
[StandIn]
public partial class FirebaseManager : TSingleton<FirebaseManager>
{
    public Action LoadDoneEvent;

    /// <summary>The live list of the best players was not read yet.</summary>
    public static bool GEttop30 => false;

    protected override void OnBegin()
    {
        FBRemoteConfigManager.InitRemoteConfig(OnFetchCompleted: TakeRemoteConfig);
        BossWorldHomeController.Visit(); // before the home screen is put together
        LoadDoneEvent?.Invoke();
    }

    /// <summary>The named values that battles ask for all the time.</summary>
    static void TakeRemoteConfig()
    {
        GameContext.Instance.syncGameProgessDuration = FBRemoteConfigManager.GetIntValue(RemoteConfigKey.min_sync_game_progress_durarion_in_seconds);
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
