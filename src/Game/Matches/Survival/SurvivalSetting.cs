namespace Torvane;

/// <summary>Which survival mode is open, and until when.</summary>
public class SurvivalSetting
{
    public PvPSurvivalType type;
    public long tillNextMs;
    public bool isMasterLeague, onTimeMaster;
    public long tillEndMs_Master, tillNextMs_Master;

    DateTime ends;

    /// <summary>As the schedule was told; 0 for a room that is always open.</summary>
    public long tillEndMs
    {
        get;
        set => (field, ends) = (value, TimeFromToGoogle.UtcNow.AddMilliseconds(value));
    }

    /// <summary>Until the room closes.</summary>
    public TimeSpan Left => ends - TimeFromToGoogle.UtcNow;

    public static bool IsSquad => GAMESTATE.survivalSetting.type == PvPSurvivalType.SurvivalSquad;

    /// <summary>Players in a room.</summary>
    public static int Size => GAMESTATE.survivalSetting.type == PvPSurvivalType.Survival30 ? 30 : 100;

    /// <summary>Players who win or lose together, with one place for all of them.</summary>
    public static int SideSize => IsSquad ? 4 : 1;

    /// <summary>How it is won.</summary>
    public static string About => Text(IsSquad ? "survival_squads" : "survival");

    public static string Name => GAMESTATE.survivalSetting.type switch
    {
        PvPSurvivalType.Survival100 => Text("txt_survival_100"),
        PvPSurvivalType.SurvivalSquad => Text("txt_survival_squad"),
        _ => Text("txt_survival_30"),
    };
}
