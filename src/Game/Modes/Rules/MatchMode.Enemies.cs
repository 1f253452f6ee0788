/*
 * Sets how much health enemies, rocks and hens have in a match, and how hard they attack.
 * HealthBonus draws a wave's bonus from the range of the room, and HealthOf and HealthOfRock raise
 * health by the bonus they are handed, under a cap. Dives and fire grow with the wave number,
 * while May asks the match's difficulty handler about single tricks.
 */
namespace Torvane;

/// <summary>Enemies are as strong as all who fly against them, and beginners are spared some of what they do.</summary>
partial class MatchMode
{
    const int Strong = 10, LastWaveOfTables = 29;

    public override int LastWave(LevelManager waves) => LastWaveOfTables;

    public override (int OfEnemies, int OfRocks) HealthBonus(int wave)
    {
        PVPDifficultController.ChangePVPConfigHPAndSpeed(wave, RoomManager.CalcCPRange() - 1, out var bonus, out _);
        return (bonus, base.HealthBonus(wave).OfRocks);
    }

    public override int HealthOf(int hp, int bonus)
    {
        var raised = hp + bonus;
        // From 10 health up the sum is capped at twice the bonus: 50 with a bonus of 30 gives 60,
        // not 80. Below that the plain sum stays, so 8 with a bonus of 3 gives 11.
        if (raised > 2 * bonus && hp >= Strong)
            raised = 2 * bonus;
        raised = (int)MathF.Ceiling(PvpConfig.instance.hpMul * raised);
        return PvPGameManager.mPVPStartHPController is { } start ? start.GetEnemyHP(raised) : raised;
    }

    public override float? HealthForWinners => RoomManager.impactHPOnWinPercentage;

    public override bool TunesBosses => true;

    public override void ChooseAttacks(Enemy enemy) => enemy.maxFastAttack = enemy.rateTargetPlayer = enemy.maxRandomFire = enemy.waveIndex;

    public override void PlanDives(EnemyAttackDesign design)
    {
        var wave = LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;
        // One more every three waves, from 1 in wave 0 to 5 in wave 12, and no more after that.
        design.maxEnemyFly = wave < 15 ? wave / 3 + 1 : 5;
        design.maxFlyAttack = 2 * wave + 10;
        design.timeFly = 7;
        design.timeWaitNextFly = Rand.Range(2f, 4f);
        design.speedFlyBullet = 6;
        design.delayFlyBullet = 1.5f;
        design.timeDelayFly = Rand.Range(0.5f, 3f);
        design.SetInfoNextWave();
    }

    /// <summary>
    /// Without a handler every trick is allowed, and the wave is not read.
    /// </summary>
    public override bool May(EnemyTrick trick) => PvPGameManager.pvpDifficultyHandler is not { } match || trick switch
    {
        EnemyTrick.Dive => match.IsEnemyFlyAttackEnable(LevelManager.Instance.coutWave),
        EnemyTrick.Leap => match.IsEnemyMoveToPlayerEnable(LevelManager.Instance.coutWave),
        EnemyTrick.Burst => match.IsEnemyExploseEnable(LevelManager.Instance.coutWave),
        _ => true,
    };

    public override float HealthOfRock(float hp, int bonus)
    {
        // The larger one counts here, not the sum: with a bonus of 20, health of 12 becomes 20,
        // and 50 is capped at 40.
        var raised = Math.Max((int)hp, bonus);
        return raised > 2 * bonus && hp >= Strong ? 2 * bonus : raised;
    }

    public override float HealthOfHen(float hp, int wave) => HealthOfRock(hp, HealthBonus(wave).OfEnemies);
}
