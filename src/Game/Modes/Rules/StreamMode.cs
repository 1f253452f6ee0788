namespace Torvane;

/// <summary>Battles whose waves are made up as they go, and loaded in batches: always at least one ahead of play.</summary>
abstract class StreamMode(GamePlayMode kind, string scene = null, string loading = null) : BattleMode(kind, scene, loading)
{
    protected const int Lives = 3;

    int levelOfRegion;

    /// <summary>Another one each time.</summary>
    public override Region Region => levelOfRegion > 0 ? Region.OfLevel(levelOfRegion) : base.Region;

    public override GameManager MakeManager()
    {
        levelOfRegion = Region.AnyLevel();
        while (!Suits(Region))
            levelOfRegion = Region.Further(levelOfRegion);
        return base.MakeManager();
    }

    /// <summary>Whether such a battle may be there.</summary>
    protected virtual bool Suits(Region region) => true;

    /// <summary>Into the next region.</summary>
    protected void LeapOn()
    {
        do
            levelOfRegion = Region.Further(levelOfRegion);
        while (!Suits(Region));
        if (QorBackground.instance.OrNull() is { } space)
            space.Run(space.Leap(Region));
    }

    public override int Stage => EndlessLevelGenerator.GetSaveMileStone;

    public override bool NeedsWaves => false;

    public override bool KeepsPlaces => true;

    public override void LoadLevel(GameManager battle)
    {
        BeginLives(battle);
        if (battle.groupLife != null)
            battle.groupLife.UpdateLife(battle.endlessLife);
        battle.Run(battle.LoadEndlessLevel(1));
        AnalysticManager.PlayMode(ModePlay.EndLess, EndlessLevelGenerator.Instance.waveIndex);
    }

    protected virtual void BeginLives(GameManager battle) => battle.endlessLife = Lives;

    /// <summary>The run begins, anew or where it was saved.</summary>
    public virtual void Begin(LevelManager waves, bool fromLastSave) => ShowWave(waves);

    public override void LoadMore(LevelManager waves) => waves.Run(waves.PreloadLevel(0, null));

    /// <summary>A run is long, so none of its waves shall be.</summary>
    public override float Harm => Tire(6, 15);

    public override (string, string) Count(int wave, int waves) => ($"{wave + 1}", null);

    public override void GoOn(UIGameplay screen)
    {
        NewQuestManager.isGoEndless = true;
        screen.AfterSpin(static () => WaitScene.LoadScene("ChoseLevel"));
    }

    public override void PlayAgain(UIGameplay screen) => screen.PrepareRunAgain();

    public override void RollForStone(GameManager battle) => battle.SetDropEvolveEndless();

    public override float StonePercent(GameManager battle) => 2;

    public override float BarrierOfWave(float full, int waves) => full / BattleGearConfig.instance.barrWavDivEL;

    public override int LivesOf(GameManager battle) => battle.endlessLife;

    public override void LoseLife(GameManager battle)
    {
        battle.LoseLife();
        battle.SaveLife();
    }

    /// <summary>The league of strength whose enemies come.</summary>
    protected virtual int League => RoomManager.CalcCPRange() - 1;

    public static int BonusOfEnemies(int wave, int league) => wave < 10 ? wave / 3 * (league + 1) : (wave / 10 + 3) * league + 3;

    public static int BonusOfRocks(int wave, int league) => wave < 10 ? wave / 2 * (league + 1) : wave / 10 * (league + 3) + 4 * league + 4;

    public abstract override int Known { get; }

    /// <summary>The tables know endless runs.</summary>
    public override int LastWave(LevelManager waves)
    {
        var stages = BattleGearConfig.instance.waveDamage.GetValueOrDefault(GamePlayMode.Endless)?[0];
        return stages != null && Stage <= stages.Length ? stages[Stage - 1].Length - 1 : base.LastWave(waves);
    }

    /// <summary>The number of the first wave in which nobody stays where he is for ever.</summary>
    protected virtual int FirstRestless => 20;

    /// <summary>In late waves whoever is still there after a while leaps at the ship, so that none drags on: darts, mantas and moths.</summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        if (LevelManager.Instance.coutWave >= FirstRestless && record.typeEnemy is 0 or 2 or 5)
            (flight.flyEndless, wave.timedelayMoveEndless) = (11, 7);
    }

    public override (int OfEnemies, int OfRocks) HealthBonus(int wave) => (BonusOfEnemies(wave, League), BonusOfRocks(wave, RoomManager.CalcCPRange() - 1));

    public override void ChooseAttacks(Enemy enemy) =>
        enemy.maxFastAttack = enemy.rateTargetPlayer = enemy.maxRandomFire = Math.Min(0.2f * enemy.waveIndex, 20);

    public override float HealthOfRock(float hp, int bonus) => hp + bonus;

    public override bool HasLuckyEnemies => true;

    public override bool KeepsScore => true;

    public override CollectStone? PlaceOfStones => CollectStone.Endless;

    public override void HelpAgainst(Enemy boss, int roll, int second) => boss.DropHelp(roll, second);

    public override void PayMedals(GameManager battle, int medals) => battle.bossMedal += medals;

    public override CrystalDrop? CrystalOf(GameManager battle)
    {
        const int FirstDifficulty = 1;
        var boss = LevelManager.idBossEndless;
        // Those that only such runs have count as their neighbours.
        var row = boss switch { >= 76 and <= 123 => boss / 4 - 1, >= 72 and <= 75 => 30, _ => boss / 4 };
        return new(CrystalDrop.OfEndless, $"{boss}", DecodeData.Get(GAMESTATE.LEVEL) < boss ? 0 : GameManager.difficultLevelBoss == FirstDifficulty ? 30 : 100, row);
    }

    public override bool NamesWaves => true;

    public override bool IsEndless => true;

    /// <summary>What was flown counts, and is settled with the last ship.</summary>
    public override bool SettleLoss(GameManager battle)
    {
        battle.SettleRun();
        return true;
    }
}
