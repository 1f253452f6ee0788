namespace Torvane;

/// <summary>Something that runs for some days: what comes at once, what on each day, and what is better meanwhile.</summary>
sealed class SubscriptionFrame : PopupFrame
{
    const float High = 900, CellSide = 84;

    public PushButton buy;

    SubscriptionFrame() { }

    /// <param name="benefits">Lines; none for one that only gives things.</param>
    /// <param name="days">How long it runs, to tell what it brings in all; 0 leaves that out.</param>
    /// <param name="left">How long it still runs; nothing while it can be bought.</param>
    public SubscriptionFrame(string title, Element picture, string benefits, PackItem[] atOnce, PackItem[] daily,
        string total, string product, Action clickBuy, Action closed, Func<TimeSpan> left, int days = 0)
        : base(title, OfferFrame.Wide, High, closed)
    {
        var hasLines = benefits != "";
        Add(new Rays(420, Ink.Purple).At(0, 320));
        Add(picture.At(0, 320));
        if (hasLines)
            Add(atOnce.Length == 0 ? Ticked(benefits).At(0, 30)
                : days > 0 ? new Label(benefits, 23, Ink.Ice, 570, 34).At(0, 214) : new Label(benefits, 23, Ink.Ice, 540, 160, wrap: true).At(0, 158));
        var column = new Column(10);
        AddCells(column, Text("txt_at_once"), atOnce);
        AddCells(column, Text("vip_every_day"), daily);
        if (days > 0)
            AddCells(column, Text("txt_total", days),
                [.. atOnce.Concat(daily.Select(item => item with { Amount = item.Amount * days })).GroupBy(static item => item.Kind)
                    .Select(static same => new PackItem(same.Key, same.Sum(static item => item.Amount)))]);
        Add(column.At(0, days > 0 ? -38 : -80));
        Add(new Label(total, 21, Ink.Dim, 560, 56, wrap: true).Pin(0.5f, 0).At(0, 22));
        if (left != null)
        {
            Add(new CountdownPill("", 230) { Left = left }.Pin(0.5f, 0).At(0, 120));
            return;
        }
        Add(new PushButton("", clickBuy, 400, 108, "gold", "credit").Costs(product).Pin(0.5f, 0).At(0, 84).Out(out buy));
    }

    /// <summary>Where there is nothing but lines, they have room.</summary>
    static Column Ticked(string benefits)
    {
        var lines = new Column(20);
        for (var i = 0; i <= benefits.Count('\n'); i++)
            lines.Add(new Row(18)
            {
                new Icon("check", 44, Ink.Green),
                new Label(Localization.LocalizationManager.Line(benefits, i), 28, Ink.Ice, 470, align: Align.Left, wrap: true),
            });
        return lines;
    }

    static void AddCells(Column column, string title, PackItem[] items)
    {
        if (items.Length == 0)
            return;
        column.Add(new SectionHeader(title, 480, 22));
        var row = new Row(10);
        foreach (var item in items)
            row.Add(RewardLook.Cell(item.Kind, item.Amount, CellSide));
        column.Add(row);
    }
}
