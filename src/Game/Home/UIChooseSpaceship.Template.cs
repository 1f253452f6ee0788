/*
 * Builds the ship chooser as a grid of tiles, one for each ship, and refreshes them together. A
 * click on a tile passes its ship to ClickSelectShip.
 */
namespace Torvane;

public partial class UIChooseSpaceship
{
    public ShipPassTile[] rows;

    [Template("PopUps/UIChooseSpaceship")]
    static SceneObject Build()
    {
        const float TileWidth = 186, TileHeight = 246, Gap = 14;
        var ui = new UIChooseSpaceship();
        // Prices are counted from FirstShip, so that ship has the price at index 0. Ships below
        // FirstForCrystals cost gold, the rest crystals.
        ui.rows = [.. Ships.Select(ship => new ShipPassTile(ship, NameOf(ship), ship < FirstForCrystals ? "gold" : "crystal", costShip[ship - FirstShip],
            TileWidth, TileHeight, () => ui.ClickSelectShip(ship)))];
        var grid = new Grid(new(TileWidth, TileHeight), Gap, 3);
        foreach (var row in ui.rows)
            grid.Add(row);
        return new PopupFrame(LocalizationManager.GetLocalizedValue("title_choose_ship"), 648, 920, ui.ClickClose)
        {
            ui,
            new Label(LocalizationManager.GetLocalizedValue("txt_hint_ship"), 24, Ink.Ice, 560, 36).Pin(0.5f, 1).At(0, -58),
            grid.At(0, -26),
        }.Host;
    }

    void Refresh()
    {
        foreach (var row in rows)
            row.Refresh();
    }
}
