namespace Torvane;

/// <summary>The broadcast message of the game's service, with a way to its page where it has one.</summary>
public partial class UIDialogMessage : SingletonPopup<UIDialogMessage>
{
    const float Around = 236;

    public PushButton btnOk, btnGoPage;
    public Label txtContent;
    public RectTransform panel;

    public static void Show(string content)
    {
        var ui = Instance;
        ui.txtContent.Write(ui.panel, Around, content, Align.Center, 28, 2);
        var hasPage = GAMESTATE.Mes is { type: not 0 };
        ui.btnGoPage.Host.SetActive(hasPage);
        ui.btnOk.Rect.AnchoredPosition = ui.btnOk.Rect.AnchoredPosition with { X = hasPage ? -ui.btnGoPage.Rect.AnchoredPosition.X : 0 };
        ui.Open();
    }

    public void ClickOK() => Hide();

    /// <summary>The address comes from a server, so only a web page is opened.</summary>
    public void ClickGoPage() => Links.Open(GAMESTATE.Mes?.Url);

    protected override Element Build() => new PopupFrame(Text("title_message"), 640, 400)
    {
        new Label("", 28, Ink.Ice, 540, wrap: true).Pin(0.5f, 1).At(0, -70).Out(out txtContent),
        new SideButton(Text("btn_go_page"), ClickGoPage, 260, icon: "link").Pin(0.5f, 0).At(-140, 44).Out(out btnGoPage),
        new MainButton(Text("title_ok"), ClickOK, 260, 92).Pin(0.5f, 0).At(140, 44).Out(out btnOk),
    }.Out(out panel);
}
