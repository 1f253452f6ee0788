using System.Globalization;

namespace Torvane;

/// <summary>A line of the history: the time of a draw, and as many of its parts as stand side by side, the spent ones last.</summary>
public readonly record struct ZarozedHistoryOpenChest(long t, (TypeRewardAll Kind, bool IsWon)[] Parts)
{
    const int InRow = 4;

    public static IEnumerable<ZarozedHistoryOpenChest> LinesOf(ZarozedHistoryEntry past) =>
        past.r.OrderByDescending(static pair => pair.Value).SelectMany(static pair => Enumerable.Repeat((Kind: KindOf(pair.Key), pair.Value > 0),
            Math.Abs(pair.Value)))
            .Where(static part => ZarozedManager.IsPart(part.Kind)).Chunk(InRow).Select(parts => new ZarozedHistoryOpenChest(past.t, parts));

    static TypeRewardAll KindOf(string name) => int.TryParse(name, CultureInfo.InvariantCulture, out var number) ? (TypeRewardAll)number : TypeRewardAll.NONE;
}

/// <summary>Shows such a line. Parts that were won are golden, those that were spent grey.</summary>
public sealed class UIZarozedHistoryCell : WKRecyclableListCell<ZarozedHistoryOpenChest>
{
    public const float High = 184;

    const float Wide = 600, Side = 120, Gap = 14;

    public Label txtTime;
    public Row itemContainer;

    public static SceneObject Make()
    {
        var cell = new UIZarozedHistoryCell();
        return new Well(Wide, High)
        {
            cell,
            new Label("", 21, Ink.Dim, Wide - 40, 30, Align.Left).Pin(0, 1).At(18, -8).Out(out cell.txtTime),
            new Row(Gap, Wide - 40, Side, Align.Left).Pin(0.5f, 0).At(0, 14).Out(out cell.itemContainer),
        }.Host;
    }

    public override void ConfigureCell(ZarozedHistoryOpenChest data, int cellIndex)
    {
        base.ConfigureCell(data, cellIndex);
        txtTime.Text = Dated(ItemManager.ConvertTimestampToUTCtime(data.t));
        while (itemContainer.Transform.Count > 0)
            itemContainer.Transform[0].Host.DestroyNow();
        foreach (var (kind, isWon) in data.Parts)
        {
            var cell = UIZarozed.Cell(kind, Side);
            if (!isWon)
                (cell.Tier, cell.icon.Tint) = (Tier.Common, Color.White.Fade(0.5f));
            itemContainer.Add(cell);
        }
    }
}
