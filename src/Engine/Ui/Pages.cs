namespace Torvane.Engine;

/// <summary>Pages side by side, one at a time: a swipe goes on to the next, and none is left half way.</summary>
public class Pages : ScrollView
{
    const float Swipe = 250;

    /// <summary>Told when another page comes to the front, whoever turned to it.</summary>
    public Action<int> PageChanged;

    int page;

    public Pages() { }

    /// <summary>Pages narrower than the window let their neighbours peep in.</summary>
    public Pages(float width, float height, float pageWidth = 0, float gap = 0) : base(width, height, horizontal: true, gap)
    {
        PageWidth = pageWidth > 0 ? pageWidth : width;
        var side = (width - PageWidth) / 2;
        Content.Host.Get<Row>().Padding = new(side, 0, side, 0);
    }

    public float PageWidth { get; set; }

    public int PageCount
    {
        get
        {
            var count = 0;
            foreach (var child in Content)
                count += child.Host.ActiveSelf ? 1 : 0;
            return count;
        }
    }

    /// <summary>The page in front; setting it turns there at once.</summary>
    public int Page
    {
        get => page;
        set
        {
            if (Copier.Busy)
            {
                page = value;
                return;
            }
            Settle();
            Offset = new(value * Step, 0);
        }
    }

    float Step => PageWidth + Content.Host.Get<Row>().Gap;

    public void Next() => TurnTo(page + 1);

    public void Previous() => TurnTo(page - 1);

    public void TurnTo(int index) => GlideTo(new Vector2(Math.Clamp(index, 0, Math.Max(0, PageCount - 1)) * Step, 0));

    protected override void Released(Vector2 speed)
    {
        var nearest = (int)MathF.Round(Offset.X / Step);
        if (nearest == page && Math.Abs(speed.X) > Swipe)
            nearest += Math.Sign(speed.X);
        TurnTo(Math.Clamp(nearest, page - 1, page + 1));
    }

    protected override void Move(Vector2 to)
    {
        base.Move(to);
        var front = Math.Clamp((int)MathF.Round(to.X / Math.Max(1, Step)), 0, Math.Max(0, PageCount - 1));
        if (front == page)
            return;
        page = front;
        PageChanged?.Invoke(page);
    }
}
