namespace Torvane;

// Offers that come up by themselves. All of them lie on the page of offers anyway.
public partial class HomeController
{
    /// <summary>A sale opens after the gift on one day, on the way home on the next, and on the third the offers after battles have their turn.</summary>
    const int DaysOfStarter = 3, TurnsOfOffers = 3;

    /// <summary>The gift of the day came up by itself, which is enough for one visit. An offer may follow on the next.</summary>
    public static bool isGiftTaken;

    public bool allowBestSale;

    /// <summary>The sale of the day, if the player may be asked now.</summary>
    public static void ActiveSalePack()
    {
        const int MostShows = 9;
        var pack = DailySale.Pack;
        if (pack == 0 || !InAppManager.IsInReach(DialogSaleItem.ProductOf(pack, true))
            || ItemManager.GetCountSaleShow(pack) > MostShows || !ItemManager.CheckShowPopupInapp())
            return;
        ItemManager.isShowSaleSession = true;
        DialogSaleItem.ShowRandom(null, Rand.Looks.Range(0, 100) < ItemManager.rate_sale_or_normal);
        ItemManager.SetCountSaleShow(pack, false);
    }

    static void OfferStarterPack()
    {
        if (UIStarterPack3Day.IsOffered && InAppManager.IsInReach(UIStarterPack3Day.Product) && ItemManager.CheckShowPopupInapp())
            UIStarterPack3Day.Show(null);
    }

    /// <summary>On the first visit after the gift of the day. Newcomers see their pack.</summary>
    void OfferAfterGift()
    {
        isGiftTaken = false;
        if (ItemManager.GetDayTotalPlay() <= DaysOfStarter)
            OfferStarterPack();
        else if (UIMonthlySale.IsNew && InAppManager.IsInReach(UIMonthlySale.ProductOf(1)) && ItemManager.CheckShowPopupInapp())
            UIMonthlySale.Show();
        else if (ItemManager.GetDayTotalPlay() % TurnsOfOffers == 0)
        {
            if (BestSale.IsOn)
                allowBestSale = true;
            else
                ActiveSalePack();
        }
    }

    static IEnumerator<Wait> WaitCheckBestSale()
    {
        yield return 0.5f;
        if (BestSale.IsOn && !ItemManager.isBestSaleShowed && BestSale.IsInReach && ItemManager.CheckShowPopupInapp())
            UIBestSale.Show(ItemManager.packBestSaling, null);
    }
}
