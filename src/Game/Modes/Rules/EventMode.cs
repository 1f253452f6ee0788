/*
 * Runs a level of the tide, chosen by GameManager.levelScene: waves borrowed from levels of the
 * campaign, with a boss as the last one. LoadWaves loads them by the names in levelEvent, then
 * Prepare and ShowWave trade the strength they had in the campaign for that of their place here. A
 * win goes through SettleWin, which moves the progress on, pays and fills the list that ShowPrizes
 * reads afterwards. Progress is kept per version as the next level to win, so coins and parts are
 * paid once, while boosters may come with later wins too.
 */
using Torvane.BrisaEvent.Model;

namespace Torvane;

/// <summary>A level of the tide.</summary>
sealed class EventMode() : BattleMode(GamePlayMode.Event, "LevelEvent", "LoadingEvent")
{
    /// <summary>
    /// Level 10 is both the last that renews the bubble as an easy one and the first whose win can
    /// pay a booster.
    /// </summary>
    const int LastEasy = 10, FirstWithBooster = 10, TaskOfKills = 2, TaskOfBosses = 3;

    /// <summary>A boss comes after many waves here, and has less health than in its own level.</summary>
    const float BossShare = 0.65f;

    /// <summary>What the first win of each level pays.</summary>
    static readonly int[] eventCoinAward = [100, 150, 200, 250, 300, 400, 500, 600, 750, 900, 1050, 1200, 1400, 1600, 1800, 2000, 2250, 2500, 2750, 3000];

    /// <summary>What the battle that was just won has brought.</summary>
    List<RewardItemDBModel> prizes = [];

    /// <summary>While the last enemies of a battle are still about, the player may have chosen another one already, of the campaign.</summary>
    static TideLevel Level => new(Math.Clamp(GameManager.levelScene, 1, TideLevel.Count));

    public override int BackButton => EventBackButton.EventBattle;

    /// <summary>
    /// Asks for the level reached, not the one flown, so an early level that is flown again later
    /// has boosters too. AddBoosters holds the same limit.
    /// </summary>
    public override bool HasBoosters => PlayerController.minEventLevelItemUse < DecodeData.Get("Level" + GAMESTATE.version);

    public override int Stage => TideLevel.Strength;

    public override bool HasEventShip => DecodeData.Get("EventShipLevel") > 0;

    public override Region Region => Region.OfLevel(Level.BossLevel);

    public override void LoadLevel(GameManager battle)
    {
        // It is static, so the gold of the battle before would be counted on.
        GameManager.goldMake = 0;
        Log.Info("levelScene:" + GameManager.levelScene);
        battle.MakeLevel("DataEvent/Level" + GameManager.levelScene, ModePlay.Event, GameManager.levelScene);
        battle.ShowTraps();
        new SceneObject("Swell") { new Swell { level = GameManager.levelScene } }.Place();
    }

    public override void LoadWaves(LevelManager waves)
    {
        // Stops one short of waveLength, as the last entry is the boss and is loaded differently:
        // of ten entries, nine are loaded here.
        for (var wave = 1; wave < waves.waveLength; wave++)
            waves.HandleLoadLevel("Level" + waves.levelEvent[wave - 1], false);
        // The entry of the boss must be a bare number, or this throws; the others name a level and
        // a wave.
        var boss = int.Parse(waves.levelEvent[waves.waveLength - 1]);
        // Bosses above 99 take the ending 1, the others that of StrengthOf: 35 becomes 35-2, 40
        // becomes 40-3 and 105 becomes 105-1.
        waves.HandleLoadLevel($"{LevelManager.Bosses}{boss}-{(boss > 99 ? 1 : StrengthOf(boss))}", true);
    }

    public override void ShowWave(LevelManager waves)
    {
        waves.CheckChangeBackgroundMusic();
        waves.Assign();
        // coutWave counts from 1, so the two are equal at the last wave, that of the boss; the
        // others are done here.
        if (waves.coutWave != waves.waveLength)
            return;
        var boss = Level.BossLevel;
        // Dividing by the curve of the boss's own level takes out the strength it has there. Where
        // the curve here is twice as high and Hard is 1, the factor is 0.65 * 2 = 1.3.
        LevelManager.SetBossHP(waves.assignedWaveObj, 0, 0, newHpChangeMult: BossShare * Level.Hard * DifficultyCurve.Here.Boss / DifficultyCurve.Of(boss).Boss);
        NameBossView.Instance.Show(boss / LevelManager.BossEvery, StrengthOf(boss), -1);
    }

    public override IEnumerable<SceneObject> Parts() => [new("Outriders") { new Outriders() }];

