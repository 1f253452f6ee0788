/*
 * Turns rivals beaten into master points and spends them on trades. The modes table drives the
 * quests: Ready compares its counts with the targets and leaves out what is claimed, and the
 * signs, the badges, the claim button and the final payout all read Ready. Points also come from a
 * video and from paid packs; a purchase carries the event's version, so GivePoints can tell
 * whether it still belongs to the running event. Mode and quest count from 0, packs and trades
 * from 1.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The duellists' event: rivals beaten in four modes pay master points, which buy pilots and looks.</summary>
sealed class UIEventPVP : MiniEventPlace<UIEventPVP>
{
    const string Icon = "swords";
    /// <summary>
    /// Each Targets array must hold Quests numbers, since Ready and Tasks index it that far. The
    /// four modes make 4 * 6 = 24 quests, the total shown at the door, where a reached target
    /// counts whether claimed or not.
    /// </summary>
    const int Quests = 6, VideosADay = 5;

    /// <summary>By mode: its name, how many rivals the player has beaten there, and how many the quests ask for.</summary>
    static readonly (string Name, Func<int> Beaten, int[] Targets)[] modes =
    [
        ("txt_1vs1", ItemManager.GetOPDefeatedPvP1vs1, [3, 6, 10, 15, 20, 25]), ("txt_2vs2", ItemManager.GetOPDefeatedPvP2vs2, [4, 8, 13, 18, 24, 30]),
        ("txt_1vs3", ItemManager.GetOPDefeatedPvP1vs3, [3, 6, 10, 15, 20, 25]),
        ("btn_survival", ItemManager.GetOPDefeatedSurvival, [50, 100, 150, 200, 250, 300]),
    ];

    /// <summary>What the paid packs hold.</summary>
    static readonly (string Product, int Coins)[] packs = [("pvpevent199", 150), ("pvpevent499", 450), ("pvpevent999", 1000), ("pvpevent1999", 2200)];

    /// <summary>
    /// The mode whose quests are shown. It outlives the sheet, so the chosen tab is still chosen
    /// after Refresh builds Tasks again.
    /// </summary>
    int currentMode;

    protected override MiniEvent Kind => MiniEvent.PVP_CHAMPION;

    /// <summary>
    /// A tap turns to the shop tab, where the video and the packs give points.
    /// </summary>
    protected override Element Wallet => new Wallet((Purse.MasterPoints.Icon, static () => Purse.MasterPoints.Owned(), () => place.Turn(ShopTab)));

    protected override TabbedPage.Leaf[] Leaves =>
    [
        new("list", TasksTab, Tasks) { Sign = Waiting },
        new("star", TradesTab, () => Cards(Trades, Icon, Refresh).At(0, -20)) { Sign = static () => -Math.Sign(Trades.Count(static trade => trade.IsReady)) },
        new("shop", ShopTab, Shop) { Sign = static () => Video.IsReady ? -1 : 0 },
    ];

    protected override (string, Action)[] Tests =>
    [
        ("200 points", static () => ItemManager.SetEventCoinPVP(200)), ("2 rivals, 1 vs 1", static () => ItemManager.SetOPDefeatedPvP1vs1(2, 0)),
        ("2 rivals, 2 vs 2", static () => ItemManager.SetOPDefeatedPvP2vs2(2, 0)),
        ("2 rivals, 1 vs 3", static () => ItemManager.SetOPDefeatedPvP1vs3(2, 0)),
        ("10 rivals, survival", static () => ItemManager.SetOPDefeatedSurvival(10, 0)),
    ];

    /// <summary>
    /// Entry, price in points, and how often it can be had. The entry also picks the saved counter,
    /// so new trades belong at the end.
    /// </summary>
    static EventTrade[] Trades =>
    [
        Trade(1, 50, 20, new PackItem(TICKET_MINISHIP, 1)), Trade(2, 70, 20, new PackItem(STONE_RANDOM, 1)), Trade(3, 100, 15, new PackItem(PIECE, 1)),
        Trade(4, 1200, 3, new PackItem(ZAROZED_CHEST, 1)), Trade(5, 2500, 1, new(DRONE3_SKIN6, 1), new(CHRONO_SHARD, 15)),
        Trade(6, 3000, 1, new(DRONE1_SKIN5, 1), new(CHRONO_SHARD, 15)),
        Trade(7, 2000, 1, Pilot(GAMESTATE.EVENT_PVP_PILOT, 1), new(CHRONO_SHARD, 10)), Trade(8, 3500, 1, new(SKIN_SHIP_44, 1), new(CHRONO_SHARD, 20)),
        Trade(9, 7000, 1, new(SKIN_SHIP_121, 1), new(CHRONO_SHARD, 50)),
    ];

    /// <summary>
    /// It has no Costs: the video is the price, up to five times.
    /// </summary>
    static EventTrade Video => new(new(EVENT_COIN_PVP, 20), new(ENERGY, 10))
    {
        Limit = VideosADay, Video = (PlacementName.MiniEventPVP, GAMESTATE.VIDEO_EVENT_PVP_CD),
        Count = ItemManager.GetVideoEventCoinPVP, CountOne = static () => ItemManager.SetVideoEventCoinPVP(1),
    };

    [Gives]
    static Source Prizes() => Source.OfEvent(MiniEvent.PVP_CHAMPION, KindsOf(Trades));

    /// <summary>The event of the duels, with quests for each kind of them.</summary>
    [Enters(MiniEvent.PVP_CHAMPION)]
    static MiniEventDoor Door() => new(Show)
    {
        Sign = Waiting, Rest = Rest,
        Prizes = static () => (modes.Sum(static mode => mode.Targets.Count(target => mode.Beaten() >= target)), modes.Length * Quests),
    };

    /// <summary>Points that come when their event is over are worth crystals.</summary>
    [Grants(IapStatus.PvPEvent)]
    static void GivePoints(Purchase purchase)
    {
        // Whole division drops the rest: 150 points become 7 crystals, 450 become 22.
        const int ForACrystal = 20;
        // Packs are numbered from 1, as Shop sends them, so pack 1 is the entry at index 0.
        var coins = packs[purchase.Pack - 1].Coins;
        // Extra is the version at the time of buying. If it is no longer the current one, the
        // points would be of no use and crystals are given.
        if (purchase.Extra == GAMESTATE.versionMiniEvent)
            purchase.Give(EVENT_COIN_PVP, coins);
        else
            purchase.Give(CRYSTAL, coins / ForACrystal);
    }

    /// <summary>
    /// Saved limits count from 0 and entries from 1, hence entry - 1; the report gets the entry
    /// itself.
    /// </summary>
    static EventTrade Trade(int entry, int coins, int limit, params PackItem[] gives) => new(gives)
    {
        Costs = [(Purse.MasterPoints, coins)], Limit = limit, IsAsked = false, Report = token => UpdateProfileBehaviour.OnExchangeEventPvp(entry, token),
        Count = () => ItemManager.GetLimitExchangeEventPVP(entry - 1), CountOne = () => ItemManager.SetLimitExchangeEventPVP(entry - 1, 1),
    };

    /// <summary>
    /// Quest 0 pays 50 and quest 5 pays 300, so a whole mode pays 1050.
    /// </summary>
    static int Reward(int quest) => 50 * (quest + 1);

    /// <summary>
    /// The mode's index is the key of the claim, so reordering modes would hand its claims to
    /// another mode.
    /// </summary>
    static bool IsClaimed(int mode, int quest) => ItemManager.GetMiniEventPvPClaim($"{mode}", quest) != 0;

    /// <summary>The quests that are done and not claimed yet.</summary>
    static IEnumerable<(int Mode, int Quest)> Ready =>
        from mode in Enumerable.Range(0, modes.Length)
        from quest in Enumerable.Range(0, Quests)
        where modes[mode].Beaten() >= modes[mode].Targets[quest] && !IsClaimed(mode, quest)
        select (mode, quest);

    static int Waiting() => Ready.Count();

    static int Waiting(int mode) => Ready.Count(done => done.Mode == mode);

    /// <summary>
    /// Points in unclaimed quests count as well, so nobody loses them by not claiming: 100 owned
    /// with the first two quests of a mode waiting go in as 100 + 50 + 100 = 250. What Unpaid
    /// returns is worth 5 gold a point.
    /// </summary>
    static int Rest(Present present)
    {
        const int GoldOfPoint = 5;
        return EventRest.Unpaid(ItemManager.PvPCoinKey, Purse.MasterPoints.Owned() + Ready.Sum(static done => Reward(done.Quest))) * GoldOfPoint;
    }

    /// <summary>Takes what waits in all modes.</summary>
    void ClickClaimQuests()
    {
        var present = new Present(TransactionSource.MiniEvent, DetailSource.Event);
        // Ready is lazy and checks each quest as the loop reaches it. Marking a claim inside the
        // loop only touches the pair already handed out, so none is skipped.
        foreach (var (mode, quest) in Ready)
        {
            // Without this mark the quest would still be in Ready after the redraw and could be
            // paid again.
            ItemManager.SetMiniEventPvPClaim($"{mode}", quest, 1);
            present.Give(EVENT_COIN_PVP, Reward(quest));
        }
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_SUCCESS);
        present.Show();
        Refresh();
    }

    static void ClickPlay() => Instance.Hide(HomeController.GoMulti);

    Sheet Tasks()
    {
        var rows = new Column(10);
        for (var quest = 0; quest < Quests; quest++)
        {
            // Read on each build, so the rows follow currentMode.
            var (_, beaten, targets) = modes[currentMode];
            // The button of any row claims everything that waits, in the other modes too.
            var row = new QuestRow(Icon, Text("txt_defeat_opponents", targets[quest]), "gold", $"+{Reward(quest)}", ClickClaimQuests);
            row.reward.icon.Picture = Purse.MasterPoints.Icon;
            row.Show(beaten(), targets[quest], IsClaimed(currentMode, quest));
            rows.Add(row);
        }
        // The mode is set before Refresh, because the rebuilt sheet reads it for its rows and for
        // the chosen tab.
        var tabs = new TabBar(QuestRow.Width, [.. modes.Select(static mode => Text(mode.Name))], mode =>
        {
            currentMode = mode;
            Refresh();
        }, currentMode);
        // Badges cover the modes not shown as well, so a player sees where else something waits.
        for (var mode = 0; mode < modes.Length; mode++)
            tabs.badges[mode].Count = Waiting(mode);
        return new("Tasks")
        {
            tabs.At(0, 430),
            rows.At(0, 60),
            new MainButton(Text("btn_play"), ClickPlay, 420, 118).At(0, -424),
        };
    }

    Grid Shop()
    {
        var grid = Cards([Video], Icon, Refresh);
        for (var pack = 0; pack < packs.Length; pack++)
        {
            // Declared inside the loop, so each card's lambda keeps its own product and number;
            // capturing the loop variable would give them all its last value.
            var ((product, coins), number) = (packs[pack], pack + 1);
            // The version goes along as extra, and GivePoints compares it when the purchase is
            // granted.
            grid.Add(new ShopCard(new Icon("gold", 104) { Picture = Purse.MasterPoints.Icon }, Grouped(coins),
                () => InAppManager.PurchaseProduct(product, number, IapStatus.PvPEvent, _ => Refresh(), extra: GAMESTATE.versionMiniEvent))
                    .CostsCredit(product));
        }
        return grid.At(0, -20);
    }
}
