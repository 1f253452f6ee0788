namespace Torvane;

/// <summary>
/// The best sale: for a week the store is cheaper, and each day or two another
/// kind of pack is in front. Each kind has a window of some weeks, in whose
/// first days and last ones it may come, so that two sales are not alike.
/// </summary>
static class BestSale
{
    const int OfCrystals = 1, Mythical = 2, Tickets = 3, DoubledCrystals = 4, Stones = 5, OfEvent = 6, OfPieces = 15, DaysOfStarter = 3, CrystalDays = 18,
        OtherDays = 30;

    const string FirstSeen = "FirstSeeBestSale";

    /// <summary>What belongs together, from the smallest pack on: the player turns from one to the other.</summary>
    static readonly int[][] groups = [[7, 1, 9, 8], [2, 10], [3, 11], [5, 12], [6, 13, 14], [15, 16]];

    /// <summary>The pack of crystals by how much a player buys, and that of event coins.</summary>
    static readonly int[] groupPacks = [7, 1, 9, 8], eventPacks = [6, 6, 13, 14];

    static readonly Dictionary<int, string> products = new()
    {
        [1] = "crystal1bestsale", [2] = "myth12bestsale", [3] = "ticket20bestsale", [5] = "stone20bestsale", [7] = "crystal7bestsale", [8] = "crystal9bestsale",
        [9] = "crystal10bestsale", [10] = "myth20bestsale", [11] = "ticket50bestsale",
        [12] = "stone50bestsale", [15] = "piece14bestsale", [16] = "piece35bestsale",
        [6] = "ecoin12000bestsale", [13] = "ecoin25000bestsale", [14] = "ecoin40000bestsale",
    };

    /// <summary>It runs for this player.</summary>
    public static bool IsOn => GAMESTATE.isBestSale && ItemManager.GetDayTotalPlay() > DaysOfStarter && Left > TimeSpan.Zero && ItemManager.packBestSaling != 0;

    /// <summary>One of the packs in front can be paid.</summary>
    public static bool IsInReach => Array.Exists(GroupOf(ItemManager.packBestSaling), static pack => InAppManager.IsInReach(ProductOf(pack)));

    public static TimeSpan Left =>
        GAMESTATE.dataBestSale is { } sale ? GAMESTATE.timeStartBestSaleInDevice.AddDays(sale.totalDaySale) - TimeFromToGoogle.UtcNow : TimeSpan.Zero;

    /// <summary>How long what is in front surely stays there: with the next date, or the next day of the sale, another kind may come.</summary>
    public static TimeSpan KindLeft => TimeSpan.FromTicks(Math.Min(Calendar.LeftToday.Ticks, Left.Ticks % TimeSpan.TicksPerDay));

    /// <summary>How many packs of it are still sold today.</summary>
    public static int Remaining => Math.Max(0, SyncDataUtil.REMAIN_BEST_SALE_TODAY - ItemManager.GetBestSaleBuyedToday());

    /// <summary>Nothing for the doubled crystals, which are no pack.</summary>
    public static string ProductOf(int pack) => products.GetValueOrDefault(pack);

    /// <summary>A pack with those that belong to it; that of the month stands alone.</summary>
    public static int[] GroupOf(int pack) => Month != 0 ? [OfCrystals] : Array.Find(groups, group => group.Contains(pack)) ?? [pack];

    /// <summary>Whose pack is for sale today, or 0. A player's first day with the sale shows him the usual ones.</summary>
    public static int Month =>
        GAMESTATE.dataBestSale is { monthlySale: not 0 and var month }
            && WKEncryptedData.GetInt(FirstSeen) is not 0 and var seen && seen != ItemManager.GetDayTotalPlay()
            ? month
            : 0;

    /// <summary>What an order remembers, for the day on which it was paid may be over when it is granted.</summary>
    public static int ExtraOf(int pack) => pack == OfCrystals ? Month : GAMESTATE.version;

    /// <summary>The player has seen the sale.</summary>
    public static void Note()
    {
        ItemManager.isBestSaleShowed = true;
        if (WKEncryptedData.GetInt(FirstSeen) == 0)
            WKEncryptedData.SetInt(FirstSeen, ItemManager.GetDayTotalPlay());
    }

