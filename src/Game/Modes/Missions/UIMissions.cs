/*
 * Lays out two grids under their headers, one of ship tiles and one of drone tiles. Both are
 * filled by the same Grid method from Missions.Numbers, with the tile to make passed in as a
 * function.
 */
namespace Torvane;

/// <summary>All missions: those of the ships above, those of the drones below.</summary>
public sealed class UIMissions : SingletonPopup<UIMissions>
{
    const int Columns = 5;
    /// <summary>
    /// Inner is the width of one full row, five tiles and the four gaps between them, so its 5 and
    /// 4 have to change together with Columns.
    /// </summary>
    const float Gap = 12, Inner = 5 * UILevelSpecialItem.Width + 4 * Gap;

    internal override Action Again => Show;

    public static void Show() => Instance.Open();

    protected override Element Build() => new PopupFrame(Text("title_missions"), Inner + 60, 930, Hide)
    {
        new Column(16, Inner)
        {
            new Label(Text("txt_missions_about"), 24, Ink.Ice, Inner, 64, wrap: true),
            new SectionHeader(Text("tab_ships"), Inner),
            Grid(static number => new UILevelSpecialItem(number)),
            new SectionHeader(Text("tab_drones"), Inner),
            Grid(static number => new UILevelSpecialDrone(number)),
        }.Pin(0.5f, 1).At(0, -66),
    };

    static Grid Grid(Func<int, Element> make)
    {
        var grid = new Grid(new(UILevelSpecialItem.Width, UILevelSpecialItem.Height), Gap, Columns);
        foreach (var number in Missions.Numbers)
            grid.Add(make(number));
        return grid;
    }
}
