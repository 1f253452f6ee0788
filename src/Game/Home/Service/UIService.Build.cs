/*
 * Lays out the service panel: a grid of the entries that are there, the account card, the
 * version's number as a button and, hidden over them, the sheet for the review code. On the way it
 * fills notiGift, txtCode and panelReview, on which the timer, Hide and the review handlers rely.
 */
namespace Torvane;

public partial class UIService
{
    /// <summary>Icons with colours of their own.</summary>
    static readonly string[] coloured = ["gift", "ticket", "star", "video", "planet", "medal"];

    protected override Element Build()
    {
        const float Gap = 16, Width = 560;
        const int Columns = 3;
        var ways = Entries.Where(static entry => entry.IsThere).ToArray();
        var columns = Math.Min(Columns, ways.Length);
        // Four entries are always there, so columns is 3 and never 0. Each cell is then 576 / 3 -
        // 16 = 176 wide, and three of them with two gaps make up the 560 again.
        var cell = new Vector2((Width + Gap) / columns - Gap, 160);
        var entries = new Grid(cell, Gap, columns);
        foreach (var (icon, key, click, _) in ways)
        {
            var tile = new Tile(cell.X, cell.Y, click)
            {
                new Icon(icon, 72, coloured.Contains(icon) ? null : Ink.Cyan).At(0, 24),
                new Label(Text(key), 25, Ink.White, cell.X - 24, 44).At(0, -46),
            };
            // Delegates are equal when they have the same method and target, so this finds the
            // gift's tile without a mark in the entry.
            if (click == ClickDailyGift)
                tile.WithBadge(GiftSign, out notiGift);
            entries.Add(tile);
        }
        // The frame's height below is read from the grid, which must be laid out by then.
        entries.Rebuild();
        return new PopupFrame(Text("title_service"), 640, entries.Rect.Height + 270, Hide)
        {
            entries.Pin(0.5f, 1).At(0, -80),
            new AccountCard(Width).Pin(0.5f, 0).At(0, 72),
            new Button(300, 44, ClickReview) { new Label(Text("txt_version_x", WKUtils.AppVersion), 20, Ink.Faint) }.Pin(0.5f, 0).At(0, 16),
            new Sheet("Review", dark: 0.8f)
            {
                new UIAlphaAnim(),
                new PopupFrame(null, 520, 220, Hide)
                {
                    new TextBox(440, Text("txt_enter_code")).At(0, 38).Out(out txtCode),
                    new SmallButton(Text("title_ok"), ClickOkReview, 200).At(0, -52),
                },
            }.Hidden().Out(out panelReview),
        };
    }
}
