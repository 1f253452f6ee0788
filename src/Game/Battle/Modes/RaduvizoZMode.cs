/*
 * Runs a chapter whose waves are drawn at random from the tables in RaduvizoZManager's
 * curLevelPathSO. LoadWaves draws and queues them all up front, ShowWave adjusts the boss's HP,
 * and StartWave offers skills. Hits go through Absorb, which takes them from ShipStatsManager's
 * Hp, so the ship falls only when that is used up. EndsItself hands the outcome to the manager.
 */
namespace Torvane;

/// <summary>A chapter of the roguelite mode: its waves are drawn from the campaign, and between them the player chooses skills.</summary>
sealed class RaduvizoZMode() : BattleMode(GamePlayMode.RaduvizoZ, "RaduvizoZ", "LoadingRaduvizoZ")
{
    const int BossEvery = 8;

    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves(), new("Turn") { new TurnInPlay() }];

    public override bool HasBoosters => true;

    public override void LoadWaves(LevelManager waves)
    {
        var path = RaduvizoZManager.Instance.curLevelPathSO;
        waves.waveLength = path.LevelData.Count;
        // Counts the bosses placed so far: wave 8 takes BossList[0], wave 16 takes BossList[1].
        // The list needs an entry for each eighth wave, or the index throws.
        var bosses = 0;
        for (var wave = 1; wave <= waves.waveLength; wave++)
        {
            var isBoss = wave % BossEvery == 0;
            string id;
            if (isBoss)
            {
                var boss = path.BossList[bosses++];
                // BossDifficulty counts from 0, the content name from 1.
                id = $"{LevelManager.Bosses}{boss.BossIndex}-{boss.BossDifficulty + 1}";
            }
            else
            {
                var row = path.LevelData[wave - 1];
                // Level and wave are drawn independently, so every pairing within a row must exist
                // as content. Rows at boss waves are passed over but still count towards the
                // length.
                id = $"Level{row.LevelIndex[Rand.Range(0, row.LevelIndex.Count)]}-{row.WaveIndex[Rand.Range(0, row.WaveIndex.Count)]}";
            }
            RaduvizoZManager.Instance.WaveDataIds.Add(id);
            waves.HandleLoadLevel(id, isBoss);
        }
    }

    public override void ShowWave(LevelManager waves)
    {
        // Comes before SetBossHP below, which works on the assigned wave.
        waves.Assign();
        var path = RaduvizoZManager.Instance.curLevelPathSO;
        if (waves.waveIndex / 10 >= path.BossList.Count)
            return;
        var boss = path.BossList[waves.waveIndex / 10];
        LevelManager.SetBossHP(waves.assignedWaveObj, boss.bossHpMulti * path.HPPercent, boss.bossBullSpeedMulti);
    }

    public override void StartWave(LevelManager waves) => waves.OfferSkills();

    public override void Announce(WaveDisplay banners) => banners.ShowLevelMode(Kind, 0, 0);

    public override (string, string)? TitleOf(int level, int difficulty)
    {
        var chapter = RaduvizoZManager.Instance.ChapterDataSO;
        return ($"Chapter {chapter.id + 1}", chapter.planetName);
    }

    /// <summary>
    /// A pair of nulls: this mode gives no wave count.
    /// </summary>
    public override (string, string) Count(int wave, int waves) => default;

    public override bool EndsItself(bool isWon)
    {
        RaduvizoZManager.Instance.EndGame(isWon);
        return true;
    }

    public override bool DropsDrones => false;

    public override bool HasBarrier => false;

    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) => wave.ConfigForRaduvizoZ(record, flight, index);

    public override string Absorb(Player ship, bool isForced, string killSource)
    {
        // A forced death skips the HP altogether.
        if (isForced)
            return null;
        ShipStatsManager.Instance.Hp -= RaduvizoZManager.Instance.WaveDamageEvaluate;
        // With 100 HP and 30 damage, 70 are left and the mode's name is returned. Exactly 0
        // already counts as dead: the ship explodes and the result is null.
        if (ShipStatsManager.Instance.Hp > 0)
        {
            SoundManager.Instance.PlaySoundFx("Hit Player");
            return "RaduvizoZ";
        }
        ship.PlayDeadExplosion(false, killSource);
        return null;
    }

    /// <summary>A run that is given up is a run that has ended.</summary>
    public override Action WayOut => static () => Player.Instance.Die(true, "RaduvizoZ Quit");
}
