/*
 * Lets the player choose boosters and a ship, then starts the world boss fight. Show restores the
 * last choices and opens the popup; Play checks energy and gold and hands Begin to Hide, and Begin
 * pays, records the choices and loads the battle. The chosen ship is kept in
 * ItemManager.startShip, which other code can reach too, so closing without a fight resets it.
 */
namespace Torvane;

/// <summary>Prepares a fight against the world boss: two boosters, and a ship for this battle. All is paid for when the battle begins.</summary>
public sealed class UiCustomWorldBoss : SingletonPopup<UiCustomWorldBoss>
{
    const float Width = 580, CellSize = 150;

    /// <summary>Those of <see cref="Booster.All"/> that come along: the power-up and Super Power.</summary>
    static readonly int[] boosters = [0, 1];

    /// <summary>The player has a turn; else he pays gold for one.</summary>
    public bool value;

    public BoosterPicker picker;
    public Tile btnSpaceship;
    public Icon imgSpaceship;
    public Label txtSpaceship;
    public MainButton btnPlay;
    public PriceTag txtEnergy;

    /// <summary>
    /// Read anew at each use, so the tag, the check and the payment follow the present cost.
    /// </summary>
    static int Energy => ItemManager.costEnergyCampaign;

    public static void Show(bool value)
    {
        var ui = Instance;
        ui.value = value;
        ui.picker.Restore();
        foreach (var cell in ui.picker.cells)
            cell.IsOpen = cell.booster.IsOpen;
        var ship = WKEncryptedData.GetInt("RecordItemStartShip");
        // The stored index is one less than the ship's number, and 0 means no chosen ship: a
        // stored 3 asks whether ship 4 is ready. If it is not, the choice falls back to 0.
        ItemManager.startShip = ship > 0 && UIChooseSpaceship.IsReady(ship + 1) ? ship : 0;
        ChangeImageSpaceship(ItemManager.startShip, ItemManager.startShip > 0);
        ui.picker.Refresh();
        ui.txtEnergy.Set(Energy);
        // Energy equal to the cost is enough and stays white.
        ui.txtEnergy.amount.Tint = ItemManager.GetPVPEnergy() < Energy ? Ink.Danger : Color.White;
        ui.Open();
    }

    /// <summary>Shows the ship that was chosen for this battle, or the player's own.</summary>
    public static void ChangeImageSpaceship(int index, bool isChoose)
    {
        // Callers from elsewhere may come when there is no popup; then there is no picture to
        // change.
        if (!hasInstance)
            return;
        // Index 3 when chosen gives ship 4 in skin 0. When not chosen, the index is ignored and
        // ship 1 appears in its active skin.
        var ship = (isChoose ? index : 0) + 1;
        Instance.imgSpaceship.Picture = IconConfig.GetShipSkinSprite(ship, isChoose ? 0 : WKEncryptedData.GetInt("SkinActive" + ship));
        Instance.txtSpaceship.Text = Text($"txt_ship{ship}_skin0");
        Instance.btnSpaceship.Chosen = isChoose;
    }

    public void Play()
    {
        ItemManager.BlockRecieptNot();
        if (!IsShowed)
            return;
        // Nothing is paid here. Energy comes first, so a player short of both is asked for energy;
        // gold matters just when he has no turn.
        if (!EnergyTimeManager.CheckEnoughEnergy(Energy))
            PopupBonusEnergy.Show(Energy);
        else if (!value && !GoldInapp.CheckGold(BossTurns.Price))
            UIDialogBuyItem.CallShowGoldEnough(BossTurns.Price);
        else
            Hide(Begin);
    }

    public void ClickClose()
    {
        // The recorded ship is left alone, so the next Show can offer it again.
        ItemManager.startShip = 0;
        base.Hide();
    }

    /// <summary>
    /// Closing by way of Hide has to drop the ship as well. ClickClose calls base.Hide, because a
    /// plain Hide would come back here without end.
    /// </summary>
    public override void Hide() => ClickClose();

    protected override Element Build()
    {
        // Made ahead of the frame, because the price tag is added to its row.
        var start = new MainButton(Text("btn_start"), Play, 440, 108).Out(out btnPlay);
        start.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", 0, 30).Out(out txtEnergy) });
        return new PopupFrame(WorldBosses.Name, 640, 760, ClickClose)
        {
            Portrait.OfBoss(WorldBosses.Slot, 420, 250).At(0, 190),
            new SectionHeader(Text("title_boosters"), Width).At(0, 20),
            new Row(18)
            {
                new BoosterPicker(CellSize, boosters.Length, boosters, isPlain: true).Out(out picker),
                new Tile(230, CellSize, () => UIChooseSpaceship.Show(UIChooseSpaceship.ForWorldBoss))
                {
                    new Icon("ship", 118).At(0, 14).Out(out imgSpaceship),
                    new Image("ui/round", 38, 38) { new Icon("refresh", 24).At(0, 1) }.Pin(1, 1).At(9, 9),
                    new Label("", 20, width: 214, height: 28) { Outline = 2 }.Pin(0.5f, 0).At(0, 8).Out(out txtSpaceship),
                }.Out(out btnSpaceship),
            }.At(0, -92),
            start.At(0, -280),
        };
    }

    void Begin()
    {
        // The turn is settled first: if buying fails, neither energy nor boosters are touched and
        // no battle loads.
        if (value)
            BossTurns.Take();
        else if (!BossTurns.TryBuy())
            return;
        picker.Record();
        // Show reads this the next time.
        WKEncryptedData.SetInt("RecordItemStartShip", ItemManager.startShip);
        (ItemManager.life, ItemManager.activeBoom, ItemManager.activeInvi, ItemManager.maxTimeFuel) = (false, false, false, 0);
        BattleFare.Note(Energy, UIChooseSpaceship.TakePass(), picker.Take());
        // The cost is passed as a negative change, not as the new amount.
        ItemManager.SetPVPEnergy(-Energy);
        WaitScene.LoadScene(BattleMode.Of(GamePlayMode.BossWorld).Loading);
    }
}
