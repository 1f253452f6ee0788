namespace Torvane;

/// <summary>A run without an end, with a milestone now and then from which it can be taken up again.</summary>
sealed class EndlessMode() : StreamMode(GamePlayMode.Endless, "EndLess", "LoadingEndLess")
{
    const float MostLead = 2.5f;

    /// <summary>Waves. Longer stages are hard enough for everybody.</summary>
    const int Hard = 30;

    /// <summary>Nothing in a short stage.</summary>
    LongStage longStage;

    public override GameManager MakeManager()
    {
        longStage = IsShort ? null : new();
        return base.MakeManager();
    }

    /// <summary>Where all are red, nobody would see who comes down to the ship.</summary>
    protected override bool Suits(Region region) => longStage == null || region.scenery is not (EnvType.Inferno or EnvType.Swamp);

    public override IEnumerable<SceneObject> Parts() => IsShort ? [LevelManager.Waves()]
        : [LevelManager.Waves(), new("Outriders") { new Outriders { fewShots = 8, fewShotsOfBoss = 20, fewEnemies = 4, patience = 0.5f, apart = 3 } }];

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

    public override void LoadMore(LevelManager waves) => waves.Run(waves.PreloadEndless(fromLastSave: false, null));

    /// <summary>One more is made ready with each: a whole batch at a time would leave the field empty for seconds.</summary>
    public override void StartWave(LevelManager waves)
    {
        base.StartWave(waves);
        waves.LoadAhead(1);
        if (longStage != null && waves.waveIndex == Known - 1)
            OpeningBubble.Renew(Forgiven);
    }

    /// <summary>The next wave is called as the last ones fall, and in a long stage much sooner.</summary>
    public override int Few => longStage == null ? 4 : 20;

    public override int FewBeforeBoss => longStage == null ? 0 : 3;

    public override bool CelebratesWaves => true;

    protected override int FirstRestless => longStage == null ? base.FirstRestless : 0;

    /// <summary>In a long stage the great ones are beaten by the player, not by the clock.</summary>
    public override float Harm => longStage == null ? Tire(10, 20)
        : LevelManager.Instance is { isBossWave: true } ? Tire(0, 30, pace: 12)
        : Tire(longStage.Patience, 0);

    /// <summary>Who comes late meets the same enemies, but they last longer.</summary>
    public override void Prepare(LevelManager waves, SpawnEnemy spawner)
    {
        const float HealthOfLong = 0.17f, HealthByBoss = 0.025f;
        spawner.hpMult *= MathF.Sqrt(Lead);
        if (longStage == null)
        {
            spawner.encores = EncoresOfShort(waves.waveIndex, spawner.eData?.AsArray().Count ?? 0);
            return;
        }
        spawner.hpMult *= HealthOfLong + HealthByBoss * Math.Min(Bosses, 2);
        longStage.Prepare(spawner, waves.waveIndex, Bosses, isAhead: Lead > 1 && Known <= Hard);
    }

    /// <summary>How often a wave comes again: those in the middle, which are thin by themselves, most. A crowd comes once.</summary>
    static int EncoresOfShort(int wave, int size) => size is 0 or > WaveRows.Crowd ? 0 : wave is > 3 and < 7 ? 2 : 1;

    public override void OnBossKill(Enemy boss)
    {
        if (longStage == null)
            LevelManager.Instance.RestartClock();
        else
            longStage.OnBossKill();
    }

    public override void OnKill(Enemy enemy) => longStage?.OnKill(enemy, isFull: PlayerController.Instance.levelBull >= MostPower);

    public override void Welcome(Enemy enemy) => longStage?.Welcome(enemy);

    /// <summary>A mini-boss that joins a wave has none.</summary>
    public override CrystalDrop? CrystalOf(GameManager battle) => longStage is { HasGuest: true } ? null : base.CrystalOf(battle);

