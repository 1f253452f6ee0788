/*
 * Lays out the chests' page and fills it from what Chests and ItemManager hold. Build creates the
 * elements and keeps those that change in fields; Refresh writes into them for the chosen chest,
 * so it needs Build to have run. Refresh hands on to ShowInside, ShowMain, ShowThree and ShowFree,
 * while OnFrame calls ShowFree alone about once a second to keep the wait current. Aim changes
 * only the target ship and its label.
 */
using System.Globalization;

namespace Torvane;

// How the chests' page looks.
public partial class UIChestController
{
    const float CellWidth = 162, CellHeight = 124, Thing = 94;

    public Bench bench;
    public ChestPicture picture;
    public ProgressBar progress;
    public Label txtLevel, txtGrows, txtTarget;
    public SectionHeader header;
    public Row inside;
    public Tile[] cells;
    public PriceButton main, free;
    public SideCard three;
    public Row target;
    public ChestOpening opening;

    /// <summary>
    /// Runs parallel to chests, as do cells and ribbons: one index means the same kind in all of
    /// them.
    /// </summary>
    Label[] counts;
    Ribbon[] ribbons;

    protected override Element Build()
    {
        (cells, counts, ribbons) = (new Tile[chests.Length], new Label[chests.Length], new Ribbon[chests.Length]);
        for (var i = 0; i < chests.Length; i++)
        {
            // The click must capture this copy. The loop has a single i, which would stand past
            // the end of chests by the time of a click.
            var chest = chests[i];
            cells[i] = new Tile(CellWidth, CellHeight, () => Choose(chest))
            {
                new Image($"chests/{ChestPicture.NameOf(chest)}", 112, 106).At(0, 2),
                new Label("", 26, width: 70, height: 34, align: Align.Right) { Outline = 3 }.Pin(1, 0).At(-10, 4).Out(out counts[i]),
                new Ribbon(Text("btn_free"), "green").Scaled(0.72f).Pin(1, 1).At(14, 2).Hidden().Out(out ribbons[i]),
            };
        }
        bench = new Bench("", new ChestPicture(370).Out(out picture), () => Step(-1),
            () => Step(1), new IconButton("info", ClickInfo, 72).WithTip(Text("btn_info")))
        {
            Bench.Strip(cells),
            Bench.Panel(
                new SectionHeader("", 600, 24).At(0, 86).Out(out header),
                new Row(12).At(0, 14).Out(out inside),
                new Label("", 21, Ink.Gold, 620, 32).At(0, -86).Out(out txtGrows),
                new Row(12)
                {
                    new IconButton("back", () => Aim(-1), 48),
                    new Label("", 22, Ink.Gold, 400, 36).Out(out txtTarget),
                    new IconButton("next", () => Aim(1), 48),
                }.At(0, -84).Out(out target)),
            Bench.Buttons(new PriceButton(Text("btn_open"), ClickMain, 384, 118, "gold").Out(out main),
                new PriceButton(Text(ItemManager.IsAdFree ? "btn_open" : "btn_free"), ClickFree, 278, 118, icon: RewardVideo.Sign).Out(out free)),
        };
        bench.under.Add(new Label("", 24, Ink.Purple, 130, 34, Align.Right).Out(out txtLevel));
        bench.under.Add(new ProgressBar(320, 0, Ink.Purple, 28, "").Out(out progress));
        bench.right.Add(new SideCard("credit", "", ClickThree).WithTip(Text("btn_open")).Out(out three));
        var page = new PlacePage(Place.Chests, TabName) { bench };
        // The opening is made along with the page, so Hide, ClickMain and EnterButton can ask
        // opening.IsOpen before any chest was opened.
        page.Cover(new ChestOpening().Out(out opening));
        return page;
    }

    public void Refresh()
    {
        // Also decides the bar: below 10 it counts experience against entry [level] of the step
        // table, GearSteps for gear. From 10 on no further step is looked up and the bar stands
        // full.
        var level = Chests.Level(chosen);
        bench.head.title.Text = RewardText.Write($"{{txt_chest_{NameKey(chosen)}}}");
        picture.Chest = chosen;
        txtLevel.Text = Text("txt_pass_level", level);
        if (level < 10)
            progress.Count(ItemManager.GetEXPChestUI((int)chosen), (IsGear ? ChestContents.GearSteps : ItemManager.expChestLv)[level]);
        else
            (progress.Value, progress.text.Text) = (1, Text("title_max"));
        for (var i = 0; i < chests.Length; i++)
        {
            var count = ItemManager.GetChest(chests[i]);
            cells[i].Chosen = chests[i] == chosen;
            counts[i].Text = "x" + count.ToString(CultureInfo.InvariantCulture);
            counts[i].Tint = count > 0 ? Ink.White : Ink.Dim;
        }
        ShowInside(level);
        ShowMain();
        ShowThree();
        ShowFree();
    }

    /// <summary>
    /// The texts say "military" where the pictures say "gear", so NameOf alone would lead to the
    /// key txt_chest_gear.
    /// </summary>
    static string NameKey(TypeChest chest) => chest == TypeChest.MilitaryChest ? "military" : ChestPicture.NameOf(chest);

