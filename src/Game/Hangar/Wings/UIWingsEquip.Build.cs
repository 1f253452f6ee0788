/*
 * Builds the hangar page for wings and redraws it from the player's data. Build leaves the sheet
 * hidden and keeps the parts that change in fields, so it has to run before the other methods,
 * which use those fields unchecked. Show opens the page, and ClickWings sets curWingId and calls
 * UpdateUI; a change of ship or of equipment ends there too. UpdateUI fills in the texts, stars
 * and stage, has UpdateWingsButton set the buttons, then marks the cells.
 */
namespace Torvane;

public partial class UIWingsEquip
{
    /// <summary>The whole page.</summary>
    public SceneObject wingsPanel;

    public WKCanvasSpaceship stage;
    public Label txtWingsName, txtWingsDescription;

    /// <summary>Each one lets the super power last longer.</summary>
    public StarRow stars;

    public MainButton equipBtn;
    public SideButton equipAllBtn;
    public SmallButton equipPvpBtn, equipPvpAllBtn;

    /// <summary>In place of the buttons, where the player does not have the wing.</summary>
    public SourceRow notOwnedBtn;

    Bench bench;
    ScrollView strip;
    SkinCell[] cells;
    Tween tween;
    Vector2 fullSize;

    /// <summary>
    /// Read again at each redraw, so a change shows in the duel buttons and marks at the next
    /// UpdateUI.
    /// </summary>
    internal static bool HasDuels => SocketManager.CanDuel;

    internal Sheet Build(IconPickUpgrade hangar)
    {
        const float Side = 104;
        // Only revealed wings get a cell, so cells can be shorter than nameWings. The click passes
        // the place from 0, the icon takes the number: cell 4 shows icon 5.
        cells = [.. Enumerable.Range(0, Revealed).Select(wing => new SkinCell(new Image(WingLook.Icon(wing + 1), Side * 0.9f, Side * 0.9f),
            () => ClickWings(wing)))];
        bench = new("", stage = new(190, wingSize: 1.3f), hangar.HandlerClickBack, hangar.HandlerClickNext, UIPresets.Button()) { Bench.Strip(cells).Out(out strip) };
        txtWingsName = bench.head.title;
        bench.under.Add(new StarRow(0, 3, 34).WithTip(Text("tip_wing_stars")).Out(out stars));
        bench.right.Add(new SideCard("play", Text("btn_try"), ClickTryNow));
        return new Sheet("Wings")
        {
            bench,
            Bench.Panel(
                new Label("", 27, Ink.Ice, Bench.PanelWidth - 80, 130, wrap: true).Out(out txtWingsDescription),
                new Row(14)
                {
                    new SmallButton(Text("txt_use_pvp"), ClickEquipPvP, 300, icon: "swords").Out(out equipPvpBtn),
                    new SmallButton(Text(static () => $"{Text("title_duels")} · {Text("btn_on_all_ships")}"), ClickEquipPvPAll, 300, icon: "swords")
                        .Out(out equipPvpAllBtn),
                }.At(0, -72)),
            Bench.Buttons(
                new MainButton(Text("title_equip"), ClickEquip, 384, 118).Out(out equipBtn),
                new SideButton(Text("btn_on_all_ships"), ClickEquipAll, 278, 118).Out(out equipAllBtn)),
            new SourceRow(Bench.PanelWidth, 100).At(0, Bench.ButtonsY).Out(out notOwnedBtn),
        }.Hidden().Out(out wingsPanel);
    }

    void IFollowsPlayer.Refresh()
    {
        // A closed page can skip this, because Show redraws it through ClickWings.
        if (wingsPanel.Active)
            UpdateUI();
    }

    /// <summary>Shows the wing on view as it is now, on the chosen ship.</summary>
    public void UpdateUI()
    {
        txtWingsName.Text = Capitals(Text(nameWings[curWingId]));
        // Null when no costume of this ship goes with the wing; the description below then gets
        // nothing added.
        var costume = CostumeLook.OfShip(Ship).FirstOrDefault(look => look.WithWing.Wing == curWingId + 1);
        txtWingsDescription.Text = Text(DetailOf(curWingId)) + costume?.Bonus(Text($"txt_costume_{(int)costume.Costume}"));
        // Moves the text up by 36 when the duel buttons stand below it, under the same condition
        // that shows them.
        txtWingsDescription.At(0, HasDuels && IsOwned ? 36 : 0);
        stars.Count = ItemManager.GetSuperWingStar(curWingId + 1);
        stage.Show(Ship, ItemManager.GetSpaceshipSkinIndex(Ship));
        stage.SetWing(curWingId + 1, true, 0);
        UpdateWingsButton();
        for (var wing = 0; wing < cells.Length; wing++)
        {
            // Ownership is asked by number, from 1, but the equipped wing comes back as a place,
            // from 0. Hence wing + 1 in one call and plain wing in the other.
            cells[wing].Refresh(ItemManager.GetSuperWing(wing + 1) == 1, ItemManager.GetSuperWingEquip(Ship) == wing);
            cells[wing].Chosen = wing == curWingId;
            cells[wing].PvPTxt.Host.SetActive(HasDuels && ItemManager.GetSuperWingEquipPvP(Ship) == wing);
        }
        // The wing on view may have no cell, for instance when the ship wears one that is not
        // revealed. With 20 cells, place 22 glides to cell 19.
        strip.GlideTo(cells[Math.Min(curWingId, cells.Length - 1)].Rect);
    }

    public void UpdateWingsButton()
    {
        // Both compare with the wing on view, so these must be read after curWingId is set.
        var (isOn, isOnPvP) = (CheckWingEquipped(), CheckWingEquippedPvP());
        equipBtn.Host.SetActive(IsOwned);
        equipAllBtn.Host.SetActive(IsOwned);
        notOwnedBtn.Host.SetActive(!IsOwned);
        // The row is filled only when it is seen; it takes the wing's number, not its place.
        if (!IsOwned)
            notOwnedBtn.Show(RewardFamily.SuperWing, 0, curWingId + 1, "txt_wing_prize");
        equipPvpBtn.Host.SetActive(IsOwned && HasDuels);
        equipPvpAllBtn.Host.SetActive(IsOwned && HasDuels);
        (equipBtn.Interactable, equipPvpBtn.Interactable) = (!isOn, !isOnPvP);
        (equipAllBtn.Interactable, equipPvpAllBtn.Interactable) = (!IsOnAll(ItemManager.GetSuperWingEquip), !IsOnAll(ItemManager.GetSuperWingEquipPvP));
        equipBtn.Text = Text(isOn ? "title_inuse" : "title_equip");
        equipPvpBtn.Text = Text(isOnPvP ? "txt_in_use_pvp" : "txt_use_pvp");
    }
}