    /// <summary>
    /// More of them fire, more often and faster: from wave to wave, and where they are no match for the player. Who has just begun is left alone for a moment.
    /// </summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        const float FirstFelt = 1.5f, Calm = 2, CalmOfLong = 1, FastestOfLong = 3.4f, JoinOfFinale = 0.8f;
        base.Adjust(wave, record, flight, index);
        var number = LevelManager.GetWaveIndex();
        var (heat, join) = longStage == null ? FireOfShort(number) : FireOfLong(number);
        if (heat > FirstFelt)
            Heat(record, heat, wave.isFinale ? JoinOfFinale : join, longStage == null ? FastestBullet : FastestOfLong);
        if (number == 0)
            record.delayStartFire += longStage == null ? Calm : CalmOfLong;
        longStage?.Adjust(wave, record, flight, index, IsBehind);
    }

    /// <summary>How hot it is, and which part of them joins in: at least half from the sixth wave on.</summary>
    (float, float) FireOfShort(int wave)
    {
        const float HeatOfLead = 6, HeatOfWave = 0.8f, MostOfWaves = 8, HeatOfEnd = 4, First = 5, FullFrom = 5;
        const float JoinEachWave = 0.08f, MostJoin = 0.8f, JoinOfEnd = 0.35f, FirstJoin = 0.5f;
        var (lead, begun) = (Lead - 1, Math.Min(1, wave / FullFrom));
        var end = (1 - 0.1f * Stage) * MathF.Sqrt(Flown(wave));
        var heat = Math.Min(Math.Max(HeatOfLead * lead, Math.Min(HeatOfWave * wave, MostOfWaves)) + HeatOfEnd * end, Stage == 1 ? 10.5f : 8);
        var join = Math.Max(lead / (MostLead - 1), Math.Min(JoinEachWave * wave, MostJoin) + JoinOfEnd * end);
        return (Math.Max(heat, First * begun), Math.Max(join, FirstJoin * begun));
    }

    /// <summary>The same where the lives have to last: it grows to the end, above all in the last third and with the first two bosses.</summary>
    (float, float) FireOfLong(int wave)
    {
        const float First = 0.4f, Last = 16, EachStage = 2, Least = 4, HeatOfLead = 1, FirstJoin = 0.25f, LastJoin = 0.6f, ByBoss = 0.45f;
        var last = Math.Max(Last - EachStage * Stage, Least);
        var ripe = (MathF.Pow(Flown(wave), 1.4f) + ByBoss * Math.Min(Bosses, 2)) / (1 + 2 * ByBoss);
        return wave == 0 ? (2, 0.3f) : (last * float.Lerp(First, 1, ripe) + HeatOfLead * (Lead - 1), float.Lerp(FirstJoin, LastJoin, ripe));
    }

    /// <summary>
    /// Behind each boss lies another region, and in a long stage help. Who has beaten the last one has won: nobody flies on who could still take that from
    /// him.
    /// </summary>
    public override void EndWave(LevelManager waves)
    {
        base.EndWave(waves);
        if (waves.waveIndex == Known)
        {
            Player.Instance.canDie = false;
            Outriders.Dismiss();
            GameManager.Instance.ForceKillActiveEnemies();
        }
        else if (waves.isBossWave)
        {
            LeapOn();
            if (longStage != null)
                Help(powers: 1);
        }
    }

    /// <summary>In a long stage the next ship finds help, or it would fall as the last one did.</summary>
    public override void LoseLife(GameManager battle)
    {
        base.LoseLife(battle);
        if (longStage != null)
            Help(powers: 3);
    }

    /// <summary>Brings power for the weapon, and the next mistake is forgiven: for a while, or in the longest stages whenever it comes.</summary>
    void Help(int powers)
    {
        const float Forgiven = 30, Apart = 0.7f, Height = 5;
        OpeningBubble.Renew(Known > Hard ? 0 : Forgiven);
        for (var i = 0; i < powers; i++)
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, new(Apart * (i - (powers - 1) / 2f), Height), -1);
    }

    /// <summary>From the second wave on, one or two come down to the ship; in a long stage as many as bosses have come, and one more.</summary>
    public override void PlanDivesOfWave(EnemyAttackDesign design)
    {
        base.PlanDivesOfWave(design);
        (design.maxEnemyFly, design.maxFlyAttack) = (LevelManager.GetWaveIndex() == 0 ? 0 : longStage == null ? 2 : 1 + Math.Min(Bosses, 2), 15);
    }

    /// <summary>The first stages have few waves, so each of them counts. The stage that is flown may be won already: see <see cref="longStage"/>.</summary>
    public static bool IsShort => EndlessLevelGenerator.GetSaveMileStone < 3;

    /// <summary>That came so far.</summary>
    static int Bosses => EndlessLevelGenerator.Instance.PassedBosses.Count;

    /// <summary>How much of the stage is flown by a wave, from 0 to 1.</summary>
    float Flown(int wave) => Math.Min(1, (float)wave / EndlessStage.All[Math.Min(Stage, EndlessStage.All.Length) - 1].waves);

    /// <summary>Over the level from which the present wave comes.</summary>
    static float Lead => DifficultyCurve.Here.Lead(MostLead);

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

    /// <summary>In a long stage the weapon is full shortly before the end: until then there is something to grow for.</summary>
    public override int WeaponOf(int wave) => longStage == null ? base.WeaponOf(wave) : 1 + (int)(0.88f * MostPower * Flown(wave));

    /// <summary>Then the weapon finds more power.</summary>
    bool IsBehind => PlayerController.Instance.levelBull is var power && power < MostPower && power <= WeaponOf(LevelManager.GetWaveIndex());

    /// <summary>That the ship's weapon can hold.</summary>
    static int MostPower => PlayerController.CapOf(PlayerController.Instance.typeBull + 1);

    public override void HelpAgainst(Enemy boss, int roll, int second)
    {
        const int NoPower = 100;
        base.HelpAgainst(boss, roll, longStage == null || IsBehind ? second : NoPower);
    }

    public override float PauseAfter(int pickup, bool isOfRock)
    {
        const float UntilSuper = 40, UntilPower = 20;
        return longStage == null || BonusController.IsShip(pickup) ? base.PauseAfter(pickup, isOfRock)
            : pickup == BonusController.SUPER_ITEM_INDEX ? longStage.IsNearGreatOne ? float.MaxValue : UntilSuper
            : pickup == BonusController.BULLET_ITEM_INDEX && IsBehind ? UntilPower : float.MaxValue;
    }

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

    /// <summary>A run that was kept goes on with those that were left.</summary>
    protected override void BeginLives(GameManager battle) => (battle.endlessLife, GameManager.countSave) =
        GameManager.HasSavedRun ? (WKEncryptedData.GetInt("SaveLife"), WKEncryptedData.GetInt("CountSaveMe")) : (Lives, 0);
}
