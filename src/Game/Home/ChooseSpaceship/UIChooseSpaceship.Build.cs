/*
 * Lays out one tile per ship in a popup whose height follows the number of rows. Refresh needs the
 * rows that Build made, and Init calls it on each opening.
 */
namespace Torvane;

public partial class UIChooseSpaceship
{
    public ShipPassTile[] rows;

    protected override Element Build()
    {
        const float Room = 588, Gap = 14, Foot = 80, Around = 180;
        var ships = Ships.ToArray();
        var columns = ships.Length > 4 ? 3 : 2;
        // Columns and the gaps between them fill Room exactly: three give (588 + 14) / 3 - 14,
        // about 186.7.
        var width = (Room + Gap) / columns - Gap;
        var height = width * 0.9f + Foot;
        rows = [.. ships.Select(ship => new ShipPassTile(ship, ShipName(ship), ship < FirstForCrystals ? "gold" : "crystal", costShip[ship - FirstShip],
            width, height, () => ClickSelectShip(ship)))];
        var grid = new Grid(new(width, height), Gap, columns);
        foreach (var row in rows)
            grid.Add(row);
        // Whole-number division rounds the rows up: 9 ships in 3 columns give 11 / 3 = 3.
        return new PopupFrame(Text("title_choose_ship"), Room + 60, (ships.Length + columns - 1) / columns * (height + Gap) + Around - Gap, ClickClose)
        {
            new Label(Text("txt_hint_ship"), 24, Ink.Ice, Room - 20, 36).Pin(0.5f, 1).At(0, -64),
            grid.Pin(0.5f, 0).At(0, 46),
        };
    }

    void Refresh()
    {
        foreach (var row in rows)
            row.Refresh();
    }
}
