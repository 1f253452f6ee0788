/*
 * Shows one preset in a popup. Show takes the instance, writes the title, adds the pilots and a
 * ShipCell for each ship that has a look, and opens it last; it relies on Build having set the
 * frame, the row and the grid.
 */
namespace Torvane;

/// <summary>All that a set has: its pilots, and each ship with its skin, its wing and its items.</summary>
public class UIPresetDetails : SingletonPopup<UIPresetDetails>
{
    const float Cell = 116;

    Row pilots;
    Grid ships;
    PopupFrame frame;

    public static void Show(Preset preset)
    {
        var ui = Instance;
        ui.frame.title.Text = preset.name;
        foreach (var pilot in preset.pilot.Where(static pilot => pilot > 0))
            ui.pilots.Add(new PilotPicture(96, pilot));
        // Ships count from 1 and the array from 0, so ship 3 reads ships[2]; one without a look is
        // skipped and shifts no other.
        for (var ship = 1; ship <= preset.ships.Length; ship++)
            if (ShipStage.HasLook(ship))
                ui.ships.Add(ShipCell(ship, preset.ships[ship - 1]));
        ui.Open();
    }

    public void ClickClose() => Hide();

    protected override Element Build() => frame = new("Set", 680, 860, ClickClose)
    {
        new Row(14, 600, 100).Pin(0.5f, 1).At(0, -104).Out(out pilots),
        new Grid(new(Cell, Cell + 20), 8, width: 620, height: 460).Pin(0.5f, 1).At(0, -224).Out(out ships),
        new MainButton(Text("title_ok"), ClickClose, 280, 92).Pin(0.5f, 0).At(0, 26),
    };

    /// <summary>What the player does not own is dark.</summary>
    static Tile ShipCell(int ship, ShipPreset set)
    {
        var isOwned = ItemManager.OwnsShip(ship);
        // The set counts wings from 0 and the icons from 1: wing 0 asks for icon 1.
        var cell = new Tile(Cell, Cell + 20)
        {
            new Image(WingLook.Icon(set.wing + 1), Cell * 0.96f, Cell * 0.96f, Color.White.Fade(isOwned ? 0.9f : 0.25f)).At(0, 14),
            new Image(IconConfig.GetShipSkinSprite(ship, set.skin), Cell * 0.62f, Cell * 0.62f, isOwned ? Color.White : new(0.3f, 0.36f, 0.5f)).At(0, 14),
        };
        var items = new Row(4);
        // An id that is not found, or whose item has no icon, fails the pattern and adds nothing.
        foreach (var expert in set.expert)
            if (WKExpertItemManager.expertItemInfos.Find(item => (int)item.itemId == expert) is { icon: { } icon })
                items.Add(new Image(icon, 34, 34));
        // The link is only for owned ships numbered above LastSoldShip whose merge is not 0.
        if (ship > IconPickUpgrade.LastSoldShip && isOwned && set.merge != 0)
            items.Add(new Icon("link", 26));
        cell.Add(items.Pin(0.5f, 0).At(0, 4));
        return cell;
    }
}
