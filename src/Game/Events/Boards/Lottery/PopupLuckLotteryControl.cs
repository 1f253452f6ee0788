/*
 * Shows the lottery board and plays draws and new deals on it. Board builds the cells from the
 * saved data. TicketPlay lets the manager draw and then plays Uncovering, while ClickNewBoard has
 * it deal and plays Dealing. In both cases the data has changed before the animation starts, so
 * the animations must not take it for what is still on screen. Once a line is paid, resetMap turns
 * each attempt to draw into a free new deal.
 */
using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The lottery's board: 25 covered cells, and round them the golden ones that their lines pay.</summary>
sealed class PopupLuckLotteryControl : BoardPopup<PopupLuckLotteryControl>
{
    /// <summary>
    /// A golden gift with a rate of Rarest or less gets the Mythic look.
    /// </summary>
    const float Size = 100, Step = 108, Middle = 96, Rarest = 1;
    /// <summary>
    /// Hops counts the random stops of the light before it lands on the drawn cell.
    /// </summary>
    const int Hops = 3, Side = LuckLotteryAssetData.Side, Normal = LuckLotteryAssetData.Normal;

    static readonly Color covered = Color.Hex("#E8C8FF").Fade(0.35f), past = new(0.5f, 0.55f, 0.75f);

    /// <summary>
    /// Uses the same positions as listMapItem: normal cells first, then the golden ones.
    /// </summary>
    readonly ItemCell[] cells = new ItemCell[Normal + LuckLotteryAssetData.Bonus];
    Sheet board;
    Image light;
    Label txtChanceToday;
    /// <summary>
    /// Tells Board to unfold the cells: at the first build, and after Dealing has turned the old
    /// ones away.
    /// </summary>
    bool isNew = true;

    protected override BoardManager Event => Lottery;

    protected override (string Icon, string Help) Signs => ("ticket", "msg_lottery_help");

    protected override Element Wallet => new Wallet((PictureOf(EVENT_LUCKLOTTERY_TICKET), static () => Data.ticket, () => PopupBoardBuy.Show(Lottery)),
        (PictureOf(EVENT_LUCKLOTTERY_POINTEX), static () => Data.star, () => Instance.place.Turn(TradesTab)),
        (Purse.Crystals.Icon, static () => Purse.Crystals.Owned(), Purse.MoreCrystals));

    static LuckLotteryManager Lottery => LuckLotteryManager.Instance;

    /// <summary>
    /// Asked for each time, because ResetData puts a new model in the manager and a kept one would
    /// go stale.
    /// </summary>
    static LuckLotteryDBModel Data => Lottery.dbModel;

    [Enters(MiniEvent.LUCKY_LOTTERY)]
    static MiniEventDoor Door() => Lottery.Door(Enter);

    /// <summary>A board whose line was paid is covered again by itself.</summary>
    static void Enter()
    {
        // The popup must stand first, since the deal is played on its board.
        Show();
        if (Data.resetMap)
            Instance.ClickNewBoard();
    }

    protected override void PlayOnce() => TicketPlay();

    protected override Element Board()
    {
        board = new Sheet("Board").Sized(Step * 6, Step * 7);
        for (var cell = 0; cell < cells.Length; cell++)
        {
            cells[cell] = cell < Normal ? Covered(cell) : Golden(cell);
            var at = PlaceOf(cell);
            board.Add(cells[cell].At(at.X, at.Y));
        }
        board.Add(new Image("ui/chosen", Size + 14, Size + 14, palette: "chosen-gold").Hidden().Out(out light));
        board.Add(NextGift().At(-Step / 2, Step * 3));
        // On a new board the hints wait as a callback for Unfold; otherwise they start at once.
        if (isNew)
            Unfold(cells, ShowChances);
        else
            ShowChances();
        isNew = false;
        // After a paid line the main button deals a new board for free, and the second button,
        // which sells one for crystals, is left out.
        var isOver = Data.resetMap;
        var draw = new PriceButton(Text(isOver ? "btn_new_board" : "btn_draw"), isOver ? ClickNewBoard : TicketPlay, isOver ? 420 : 384, 118, "gold");
        if (isOver)
            draw.ShowNoPrice(Text("btn_free"));
        else
            draw.Set(PictureOf(EVENT_LUCKLOTTERY_TICKET), 1, Data.ticket > 0);
        var buttons = Bench.Buttons(draw);
        if (!isOver)
        {
            var other = new PriceButton(Text("btn_new_board"), ClickNewBoard, 278, 118);
            other.Set("crystal", Lottery.NewBoardPrice, GoldInapp.crystal >= Lottery.NewBoardPrice);
            buttons.Add(other);
        }
        return new Sheet("Lottery")
        {
            new Image("ui/glow", 1000, 1000, Color.Hex("#C83AE0").Fade(0.28f)) { Look = new() { Additive = 1 } }.At(0, 80),
            board.At(0, Middle), buttons.At(0, -384),
            Foot(new Label(Text("hevent_remain", Lottery.ChancesLeft), 22, Ink.Ice) { Outline = 2 }.Out(out txtChanceToday), UntilMidnight()).At(0, -482),
        };
    }

