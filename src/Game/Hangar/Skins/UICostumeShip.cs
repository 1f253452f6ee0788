namespace Torvane;

/// <summary>The costumes of a ship, on the same page as its skins. They go over whichever skin it wears.</summary>
public partial class UICostumeShip : SingletonPopup<UICostumeShip>, IFollowsPlayer
{
    const int FirstVip = 15;

    public int currentShip;

    /// <summary>The costume on view.</summary>
    public int costumeShow;

    public ShipStage stage;
    public MainButton btnWear;
    public SideCard btnColours;
    public Label txtShip, txtDesc;
    public SourceRow sources;

    /// <summary>By their numbers.</summary>
    public Dictionary<int, SkinCell> costumeObj = [];

    /// <summary>Takes the colours from those that the player does not own.</summary>
    public Dictionary<int, LVGrayscaleUI> grayCostume = [];

    Bench bench;
    ScrollView strip;

    internal override Action Again
    {
        get
        {
            var (ship, costume) = (currentShip, costumeShow);
            return () =>
            {
                IconPickUpgrade.instance?.HandClickSpaceship(ship);
                Show(ship, costume);
            };
        }
    }

    /// <summary>The costume in use, or 0.</summary>
    public int costumeUsing => ItemManager.GetShipCostumeUsing(currentShip);

    int GetSkinCurrent => ItemManager.GetSpaceshipSkinIndex(currentShip);

    /// <param name="first">The costume to look at; 0 for the one in use.</param>
    /// <param name="at">Where the strip of looks stands already, so that nothing jumps.</param>
    public static void Show(int ship, int first = 0, Vector2 at = default)
    {
        var ui = Instance;
        ui.currentShip = ship;
        var shown = Revealed(ship);
        foreach (var costume in shown)
        {
            var cell = ui.costumeObj[costume] = new(ship, ui.GetSkinCurrent, () => ui.Look(costume), costume);
            cell.thing.Host.Add(ui.grayCostume[costume] = new());
        }
        ui.bench.Add(Strip(SkinController.Shown(ship).Select(ui.Skin), ui.costumeObj.Values).Out(out ui.strip));
        ui.strip.Offset = at;
        ui.Look(first != 0 ? first : ui.costumeUsing != 0 ? ui.costumeUsing : shown[0]);
        ui.Open();
    }

    /// <summary>The skins of a ship, and beyond a thin line its costumes.</summary>
    internal static ScrollView Strip(IEnumerable<Element> skins, IEnumerable<Element> costumes) =>
        costumes.Any() ? Bench.Strip([.. skins, new Image(Picture.White, 3, 84, Ink.Cyan.Fade(0.5f)), .. costumes]) : Bench.Strip(skins);

    /// <summary>True where there is something to open.</summary>
    public static bool HasAny(int ship) => Revealed(ship).Length > 0;

    internal static int[] Revealed(int ship) =>
        [.. CostumeLook.OfShip(ship).Select(static look => (int)look.Costume).Where(costume => IsRevealed(ship, costume))];

    /// <summary>Wears the costume, or takes it off.</summary>
    public void ClickSelect(int costumeNum)
    {
        if (costumeNum == (int)ShipCostume.VIP15 && WKDebugHotkey.instance == null && ItemManager.vip < FirstVip)
            ToastManager.Show(Text("msg_vip_required", FirstVip));
        else if (ItemManager.GetShipCostume(currentShip, costumeNum) != 1)
            ToastManager.Show(Text("msg_not_owned"));
        else
        {
            ItemManager.SetShipCostumeUsing(currentShip, costumeUsing == costumeNum ? 0 : costumeNum);
            stage.Transform.PunchScale(0.1f, 0.4f, 4).Unscaled();
            Refresh();
            IconPickUpgrade.instance?.ShowCostume();
        }
    }

