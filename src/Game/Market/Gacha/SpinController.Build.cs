/*
 * Lays out the page of the wheels and keeps it in step with the chosen one. Build makes the wheels
 * and the fixed controls, then calls Choose, which swaps the wheel and what lies below it and ends
 * in Refresh. Refresh reads prizes, texts, badges and buttons anew; it also runs after a turn and
 * whenever untilClock has run out.
 */
namespace Torvane;

// How the page of the wheels looks.
public partial class SpinController
{
    const float Size = 620, WheelY = 70;

    /// <summary>Lies over everything while a wheel turns: a press then only hurries it on.</summary>
    Button cover;

    Sheet place;
    /// <summary>
    /// Null while the chosen wheel has nothing to put there; Refresh also reads that to decide on
    /// the ticket button.
    /// </summary>
    Element below;
    internal TabBar choice;
    Label txtLine, txtTurns, txtVip;
    SideButton btnTickets;
    Badge ticketSign;
    IconButton btnVip;
    PlacePage page;

    protected override Element Build()
    {
        // Tabs, badges and choice.Selected all use the index into this array, so its order is that
        // of the tabs.
        wheels = SpinNewSpaceShip.IsThere ? [new LuckySpin(), new UINewSpin(), new SpinNewSpaceShip()] : [new LuckySpin(), new UINewSpin()];
        // FindIndex gives -1 when no wheel has a turn; Max then makes it the first tab.
        var first = Math.Max(0, Array.FindIndex(wheels, static wheel => wheel.HasTurn));
        page = new PlacePage(Place.Chests, TabName, Text("title_spin_endgame"), new IconButton("info", ClickInfo, 72).WithTip(Text("btn_info")))
        {
            new Rays(1000).At(0, WheelY),
            new TabBar(660, [.. wheels.Select(static wheel => Text(wheel.Name))], index => Choose(wheels[index]), first, 64).At(0, 440).Out(out choice),
            new Sheet("Place").Out(out place),
            new IconButton("vip", VipController.Enter, 84) { new Label("", 22) { Outline = 2.5f }.Pin(0.5f, 0).At(0, -24).Out(out txtVip) }.At(296, 330).Out(out btnVip),
            new Label("", 25, width: 600, height: 64, wrap: true).At(0, -276).Out(out txtLine),
            new SideButton("", UISpinEventDetail.Show, 420, 72, "energy") { new Badge(0, 32).Pin(1, 1).At(-4, 0).Out(out ticketSign) }.At(0, -338)
                .Out(out btnTickets),
            new Label("", 25, Ink.Ice, 660, 36).At(0, -322).Out(out txtTurns),
            Bench.Buttons(new PriceButton("", ClickMain, 384, 118, "gold").Out(out main), new PriceButton("", ClickSide, 278, 118).Out(out side)),
        };
        page.Cover(new Button(1440, 2560) { TakesHaste = true }.Hidden().Out(out cover));
        // Has to come last, since Choose and Refresh write to the controls made above.
        Choose(wheels[first]);
        return page;
    }

    void Choose(LuckyWheel next)
    {
        chosen = next;
        if (wheel != null)
            wheel.Host.DestroyNow();
        place.Add(next.Make(Size).At(0, WheelY).Out(out wheel));
        if (below != null)
            below.Host.DestroyNow();
        below = next.Below();
        if (below != null)
            place.Add(below.At(0, -326));
        // The event's wheel is not among the tabs. They are only hidden, so choice.Selected still
        // names the wheel to return to.
        choice.Host.SetActive(next is not SpinEvent);
        page.head.title.Text = Text(next is SpinEvent ? next.Name : "title_spin_endgame");
        Refresh();
    }

    void Refresh()
    {
        // OnFrame counts this down in unscaled seconds and refreshes again at zero, unless the
        // wheel is turning.
        untilClock = 1;
        if (wheel.icons.Length > 0)
            wheel.Fill([.. chosen.Prizes.Select(static prize => (prize.Icon, prize.Amount))]);
        for (var i = 0; i < wheels.Length; i++)
            choice.badges[i].Count = wheels[i].HasTurn ? 1 : 0;
        txtLine.Text = chosen.Line;
        // What is free or a video takes none of the day's turns.
        txtTurns.Text = chosen is UINewSpin || chosen is LuckySpin && !LuckySpin.IsFree && !LuckySpin.OffersVideo
            ? Text("txt_remain_today", Math.Max(0, ItemManager.GetSpinRemainToday())) : "";
        // While the event runs, its tickets are earned by playing.
        btnTickets.Host.SetActive(ItemManager.isSpinEvent && below == null);
        ticketSign.Count = UISpinEventDetail.Waiting;
        btnTickets.Text = Text("txt_spin_event");
        // Lies almost where the ticket button does; the two conditions never show both.
        txtTurns.Host.SetActive(!ItemManager.isSpinEvent);
        btnVip.Host.SetActive(chosen is UINewSpin);
        txtVip.Text = $"VIP {ItemManager.vip}";
        // The wheels share these two buttons, so whatever the last one hid or disabled is undone
        // before the chosen one sets them up.
        foreach (var button in new[] { main, side })
        {
            button.Interactable = true;
            button.Host.SetActive(true);
        }
        chosen.Show(main, side);
    }

    /// <summary>The VIP level decides what lies on the wheel of the day.</summary>
    void ClickInfo() => UISpinChances.Show(chosen.Prizes);
}
