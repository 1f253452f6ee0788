namespace Torvane.Engine;

/// <summary>
/// A list of any length that has only as many rows as fit its window: while it scrolls, rows that leave at one end
/// come back at the other with new content.
/// </summary>
public class RecycledList : ScrollView
{
    readonly record struct Cell(int Index, SceneObject Object);

    /// <summary>Makes an empty row.</summary>
    public Func<SceneObject> Make;

    /// <summary>Fills a row with the entry of that number.</summary>
    public Action<SceneObject, int> Fill;

    readonly List<Cell> cells = [];
    readonly Stack<SceneObject> spare = new();
    int count;

    public RecycledList() { }

    public RecycledList(float width, float height, float rowHeight, Func<SceneObject> make, Action<SceneObject, int> fill, float gap = 10, int columns = 1)
        : base(width, height, layout: new Unordered(width))
    {
        (RowHeight, Make, Fill, Gap, Columns) = (rowHeight, make, fill, gap, columns);
    }

    public float RowHeight { get; set; }

    public float Gap { get; set; }

    public int Columns { get; set; } = 1;

    /// <summary>How many entries there are. Setting it shows all rows anew.</summary>
    public int Count
    {
        get => count;
        set
        {
            count = Math.Max(0, value);
            if (Copier.Busy)
                return;
            var rows = (count + Columns - 1) / Columns;
            Content.Height = Math.Max(0, rows * (RowHeight + Gap) - Gap);
            Offset = Offset; // which keeps it within the new height
            Reload();
        }
    }

    /// <summary>The rows that exist at the moment, with the numbers of their entries.</summary>
    public IEnumerable<(int Index, SceneObject Row)> Rows => cells.Select(cell => (cell.Index, cell.Object));

    /// <summary>The row of an entry, or null while it is out of sight.</summary>
    public SceneObject RowOf(int index)
    {
        foreach (var cell in cells)
            if (cell.Index == index)
                return cell.Object;
        return null;
    }

    /// <summary>Fills all rows in sight again.</summary>
    public void Reload()
    {
        foreach (var cell in cells)
            Store(cell.Object);
        cells.Clear();
        Supply();
    }

    /// <summary>Moves until an entry is in the middle, or as near as it gets.</summary>
    public void ShowEntry(int index, bool glide = false)
    {
        var target = new Vector2(0, index / Columns * (RowHeight + Gap) + RowHeight / 2 - Viewport.Height / 2);
        if (glide)
            GlideTo(target);
        else
            Offset = target;
    }

    /// <summary>A copy has the rows of its original, and takes them as its own spare ones.</summary>
    protected internal override void OnWake()
    {
        if (Content is null || cells.Count + spare.Count > 0)
            return;
        foreach (var row in Content)
            Store(row.Host);
    }

    protected internal override void OnEnabled() => Supply();

    protected override void Settle() { }

    protected override void Move(Vector2 to)
    {
        base.Move(to);
        Supply();
    }

    void Supply()
    {
        if (Make is null || Fill is null || RowHeight <= 0 || !Host.Active)
            return;
        var step = RowHeight + Gap;
        var first = Math.Max(0, (int)MathF.Floor((Offset.Y + Gap) / step)) * Columns;
        var end = Math.Min(count, ((int)MathF.Floor((Offset.Y + Viewport.Height) / step) + 1) * Columns);
        for (var i = cells.Count - 1; i >= 0; i--)
            if (cells[i].Index < first || cells[i].Index >= end)
            {
                Store(cells[i].Object);
                cells.RemoveAt(i);
            }
        for (var index = first; index < end; index++)
            if (RowOf(index) is null)
                cells.Add(new(index, Bring(index)));
    }

    void Store(SceneObject row)
    {
        row.SetActive(false);
        spare.Push(row);
    }

    SceneObject Bring(int index)
    {
        if (!spare.TryPop(out var row))
        {
            row = Make();
            row.SetActive(false);
            Content.Host.Add(row);
        }
        var rect = (RectTransform)row.Transform;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(0, 1);
        rect.Size = new((Content.Width + Gap) / Columns - Gap, RowHeight);
        rect.AnchoredPosition = new(index % Columns * (rect.Width + Gap), -(index / Columns) * (RowHeight + Gap));
        row.SetActive(true);
        Fill(row, index);
        return row;
    }

    /// <summary>Ground for rows that the list places itself.</summary>
    sealed class Unordered : LayoutGroup
    {
        public Unordered() { }

        public Unordered(float width) : base("Rows", width, 1) => On = false;

        protected override int Settings => 0;

        protected override Vector2 Place() => Rect.Size;
    }
}
