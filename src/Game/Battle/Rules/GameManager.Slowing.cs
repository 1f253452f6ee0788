namespace Torvane;

/// <summary>By what share enemies and their shots are slower for this player: his talents, his pilots and a squad of them add up.</summary>
public partial class GameManager
{
    const int PilotForShots = 5, PilotForEnemies = 6;

    /// <summary>Percents by which each level of a survival card slows shots.</summary>
    internal const int CardStep = 3;

    static readonly float[] CARD_SLOW_ENEMY_VALUES = [0, 0.02f, 0.04f, 0.06f, 0.07f];

    // In survival cards do what talents do elsewhere.

    public float ShotSlow => 0.01f * (CardStep * SurvivalItemController.applySlowBulletCard + OfTalent(talentSlowBulletValue)
        + PilotManager.pilotIndex[PilotForShots]) + SquadSlow;

    public float EnemySlow => SlowOfCard(SurvivalItemController.applySlowEnemyCard) + 0.01f * (OfTalent(talentSlowEnemyValue)
        + PilotManager.pilotIndex[PilotForEnemies]) + SquadSlow;

    static float SquadSlow => UIGameplay.Squad == PilotSquad.Snowflake ? 0.2f : 0;

    internal static float SlowOfCard(int level) => CARD_SLOW_ENEMY_VALUES[level];

    float OfTalent(float percents) => Mode.Brings(Belonging.Talents) ? percents : 0;
}
