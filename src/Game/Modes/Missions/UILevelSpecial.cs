/*
 * Prepares one ship mission in either of two modes, with the plain ship or with a skin, and shows
 * what it needs and what it pays. Show sets the mission and picks the mode, and ShowMode redraws
 * everything that depends on either. ClickStart then begins the battle through Missions, or leads
 * to what the player lacks. RewardOf serves both this popup and the result after the battle, so
 * the prize shown and the prize paid come from the same tables.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Prepares the mission of a ship, with the ship itself or with a skin of it, and the boosters that come along.</summary>
public sealed class UILevelSpecial : SingletonPopup<UILevelSpecial>
{
    const float Inner = 580;

    /// <summary>
    /// One entry for each mission in order, read at number - 1. This table and the three after it
    /// must each keep as many entries as there are missions, or RewardOf runs past the end.
    /// </summary>
    static readonly PackItem[] first =
        [new(GOLD, 2000), new(GOLD, 3000), new(GOLD, 4000), new(NORMAL_CHEST, 1), new(CRYSTAL, 1), new(NORMAL_CHEST, 2), new(CRYSTAL, 2), new(EPIC_CHEST, 1), new(CRYSTAL, 3), new(EPIC_CHEST, 2)];

    static readonly PackItem[] firstWithSkin =
        [new(GOLD, 3000), new(GOLD, 4000), new(NORMAL_CHEST, 1), new(CRYSTAL, 1), new(NORMAL_CHEST, 2), new(CRYSTAL, 2), new(EPIC_CHEST, 1), new(CRYSTAL, 3), new(EPIC_CHEST, 2), new(EPIC_CHEST, 3)];

    /// <summary>
    /// Amounts of gold for every victory after the first. Mission 4 pays a normal chest at first
    /// and 330 gold later; with a skin it pays 1 crystal, then 490 gold.
    /// </summary>
    static readonly int[] later = [150, 210, 270, 330, 390, 450, 510, 540, 570, 600], laterWithSkin = [220, 310, 400, 490, 580, 670, 760, 810, 850, 900];

    public PopupFrame frame;
    public Element stage;
    public Label txtNeeds, txtAbout;
    public ItemCell iconItem;
    public Icon won, padlock;
    public SideButton btnShip, btnSkin;
    public MainButton btnStart;
    public BoosterPicker boosters;

    int currentLevel;
    bool isSkinMode;

    /// <summary>What the next victory pays.</summary>
    public static PackItem RewardOf(int number, bool isSkin) => (isSkin ? ItemManager.GetPassSkinSpecial(number) : ItemManager.GetPassLevelSpecial(number)) == 0
        ? (isSkin ? firstWithSkin : first)[number - 1] : new(GOLD, (isSkin ? laterWithSkin : later)[number - 1]);

    bool HasAll => isSkinMode ? Missions.SkinOf(currentLevel) > 0 : ItemManager.OwnsShip(currentLevel);

    /// <param name="isSkin">With the ship itself, or with a skin; else it is what comes next.</param>
    public static void Show(int level, bool? isSkin = null)
    {
        var ui = Instance;
        // Must be set before ShowMode, which reads it for the picture, the texts and the prize.
        ui.currentLevel = level;
        ui.boosters.Restore();
        ui.boosters.Refresh();
        // Without a given mode, the ship's own mission comes up until it is won, and the one with
        // a skin from then on.
        ui.ShowMode(isSkin ?? ItemManager.GetPassLevelSpecial(level) != 0);
        ui.Open();
    }

    public void ClickStart()
    {
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
        else if (!HasAll)
        {
            // In skin mode either the ship or only its skin may be missing. The ship is asked for
            // first; if it is owned, the text already on the popup names the need, and skin 1 is
            // what the hangar shows.
            var hasShip = ItemManager.OwnsShip(currentLevel);
            Missions.AskForShip(this, hasShip ? txtNeeds.Text : Text("txt_require_unlock", $"<color=yellow>{ShipName(currentLevel)}</color>"),
                currentLevel, hasShip ? 1 : 0);
        }
        else if (IsShowed)
        {
            // Copied before the popup closes, so the battle gets the mission and skin that were
            // chosen at the press.
            var (level, skin) = (currentLevel, isSkinMode ? Missions.SkinOf(currentLevel) : 0);
            boosters.Record();
            Hide(() => Missions.Begin(level, isDrone: false, skin, boosters));
        }
    }

    /// <summary>From a battle it leads to where the player began it.</summary>
    public override void Hide()
    {
        // While the list of booster kinds is open, a press closes only that and the popup stays.
        if (boosters.CloseKinds())
            return;
        if (UIGameplay.instance == null)
            base.Hide();
        else
            Hide(static () => WaitScene.LoadScene(WayBack.Here));
    }

    protected override Element Build() => new PopupFrame(" ", 640, 1030, Hide)
    {
        new Row(14) { new SideButton(Text("btn_ship_mission"), () => ShowMode(false), 283, 72).Out(out btnShip), new SideButton(Text("btn_skin_mission"), () => ShowMode(true), 283, 72).Out(out btnSkin) }.At(0, 407),
        new Well(Inner, 270)
        {
            new Rays(300, Ink.Cyan).At(-130, 0),
            new Sheet("Ship").Sized(240, 240).At(-130, 10).Out(out stage),
            new Icon("lock", 84, Ink.Ice).At(-130, 0).Hidden().Out(out padlock),
            new ItemCell("gift", "", size: 136).At(150, 36).Out(out iconItem),
            new Icon("star", 52).At(226, 96).Out(out won),
            new Label("", 23, Ink.Ice, 270, 62, wrap: true).At(150, -82).Out(out txtNeeds),
        }.At(0, 223),
        new Label("", 25, Ink.Ice, Inner - 20, 64, wrap: true).At(0, 48).Out(out txtAbout),
        new SectionHeader(Text("title_boosters"), Inner).At(0, -19),
        new BoosterPicker(126, 3).At(0, -187).Out(out boosters),
        Start().At(0, -415).Out(out btnStart),
    }.Out(out frame);

    void ShowMode(bool isSkin)
    {
        // Comes first because HasAll, used further down, asks for the ship or for a skin depending
        // on it.
        isSkinMode = isSkin;
        frame.title.Text = Text("txt_mission", (isSkin ? "SS" : "S") + currentLevel);
        btnShip.face.Look = isSkin ? dim : null;
        btnSkin.face.Look = isSkin ? null : dim;
        // The stage is reused for both modes, so the last picture has to go before the next is
        // added, or the two would lie over each other.
        foreach (var child in stage.Transform.GetChildren())
            child.Host.DestroyNow();
        // With no skin owned SkinOf gives 0, which would show the plain ship; the lower bound
        // shows skin 1 instead, as a sight of what is missing.
        stage.Add(new ShipPicture(currentLevel, isSkin ? Math.Max(1, Missions.SkinOf(currentLevel)) : 0, 186).At(0, 14));
        padlock.Host.SetActive(!HasAll);
        // ClickStart has its own branch for a player who lacks the ship or skin, and offers the
        // way to the hangar.
        btnStart.IsClosed = !HasAll;
        txtNeeds.Text = Text(isSkin ? "txt_mission_skin" : "txt_mission_ship", ShipName(currentLevel));
        txtNeeds.Tint = HasAll ? Ink.Ice : Ink.Danger;
        txtAbout.Text = Text($"txt_ship{currentLevel}_about");
        var reward = RewardOf(currentLevel, isSkin);
        var look = RewardLook.Of(reward.Kind);
        (iconItem.icon.Picture, iconItem.Tier) = (look.Icon, look.Tier);
        iconItem.amount.Text = reward.Kind == GOLD ? Grouped(reward.Amount) : $"x{reward.Amount}";
        won.Set((isSkin ? ItemManager.GetPassSkinSpecial(currentLevel) : ItemManager.GetPassLevelSpecial(currentLevel)) != 0 ? "star" : "star-empty");
    }

    static readonly Look dim = new() { Grey = 0.7f };

    MainButton Start()
    {
        var start = new MainButton(Text("btn_start"), ClickStart, 440, 108);
        start.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", ItemManager.costEnergyCampaign, 30) });
        return start;
    }
}
