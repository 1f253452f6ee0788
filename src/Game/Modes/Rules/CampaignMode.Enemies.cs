namespace Torvane;

/// <summary>Levels grow harder from one to the next, and with what the player has chosen.</summary>
partial class CampaignMode
{
    const int LevelOfBombers = 144;

    public override void StartTraps(TrapManager traps)
    {
        if (GameManager.levelScene >= TrapManager.FirstLevel && !TrapManager.IsLevelBoss)
            traps.ActiveInCampaign();
    }

    public override bool HasBombers => GameManager.levelScene == LevelOfBombers;

    public override bool HardensWaves => true;

    public override float HealthFactor(Enemy enemy) => GameManager.levelScene is > 120 and <= 128 && !enemy.enemyOld ? 1.5f : 1;

    /// <summary>The first levels are for who does not dodge yet.</summary>
    public override float PartOfShots => GameManager.levelScene > 0 && GameManager.difficultLevelCampaign == CampaignDifficulty.Medium ? Curve.Fire : 1;

    /// <summary>The later the level, the more it counts how hard it is.</summary>
    public override float FireRate => GameManager.difficultLevelCampaign switch
    {
        CampaignDifficulty.Hard => 1.2f + 0.002f * GameManager.levelScene,
        CampaignDifficulty.Crazy => 1.5f + 0.004f * GameManager.levelScene,
        _ => 1,
    };

    public override void ChooseAttacks(Enemy enemy)
    {
        enemy.maxTeleAttack = enemy.maxRandomFire = GameManager.levelScene switch { > 132 => 12, > 128 => 8, > 120 => 3, _ => 0 };
        if (GameManager.difficultLevelCampaign is CampaignDifficulty.Hard or CampaignDifficulty.Crazy)
            enemy.maxRandomFire += 5;
        if (GameManager.difficultLevelCampaign != CampaignDifficulty.Crazy)
            return;
        enemy.typeAttack = Rand.Range(0, 2);
        if (enemy.typeAttack == 0)
            (enemy.maxFastAttack, enemy.rateTargetPlayer) = (14, 20);
    }

    public override void PlanDives(EnemyAttackDesign design) => design.TakeLevel();

    public override void PlanDivesOfWave(EnemyAttackDesign design) => design.TakeWave(LevelManager.Instance.coutWave);
}
