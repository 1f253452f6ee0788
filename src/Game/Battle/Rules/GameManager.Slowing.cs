namespace Torvane;

/// <summary>By what share enemies and their shots are slower for this player: his talents, his pilots and a squad of them add up.</summary>
public partial class GameManager
{
    const int PilotForShots = 5, PilotForEnemies = 6;

    /// <summary>Percents by which each level of a survival card slows shots.</summary>
    internal const int CardStep = 3;

    /// <summary>In survival a card does what the talent does elsewhere.</summary>
    public float ShotSlow => 0.01f * (CardStep * SurvivalItemController.applySlowBulletCard + OfTalent(talentSlowBulletValue)
        + PilotManager.pilotIndex[PilotForShots]) + SquadSlow;

    public float EnemySlow => 0.01f * (OfTalent(talentSlowEnemyValue) + PilotManager.pilotIndex[PilotForEnemies]) + SquadSlow;

    static float SquadSlow => UIGameplay.Squad == PilotSquad.Snowflake ? 0.2f : 0;

    float OfTalent(float percents) => Mode.Brings(Belonging.Talents) ? percents : 0;
}
