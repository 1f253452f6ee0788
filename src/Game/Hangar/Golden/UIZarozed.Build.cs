/*
 * Lays out the page on which golden ships are put together, and writes the player's state onto it.
 * Build makes the elements and keeps those that change in fields; Refresh fills them from
 * ZarozedManager, GoldenCraft and the page's own indexShip and slotSelected. Nothing here watches
 * those sources, so whoever changes the ship, the selection or the stock has to call Refresh
 * again, as Choose, ClickSelectPart and EndWaiting do. Refresh reads the part counts once and
 * passes them to ShowPart and ShowWanted, and the level to ShowButtons. Cell stands apart: it
 * makes a single part's cell, which the chest opening and the history use too.
 */
using System.Globalization;
using static Torvane.TypeZarozedShip;

namespace Torvane;

// How the golden ships' page looks.
public partial class UIZarozed
{
    const float PartSide = 112, High = 300;

    /// <summary>A golden vision of what is still to be made.</summary>
    static readonly Look vision = new() { Flash = 0.35f, FlashColor = Ink.Gold, Additive = 0.7f };
    static readonly Look light = new() { Additive = 1 };

    public Bench bench;
    public Image picture, shine;
    public StarRow golden;
    public SideCard want, history;
    public ScrollView strip;
    public Label txtChests, txtKeys, txtPieces, txtWanted;
    public ProgressBar progress;
    public PriceButton main;
    public SideButton merge, ways;
    public ChestOpening opening;

    /// <summary>
    /// Sized for the ship with the most parts, 15, so that one set of cells serves every ship.
    /// ShowPart hides those that the ship on view does not need.
    /// </summary>
    readonly ItemCell[] parts = new ItemCell[ZarozedManager.totalPart.Max()];
    Badge arrow;

    static SOZarozedShip[] Ships => SOZarozedShip.soGoldenShip;

    /// <summary>A part as a cell, with its ship's own picture.</summary>
    internal static ItemCell Cell(TypeRewardAll kind, float size)
    {
        // The indices are cut out of the reward's name, so kind must be a golden part; ShowChest
        // and the history pass only parts. A name ending in 23 gives (1, 2): the caption counts
        // from 1 and says ship 2, part 3, while the picture is looked up from 0.
        var (ship, part) = ZarozedManager.GetShipPartIndex(kind, GOLDEN);
        var cell = new ItemCell("gear", Text(() => Text(() => $"{ShipName(ship + 1)} {(part + 1).ToRoman()}")), Tier.Legend, size, () => UIItemInfo.Show(kind));
        cell.icon.At(0, size * 0.18f).Scaled(0.8f).Picture = Ships[ship].sprPart[part];
        (cell.amount.Wrap, cell.amount.Vertical, cell.amount.Size, cell.amount.Rect.Height) = (true, VerticalAlign.Bottom, size * 0.17f, size * 0.4f); // two lines for long names
        return cell;
    }

