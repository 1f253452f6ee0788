/*
 * Builds a scrolling popup of board items, one section for each rank. Build walks the ranks in
 * order, ItemsOf yields the item numbers of a rank, the subclass's IsListed filters them, and
 * CellOf draws those that remain. The two subclasses supply the filter and the title, and each
 * opens through its own static Show.
 */
namespace Torvane;

/// <summary>Things of the matrix board in rows, by rank. Each explains itself when it is pressed.</summary>
public abstract class MatrixListPopup<T> : SingletonPopup<T> where T : MatrixListPopup<T>, new()
{
    const float Width = 660, Height = 1010, Cell = 108;

    /// <summary>
    /// Sections stand from top to bottom in the order of this array.
    /// </summary>
    static readonly (MatrixRank Rank, string Name)[] ranks =
        [(MatrixRank.EXPERT_ITEM, "txt_rank_expert"), (MatrixRank.RANK_S, "txt_rank_s"), (MatrixRank.RANK_A, "txt_rank_a"), (MatrixRank.RANK_B, "txt_rank_b")];

    protected abstract string Title { get; }

    /// <summary>What stands there when nothing does.</summary>
    protected virtual string Hint => "";

    public void ClickClose() => Hide();

    protected abstract bool IsListed(MatrixRank rank, int item);

    protected override Element Build()
    {
        var column = new Column(14, Width - 60, 0, VerticalAlign.Top) { Padding = new(0, 6, 0, 16) };
        foreach (var (rank, name) in ranks)
        {
            // The cells are made before the header, so that a rank with nothing to list leaves no
            // empty heading behind.
            var cells = ItemsOf(rank).Where(item => IsListed(rank, item)).Select(item => CellOf(rank, item)).ToList();
            if (cells.Count == 0)
                continue;
            column.Add(new SectionHeader(Text(name), Width - 100, 22));
            var grid = new Grid(new(Cell), 10, 5);
            foreach (var cell in cells)
                grid.Add(cell);
            column.Add(grid);
        }
        // A column without children means that every rank was skipped; the hint then takes the
        // place of the scroll view.
        return new PopupFrame(Text(Title), Width, Height, ClickClose)
        {
            column.Transform.Count > 0 ? new ScrollView(Width - 40, Height - 110, layout: column).Pin(0.5f, 1).At(0, -70) : new EmptyState("matrix", Text(Hint)),
        };
    }

    /// <summary>
    /// S, A and B items are numbered from 0 up to their maximum, which is left out. Any other rank
    /// falls through to the expert items, so a rank added to the array needs its own arm here.
    /// </summary>
    static IEnumerable<int> ItemsOf(MatrixRank rank) => rank switch
    {
        MatrixRank.RANK_S => Enumerable.Range(0, Inventory.maxItemS),
        MatrixRank.RANK_A => Enumerable.Range(0, Inventory.maxItemA),
        MatrixRank.RANK_B => Enumerable.Range(0, Inventory.maxItemB),
        _ => WKExpertItemManager.readyExpertItemInfos.Select(static item => (int)item.itemId),
    };

    static ItemCell CellOf(MatrixRank rank, int item)
    {
        // The amount passed is 0 because the label is overwritten below: "3/10" for three pieces
        // of ten, and nothing once the item is owned.
        var cell = RewardLook.Cell(MatrixPieces.KindOf(rank, item), 0, Cell);
        cell.Tier = MatrixPieces.TierOf(rank, item);
        cell.Chosen = MatrixPieces.IsOwned(rank, item);
        cell.amount.Text = cell.Chosen ? "" : $"{MatrixPieces.Owned(rank, item)}/{MatrixPieces.Needed(rank, item)}";
        return cell;
    }
}

/// <summary>All that the board can hold.</summary>
public class UIListMatrix : MatrixListPopup<UIListMatrix>
{
    protected override string Title => "btn_all_items";

    public static void Show() => Instance.Open();

    /// <summary>Not the stones among them.</summary>
    protected override bool IsListed(MatrixRank rank, int item) => new MatrixBoard.Slot(rank, item).HasPieces;
}

/// <summary>What the player has begun to collect.</summary>
public class UIStackMatrix : MatrixListPopup<UIStackMatrix>
{
    protected override string Title => "btn_my_pieces";

    protected override string Hint => "txt_find_matrix";

    public static void Show() => Instance.Open();

    /// <summary>
    /// Three pieces of ten are listed; none at all, or an item already owned, is not.
    /// </summary>
    protected override bool IsListed(MatrixRank rank, int item) =>
        new MatrixBoard.Slot(rank, item).HasPieces && MatrixPieces.Owned(rank, item) > 0 && !MatrixPieces.IsOwned(rank, item);
}
