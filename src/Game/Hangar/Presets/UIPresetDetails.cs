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
        for (var ship = 1; ship <= preset.ships.Length; ship++)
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

    /// <summary>What the player does not own is dark. At the foot stand what the ship wears in duels, where that is something else, and its items.</summary>
    static Tile ShipCell(int ship, ShipPreset set)
    {
        const float Duels = 42;
        var isOwned = ItemManager.OwnsShip(ship);
        var cell = new Tile(Cell, Cell + 20);
        AddShip(cell, ship, set.skin, set.wing, Cell * 0.96f, isOwned, new(0, 14));
        if (set.pSkin > 0 || set.pWing > 0)
        {
            var duels = new Sheet("Duels").Sized(Duels, Duels);
            AddShip(duels, ship, set.pSkin > 0 ? set.pSkin : set.skin, set.pWing, Duels, isOwned, default);
            duels.Add(new Icon("swords", 20).Pin(0, 1).At(-2, 2));
            cell.Add(duels.Pin(0, 0).At(5, 4));
        }
        var items = new Row(2, align: Align.Right);
        foreach (var expert in set.expert)
            if (WKExpertItemManager.expertItemInfos.Find(item => (int)item.itemId == expert) is { icon: { } icon })
                items.Add(new Image(icon, 31, 31));
        cell.Add(items.Pin(1, 0).At(-4, 6));
        if (ship > IconPickUpgrade.LastSoldShip && isOwned && set.merge != 0)
            cell.Add(new Icon("link", 26).Pin(1, 1).At(-5, -5));
        return cell;
    }

    /// <summary>The first wing is everybody's, and not worth a picture.</summary>
    static void AddShip(Element place, int ship, int skin, int wing, float size, bool isOwned, Vector2 at)
    {
        if (wing > 0)
            place.Add(new Image(WingLook.Icon(wing + 1), size, size, Color.White.Fade(isOwned ? 0.9f : 0.25f)).At(at.X, at.Y));
        place.Add(new Image(IconConfig.GetShipSkinSprite(ship, skin), size * 0.65f, size * 0.65f, isOwned ? Color.White : new(0.3f, 0.36f, 0.5f))
            .At(at.X, at.Y));
    }
}
