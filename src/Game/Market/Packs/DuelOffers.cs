namespace Torvane;

/// <summary>For an hour a won duel pays twice, a lost one costs nothing, or both.</summary>
static class DuelOffers
{
    [Grants(IapStatus.PVPSale)]
    static void Grant(Purchase purchase)
    {
        const int Win = 1, Lose = 2;
        if (purchase.Pack != Lose)
            Give(isWin: true, hours: 1);
        if (purchase.Pack != Win)
            Give(isWin: false, hours: 1);
    }

    /// <summary>What still runs is not lost.</summary>
    public static void Give(bool isWin, int hours)
    {
        var end = isWin ? GAMESTATE.PVP_SALE_WIN : GAMESTATE.PVP_SALE_LOSE;
        PaidTime.Begin(end, PaidTime.Left(end) + TimeSpan.FromHours(hours));
        if (isWin)
            ItemManager.SetPvPX2Buyed(1);
        else
            ItemManager.SetPvPZeroBuyed(1);
    }
}
