namespace Torvane;

/// <summary>
/// Stage after stage of waves out of the campaign, each with a boss at its end; a run that is left goes on where it was. The first two stages are short, the
/// others are flown as a <see cref="LongEndlessMode"/>.
/// </summary>
class EndlessMode() : StreamMode(GamePlayMode.Endless, "EndLess", "LoadingEndLess")
{
    const float MostLead = 2.5f;

    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    public override bool HasBoosters => true;

    public override int Known => EndlessLevelGenerator.Instance.levels.Count;

    /// <summary>Whether the run is a saved one is known a moment later.</summary>
    public override bool BeginsAtOnce => false;

    public override bool SweepsField => UpdateProfileBehaviour.config.wavFrcClrPvpEL;

    public override void Begin(LevelManager waves, bool fromLastSave)
    {
        if (waves.endlessModePreloaded)
            return;
        waves.endlessModePreloaded = true;
        waves.Run(waves.PreloadEndless(fromLastSave, waves.OnLevelLoaded));
    }

    public override void Outfit()
    {
        if (GameManager.HasSavedRun)
            Sortie.Now.TakeSaved();
    }

    /// <summary>A run that was kept names its wave before that is there.</summary>
    public override string Place => GameManager.HasSavedRun && LevelManager.instanceExists && LevelManager.Instance.coutWave == 0
        ? Text("txt_wave_x", $"{EndlessLevelGenerator.GetSavedWave:00}") : base.Place;

    public override void LoadMore(LevelManager waves) => waves.Run(waves.PreloadEndless(fromLastSave: false, null));

    /// <summary>One more is made ready with each: a whole batch at a time would leave the field empty for seconds.</summary>
    public override void StartWave(LevelManager waves)
    {
        base.StartWave(waves);
        waves.LoadAhead(1);
    }

    /// <summary>The next wave is called as the last ones fall.</summary>
    public override int Few => 4;

    public override bool CelebratesWaves => true;

    public override float Harm => Tire(10, 20);

    /// <summary>Who comes late meets the same enemies, but they last longer.</summary>
    public override void Prepare(LevelManager waves, SpawnEnemy spawner)
    {
        spawner.hpMult *= MathF.Sqrt(Lead);
        spawner.encores = Encores(waves.waveIndex, spawner.eData?.AsArray().Count ?? 0);
    }

    /// <summary>How often a wave comes again: those in the middle, which are thin by themselves, most. A crowd comes once.</summary>
    static int Encores(int wave, int size) => size is 0 or > WaveRows.Crowd ? 0 : wave is > 3 and < 7 ? 2 : 1;

    /// <summary>Where one of a pair is left, that one tires anew.</summary>
    public override void OnBossKill(Enemy boss) => LevelManager.Instance.RestartClock();

