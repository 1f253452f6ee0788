/*
 * Lays out the pilot screen and keeps it current. Build creates seats, cells and the details
 * panel; SetInfo refills them all from PilotManager for the chosen seat, pilotSelect, and the
 * chosen pilot, idPilot. Once a second StepEnergy lets energy recover, and then redraws everything
 * if it changed or just the time line if not. The widgets hold no state of their own that counts,
 * so a change to seats, pilots or squads must be followed by SetInfo.
 */
namespace Torvane;

public partial class UIPilotForce
{
    const float Space = 12;
    /// <summary>
    /// Seven columns of two cells.
    /// </summary>
    const int InSight = 14;

    /// <summary>By kind: the co-pilots, then the captain.</summary>
    public PilotSeat[] seats;

    /// <summary>
    /// By pilot number less one, whatever order the cells have on the screen.
    /// </summary>
    public PilotCell[] listPilot;
    public Label txtOwned, txtSquadName, txtSquadSkill, txtName, txtTimeEnergy;
    public SourceRow sources;
    public PilotPicture imgPilot;
    public PilotSkillRow[] skills;
    public MainButton btnEquip;
    public SideButton btnLeave, btnRecharge;

    /// <summary>
    /// Cells whose contents are made only after the screen has begun.
    /// </summary>
    PilotCell[] later = [];
    PlacePage page;
    ScrollView listScroll;

    protected override Element Build()
    {
        // Positions must match CoPilot1, CoPilot2 and Captain, as the index is handed to
        // PilotManager as the seat.
        seats = [new(164, () => ClickTopPilot(0)), new(164, () => ClickTopPilot(1)), new(232, () => ClickTopPilot(PilotManager.Captain), isCaptain: true)];
        listPilot = [.. Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Select(pilot => new PilotCell(pilot, () => ClickSelectPilot(pilot)))];
        listScroll = new(720, 222, horizontal: true, layout: new Row(Space, 0, 222, Align.Left) { Padding = new(16, 0, 16, 0) });
        // One's own come first.
        PilotCell[] inOrder = [.. listPilot.OrderByDescending(static cell => cell.IsOwned)];
        // The first cells are made at once and the others wait for OnBegin. Taking this range
        // needs at least 14 pilots. The sort is stable, so owned and missing pilots each stay in
        // the order of their numbers.
        Array.ForEach(inOrder[..InSight], static cell => cell.Make());
        later = inOrder[InSight..];
        // Fills each column from top to bottom before going on to the next. Reading pair[1] needs
        // an even number of pilots.
        foreach (var pair in inOrder.Chunk(2))
            listScroll.Add(new Column(Space, PilotCell.Side, 222) { pair[0], pair[1] });
        // One row for each of the three skills in SOPilot; ShowPilot uses the row's index as the
        // skill's index.
        skills = [new(474), new(474), new(474)];
        return page = new PlacePage(Place.Hangar, TabName, Text("title_pilots"), UIPresets.Button())
        {
            new Rays(760, Ink.Cyan).At(0, 300),
            new Label("", 22, Ink.Dim, 120, 28, Align.Right).Pin(1, 0.5f).At(-20, 452).Out(out txtOwned),
            new IconButton("energy", UIPilotBuyEnergy.Show, 72).WithTip(Text("txt_pilot_energy")).At(-308, 428),
            seats[0].At(-234, 282), seats[1].At(234, 282), seats[2].At(0, 304),
            new Tile(676, 66, ClickSquad)
            {
                new Icon("link", 36, Ink.Gold).Pin(0, 0.5f).At(18, 0),
                new Label("", 23, Ink.Gold, 196, 44, Align.Left).Pin(0, 0.5f).At(64, 0).Out(out txtSquadName),
                new Label("", 21, Ink.Ice, 370, 52, Align.Right, wrap: true).Pin(1, 0.5f).At(-44, 0).Out(out txtSquadSkill),
                new Icon("next", 26, Ink.Cyan).Pin(1, 0.5f).At(-12, 0),
            }.At(0, 58),
            listScroll.At(0, -92),
            new Panel(676, 184)
            {
                new PilotPicture(148).At(-246, 12).Out(out imgPilot),
                new Label("", 21, width: 168, height: 28) { Outline = 3 }.At(-246, -72).Out(out txtName),
                skills[0].At(84, 60), skills[1].At(84, 13), skills[2].At(84, -34),
                new Label("", 18, Ink.Dim, 474, 24, Align.Left).At(84, -70).Out(out txtTimeEnergy),
            }.At(0, -300),
            Bench.Buttons(new MainButton("", ClickEquip, 384, 112).Out(out btnEquip),
                new SideButton(Text("btn_leave_seat"), ClickEquip, 384, 112).Out(out btnLeave),
                new SideButton("", ClickRecharge, 278, 112, "energy").Out(out btnRecharge)).At(0, -456),
            new SourceRow(676, 100).At(0, -456).Out(out sources),
        };
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        Every(1, 1, StepEnergy);
        // Takes up the cells that Build held back, so that opening the screen doesn't have to wait
        // for them.
        Run(PilotCell.MakeAll(later));
    }

