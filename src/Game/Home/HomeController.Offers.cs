namespace Torvane;

// Offers that come up by themselves. All of them lie on the page of offers anyway.
public partial class HomeController
{
    /// <summary>A sale opens after the gift on one day, on the way home on the next, and on the third the offers after battles have their turn.</summary>
    const int DaysOfStarter = 3, TurnsOfOffers = 3;

    /// <summary>The gift of the day came up by itself, which is enough for one visit. An offer may follow on the next.</summary>
    public static bool isGiftTaken;

    public bool allowBestSale;

    /// <summary>Of sales one a run is enough, and on the first visit there is only the one for who has never bought anything.</summary>
    void OfferPack()
    {
        const int OfferChance = 30;
        const string Shown = "CountShowFirstInapp";
        var days = ItemManager.GetDayTotalPlay();
        if (isGiftTaken)
            OfferAfterGift();
        if (BestSale.IsOn || !MayComeUp)
            return;
        if (ItemManager.countGoHome >= 2)
        {
            if (days <= DaysOfStarter)
                OfferStarterPack();
            else if (days % TurnsOfOffers == 1 && Rand.Looks.Range(0, 100) < OfferChance && !ItemManager.isShowSaleSession)
                ActiveSalePack();
        }
        if (WKEncryptedData.GetInt(Shown) > 1 || days < 2 || ItemManager.isShowFirstInapp || InAppManager.Credit == 0
            || ItemManager.Now.DayOfYear != SyncUtils.GetDayGameNew() || ItemManager.GetSessionOnDay() != 2
            || DecodeData.Get(GAMESTATE.VIP) != 0 || !ItemManager.CheckShowPopupInapp())
            return;
        ItemManager.isShowFirstInapp = true;
        Stored.AddInt(Shown, 1);
        UIFirstInappShow.Show();
    }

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
        var isOfUse = UIStarterPack3Day.CanClaim || !ItemManager.OwnsShip(4); // the best of it
        if (isOfUse && UIStarterPack3Day.IsOffered && InAppManager.IsInReach(UIStarterPack3Day.Product) && ItemManager.CheckShowPopupInapp())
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

    IEnumerator<Wait> WaitCheckBestSale()
    {
        yield return 0.5f;
        if (MayComeUp && BestSale.IsOn && !ItemManager.isBestSaleShowed && BestSale.IsInReach && ItemManager.CheckShowPopupInapp())
            ComeUp(static () => UIBestSale.Show(ItemManager.packBestSaling, null));
    }
}
