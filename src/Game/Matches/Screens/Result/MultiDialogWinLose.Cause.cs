using Torvane.TZScript;

namespace Torvane;

// What has ended the match: the waves alone do not tell who fell, who left, and whom the clock has beaten.
public partial class MultiDialogWinLose
{
    static bool HasLeft(PvPPlayerData player) => Flow.PVPController.mDisconnectedPlayerDatas.Contains(player);

    /// <summary>Whoever loses by the clock has told the others that he is out, and still flies.</summary>
    internal static bool HasFallen(PvPPlayerData player) => player.isLocalPlayer ? Player.Instance is { IsDeath: true } : player.isDefeat;

    static bool IsOut(PvPPlayerData player) => HasLeft(player) || HasFallen(player);

    /// <param name="own">The player, and in team matches his mate.</param>
    /// <param name="others">The best of those who have stayed is first.</param>
    string Cause(PvPPlayerData[] own, PvPPlayerData[] others, int waves, int hisWaves)
    {
        if (others.Length == 0)
            return "";
        var areOut = Array.TrueForAll(others, IsOut);
        if (isWin && areOut)
            return isPvPTeam ? Text(others.All(HasFallen) ? "txt_end_fall" : "txt_end_out", RoomManager.TeamName(isMine: false))
                : others.All(HasLeft) ? Text(others.Length == 1 ? "pvp_one_player_left_room" : "pvp_all_player_left_room")
                : others.Length == 1 ? Text("txt_end_fall", others[0].name)
                : Text("txt_end_all_out");
        if (Array.TrueForAll(own, IsOut))
            return isWin ? Text("txt_end_held")
                : own.Length > 1 && own.All(HasFallen) ? Text("txt_end_fall", RoomManager.TeamName(isMine: true))
                : Text("txt_end_own_fall");
        if (!isWin && (isPvPTeam ? areOut : HasFallen(others[0])))
            return Text("txt_end_not_overtaken");
        return isByItems ? PanelVoteMultiverse.About(PvpMultiverseModeType.ChickenDinner)
            : Flow.TotalMatchTime >= PvPConst.TOTAL_MATCH_TIME_IN_MINUTES * 60 - 2 ? OfTheClock(own[0], others[0], Math.Abs(waves - hisWaves))
            : OfTheWaves(waves, hisWaves, own.Concat(others).Max(static one => one.wave));
    }

    string OfTheClock(PvPPlayerData mine, PvPPlayerData best, int lead) =>
        Text(lead > 0 ? "txt_end_time" : isPvPTeam ? "txt_end_best" : isWin && mine.Reached == best.Reached ? "txt_end_tie" : "txt_end_first");

    string OfTheWaves(int waves, int hisWaves, int most)
    {
        if ((isWin ? waves - hisWaves : hisWaves - waves) >= PvPConst.ABOVE_WAVE_TO_WIN - 1) // who is behind flies on for some seconds and may still gain one
            return Text("txt_end_far", PvPConst.ABOVE_WAVE_TO_WIN);
        // A race has its goal, and so has every match, though few come that far.
        var (goal, reached) = PvpMultiverseManager.IsRunning(PvpMultiverseModeType.F1ShipRace)
            ? (LevelManager.ShipRaceWaves, most)
            : ((isPvPTeam ? PvPConst.FINISH_WAVE_TO_WIN_TEAM : PvPConst.FINISH_WAVE_TO_WIN) - 1, Math.Max(waves, hisWaves));
        return reached < goal ? "" : Text("txt_multiverse_about_8", goal);
    }
}
