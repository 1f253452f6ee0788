/*
 * Lets the player choose a ship or a drone for the boss rush from a grid. Show stores the place to
 * fill in a static field, and the grid, the ownership test and Pick all read it: -1 means the
 * ship, 0 and 1 the drones. Pick saves the choice, hides the popup and has the boss rush screen
 * refresh its ship and drones. Strongest and StrongestDrones do not depend on that place, so they
 * work without the popup.
 */
namespace Torvane;

/// <summary>Who flies in the boss rush: the ship, or one of the two drones.</summary>
public sealed class UIBossRushPicker : SingletonPopup<UIBossRushPicker>
{
    /// <summary>
    /// Ships 1 to 3 count as owned without asking ItemManager.
    /// </summary>
    const int FreeShips = 3;

    public const int Ship = -1;

    /// <summary>0 and 1 are the drones' places.</summary>
    static int slot;

    public static void Show(int place)
    {
        slot = place;
        Instance.Open();
    }

    protected override Element Build()
    {
        var all = new Grid(new(124), 12, 4);
        for (var number = 1; number <= (slot == Ship ? SyncDataUtil.MAX_SHIP : DroneTemplates.Count); number++)
        {
            // The loop variable is shared by all passes, so the click needs its own copy;
            // otherwise each cell would pick the value left after the loop.
            var picked = number;
            var cell = new ItemCell(slot == Ship ? "ship" : "drone", size: 124, clicked: () => Pick(picked))
            {
                Locked = !IsOwned(number), Chosen = number == Chosen,
            };
            cell.icon.Picture = slot == Ship ? IconConfig.GetShipSkinSprite(number, ItemManager.GetSkinActive(number))
                : MiniShipController.PictureOf(number, ItemManager.indexSkinDrone[number - 1]);
            if (IsOwned(number))
                cell.Add(new PriceTag("bolt", slot == Ship ? SwipPrefShip.PowerShip(number) : ItemManager.GetPowerMiniShip(number), 22).Pin(0.5f, 0).At(0, 6));
            all.Add(cell);
        }
        return new PopupFrame(Text(slot == Ship ? "title_rush_ship" : "title_rush_drone"), 620, 860, OnCloseClick)
        {
            new ScrollView(552, 610, layout: all).At(0, 56),
            new SideButton(Text("btn_nobody"), () => Pick(0), 300).At(0, -344),
        };
    }

    /// <param name="number">0 is nobody.</param>
    public void Pick(int number)
    {
        // 0 skips this check and the next, so a place can be emptied whatever the player owns.
        if (number > 0 && !IsOwned(number))
        {
            ToastManager.Show(Text(slot == Ship ? "msg_you_must_have_ship" : "txt_locked"));
            return;
        }
        // 1 - slot is the other drone's place: 0 looks at 1, and 1 at 0. This keeps one drone from
        // filling both.
        if (slot != Ship && number > 0 && NewbieEventManager.GetBossRushDrone(1 - slot) == number)
        {
            ToastManager.Show(Text("msg_drone_selected"));
            return;
        }
        if (slot == Ship)
            NewbieEventManager.SetBossRushShip(number);
        else
            NewbieEventManager.SetBossRushDrone(slot, number);
        Hide(static () => Scenes.Find<UIBossRush>()?.SetInfoShipDrone());
    }

    static int Chosen => slot == Ship ? NewbieEventManager.GetBossRushShip() : NewbieEventManager.GetBossRushDrone(slot);

    /// <summary>The ship of who has not chosen one yet.</summary>
    public static int Strongest => Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Where(OwnsShip).MaxBy(SwipPrefShip.PowerShip);

    /// <summary>His drones, the strongest first.</summary>
    public static IEnumerable<int> StrongestDrones =>
        Enumerable.Range(1, SyncDataUtil.MAX_DRONE).Where(static drone => ItemManager.GetMiniShip(drone) != 0).OrderByDescending(ItemManager.GetPowerMiniShip);

    /// <summary>
    /// Kept apart from IsOwned because Strongest needs it whatever slot holds.
    /// </summary>
    static bool OwnsShip(int number) => number <= FreeShips || ItemManager.OwnsShip(number);

    static bool IsOwned(int number) => slot == Ship ? OwnsShip(number) : ItemManager.GetMiniShip(number) != 0;
}
