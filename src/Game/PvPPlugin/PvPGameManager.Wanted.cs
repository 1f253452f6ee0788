/*
 * Both fields are static and stay null until somebody assigns them.
 */
namespace Torvane;

public static partial class PvPGameManager
{
    public static PVPDifficultyHandler pvpDifficultyHandler;

    public static PvPPlayerData localPlayerData;
}
