/*
 * Builds popups that list matrix items in one grid per rank. The base class walks the ranks, asks
 * its subclass through IsListed which items belong, and has MatrixPieces make their cells; a
 * subclass adds only the title, the filter and perhaps a hint. Ownership and piece counts are read
 * while Build runs, so a cell does not follow later changes by itself.
 */
namespace Torvane;

/// <summary>Things of the matrix board in rows, by rank. Each explains itself when it is pressed.</summary>
public abstract class MatrixListPopup<T> : SingletonPopup<T> where T : MatrixListPopup<T>, new()
{
    const float Width = 660, Height = 1010, Cell = 108;

    /// <summary>
    /// Sections are added in this order, and a rank left out here is not listed at all.
    /// </summary>
    static readonly MatrixRank[] ranks = [MatrixRank.EXPERT_ITEM, MatrixRank.RANK_S, MatrixRank.RANK_A, MatrixRank.RANK_B];

    protected abstract string Title { get; }

    /// <summary>What stands there when nothing does.</summary>
    protected virtual string Hint => "";

    public void ClickClose() => Hide();

    /// <summary>
    /// The number is a place within the rank, or the id of an expert item, so it means nothing
    /// without its rank.
    /// </summary>
    protected abstract bool IsListed(MatrixRank rank, int item);

    protected override Element Build()
    {
        var column = new Column(14, Width - 60, 0, VerticalAlign.Top) { Padding = new(0, 6, 0, 16) };
        foreach (var rank in ranks)
        {
            // ToList runs the filter and makes the cells once; the count and the loop below then
            // use the same ones.
            var cells = MatrixPieces.ItemsOf(rank).Where(item => IsListed(rank, item)).Select(item => CellOf(rank, item)).ToList();
            if (cells.Count == 0)
                continue;
            column.Add(new SectionHeader(Text(MatrixPieces.NameOf(rank)), Width - 100, 22));
            var grid = new Grid(new(Cell), 10, 5);
            foreach (var cell in cells)
                grid.Add(cell);
            column.Add(grid);
        }
        // A header is added only together with its grid, so an empty column means that no item of
        // any rank was listed.
        return new PopupFrame(Text(Title), Width, Height, ClickClose)
        {
            column.Transform.Count > 0
                ? new ScrollView(Width - 40, Height - 110, layout: column).Pin(0.5f, 1).At(0, -70)
                : new EmptyState("matrix", Text(Hint)),
        };
    }

    static ItemCell CellOf(MatrixRank rank, int item)
    {
        var cell = MatrixPieces.Cell(rank, item, Cell);
        // Cell leaves the amount blank for an owned item, so this mark is what tells it apart.
        cell.Chosen = MatrixPieces.IsOwned(rank, item);
        return cell;
    }
}

/// <summary>All that the board can hold.</summary>
public class UIListMatrix : MatrixListPopup<UIListMatrix>
{
    protected override string Title => "btn_all_items";

    public static void Show() => Instance.Open();

    /// <summary>The list leaves out the stones.</summary>
    protected override bool IsListed(MatrixRank rank, int item) => new MatrixBoard.Slot(rank, item).HasPieces;
}

/// <summary>What the pieces of an event can become.</summary>
public class UIListMatrixEvent : MatrixListPopup<UIListMatrixEvent>
{
    protected override string Title => "btn_rewards";

    public static void Show() => Instance.Open();

    protected override bool IsListed(MatrixRank rank, int item) => new MatrixBoard.Slot(rank, item).HasPieces;
}

/// <summary>What the player has begun to collect.</summary>
public class UIStackMatrix : MatrixListPopup<UIStackMatrix>
{
    protected override string Title => "btn_my_pieces";

    protected override string Hint => "txt_find_matrix";

    public static void Show() => Instance.Open();

    /// <summary>
    /// With 3 of 10 pieces an item is listed; with none, or once it is owned, it is not. An expert
    /// item counts as owned only at its last rarity.
    /// </summary>
    protected override bool IsListed(MatrixRank rank, int item) =>
        new MatrixBoard.Slot(rank, item).HasPieces && MatrixPieces.Owned(rank, item) > 0 && !MatrixPieces.IsOwned(rank, item);
}
