/*
 * Lists the squads in a popup and lets the player buy one or seat its pilots. UIPilotSquad builds
 * one UIPilotSquadItem per squad and keeps the rows in listSquad, so that SetInfo can refresh them
 * all. A row holds no state of its own about ownership or seats: it asks PilotManager each time.
 * Buying runs through checks, a question and the payment, and then goes straight on to seating,
 * which refreshes the list and the pilot screens.
 */
namespace Torvane;

/// <summary>All squads: who belongs to them, what they bring along, and what it costs to let them fly together.</summary>
public partial class UIPilotSquad : SingletonPopup<UIPilotSquad>
{
    const float RowWidth = 616, RowHeight = 172;

    public List<UIPilotSquadItem> listSquad = [];

    public static void Show()
    {
        Instance.SetInfo();
        Instance.Open();
    }

    public void ClickClose() => Hide();

    public void ClickHelp() => UIPilotSquadInfo.Show();

    public void SetInfo()
    {
        // Updates the rows in place. Their order was settled in Build, so a squad bought now keeps
        // its position in this list.
        foreach (var row in listSquad)
            row.SetInfo();
    }

    protected override Element Build()
    {
        var list = new ScrollView(644, 956, layout: new Column(14, 644) { Padding = new(0, 6, 0, 10) });
        // The player's own first, then those that he could have.
        foreach (var squad in SOPilotSquad.All.OrderByDescending(static squad => PilotManager.GetSquadUnlock(squad.idSquad))
            .ThenByDescending(static squad => squad.IsComplete))
        {
            var row = new UIPilotSquadItem(squad, RowWidth, RowHeight);
            listSquad.Add(row);
            list.Add(row);
        }
        return new PopupFrame(Text("title_squads"), 680, 1080, ClickClose)
        {
            list.Pin(0.5f, 1).At(0, -92), new IconButton("help", ClickHelp, 60).WithTip(Text("btn_info")).Pin(0, 1).At(24, -20),
        };
    }
}

/// <summary>A squad in the list: its three pilots, what they bring along, and the button that buys it or seats them.</summary>
public sealed class UIPilotSquadItem : Tile
{
    public PilotPicture[] imgPilot;
    public SmallButton btnUnlock, btnEquip;

    readonly SOPilotSquad squad;

    UIPilotSquadItem() { }

    public UIPilotSquadItem(SOPilotSquad squad, float width, float height) : base(width, height)
    {
        const float Face = 86;
        this.squad = squad;
        imgPilot = [new(Face, squad.pilot[0]), new(Face, squad.pilot[1]), new(Face, squad.pilot[2])];
        Add(new Label(squad.squadName, 27, Ink.Gold, width - 330, 36, Align.Left).Pin(0, 1).At(22, -16));
        Add(new Label(squad.squadSkill, 22, Ink.Ice, 286, 96, Align.Left, wrap: true).Pin(0, 0).At(22, 18));
        var faces = new Row(6);
        for (var i = 0; i < imgPilot.Length; i++)
        {
            // A copy for each turn of the loop. The click runs later, when a captured i would
            // already be 3 and past the end of the array.
            var pilot = squad.pilot[i];
            faces.Add(new Button(Face, Face, () => UIPilotInfo.Show(pilot)) { imgPilot[i] });
        }
        Add(faces.Pin(1, 1).At(-14, -12));
        // Shares its place with btnEquip below; SetInfo decides which of the two is seen.
        Add(new SmallButton($"{squad.costSquad}", ClickUnlock, 180, icon: "crystal", height: 58).Pin(1, 0).At(-14, 10).Out(out btnUnlock));
        Add(new SmallButton("", ClickEquip, 180, height: 58).Pin(1, 0).At(-14, 10).Out(out btnEquip));
    }

    bool IsOwned => PilotManager.GetSquadUnlock(squad.idSquad) != 0;

    bool IsSeated => PilotManager.SeatedSquad() == squad;

    public void SetInfo()
    {
        for (var i = 0; i < imgPilot.Length; i++)
            imgPilot[i].Show(squad.pilot[i], PilotManager.GetPilotUnlock(squad.pilot[i]) == 1);
        // This condition and the next are exact opposites, so one button is always visible and
        // never both. The price appears only for a complete squad that is not owned yet.
        btnUnlock.Host.SetActive(!IsOwned && squad.IsComplete);
        btnEquip.Host.SetActive(IsOwned || !squad.IsComplete);
        btnEquip.Interactable = squad.IsComplete && !IsSeated;
        // An incomplete squad shows progress instead of an action: with two of its three pilots
        // unlocked the button reads "2 / 3", and it cannot be pressed.
        btnEquip.Text = !squad.IsComplete
            ? $"{squad.pilot.Count(static pilot => PilotManager.GetPilotUnlock(pilot) == 1)} / 3"
            : Text(IsSeated ? "title_inuse" : "title_equip");
    }

    /// <summary>Nobody pays for a squad that has no seats, as it would bring nothing.</summary>
    public void ClickUnlock()
    {
        // Both co-pilot seats must be open before any price is discussed; one closed seat is
        // enough to stop here.
        if (!PilotManager.IsOpen(PilotManager.CoPilot1) || !PilotManager.IsOpen(PilotManager.CoPilot2))
        {
            ToastManager.Show(Text("txt_squad_needs_seats"));
            return;
        }
        if (!GoldInapp.CheckCrystal(squad.costSquad))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(squad.costSquad);
            return;
        }
        DialogConfirm.Show(Text("txt_do_you_buy_item"), () =>
        {
            // Asked again because the answer comes later than the checks above. Ownership is
            // tested first, so a squad that is already owned is not charged twice, and a failed
            // payment unlocks nothing.
            if (IsOwned || !GoldInapp.TryPayCrystal(squad.costSquad, SpendCrystal.Pilot, null, TransactionSource.None))
                return;
            PilotManager.SetSquadUnlock(squad.idSquad, 1);
            ClickEquip();
        }, title: squad.squadName, picture: () => UIPilotForce.Price(squad.costSquad));
    }

    /// <summary>Seats its pilots, as far as there are seats; the second is its captain.</summary>
    public void ClickEquip()
    {
        // Counts through the seat numbers, so it relies on CoPilot1 being the lowest and Captain
        // the highest. Closed seats are skipped and their pilots keep whatever seat they had.
        for (var seat = PilotManager.CoPilot1; seat <= PilotManager.Captain; seat++)
            if (PilotManager.IsOpen(seat))
            {
                // The squad's order is not the order of the seats: the first co-pilot is entry 0,
                // the captain entry 1 and the second co-pilot entry 2.
                var pilot = squad.pilot[seat switch { PilotManager.CoPilot1 => 0, PilotManager.Captain => 1, _ => 2 }];
                // Empties the pilot's former seat first, or he would sit in two at once. Whoever
                // is displaced gets no seat in exchange, unlike in UIPilotForce.ClickEquip.
                if (PilotManager.SeatOf(pilot) is >= 0 and var before)
                    PilotManager.Seat(before, 0);
                PilotManager.Seat(seat, pilot);
            }
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        // Refreshes all rows, not just this one, as another squad may have stopped being in use.
        UIPilotSquad.Instance.SetInfo();
        UIPilotForce.RefreshScreens();
        // Still not seated as a whole after the loop, for instance because a seat is closed, so
        // the player is told what is missing.
        if (!IsSeated)
            ToastManager.Show(Text("txt_squad_needs_seats"));
    }
}
