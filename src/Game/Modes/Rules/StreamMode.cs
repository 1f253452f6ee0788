namespace Torvane;

/// <summary>Battles whose waves are made up as they go, and loaded in batches: always at least one ahead of play.</summary>
abstract class StreamMode(GamePlayMode kind, string scene = null, string loading = null) : BattleMode(kind, scene, loading)
{
    Region region;

    /// <summary>Another one each time.</summary>
    public override Region Region => region ?? base.Region;

    public override GameManager MakeManager()
    {
        region = Region.Anywhere();
        return base.MakeManager();
    }

    /// <summary>How many waves have been made up so far.</summary>
    public abstract int Known { get; }

    public override int Stage => EndlessLevelGenerator.GetSaveMileStone;

    public override bool NeedsWaves => false;

    public override bool KeepsPlaces => true;

    public override void LoadLevel(GameManager battle) => battle.StartEndlessRun();

    /// <summary>The run begins, anew or where it was saved.</summary>
    public virtual void Begin(LevelManager waves, bool fromLastSave) => ShowWave(waves);

    /// <summary>Play has reached the last wave that is loaded.</summary>
    public virtual void LoadMore(LevelManager waves) => waves.Run(waves.PreloadLevel(0, null));

    public override (string, string) Count(int wave, int waves) => ($"{wave + 1}", null);

    public override void GoOn(UIGameplay screen)
    {
        if (GameManager.Instance.isTournament)
        {
            screen.GoToNextLevel();
            return;
        }
        NewQuestManager.isGoEndless = true;
        screen.AfterSpin(static () => WaitScene.LoadScene("ChoseLevel"));
    }

    public override void PlayAgain(UIGameplay screen) => screen.PrepareRunAgain();

    public override void RollForStone(GameManager battle) => battle.SetDropEvolveEndless();

    public override float StonePercent(GameManager battle) => 2;

    public override float BarrierOfWave(float full, int waves) => full / BattleGearConfig.instance.barrWavDivEL;

    /// <summary>Lives that are left; the last one is the ship itself.</summary>
    public virtual int LivesOf(GameManager battle) => battle.endlessLife;

    public virtual void LoseLife(GameManager battle)
    {
        battle.LoseLife();
        battle.SaveLife();
    }

    /// <summary>Everybody fires, and the hotter it is the more often and the faster.</summary>
    internal static void Heat(EnemyObject record, float heat)
    {
        const float SlowestBullet = 3, FastestBullet = 12;
        if (!record.isFire)
            (record.isFire, record.isLoop, record.delayStartFire, record.timeLoop) = (true, true, Rand.Range(0.5f, 3), Rand.Range(3f, 5));
        // Never so often that nobody gets below them any more.
        record.timeLoop = Math.Max(Math.Min(record.timeLoop, 18f / heat), record.timeLoop / (1 + 0.25f * heat));
        record.speedBullet = Math.Min(FastestBullet, Math.Max(SlowestBullet, record.speedBullet) * (0.8f + 0.15f * heat));
    }
}