    /// <summary>Any costume can be tried, over the skin that the ship wears. The hangar then opens on that skin.</summary>
    public void ClickTryCostume(int costumeNum)
    {
        var (ship, skin) = (currentShip, GetSkinCurrent);
        Hide(() => IconPickUpgrade.Try(ship, skin, costumeNum));
    }

    protected override Element Build()
    {
        bench = new("", stage = new(330))
        {
            Bench.Panel(
                new Label("", 28, Ink.Ice, Bench.PanelWidth - 80, 130, wrap: true).At(0, 26).Out(out txtDesc),
                new SourceRow(Bench.PanelWidth - 80, 64).At(0, -72).Out(out sources)),
            Bench.Buttons(
                new MainButton(Text("btn_wear"), () => ClickSelect(costumeShow), 384, 118).Out(out btnWear),
                new SideButton(Text("btn_try"), () => ClickTryCostume(costumeShow), 278, 118, "play")),
        };
        bench.right.Add(new SideCard("paint", Text("title_colours"), () => UICustomizer.Show(currentShip)).Out(out btnColours));
        bench.under.Add(new Label("", 24, Ink.Ice, 480, 34).Out(out txtShip));
        return new PlacePage(Place.Hangar, HangarTabs.Ships) { bench };
    }

    /// <summary>Leads back to the page of the skins.</summary>
    SkinCell Skin(int skin)
    {
        var cell = new SkinCell(currentShip, skin, () => Hide(() => IconPickUpgrade.instance?.ShowSkin(skin)));
        cell.Refresh(SkinController.Owns(currentShip, skin), skin == ItemManager.GetSkinActive(currentShip));
        return cell;
    }

    void Look(int costume)
    {
        costumeShow = costume;
        stage.Show(currentShip, GetSkinCurrent, costume: costume);
        Refresh();
    }

    public void Refresh()
    {
        var isOwned = ItemManager.GetShipCostume(currentShip, costumeShow) == 1;
        bench.head.title.Text = Text("txt_costume_" + costumeShow);
        btnColours.Host.SetActive(isOwned && costumeShow == (int)ShipCostume.VIP15);
        txtShip.Text = ShipName(currentShip, GetSkinCurrent);
        txtDesc.Text = About(costumeShow) + (!isOwned && costumeShow == (int)ShipCostume.VIP15 ? "\n" + Text("msg_vip_required", FirstVip) : "");
        sources.Host.SetActive(!isOwned);
        if (!isOwned)
            sources.Show(RewardFamily.Costume, currentShip, costumeShow, "txt_costume_prize");
        btnWear.Host.SetActive(isOwned);
        btnWear.Text = Text(costumeUsing == costumeShow ? "btn_take_off_costume" : "btn_wear");
        foreach (var (costume, cell) in costumeObj)
        {
            var isMine = ItemManager.GetShipCostume(currentShip, costume) == 1;
            cell.Refresh(isMine, costume == costumeUsing);
            grayCostume[costume].SetValue(isMine ? 0 : 1);
            cell.Chosen = costume == costumeShow;
        }
        strip.GlideTo(costumeObj[costumeShow].Rect);
    }

    static string About(int costume)
    {
        var look = CostumeLook.All[costume - 1];
        return Text(look.About, costume switch
        {
            (int)ShipCostume.CELESTIAL => PvpConfig.instance.cbSuppDur2,
            (int)ShipCostume.VOIDSHADOW => PvpConfig.instance.corruptSuperCd,
            _ => "",
        }) + look.Bonus(Text(UIWingsEquip.nameWings[Math.Max(0, look.WithWing.Wing - 1)]));
    }

    /// <summary>A costume that is announced, and those after it, stay a secret until they are there. What the player has he always finds.</summary>
    static bool IsRevealed(int ship, int costume)
    {
        var next = (int)EventConfig.instance.nextShipCostume;
        return next == 1 || costume < next || EventConfig.CanRevealNext || ItemManager.GetShipCostume(ship, costume) == 1;
    }
}
