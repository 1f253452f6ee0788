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

    /// <summary>A run is long, so none of its waves shall be.</summary>
    public override float Harm => Tire(6, 15);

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
}
