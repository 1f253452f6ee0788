namespace Torvane;

/// <summary>Announces on the home screen, once for each, a ship that the player can afford by now.</summary>
public class UIShipUnlocked : SingletonPopup<UIShipUnlocked>
{
    public ShipStand stand;

    /// <summary>Nobody has asked for it: who only wants to go on is not led to where Enter buys it. Tab leads there.</summary>
    internal override Button EnterButton => InChildren<PopupFrame>().close;

    internal override Action TabAction => ClickGetNow;

    public static void Show(int ship)
    {
        ItemManager.shipRecommend = ship;
        ShipRecommender.TellOf(ship);
        Log.Info("----:" + ship);
        Instance.stand.Show(ship);
        Instance.Open();
    }

    public void ClickClose() => Hide();

    public void ClickGetNow() => Hide(static () => WaitScene.LoadScene("Upgrade"));

    protected override Element Build() => new PopupFrame(Text("title_new_ship"), 620, 800, ClickClose)
    {
        new ShipStand(560).At(0, 74).Out(out stand),
        new MainButton(Text("btn_get_now"), ClickGetNow).Pin(0.5f, 0).At(0, 56),
    };
}
