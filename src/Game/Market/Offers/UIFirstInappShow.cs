namespace Torvane;

/// <summary>Shows who has never bought anything what his credit is for.</summary>
public class UIFirstInappShow : SingletonPopup<UIFirstInappShow>
{
    public static void Show() => Instance.Open();

    public void ClickHide() => Hide();

    public void ClickGoInapp() => Hide(static () => DialogInapp.Show(3, true, null, 1));

    /// <summary>Nobody has asked for it: who only wants to go on is spared the shop.</summary>
    internal override Button EnterButton => InChildren<PopupFrame>().close;

    protected override Element Build() => new PopupFrame(Text("title_firsttime"), 560, 560, ClickHide)
    {
        new Rays(420).At(0, 84),
        new Pile("crystal", 5, 150).At(0, 84),
        new Label(Text("msg_not_enough_credit", Product.Write(InAppManager.Credit)), 26, Ink.Ice, 470, 100, wrap: true).At(0, -84),
        new MainButton(Text("btn_shop"), ClickGoInapp, 330, 100, "shop").At(0, -204),
    };
}