    /// <summary>On the page of crystals; nothing while there is no sale.</summary>
    public static PackCard InShop
    {
        get
        {
            var pack = ItemManager.packBestSaling;
            return IsOn && ProductOf(pack) != null ? Card(pack, static () => KindLeft) : null;
        }
    }

    /// <summary>Drone tickets, on the last days of their event; nothing on other days.</summary>
    public static PackCard OfTickets => ItemManager.isBestSaleTicket ? Card(Tickets, static () => MiniEvents.Left) : null;

    /// <summary>It waits in the shop, where the player has not been in this run.</summary>
    public static bool IsNew => IsOn && !ItemManager.isClickTabBestSale;

    public static bool HasNewTickets => ItemManager.isBestSaleTicket && !ItemManager.isClickTabBestSale;

    static PackCard Card(int pack, Func<TimeSpan> left)
    {
        ItemManager.isClickTabBestSale = true;
        var product = ProductOf(pack);
        var card = new PackCard(BestSalePacks.Of(pack, Month), product, Buy, Text("title_special_offer"), new CountdownPill("") { Left = left });
        card.buy.Add(new Ribbon($"-{Product.Saving(product)}%").Pin(1, 1).At(12, 14).Floating());
        return card;

        void Buy()
        {
            if (Remaining > 0)
                InappButton.Buy(product, pack, IapStatus.BestSale, extra: ExtraOf(pack));
            else
                ToastManager.Show(Text("msg_package_limit"));
        }
    }

    /// <summary>The store tells whether it runs, and until when.</summary>
    /// <param name="kind">What should be in front today; 0 is no sale.</param>
    /// <param name="month">Whose pack it is, if any.</param>
    public static void Follow(int kind, int month, DateTime end)
    {
        const int Days = 7;
        var isOn = kind != 0;
        if (GAMESTATE.isBestSale && !isOn)
            HomeController.EndDoubleCrystals();
        var isNew = GAMESTATE.dataBestSale is not { } sale || (sale.type, sale.monthlySale) != (kind, month);
        GAMESTATE.isBestSale = isOn;
        GAMESTATE.dataBestSale = isOn ? new() { type = kind, monthlySale = month, totalDaySale = Days } : null;
        GAMESTATE.timeStartBestSaleInDevice = end.AddDays(-Days);
        if (!isOn)
            ItemManager.packBestSaling = 0;
        else if (isNew || ItemManager.packBestSaling == 0)
            CheckBestSalePack(kind);
    }

    /// <summary>Another day, perhaps another pack.</summary>
    [Each(Turn.Day, 84)]
    static void Renew()
    {
        if (GAMESTATE.dataBestSale is { } sale)
            Terms.Apart(() => CheckBestSalePack(sale.type));
    }

    /// <summary>Chooses the first kind whose days these are, from one of them on. For newcomers there is no sale yet, and nothing counts twice.</summary>
    public static void CheckBestSalePack(int targetPack)
    {
        var (played, now) = (ItemManager.GetDayTotalPlay(), ItemManager.Now);
        if (played <= DaysOfStarter)
            return;
        if (WKEncryptedData.GetInt("CountBestSaleShow", played) == played)
        {
            WKEncryptedData.SetInt("DayGetFirstBigSale", now.DayOfYear);
            WKEncryptedData.SetInt("CountBestSaleShow", played);
            targetPack = DoubledCrystals;
        }
        else if (WKEncryptedData.GetInt("DayGetFirstBigSale") == now.AddDays(-1).DayOfYear)
            targetPack = DoubledCrystals;
        var (group, isSmall) = (ItemManager.GetGroupUserInapp(), ItemManager.GetGroupUserInapp() <= 2);
        if (targetPack is OfEvent or OfPieces || Month != 0)
        {
            ItemManager.packBestSaling = Month != 0 ? OfCrystals : targetPack == OfEvent ? eventPacks[group - 1] : isSmall ? 15 : 16;
            return;
        }
        var found = Enumerable.Range(targetPack, Stones + 1 - targetPack).FirstOrDefault(CheckInfoBestSale, OfCrystals);
        StartWindow(found);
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
