/*
 * Lays out a row of stops to the right of the player's ship: the next ship for sale, then coming
 * levels in rising order, then what is left to win once the campaign is won. The constructor works
 * out how many stops fit and spreads them over the width. Levels and goals are built once, while
 * the ship's stop is thrown away and built anew when the money for it changes. A ship number of 0
 * means none is left to buy, and its place goes to another stop.
 */
namespace Torvane;

/// <summary>
/// What lies ahead of the player: the next boosters, modes and bosses with
/// their levels, and always the next ship, with how much of its price is
/// there. Who has won the last level sees how far he is with what is left.
/// </summary>
public sealed class Road : Tile
{
    public const float High = 116;
    const float Side = 58, Step = 91, Start = 44, End = 54, StopY = 14, Inner = Side * 0.66f;

    /// <summary>The levels of what it shows.</summary>
    public List<int> levels = [];

    /// <summary>The next ship that the player can have, from 1; 0 once he has all that are sold.</summary>
    public int ship;

    /// <summary>Leads to that ship.</summary>
    public Button shipStop;

    public Label shipNote;

    public Action<int> select;
    public float shipAt;
    public int shownMoney;

    /// <summary>In place of levels, once the campaign is won.</summary>
    public List<Button> goals = [];

    Road() { }

    /// <param name="select">Hears the ship's number.</param>
    public Road(float width, Action clicked, Action<int> select) : base(width, High, clicked)
    {
        (ship, this.select) = (NextShip(), select);
        // The 18 extra units let one more stop in when the steps shrink only a little. At a width
        // of 640 this is 560 / 91, so 6 stops, which then stand 542 / 6 = 90.3 apart.
        var room = (int)((width - Start - End + 18) / Step);
        // Ahead yields its groups one after another, so they must be sorted before the nearest are
        // taken. The ship's stop uses up one place.
        var ahead = Ahead(ItemManager.PlayerLevel).OrderBy(static stop => stop.Level).Take(ship == 0 ? room : room - 1).ToList();
        var left = ItemManager.IsCampaignWon ? Left().Take(ship == 0 ? room : room - 1).ToList() : [];
        var count = ahead.Count + left.Count + (ship == 0 ? 0 : 1);
        // The step stretches so that few stops still fill the width. The Max avoids a division by
        // zero when there is nothing to show.
        var (from, step) = (-width / 2 + Start, (width - Start - End) / Math.Max(1, count));
        Add(new Image(Picture.White, step * count, 4, Ink.Cyan.Fade(0.7f)) { Look = new() { Additive = 1 } }.At(from + step * count / 2, StopY));
        Add(ShipPicture.OfPlayer(54).Resting().Turned(-90).At(from, StopY));
        var at = from;
        if (ship > 0)
        {
            // The place is stored because ShowShip puts the rebuilt stop there again, long after
            // this constructor has ended.
            shipAt = at += step;
            ShowShip();
        }
        foreach (var (level, sign, hint) in ahead)
        {
            // The list is still empty only on the first pass, so the nearest level alone gets the
            // bright disc and golden label.
            var isNext = levels.Count == 0;
            // The picture is made here by calling sign, thus only for stops that are shown.
            Add(new Image("ui/round", Side, Side, palette: isNext ? null : "dark") { sign().At(0, 1) }.WithTip(hint).At(at += step, StopY));
            Add(new Label(Text("txt_level_short", level), 19, isNext ? Ink.Gold : Ink.Dim, step - 8, 26).At(at, -36));
            levels.Add(level);
        }
        foreach (var (icon, have, all, hint, open) in left)
        {
            var note = new Label($"{have}/{all}", 19, Ink.Gold, step - 4, 26);
            goals.Add(Stop(new Icon(icon, Inner), have / (float)all, false, note, hint, open));
            Add(goals[^1].At(at += step, 0));
        }
    }

    /// <summary>Gifts and rewards come in while the screen is open.</summary>
    protected override void OnBegin() => Every(1, 1, () =>
    {
        // The stop is rebuilt only when the amount differs from the one last drawn.
        if (ship > 0 && ShipPrice.OfUnlock(ship).Owned != shownMoney)
            ShowShip();
    });

    /// <summary>A ring fills as the money grows.</summary>
    void ShowShip()
    {
        // The old stop has to go first, or two would lie on each other. On the first call there is
        // none yet.
        shipStop?.Host.DestroyNow();
        var price = ShipPrice.OfUnlock(ship);
        shownMoney = price.Owned;
        // Clamped, since the player may own more than the price. The percentage is cut off, not
        // rounded: 199 of 200 shows 99%, not 100%.
        var share = Math.Clamp(price.Owned / (float)price.Amount, 0, 1);
        var note = new Row(4) { new Icon(price.Icon, 22), new Label($"{(int)(share * 100)}%", 20, price.HasMoney ? Ink.Green : Ink.Gold).Out(out shipNote) };
        var hint = $"<color=yellow>{ShipName(ship)}</color>\n{Grouped(Math.Min(price.Owned, price.Amount))} / {Grouped(price.Amount)}";
        Add(shipStop = Stop(new ShipPicture(ship, 0, Side * 0.86f).Resting(), share, price.HasMoney, note, hint, () => select(ship)).At(shipAt, 0));
    }

