namespace Torvane;

// What has ended the match: the waves alone do not tell who fell, who left, and whom the clock has beaten.
public partial class MultiDialogWinLose
{
    /// <param name="isOut">The player's ship has fallen, and in team matches his mate's, too.</param>
    /// <param name="others">Everybody on the other side.</param>
    /// <param name="left">How many of them went before the end.</param>
    /// <param name="lead">Waves between both sides. Who is behind flies on for some seconds and may still gain one.</param>
    /// <param name="isTie">Both are as far, to the second.</param>
    internal static string Cause(bool isWin, bool isOut, bool isTeam, PvPPlayerData[] others, int left, int lead, int seconds, bool isTie = false)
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
        return seconds >= PvPConst.TOTAL_MATCH_TIME_IN_MINUTES * 60 - 2
            ? Text(isWin && isTie ? "txt_end_tie" : lead > 0 ? "txt_end_time" : isTeam ? "txt_end_best" : "txt_end_first")
            : lead > 1 ? Text("txt_end_far", PvPConst.ABOVE_WAVE_TO_WIN) : "";
    }

    string Cause(PvPPlayerData[] own, PvPPlayerData[] others, int lead)
    {
        var isOut = Player.Instance is { IsDeath: true } && Array.TrueForAll(own, static one => one.isLocalPlayer || one.isDefeat);
        return Cause(isWin, isOut, isPvPTeam, others, others.Count(Flow.PVPController.mDisconnectedPlayerDatas.Contains), lead, Flow.TotalMatchTime,
            isTie: !isPvPTeam && others.Length > 0 && Reached(own[0]) == Reached(others[0]));
    }
}