    /// <summary>Shows all as it is now.</summary>
    public void SetInfo()
    {
        for (var seat = 0; seat < seats.Length; seat++)
            SetMySquad(seat);
        for (var pilot = 1; pilot <= listPilot.Length; pilot++)
        {
            listPilot[pilot - 1].Refresh();
            listPilot[pilot - 1].Chosen = pilot == idPilot;
        }
        txtOwned.Text = $"{PilotManager.GetTotalPilotOwned()} / {SyncDataUtil.MAX_PILOT}";
        CheckActiveSquad();
        ShowPilot();
        // page is set only when Build returns, hence the check for null.
        page?.foot.ShowSigns();
    }

    public void SetMySquad(int seat)
    {
        seats[seat].Show(PilotManager.InSeat(seat), PilotManager.IsOpen(seat));
        seats[seat].Chosen = seat == pilotSelect;
    }

    /// <summary>Tells which squad sits together, or that it could be one.</summary>
    public void CheckActiveSquad()
    {
        // SeatedSquad ignores whether the squad was bought, which leaves three cases: no squad
        // gives a hint to find one, an unbought squad shows its name with an invitation, and a
        // bought one shows its skill in green.
        var squad = PilotManager.SeatedSquad();
        var isBought = squad != null && PilotManager.GetSquadUnlock(squad.idSquad) != 0;
        txtSquadName.Text = squad?.squadName ?? Text("txt_no_squad");
        txtSquadSkill.Text = isBought ? squad.squadSkill : Text(squad == null ? "txt_find_squad" : "txt_join_squad");
        txtSquadSkill.Tint = isBought ? Ink.Green : Ink.Ice;
    }

    void ShowPilot()
    {
        var isOwned = PilotManager.GetPilotUnlock(idPilot) == 1;
        imgPilot.Show(idPilot, isOwned);
        txtName.Text = SOPilot.NameOf(idPilot);
        // A missing pilot is shown too; with no experience he counts as level 1.
        for (var i = 0; i < skills.Length; i++)
            skills[i].Show(idPilot, i, PilotManager.GetPilotLevel(idPilot));
        // Only the chosen seat counts. A pilot who sits elsewhere still gets the equip button, and
        // for each pilot just one of equip, leave and sources is visible.
        var isSeated = PilotManager.SeatOf(idPilot) == pilotSelect;
        btnEquip.Host.SetActive(isOwned && !isSeated);
        btnLeave.Host.SetActive(isOwned && isSeated);
        btnRecharge.Host.SetActive(isOwned);
        sources.Host.SetActive(!isOwned);
        if (!isOwned)
            sources.Show(RewardFamily.Pilot, 0, idPilot, "txt_pilot_prize");
        btnEquip.Text = Text(pilotSelect == PilotManager.Captain ? "btn_make_captain" : "btn_make_copilot");
        btnRecharge.Text = Text(static () => $"{Text("btn_recharge")} x{PilotManager.GetItemRecharge()}");
        ShowTime();
    }

    void StepEnergy()
    {
        // The sum over all pilots tells whether anyone's energy changed, which saves a full redraw
        // in most seconds. From VIP 15 every pilot reads as full, so the sum stays the same.
        var before = Energies();
        Recover();
        if (Energies() != before)
            SetInfo();
        else
            ShowTime();

        static int Energies() => Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Sum(PilotManager.GetPilotEnergy);
    }

    void ShowTime()
    {
        // Means anything short of full energy here, unlike PilotManager.IsTired, which starts
        // below 5.
        var isTired = PilotManager.GetPilotUnlock(idPilot) == 1 && PilotManager.GetPilotEnergy(idPilot) < SyncDataUtil.MAX_PILOT_ENERGY;
        btnRecharge.IsClosed = !isTired;
        var (level, buff) = (PilotManager.GetPilotLevel(idPilot), PilotManager.GetPerBuffCaptain());
        // The table is indexed from 0, so the entry at the current level is the cost of the next:
        // 45 points are level 2 with 15/40. At level 20 there is no such entry, so this case must
        // come first.
        var learned = level >= PilotManager.MostLevel
            ? Text("title_max")
            : $"{PilotManager.GetPilotEXPProgress(idPilot)}/{PilotManager.pilotExpRequire[level]}";
        // Empty for a pilot not owned. The countdown appears only below full energy, and the bonus
        // only for the seated captain: co-pilots of levels 4 and 7 give 11.
        txtTimeEnergy.Text = PilotManager.GetPilotUnlock(idPilot) != 1 ? ""
            : Text(() => $"{Text("txt_lv_x", level)} · {learned}"
            + (isTired ? $" · +1: {(PilotManager.NextPoint(idPilot) - ItemManager.Now).ToStringDDHHMMSS()}" : "")
                + (buff > 0 && PilotManager.SeatOf(idPilot) == PilotManager.Captain ? $" · {Text("txt_captain_buff", buff)}" : ""));
    }
}
