namespace Torvane;

/// <summary>Prepares a fight against the world boss: two boosters, and a ship for this battle. All is paid for when the battle begins.</summary>
public sealed class UiCustomWorldBoss : SingletonPopup<UiCustomWorldBoss>
{
    const float Width = 580, CellSize = 150;

    /// <summary>The buttons of the preparation of a level that are here, too.</summary>
    const int Bullet = 0, Super = 1;

    /// <summary>The player has a turn; else he pays gold for one.</summary>
    public bool value;

    public BoosterCell[] cells;
    public Tile btnSpaceship;
    public Icon imgSpaceship;
    public Label txtSpaceship;
    public MainButton btnPlay;
    public PriceTag txtEnergy;

    static int Energy => ItemManager.costEnergyCampaign;

    public static void Show(bool value)
    {
        var ui = Instance;
        ui.value = value;
        foreach (var cell in ui.cells)
        {
            cell.booster.Restore();
            cell.IsOpen = cell.booster.IsOpen;
        }
        var ship = WKEncryptedData.GetInt("RecordItemStartShip");
        ItemManager.startShip = ship > 0 && UIChooseSpaceship.IsReady(ship + 1) ? ship : 0;
        ChangeImageSpaceship(ItemManager.startShip, ItemManager.startShip > 0);
        ui.Refresh();
        ui.Open();
    }

    /// <summary>Shows the ship that was chosen for this battle, or the player's own.</summary>
    public static void ChangeImageSpaceship(int index, bool isChoose)
    {
        if (!hasInstance)
            return;
        var ship = (isChoose ? index : 0) + 1;
        Instance.imgSpaceship.Picture = IconConfig.GetShipSkinSprite(ship, isChoose ? 0 : WKEncryptedData.GetInt("SkinActive" + ship));
        Instance.txtSpaceship.Text = Text($"txt_ship{ship}_skin0");
        Instance.btnSpaceship.Chosen = isChoose;
    }

    /// <summary>Chooses a booster, or takes it off again.</summary>
    public void ClickBooster(int button)
    {
        var booster = cells[button].booster;
        if (booster.IsChosen)
            booster.Kind = Booster.None;
        else if (!booster.TryChoose(0))
            UICustomItem.Offer(this, button, booster, 0, Refresh);
        Refresh();
    }

    public void Play()
    {
        ItemManager.BlockRecieptNot();
        if (!IsShowed)
            return;
        if (!EnergyTimeManager.CheckEnoughEnergy(Energy))
            PopupBonusEnergy.Show(Energy);
        else if (!value && !GoldInapp.CheckGold(BossTurns.Price))
            UIDialogBuyItem.CallShowGoldEnough(BossTurns.Price);
        else
            Hide(Begin);
    }

    public void ClickClose()
    {
        ItemManager.startShip = 0;
        base.Hide();
    }

    public override void Hide() => ClickClose();

    protected override Element Build()
    {
        var all = Booster.All();
        cells = [new(all[Bullet], CellSize, () => ClickBooster(Bullet)), new(all[Super], CellSize, () => ClickBooster(Super))];
        var start = new MainButton(Text("btn_start"), Play, 440, 108).Out(out btnPlay);
        start.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", 0, 30).Out(out txtEnergy) });
        return new PopupFrame(WorldBosses.Name, 640, 760, ClickClose)
        {
            Portrait.OfBoss(WorldBosses.Slot, 420, 250).At(0, 190),
            new SectionHeader(Text("title_boosters"), Width).At(0, 20),
            new Row(18)
            {
                cells[Bullet], cells[Super],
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

    void Refresh()
    {
        foreach (var cell in cells)
            cell.Refresh();
        txtEnergy.Set(Energy);
        txtEnergy.amount.Tint = ItemManager.GetPVPEnergy() < Energy ? Ink.Danger : Color.White;
    }

    void Begin()
    {
        if (value)
            BossTurns.Take();
        else if (!BossTurns.TryBuy())
            return;
        var units = new int[Booster.All().Length];
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i].booster.Record();
            units[i] = cells[i].booster.Take();
        }
        WKEncryptedData.SetInt("RecordItemStartShip", ItemManager.startShip);
        (ItemManager.life, ItemManager.activeBoom, ItemManager.activeInvi, ItemManager.maxTimeFuel) = (false, false, false, 0);
        BattleFare.Note(Energy, UIChooseSpaceship.TakePass(), units);
        ItemManager.SetPVPEnergy(-Energy);
        WaitScene.LoadScene(BattleMode.Of(GamePlayMode.BossWorld).Loading);
    }
}
