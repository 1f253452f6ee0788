namespace Torvane;

/// <summary>Gold and ship experience of a battle.</summary>
public partial class GameManager
{
    public const int TutorialGold = 1000;

    const int FirstWin = 1, Replay = 10;
    const float SubscriptionBonus = 0.2f;

    /// <summary>What the result shows, and what the player gets. The boss's share is shown beside it.</summary>
    public static int goldMake, goldBossMake;

    /// <summary>By ship: whole seconds flown, and the wave in which it was last switched in.</summary>
    public int[] timeShipPlay = new int[ShipCount], waveShipPlay = new int[ShipCount];

    /// <summary>The player's experience and level before the battle.</summary>
    public int oldUserEXP, oldUserLv;

    readonly EndGameGoldManager gold = new();
    bool isExpGranted;

    /// <summary>For good. The golden subscription then adds nothing to a victory.</summary>
    internal static bool IsGoldDoubled => WKEncryptedData.GetInt("x2Gold") == 1;

    static bool HasGoldenSubscription => WKEncryptedData.GetInt("Golden_Subscription") == 1;

    /// <summary>The gold of a campaign level that was won.</summary>
    public void RewardGold(bool secondTime)
    {
        goldMake = GoldOfWin(secondTime);
        if (levelScene % LevelManager.BossEvery == 0)
        {
            KeepHighestBoss();
            goldBossMake = WithSubscription(gold.CampainGoldBossReward(levelScene, secondTime ? Replay : FirstWin));
        }
        Run(ShowGold(goldMake, CollectGold.Campaign));
    }

    /// <summary>What the level pays when it is won.</summary>
    public int GoldOfWin(bool secondTime)
    {
        if (GameContext.Instance.isTutorial)
            return TutorialGold;
        var amount = gold.TotalCampainGoldReward(levelScene, difficultLevelCampaign, secondTime ? Replay : FirstWin);
        return WithMonthlyBonus(WithSubscription(WithItemBonus(amount)));
    }

    /// <summary>What a level of the campaign promises before it is flown.</summary>
    public static int GoldOfLevel(int level, int difficulty, bool isReplay) =>
        WithMonthlyBonus(WithSubscription(new EndGameGoldManager().TotalCampainGoldReward(level, difficulty, isReplay ? Replay : FirstWin)));

    /// <summary>What a boss pays that is fought alone.</summary>
    public int GoldOfBoss(int boss, int difficulty, int divideRatio)
    {
        var amount = WithItemBonus(gold.LevelBossToGoldReward(boss, divideRatio, difficulty - 1));
        return WithMonthlyBonus(IsGoldDoubled ? amount * 2 : amount);
    }

    public void RewardGoldEndless()
    {
        var wave = LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;
        goldMake = GoldOfRun(wave);
        goldBossMake = WithItemBonus(gold.EndlessGoldBossReward(EndlessLevelGenerator.Instance.PassedBosses));
        if (IsGoldDoubled)
            goldBossMake *= 2;
        Run(ShowGold(goldMake, CollectGold.Endless));
        DailyTaskManager.UpdateData(0, goldMake, 0, 0);
        AnalysticManager.EndLess(wave);
    }

    /// <summary>What an endless run pays that ends in this wave.</summary>
    public int GoldOfRun(int wave)
    {
        var amount = WithItemBonus(gold.TotalEndlessGoldReward(wave, EndlessLevelGenerator.Instance.PassedBosses));
        return WithMonthlyBonus(IsGoldDoubled ? amount * 2 : amount);
    }

    /// <summary>Credits the gold at once, and takes a second.</summary>
    public IEnumerator<Wait> ShowGold(int goldUp, CollectGold collectGold)
    {
        GoldInapp.UpdateGold(goldUp, collectGold, PVPType.PvP1vs1);
        yield return 1;
    }

