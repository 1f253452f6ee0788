/*
 * Shows one drone mission at a time and starts it. Show sets selectLevel and hands a difficulty to
 * ClickSelectMode, which settles currentMode and redraws tiles, pictures, lock and rewards from
 * these two fields. ClickStart reads the same fields and asks for energy, asks for what is
 * missing, or begins the mission. Show writes to elements that Build creates, so Build must have
 * run by the time Instance is returned.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Prepares the mission of a drone: its three difficulties open one after the other, and each asks for another look of the ship.</summary>
public sealed class UIPopupSpecialDrone : SingletonPopup<UIPopupSpecialDrone>
{
    const int GoldOfReplay = 500, OfNumber = 100, OfMode = 500;
    const float Inner = 580;

    /// <summary>
    /// Indexed by mission number less one, like ticketValue, so both need an entry for each
    /// mission.
    /// </summary>
    static readonly PackItem[] ofCrazy =
    [
        new(CRYSTAL, 1), new(CRYSTAL, 2), new(NORMAL_CHEST, 1), new(CRYSTAL, 3), new(CRYSTAL, 4),
        new(NORMAL_CHEST, 2), new(EPIC_CHEST, 1), new(EPIC_CHEST, 2), new(EPIC_CHEST, 2), new(EPIC_CHEST, 2),
    ];

    static readonly int[] ticketValue = [1, 1, 1, 1, 2, 2, 2, 2, 3, 3];

    public PopupFrame frame;
    public Element stage;
    public Label txtNeeds, txtAbout;
    public DifficultyTile[] modes = new DifficultyTile[Missions.DroneModes];
    public ItemCell imgCoin, awardTicket;
    public Icon disableDrone;
    public MainButton btnStart;

    /// <summary>
    /// selectLevel counts from 1, while Show takes an index from 0; currentMode counts from 0.
    /// </summary>
    int selectLevel, currentMode;

    /// <summary>What a victory pays now: more the first time, with tickets.</summary>
    public static PackItem[] RewardsOf(int number, int mode)
    {
        // The stored progress is also the number of the next mode to win, so any other mode pays
        // as a replay, in gold alone. Mission 3 in mode 1 then pays 500 + 300 + 500 = 1300.
        if (ItemManager.GetPassDroneSpecial(number) != mode)
            return [new(GOLD, GoldOfReplay + OfNumber * number + OfMode * mode)];
        // The first victory in mission 3, mode 1, pays 4 * 1000 * 2 = 8000 gold and 1 + 1 = 2
        // tickets. In the Crazy mode the item from ofCrazy replaces the gold.
        return
        [
            mode == CampaignDifficulty.Crazy ? ofCrazy[number - 1] : new(GOLD, (number + 1) * 1000 * (mode + 1)),
            new(TICKET_MINISHIP, ticketValue[number - 1] + mode),
        ];
    }

    /// <param name="index">From 0.</param>
    /// <param name="mode">How hard it is; else it is what comes next.</param>
    public static void Show(int index, int? mode = null)
    {
        var ui = Instance;
        ui.selectLevel = index + 1;
        ui.frame.title.Text = Text("txt_mission", "D" + ui.selectLevel);
        ui.txtAbout.Text = Text($"txt_drone{ui.selectLevel}_about");
        // Without a given mode the next one due is chosen; the remainder turns a finished mission,
        // whose progress equals DroneModes, back to mode 0.
        ui.ClickSelectMode(mode ?? ItemManager.GetPassDroneSpecial(ui.selectLevel) % Missions.DroneModes);
        ui.Open();
    }

    /// <summary>Who has won all three may choose; until then the next one is due.</summary>
    public void ClickSelectMode(int mode)
    {
        var progress = ItemManager.GetPassDroneSpecial(selectLevel);
        // Before all modes are won the tapped mode is overruled in both directions: with progress
        // 1, a tap on 0 or on 2 selects 1. The message comes only for the tap on the harder one.
        currentMode = progress >= Missions.DroneModes ? mode : progress;
        if (mode > currentMode)
            ToastManager.Show(Text(currentMode == CampaignDifficulty.Medium ? "msg_pass_medium" : "msg_pass_hard_mode_first"));
        for (var i = 0; i < modes.Length; i++)
            modes[i].Show(i, progress, i == currentMode);
        // The pictures of the last selection have to go first, or each click would stack another
        // pair on the stage.
        foreach (var child in stage.Transform.GetChildren())
            child.Host.DestroyNow();
        stage.Add(new ShipPicture(selectLevel, currentMode, 160).At(-20, 16));
        stage.Add(new DronePicture(96, selectLevel).At(110, 50));
        disableDrone.Host.SetActive(Missing() != null);
        btnStart.IsClosed = Missing() != null;
        txtNeeds.Text = Text(() => $"{Text("txt_drone" + selectLevel)} + {ShipOf(selectLevel, currentMode)}");
        txtNeeds.Tint = Missing() == null ? Ink.Ice : Ink.Danger;
        var rewards = RewardsOf(selectLevel, currentMode);
        Show(imgCoin, rewards[0]);
        // A replay has a single reward, so the ticket cell is hidden and rewards[1] is not read.
        awardTicket.Host.SetActive(rewards.Length > 1);
        if (rewards.Length > 1)
            Show(awardTicket, rewards[1]);
    }

    public void ClickStart()
    {
        // Energy is checked before ownership, and a popup that is no longer shown begins nothing.
        // When asking for a ship, the mode is 0 unless the ship itself is owned, and the last
        // argument is 0 when the drone is owned already.
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
        else if (Missing() is { } missing)
            Missions.AskForShip(this, Text("txt_require_unlock", $"<color=yellow>{missing}</color>"), selectLevel,
                ItemManager.OwnsShip(selectLevel) ? currentMode : 0, ItemManager.GetMiniShip(selectLevel) == 0 ? selectLevel : 0);
        else if (IsShowed)
        {
            // Copied to locals because the callback runs on hiding, and the fields belong to a
            // shared popup that may show another mission by then.
            var (level, mode) = (selectLevel, currentMode);
            Hide(() => Missions.Begin(level, isDrone: true, mode));
        }
    }

    public override void Hide()
    {
        // During a battle, closing the popup also leaves the scene. ClickStart uses the overload
        // with a callback and so does not pass through here.
        if (UIGameplay.instance == null)
            base.Hide();
        else
            Hide(static () => WaitScene.LoadScene(WayBack.Here));
    }

    protected override Element Build()
    {
        var row = new Row(14);
        for (var i = 0; i < modes.Length; i++)
        {
            // A for loop has one variable for all its rounds; without this copy each tile would
            // select modes.Length.
            var mode = i;
            row.Add(modes[i] = new(i, () => ClickSelectMode(mode)));
        }
        btnStart = new(Text("btn_start"), ClickStart, 440, 108);
        btnStart.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", ItemManager.costEnergyCampaign, 30) });
        return new PopupFrame(" ", 640, 850, Hide)
        {
            new Well(Inner, 290)
            {
                new Rays(300, Ink.Cyan).At(0, 20),
                new Sheet("Pair").Sized(300, 220).At(0, 24).Out(out stage),
                new Icon("lock", 84, Ink.Ice).At(0, 20).Hidden().Out(out disableDrone),
                new Label("", 24, Ink.Ice, 540, 36).At(0, -118).Out(out txtNeeds),
            }.At(0, 215),
            new Label("", 25, Ink.Ice, Inner - 20, 64, wrap: true).At(0, 30).Out(out txtAbout),
            row.At(0, -81),
            new Row(18) { new ItemCell("gold", "", size: 112).Out(out imgCoin), new ItemCell("ticket", "", size: 112).Out(out awardTicket) }.At(0, -221),
            btnStart.At(0, -345),
        }.Out(out frame);
    }

    static string ShipOf(int number, int mode) => Text($"txt_ship{number}_skin{mode}");

    /// <summary>
    /// The drone is looked for first, then the ship, then its look. Mode 0 needs no look beyond the
    /// ship, so null there means that drone and ship are both owned.
    /// </summary>
    string Missing() => Missing(selectLevel, currentMode);

    /// <summary>The name of what the player does not own, or null.</summary>
    internal static string Missing(int number, int mode) => ItemManager.GetMiniShip(number) == 0 ? Text("txt_drone" + number)
        : !ItemManager.OwnsShip(number) || mode > 0 && !Missions.IsSkinOwned(number, mode) ? ShipOf(number, mode) : null;

    static void Show(ItemCell cell, PackItem item)
    {
        var look = RewardLook.Of(item.Kind);
        (cell.icon.Picture, cell.Tier) = (look.Icon, look.Tier);
        cell.amount.Text = item.Kind == GOLD ? Grouped(item.Amount) : $"x{item.Amount}";
    }
}
