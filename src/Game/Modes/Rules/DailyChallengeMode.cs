namespace Torvane;

/// <summary>Stages of a few waves against the clock, among traps; a few waves carry what the challenge is about.</summary>
sealed class DailyChallengeMode() : BattleMode(GamePlayMode.DailyChallenge, "LevelDailyChalenge", "LoadingDailyChallenge")
{
    /// <summary>By difficulty, from 1: health where the prize is gold, tickets or something else, bullet speed, the chance of bombs, jump time.</summary>
    static readonly (float Gold, float Ticket, float Other, float Bullet, int Bombs, float Jump)[] harder =
        [(2, 1.5f, 1.7f, 1.5f, 10, -0.1f), (3.5f, 2.1f, 2.25f, 2.5f, 20, -0.2f)];

    protected override GameManager Manager()
    {
        if (!DailyChallengeSO.instance.types.ContainsKey(ItemManager.typeChallenge))
            ItemManager.typeChallenge = ItemManager.newChallengeTypes[0];
        return new();
    }

    public override void AddResults(UIGameplay screen) => ShortResult.AddBoth<UiEndGameDailyChalenge>(screen);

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

    public override string Place => Text(ItemManager.Challenge.Name);

    /// <summary>What to shoot first, and why.</summary>
    public override void Announce(WaveDisplay banners) => banners.ShowTitle(Place, Text(CarrierTrick.NameOf(ItemManager.typeChallenge)));

    public override int Stage => Math.Max(0, ItemManager.typeChallengeNew);

    public override void LoadLevel(GameManager battle)
    {
        if (UIGameplay.instance != null && UIGameplay.instance.txtRemainingTime != null)
            UIGameplay.instance.txtRemainingTime.Transform.Parent.Host.SetActive(true);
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
        // Where it is easiest, each wave forgives one.
        if (LevelManager.dailyChWave == 0 || ItemManager.DificultMode == 0)
            OpeningBubble.Renew();
        // The clock gives nobody the time to look for them.
        if (waves.waveIndex == 0)
            Drops.Arm();
        waves.MarkLuckyWave();
        waves.Spawn(DailyChallengeSO.instance.nextWaveDelay);
    }

    public override void Prepare(LevelManager waves, SpawnEnemy spawner) => waves.SetTotalHp(spawner);

    public override void Step(LevelManager waves)
    {
        if (waves.enableStartingFirstWave && waves.preloadCompleted)
            waves.CheckWaveTimeOut();
    }

    /// <summary>From stage to stage the next wave comes earlier.</summary>
    public override int Few => 1 + LevelManager.dailyChStage;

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

    /// <summary>Each stage forgives one mistake: a hit, or a boss that is still there when his time is up.</summary>
    public override string Absorb(Player ship, bool isForced, string killSource) => OpeningBubble.Absorb(ship, isForced: false, killSource);

    public override void GoHome(UIGameplay screen) => WaitScene.LoadScene("DailyChallenge");

    public override bool CountsWhenLeft => true;

    /// <summary>The stages that were reached pay.</summary>
    public override Action WayOut => GameManager.Instance.OutOfTime;

    /// <summary>Nobody waits for the last ones of a wave.</summary>
    public override float Harm => Tire(5, 15);

    public override int CoinsOfKill => 0;

    public override float BarrierOfWave(float full, int waves) => full / BattleGearConfig.instance.barrWavDivDC;

    static void Harden(EnemyObject record, EnemyFlyObject flight)
    {
        if (ItemManager.DificultMode < 1 || ItemManager.DificultMode > harder.Length)
            return;
        var row = harder[ItemManager.DificultMode - 1];
        record.hp = (int)(record.hp * ItemManager.typeChallenge switch { TypeChallenge.Gold => row.Gold, TypeChallenge.Ticket => row.Ticket, _ => row.Other });
        record.speedBullet += row.Bullet;
        flight.durationHit += row.Jump;
        if (Rand.Range(0, 100) >= row.Bombs)
            return;
        record.isFire = record.isFireBomb = true;
        record.timeLoop += Rand.Range(1, 3);
    }

    public override void Start(GameManager battle) => WKDebugHotkey.instance?.OnClickToggleAI(true);

    public override void StartTraps(TrapManager traps)
    {
        if (ItemManager.DificultMode >= 1)
            traps.ActiveInCampaign();
    }

