/*
 * Lists the player's parts by rarity and turns fragments into parts or into universal fragments. A
 * press on an unfinished thing opens UIChronoTransfer with it as the target; a press on the
 * universal fragment goes through UIChronoChoice first, to pick which fragments to give. Both of
 * these popups keep their input in static fields that must be set before Open, because Build reads
 * them. The transfer itself is made by ChronoManager.TransferItem, and the list redraws on
 * ChronoManager.Changed.
 */
namespace Torvane;

/// <summary>All parts that the player has collected, and the fragments of which others can be made.</summary>
public class UIChronoStack : SingletonPopup<UIChronoStack>
{
    const float Wide = 670, High = 1060, Cell = 112;
    /// <summary>
    /// Counts the rarities 0 to 3 that get a section; universal fragments appear only in the row at
    /// the top.
    /// </summary>
    const int Rarities = 4;

    ScrollView list;

    public static void Show()
    {
        Instance.Setup();
        Instance.Open();
    }

    protected override Element Build() => new PopupFrame(Text("btn_my_pieces"), Wide, High, Hide);

    protected override void OnBegin() => ChronoManager.Changed += Setup;

    protected override void OnDestroyed() => ChronoManager.Changed -= Setup;

    void Setup()
    {
        list?.Host.DestroyNow();
        var column = new Column(14, Wide - 40, 0, VerticalAlign.Top) { Padding = new(0, 6, 0, 16) };
        if (ChronoNormalShopConfig.instance.enableCustom)
        {
            column.Add(Fragments());
            column.Add(new Label(Text("txt_fragments_about"), 22, Ink.Ice, Wide - 90, 60, wrap: true));
        }
        // The rarest section comes first, from 3 down to 0. Within a section the things with most
        // parts lead, and ties keep the order of the config because the sort is stable.
        for (var rare = Rarities - 1; rare >= 0; rare--)
        {
            column.Add(new SectionHeader(Text(NameOf(rare)), Wide - 100, 22));
            var grid = new Grid(new(Cell), 10, 5);
            foreach (var item in ChronoNormalShopConfig.instance.listPastItems.Where(item => item.rare == rare)
                .OrderByDescending(static item => ChronoManager.PartsOf(item).Owned))
                grid.Add(CellOf(item));
            column.Add(grid);
        }
        Host.Add((list = new ScrollView(Wide - 40, High - 110, layout: column).Pin(0.5f, 1).At(0, -70)).Host);
    }

    /// <summary>
    /// The text keys skip a number: rarity 3 uses txt_rarity4.
    /// </summary>
    static string NameOf(int rare) => rare switch { 0 => "txt_rarity0", 1 => "txt_rarity1", 2 => "txt_rarity2", _ => "txt_rarity4" };

    static Row Fragments()
    {
        var row = new Row(10);
        // The bound is inclusive, so the universal fragment closes the row. It is the one cell
        // here that is given a press, which starts the conversion.
        for (var rare = 0; rare <= ChronoManager.Universal; rare++)
        {
            var cell = ChronoPart.Picture(new() { typeReward = ChronoManager.FragmentOf(rare), rare = rare }, Cell);
            cell.amount.Text = $"x{ItemManager.GetPartChrono(ChronoManager.FragmentOf(rare))}";
            if (rare == ChronoManager.Universal)
                (cell.TakesPresses, cell.Clicked) = (true, UIChronoTransfer.ShowConvert);
            row.Add(cell);
        }
        return row;
    }

    /// <summary>
    /// A complete thing loses its count, gets marked and opens its info. An unfinished one, say
    /// 3/5, opens the transfer instead, unless enableCustom is off; then it opens the info too.
    /// </summary>
    static ItemCell CellOf(ChronoShopItem item)
    {
        var (owned, needed) = ChronoManager.PartsOf(item);
        var isComplete = ChronoManager.IsComplete(item);
        var cell = ChronoPart.Picture(item, Cell);
        cell.amount.Text = isComplete ? "" : $"{owned}/{needed}";
        cell.Chosen = isComplete;
        (cell.TakesPresses, cell.Clicked) = (true,
            isComplete || !ChronoNormalShopConfig.instance.enableCustom ? () => UIItemInfo.Show(item.typeReward) : () => UIChronoTransfer.Show(item));
        return cell;
    }
}

/// <summary>How many fragments become parts of a thing, or universal ones fragments.</summary>
public class UIChronoTransfer : SingletonPopup<UIChronoTransfer>
{
    /// <summary>
    /// The range stops before Universal, so universal fragments can't be picked as their own
    /// target. limitCount stays empty, which Most takes as no upper limit.
    /// </summary>
    static readonly ChronoShopItem[] fragments = [.. Enumerable.Range(0, ChronoManager.Universal).Select(static rare => new ChronoShopItem
    {
        typeReward = ChronoManager.FragmentOf(rare), rare = rare,
    })];

