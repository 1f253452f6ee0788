/*
 * Builds the service popup from the Entries of its other half: account card, grid of tiles,
 * version number and a hidden sheet for the code. Fields that the handlers need later are filled
 * through Out while the tree is made.
 */
namespace Torvane;

public partial class UIService
{
    static readonly Vector2 cell = new(176, 150);

    [Template("PopUps/UIService")]
    static SceneObject Build()
    {
        const float Gap = 16, Width = 560;
        var ui = new UIService();
        var entries = new Grid(cell, Gap, 3);
        // An entry that is not there gets no tile at all, so the grid closes up without a gap.
        foreach (var (icon, key, click, isThere) in ui.Entries)
            if (isThere)
                entries.Add(new Tile(cell.X, cell.Y, click)
                {
                    new Icon(icon, 64, Ink.Ice).At(0, 22),
                    new Label(Text(key), 22, Ink.Ice, cell.X - 20, 40).At(0, -46),
                });
        // The frame takes its height from the grid below, so the grid has to be laid out first.
        entries.Rebuild();
        return new PopupFrame(Text("title_service"), 640, entries.Rect.Height + 270, ui.Hide)
        {
            ui,
            new AccountCard(Width).Pin(0.5f, 1).At(0, -76),
            entries.Pin(0.5f, 1).At(0, -188),
            new Button(300, 44, ui.ClickReview) { new Label(Text("txt_version_x", WKUtils.AppVersion), 20, Ink.Faint) }.Pin(0.5f, 0).At(0, 16),
            new Sheet("Review", dark: 0.8f)
            {
                new Panel(520, 220)
                {
                    new TextBox(440, "").At(0, 38).Out(out ui.txtCode),
                    new SmallButton(Text("title_ok"), ui.ClickOkReview, 200).At(0, -52),
                },
            }.Hidden().Out(out ui.panelReview),
        }.Host;
    }
}
