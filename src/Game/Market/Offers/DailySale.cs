namespace Torvane;

/// <summary>The sale pack of the day: from the fourth day on, for some hours from when the player first sees it.</summary>
static class DailySale
{
    const int DaysOfStarter = 3, Hours = 8;

    /// <summary>The number of today's pack; 0 while there is none, once all gold that counts twice is bought, or once the player has what is in it.</summary>
    public static int Pack =>
        Chosen is var pack && (pack == (int)SalePackType.X2InappGold && !ShopPacks.IsGoldDoubled || !DialogSaleItem.checkSale(pack)) ? 0 : pack;

    static int Chosen
    {
        get
        {
            if (ItemManager.GetDayTotalPlay() <= DaysOfStarter)
                return 0;
            if (WKEncryptedData.GetInt("TimeSale") != ItemManager.Now.DayOfYear)
                Choose();
            return Left <= TimeSpan.Zero ? 0 : WKEncryptedData.GetInt("ItemSale");
        }
    }

    /// <summary>Without a sale none is, though one pack has the number 0.</summary>
    public static bool Is(int pack) => pack > 0 && pack == Pack;

    static string Begun => GAMESTATE.SET_TIME_DAILY_SALE + ItemManager.GetDayTotalPlay();

    /// <summary>Nothing before it was first seen.</summary>
    public static TimeSpan? Left => WKEncryptedData.GetInt(Begun) == 0 ? null : ItemManager.PauseLeft(GAMESTATE.SALE_PACK_TIME, TimeSpan.SecondsPerDay);

    /// <summary>The first look starts its time: gold and stones stay until midnight.</summary>
    public static void Begin(int pack)
    {
        if (Left != null)
            return;
        var now = ItemManager.Now;
        ItemManager.WriteTimestamp(GAMESTATE.SALE_PACK_TIME,
            pack is >= (int)SalePackType.GoldPack1 or (int)SalePackType.X2InappCrystal or (int)SalePackType.X2InappGold
                ? now.Date.AddDays(1)
                : now.AddHours(Hours));
        WKEncryptedData.SetInt(Begun, 1);
    }

    /// <summary>It was bought.</summary>
    public static void End() => WKEncryptedData.SetInt("ItemSale", 0);

    /// <summary>
    /// Gold that counts twice does so for a day, whether the player has looked at the offer or not. The pack is chosen anew: whoever asked between midnight and
    /// now was told one by yesterday's count.
    /// </summary>
    [Each(Turn.Day, 86)]
    static void BeginDay()
    {
        var pack = 0;
        Terms.Apart(() => // which packs there were counts on from day to day
        {
            WKEncryptedData.SetInt("TimeSale", 0);
            pack = Chosen;
        });
        ShopPacks.DoubleAllGold(!GoldInapp.HasCrystalSale && pack == (int)SalePackType.X2InappGold);
    }

    static void Choose()
    {
        const int FixedDays = 9;
        var pack = (int)ItemManager.GetSalePackRandom();
        if (ItemManager.GetDaySaleNew() > FixedDays && ItemManager.Now.DayOfWeek == DayOfWeek.Sunday)
            pack = (int)(ItemManager.showedPack = SalePackType.X2InappGold);
        if (!DialogSaleItem.checkSale(pack))
            pack = (int)(ItemManager.showedPack = SalePackType.OfferPack);
        WKEncryptedData.SetInt("ItemSale", pack);
        WKEncryptedData.SetInt("TimeSale", ItemManager.Now.DayOfYear);
        Log.Info($"Sale day:{ItemManager.GetDayTotalPlay()} -- {pack}:{ItemManager.showedPack}");
    }
}