    /// <summary>
    /// What is to be gained, and the rarity of the fragments given for it. They are static so that
    /// they can be set before the popup is built.
    /// </summary>
    static ChronoShopItem target;
    static int paid;

    public SliderBar slider;
    public MainButton btnTransfer;

    ItemCell cost, gain;

    /// <summary>Parts of a thing for fragments of its rarity.</summary>
    public static void Show(ChronoShopItem item)
    {
        (target, paid) = (item, item.rare);
        Instance.Open();
    }

    /// <summary>Fragments of a rarity, which is chosen first, for universal ones.</summary>
    public static void ShowConvert() => UIChronoChoice.Show(fragments, static item =>
    {
        (target, paid) = (item, ChronoManager.Universal);
        Instance.Open();
    });

    /// <summary>
    /// The largest amount that can be converted: what the fragments pay for, rounded down, but no
    /// more than the target still lacks. With 45 fragments at a cost of 10 the first is 4; with a
    /// limit of 5 and 3 parts owned the second is 2, so the result is 2.
    /// </summary>
    static int Most
    {
        get
        {
            var fragments = ItemManager.GetPartChrono(ChronoManager.FragmentOf(paid)) / ChronoManager.CostOf(paid);
            return target.limitCount.Length == 0 ? fragments : Math.Min(fragments, target.limitCount[^1] - ItemManager.GetPartChrono(target.typeReward));
        }
    }

    /// <summary>
    /// The slider holds a float, so 2.6 counts as 3. Price, gain and transfer all use this one
    /// rounded number.
    /// </summary>
    int Amount => (int)MathF.Round(slider.Value);

    protected override Element Build()
    {
        var frame = new PopupFrame(Text("btn_convert"), 600, 560, Hide)
        {
            new Row(40)
            {
                ChronoPart.Picture(new() { typeReward = ChronoManager.FragmentOf(paid), rare = paid }, 150).Out(out cost),
                new Icon("next", 60, Ink.Cyan), ChronoPart.Picture(target, 150).Out(out gain),
            }.At(0, 110),
            new Row(10)
            {
                new IconButton("minus", () => slider.Value--, 60), new SliderBar(270, Math.Min(1, Most), _ => Fill(), 0, Math.Max(1, Most)).Out(out slider),
                new IconButton("plus", () => slider.Value++, 60), new SmallButton(Text("title_max"), () => slider.Value = Most, 104),
            }.At(0, -50),
            new MainButton(Text("btn_convert"), ClickTransfer, 340, 104).Pin(0.5f, 0).At(0, 44).Out(out btnTransfer),
        };
        // With nothing to convert, the slider was still given the range 0 to 1, to avoid an empty
        // one, and starts at 0. Here it is locked there.
        slider.Interactable = Most > 0;
        Fill();
        return frame;
    }

    void Fill()
    {
        // The slider's own callback leads here, and during the first Build the field is still null
        // until the slider has been constructed. Build therefore calls Fill once more at its end.
        if (slider == null)
            return;
        (cost.amount.Text, gain.amount.Text) = ($"x{Amount * ChronoManager.CostOf(paid)}", $"x{Amount}");
        // The amount is checked against Most again, since the fragments may have changed after the
        // slider got its range.
        btnTransfer.Interactable = Amount > 0 && Amount <= Most;
    }

    void ClickTransfer() => Answer(() => ChronoManager.TransferItem(target.typeReward, paid, Amount));
}

/// <summary>One of a few things, pressed to choose it.</summary>
public class UIChronoChoice : SingletonPopup<UIChronoChoice>
{
    static ChronoShopItem[] items;
    static Action<ChronoShopItem> chosen;

    public static void Show(ChronoShopItem[] choices, Action<ChronoShopItem> next)
    {
        (items, chosen) = (choices, next);
        Instance.Open();
    }

    protected override Element Build()
    {
        var row = new Row(12);
        foreach (var item in items)
        {
            // Fragments with a count of 0 can be chosen too; the transfer then opens with its
            // slider and button disabled.
            var cell = ChronoPart.Picture(item, 124);
            cell.amount.Text = $"x{ItemManager.GetPartChrono(item.typeReward)}";
            (cell.TakesPresses, cell.Clicked) = (true, () => Answer(() => chosen(item)));
            row.Add(cell);
        }
        return new PopupFrame(Text("btn_convert"), 620, 330, Hide) { row.At(0, -10) };
    }
}
