namespace Torvane;

/// <summary>The last call for the starter pack: on its third day it costs less, for five hours from the first look on.</summary>
public class UIRecommendStartpack : OfferPopup<UIRecommendStartpack>
{
    const string skuSale = "startpack3sub";
    const int LastDay = 3, Hours = 5, IsSet = 2;

    static TimeSpan SaleLeft =>
        WKEncryptedData.GetInt(GAMESTATE.SET_STARTER_TIME) != IsSet
            ? TimeSpan.FromHours(Hours)
            : ItemManager.PauseLeft(GAMESTATE.STARTER_PACK_TIME, Hours * 3600);

    protected override TimeSpan? Left => SaleLeft;

    /// <summary>Shows it where it runs, and what there is otherwise.</summary>
    public static void ShowOr(Action other)
    {
        if (ItemManager.GetDayTotalPlay() == LastDay && ItemManager.GetCountDayClaimed() == 0 && SaleLeft > TimeSpan.Zero)
            Show(null);
        else
            other();
    }

    public static void Show(Action whenClosed)
    {
        if (WKEncryptedData.GetInt(GAMESTATE.SET_STARTER_TIME) != IsSet)
        {
            ItemManager.WriteTimestamp(GAMESTATE.STARTER_PACK_TIME, ItemManager.Now.AddHours(Hours));
            WKEncryptedData.SetInt(GAMESTATE.SET_STARTER_TIME, IsSet);
        }
        Instance.Present(whenClosed);
    }

    protected override Element Draw() => new OfferFrame(Text("btn_starter_pack"), new ShipPicture(4, 1, OfferPicture.High),
        [new(TypeRewardAll.SHIP_4, 0), new(TypeRewardAll.DRONE_1, 0), new(TypeRewardAll.SKIN_SHIP_41, 0), new(TypeRewardAll.DRONE1_SKIN1, 0),
            new(TypeRewardAll.GOLDEN_LIFE, 3), new(TypeRewardAll.EPIC_CHEST, 1)],
        skuSale, BuyPack, Hide, static () => SaleLeft);

    /// <summary>It brings the first of three days; the others can be claimed at once.</summary>
    void BuyPack() => Buy(skuSale, 1, IapStatus.StartPack, () =>
    {
        var next = closeAction;
        closeAction = null;
        Hide(() => UIStarterPack3Day.Show(next));
    });
}
