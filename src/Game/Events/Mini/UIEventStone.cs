/*
 * Counts ten kinds of stones against a needed number each and pays for every complete kind, five
 * of them and all ten. IsDone is the base of it: Done counts complete kinds for the trades, the
 * bar and the door, and Waiting those whose pieces are still unclaimed. Claims are made by a tap
 * or, when the event is settled, by Rest, both through Claim. Wanted and CountOf tell other code
 * which stone is next and how far it is. Stones are numbered from 1, while the tables start at 0.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The stone event: ten kinds of evolve stones, found anywhere. Each kind gives matrix pieces, five of them a wing, and all ten a pilot.</summary>
sealed class UIEventStone : MiniEventPlace<UIEventStone>
{
    const string Icon = "stone";
    /// <summary>
    /// stoneRequire and gifts must have Kinds entries, and the wings split the kinds into two
    /// groups of InGroup.
    /// </summary>
    const int Kinds = 10, InGroup = 5, MostStars = 3;

    /// <summary>How many of each kind make it complete.</summary>
    static readonly int[] stoneRequire = [5, 10, 15, 20, 25, 25, 30, 30, 35, 35];

    /// <summary>What a complete kind gives.</summary>
    static readonly (MatrixRank Rank, int Pieces)[] gifts =
    [
        (MatrixRank.RANK_B, 1), (MatrixRank.EXPERT_ITEM, 1), (MatrixRank.RANK_A, 1), (MatrixRank.EXPERT_ITEM, 2), (MatrixRank.RANK_B, 2),
        (MatrixRank.RANK_S, 2), (MatrixRank.EXPERT_ITEM, 3), (MatrixRank.RANK_B, 3), (MatrixRank.RANK_A, 3), (MatrixRank.RANK_S, 3),
    ];

    /// <summary>
    /// Indexed by the stars a wing has: the first star costs 150, the second 300, the third 450.
    /// </summary>
    static readonly int[] costEnhanceWings = [150, 300, 450];

    /// <summary>The first is won with the first five kinds, the second with the others.</summary>
    static readonly int[] wings = [16, 25];

    /// <summary>
    /// Prizes, Door and Wanted name the same event and must change with it.
    /// </summary>
    protected override MiniEvent Kind => MiniEvent.INFINITY_STONE;

    protected override Element Wallet =>
        new Wallet((Purse.Tickets.Icon, static () => Purse.Tickets.Owned(), Purse.MoreTickets),
            (Purse.Crystals.Icon, static () => Purse.Crystals.Owned(), Purse.MoreCrystals));

    protected override TabbedPage.Leaf[] Leaves =>
    [
        new("stone", TasksTab, Tasks) { Sign = Waiting },
        new("star", TradesTab, () => Cards(Trades, "check", Refresh).At(0, -20)) { Sign = static () => -Math.Sign(Ready()) },
        new("shop", ShopTab, () => Cards(StoneShop, Icon, Refresh).At(0, -20)) { Sign = static () => StoneShop[0].IsReady ? -1 : 0 },
    ];

    /// <summary>
    /// A star trade is added for a wing only once it is owned, so the list grows from three to at
    /// most five. The pilot trade keeps no counter: its Count stays 0 and CountOne does nothing.
    /// </summary>
    static EventTrade[] Trades =>
    [
        Wing(0), Wing(1),
        new(Pilot(GAMESTATE.EVENT_STONE_PILOT, 1))
        {
            Need = Kinds, Collected = static () => Done(0, Kinds), Costs = [(Purse.Crystals, 200)], Count = static () => 0, CountOne = static () => { },
        },
        .. wings.Where(static wing => ItemManager.GetSuperWing(wing) == 1).Select(Star),
    ];

    /// <summary>
    /// Pack 0 must stay first, as the sign of the shop tab reads StoneShop[0].
    /// </summary>
    static EventTrade[] StoneShop =>
    [
        Pack(0, 7, 0, new PackItem(STONE_RANDOM, 1)), Pack(1, 6, 20, new(STONE_RANDOM, 2), new(TICKET_MATRIX, 1)),
        Pack(2, 5, 50, new(STONE_RANDOM, 5), new(TICKET_MINISHIP, 3)),
        Pack(3, 4, 100, new(STONE_RANDOM, 10), new(PIECE, 3)), Pack(4, 3, 150, new(STONE_RANDOM, 15), new(MYTHICAL_CHEST, 2)),
    ];

    [Gives]
    static Source Prizes() => Source.OfEvent(MiniEvent.INFINITY_STONE, KindsOf(Trades));

    /// <summary>
    /// Rest pays the unclaimed pieces, and Prizes shows complete kinds out of ten, claimed or not.
    /// </summary>
    [Enters(MiniEvent.INFINITY_STONE)]
    static MiniEventDoor Door() => new(Show) { Sign = Waiting, Rest = Rest, Prizes = static () => (Done(0, Kinds), Kinds) };

    /// <summary>The first kind that is not complete: battles bring its stones. 0 when there is none, or no such event.</summary>
    internal static int Wanted() => !ItemManager.CheckMiniEvent(MiniEvent.INFINITY_STONE) || ItemManager.PlayerLevel < SyncDataUtil.LEVEL_EVENT ? 0
        : Enumerable.Range(1, Kinds).FirstOrDefault(static stone => !IsDone(stone));

    /// <summary>So many of a kind there are, and so many make it complete.</summary>
    internal static string CountOf(int stone) => $"{Math.Min(ItemManager.GetMiniEventStone(stone), stoneRequire[stone - 1])}/{stoneRequire[stone - 1]}";

    /// <param name="stone">From 1.</param>
    static bool IsDone(int stone) => ItemManager.GetMiniEventStone(stone) >= stoneRequire[stone - 1];

    /// <summary>
    /// Counts complete kinds among those following the given one: Done(5, 5) looks at stones 6 to
    /// 10, Done(0, 10) at all.
    /// </summary>
    static int Done(int after, int count) => Enumerable.Range(after + 1, count).Count(IsDone);

    /// <summary>
    /// The event's name is in the key, so an event with another name starts with claims of its own.
    /// </summary>
    static bool IsClaimed(int stone) => DecodeData.Get(GAMESTATE.MSTONE_QUEST_DONE + GAMESTATE.nameMiniEvent + stone) != 0;

    static int Waiting() => Enumerable.Range(1, Kinds).Count(static stone => IsDone(stone) && !IsClaimed(stone));

    static int Ready() => Trades.Count(static trade => trade.IsReady);

    /// <summary>
    /// Whatever is not the first wing is taken for the second, so a third in wings would need a
    /// case here.
    /// </summary>
    static TypeRewardAll KindOf(int wing) => wing == wings[0] ? SUPER_WING_16 : SUPER_WING_25;

    static EventTrade Wing(int group) => new(new PackItem(KindOf(wings[group]), 1))
    {
        // Group 0 needs stones 1 to 5 and group 1 stones 6 to 10, all five complete. No count is
        // saved here; CountOne puts the wing to use instead.
        Need = InGroup, Collected = () => Done(group * InGroup, InGroup), Costs = [(Purse.Crystals, 500)],
        Count = static () => 0, CountOne = () => ItemManager.SetSuperWingUsing(wings[group]),
    };

    /// <summary>A wing that was won gets up to three stars.</summary>
    static EventTrade Star(int wing) => new(new PackItem(KindOf(wing), 1))
    {
        // Count reads the stars themselves, and Draw adds one, so CountOne has nothing to do. At
        // three stars the index stays at 2, which keeps the price readable after the last one.
        NameKeys = ["txt_event_star"], IsOnce = false, Need = Kinds, Collected = static () => Done(0, Kinds), Limit = MostStars,
        RisingCosts = () => [(Purse.Crystals, costEnhanceWings[Math.Min(ItemManager.GetSuperWingStar(wing), MostStars - 1)])],
        Count = () => ItemManager.GetSuperWingStar(wing), CountOne = static () => { },
        Draw = present =>
        {
            // Passes the present's token along, so the star is booked under the same token as the
            // rest of the trade.
            ItemManager.SetSuperWingStar(wing, 1, ItemSource.Event, present.Token);
            ToastManager.Show(Text("msg_wings_enhanced"));
        },
    };

    /// <summary>
    /// Pack 0 differs in three ways: a video goes with it, DrawOfVideo picks what it gives, and its
    /// name lists the three possible gifts.
    /// </summary>
    static EventTrade Pack(int pack, int aDay, int crystals, params PackItem[] gives) => new(gives)
    {
        Limit = aDay, Costs = [(Purse.Crystals, crystals)],
        Video = pack == 0 ? (PlacementName.MiniEventStone, GAMESTATE.VIDEO_EVENT_STONE_CD) : null, IsAsked = false,
        Count = () => ItemManager.GetRemainStoneEventToday(pack), CountOne = () => ItemManager.SetRemainStoneEventToday(pack, 1),
        Report = token => UpdateProfileBehaviour.OnExchangeEventStone(pack, token), Draw = pack == 0 ? DrawOfVideo : null,
        NameKeys = pack == 0 ? ["txt_stone_random", "tab_crystals", "msg_gold"] : null,
    };

    static void DrawOfVideo(Present present)
    {
        // The first case that fits wins, so 0 to 24 gives a stone, 25 to 59 crystals and the rest
        // gold.
        switch (Rand.Range(0, 100))
        {
            case < 25: present.Give(STONE_RANDOM, 1); break;
            case < 60: present.Give(CRYSTAL, Rand.Range(1, 3)); break;
            // The factor is applied after the draw, so gold comes in whole hundreds, from 1000 up.
            default: present.Give(GOLD, Rand.Range(10, 31) * 100); break;
        }
    }

    /// <summary>One that has nothing to claim tells what its pieces can become.</summary>
    void ClickRewardQuest(int stone)
    {
        // The cell calls this in every state, so a stone that is incomplete or already claimed
        // must end here, before Claim.
        if (!IsDone(stone) || IsClaimed(stone))
        {
            UiDetailBossPack.Show(gifts[stone - 1].Rank, isAny: true);
            return;
        }
        var present = new Present(TransactionSource.MiniEvent, DetailSource.Event);
        Claim(stone, present);
        present.Show();
        Refresh();
    }

    /// <summary>
    /// Does not check whether the stone is complete or claimed; both callers do so first. Stone 6,
    /// for example, gives two pieces of RANK_S.
    /// </summary>
    static void Claim(int stone, Present present)
    {
        // This mark is what takes the stone out of Waiting and keeps Rest from paying it again.
        DecodeData.Set(GAMESTATE.MSTONE_QUEST_DONE + GAMESTATE.nameMiniEvent + stone, 1);
        present.Give([new(BOOSTER_ITEM_RANDOM, gifts[stone - 1].Pieces, gifts[stone - 1].Rank) { IsAny = true }]);
    }

    /// <summary>The stones themselves stay.</summary>
    static int Rest(Present present)
    {
        // The filter is lazy and tests each stone just before it is claimed, so the marks set here
        // do not disturb those that follow.
        foreach (var stone in Enumerable.Range(1, Kinds).Where(static stone => IsDone(stone) && !IsClaimed(stone)))
            Claim(stone, present);
        // The pieces are already in the present, and stones left over add nothing to the sum.
        return 0;
    }

    Sheet Tasks()
    {
        var grid = new Grid(new(122, 162), 10, InGroup);
        // Runs from 1 to Kinds inclusive, as IsDone and Stone subtract 1 for their tables.
        for (var stone = 1; stone <= Kinds; stone++)
            grid.Add(Stone(stone));
        return new("Tasks")
        {
            Stage(Icon, Enumerable.Range(1, Kinds).Sum(ItemManager.GetMiniEventStone)).At(0, 100),
            new SegmentBar(Kinds, Done(0, Kinds), 560, Ink.Gold, 26).At(0, 440),
            Way("chest", "btn_chests", static () => UIChestController.Show()).At(-270, 220), Way("matrix", "tab_matrix", MatrixController.Show).At(270, 220),
            Named("gift", "btn_rewards", UIListMatrixEvent.Show).At(270, 352),
            grid.At(0, -178),
            Play(),
        };
    }

    /// <summary>Stones come from there, too.</summary>
    IconButton Way(string icon, string name, Action open) => Named(icon, name, () => Hide(open));

    /// <summary>
    /// Opens on top of the page, as the rewards list does; Way wraps the action in Hide for places
    /// that replace it.
    /// </summary>
    static IconButton Named(string icon, string name, Action open) =>
        new(icon, open, 96) { new Label(Text(name), 20, Ink.Gold, 120, 28) { Outline = 3, Capitals = true }.Pin(0.5f, 0).At(0, -14) };

    /// <summary>
    /// The count is capped at the goal: with 20 stones of kind 3, which needs 15, the cell says
    /// 15/15.
    /// </summary>
    Element Stone(int number)
    {
        var (rank, pieces) = gifts[number - 1];
        var isWaiting = IsDone(number) && !IsClaimed(number);
        var cell = new ItemCell(Icon, CountOf(number), IsDone(number) ? Tier.Legend : Tier.Common, 104, () => ClickRewardQuest(number)) { Chosen = IsClaimed(number) };
        // Adds to the enum value, so the ten evolve stones must follow each other there without a
        // gap.
        cell.icon.Picture = RewardLook.Of(EVOLVE_STONE_1 + number - 1).Icon;
        cell.icon.Tint = Color.White.Fade(IsDone(number) ? 1 : 0.5f);
        // The claim button takes the place of the gift only while it waits; before and after that
        // the gift itself is shown, and a tap tells what its pieces can become.
        Element below = isWaiting ? new SmallButton(Text("btn_claim"), () => ClickRewardQuest(number), 122, "green", height: 50)
            : new ItemCell("piece", pieces, MatrixPieces.TierOf(rank), 54, () => UiDetailBossPack.Show(rank, isAny: true))
                .WithTip($"{Text("txt_random_piece")} ({Text(MatrixPieces.NameOf(rank))})");
        return new Sheet("Stone") { cell.Pin(0.5f, 1), below.Pin(0.5f, 0) }.Sized(122, 162);
    }
}
