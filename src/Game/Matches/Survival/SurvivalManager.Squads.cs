namespace Torvane;

public sealed partial class SurvivalManager
{
    /// <summary>The own squad's place once it is out; one that was given up is behind all others that still fly.</summary>
    public int SquadRank =>
        room is not PvPSurvivalSquadRoom squads ? SurvivalSetting.Size / SurvivalSetting.SideSize
        : isSquadDie ? GetMyRankSquad(squads.users)
        : 1 + GetTotalSquadSurvival(squads.users.Where(static user => user.tId != Mates.FirstOrDefault()?.tId));

    /// <summary>The own squad's place: the room has the best first.</summary>
    internal static int GetMyRankSquad(IEnumerable<PvPSurvivalSquadUser> users) =>
        1 + users.Select(static user => user.tId).Distinct().TakeWhile(static squad => squad != Mates.FirstOrDefault()?.tId).Count();

    /// <summary>Squads with anybody who still flies.</summary>
    static int GetTotalSquadSurvival(IEnumerable<PvPSurvivalSquadUser> users) =>
        users.Where(static user => !user.dead).Select(static user => user.tId).Distinct().Count();
}
