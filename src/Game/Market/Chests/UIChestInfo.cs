/*
 * Lists the chances of one chest at one level, with arrows to step through the levels. Build makes
 * only the frame and its head; SetInfoLv fills it, both when Show opens the popup and at each
 * click on an arrow. Each time it throws the old list away, builds a new one from ChestContents
 * and fits the frame's height to it.
 */
namespace Torvane;

/// <summary>What a chest may hold, with its chances, level by level.</summary>
public class UIChestInfo : SingletonPopup<UIChestInfo>
{
    const float Width = 620, Height = 960, Cell = 92, Head = 160, Around = 190;

    public Label txtLevel;
    public IconButton btnBack, btnNext;
    public ScrollView list;

    TypeChest chest;
    int levelSelect;
    PopupFrame frame;

    public static void Show(TypeChest chest)
    {
        var ui = Instance;
        // Must come before SetInfoLv, which reads it; the shared popup would otherwise list the
        // chest it showed last.
        ui.chest = chest;
        ui.SetInfoLv(Chests.Level(chest));
        ui.Open();
    }

    protected override Element Build() => new PopupFrame(Text("title_chances"), Width, Height, OnCloseClick)
    {
        new IconButton("back", () => SetInfoLv(levelSelect - 1), 64).Pin(0.5f, 1).At(-180, -70).Out(out btnBack),
        new Label("", 32, Ink.Gold, 260, 44).Pin(0.5f, 1).At(0, -80).Out(out txtLevel),
        new IconButton("next", () => SetInfoLv(levelSelect + 1), 64).Pin(0.5f, 1).At(180, -70).Out(out btnNext),
    }.Out(out frame);

    void SetInfoLv(int level)
    {
        levelSelect = level;
        txtLevel.Text = Text("txt_pass_level", level);
        // SetInfoLv checks no range itself. Hiding an arrow at either end is what keeps the steps
        // within 1 to 10.
        btnBack.Host.SetActive(level > 1);
        btnNext.Host.SetActive(level < 10);
        // Build makes no list, so it is still null the first time.
        list?.Host.DestroyNow();
        var column = new Column(12, Width - 60, 0, VerticalAlign.Top) { Padding = new(0, 4, 0, 12) };
        if (chest == TypeChest.MilitaryChest)
        {
            var rates = ChestContents.GearRates(level).ToArray();
            column.Add(Cells(rates.Select((rate, rarity) => Chance(new(GearPart.Icon(BattleGearType.DMG), "", ((BattleGearRarity)rarity).Look(), Cell), rate)
                .WithTip(((BattleGearRarity)rarity).Name()))));
            column.Add(new Label(Text("txt_gear_chest_rule"), 24, Ink.Ice, Width - 100, wrap: true));
        }
        else
            foreach (var places in ChestContents.Of(chest, level).GroupBy(static place => place))
            {
                // Equal places share one section, so three alike give one heading with the number
                // 3. A place that stands alone is headed as a choice if it has several items, and
                // as a bonus if it has one.
                column.Add(new SectionHeader(places.Count() > 1
                    ? Text("txt_each_of", places.Count())
                    : places.Key.Length > 1 ? Text("txt_one_of_these")
                    : Text("msg_bonus"),
                    Width - 80, 22));
                column.Add(Cells(places.Key.Select(item => Chance(RewardLook.Cell(item.Kind, 1, Cell), item.Rate))));
            }
        // The column's height is read next, so it has to be laid out by now.
        column.Rebuild();
        // A column of 500 gives a frame of 690. One of 900 would need 1090, so the frame stops at
        // 960 and the list scrolls within the remaining 770.
        frame.Rect.Height = Math.Min(Height, column.Rect.Height + Around);
        frame.Add(new ScrollView(Width - 40, frame.Rect.Height - Around, layout: column).Pin(0.5f, 1).At(0, -Head).Out(out list));
    }

    static ItemCell Chance(ItemCell cell, float rate)
    {
        // Replaces the amount that the cell was made with, so the 1 passed to RewardLook.Cell is
        // not seen.
        cell.amount.Text = $"{Decimal(rate, "0.##")}%";
        return cell;
    }

    static Grid Cells(IEnumerable<ItemCell> cells)
    {
        var grid = new Grid(new(Cell), 12, 5);
        foreach (var cell in cells)
            grid.Add(cell);
        return grid;
    }
}
