/*
 * Shows the contents of a chest in a row of cells that are all made at construction, so their
 * number is the most it can show. The list form of SetData fills them and fits the bubble's width
 * to the row; SetPosition and SetActive then place and show it.
 */
namespace Torvane;

/// <summary>A bubble that tells what is in a chest, above the place that it is told.</summary>
public class UIRewardInfo : Image
{
    const float Cell = 92, Gap = 10, Around = 18, Above = 12;

    public List<UIItem> ItemShows = [];

    Row row;

    protected UIRewardInfo() { }

    public UIRewardInfo(int cells) : base("ui/bubble", 100, Cell + 2 * Around)
    {
        Overhang = 10;
        // The pivot at the bottom centre lets the bubble widen evenly to both sides and stand on
        // the position it is given.
        Rect.Pivot = new(0.5f, 0);
        row = new(Gap);
        for (var i = 0; i < cells; i++)
        {
            // The UIItem lies on the ItemCell and so finds its icon and label there.
            row.Add(new ItemCell("gift", "", size: Cell) { new UIItem().Out(out UIItem item) });
            ItemShows.Add(item);
        }
        Add(row);
        Add(new UIScaleAnim());
        Add(new Image("ui/bubble-tip").Pin(0.5f, 0).At(0, -14));
    }

    /// <summary>
    /// Fills a single slot and leaves the other cells and the bubble's width as they are.
    /// </summary>
    public void SetData(int indexSlot, Picture picture, int quantity)
    {
        ItemShows[indexSlot].Host.SetActive(true);
        ItemShows[indexSlot].SetData(picture, true);
        ItemShows[indexSlot].SetData(quantity, true);
    }

    public void SetData(IReadOnlyList<UIItemData> datas)
    {
        UIItem.Fill(ItemShows, datas);
        // The row must be laid out anew after cells were shown or hidden, since the next line
        // reads its width.
        row.Rebuild();
        Rect.Width = row.Rect.Width + 2 * Around;
    }

    /// <summary>In the world, as <see cref="Transform.Position"/> of what it speaks of.</summary>
    public void SetPosition(Vector2 position) => Transform.Position = position + new Vector2(0, Above * Transform.Parent.World.M22);

    public void SetActive(bool isShown) => Host.SetActive(isShown);
}
