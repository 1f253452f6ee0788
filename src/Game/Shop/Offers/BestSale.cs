namespace Torvane;

/// <summary>
/// The best sale: for a week the store is cheaper, and each day or two another kind of pack is in front. Each kind has a window of some weeks, in whose first days
/// and last ones it may come, so that two sales are not alike.
/// </summary>
static class BestSale
{
    const int OfCrystals = 1, Mythical = 2, Tickets = 3, DoubledCrystals = 4, Stones = 5, OfEvent = 6, DaysOfStarter = 3, CrystalDays = 18, OtherDays = 30;

    /// <summary>What belongs together, from the smallest pack on: the player turns from one to the other.</summary>
    static readonly int[][] groups = [[7, 1, 9, 8], [2, 10], [3, 11], [5, 12], [6, 13, 14], [15, 16]];

    /// <summary>The pack of crystals by how much a player buys.</summary>
    static readonly int[] groupPacks = [7, 1, 9, 8];

    static readonly Dictionary<int, string> products = new()
    {
        [1] = "crystal1bestsale", [2] = "myth12bestsale", [3] = "ticket20bestsale", [5] = "stone20bestsale", [7] = "crystal7bestsale", [8] = "crystal9bestsale",
        [9] = "crystal10bestsale", [10] = "myth20bestsale", [11] = "ticket50bestsale", [12] = "stone50bestsale", [15] = "piece14bestsale", [16] = "piece35bestsale",
        [6] = "ecoin12000bestsale", [13] = "ecoin25000bestsale", [14] = "ecoin40000bestsale",
    };

    /// <summary>It runs for this player.</summary>
    public static bool IsOn => GAMESTATE.isBestSale && ItemManager.GetDayTotalPlay() > DaysOfStarter && Left > TimeSpan.Zero && ItemManager.packBestSaling != 0;

    public static TimeSpan Left => GAMESTATE.dataBestSale is { } sale ? GAMESTATE.timeStartBestSaleInDevice.AddDays(sale.totalDaySale) - TimeFromToGoogle.UtcNow : TimeSpan.Zero;

    /// <summary>Nothing for the doubled crystals, which are no pack.</summary>
    public static string ProductOf(int pack) => products.GetValueOrDefault(pack);

    /// <summary>A pack with those that belong to it.</summary>
    public static int[] GroupOf(int pack) => Array.Find(groups, group => group.Contains(pack)) ?? [pack];

    /// <summary>On the page of crystals; nothing while there is no sale.</summary>
    public static PackCard InShop
    {
        get
        {
            var pack = ItemManager.packBestSaling;
            if (!IsOn || ProductOf(pack) is not { } product)
                return null;
            var card = new PackCard(BestSalePacks.Of(pack), product, () => InappButton.Buy(product, pack, IapStatus.BestSale), Text("title_special_offer"), new CountdownPill("") { Left = static () => Left });
            card.buy.Add(new Ribbon($"-{Product.Saving(product)}%").Pin(1, 1).At(12, 14).Floating());
            return card;
        }
    }

    /// <summary>The store tells whether it runs, and until when.</summary>
    public static void Follow(bool isOn, DateTime end)
    {
        const int Days = 7;
        if (GAMESTATE.isBestSale && !isOn)
            HomeController.EndDoubleCrystals();
        GAMESTATE.isBestSale = isOn;
        GAMESTATE.dataBestSale = isOn ? GAMESTATE.dataBestSale ?? new() { type = 1, totalDaySale = Days } : null;
        GAMESTATE.timeStartBestSaleInDevice = end.AddDays(-Days);
        if (!isOn)
            ItemManager.packBestSaling = 0;
        else if (ItemManager.packBestSaling == 0 && ItemManager.GetDayTotalPlay() > DaysOfStarter)
            CheckBestSalePack(OfCrystals);
    }

    /// <summary>Another day, perhaps another pack.</summary>
    [Each(Turn.Day, 84)]
    static void Renew()
    {
        if (GAMESTATE.isBestSale)
            CheckBestSalePack(OfCrystals);
    }

    /// <summary>Chooses the first kind whose days these are, from one of them on.</summary>
    public static void CheckBestSalePack(int targetPack)
    {
        var (played, today) = (ItemManager.GetDayTotalPlay(), ItemManager.Now.DayOfYear);
        if (WKEncryptedData.GetInt("CountBestSaleShow", played) == played)
        {
            WKEncryptedData.SetInt("DayGetFirstBigSale", today);
            WKEncryptedData.SetInt("CountBestSaleShow", played);
            targetPack = DoubledCrystals;
        }
        else if (WKEncryptedData.GetInt("DayGetFirstBigSale") == today - 1)
            targetPack = DoubledCrystals;
        if (GAMESTATE.dataBestSale is { type: OfEvent })
        {
            ItemManager.packBestSaling = OfEvent;
            return;
        }
        var found = Enumerable.Range(targetPack, Stones + 1 - targetPack).FirstOrDefault(CheckInfoBestSale, OfCrystals);
        StartWindow(found);
        var (group, isSmall) = (ItemManager.GetGroupUserInapp(), ItemManager.GetGroupUserInapp() <= 2);
        if (found == DoubledCrystals)
            WKEncryptedData.SetInt("x2Crystal", 1);
        ItemManager.packBestSaling = found switch
        {
            OfCrystals => groupPacks[group - 1],
            Mythical => isSmall ? 2 : 10,
            Tickets => isSmall ? 3 : 11,
            _ => found,
        };
        Log.Info($"BigSale Day {played}: {ItemManager.packBestSaling}");
    }

    /// <summary>In the first two days of a kind's window, or in its last two and after it.</summary>
    static bool CheckInfoBestSale(int pack)
    {
        var left = (ItemManager.ReadTimestamp("TimeBestSale" + pack, ItemManager.Now).Date - ItemManager.Now.Date).Days;
        if (left <= 0 || left > DaysOf(pack))
            WKEncryptedData.SetInt("SaveDaySale" + pack, 0);
        return left <= 1 || left >= DaysOf(pack) - 1;
    }

    static void StartWindow(int pack)
    {
        if (WKEncryptedData.GetInt("SaveDaySale" + pack) != 0)
            return;
        ItemManager.WriteTimestamp("TimeBestSale" + pack, ItemManager.Now.AddDays(DaysOf(pack)));
        WKEncryptedData.SetInt("SaveDaySale" + pack, 1);
    }

    static int DaysOf(int pack) => pack == OfCrystals ? CrystalDays : OtherDays;
}
