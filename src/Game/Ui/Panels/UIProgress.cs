/*
 * Lays out a heap of points at the left, then a bar and a chest for each mark, either across the
 * given width or on a wider road inside a ScrollView. The public constructors differ in what they
 * make as a chest and whether the road scrolls; the private one builds everything. Afterwards
 * SetItemQuantity fills the bars from the points, while SetChestState sets the chests apart from
 * that, so a change of points needs both calls where it alters a chest.
 */
namespace Torvane;

/// <summary>A road of collected points with a chest at each mark.</summary>
public class UIProgress : Sheet
{
    public const float High = 140;

    const float Chest = 78, LastChest = 96, Heap = 64, Thick = 26, Under = 0.72f, LongStep = 116;
    const int Seen = 5;

    readonly ScrollView longRoad;

    public Action<int> OnChestClicked;

    /// <summary>How many points each chest wants, ascending.</summary>
    public List<int> itemMarks = [];

    /// <summary>The way to each chest.</summary>
    public List<ProgressBar> eventProgress = [];
    public List<UIChest> chests = [];

    /// <summary>The points, at the beginning of the road.</summary>
    public UIItem eventItem;
    public int currentEventItem;

    protected UIProgress() { }

    public UIProgress(float width, string pointsIcon, params int[] marks) : this(width, pointsIcon, marks, static (index, size) => new(index, "chest", size)) { }

    /// <summary>With gifts in place of chests.</summary>
    public UIProgress(float width, string pointsIcon, int[] marks, PackItem[] gifts) : this(width,
        pointsIcon, marks, (index, size) => new GiftCell(index, gifts[index], size))
    { }

    /// <summary>With more gifts than fit: it is moved with the finger.</summary>
    /// <param name="next">The gift that it shows in the second place.</param>
    public UIProgress(float width, string pointsIcon, int[] marks, PackItem[] gifts, int next) : this(width,
        pointsIcon, marks, (index, size) => new GiftCell(index, gifts[index], size), isLong: true) =>
        longRoad.Place = new(Math.Clamp((next - 1f) / (marks.Length - Seen), 0, 1), 1);

    UIProgress(float width, string pointsIcon, int[] marks, Func<int, float, UIChest> make, bool isLong = false) : base("Progress")
    {
        this.Sized(width, High);
        itemMarks = [.. marks];
        // The short road leaves room for half the heap and half the last chest: width 640 with 5
        // marks gives (640 - 32 - 48) / 5 = 112, and the last centre falls at -288 + 5 * 112 =
        // 272, which is 48 from the right edge.
        var step = isLong ? LongStep : (width - Heap / 2 - LastChest / 2) / marks.Length;
        var (heap, size) = ((Heap - width) / 2, Math.Min(Chest, step * 0.82f));
        Element road = this;
        var start = heap;
        if (isLong)
        {
            // The road is wider than its window by one step for each mark beyond Seen: 8 marks at
            // width 640 make 576 + 3 * 116 = 924.
            road = new Sheet("Road").Sized(width - Heap + (marks.Length - Seen) * step, High);
            start = -(road.Rect.Width + size) / 2;
            Add(new ScrollView(width - Heap, High, horizontal: true, gap: 0) { road }.Out(out longRoad).At(Heap / 2, 0));
        }
        // All bars go in before the first chest, so that the chests cover their ends. At step 112
        // and size 78 a bar is about 56 long in a gap of 34, which hides 11 at either end.
        for (var i = 0; i < marks.Length; i++)
        {
            var bar = new ProgressBar(step - size * Under, tint: Ink.Gold, height: Thick).At(start + (i + 0.5f) * step, 10);
            road.Add(bar);
            eventProgress.Add(bar);
        }
        for (var i = 0; i < marks.Length; i++)
        {
            var isLast = i == marks.Length - 1;
            var chest = make(i, isLast ? size * 1.2f : size).At(start + (i + 1) * step, 14);
            (chest.isSpecialChest, chest._OnClicked) = (isLast, index => OnChestClicked?.Invoke(index));
            road.Add(chest);
            road.Add(new Label(Grouped(marks[i]), 22, Ink.Ice) { Outline = 2 }.At(start + (i + 1) * step, -48));
            chests.Add(chest);
        }
        var points = new Label("0", 24, Ink.Gold) { Outline = 2 }.At(heap, -48);
        Add(points);
        Add(new Image("ui/round", Heap, Heap)
        {
            new Icon(pointsIcon, Heap * 0.66f).Out(out Icon icon), new UIItem { icon = icon, quantityText = points }.Out(out eventItem),
        }.At(heap, 10));
    }

    public void SetItemQuantity(int quantity)
    {
        currentEventItem = quantity;
        // The string overload only writes the label, so the number itself is kept in
        // currentEventItem and not in the item's quantity.
        eventItem.SetData(Grouped(quantity));
        SetSliderValue();
    }

    public void SetSliderValue()
    {
        // Each bar covers the stretch from the mark before it to its own: with marks 10 and 30, 25
        // points give the second (25 - 10) / 20 = 0.75 and the first 2.5, as nothing is clamped
        // here. The marks must rise strictly from above 0, or a stretch would be empty and the
        // division by zero.
        for (var i = 0; i < eventProgress.Count; i++)
        {
            var from = i == 0 ? 0 : itemMarks[i - 1];
            eventProgress[i].Value = (currentEventItem - from) / (float)(itemMarks[i] - from);
        }
    }

    /// <summary>
    /// Needs a state for each chest, in the order of the marks; further ones are ignored.
    /// </summary>
    public void SetChestState(IReadOnlyList<UIChest.State> states)
    {
        for (var i = 0; i < chests.Count; i++)
            chests[i].SetState(states[i]);
    }
}
