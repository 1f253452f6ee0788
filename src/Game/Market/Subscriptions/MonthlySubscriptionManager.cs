/*
 * Keeps three monthly packs, numbered from 0, by an end date and a running flag for each. Begin
 * writes both, for a purchase through Grant as well as for a gift through UnlockSub. The date
 * decides whether a pack runs; CheckingExpiredSubscription brings the flag into line with it, and
 * BenefitData reads only the flag. ClaimDailyReward pays the daily part once per calendar day,
 * which Begin marks as taken because the purchase already contains it. Rewards come as text from
 * the config, have their random kinds drawn, and are merged by kind before they are granted.
 */
using System.Globalization;

namespace Torvane;

/// <summary>
/// Three packs that run for thirty calendar days. Each brings something at once, something on each day on which the player comes, and makes much in the game
/// better while it runs.
/// </summary>
public static class MonthlySubscriptionManager
{
    public const int Packs = 3;
    const int Days = 30;
    const string Format = "MM/dd/yyyy HH:mm:ss";

    static MonthlySubscriptionConfig CONFIG => MonthlySubscriptionConfig.instance;

    /// <summary>
    /// Adds up the packs whose flag is set. With the config's initial values, all three give 0.1 +
    /// 0.2 + 0.3 = 0.6 more gold and 20 + 40 + 60 = 120 more energy, while a yes-or-no benefit
    /// needs just one pack that has it.
    /// </summary>
    public static SubscriptionBenefits BenefitData
    {
        get
        {
            var (sum, config) = (new SubscriptionBenefits(0, false, false), CONFIG);
            for (var pack = 0; pack < Packs; pack++)
                if (WKEncryptedData.GetInt(GAMESTATE.MONTHLY_SUBSCRIPTION + pack) > 0)
                    sum = new(sum.MaxEnergyBonus + config.BENEFIT_INC_MAX_ENERGY[pack], sum.AdFree || config.BENEFIT_ADS_FREE[pack],
                        sum.AutoRechargePilotEnergy || config.BENEFIT_AUTO_PILOT_ENERGY_RECHARGE[pack])
                    {
                        GoldBonus = sum.GoldBonus + config.BENEFIT_INC_GOLD[pack], ExpBonus = sum.ExpBonus + config.BENEFIT_INC_EXP[pack],
                        PvpPointBonus = sum.PvpPointBonus + config.BENEFIT_INC_PVP_POINT[pack],
                        SurvivalTurnBonus = sum.SurvivalTurnBonus + config.BENEFIT_INC_SURVIVAL_PLAY_TURN[pack],
                    };
            return sum;
        }
    }

    public static bool IsRunning(int pack) => TimeLeft(pack) > TimeSpan.Zero;

    /// <summary>There is none left to offer.</summary>
    public static bool HasAll => Enumerable.Range(0, Packs).All(IsRunning);

    /// <summary>
    /// Negative once the end has passed. A pack without a readable date has the earliest possible
    /// end, so it counts as not running.
    /// </summary>
    public static TimeSpan TimeLeft(int pack) => GetMonthlySubscriptionExpired(pack) - ItemManager.Now;

    /// <summary>The flag that all others read follows the date.</summary>
    [Each(Turn.Day, 85)]
    [Each(Turn.Back, 85)]
    public static void CheckingExpiredSubscription()
    {
        for (var pack = 0; pack < Packs; pack++)
        {
            var (key, isRunning) = (GAMESTATE.MONTHLY_SUBSCRIPTION + pack, IsRunning(pack));
            // Has to read the old flag before the next line overwrites it. Only the change from
            // set to cleared counts as an ending, so a later check does not report it again.
            var hasEnded = !isRunning && WKEncryptedData.GetInt(key) > 0;
            WKEncryptedData.SetInt(key, isRunning ? 1 : 0);
            if (!hasEnded)
                continue;
            Log.Info($"Monthly pack {pack + 1} has ended");
            UpdateProfileBehaviour.OnMonthlySubscriptionExpire(Write(ItemManager.Now), Write(GetMonthlySubscriptionExpired(pack)), pack);
            ItemManager.SetMaxEnergy();
        }
    }

    public static PackItem[] AtOnce(int pack) => PackTable.Read(CONFIG.REWARD[pack]);

    /// <summary>What comes with the purchase, that of the first day among it.</summary>
    static PackItem[] GetPurchasedReward(int pack) => [.. AtOnce(pack), .. GetDailyReward(pack)];

    /// <summary>
    /// Random kinds are drawn anew on each call, so a caller that both grants and shows the reward
    /// must keep one result for both.
    /// </summary>
    public static PackItem[] GetDailyReward(int pack) =>
        Array.ConvertAll(PackTable.Read(CONFIG.DAILY_REWARD[pack]), static item => item with { Kind = Draw(item.Kind) });

    /// <summary>A pack that was not bought, but came with a letter. One that runs already only runs longer.</summary>
    /// <param name="pack">From 0.</param>
    public static void UnlockSub(int pack, string bindingToken)
    {
        if (IsRunning(pack))
        {
            // Counts from today and does not add to what is left: a pack with 10 days to go has 30
            // afterwards, not 40. Nothing is granted on this path.
            WKEncryptedData.SetString(GAMESTATE.MONTHLY_SUBSCRIPTION_EXPIRED + pack, Write(ItemManager.Now.Date.AddDays(Days)));
            return;
        }
        Begin(pack, bindingToken);
        var items = Merge(GetPurchasedReward(pack));
        foreach (var (kind, amount) in items)
            RewardAllManager.UpdateRewardData(kind, amount, bindingToken, TransactionSource.MonthlySubscription, DetailSource.IAP);
        UIRewardAll.AddShowItemData(new([.. items.Select(static item => (int)item.Kind)], [.. items.Select(static item => item.Amount)]));
    }

