using Torvane.TZScript;

namespace Torvane;

// What has ended the match: the waves alone do not tell who fell, who left, and whom the clock has beaten.
public partial class MultiDialogWinLose
{
    /// <param name="isOut">The player's ship has fallen, and in team matches his mate's, too.</param>
    /// <param name="others">Everybody on the other side.</param>
    /// <param name="left">How many of them went before the end.</param>
    /// <param name="lead">Waves between both sides. Who is behind flies on for some seconds and may still gain one.</param>
    /// <param name="isTie">Both are as far, to the second.</param>
    /// <param name="byRule">What the rule of the match says, where that has decided.</param>
    internal static string Cause(bool isWin, bool isOut, bool isTeam, PvPPlayerData[] others, int left, int lead, int seconds, bool isTie = false, string byRule = null)
    {
        var rival = isTeam ? RoomManager.TeamName(isMine: false) : others.Length == 1 ? others[0].name : "";
        var areOut = others.Length > 0 && Array.TrueForAll(others, static other => other.isDefeat);
        if (isWin && others.Length > 0 && left == others.Length)
            return Text(others.Length == 1 ? "pvp_one_player_left_room" : "pvp_all_player_left_room");
        if (!isWin && isOut)
            return isTeam ? Text("txt_end_fall", RoomManager.TeamName(isMine: true)) : Text("txt_end_own_fall");
        if (areOut)
            return !isWin ? Text("txt_end_not_overtaken") : rival == "" ? Text("txt_end_all_fell") : Text("txt_end_fall", rival);
        if (isWin && isOut)
            return Text("txt_end_held");
        return byRule ?? (IsOver(seconds)
            ? Text(isWin && isTie ? "txt_end_tie" : lead > 0 ? "txt_end_time" : isTeam ? "txt_end_best" : "txt_end_first")
            : lead > 1 ? Text("txt_end_far", PvPConst.ABOVE_WAVE_TO_WIN) : "");
    }

    static bool IsOver(int seconds) => seconds >= PvPConst.TOTAL_MATCH_TIME_IN_MINUTES * 60 - 2;

    string Cause(PvPPlayerData[] own, PvPPlayerData[] others, int lead)
    {
        var isOut = Player.Instance is { IsDeath: true } && Array.TrueForAll(own, static one => one.isLocalPlayer || one.isDefeat);
        return Cause(isWin, isOut, isPvPTeam, others, others.Count(Flow.PVPController.mDisconnectedPlayerDatas.Contains), lead, Flow.TotalMatchTime,
            isTie: !isPvPTeam && others.Length > 0 && Reached(own[0]) == Reached(others[0]), ByRule(own, others));
    }

    /// <summary>Chicken is counted when the clock has run out, but not of teams; a race ends before that.</summary>
    string ByRule(PvPPlayerData[] own, PvPPlayerData[] others)
    {
        var rule = IsOver(Flow.TotalMatchTime) ? PvpMultiverseModeType.ChickenDinner : PvpMultiverseModeType.F1ShipRace;
        var hasDecided = others.Length > 0 && (rule == PvpMultiverseModeType.ChickenDinner
            ? !isPvPTeam && own[0].countItem != others[0].countItem
            : own.Concat(others).Max(static one => one.wave) >= LevelManager.ShipRaceWaves);
        return hasDecided && TrapManager.Multiverse(rule) ? PanelVoteMultiverse.About(rule) : null;
    }
}
