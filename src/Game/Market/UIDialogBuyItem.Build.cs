/*
 * Lays out the one panel that sales, shortage notices and video offers share. Texts start empty
 * and Open fills them, so Fit has to run again after a later change to a text or to which buttons
 * show.
 */
namespace Torvane;

public partial class UIDialogBuyItem
{
    const float Width = 560, Around = 120;

    public Column column;
    public RectTransform rectDialog;

    Rays rays;

    protected override Element Build() => new PopupFrame("", Width, 500, OnClickNo)
    {
        new Rays(420).At(0, 80).Out(out rays),
        new Column(18, Width - 60, 0, VerticalAlign.Top)
        {
            new ItemCell("gift", "", size: 150).Out(out imgItem),
            new Label("", 27, Ink.White, Width - 80, wrap: true).Out(out txtContent),
            new Label("", 23, Ink.Ice, Width - 80, wrap: true).Out(out txtDesc),
            new MainButton("", OnClickYes, 320, 96, "crystal").Out(out btnBuy),
            new PushButton(RewardVideo.Word("btn_watch"), ClickAds, 320, 92, "green", RewardVideo.Sign) { new VideoStateAutoCheck() }.Out(out btnAds),
            new Label("", 23, Ink.Ice, Width - 80, wrap: true).Hidden().Out(out txtWay),
            new SideButton("", null, 320, 84, "play").Hidden().Out(out btnWay),
        }.Pin(0.5f, 1).At(0, -76).Out(out column),
    }.Out(out rectDialog).Out(out txtName);

    /// <summary>The panel is as high as what it holds.</summary>
    void Fit()
    {
        // Comes first, because the height below is read from the column as now laid out. A column
        // of 480 gives a panel of 600, with the rays at 150 above its centre.
        column.Rebuild();
        rectDialog.Height = Around + column.Rect.Height;
        rays.At(0, rectDialog.Height / 2 - 150);
    }
}