    /// <summary>
    /// Show calls Choose, and so Refresh, before it opens the page. Whatever Refresh writes to must
    /// therefore be assigned here, or the first Show fails on a null field.
    /// </summary>
    protected override Element Build()
    {
        var thing = new Image("ui/glow", High * 1.5f, High, Ink.Gold.Fade(0.5f)) { Look = light }.Out(out shine);
        thing.Add(new Image(Picture.White, High, High) { KeepAspect = true }.Out(out picture));
        for (var i = 0; i < parts.Length; i++)
        {
            // A for loop has one variable for all its rounds. Without this copy every cell would
            // report parts.Length when clicked, not its own part.
            var part = i;
            parts[i] = new ItemCell("gear", "", size: PartSide, clicked: () => ClickSelectPart(part));
        }
        bench = new Bench("", thing, () => Step(-1), () => Step(1), new IconButton("help", UIZarozedInfo.Show, 72).WithTip(Text("btn_info")))
        {
            Bench.Strip(parts).Out(out strip),
            Bench.Panel(
                new ProgressBar(600, 0, Ink.Gold, 34, "").At(0, 78).Out(out progress),
                new Row(16)
                {
                    Stock("chest", "chest-golden", Text("txt_chest_zarozed"), out txtChests),
                    Stock("key", null, Text("txt_zarozed_key"), out txtKeys), Stock("key", "silver", Text("txt_zarozed_key_piece"), out txtPieces),
                }.At(0, 4),
                new Label("", 22, Ink.Ice, 620, 62, wrap: true).At(0, -76).Out(out txtWanted)),
            Bench.Buttons(new PriceButton("", ClickMain, 384, 118, "gold").WithArrow(out arrow).Out(out main),
                new SideButton("", ClickMerge, 278, 118, "link").Out(out merge),
                new SideButton(Text("btn_ways_to_win"), UIZarozedWays.Show, 278, 118).Out(out ways)),
        };
        merge.caption.Size = 30;
        bench.under.Add(new StarRow(0, GoldenCraft.HighestLevel, 40).Out(out golden));
        bench.left.Add(new SideCard("target", Text("btn_wanted"), ClickSelectTargetShip).Out(out want));
        bench.right.Add(new SideCard("list", Text("btn_history"), ClickHistory).Out(out history));
        var page = new PlacePage(Place.Chests, TabName) { bench };
        // Lies over the bench. While it is open, Hide and EnterButton turn to it instead of the
        // page.
        page.Cover(new ChestOpening().Out(out opening));
        return page;
    }

    /// <summary>
    /// The ship count is added before the remainder is taken, since -1 % n stays -1 in C#. From
    /// ship 0 a step back gives (0 - 1 + n) % n = n - 1, the last ship; a step on from there gives
    /// 0.
    /// </summary>
    void Step(int by) => Choose((indexShip + by + SyncDataUtil.MAX_ZAROZED_SHIP) % SyncDataUtil.MAX_ZAROZED_SHIP);

    public void Refresh()
    {
        // The counts become an array because they are gone through several times below; ShowPart
        // also takes the number of cells to show from its length.
        var (level, counts) = (ZarozedManager.GetZarozedShipLv(indexShip, GOLDEN), GoldenCraft.Owned(indexShip).ToArray());
        bench.head.title.Text = ShipName(indexShip + 1);
        picture.Picture = Ships[indexShip].iconShip;
        picture.Look = level > 0 ? null : vision;
        picture.Tint = Color.White.Fade(level > 0 ? 1 : 0.75f);
        shine.Tint = Ink.Gold.Fade(level > 0 ? 0.6f : 0.25f);
        golden.Count = level;
        // Goes over all the cells, not only this ship's, so that those left over from a ship with
        // more parts are hidden.
        for (var i = 0; i < parts.Length; i++)
            ShowPart(i, counts);
        // Counts kinds of part, not pieces: counts of 3, 0 and 1 fill two of three.
        progress.Count(counts.Count(static count => count > 0), counts.Length);
        (txtChests.Text, txtKeys.Text) = (Count(ZarozedManager.GetZarozedChest(GOLDEN)), Count(ZarozedManager.GetZarozedKey()));
        txtPieces.Text = $"{ZarozedManager.GetZarozedKeyPiece()}/{GoldenCraft.REQUIRE_KEY_PIECE}";
        ShowWanted(counts);
        ShowButtons(level);
    }

