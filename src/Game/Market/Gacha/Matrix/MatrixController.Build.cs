/*
 * Builds the matrix page and writes the state of MatrixBoard into it. Build makes the elements and
 * ends with SetInfo, which refreshes the cells and, through ShowTurns, the buttons and the line of
 * turns. At the start of a run ShowTurns is called alone, so that the cells keep their look until
 * the light has stopped.
 */
namespace Torvane;

// How the page of the matrix board looks.
public partial class MatrixController
{
    const float Cell = 196, Gap = 12, BoardY = 104;

    /// <summary>Lies over everything during a run; a press on it ends the leaping.</summary>
    Button cover;

    Label txtTurns;
    Ribbon ribbon;

    protected override Element Build()
    {
        // Comes before the cells are made, so that a board past its hour is not shown first.
        MatrixBoard.RenewIfDue();
        var board = new Grid(new(Cell), Gap, 3);
        // The index in listItem is the slot number; Light and Animate rely on that.
        listItem = [.. Enumerable.Range(0, MatrixBoard.Slots).Select(static slot => new UIMatrixCell(slot, Cell))];
        foreach (var item in listItem)
            board.Add(item);
        all = new PriceButton(Text("btn_run_all"), ClickAll, 278, 118);
        all.Add(new Ribbon("-10%", "green").Scaled(0.8f).Pin(1, 1).At(10, 14).Out(out ribbon));
        var page = new PlacePage(Place.Chests, TabName, Text("title_matrix"), new CountdownPill("", 172) { Left = static () => MatrixBoard.Left })
        {
            new Image("ui/glow", 1100, 1100, Ink.Purple.Fade(0.35f)).At(0, BoardY),
            board.At(0, BoardY),
            new Row(16)
            {
                new SideButton(Text("btn_my_pieces"), UIStackMatrix.Show, 320, 76, "piece"),
                new SideButton(Text("btn_all_items"), UIListMatrix.Show, 320, 76, "list"),
            }.At(0, -262),
            new Label("", 24, Ink.Ice, 660, 34).At(0, -334).Out(out txtTurns),
            Bench.Buttons(new PriceButton("", ClickMain, 384, 118, "gold").Out(out main), all),
        };
        page.Cover(new Button(1440, 2560, () => isHurried = true) { TakesHaste = true }.Hidden().Out(out cover));
        SetInfo();
        return page;
    }

    public void SetInfo()
    {
        foreach (var item in listItem)
            item.Refresh();
        ShowTurns();
    }

    void ShowTurns()
    {
        var (free, paid) = (MatrixBoard.FreeRuns, MatrixBoard.PaidRuns);
        main.Text = Text("btn_run");
        if (free > 0)
            main.Set(RewardLook.Of(TypeRewardAll.TICKET_MATRIX).Icon, free, true);
        else
            main.Set("crystal", MatrixBoard.Price, paid > 0 && GoldInapp.CheckCrystal(MatrixBoard.Price));
        txtTurns.Text = free > 0 ? Text("txt_matrix_tickets") : Text("txt_remain_today", $"{paid}/{MatrixBoard.MostPaid}");
        // Tickets are used up first, and with a single paid run this button would only repeat the
        // main one.
        all.Host.SetActive(free == 0 && paid > 1);
        all.Text = Text("btn_run_all", paid);
        all.Set("crystal", MatrixBoard.PriceOfAll, GoldInapp.CheckCrystal(MatrixBoard.PriceOfAll));
        // Whole-number division rounds the quotient down: ten runs give 100 - 18000 / 200 = 10,
        // three give 100 - 5800 / 60 = 4. Max keeps the divisor above zero when no run is left.
        ribbon.text.Text = $"-{100 - 100 * MatrixBoard.PriceOfAll / (MatrixBoard.Price * Math.Max(1, paid))}%";
    }
}