    static Button Stop(Element picture, float share, bool isReady, Element note, string hint, Action clicked)
    {
        // The order makes the ring: a dark disc of 64, a coloured one of the same size filled as
        // far as the share goes, and a dark one of 50 on top, which leaves a rim 7 wide.
        var stop = new Button(Step - 4, High - 8, clicked)
        {
            new Image("ui/round", Side + 6, Side + 6, palette: "dark").At(0, StopY),
            new Image("ui/round", Side + 6, Side + 6, palette: isReady ? "green" : "gold") { Kind = ImageKind.Filled, Fill = FillKind.Radial360, FillOrigin = 2, Amount = share }.At(0, StopY),
            new Image("ui/round", Side - 8, Side - 8, palette: "dark").At(0, StopY),
            picture.At(0, StopY), note.At(0, -36),
        };
        stop.WithTip(hint);
        if (isReady)
            stop.Add(new Badge(-1, 30) { IsArrow = true }.Pin(1, 1).At(-6, -4));
        return stop;
    }

    /// <summary>What there is to win after the last level, the nearest first.</summary>
    static IEnumerable<(string Icon, int Have, int All, string Hint, Action Open)> Left()
    {
        var stars = ItemManager.GetAllCurrentStar();
        if (StarGate.Next(stars) is { } gate)
            yield return ("star", stars, gate.Stars, StarGate.Promise(stars), static () => HomeController.Instance.ClickPlay());
        // Ships without a golden level, led by the one with the most different parts in hand;
        // among equals the lower number stays first. Numbers count from 0 here, so ShipName gets
        // one more.
        var golden = Enumerable.Range(0, SyncDataUtil.MAX_ZAROZED_SHIP).Where(static ship => ZarozedManager.GetZarozedShipLv(ship, TypeZarozedShip.GOLDEN) == 0)
            .Select(static ship => (Ship: ship, Parts: ZarozedManager.Parts(ship, TypeZarozedShip.GOLDEN).Count(static count => count > 0)))
            .OrderByDescending(static ship => ship.Parts).ToList();
        if (golden.Count > 0)
            yield return ("key", golden[0].Parts, ZarozedManager.totalPart[golden[0].Ship],
                $"<color=yellow>{ShipName(golden[0].Ship + 1)}</color>\n{Text("btn_golden")}", () => UIZarozed.Show(golden[0].Ship));
        var (won, ofBosses) = OnlyBossTypeManager.Stars;
        if (won < ofBosses)
            yield return ("skull", won, ofBosses, Text("txt_boss_stars", won, ofBosses), static () => UIChooseLevel.GoTo(ref NewQuestManager.isGoBoss));
        var (flown, ofHeroes) = (HeroWorld.Won, HeroWorld.Count * HeroWorld.Levels);
        if (flown < ofHeroes)
            yield return ("medal", flown, ofHeroes, Text("txt_stages_completed", flown, ofHeroes),
                static () => UIChooseLevel.GoTo(ref NewQuestManager.isGoHero));
    }

    /// <summary>Ships are sold in their order.</summary>
    static int NextShip() => Enumerable.Range(1, IconPickUpgrade.LastSoldShip).FirstOrDefault(static ship => !ItemManager.OwnsShip(ship));

    /// <summary>Far more than is shown: only what is gets its picture.</summary>
    static IEnumerable<(int Level, Func<Element> Sign, string Hint)> Ahead(int level)
    {
        // Boosters and hints are paired by position, so both lists must keep the same order; a
        // booster beyond the last hint would be dropped.
        foreach (var (booster, hint) in Booster.All().Zip(BoosterPicker.hints))
            if (booster.level > level)
                yield return (booster.level, () => Sign(RewardLook.Of(booster.kinds[0]).Icon), Text(hint));
        if (level < SyncDataUtil.LEVEL_EVOLVE_OPEN)
            yield return (SyncDataUtil.LEVEL_EVOLVE_OPEN, static () => new Icon("evolve", Inner), Text("txt_evolve_opens", SyncDataUtil.LEVEL_EVOLVE_OPEN));
        if (level < UIChooseLevel.EndlessFrom)
            yield return (UIChooseLevel.EndlessFrom, static () => new Icon("map/endless", Inner), Text("btn_endless"));
        if (ItemManager.IsCampaignWon)
            yield break;
        // The division rounds up to the next boss, and a boss on the player's own level still
        // counts. If one came at each fifth level, level 11 would give 15 / 5 = 3, the boss of
        // level 15, and level 10 would give 2, its own.
        for (var boss = (level + LevelManager.BossEvery - 1) / LevelManager.BossEvery; boss <= SyncDataUtil.MAX_LEVEL / LevelManager.BossEvery; boss++)
        {
            // Declared inside the loop, so that each picture function, called later, keeps its own
            // level.
            var at = boss * LevelManager.BossEvery;
            yield return (at, () => LevelOutlook.BossOf(at) is { } path ? Portrait.OfBoss(path, Side * 0.94f, Side * 0.8f) : new Icon("skull", Inner),
                Text("txt_boss_name" + boss));
        }
    }

    static Image Sign(Picture icon) => new(icon, Inner, Inner) { KeepAspect = true };
}