    void ShowPart(int part, int[] counts)
    {
        var cell = parts[part];
        // A ship of 8 parts shows cells 0 to 7 and hides 8 to 14. The return below must come
        // before counts and sprPart are read at an index that the ship does not have.
        cell.Host.SetActive(part < counts.Length);
        if (part >= counts.Length)
            return;
        // A part may be chosen more than once, so this is a number and not a yes or no. With 3
        // owned and 2 chosen the cell says "2 / 3", with none chosen "x3".
        var taken = slotSelected.Count(slot => slot == part);
        cell.icon.Picture = Ships[indexShip].sprPart[part];
        cell.icon.Look = counts[part] > 0 ? null : vision;
        cell.icon.Tint = Color.White.Fade(counts[part] > 0 ? 1 : 0.55f);
        cell.Tier = counts[part] > 0 ? Tier.Legend : Tier.Common;
        cell.amount.Text = taken > 0 ? $"{taken} / {counts[part]}" : Count(counts[part]);
        cell.Chosen = taken > 0;
    }

    void ShowWanted(int[] counts)
    {
        var canHaveMore = ZarozedManager.TakesParts(indexShip);
        want.Host.SetActive(canHaveMore);
        // The target is kept from 1, with 0 for none, while indexShip counts from 0.
        var isWanted = ZarozedManager.GetTargetShip() == indexShip + 1;
        want.face.Tint = isWanted ? Ink.Gold : Color.White;
        want.caption.Tint = isWanted ? Ink.Gold : Ink.Ice;
        // The failed count is -1 until the service has told, which would promise SureAfter + 1
        // draws; the upper bound stops that. The lower bound keeps the text from promising 0 draws
        // or fewer once the count reaches SureAfter.
        var draws = Math.Clamp(GoldenCraft.SureAfter - ZarozedManager.GetFailedCount(), 1, GoldenCraft.SureAfter);
        // A ship at its highest level gets the hint about merging, and only if two or more parts
        // are left, as a merge takes two. Below that level a full set comes before the question of
        // which ship is wanted.
        txtWanted.Text = !canHaveMore ? counts.Sum() > 1 ? Text("txt_golden_help_merge") : ""
            : Array.TrueForAll(counts, static count => count > 0) ? Text("txt_golden_complete")
            : isWanted ? Text("txt_golden_sure", draws) : Text("txt_golden_want", GoldenCraft.SureAfter);
    }

    void ShowButtons(int level)
    {
        // The order is crafting, then chests, then keys, the same as in ClickMain. Change both
        // together, or the button will name one thing and do another.
        var (canCraft, chests, keys) = (GoldenCraft.CanCraft(indexShip), GoldenCraft.ChestsToOpen, GoldenCraft.KeysToCraft);
        main.Host.SetActive(canCraft || chests > 0 || keys > 0);
        main.Text = Text(canCraft ? level == 0 ? "btn_make_golden" : "title_upgrade" : chests > 0 ? "btn_open" : "btn_make_key");
        if (canCraft || chests > 0)
            main.ShowNoPrice(canCraft ? Text("txt_lv_x", level + 1) : Count(chests));
        else
            main.Set(Atlas.Load(Icon.PathOf("key"), "silver"), keys * GoldenCraft.REQUIRE_KEY_PIECE, true);
        arrow.Count = -1;
        // Merge and ways take turns: the first chosen part brings up merge, and letting go of the
        // last brings back ways.
        merge.Host.SetActive(slotSelected.Count > 0);
        ways.Host.SetActive(slotSelected.Count == 0);
        merge.Text = Text("btn_merge_parts", slotSelected.Count, GoldenCraft.ToMerge);
        merge.Interactable = slotSelected.Count == GoldenCraft.ToMerge;
    }

    static string Count(int owned) => "x" + owned.ToString(CultureInfo.InvariantCulture);

    static Well Stock(string icon, string palette, string tip, out Label count)
    {
        var sign = new Icon(icon, 48) { Picture = Atlas.Load(Icon.PathOf(icon), palette) };
        return new Well(190, 66)
        {
            sign.Pin(0, 0.5f).At(16, 0), new Label("", 27, width: 110, height: 40, align: Align.Left).Pin(0, 0.5f).At(76, 0).Out(out count),
        }.WithTip(tip);
    }
}