    public override void StartWave(LevelManager waves)
    {
        OpeningBubble.RenewInTurn(waves, isEasy: Level.Number <= LastEasy);
        base.StartWave(waves);
        // Past the end of the list this finds null, which is no rock either, so the outriders are
        // sent then too.
        if (waves.spawnEnemys.ElementAtOrDefault(waves.waveIndex) is not SpawnRock) // rocks fall on the whole field
            Outriders.Send();
    }

    /// <summary>A wave comes with the strength of its own place in the campaign, and gets that of its place here.</summary>
    public override void Prepare(LevelManager waves, SpawnEnemy spawner)
    {
        // Needs an entry of the form level-wave: 35-4 is the fourth wave of level 35, which
        // InWave, counting from 0, knows as 3.
        var from = waves.levelEvent[waves.waveIndex].Split('-');
        var (there, here) = (DifficultyCurve.Of(int.Parse(from[0])), DifficultyCurve.Here);
        // Multiplies what is there, so it may run only once for a spawner. With 2 there, 3 here
        // and Hard at 1, health grows by half.
        spawner.hpMult *= Level.Hard * here.InWave(waves.waveIndex) / there.InWave(int.Parse(from[1]) - 1);
    }

    /// <summary>More of them fire from level to level, and from wave to wave.</summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) =>
        Heat(record, 5 + 0.1f * Level.Number, 0.32f + 0.007f * Level.Number + 0.06f * LevelManager.GetWaveIndex());

    public override float Harm => Tire(20, 30);

    /// <summary>The tide's subscription brings a coin for each.</summary>
    public override void EndWave(LevelManager waves)
    {
        base.EndWave(waves);
        if (ItemManager.GetSubEvent() == 1)
            ItemManager.SetEventCoin(1, EventCoinSource.NONE, TransactionSource.Event, WKUtils.NewId_FromRandomLong());
    }

    public override void Announce(WaveDisplay banners) => banners.ShowLevelMode(this, GameManager.levelScene, 0);

    public override (string, string)? TitleOf(int level, int difficulty) => (Text(new TideLevel(level).Name), Text("title_level_with_value", level));

    public override int ReviveGold => Torvane.ReviveGold.EventReviveGold(GameManager.levelScene);

    public override void AddResults(UIGameplay screen) => ShortResult.AddBoth<DialogEventGAme>(screen);

    /// <summary>What the first win brings.</summary>
    public override void Furnish(UIGameplay screen, GameManager battle)
    {
        // A level that was won before pays no coins or part again, so nothing is promised;
        // SettleWin checks the same.
        if (GameManager.levelScene <= TideLevel.Won)
            return;
        // CoinsOf works in whole numbers: level 2 pays 150 * 2 / 2 = 150, or 150 * 3 / 2 = 225
        // with the subscription.
        PackItem coins = new(TypeRewardAll.COIN_EVENT, CoinsOf(GameManager.levelScene));
        Promise(screen, Level.Part is not TypeRewardAll.NONE and var part ? [coins, new(part, 1)] : [coins]);
    }

    /// <summary>Progress and prizes are one step.</summary>
    public override bool SettleWin(GameManager battle)
    {
        var level = GameManager.levelScene;
        var present = new Present(TransactionSource.Event, DetailSource.Event);
        // A new list for each win, or the prizes of the last one would be shown again.
        prizes = [];
        if (level > TideLevel.Won)
        {
            // There is no level after the last one, so a flag of its own marks it as won and the
            // stored level stays.
            if (level == TideLevel.Count)
                WKEncryptedData.SetInt("PassAll" + GAMESTATE.version, 1);
            else
                DecodeData.Set("Level" + GAMESTATE.version, level + 1);
            Give(TypeRewardAll.COIN_EVENT, CoinsOf(level));
            if (Level.Part is not TypeRewardAll.NONE and var part)
                Give(part, 1);
            NewbieEventManager.ShowRandomLetter(true, false, null);
        }
        // The last level pays the second booster, the others the first.
        var booster = DialogEventBooster.boosters[level == TideLevel.Count ? 1 : 0];
        // With a full stock the amount is 0, but the booster still enters the list of prizes.
        if (level >= FirstWithBooster)
            Give(booster.Kind, WKEncryptedData.GetInt(booster.Key) < EventConfig.instance.evbomax ? 1 : 0); // a full stock takes no more
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.EventSlayer, ClanConfig.instance.escp);
        ScoreClanBigEvent.Request(200);
        ItemManager.statusFirstGame = true;
        return true;

