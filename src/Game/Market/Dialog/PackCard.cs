namespace Torvane;

/// <summary>A pack as a row: what is in it, and one golden button with its price.</summary>
public sealed class PackCard : Tile
{
    public const float Width = 692;
    const float Button = 190, Inner = 20, Plain = 142, Head = 48, LargestCell = 102, Gap = 8;

    public PushButton buy;

    PackCard() { }

    /// <param name="title">None for one that its things explain.</param>
    /// <param name="product">What it costs is the price of this.</param>
    public PackCard(PackItem[] items, string product, Action clicked, string title = null, Element beside = null) : base(Width,
        title == null ? Plain : Plain + Head)
    {
        var cells = Cells(items, Width - Button - Inner * 3);
        Add(cells.Pin(0, 0).At(Inner, (Plain - cells.Rect.Height) / 2));
        Add(new PushButton("", clicked, Button, 92, "gold", "credit").Costs(product).Pin(1, 0).At(-Inner, (Plain - 92) / 2).Out(out buy));
        if (title != null)
            Add(new Label(title, 28, Ink.Gold, beside == null ? Width - 50 : 400, 38, Align.Left) { LetterSpacing = 2 }.Pin(0, 1).At(Inner + 4, -12));
        if (beside != null)
            Add(beside.Pin(1, 1).At(-Inner, -8));
    }

    /// <summary>What is in a pack, side by side. What would not come a second time has a tick.</summary>
    public static Row Cells(PackItem[] items, float room)
    {
        var size = Math.Min(LargestCell, (room + Gap) / items.Length - Gap);
        var cells = new Row(Gap);
        foreach (var item in items)
        {
            var cell = RewardLook.Cell(item.Kind, item.Amount, size);
            if (item.Drawn is { } rank)
            {
                cell.icon.Set("piece");
                cell.Tier = MatrixPieces.TierOf(rank);
                var ribbon = new Ribbon(Text(rank == MatrixRank.EXPERT_ITEM ? "txt_expert" : MatrixPieces.NameOf(rank)));
                cell.Add(ribbon.Pin(0.5f, 1).At(0, 6).Scaled(Math.Min(size / 170, size / ribbon.Rect.Width)));
                cell.Clicked = () => UiDetailBossPack.Show(rank, item.IsAny);
            }
            else if (item.Amount > 1 && RewardName.Of(item.Kind).Family == RewardFamily.ShipSkin)
                cell.Add(new Icon("piece", size * 0.4f).Pin(0, 1).At(-4, 4));
            if (PackTable.IsOwned(item))
                cell.Add(new Image("ui/round", size * 0.44f, size * 0.44f, palette: "green") { new Icon("check", size * 0.26f) }.Pin(1, 1).At(6, 6));
            cells.Add(cell);
        }
        cells.Rebuild();
        return cells;
    }
}
