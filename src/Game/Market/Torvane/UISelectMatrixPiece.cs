using System.Globalization;

namespace Torvane;

/// <summary>The choice of the thing that gets the pieces of a pack. What is paid for is kept until it is made, also when the game is killed.</summary>
public class UISelectMatrixPiece : SingletonPopup<UISelectMatrixPiece>
{
    const string OwedKey = "MatrixPiecesOwed"; // "1 3;0 7": of the rank 1 three pieces, of the rank 0 seven
    const float Cell = 118, Gap = 12;
    const int Columns = 4;

    static MatrixRank rankItem;
    static int valueItem;

    public MainButton btnOk;

    /// <summary>By the things that they stand for.</summary>
    public Dictionary<int, ItemCell> cells = [];

    int? itemSelected;

    static string[] Owed => Array.FindAll(WKEncryptedData.GetString(OwedKey).Split(';'),
        static owed =>
            owed.Split(' ') is [var rank, var pieces] && int.TryParse(rank, CultureInfo.InvariantCulture, out _)
                && int.TryParse(pieces, CultureInfo.InvariantCulture, out _));

    public static bool HasOwed => Owed.Length > 0;

    /// <summary>All of a rank that take pieces, and that the player lacks.</summary>
    public static IEnumerable<int> Choices(MatrixRank rank) =>
        MatrixPieces.Pool(rank, isAny: true).Where(item => !MatrixPieces.IsOwned(rank, item));

    public static void Owe(MatrixRank rank, int pieces) => WKEncryptedData.SetString(OwedKey, string.Join(';', Owed.Append($"{(int)rank} {pieces}")));

    /// <summary>The next choice that was paid for, if there is one. Who lacks nothing by now has none to make.</summary>
    public static void ShowOwed()
    {
        if (hasInstance || Owed is not [var next, ..])
            return;
        var parts = next.Split(' ');
        (rankItem, valueItem) = ((MatrixRank)int.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture));
        if (!Choices(rankItem).Any())
        {
            Give(MatrixPieces.Draw(rankItem, isAny: true))();
            return;
        }
        GAMESTATE.isWaitting = true;
        Instance.Open();
    }

    /// <param name="item">Its place in the rank, or the id of an expert item.</param>
    public void ClickSelectItem(int item)
    {
        itemSelected = item;
        foreach (var (other, cell) in cells)
            cell.Chosen = other == item;
        btnOk.Interactable = true;
    }

    public void ClickOK()
    {
        if (itemSelected is not { } item || !HasOwed)
            return;
        itemSelected = null;
        base.Hide(Give(item));
    }

    /// <summary>Whoever has paid must choose.</summary>
    public override void Hide() { }

    protected override void OnDestroyed() => GAMESTATE.isWaitting = false;

    protected override Element Build()
    {
        var grid = new Grid(new(Cell), Gap, Columns) { Padding = new(Gap, 8, Gap, 12) };
        foreach (var item in Choices(rankItem))
        {
            var cell = MatrixPieces.Cell(rankItem, item, Cell);
            cell.Clicked = () => ClickSelectItem(item);
            cells[item] = cell;
            grid.Add(cell);
        }
        return new PopupFrame(Text("txt_choose_gift"), 620, 980)
        {
            new PriceTag("piece", $"x{valueItem}", 40, Ink.Gold).Pin(0.5f, 1).At(0, -64),
            new ScrollView(Columns * (Cell + Gap) + Gap, 700, layout: grid).At(0, 20),
            new MainButton(Text("title_ok"), ClickOK, 320, 104) { Interactable = false }.Pin(0.5f, 0).At(0, 34).Out(out btnOk),
        };
    }

    /// <summary>What the item does not take goes to another one. The answer shows it.</summary>
    static Action Give(int item)
    {
        var pieces = MatrixPieces.Taken(rankItem, item, valueItem);
        WKEncryptedData.SetString(OwedKey, string.Join(';', Owed[1..]));
        if (pieces < valueItem)
            Owe(rankItem, valueItem - pieces);
        var prize = MatrixPieces.Give(rankItem, item, ItemSource.Matrix, WKUtils.NewId_FromRandomLong(), pieces);
        return () =>
        {
            UIRewardAll.itemShowPiece[0] = prize.IsPiece ? 1 : 0;
            UIRewardAll.ShowItem([(int)prize.Kind], [pieces], onClickClose: ShowOwed);
        };
    }
}