    /// <summary>Adds gold that no statistic counts.</summary>
    public IEnumerator<Wait> GoldUp(int gold)
    {
        yield return 0.1f;
        GoldInapp.ShowGoldUp(gold);
    }

    /// <summary>The experience of the ships that were flown. Several ends of a battle lead here; the first one settles it.</summary>
    public void SetExpByTimePlay()
    {
        const int BeginnerLevel = 5, LeastTime = 10, SecondsPerPoint = 10;
        if (Mode.IsTrial || isExpGranted)
            return;
        isExpGranted = true;
        if (PlayerController.Instance != null)
            AddTimeShipUsed(PlayerController.Instance.typeBull);
        var left = DecodeData.Get(GAMESTATE.LEVEL) <= BeginnerLevel ? 40 : 100 * Mode.ExpFactor;
        var isAny = false;
        for (var ship = ShipCount - 1; ship >= 0 && left >= 1; ship--)
        {
            if (timeShipPlay[ship] < LeastTime)
                continue;
            var exp = timeShipPlay[ship] / SecondsPerPoint * Mode.ExpFactor;
            exp = Math.Min(exp, GetMaxExpShipByWave(ship));
            if (WKEncryptedData.GetInt(GAMESTATE.SUB_BATTLE) == 1)
                exp += (int)(exp * SubscriptionBonus);
            exp = (int)MathF.Round(Math.Min(exp, left) * MonthlySubscriptionManager.BenefitData.ExpBonus); // a tenth counts in short battles, too
            if (exp > 0)
                GrantExp(ship, exp);
            isAny |= exp > 0;
            left -= exp;
        }
        if (isAny)
            SyncGameManager.SaveBatchData(true, false, SendSaveReason.SetExp);
    }

    /// <summary>Books the time since the last change of ships.</summary>
    public void AddTimeShipUsed(int shipIndex)
    {
        if (Mode.IsTrial)
            return;
        timeShipPlay[shipIndex] += (int)playTime;
        Log.Info($"AddTimeShipUsed: {shipIndex} {(int)playTime}");
    }

    /// <summary>More for a ship that has flown through many waves, and late ones.</summary>
    public int GetMaxExpShipByWave(int shipIndex)
    {
        const int Most = 30;
        if (!LevelManager.instanceExists)
            return Most;
        var wave = LevelManager.Instance.coutWave;
        var waves = Math.Abs(wave - waveShipPlay[shipIndex]) + 1;
        return Math.Min(Most * Mode.ExpFactor, waves * (wave + 7));
    }

    static void GrantExp(int ship, int exp)
    {
        Inventory.SetExpExpert(ship + 1, exp);
        ItemManager.SetPiggyEXPEarned(exp);
        BattlePassManager.SetBattlePassEXP(3 * exp);
        if (ItemManager.isActivePilot && UIGameplay.instance != null)
            UIGameplay.instance.pilotExpAdd += exp;
    }

    /// <summary>A replayed early boss does not take the later ones back.</summary>
    static void KeepHighestBoss()
    {
        WKEncryptedData.SetInt("LevelBoss", Math.Max(levelScene, WKEncryptedData.GetInt("LevelBoss")));
        DecodeData.Set(GAMESTATE.LEVEL_BOSS, Math.Max(levelScene, DecodeData.Get(GAMESTATE.LEVEL_BOSS)));
        ItemManager.UpdateValueBoss();
    }

    /// <summary>The one that doubles all gold leaves no room for the other.</summary>
    static int WithSubscription(int amount) => IsGoldDoubled ? amount * 2 : HasGoldenSubscription ? (int)(amount * (1 + SubscriptionBonus)) : amount;

    int WithItemBonus(int amount) => expertItemGoldBonus > 0 ? (int)MathF.Round(expertItemGoldBonus + amount) : amount;

    static int WithMonthlyBonus(int amount) => amount > 0 ? (int)(amount * MonthlySubscriptionManager.BenefitData.GoldBonus) : amount;
}
