/*
 * Answers which survival mode is open from the one setting in GAMESTATE, not from the instance at
 * hand. Size is 30 only for Survival30, so a squad room holds 100. Name falls back to the
 * untranslated "1 vs 30".
 */
namespace Torvane;

/// <summary>Which survival mode is open, and until when.</summary>
public class SurvivalSetting
{
    public PvPSurvivalType type;
    public long tillEndMs, tillNextMs;
    public bool isMasterLeague, onTimeMaster;
    public long tillEndMs_Master, tillNextMs_Master;

    public static bool IsSquad => GAMESTATE.survivalSetting.type == PvPSurvivalType.SurvivalSquad;

    /// <summary>Players in a room.</summary>
    public static int Size => GAMESTATE.survivalSetting.type == PvPSurvivalType.Survival30 ? 30 : 100;

    public static string Name => GAMESTATE.survivalSetting.type switch
    {
        PvPSurvivalType.Survival100 => Text("txt_survival_100"),
        PvPSurvivalType.SurvivalSquad => Text("txt_survival_squad"),
        _ => "1 vs 30",
    };
}