    /// <summary>
    /// More of them fire, more often and faster: from wave to wave, and where they are no match for the player. Who has just begun is left alone for a moment.
    /// </summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        const float FirstFelt = 1.5f;
        base.Adjust(wave, record, flight, index);
        var number = LevelManager.GetWaveIndex();
        var (heat, join) = Fire(wave, number);
        if (heat > FirstFelt)
            Heat(record, heat, join, Fastest);
        if (number == 0)
            record.delayStartFire += Calm;
    }

    /// <summary>Of their bullets.</summary>
    protected virtual float Fastest => FastestBullet;

    /// <summary>Seconds that the first wave holds its fire.</summary>
    protected virtual float Calm => 2;

    /// <summary>How hot it is, and which part of them joins in: at least half from the sixth wave on.</summary>
    protected virtual (float Heat, float Join) Fire(SpawnEnemy spawner, int wave)
    {
        const float HeatOfLead = 6, HeatOfWave = 0.8f, MostOfWaves = 8, HeatOfEnd = 4, First = 5, FullFrom = 5;
        const float JoinEachWave = 0.08f, MostJoin = 0.8f, JoinOfEnd = 0.35f, FirstJoin = 0.5f;
        var (lead, begun) = (Lead - 1, Math.Min(1, wave / FullFrom));
        var end = (1 - 0.1f * Stage) * MathF.Sqrt(Flown(wave));
        var heat = Math.Min(Math.Max(HeatOfLead * lead, Math.Min(HeatOfWave * wave, MostOfWaves)) + HeatOfEnd * end, Stage == 1 ? 10.5f : 8);
        var join = Math.Max(lead / (MostLead - 1), Math.Min(JoinEachWave * wave, MostJoin) + JoinOfEnd * end);
        return (Math.Max(heat, First * begun), Math.Max(join, FirstJoin * begun));
    }

    /// <summary>Behind each boss lies another region. Who has beaten the last one has won: nobody flies on who could still take that from him.</summary>
    public override void EndWave(LevelManager waves)
    {
        base.EndWave(waves);
        if (IsFlown)
        {
            Outriders.Dismiss();
            GameManager.Instance.ForceKillActiveEnemies();
        }
        else if (waves.isBossWave)
            LeapOn();
    }

    public override bool IsFlown => Known > 0 && LevelManager.GetWaveIndex() == Known;

    /// <summary>That of the last boss. The length counts one more, which nobody flies.</summary>
    public override int LastWave(LevelManager waves) => Math.Min(base.LastWave(waves), Known - 1);

    /// <summary>From the second wave on some come down to the ship.</summary>
    public override void PlanDivesOfWave(EnemyAttackDesign design)
    {
        base.PlanDivesOfWave(design);
        (design.maxEnemyFly, design.maxFlyAttack) = (LevelManager.GetWaveIndex() == 0 ? 0 : Divers, 15);
    }

    protected virtual int Divers => 2;

    /// <summary>The first stages have few waves, so each of them counts. As soon as the second one is won, this speaks of the third.</summary>
    public static bool IsShort => EndlessLevelGenerator.GetSaveMileStone < 3;

    /// <summary>How much of the stage is flown by a wave, from 0 to 1.</summary>
    protected float Flown(int wave) => Math.Min(1, (float)wave / EndlessStage.All[Math.Min(Stage, EndlessStage.All.Length) - 1].waves);

    /// <summary>Over the level from which the present wave comes.</summary>
    protected static float Lead => DifficultyCurve.Here.Lead(MostLead);

    /// <summary>That of the level from which the present wave comes.</summary>
    public override DifficultyCurve Curve => DifficultyCurve.Of(EndlessLevelGenerator.Instance.levels[Math.Min(LevelManager.Instance.waveIndex, Known - 1)].level);

    public override void ShowFirstWave(LevelManager waves) => waves.ShowEndless(checkMileStone: false);

    public override void ShowWave(LevelManager waves) => waves.ShowEndless(checkMileStone: true);

    public override void Furnish(UIGameplay screen, GameManager battle) => screen.head.Add(Goal().Pin(0, 1).At(330, -52)); // where levels have the track of their waves

    /// <summary>What waits at the end of the stage.</summary>
    public static Row Goal(float width = 0, Align align = Align.Center)
    {
        var stage = Math.Min(EndlessLevelGenerator.GetSaveMileStone, EndlessStage.All.Length);
        var prize = EndlessLevelGenerator.GetRewardInfo(stage - 1);
        return new(8, width, 0, align)
        {
            new Image("ui/trophy", 30, 30),
            new Label(Text("txt_wave_x", EndlessLevelGenerator.GetTargetMileStone(stage)), 22, Ink.Ice) { Outline = 2 },
            new Image(RewardLook.Of(prize.Kind).Icon, 34, 34),
            new Label(ItemRewardAll.ValueText(prize.Kind, prize.quality), 24, Ink.Gold) { Outline = 2 },
        };
    }

    public override (float, float, float) Rocks(int wave) =>
        (Math.Min(0.1f * wave, 20), Math.Min(0.1f * wave, 10), wave >= Stone.FirstExploding ? Math.Min(0.05f * wave, 10) : 0);

    public override bool HasGiftBearers => true;

    public override int ReviveGold => Torvane.ReviveGold.EndlessReviveGold(EndlessLevelGenerator.GetSaveMileStone);

    public override void Announce(WaveDisplay banners) => banners.ShowLevelMode(this, EndlessLevelGenerator.GetSaveMileStone, 0);

    public override (string, string)? TitleOf(int level, int difficulty) => (Text("msg_stage"), level.ToString());

    public override string FirstPlayKey => GAMESTATE.FIRST_PLAY_ENDLESS;

    public override bool May(ShipTrick trick) => trick != ShipTrick.TurnGolden;

    public override ShipDrops Ships => new() { LaterByWave = 15, BeginsEarly = true };

    /// <summary>A run may end long after the player has left.</summary>
    public override void PayMedals(GameManager battle, int medals)
    {
        base.PayMedals(battle, medals);
        ItemManager.SetBossMedal(medals);
    }

    public override bool HasCoins => true;

    public override int GoldOf(GameManager battle, int wave, bool isWon) => battle.GoldOfRun(wave);

    /// <summary>What the run is flown for stands there.</summary>
    public override bool KeepsScore => false;

    public override bool KeepsRun => true;

    public override bool KeepsWin => true;

    /// <summary>A stage that is won ends by itself when its ship has left, or here, when the game is closed before that.</summary>
    public override bool EndsItself(bool isWon)
    {
        if (isWon)
            GameManager.Instance.SettleStage();
        return isWon;
    }

    /// <summary>A run that was kept goes on with those that were left, and with its clock.</summary>
    protected override void BeginLives(GameManager battle)
    {
        (battle.endlessLife, GameManager.countSave) =
            GameManager.HasSavedRun ? (WKEncryptedData.GetInt("SaveLife"), WKEncryptedData.GetInt("CountSaveMe")) : (Lives, 0);
        if (GameManager.HasSavedRun)
            battle.timeController?.GoOnFrom(Sortie.Now.seconds);
    }
}
