namespace Torvane;

public sealed partial class SurvivalManager
{
    /// <summary>The own squad's place once it is out, or given up: behind all others that still fly.</summary>
    public int SquadRank => room is PvPSurvivalSquadRoom squads ? 1 + GetTotalSquadSurvival(squads.users.Where(static user => user.tId != Mates.FirstOrDefault()?.tId)) : SurvivalSetting.Size / 4;

    /// <summary>Squads with anybody who still flies.</summary>
    static int GetTotalSquadSurvival(IEnumerable<PvPSurvivalSquadUser> users) => users.Where(static user => !user.dead).Select(static user => user.tId).Distinct().Count();
}
