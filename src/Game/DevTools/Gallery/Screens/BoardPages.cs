/*
 * Shows four board events, namely lottery, dice, map and nests, at different stages. A page method
 * names the event, the popup and an action that writes progress into the event manager's model.
 * Page runs these in a fixed order: start the event, prepare the data, show the popup, then do
 * what needs it open. Draw, Run, Search and Hatch are the preparers, one for each event, and
 * OwnAll adds pilots and looks for the pages of a rich player.
 */
using static Torvane.MiniEvent;

namespace Torvane;

/// <summary>The gallery's pages on the board events: new, in the middle, at the end, and for who owns everything.</summary>
static class BoardPages
{
    /// <summary>Open cells of the lottery, of which no five make a line.</summary>
    static readonly int[] half = [0, 1, 3, 5, 6, 7, 8, 11, 12, 14, 16, 19, 20, 22];

    [GalleryPage("Boards/Lottery, new")]
    static SceneObject Lottery() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => { });

    /// <summary>
    /// The 14 cells of half are open and 18 tickets are left.
    /// </summary>
    [GalleryPage("Boards/Lottery, half done")]
    static SceneObject HalfLottery() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(half, 18));

    /// <summary>
    /// Here the cells are opened in the last step, with the popup already shown, so SaveAndShow has
    /// to follow to bring the new state to the board.
    /// </summary>
    [GalleryPage("Boards/Lottery, done, everything owned")]
    static SceneObject LastLottery() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, OwnAll, then: static () =>
    {
        // Three more cells make 17. Read in rows of five, 5 to 9 is now a full row and 0, 5, 10,
        // 15, 20 a full column.
        Draw([.. half, 9, 10, 15], 0);
        // Comes after Draw, which has set rwIndex to 2 and chanceToday to 17. An rwIndex equal to
        // the count lies one past the last reward.
        var data = LuckLotteryManager.Instance.dbModel;
        (data.rwIndex, data.chanceToday, data.resetMap) = (LuckLotteryManager.Instance.assetData.listRwItem.Count, 30, true);
        LuckLotteryManager.Instance.SaveAndShow();
    });

    [GalleryPage("Boards/Lottery, quests")]
    static SceneObject LotteryQuests() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(half, 18), "tab_quests");

    [GalleryPage("Boards/Lottery, exchange")]
    static SceneObject LotteryTrades() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(half, 18), "tab_exchange");

    [GalleryPage("Boards/Lottery, exchange with everything owned")]
    static SceneObject RichLottery() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () =>
    {
        OwnAll();
        Draw(half, 18);
        // Must follow Draw, which sets the stars to 46.
        LuckLotteryManager.Instance.dbModel.star = 900;
    }, "tab_exchange");

    [GalleryPage("Boards/Lottery, shop")]
    static SceneObject LotteryShop() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(half, 18), "btn_shop");

    [GalleryPage("Boards/Tickets for crystals")]
    static SceneObject Tickets() =>
        Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(half, 18), then: static () => PopupBoardBuy.Show(LuckLotteryManager.Instance));

    [GalleryPage("Boards/Dice, new")]
    static SceneObject Dice() => Page(LUCKY_DRAW, PopupLuckyDrawControl.Show, static () => { });

    [GalleryPage("Boards/Dice, half done")]
    static SceneObject HalfDice() => Page(LUCKY_DRAW, PopupLuckyDrawControl.Show, static () => Run(5, 228));

    [GalleryPage("Boards/Dice, done, in jail, everything owned")]
    static SceneObject LastDice() => Page(LUCKY_DRAW, PopupLuckyDrawControl.Show, static () =>
    {
        OwnAll();
        Run(29, 530);
        // Run has marked only the gifts with an index below 4, so this widens it to those below
        // 11.
        LuckyDrawManager.Instance.dbModel.listRwItem.ForEach(static gift => gift.claimed = gift.index < 11);
        (LuckyDrawManager.Instance.dbModel.inJail, LuckyDrawManager.Instance.dbModel.jailCount) = (true, 3);
    });

    [GalleryPage("Boards/Golden die")]
    static SceneObject GoldenDie() =>
        Page(LUCKY_DRAW, PopupLuckyDrawControl.Show, static () => Run(5, 228), then: static () => PopupLuckyDrawRollSpecialControl.Show(static (_, _) => { }));

    [GalleryPage("Boards/Dice, shop")]
    static SceneObject DiceShop() => Page(LUCKY_DRAW, PopupLuckyDrawControl.Show, static () => Run(5, 228), "btn_shop");

    [GalleryPage("Boards/Map, new")]
    static SceneObject Map() => Page(MYSTICAL_DIAMOND, PopupMysticalDiamondControl.Show, static () => { });

    [GalleryPage("Boards/Map, half done")]
    static SceneObject HalfMap() => Page(MYSTICAL_DIAMOND, PopupMysticalDiamondControl.Show, static () => Search(14, 17));

    [GalleryPage("Boards/Map, done, everything owned")]
    static SceneObject LastMap() => Page(MYSTICAL_DIAMOND, PopupMysticalDiamondControl.Show, static () =>
    {
        OwnAll();
        Search(30, 44);
    });

    [GalleryPage("Boards/Map, exchange")]
    static SceneObject MapTrades() => Page(MYSTICAL_DIAMOND, PopupMysticalDiamondControl.Show, static () => Search(14, 17), "tab_exchange");

    [GalleryPage("Boards/Nests, new")]
    static SceneObject Nests() => Page(DRAGON_NEST, DragonNestHome.Show, static () => { });

    [GalleryPage("Boards/Nests, half done")]
    static SceneObject HalfNests() => Page(DRAGON_NEST, DragonNestHome.Show, static () => Hatch(1));

    [GalleryPage("Boards/Nests, done, everything owned")]
    static SceneObject LastNests() => Page(DRAGON_NEST, DragonNestHome.Show, static () =>
    {
        OwnAll();
        Hatch(3);
    });

    /// <summary>
    /// Hatch(1) finishes nest 0 and leaves nest 1 under way, so the ball is played on nest 1. The
    /// click needs DragonNestHome.Instance and therefore waits until the popup is shown.
    /// </summary>
    [GalleryPage("Boards/Nests, the ball")]
    static SceneObject Ball() => Page(DRAGON_NEST, DragonNestHome.Show, static () => Hatch(1), then: static () => DragonNestHome.Instance.ClickPlay(1));

    [GalleryPage("Boards/Nests, chests")]
    static SceneObject Chests() => Page(DRAGON_NEST, DragonNestHome.Show, static () => Hatch(1), then: static () => DragonNestRewardListPopup.Show(1));

    [GalleryPage("Boards/Nests, who helps")]
    static SceneObject Guests() => Page(DRAGON_NEST, DragonNestHome.Show, static () => { }, then: static () => PopupDragonNestInvite.Show(0));

    /// <summary>
    /// Six people follow the player before the board opens. The invitation window is opened
    /// afterwards, and its second tab can be picked only once its Instance is there.
    /// </summary>
    [GalleryPage("Boards/Nests, who wants to help")]
    static SceneObject Invitations() =>
        Page(DRAGON_NEST, DragonNestHome.Show, static () => People.All.Take(6).ToList()
            .ForEach(static person => LocalWorld.Follow(person.Id, isOn: true)), then: static () =>
    {
        PopupDragonNestInvite.Show(0);
        PopupDragonNestInvite.Instance.tabs.Selected = 1;
    });

    /// <summary>
    /// Nests below the given number are finished, and the next one, if there is one, is under way.
    /// Hatch(1) gives nest 0 its full points and nest 1 a third of them; Hatch(3) finishes nests 0
    /// to 2, as Math.Min keeps the index from going past 2.
    /// </summary>
    static void Hatch(int nests)
    {
        var board = DragonNestManager.Instance;
        board.dbModel.normalBall = 64;
        for (var nest = 0; nest <= Math.Min(nests, 2); nest++)
        {
            // Each nest gets a guest of its own before its points are written: nest 0 has the
            // first person, nest 1 the second.
            board.Invite(nest, nest + 4, People.All[nest].Name);
            var progress = board.dbModel.nestProgress[nest];
            (progress.myPoint, progress.guestPoint) = (DragonNestManager.GetFinalPointFromNest(nest) / (nest < nests ? 1 : 3), 1240);
            progress.isFinish = nest < nests;
        }
        // The rewards of finished nests count as claimed, those of the others don't.
        board.dbModel.listRwClaimItem.ForEach(row => row.claimed = row.nestIndex < nests);
    }

    static void Search(int presses, int remotes)
    {
        var (data, assets) = (MysticalDiamondManager.Instance.dbModel, MysticalDiamondManager.Instance.assetData);
        // Plays the map as a player would, claiming the first unlocked cell that holds an item.
        // The search starts afresh for each press, because a claim changes the cells. It ends
        // after the given number of presses, or sooner when Find returns null.
        for (var press = 0; press < presses && data.listMapItem.Find(cell => cell.status == BrisaEvent.Model.MapItemStatus.Unlock && cell.itemIndex != 0) is { } cell; press++)
            data.Claim(cell.index, assets);
        (data.energy, data.remote, data.lamp, data.diamondRed, data.diamondOrange, data.diamondBlue, data.diamondGreen) = (23, remotes, 2, 31, 24, 12, 9);
        // Ties the gifts to the remotes: with 17, those that cost fewer than 14 points are
        // claimed; with 44, those below 41.
        data.listRwItem.ForEach(gift => gift.claimed = assets.listRwItem[gift.index].point < remotes - 3);
    }

    /// <summary>
    /// Puts the piece on a square with the given total of points, and sets dice, cards and the
    /// first four gifts to the same values for all callers.
    /// </summary>
    static void Run(int square, int points)
    {
        var data = LuckyDrawManager.Instance.dbModel;
        (data.currentIndex, data.totalPoint, data.diceNormal, data.diceSpecial, data.x2CardCount, data.currentPoint) = (square, points, 7, 1, 1, 24);
        data.listRwItem.ForEach(static gift => gift.claimed = gift.index < 4);
    }

    /// <summary>
    /// Opens the given cells and adds to those already open, without closing others. The number of
    /// cells also becomes chanceToday, so half gives 14.
    /// </summary>
    static void Draw(int[] cells, int tickets)
    {
        var data = LuckLotteryManager.Instance.dbModel;
        foreach (var cell in cells)
            data.listMapItem[cell].claimed = true;
        (data.ticket, data.star, data.pointRw, data.rwIndex, data.chanceToday) = (tickets, 46, 5, 2, cells.Length);
        data.listQuest[1].counter = 4;
    }

    /// <summary>
    /// Pilots count from 1, hence the &lt;= in the loop. Ships aren't touched here; only pilots and
    /// the looks from the nests' grand prizes are given.
    /// </summary>
    static void OwnAll()
    {
        for (var pilot = 1; pilot <= SyncDataUtil.MAX_PILOT; pilot++)
            DecodeData.Set(GAMESTATE.PILOT_UNLOCK + pilot, 1);
        foreach (var look in DragonNestAssetData.instance.grandPrizePool)
            DecodeData.Set(GAMESTATE.SKIN + look.skinIndex, 1);
    }

    /// <summary>
    /// StartEvent comes first so that prepare writes into the event just started, and show comes
    /// after prepare so that the popup opens on finished data. The optional then is for steps that
    /// need the open popup. The tab goes to EventPages.Mini and isn't used in this sequence.
    /// </summary>
    static SceneObject Page(MiniEvent kind, Action show, Action prepare, string tab = null, Action then = null) => EventPages.Mini(kind, () =>
    {
        BrisaEventManager.StartEvent();
        prepare();
        show();
        then?.Invoke();
    }, tab);
}
