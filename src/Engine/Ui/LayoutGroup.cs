namespace Torvane.Engine;

/// <summary>
/// Puts its children in order. That happens at the end of each frame in which their number or a size has changed, so that between
/// two changes they may be moved freely; <see cref="Rebuild"/> does it at once.
/// </summary>
public abstract class LayoutGroup : Element
{
    const int MostPasses = 4;

    static readonly List<LayoutGroup> groups = [];

    /// <summary>Told when its children stand anew, before any of it is drawn.</summary>
    public Action Placed;

    protected readonly List<RectTransform> items = [];
    int arranged;

    protected LayoutGroup() { }

    protected LayoutGroup(string name, float width, float height) : base(name, width, height)
    {
        HugWidth = width <= 0;
        HugHeight = height <= 0;
    }

    /// <summary>The room between its edge and its children.</summary>
    public Border Padding { get; set; }

    public float Gap { get; set; }

    /// <summary>Where the children stand in the room that they leave.</summary>
    public Align Align { get; set; } = Align.Center;

    public VerticalAlign Vertical { get; set; } = VerticalAlign.Middle;

    /// <summary>Its own rectangle follows the children.</summary>
    public bool HugWidth { get; set; }

    public bool HugHeight { get; set; }

    protected Vector2 Room => new(Rect.Width - Padding.Left - Padding.Right, Rect.Height - Padding.Bottom - Padding.Top);

    /// <summary>Arranges this group and all below it now.</summary>
    public void Rebuild()
    {
        var below = Host.AllInChildren<LayoutGroup>(inactive: true);
        if (below.Count == 0)
            below.Add(this);
        foreach (var group in below)
            group.arranged = 0;
        Arrange(below);
    }

    internal static void Step()
    {
        Scenes.FindAll(groups);
        Arrange(groups);
        groups.Clear();
    }

    /// <summary>What stands deeper was shown later, and is measured first. What a parent stretches is arranged once more.</summary>
    static void Arrange(List<LayoutGroup> some)
    {
        for (var pass = 0; pass < MostPasses; pass++)
        {
            var changed = false;
            for (var i = some.Count - 1; i >= 0; i--)
                changed |= some[i].Arrange();
            if (!changed)
                return;
        }
    }

    /// <summary>Sets the sizes and places of <see cref="items"/> and answers with the room that they take up, without the padding.</summary>
    protected abstract Vector2 Place();

    protected abstract int Settings { get; }

    /// <summary>Puts an item's upper left corner at a point counted from that of the room, y down.</summary>
    protected void Put(RectTransform item, float x, float y)
    {
        var corner = new Vector2(Rect.Min.X + Padding.Left + x, Rect.Max.Y - Padding.Top - y);
        var size = item.Size * item.LocalScale;
        var at = corner + new Vector2(item.Pivot.X * size.X, (item.Pivot.Y - 1) * size.Y);
        if (Vector2.DistanceSquared(at, item.LocalPosition) > 1e-4f)
            item.LocalPosition = at;
    }

    protected static void Resize(RectTransform item, Vector2 size)
    {
        if (Vector2.DistanceSquared(size, item.Size) < 1e-4f)
            return;
        item.Size = size;
        item.Host.Get<Label>()?.Arranged();
    }

    bool Arrange()
    {
        if (!On || Rect is null)
            return false;
        items.Clear();
        foreach (var child in Transform)
            if (child is RectTransform { Floats: false } rect && child.Host.ActiveSelf)
                items.Add(rect);
        var now = State();
        if (now == arranged)
            return false;

        var taken = Place();
        var size = new Vector2(HugWidth ? taken.X + Padding.Left + Padding.Right : Rect.Width,
            HugHeight ? taken.Y + Padding.Bottom + Padding.Top : Rect.Height);
        if (size != Rect.Size)
        {
            Rect.Size = size;
            Place();
        }
        arranged = State();
        Placed?.Invoke();
        return true;
    }

    int State()
    {
        var state = new HashCode();
        state.Add(Rect.Size);
        state.Add(Rect.Pivot);
        state.Add(Padding);
        state.Add(Gap);
        state.Add(Align);
        state.Add(Vertical);
        state.Add(Settings);
        foreach (var item in items)
        {
            state.Add(item.GetHashCode());
            state.Add(item.Size);
        }
        return state.ToHashCode();
    }
}
