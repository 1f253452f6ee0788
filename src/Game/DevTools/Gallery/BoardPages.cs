/*
 * Shows the lottery board in different states by changing its data before the popup opens. Each
 * page names a preparation, and some a tab to press or a second popup. Page wraps these into one
 * action for EventPages.Mini, which sets up the event itself and presses the tab at the end.
 */
using static Torvane.MiniEvent;

namespace Torvane;

/// <summary>The gallery's pages on the board events: new, in the middle, at the end, and for who owns everything.</summary>
static class BoardPages
{
    [GalleryPage("Boards/Lottery, new")]
    static SceneObject Lottery() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => { });

    [GalleryPage("Boards/Lottery, half done")]
    static SceneObject HalfLottery() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(13, 18));

    [GalleryPage("Boards/Lottery, a line")]
    static SceneObject Line() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(21, 0));

    [GalleryPage("Boards/Lottery, quests")]
    static SceneObject LotteryQuests() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(13, 18), "tab_quests");

    [GalleryPage("Boards/Lottery, exchange")]
    static SceneObject LotteryTrades() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(13, 18), "tab_exchange");

    [GalleryPage("Boards/Lottery, exchange with everything owned")]
    static SceneObject RichLottery() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () =>
    {
        OwnAll();
        Draw(13, 18);
        // Has to follow Draw, which sets the stars to 46.
        LuckLotteryManager.Instance.dbModel.star = 900;
    }, "tab_exchange");

    [GalleryPage("Boards/Lottery, shop")]
    static SceneObject LotteryShop() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(13, 18), "btn_shop");

    [GalleryPage("Boards/Tickets for crystals")]
    static SceneObject Tickets() => Page(LUCKY_LOTTERY, PopupLuckLotteryControl.Show, static () => Draw(13, 18), then: static () => PopupBoardBuy.Show(LuckLotteryManager.Instance));

    /// <summary>
    /// Draws cells through the model's own Draw and stops early if the map is due for a reset. The
    /// counters are written afterwards and so replace whatever the draws left: 13 cells give
    /// pointRw 13 % 12 + 3 = 4, and 21 give 12.
    /// </summary>
    static void Draw(int cells, int tickets)
    {
        var lottery = LuckLotteryManager.Instance;
        for (var cell = 0; cell < cells && !lottery.dbModel.resetMap; cell++)
            lottery.dbModel.Draw(lottery.assetData);
        (lottery.dbModel.ticket, lottery.dbModel.star, lottery.dbModel.pointRw, lottery.dbModel.rwIndex) = (tickets, 46, cells % 12 + 3, 2);
        lottery.dbModel.listQuest[1].counter = 4;
    }

    /// <summary>
    /// Marks each pilot as unlocked, from 1 up to and including MAX_PILOT.
    /// </summary>
    static void OwnAll()
    {
        for (var pilot = 1; pilot <= SyncDataUtil.MAX_PILOT; pilot++)
            DecodeData.Set(GAMESTATE.PILOT_UNLOCK + pilot, 1);
    }

    /// <summary>
    /// The order matters: the event starts, the data is changed, and only then does the board open
    /// and read it. What comes in "then" opens on top of the board, before the tab is pressed.
    /// </summary>
    static SceneObject Page(MiniEvent kind, Action show, Action prepare, string tab = null, Action then = null) => EventPages.Mini(kind, () =>
    {
        BrisaEventManager.StartEvent();
        prepare();
        show();
        then?.Invoke();
    }, tab);
}