    /// <summary>
    /// The grid has six columns and seven rows; the normal cells take columns 0 to 4 in rows 1 to
    /// 5. Cell 0 lies at (-270, 216). Golden cell 26 closes the second row at (270, 108), 32 stands
    /// under the third column at (-54, -324), and the diagonals end at the bottom right with 35 and
    /// at the top right with 36. The rest of row 0 is left to the next gift.
    /// </summary>
    static Vector2 PlaceOf(int cell)
    {
        var (column, row) = cell < Normal ? (cell % Side, cell / Side + 1) : (cell - Normal) switch
        {
            < Side and var line => (Side, line + 1),
            < Side * 2 and var line => (line - Side, Side + 1),
            Side * 2 => (Side, Side + 1),
            _ => (Side, 0),
        };
        return new((column - 2.5f) * Step, (3 - row) * Step);
    }

    /// <summary>
    /// A press on any of these cells starts a draw, but chance picks the cell, not the finger.
    /// </summary>
    ItemCell Covered(int at)
    {
        var cell = new ItemCell("help", "", Tier.Epic, Size, TicketPlay);
        cell.icon.Tint = covered;
        if (Data.listMapItem[at].claimed)
            Uncover(cell, at);
        return cell;
    }

    /// <summary>
    /// Gives an open cell its gift and a dimmed look. A value of 1 goes without a number.
    /// </summary>
    static void Uncover(ItemCell cell, int at)
    {
        var gift = Lottery.assetData.Of(at, Data.listMapItem[at]);
        cell.Tier = Tier.Common;
        cell.icon.Picture = PictureOf(gift.index);
        (cell.frame.Tint, cell.icon.Tint) = (past, Color.White.Fade(0.75f));
        cell.amount.Text = gift.value > 1 ? ItemRewardAll.ValueText(gift.index, gift.value) : "";
    }

    /// <summary>Pressed, it shows which five it wants. The rarest gifts look different.</summary>
    ItemCell Golden(int at)
    {
        var line = Lottery.assetData.listMapLink.Find(line => line.index == at);
        var item = Lottery.assetData.listMapItemBonus[Data.listMapItem[at].itemIndex];
        var gift = item.rwItem;
        var cell = new ItemCell("gift", ItemRewardAll.ValueText(gift.index, gift.value),
            item.rate <= Rarest ? Tier.Mythic : Tier.Legend, Size, () => ShowLine(line));
        cell.icon.Picture = PictureOf(gift.index);
        // Worked out from the data, so a completed line stays marked when the board is built
        // again.
        cell.Chosen = line.listLink.TrueForAll(static one => Data.listMapItem[one].claimed);
        return cell;
    }

    void ShowLine(LuckLotteryMapLinkModel line)
    {
        foreach (var cell in line.listLink)
        {
            cells[cell].Transform.PunchScale(0.14f, 0.4f, 3).Unscaled();
            var frame = cells[cell].frame;
            // The flash fades from 1 to 0, and at 0 the look is removed altogether.
            Tweens.Drive(frame, 1, 0, 0.8f, by => frame.Look = by > 0 ? new() { Flash = by * 0.6f, FlashColor = Ink.Gold } : null).Unscaled();
        }
    }

    /// <summary>Golden cells that lack a single one breathe.</summary>
    void ShowChances()
    {
        if (Data.resetMap)
            return;
        // A completed line lacks none and a fresh one five, so only lines one cell short qualify.
        foreach (var line in Lottery.assetData.listMapLink)
            if (line.listLink.Count(static cell => !Data.listMapItem[cell].claimed) == 1)
                cells[line.index].Breathing(0.06f);
    }

    static Well NextGift()
    {
        var (done, goal, gift) = (Data.pointRw, Lottery.assetData.pointRwTarget, Lottery.NextGift);
        var cell = RewardLook.Cell(gift.index, gift.value, 84);
        if (Lottery.HasNotifySlide)
        {
            cell.Clicked = Lottery.ClaimProgress;
            cell.WithBadge(1).Breathing(0.08f);
        }
        // Draws beyond the goal are kept: 15 of 12 fills the bar just to its end, while the text
        // still says 15 / 12.
        return new Well(Step * 5 - 8, Size)
        {
            new Label(Text("txt_next_gift"), 22, Ink.Ice) { Outline = 2, Capitals = true }.Pin(0, 0.5f).At(22, 22),
            new ProgressBar(392, Math.Min(1, (float)done / goal), Ink.Gold, 30, $"{done} / {goal}").Pin(0, 0.5f).At(20, -16),
            cell.Pin(1, 0.5f).At(-10, 0),
        };
    }

