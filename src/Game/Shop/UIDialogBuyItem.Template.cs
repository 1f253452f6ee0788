/*
 * Builds the popup that asks before an item is bought and keeps its parts in the fields of the
 * component. Fit must run after texts or buttons change, since the panel takes its height from the
 * column.
 */
namespace Torvane;

public partial class UIDialogBuyItem
{
    const float Width = 560, Around = 120;

    public Column column;
    public RectTransform rectDialog;

    Rays rays;

    [Template("PopUps/UIDialogBuyItem")]
    static SceneObject Build()
    {
        // Made before the tree, because the handlers and each Out below refer to it.
        var ui = new UIDialogBuyItem();
        return new PopupFrame("", Width, 500, ui.OnClickNo)
        {
            ui,
            new Rays(420).At(0, 80).Out(out ui.rays),
            new Column(18, Width - 60, 0, VerticalAlign.Top)
            {
                new ItemCell("gift", "", size: 150).Out(out ui.imgItem),
                new Label("", 27, Ink.White, Width - 80, wrap: true).Out(out ui.txtContent),
                new Label("", 23, Ink.Ice, Width - 80, wrap: true).Out(out ui.txtDesc),
                new MainButton("", ui.OnClickYes, 320, 96, "crystal").Out(out ui.btnBuy),
                new PushButton(Text("btn_watch"), ui.ClickAds, 320, 92, "green", "video").Out(out ui.btnAds),
                new Label("", 23, Ink.Ice, Width - 80, wrap: true).Hidden().Out(out ui.txtWay),
                new SideButton("", null, 320, 84, "play").Hidden().Out(out ui.btnWay),
            }.Pin(0.5f, 1).At(0, -76).Out(out ui.column),
        }.Out(out ui.rectDialog).Out(out ui.txtName).Host;
    }

    /// <summary>The panel is as high as what it holds.</summary>
    void Fit()
    {
        // Lays the column out first; the height read next would otherwise be that of the former
        // content.
        column.Rebuild();
        // A column of 400 gives a panel of 520, and the rays then lie at 520 / 2 - 150 = 110.
        rectDialog.Height = Around + column.Rect.Height;
        rays.At(0, rectDialog.Height / 2 - 150);
    }
}
