/*
 * Shows the prizes of a wheel in a grid, each with its chance in percent. Show must store them in
 * the static field before it touches Instance, because Build reads them from there.
 */
namespace Torvane;

/// <summary>What lies on a wheel, and how likely each prize is.</summary>
public class UISpinChances : SingletonPopup<UISpinChances>
{
    const float Cell = 118;
    const int InRow = 5;

    static WheelPrize[] prizes = [];

    internal static void Show(WheelPrize[] prizes)
    {
        UISpinChances.prizes = prizes;
        Instance.Open();
    }

    public void ClickClose() => Hide();

    protected override Element Build()
    {
        // Rounds up: seven prizes give (7 + 4) / 5 = 2 rows, and the popup is 240 + 2 * 162 = 564
        // high.
        var rows = (prizes.Length + InRow - 1) / InRow;
        var grid = new Grid(new(Cell, Cell + 34), 10, Math.Min(InRow, prizes.Length));
        foreach (var (icon, amount, share) in prizes)
        {
            var cell = new ItemCell("gift", amount, size: Cell);
            cell.icon.Picture = icon;
            // Shares are fractions of one, so 0.05 is shown as 5%.
            grid.Add(new Sheet("Prize") { cell.At(0, 17), new Label(Decimal(share * 100) + "%", 22, Ink.Gold, Cell, 30).At(0, -Cell / 2) }
                .Sized(Cell, Cell + 34));
        }
        return new PopupFrame(Text("title_chances"), 690, 240 + rows * (Cell + 44), ClickClose)
        {
            grid.At(0, 34),
            new MainButton(Text("title_ok"), ClickClose, 280, 92).Pin(0.5f, 0).At(0, 40),
        };
    }
}