    public override IReadOnlyCollection<int> ChooseBearers(int enemies)
    {
        var positions = Math.Max(0, enemies - 2); // never the last two
        return WKUtils.GetRandomIndexes(positions, Math.Min(Rand.Range(3, 7), positions));
    }

    /// <summary>
    /// From stage to stage more of them fire, more often and faster: the more so the further the player has left behind the level that opens the planet.
    /// </summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        const float JoinOfStage = 0.1f, HeatOfStage = 0.9f, JoinOfLead = 0.6f, HeatOfLead = 7.5f, LevelsToFullHeat = 60, OfSpecial = 0.3f, Haste = 0.5f, OfHarder = 0.3f;
        var stage = LevelManager.dailyChStage;
        var lead = MathF.Sqrt(Math.Clamp((ItemManager.PlayerLevel - ChallengePlanet.Present.FromLevel) / LevelsToFullHeat, 0, 1));
        // Where they withstand more, more of them are there to fire.
        var calm = 1 / (1 + OfHarder * ItemManager.DificultMode);
        if (stage + lead > 0 && (record.isFire || Rand.Value < (JoinOfStage * stage + JoinOfLead * lead) * calm))
        {
            // Those with a volley of their own are dangerous enough.
            Heat(record, (HeatOfStage * stage + HeatOfLead * lead) * calm * (record.template == null ? 1 : OfSpecial));
            record.delayStartFire *= 1 - Haste * lead;
        }
        Harden(record, flight);
    }

    /// <summary>From the second stage on, some come down to the ship.</summary>
    public override void PlanDivesOfWave(EnemyAttackDesign design)
    {
        base.PlanDivesOfWave(design);
        (design.maxEnemyFly, design.maxFlyAttack) = (LevelManager.dailyChStage, 15);
    }

    public override bool May(EnemyTrick trick) => trick switch
    {
        EnemyTrick.Shield => DailyChallengeSO.typeConfig.stages.ElementAtOrDefault(LevelManager.dailyChStage) is not { canShield: false },
        EnemyTrick.Swap => GameplayConfig.instance.seidcas == 1,
        EnemyTrick.LeaveHazards => false,
        _ => true,
    };

    public override bool May(ShipTrick trick) => trick == ShipTrick.Merge ? DailyChallengeSO.typeConfig.canMerge : base.May(trick);

    public override void DropPickup(Stone rock) => rock.DropPowerOrSuperBonus(false);

    public override float PauseAfter(int pickup, bool isOfRock) =>
        BonusController.IsShip(pickup) || pickup == BonusController.SUPER_ITEM_INDEX ? base.PauseAfter(pickup, isOfRock) : 0.8f;

    public override ShipDrops Ships => new() { Share = DailyChallengeSO.instance.bonusDropRate };

    public override void ChooseShips(List<int> ships, int flown)
    {
        var challenge = DailyChallengeSO.instance;
        if (!challenge.canDropUsingShip && flown < ships.Count)
            ships[flown] = 0;
        if (challenge.wrongShipsToPower)
            return;
        for (var ship = 0; ship < ships.Count; ship++)
            if (!Allows(ship))
                ships[ship] = 0;
    }

    public override bool Allows(int ship) => DailyChallengeSO.Allows(ship);

    public override bool HasDrones => false;

    public override void TakeStone(GameManager battle, int ship) =>
        ItemManager.SetEvolveStone(ship, 1, ItemManager.upb_dailyChallengeBT, TransactionSource.DailyChalenge);

    public override CollectStone? PlaceOfStones => CollectStone.DailyChallenge;

    public override void LeaveMore(Enemy enemy)
    {
        var isCarrier = enemy.isDropBonusDailyChallenge;
        enemy.DropOfChallenge();
        if (isCarrier)
            CarrierTrick.Use(enemy);
    }

    /// <summary>Hens and powder carry the reward of the day, unless an enemy has brought it already.</summary>
    public override void LeaveMore(Stone rock)
    {
        if ((rock.chicken || rock.isExplose) && ItemManager.isCanDropReward && ItemManager.totalReward == 0)
            rock.SpawnBonus();
    }

    public override void Lend(Player ship)
    {
        if (WKDebugHotkey.instance == null || !WKDebugSetup.instantChallenge || WKDebugHotkey.instance.startShip > 0)
            return;
        ItemManager.startShip = DailyChallengeSO.typeConfig.maxShip - 1;
        Player.canTakeShip = false;
    }

    /// <summary>What he has caught here.</summary>
    public override int GoldAtHand => ItemManager.totalRewardGold;

    public override int ExpFactor => 2;
}
