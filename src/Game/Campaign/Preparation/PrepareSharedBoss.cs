namespace Torvane;

/// <summary>Prepares a fight against a boss that many wear down: two boosters, and a ship for this battle. All is paid for when the battle begins.</summary>
public abstract class PrepareSharedBoss<T> : SingletonPopup<T>, IFollowsPlayer where T : PrepareSharedBoss<T>, new()
{
    const float Width = 580, CellSize = 150;

    /// <summary>Those of <see cref="Booster.All"/> that come along: the power-up and Super Power.</summary>
    static readonly int[] boosters = [0, 1];

    public BoosterPicker picker;
    public Tile btnSpaceship;
    public Icon imgSpaceship;
    public Label txtSpaceship;
    public MainButton btnPlay;
    public PriceTag txtEnergy, txtTurn;

    static int Energy => ItemManager.costEnergyCampaign;

    protected abstract string Boss { get; }

    protected abstract string Slot { get; }

    protected abstract GamePlayMode Mode { get; }

    /// <summary>What the player should know before he starts.</summary>
    protected virtual string About => "";

    /// <summary>What the flight costs besides its energy, now.</summary>
    protected abstract (string Currency, int Amount) Turn { get; }

    /// <summary>By what the choice of ships knows this popup.</summary>
    protected abstract int Caller { get; }

    /// <summary>Offers what the player lacks for a flight; false where he has all of it.</summary>
    protected abstract bool LacksFare();

    /// <summary>Pays for the flight.</summary>
    protected abstract bool TryPay();

    /// <summary>Shows the ship that was chosen for this battle, or the player's own.</summary>
    public static void ChangeImageSpaceship(int index, bool isChoose)
    {
        if (!hasInstance)
            return;
        var ship = (isChoose ? index : 0) + 1;
        Instance.imgSpaceship.Picture = IconConfig.GetShipSkinSprite(ship, isChoose ? 0 : ItemManager.GetSkinActive(ship));
        Instance.txtSpaceship.Text = Text($"txt_ship{ship}_skin0");
        Instance.btnSpaceship.Chosen = isChoose;
    }

    public void Play()
    {
        ItemManager.BlockRecieptNot();
        if (!IsShowed)
            return;
        if (!EnergyTimeManager.CheckEnoughEnergy(Energy))
            PopupBonusEnergy.Show(Energy);
        else if (!LacksFare())
            Hide(Begin);
    }

    public void ClickClose()
    {
        Sortie.Renew();
        base.Hide();
    }

    public override void Hide() => ClickClose();

    /// <summary>Crystals may have come from the shop.</summary>
    void IFollowsPlayer.Refresh()
    {
        picker.Refresh();
        ShowTurn();
    }

    /// <summary>Chooses what the last battle began with.</summary>
    protected void Prepare()
    {
        Sortie.Renew();
        picker.Restore();
        UIChooseSpaceship.Restore();
        ChangeImageSpaceship(ItemManager.startShip, ItemManager.startShip > 0);
        picker.Refresh();
        txtEnergy.Set("energy", Energy);
        ShowTurn();
        Every(1, 1, ShowTurn);
        Open();
    }

    protected override Element Build()
    {
        var start = new MainButton(Text("btn_start"), Play, 440, 108).Out(out btnPlay);
        start.row.Add(new Image("ui/well", 190, 58) { new PriceTag("gold", 0, 30).Out(out txtTurn) });
        start.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", 0, 30).Out(out txtEnergy) });
        return new PopupFrame(Boss, 640, 760, ClickClose)
        {
            Portrait.OfBoss(Slot, 420, 250).At(0, 190),
            new SectionHeader(Text("title_boosters"), Width).At(0, 20),
            new Row(18)
            {
                new BoosterPicker(CellSize, boosters.Length, boosters, isPlain: true).Out(out picker),
                new Tile(230, CellSize, () => UIChooseSpaceship.Show(Caller))
                {
                    new Icon("ship", 118).At(0, 14).Out(out imgSpaceship),
                    new Image("ui/round", 38, 38) { new Icon("refresh", 24).At(0, 1) }.Pin(1, 1).At(9, 9),
                    new Label("", 20, width: 214, height: 28) { Outline = 2 }.Pin(0.5f, 0).At(0, 8).Out(out txtSpaceship),
                }.Out(out btnSpaceship),
            }.At(0, -92),
            new Label(About, 25, Ink.Ice, Width, 34).At(0, -198),
            start.At(0, -280),
        };
    }

    void ShowTurn()
    {
        txtTurn.Transform.Parent.Host.SetActive(Turn.Amount > 0);
        txtTurn.Set(Turn.Currency, Turn.Amount);
    }

    void Begin()
    {
        if (!TryPay())
            return;
        picker.Record();
        UIChooseSpaceship.Record();
        BattleFare.Pay(Energy, UIChooseSpaceship.TakePass(), picker.Take());
        WaitScene.LoadScene(BattleMode.Of(Mode).Loading);
    }
}
