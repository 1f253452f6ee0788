namespace Torvane;

/// <summary>Stages of a few waves against the clock, among traps; a few waves carry what the challenge is about.</summary>
sealed class DailyChallengeMode() : BattleMode(GamePlayMode.DailyChallenge, "LevelDailyChalenge", "LoadingDailyChallenge")
{
    protected override GameManager Manager()
    {
        if (!DailyChallengeSO.instance.types.ContainsKey(ItemManager.typeChallenge))
            ItemManager.typeChallenge = ItemManager.newChallengeTypes[0];
        return new();
    }

    public override void AddResults(UIGameplay screen) =>
        (screen.dialogWin, screen.dialogLose) = (ShortResult.Add<UiEndGameDailyChalenge>(screen, isWin: true),
            ShortResult.Add<UiEndGameDailyChalenge>(screen, isWin: false));

    public override IEnumerable<SceneObject> Parts() => [new("Turn") { new TurnInPlay() }];

    public override bool HasTraps => true;

    public override bool HasBoosters => true;

    public override bool HasClock => true;

    /// <summary>The planet is near.</summary>
    public override Region Region
    {
        get
        {
            var planet = ChallengePlanet.Present.World;
            return new(planet.Ground[1], planet.Ground[0], planet.Seed, new Region.Sight(planet, 420, 1.5f, 3.6f));
        }
    }

    public override string Place => Text(ChallengePlanet.Present.Name);

    public override int Stage => Math.Max(0, ItemManager.typeChallengeNew);

    public override void LoadLevel(GameManager battle)
    {
        if (UIGameplay.instance != null && UIGameplay.instance.txtRemainingTime != null)
            UIGameplay.instance.txtRemainingTime.Transform.Parent.Host.SetActive(true);
        // The last battle may have ended before its lucky wave, or before its reward had dropped.
        (ItemManager.listLuckWave, ItemManager.isCanDropReward) = ([], false);
        if (ItemManager.typeChallenge != TypeChallenge.Gold)
        {
            var isFirst = WKEncryptedData.GetInt("FirstTimeDrop" + ItemManager.typeChallenge) == 0;
            var wave = isFirst ? Rand.Range(1, 3) : ItemManager.ChoseRewardWaveDaiyChalenge();
            ItemManager.listLuckWave.Add(wave);
            Log.Info("Lucky Wave===============" + wave);
        }
        battle.MakeLevel("LevelDailyChallenge", ModePlay.DailyChalenge, (int)ItemManager.typeChallenge);
    }

    public override void LoadWaves(LevelManager waves) => waves.LoadDailyChallenge();

    public override bool KeepsPlaces => true;

    public override void ShowWave(LevelManager waves) => waves.ShowAllDailyChalengeWave();

    public override float Pause => DailyChallengeSO.instance.skipWaveDelay;

    public override void StartWave(LevelManager waves)
    {
        waves.MarkLuckyWave();
        waves.Spawn(DailyChallengeSO.instance.nextWaveDelay);
    }

    /// <summary>
    /// From stage to stage more of them fire, more often and faster: the more so the further the player has left behind the level that opens the planet.
    /// </summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        const float JoinEachStage = 0.2f, HeatOfStage = 1.2f, LevelsToFullHeat = 60;
        var stage = LevelManager.dailyChStage;
        var lead = Math.Clamp((ItemManager.PlayerLevel - ChallengePlanet.Present.FromLevel) / LevelsToFullHeat, 0, 1.5f);
        if (stage > 0 && (record.isFire || Rand.Value < JoinEachStage * stage))
            Heat(record, stage * (HeatOfStage + lead));
    }

    public override void Prepare(LevelManager waves, SpawnEnemy spawner) => waves.SetTotalHp(spawner);

    public override void Step(LevelManager waves)
    {
        if (waves.enableStartingFirstWave && waves.preloadCompleted)
            waves.CheckWaveTimeOut();
    }

    public override void EndWave(LevelManager waves)
    {
        base.EndWave(waves);
        waves.FindStageAndWave();
    }

    public override (string, string) Count(int wave, int waves)
    {
        int stage = LevelManager.dailyChStage + 1, ofStage = LevelManager.dailyChWave + 1;
        if (UIGameplay.instance != null && UIGameplay.instance.txtStageWave != null)
            UIGameplay.instance.txtStageWave.Text = Text("txt_stage_x", $"{stage}-{ofStage}");
        // The first wave of a stage: its gift is won.
        WaveDisplay.Instance.ShowGifts(ofStage == 1 ? UiEndGameDailyChalenge.GiftsOf(stage - 1, 84) : []);
        return (Text("txt_wave_x", $"{ofStage} / {LevelManager.Instance.GetDailyChallengeWaves(LevelManager.dailyChStage)}"), Text("txt_stage_x", stage));
    }

    public override int Revives => 0;

    public override bool SettleWin(GameManager battle)
    {
        GameManager.DropLifeAndFuel();
        return true;
    }

    public override bool SettleLoss(GameManager battle) => true;

    public override void GoHome(UIGameplay screen) => WaitScene.LoadScene("DailyChallenge");

    /// <summary>The stages that were reached pay.</summary>
    public override Action WayOut => GameManager.Instance.OutOfTime;

    public override int CoinsOfKill => 0;

    public override float BarrierOfWave(float full, int waves) => full / BattleGearConfig.instance.barrWavDivDC;
}
