/*
 * Lays several popup frames out as pages and keeps a row of dots in step with the one in front.
 * Arrows and keys both go through Step, which turns the pages; when these report a change, the dot
 * is marked and the owner is told. Fewer than two offers get neither arrows nor dots, and the
 * owner hears nothing.
 */
namespace Torvane;

/// <summary>Offers of a kind side by side: flicked, or turned with arrows and keys.</summary>
public sealed class OfferPages : Element
{
    const float High = 1020, Turn = 318;

    static readonly Color other = Color.White.Fade(0.3f);

    public Pages pages;
    public IconButton btnBack, btnNext;

    readonly List<Image> dots = [];

    OfferPages() { }

    /// <param name="turned">Hears which one is in front.</param>
    public OfferPages(IReadOnlyList<PopupFrame> offers, int first, Action<int> turned) : base("Offers", 720, High)
    {
        Add(pages = new Pages(720, High, OfferFrame.Wide, 70));
        foreach (var offer in offers)
            pages.Add(offer);
        if (offers.Count < 2)
            return;
        Add(new IconButton("back", () => Step(-1), 64).At(-Turn, 176).Out(out btnBack));
        Add(new IconButton("next", () => Step(1), 64).At(Turn, 176).Out(out btnNext));
        var row = new Row(14);
        foreach (var _ in offers)
        {
            dots.Add(new("ui/round", 18, 18));
            row.Add(dots[^1]);
        }
        Add(row.At(0, -offers[0].Rect.Height / 2 - 28));
        pages.PageChanged = page =>
        {
            Mark(page);
            turned(page);
        };
        Mark(first);
        pages.Page = first;
    }

    protected override void OnFrame()
    {
        // Without dots there is nothing to turn, and Step would divide by zero.
        if (dots.Count > 0 && Input.Down(Key.Left))
            Step(-1);
        else if (dots.Count > 0 && Input.Down(Key.Right))
            Step(1);
    }

    /// <summary>
    /// Adding the count keeps the remainder from going negative: of 3 pages, back from 0 gives (0 -
    /// 1 + 3) % 3 = 2, the last.
    /// </summary>
    void Step(int by) => pages.TurnTo((pages.Page + by + dots.Count) % dots.Count);

    void Mark(int page)
    {
        for (var i = 0; i < dots.Count; i++)
            dots[i].Tint = i == page ? Color.White : other;
    }
}
