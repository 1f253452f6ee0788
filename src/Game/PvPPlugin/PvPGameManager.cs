namespace Torvane;

/// <summary>The battle of a match.</summary>
[StandIn]
public static partial class PvPGameManager
{
    public static PVPDifficultyHandler pvpDifficultyHandler;

    public static PvPPlayerData localPlayerData;

    public static PVPStartHPController mPVPStartHPController;

    /// <summary>The player's data while a match runs, else null.</summary>
    public static object playerData => null;

    public static void CheckResetPVPMode() { }
}