    void ShowInside(int level)
    {
        // Relies on DestroyNow taking the child out at once: the next one then moves to index 0
        // and the count falls until the loop ends.
        while (inside.Transform.Count > 0)
            inside.Transform[0].Host.DestroyNow();
        // Gear has one cell for each rarity from Common to Immortal, and the rarity's number is
        // the index into GearRates.
        if (IsGear)
            for (var rarity = BattleGearRarity.Common; rarity <= BattleGearRarity.Immortal; rarity++)
                inside.Add(new ItemCell(GearPart.Icon(BattleGearType.DMG), $"{Decimal(ChestContents.GearRates(level)[(int)rarity])}%", rarity.Look(), Thing)
                    .WithTip(rarity.Name()));
        else
        {
            // Holds the kinds that have been met. Each place is represented by its likeliest new
            // kind; a place with nothing new yields the default item, which the pattern drops. Two
            // places that hold only the same kind thus give one cell.
            var shown = new HashSet<TypeRewardAll>();
            foreach (var place in ChestContents.Of(chosen, level))
                if (place.OrderByDescending(static item => item.Rate).FirstOrDefault(item => shown.Add(item.Kind)) is { Kind: not TypeRewardAll.NONE } item)
                {
                    // The amount 1 is overwritten at once. A place with a single item shows its
                    // chance; one with several shows the most it can give, so Most 5 and Unit 100
                    // give 500, and Most 1 shows nothing.
                    var cell = RewardLook.Cell(item.Kind, 1, Thing);
                    cell.amount.Text = place.Length == 1 ? $"{Decimal(item.Rate)}%" : item.Most > 1 ? $"≤ {Grouped(item.Most * item.Unit)}" : "";
                    inside.Add(cell);
                }
        }
        inside.Rebuild();
        // These counts are written out here and not read from ChestContents, so they must be kept
        // in step with it by hand.
        header.caption.Text = IsGear ? Text("txt_chest_parts") : Text("txt_chest_things", chosen switch
        {
            TypeChest.NormalChest => "3",
            TypeChest.EpicChest => "5",
            _ => "5–6",
        });
        // This text and the target row lie at almost the same height, -86 and -84. The text is
        // therefore empty whenever IsGear turns the row on.
        txtGrows.Text = level < 10 && !IsGear ? Text("txt_chest_grows") : "";
        target.Host.SetActive(IsGear);
        ShowTarget();
    }

    /// <summary>
    /// Follows the same cases as OpenOrBuy, which decides what the click does, so change both
    /// together. Chests.Price is 0 for gear, which is why a player without gear chests is offered
    /// the pack of ten instead of a crystal price.
    /// </summary>
    void ShowMain()
    {
        var count = Owned;
        main.Text = count > 0 ? Text("btn_open") : Text("btn_buy");
        if (count > 0)
            main.ShowNoPrice(Text("txt_chests_left", count));
        else if (IsGear)
        {
            main.Text = Text("btn_buy_ten");
            main.Costs(TenGearChests);
        }
        else
            main.Set("crystal", Chests.Price(chosen), GoldInapp.CheckCrystal(Chests.Price(chosen)));
    }

    void ShowThree()
    {
        // Gear is left out because Chests has no Kind for it, and OpenPaid opens only the chests
        // that have one.
        three.Host.SetActive(!IsGear && ItemManager.PlayerLevel >= HomeController.FirstShopLevel);
        three.Costs(Three);
        three.note.Text = "x3";
    }

    void ShowFree()
    {
        for (var i = 0; i < chests.Length; i++)
            ribbons[i].Host.SetActive(Chests.IsFree(chests[i]));
        // Null for gear, which no video opens; above zero while the player must wait; zero or less
        // once the time is over.
        var wait = Chests.FreeIn(chosen);
        free.Host.SetActive(wait != null);
        // IsFree also asks for a ready video, so the button can be in view with its wait over and
        // still not react.
        free.Interactable = Chests.IsFree(chosen);
        // Comparing null with zero gives false, so Value is read only where there is one.
        free.ShowNoPrice(wait > TimeSpan.Zero ? wait.Value.ToShortText() : RewardVideo.Word());
    }

    /// <summary>For whose ship the parts should be; one after another of those that the player has and that need some, and none.</summary>
    void Aim(int by)
    {
        // Ship 0 means none and passes the filter unconditionally, so the list is never empty.
        // Ships count from 1 here but from 0 in IsComplete, hence ship - 1.
        var ships = Enumerable.Range(0, SyncDataUtil.MAX_SHIP + 1)
            .Where(static ship => ship == 0 || ItemManager.OwnsShip(ship) && !BattleGearManager.IsComplete(ship - 1)).ToList();
        // A target that has dropped out of the list gives -1, which Max turns into the place of
        // none. Adding Count keeps a step back from going negative: with ships 0, 2, 5, going back
        // from 0 gives (0 - 1 + 3) % 3 = 2, ship 5, and going on from 5 gives 0.
        BattleGearManager.SetTargetShip(ships[(Math.Max(0, ships.IndexOf(BattleGearManager.GetTargetShip())) + by + ships.Count) % ships.Count]);
        ShowTarget();
    }

    void ShowTarget()
    {
        var ship = BattleGearManager.GetTargetShip();
        txtTarget.Text = ship == 0 ? Text("txt_gear_for_any") : Text("txt_gear_for", ShipName(ship));
    }

    void ClickInfo() => UIChestInfo.Show(chosen);
}
