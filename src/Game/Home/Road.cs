namespace Torvane;

/// <summary>What lies ahead of the player: the next boosters, modes and bosses with their levels, and always the next ship, with how much of its price is there.</summary>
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

    Road() { }

    /// <param name="select">Hears the ship's number.</param>
    public Road(float width, Action clicked, Action<int> select) : base(width, High, clicked)
    {
        ship = NextShip();
        var room = (int)((width - Start - End + 18) / Step);
        var ahead = Ahead(ItemManager.PlayerLevel).OrderBy(static stop => stop.Level).Take(ship == 0 ? room : room - 1).ToList();
        var count = ahead.Count + (ship == 0 ? 0 : 1);
        var (from, step) = (-width / 2 + Start, (width - Start - End) / Math.Max(1, count));
        Add(new Image(Picture.White, step * count, 4, Ink.Cyan.Fade(0.7f)) { Look = new() { Additive = 1 } }.At(from + step * count / 2, StopY));
        Add(ShipPicture.OfPlayer(54).Resting().Turned(-90).At(from, StopY));
        var at = from;
        if (ship > 0)
            Add(shipStop = ShipStop(() => select(ship)).At(at += step, 0));
        foreach (var (level, sign, hint) in ahead)
        {
            var isNext = levels.Count == 0;
            Add(new Image("ui/round", Side, Side, palette: isNext ? null : "dark") { sign().At(0, 1) }.WithTip(hint).At(at += step, StopY));
            Add(new Label(Text("txt_lv_x", level), 19, isNext ? Ink.Gold : Ink.Dim, step - 8, 26).At(at, -36));
            levels.Add(level);
        }
    }

    /// <summary>A ring fills as the money grows.</summary>
    Button ShipStop(Action clicked)
    {
        var price = ShipPrice.OfUnlock(ship);
        var share = Math.Clamp(price.Owned / (float)price.Amount, 0, 1);
        var ink = price.HasMoney ? Ink.Green : Ink.Gold;
        var stop = new Button(Step - 4, High - 8, clicked)
        {
            new Image("ui/round", Side + 6, Side + 6, palette: "dark").At(0, StopY),
            new Image("ui/round", Side + 6, Side + 6, palette: price.HasMoney ? "green" : "gold") { Kind = ImageKind.Filled, Fill = FillKind.Radial360, FillOrigin = 2, Amount = share }.At(0, StopY),
            new Image("ui/round", Side - 8, Side - 8, palette: "dark").At(0, StopY),
            new ShipPicture(ship, 0, Side * 0.86f).Resting().At(0, StopY),
            new Row(4) { new Icon(price.Icon, 22), new Label($"{(int)(share * 100)}%", 20, ink).Out(out shipNote) }.At(0, -36),
        };
        stop.WithTip($"<color=yellow>{ShipName(ship)}</color>\n{Grouped(Math.Min(price.Owned, price.Amount))} / {Grouped(price.Amount)}");
        if (price.HasMoney)
            stop.Add(new Badge(-1, 30) { IsArrow = true }.Pin(1, 1).At(-6, -4));
        return stop;
    }

    /// <summary>Ships are sold in their order.</summary>
    static int NextShip() =>
        Enumerable.Range(1, IconPickUpgrade.LastSoldShip).FirstOrDefault(static ship => ShipStage.HasLook(ship) && !ItemManager.OwnsShip(ship));

    /// <summary>Far more than is shown: only what is gets its picture.</summary>
    static IEnumerable<(int Level, Func<Element> Sign, string Hint)> Ahead(int level)
    {
        foreach (var (booster, hint) in Booster.All().Zip(BoosterPicker.hints))
            if (booster.level > level)
                yield return (booster.level, () => Sign(RewardLook.Of(booster.kinds[0]).Icon), Text(hint));
        if (level < SyncDataUtil.LEVEL_EVOLVE_OPEN)
            yield return (SyncDataUtil.LEVEL_EVOLVE_OPEN, static () => new Icon("evolve", Inner), Text("txt_evolve_opens", SyncDataUtil.LEVEL_EVOLVE_OPEN));
        if (level < UIChooseLevel.EndlessFrom)
            yield return (UIChooseLevel.EndlessFrom, static () => new Icon("map/endless", Inner), Text("btn_endless"));
        if (ItemManager.IsCampaignWon)
            yield break;
        for (var boss = (level + LevelManager.BossEvery - 1) / LevelManager.BossEvery; boss <= LevelContent.LastCampaignLevel / LevelManager.BossEvery; boss++)
        {
            var at = boss * LevelManager.BossEvery;
            yield return (at, () => LevelOutlook.BossOf(at) is { } path ? Portrait.OfBoss(path, Side * 0.94f, Side * 0.8f) : new Icon("skull", Inner), Text("txt_boss_name" + boss));
        }
    }

    static Image Sign(Picture icon) => new(icon, Inner, Inner) { KeepAspect = true };
}
