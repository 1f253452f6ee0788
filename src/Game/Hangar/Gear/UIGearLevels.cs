/*
 * Lists the strength of weapon and cloak at each gear level in a scrolling popup. Show keeps the
 * level in a static field before it opens the popup, because Build scrolls by it and Row marks the
 * matching row. Headings and rows share Columns, so each icon stands above its figures.
 */
namespace Torvane;

/// <summary>What each of the thirty levels of the gear gives, tier by tier.</summary>
public class UIGearLevels : SingletonPopup<UIGearLevels>
{
    const float Width = 690, Height = 1080, Inner = 630, RowHigh = 56;

    static int current;

    /// <param name="level">Of the gear on view; the list opens there.</param>
    public static void Show(int level)
    {
        current = level;
        Instance.Open();
    }

    protected override Element Build()
    {
        var rows = new Column(6, Inner, 0, VerticalAlign.Top) { Padding = new(0, 4, 0, 14) };
        for (var level = 1; level <= BattleGearConfig.MAX_LEVEL; level++)
            rows.Add(Row(level));
        // Lays the rows out first, as the scroll offset below depends on where they lie.
        rows.Rebuild();
        var list = new ScrollView(Inner, Height - 158, layout: rows);
        // Level n is child n - 1, so this puts two earlier levels above the current one: level 10
        // gives child 7, which is level 8. Levels up to 3 stay at the first row.
        list.Offset = list.OffsetOf((RectTransform)rows.Transform[Math.Max(0, current - 3)]);
        return new PopupFrame(Text("title_gear_levels"), Width, Height, () => Hide())
        {
            Columns(new Icon("bolt", 40).WithTip(Text("txt_gear_damage")),
                new Icon("energy", 40).WithTip(Text("txt_gear_refill")), new Icon("clock", 40).WithTip(Text("txt_gear_time")))
                .Pin(0.5f, 1).At(0, -70),
            list.Pin(0.5f, 0).At(0, 26),
        };
    }

    static Tile Row(int level)
    {
        var tier = BattleGearManager.GetRarityFromLevel(level).Look();
        var row = new Tile(Inner - 20, RowHigh)
        {
            new Image("ui/hex", 48, 48, palette: tier.Palette()).Pin(0, 0.5f).At(10, 0),
            new Label(GearPart.Name(level), 23, width: 190, height: 34, align: Align.Left).Pin(0, 0.5f).At(70, 0),
            Columns(Figure($"{Strength(BattleGearType.DMG)}%"), Figure($"{Strength(BattleGearType.BAR, 0.1f)}%"),
                Figure(Text("txt_seconds_x", Strength(BattleGearType.BAR, isTime: true)))),
        };
        row.Chosen = level == current;
        return row;

        // A factor of 0.1 turns cloak points into percent of a full cloak of 1000, so 250 reads as
        // 25.
        string Strength(BattleGearType type, float factor = 1, bool isTime = false) => Decimal(BattleGearManager.GetStrength(type, level, isTime) * factor);
    }

    static Sheet Columns(params ReadOnlySpan<Element> parts)
    {
        const float First = 26, Step = 108;
        var columns = new Sheet("Columns").Sized(Inner - 20, RowHigh);
        // Three parts land at 26, 134 and 242.
        for (var i = 0; i < parts.Length; i++)
            columns.Add(parts[i].At(First + i * Step, 0));
        return columns;
    }

    static Label Figure(string text) => new(text, 23, Ink.Ice, 100, 34);
}
