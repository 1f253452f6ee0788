namespace Torvane;

/// <summary>By what share enemies and their shots are slower for this player: his talents, his pilots and a squad of them add up.</summary>
public partial class GameManager
{
    const int PilotForShots = 5, PilotForEnemies = 6;

    /// <summary>Percents by which each level of a survival card slows shots.</summary>
    internal const int CardStep = 3;

    /// <summary>By which shares such a card slows enemies, level by level.</summary>
    static readonly float[] CARD_SLOW_ENEMY_VALUES = [0, 0.02f, 0.04f, 0.06f, 0.07f];

    /// <summary>In survival a card does what the talent does elsewhere.</summary>
    public float ShotSlow =>
        0.01f * (CardStep * SurvivalItemController.applySlowBulletCard + (Mode.Brings(Belonging.Talents) ? talentSlowBulletValue : 0)
            + PilotManager.pilotIndex[PilotForShots]) + SquadSlow;

    public float EnemySlow =>
        SlowOfCard(SurvivalItemController.applySlowEnemyCard)
            + 0.01f * ((Mode.Brings(Belonging.Talents) ? talentSlowEnemyValue : 0) + PilotManager.pilotIndex[PilotForEnemies]) + SquadSlow;

    internal static float SlowOfCard(int level) => CARD_SLOW_ENEMY_VALUES[level];

    static float SquadSlow => UIGameplay.Squad == PilotSquad.Snowflake ? 0.2f : 0;
}