    /// <summary>Once on each calendar day, for each pack that runs.</summary>
    public static void ClaimDailyReward(string bindingToken)
    {
        CheckingExpiredSubscription();
        // NoteDay takes the day as it is asked, so it stands behind IsRunning and is not reached
        // for packs that don't run. ToList makes the query run once; otherwise Count and
        // SelectMany would each evaluate it, and note the day again.
        var due = Enumerable.Range(0, Packs).Where(static pack => IsRunning(pack) && Stored.NoteDay(Claimed(pack))).ToList();
        if (due.Count == 0)
            return;
        // With the config's initial values, the first two packs together give 1000 + 3000 = 4000
        // gold, 1 + 2 = 3 crystals and one ticket.
        var items = Merge(due.SelectMany(GetDailyReward));
        UpdateProfileBehaviour.OnReceiveMonthlySubscriptionDailyReward([.. Enumerable.Range(0, Packs).Select(static pack => IsRunning(pack) ? 1 : 0)],
            bindingToken);
        foreach (var (kind, amount) in items)
            RewardAllManager.UpdateRewardData(kind, amount, bindingToken, TransactionSource.MonthlySubscription, DetailSource.IAP);
        UIRewardAll.ShowItem([.. items.Select(static item => (int)item.Kind)],
            [.. items.Select(static item => item.Amount)], titleHeader: Text("title_monthly_sub_rewards"));
    }

    /// <summary>A purchase of one that runs is granted again, and begins its days anew.</summary>
    [Grants(IapStatus.MonthlySubcription)]
    static void Grant(Purchase purchase)
    {
        // Purchases number the packs from 1, the stored keys and config arrays from 0.
        var pack = purchase.Pack - 1;
        Begin(pack, purchase.Token);
        foreach (var (kind, amount) in Merge(GetPurchasedReward(pack)))
            purchase.Give(kind, amount);
    }

    /// <summary>For tests: as if none had ever been bought.</summary>
    public static void Clear()
    {
        for (var pack = 0; pack < Packs; pack++)
            WKEncryptedData.SetString(GAMESTATE.MONTHLY_SUBSCRIPTION_EXPIRED + pack, "");
        // Comes after the dates are cleared, because it derives the flags from them.
        CheckingExpiredSubscription();
    }

    static void Begin(int pack, string token)
    {
        // The end is a midnight and the day of purchase counts in full: begun on 1 June at 18:00,
        // a pack ends on 1 July at 00:00, which makes 30 calendar days.
        var (today, end) = (Write(ItemManager.Now.Date), Write(ItemManager.Now.Date.AddDays(Days)));
        WKEncryptedData.SetString(GAMESTATE.MONTHLY_SUBSCRIPTION_EXPIRED + pack, end);
        // Today's reward is part of what the caller grants; without this mark ClaimDailyReward
        // could pay it a second time.
        Stored.NoteDay(Claimed(pack));
        UpdateProfileBehaviour.OnBuyMonthlySubscription(today, end, nameof(IapStatus.MonthlySubcription), pack, token);
        // Set here so that BenefitData counts the pack at once instead of after the next check.
        WKEncryptedData.SetInt(GAMESTATE.MONTHLY_SUBSCRIPTION + pack, 1);
        ItemManager.SetMaxEnergy();
        EnergyTimeManager.CountEnergyTime();
    }

    static string Write(DateTime time) => time.ToString(Format, CultureInfo.InvariantCulture);

    static string Claimed(int pack) => "MonthlyDays" + pack;

    /// <summary>Older games wrote it in other ways.</summary>
    internal static DateTime GetMonthlySubscriptionExpired(int pack)
    {
        var text = WKEncryptedData.GetString(GAMESTATE.MONTHLY_SUBSCRIPTION_EXPIRED + pack);
        // Tries the exact formats first, which fix the month before the day, then any form the
        // invariant culture can read. If both fail, the default date makes the pack count as
        // ended.
        return DateTime.TryParseExact(text, [Format, "MM-dd-yyyy HH:mm:ss", "MM.dd.yyyy HH:mm:ss"],
            CultureInfo.InvariantCulture, DateTimeStyles.None, out var end)
            || DateTime.TryParse(text, CultureInfo.InvariantCulture, out end) ? end : default;
    }

    /// <summary>
    /// Kinds keep the order in which they first appear. Buying the third pack with the config's
    /// initial values gives 80 + 4 = 84 crystals, 15 chests, 5000 gold and one ticket.
    /// </summary>
    static List<(TypeRewardAll Kind, int Amount)> Merge(IEnumerable<PackItem> items) =>
        [.. items.GroupBy(static item => item.Kind, static item => item.Amount).Select(static same => (same.Key, same.Sum()))];

    /// <summary>
    /// Runs before Merge, so that a drawn kind is added to equal ones from other packs.
    /// </summary>
    static TypeRewardAll Draw(TypeRewardAll kind) => kind switch
    {
        TypeRewardAll.RANDOM_EVOLVE_STONE => ItemManager.GetTypeStoneRandom(),
        TypeRewardAll.TRY_SHIP_RANDOM => ItemManager.GetTryShipRandom(),
        TypeRewardAll.BOOSTER_ITEM_RANDOM => ItemManager.GetTypeBoosterRandom(),
        _ => kind,
    };
}
