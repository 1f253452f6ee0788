using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>The broadcast message of the game's service, with a way to its page where it has one.</summary>
public partial class UIDialogMessage : SingletonPopup<UIDialogMessage>
{
    const float Around = 236;

    public PushButton btnOk, btnGoPage;
    public Label txtContent;
    public RectTransform panel;

    protected override void OnBegin()
    {
        btnOk.Clicked += ClickOK;
        btnGoPage.Clicked += ClickGoPage;
    }

    public static void Show(string content)
    {
        var ui = Instance;
        ui.txtContent.Write(ui.panel, Around, content, Align.Center, 28, 2);
        var hasPage = GAMESTATE.Mes is { type: not 0 };
        ui.btnGoPage.Host.SetActive(hasPage);
        ui.btnOk.Rect.AnchoredPosition = ui.btnOk.Rect.AnchoredPosition with { X = hasPage ? -ui.btnGoPage.Rect.AnchoredPosition.X : 0 };
        ((BasePopup)ui).Show();
    }

    public void ClickOK() => Hide();

    /// <summary>The address comes from a server, so only a web page is opened.</summary>
    public void ClickGoPage() => Links.Open(GAMESTATE.Mes?.Url);
}
