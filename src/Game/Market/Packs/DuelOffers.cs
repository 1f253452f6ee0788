namespace Torvane;

/// <summary>For an hour a won duel pays twice, a lost one costs nothing, or both.</summary>
static class DuelOffers
{
    [Grants(IapStatus.PVPSale)]
    static void Grant(Purchase purchase)
    {
        const int Win = 1, Lose = 2;
        var end = ItemManager.Now.AddHours(1);
        if (purchase.Pack != Lose)
        {
            ItemManager.WriteTimestamp(GAMESTATE.PVP_SALE_WIN, end);
            ItemManager.SetPvPX2Buyed(1);
        }
        if (purchase.Pack == Win)
            return;
        ItemManager.WriteTimestamp(GAMESTATE.PVP_SALE_LOSE, end);
        ItemManager.SetPvPZeroBuyed(1);
    }
}
