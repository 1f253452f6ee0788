namespace Torvane;

/// <summary>
/// A pilot. Each belongs to two squads: that of his home,
/// whose colours he wears, and that of his kind, which shows
/// on his head. Of his three skills the first is his best.
/// </summary>
public sealed record SOPilot(PilotSquad Home, PilotSquad Kind, params int[] SkillIds)
{
    const int BestRank = 3;

    static readonly SOPilot[] all =
    [
        new(PilotSquad.AirForce, PilotSquad.Sniper, 3, 13, 6), new(PilotSquad.AirForce, PilotSquad.RichMan, 11, 12, 14),
        new(PilotSquad.AirForce, PilotSquad.Raptor, 1, 2, 6),
        new(PilotSquad.Spirit, PilotSquad.Sniper, 6, 1, 3), new(PilotSquad.Spirit, PilotSquad.Eastern, 7, 15, 2),
        new(PilotSquad.Spirit, PilotSquad.Magic, 12, 5, 1),
        new(PilotSquad.Jupiter, PilotSquad.Eastern, 9, 8, 4), new(PilotSquad.Jupiter, PilotSquad.Miracle, 15, 10, 11),
        new(PilotSquad.Jupiter, PilotSquad.Raptor, 5, 3, 9),
        new(PilotSquad.Snowflake, PilotSquad.Sniper, 14, 5, 3),
        new(PilotSquad.Snowflake, PilotSquad.Miracle, 7, 13, 15), new(PilotSquad.Snowflake, PilotSquad.Beard, 13, 6, 8),
        new(PilotSquad.Power, PilotSquad.Eastern, 3, 14, 4),
        new(PilotSquad.Power, PilotSquad.Beard, 14, 7, 2), new(PilotSquad.Power, PilotSquad.BigBoy, 2, 8, 10),
        new(PilotSquad.Secret, PilotSquad.Miracle, 8, 6, 1), new(PilotSquad.Secret, PilotSquad.BigBoy, 10, 12, 13),
        new(PilotSquad.Secret, PilotSquad.Suicide, 5, 3, 12),
        new(PilotSquad.Ranger, PilotSquad.Beard, 6, 2, 13), new(PilotSquad.Ranger, PilotSquad.Suicide, 1, 4, 8),
        new(PilotSquad.Ranger, PilotSquad.SuperGirl, 15, 14, 5),
        new(PilotSquad.Mega, PilotSquad.BigBoy, 2, 11, 9), new(PilotSquad.Mega, PilotSquad.SuperGirl, 8, 9, 7),
        new(PilotSquad.Mega, PilotSquad.RichMan, 11, 15, 7),
        new(PilotSquad.Supernova, PilotSquad.Suicide, 13, 10, 12),
        new(PilotSquad.Supernova, PilotSquad.RichMan, 4, 7, 15), new(PilotSquad.Supernova, PilotSquad.Magic, 12, 11, 5),
        new(PilotSquad.Space, PilotSquad.SuperGirl, 4, 1, 10), new(PilotSquad.Space, PilotSquad.Magic, 10, 9, 11),
        new(PilotSquad.Space, PilotSquad.Raptor, 9, 4, 14),
    ];

    /// <summary>Each with its rank, from 3 down.</summary>
    public IEnumerable<(int Skill, int Rank)> Skills => SkillIds.Select(static (skill, index) => (skill, BestRank - index));

    /// <summary>What he can do at his first level, as <see cref="RewardText"/> has it.</summary>
    public string About =>
        string.Join("\n",
            Skills.Select(static skill => $"{{txt_pilot_skill{skill.Skill}}} {SOPilotSkill.Of(skill.Skill).Write(SOPilotSkill.Of(skill.Skill).ValueAt(skill.Rank, 1))}"));

    /// <param name="pilot">From 1.</param>
    public static SOPilot Of(int pilot) => all[pilot - 1];

    public static string NameOf(int pilot) => Text("txt_pilot" + pilot);

    /// <summary>The pilots of a squad.</summary>
    internal static int[] Members(PilotSquad squad) => [.. Enumerable.Range(1, all.Length).Where(pilot => Of(pilot).Home == squad || Of(pilot).Kind == squad)];
}
