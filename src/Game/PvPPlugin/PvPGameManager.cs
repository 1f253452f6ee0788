namespace Torvane;

/// <summary>The battle of a match.</summary>
public partial class PvPGameManager : GameManager
{
    public static PVPDifficultyHandler pvpDifficultyHandler;

    /// <summary>The player's own record. It lives on from the waiting room to the rematch.</summary>
    public static PvPPlayerData localPlayerData;

    public static PVPStartHPController mPVPStartHPController;

    /// <summary>The match, as its summary and history know it.</summary>
    [StandIn]
    public static string matchId = "";

    /// <summary>The player's data while a match runs, else null.</summary>
    [StandIn]
    public static object playerData => null;

    [StandIn]
    public static void CheckResetPVPMode() { }
}