    /// <summary>
    /// The order of the checks matters: a paid board is dealt anew before chances or tickets are
    /// asked about, and with no chance left today no tickets are offered for sale.
    /// </summary>
    void TicketPlay()
    {
        if (IsPlaying)
            return;
        if (Data.resetMap)
            ClickNewBoard();
        else if (Lottery.ChancesLeft == 0)
        {
            txtChanceToday.Transform.ScaleTo(1.5f, 0.25f).BackAndForth(2).Unscaled();
            ToastManager.Show(Text("msg_out_of_chance"), 5);
        }
        else if (Data.ticket < 1)
            PopupBoardBuy.Show(Lottery);
        else
        {
            // The gifts are granted and saved here, so breaking off the animation costs the player
            // nothing.
            var (draw, present) = Lottery.Draw();
            Spot = PlaceOf(draw.Cell) + new Vector2(0, Middle);
            Play(board, Uncovering(draw), present);
        }
    }

    IEnumerator<Wait> Uncovering(LotteryDraw draw)
    {
        // The data already counts the drawn cell as open, so it is added by hand. The light then
        // hops over just those cells that still look covered.
        var hidden = Enumerable.Range(0, Normal).Where(cell => cell == draw.Cell || !Data.listMapItem[cell].claimed).ToArray();
        light.Host.SetActive(true);
        // A quick draw starts at the last hop and goes straight to the drawn cell.
        for (var hop = IsQuick ? Hops : 0; hop <= Hops; hop++)
        {
            var cell = hop == Hops ? draw.Cell : hidden[Rand.Looks.Range(0, hidden.Length)];
            light.Rect.AnchoredPosition = PlaceOf(cell);
            cells[cell].Transform.PunchScale(0.1f, 0.15f, 2).Unscaled();
            Sound(hop == Hops ? GAMESTATE.SOUND_EVENT_LUCKYDRAW_MOVESTOP : GAMESTATE.SOUND_EVENT_LUCKYDRAW_MOVE);
            yield return Beat(0.11f);
        }
        var opened = cells[draw.Cell];
        // The cell narrows to no width, changes its content unseen and widens again.
        opened.Transform.ScaleTo(new Vector2(0, 1), IsQuick ? 0.05f : 0.14f).Unscaled();
        yield return Beat(0.15f);
        Uncover(opened, draw.Cell);
        // Uncover has dimmed the cell like the older ones; full colour marks it as the new one.
        opened.icon.Tint = opened.frame.Tint = Color.White;
        opened.Transform.ScaleTo(1, 0.14f).With(Ease.OutBack).Unscaled();
        yield return Beat(0.3f);
        // One draw can complete several lines, and they are shown in turn: the five cells, then
        // the golden one that pays.
        foreach (var line in draw.Lines)
        {
            foreach (var cell in line.listLink.Append(line.index))
            {
                light.Rect.AnchoredPosition = PlaceOf(cell);
                cells[cell].frame.Tint = new(1.7f, 1.5f, 0.8f);
                cells[cell].Transform.PunchScale(0.2f, 0.3f, 3).Unscaled();
                Sound(GAMESTATE.SOUND_EVENT_LUCKYDRAW_MOVESTOP);
                yield return Beat(0.1f);
            }
            cells[line.index].Chosen = true;
            Sound(GAMESTATE.SOUND_DAILY_SUCCESS);
            yield return Beat(0.5f);
        }
    }

    /// <summary>
    /// Deal decides on the price: nothing after a paid line, else 3 crystals for the first new
    /// board of the day, 6 for the second and so on. It returns false before changing anything if
    /// they are lacking.
    /// </summary>
    void ClickNewBoard()
    {
        if (IsPlaying)
            return;
        if (Lottery.Deal())
            Play(board, Dealing());
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(Lottery.NewBoardPrice);
    }

    /// <summary>The cells turn over, one diagonal after the other.</summary>
    IEnumerator<Wait> Dealing()
    {
        // The key is column + row - 5.5, and Round takes halves to the even number, so
        // neighbouring diagonals share a wave: sums 1 and 2 both give -4. That makes six waves,
        // from the top left to cell 35 alone at the bottom right.
        foreach (var wave in Enumerable.Range(0, cells.Length).GroupBy(static cell => (int)MathF.Round((PlaceOf(cell).X - PlaceOf(cell).Y) / Step))
            .OrderBy(static wave => wave.Key))
        {
            foreach (var cell in wave)
                cells[cell].Transform.ScaleTo(new Vector2(0, 1), 0.12f).Unscaled();
            Sound(GAMESTATE.SOUND_EVENT_LUCKYDRAW_MOVE);
            yield return Beat(0.05f);
        }
        yield return Beat(0.1f);
        // The old cells stay without width; the next Board makes new ones and unfolds them.
        isNew = true;
    }
}
