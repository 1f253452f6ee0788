/*
 * Lays out the popup in which a hero squad is prepared. Build leaves the controls in fields, still
 * without squad or prizes; on Show, ShowRewards, ShowSquad and Place fill them, and Fit then sets
 * the height. Hangar also decides who can fly, since ShowSquad picks from the keys of
 * listBtnSelect.
 */
namespace Torvane;

public partial class UICustomHero
{
    /// <summary>
    /// The bound is exclusive: ships run from 0 to 9.
    /// </summary>
    const int LastShip = 10;
    const float Inner = 580, Gap = 14, Above = 62, Below = 36;

    Column content;

    protected override Element Build()
    {
        var start = new MainButton(Text("btn_start"), ClickPlay, 440, 108);
        // The 0 stands until Place puts a leader into slot 0 and sets his price.
        start.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", 0, 30).Out(out txtRequiredEnergy) });
        return new PopupFrame("", 640, 1090, ClickClose)
        {
            new Column(14, Inner)
            {
                Rewards(),
                new SectionHeader(Text("title_squad"), Inner),
                Squad(),
                Hangar(),
                new SectionHeader(Text("title_boosters"), Inner),
                new BoosterPicker(126, boosters.Length, boosters, isPlain: true).Out(out picker),
                start,
            }.Pin(0.5f, 1).At(0, -Above).Out(out content),
            new Icon("ship", 130).Floating().Hidden().Out(out ojFx),
        }.Out(out currentLevel);
    }

    void Fit()
    {
        // The column is laid out first because its height is read next: 900 of content gives a
        // popup of 900 + 62 + 36 = 998.
        content.Rebuild();
        ((RectTransform)Transform).Height = content.Rect.Height + Above + Below;
    }

    Well Rewards()
    {
        var row = new Row(26)
        {
            new Row(8) { new Icon("gold", 44), new Label("", 30).Out(out txtGold) },
            new Icon("crystal", 44) { new Label("", 30, width: 60, height: 40, align: Align.Left).At(58, 0).Out(out txtCrystal) }.Out(out objCrystal),
        };
        // ShowRewards fills these places from the front and hides the rest, so a level may show at
        // most as many kinds of stones as there are places.
        for (var i = 0; i < stones.Length; i++)
            row.Add(new Row(6)
            {
                new Icon("stone", 48) { new Icon("crown", 24).Pin(1, 1).At(6, 6).Out(out imgStoneRepeat[i]) }.Out(out imgStone[i]),
                new Label("", 26).Out(out txtStone[i]),
            }.Out(out stones[i]));
        return new(Inner, 78) { row };
    }

    /// <summary>The leader stands in the middle, his successors beside him.</summary>
    Row Squad()
    {
        // Two sides, the lead and two gaps fill the row exactly: 2 * 168 + 216 + 2 * 14 = 580,
        // which is Inner.
        const float Lead = 216, Side = 168;
        var row = new Row(Gap, Inner, Lead);
        // This is the order on screen; the arrays keep the slot's number, so index 0 remains the
        // leader.
        foreach (var slot in new[] { 1, 0, 2 })
        {
            var size = slot == 0 ? Lead : Side;
            row.Add(btnOpenShip[slot] = new Tile(size, size, () => ClickOpenShip(slot))
            {
                new Image("ui/glow", size, size, Ink.Cyan.Fade(0.3f)),
                new Icon("ship", size * 0.78f).Out(out imgShip[slot]),
                new Image("ui/round", 44, 44) { new Label($"{slot + 1}", 24) }.Pin(0, 1).At(-8, 8),
            });
        }
        return row;
    }

    /// <summary>The player's ships to choose from, with their power.</summary>
    Grid Hangar()
    {
        const int Columns = 5;
        // Five tiles and four gaps share the width: (580 - 56) / 5 = 104.8.
        const float Size = (Inner - (Columns - 1) * Gap) / Columns;
        var grid = new Grid(new(Size, Size * 0.86f), Gap, Columns);
        for (var ship = 0; ship < LastShip; ship++)
        {
            // A locked ship gets no tile and no key, which also drops it from a remembered squad.
            if (!ItemManager.GetSpaceshipUnlock(ship))
                continue;
            // The click needs its own copy: the loop's variable is shared, and would be 10 by the
            // time of a click.
            var number = ship;
            grid.Add(listBtnSelect[ship] = new Tile(Size, Size * 0.86f, () => ClickSelectShip(number))
            {
                new Icon("ship", Size * 0.6f) { Picture = PictureOf(ship) }.At(12, -7),
                new PriceTag("bolt", SwipPrefShip.PowerShip(ship + 1), 18).Pin(0, 1).At(6, -6),
            });
        }
        return grid;
    }
}
