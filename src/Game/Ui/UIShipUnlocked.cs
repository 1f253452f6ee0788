/*
 * Show leaves the ship in ItemManager.shipRecommend, and neither button clears it, so
 * UIRecommnedGun can still recommend it later. Only ClickGetNow goes on to the Upgrade scene,
 * after the popup has hidden.
 */
namespace Torvane;

/// <summary>Announces a ship.</summary>
public class UIShipUnlocked : SingletonPopup<UIShipUnlocked>
{
    public ShipStand stand;

    public static void Show(int ship)
    {
        ItemManager.shipRecommend = ship;
        Log.Info("----:" + ship);
        Instance.stand.Show(ship);
        Instance.Open();
    }

    public void ClickClose() => Hide();

    public void ClickGetNow() => Hide(static () => WaitScene.LoadScene("Upgrade"));

    protected override Element Build() => new PopupFrame(Text("title_new_ship"), 620, 760, ClickClose)
    {
        new ShipStand(560).At(0, 70).Out(out stand),
        new MainButton(Text("btn_get_now"), ClickGetNow).Pin(0.5f, 0).At(0, 56),
    };
}
