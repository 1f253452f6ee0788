namespace Torvane;

/// <summary>Tells after a purchase how many VIP points it has brought, and leads to what they are good for.</summary>
public class DialogGetVipPoint : SingletonPopup<DialogGetVipPoint>
{
    public Label txtGetPoint, txtVip;
    public PushButton btnOk, btnDetail;

    public static void Show(int vipPoint)
    {
        var ui = Instance;
        ui.txtGetPoint.Text = Text("title_you_got_vip", vipPoint);
        ui.txtVip.Text = $"VIP {DecodeData.Get(GAMESTATE.VIP)}";
        ui.btnDetail.Host.SetActive(UIGameplay.instance == null); // nobody leaves a battle for that
        ui.Open();
    }

    public void ClickOk() => Hide();

    public void ClickDetail() => VipController.Enter();

    protected override Element Build() => new PopupFrame(Text("btn_vip"), 560, 470, ClickOk)
    {
        new Rays(330).At(0, 84),
        new Icon("crown", 150).At(0, 92),
        new Label("", 46, Ink.Gold) { Outline = 3 }.At(0, -14).Out(out txtVip),
        new Label("", 28, Ink.Ice, 480, 44).At(0, -66).Out(out txtGetPoint),
        new Row(18)
        {
            new SideButton(Text("btn_vip"), ClickDetail, 210, 96, icon: "crown").Out(out btnDetail),
            new MainButton(Text("title_ok"), ClickOk, 250, 96).Out(out btnOk),
        }.At(0, -152),
    };
}
