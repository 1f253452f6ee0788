using Torvane.ZELPlugins;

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
        ((BasePopup)Instance).Show();
    }

    public void ClickClose() => Hide();

    public void ClickGetNow() => Hide(static () => WaitScene.LoadScene("Upgrade"));

    [Template("PopUps/UIShipUnlocked")]
    static SceneObject Build()
    {
        var ui = new UIShipUnlocked();
        return new PopupFrame(Text("title_new_ship"), 620, 760, ui.ClickClose)
        {
            ui,
            new ShipStand(560).At(0, 70).Out(out ui.stand),
            new MainButton(Text("btn_get_now"), ui.ClickGetNow).Pin(0.5f, 0).At(0, 56),
        }.Host;
    }
}
