namespace Torvane;

public partial class UpgradeWP
{
    /// <summary>The way to have the ship at once, for credit. It is there for those that the store sells.</summary>
    public SideCard credit;

    /// <summary>The ship's name in the store, and on the day of its own offer the number of that.</summary>
    public string skuInapp;

    int salePack;

    /// <summary>The ship that must be owned first.</summary>
    public static int ShipBefore(int ship) => Math.Max(1, ship - 1);

    void UnLock()
    {
        if (ItemManager.OwnsShip(typeSpaceship))
        {
            DialogConfirm.Show(Text("title_you_has_unlock_spaceship"), Hangar.ShowOwned, Hangar.ShowOwned);
            return;
        }
        var before = ShipBefore(typeSpaceship);
        if (!ItemManager.OwnsShip(before))
        {
            DialogConfirm.Show(Text("txt_require_unlock", $"<color=yellow>{ShipName(before)}</color>"));
            return;
        }
        if (!Price.HasMoney)
            Price.ShowMissing();
        else
            DialogConfirm.Show(Text(UIChooseSpaceship.HasPasses(typeSpaceship) ? "msg_buy_ship_first" : "msg_buy_ship",
                ShipName(typeSpaceship), UIChooseSpaceship.FirstBattles),
                Buy, title: ShipName(typeSpaceship), picture: () => Price.WithPicture());
    }

    /// <summary>The money may have gone, or the ship come, while the question stood.</summary>
    void Buy()
    {
        var price = Price;
        if (ItemManager.OwnsShip(typeSpaceship))
            return;
        if (!price.HasMoney)
        {
            price.ShowMissing();
            return;
        }
        var bindingToken = WKUtils.NewId_FromRandomLong();
        price.Pay(ShipPrice.Ware.Ship, bindingToken);
        UIChooseSpaceship.BeginWith(typeSpaceship);
        Own();
        AnalysticManager.ShipBuyNoCash(typeSpaceship);
        UpdateProfileBehaviour.OnUnlockShip(typeSpaceship, price.Currency, bindingToken);
    }

    public void ShowCredit()
    {
        salePack = DailySale.Pack is var pack && IconPickUpgrade.saleShips.GetValueOrDefault(pack) == typeSpaceship ? pack : 0;
        skuInapp = salePack == 0 ? Ships.Product(typeSpaceship) : DialogSaleItem.ProductOf(salePack, true);
        credit.Host.SetActive(ItemManager.PlayerLevel >= HomeController.FirstShopLevel && Product.Price(skuInapp) != null);
        credit.Costs(skuInapp);
        credit.note.Text = salePack == 0 ? "" : $"-{Product.Saving(skuInapp)}%";
    }

    public void BuyForCredit()
    {
        if (Hangar.CheckSkinShow() || ItemManager.OwnsShip(typeSpaceship))
            return;
        var (ship, isSale) = (typeSpaceship, salePack != 0);
        InAppManager.PurchaseProduct(skuInapp, isSale ? salePack : ship, isSale ? IapStatus.Sale : IapStatus.UnLock, purchase =>
        {
            if (!purchase.success || !this.Alive())
                return;
            Own();
            AnalysticManager.ShipBuy(ship);
        }, isSale);
    }

    void Own()
    {
        Stored.Once("TrackUnlockShip", static () => FBManager.AppsFlyerTrackEvent("First_Unlock_Ship"));
        DecodeData.Set(GetSpaceShipPrefsNew(typeSpaceship), 1);
        IconPickUpgrade.SetFavourite(typeSpaceship); // he wants to see it at home
        Hangar.ShowOwned();
        Hangar.ShowFxUnlock();
        Hangar.ShowGain(Text("title_new_ship"));
        UIRewardAll.Vibrate(1);
    }
}