        // Pays and notes in one step, so that the list shown matches what was given.
        void Give(TypeRewardAll kind, int amount)
        {
            present.Give(kind, amount);
            prizes.Add(new() { index = kind, value = amount });
        }
    }

    /// <summary>
    /// Reads what SettleWin has noted, so it must come after it. The second argument tells whether
    /// a part of a ship's skin is among the prizes.
    /// </summary>
    public override void ShowPrizes() =>
        DialogEventGAme.ShowRewards(prizes, prizes.Exists(static prize => UIAugment.GetShipSkinPartFromEnum(prize.index.ToString()) != null));

    public override int AgainEnergy => ItemManager.costEnergyCampaign;

    public override void PlayAgain(UIGameplay screen) => Torvane.Manager.Play(GameManager.levelScene);

    public override void GoHome(UIGameplay screen) => WayOut();

    public override Action WayOut => static () => WaitScene.LoadScene("Event");

    /// <summary>Half as many more for who has the tide's subscription.</summary>
    static int CoinsOf(int level) => eventCoinAward[level - 1] * (ItemManager.GetSubEvent() == 1 ? 3 : 2) / 2;

    static int StrengthOf(int boss) => boss is >= 40 and <= 72 ? 3 : 2;

    public override int CoinsOfKill => 0;

    public override string FirstPlayKey => GAMESTATE.FIRST_PLAY_EVENT;

    public override IEnumerable<string> MadeAhead => base.MadeAhead.Where(static name => name != "BonusQuest");

    public override void StartTraps(TrapManager traps)
    {
        if (TrapManager.EventLevel >= TrapManager.FirstEventLevel)
            traps.ActiveInEvent();
    }

    public override DifficultyCurve Curve => DifficultyCurve.Of(Stage);

    /// <summary>Every other enemy only flies.</summary>
    public override void ChooseAttacks(Enemy enemy)
    {
        // Only takes fire away, from about half of those that may shoot; it gives none to the
        // others.
        if (enemy.shootingAllowed && Rand.Range(0, 2) == 1)
            enemy.isFire = false;
    }

    public override void PlanDives(EnemyAttackDesign design)
    {
        var level = GameManager.levelScene;
        // Whole division: one diver up to level 4, two up to 9, three from 10 on. Without the
        // limit at 15 there would be a fourth.
        design.maxEnemyFly = level < 15 ? level / 5 + 1 : 3;
        design.maxFlyAttack = level / 2 + 4;
        // At level 10 this is 10 - 1.25 = 8.75, with bullets at speed 4 and a delay of 2.5: the
        // higher the level, the shorter the times and the faster the bullets.
        design.timeFly = 10 - 0.125f * level;
        design.timeWaitNextFly = Rand.Range(2f, 5f);
        design.speedFlyBullet = 3 + level / 10f;
        design.delayFlyBullet = 3 - level / 20f;
        design.timeDelayFly = Rand.Range(1, 3.5f);
        // Comes last, when the whole plan is set.
        design.SetInfoNextWave();
    }

    public override bool May(ShipTrick trick) => true;

    public override void OnKill(Enemy enemy)
    {
        // Bosses count for a task of their own, in OnBossKill.
        if (!enemy.boss)
            ItemManager.AddProgressTaskHalloween(TaskOfKills, 1);
    }

    public override void OnBossKill(Enemy boss) => ItemManager.AddProgressTaskHalloween(TaskOfBosses, 1);

    /// <summary>Later levels give the elemental shields that the player owns.</summary>
    public override void AddBoosters()
    {
        bool ice = ItemManager.GetShieldUnlocked_Ice(), fire = ItemManager.GetShieldUnlocked_Fire();
        // Leaves when the level reached is too low, or when the player owns neither shield.
        if (DecodeData.Get("Level" + GAMESTATE.version) <= PlayerController.minEventLevelItemUse || !ice && !fire)
            return;
        ItemManager.activeInvi = true;
        // Who owns both gets one of them by chance.
        ItemManager.typeActiveInvi = (int)(ice && fire ? (ShieldType)Rand.Range(1, 3) : ice ? ShieldType.Ice : ShieldType.Fire);
    }

    /// <summary>It serves levels up to a limit of its own; the smaller one goes first.</summary>
    public override float TakeDamageBooster()
    {
        // The order of the array decides which booster goes first, and the return below lets one
        // call use up no more than one.
        foreach (var (key, lastLevel, _) in DialogEventBooster.boosters)
        {
            if (GameManager.levelScene > lastLevel || !ItemManager.GetEventBoosterUsing(key))
                continue;
            var claiming = key + "Claiming";
            // One that is being claimed is spent before the stock, and serves even when the stock
            // is empty.
            var isClaiming = WKEncryptedData.GetInt(claiming) > 0;
            if (!isClaiming && WKEncryptedData.GetInt(key) <= 0)
                continue;
            BattleFare.PayBooster(isClaiming ? claiming : key);
            // The setting is in percent: 20 would give 0.2.
            return EventConfig.instance.evbodp * 0.01f;
        }
        return 0;
    }

    public override int CrystalRevives => 3;

    /// <summary>What was cleared pays as in the campaign.</summary>
    public override bool SettleLoss(GameManager battle) => battle.LoseCampaignLevel();

    public override bool MayAskForRating => false;

    public override bool OffersSubscription => UISubEvent.IsOffered;
}
