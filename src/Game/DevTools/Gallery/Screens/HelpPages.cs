/*
 * Opens popups of help, progress and questions, mostly through PopupPages.Page. Where a popup
 * depends on the player's state, the page's delegate writes that state first and opens the popup
 * after it. Some of the state is static, such as the world boss list, which two pages set in
 * opposite ways.
 */
namespace Torvane;

/// <summary>The gallery's pages on popups that explain something, or show how something goes on behind the game.</summary>
static class HelpPages
{
    [GalleryPage("Help/Evolving")]
    static SceneObject Evolving() => PopupPages.Page(static () =>
    {
        ItemManager.SetShipUnlockEvolve(4, 1);
        UIInfoEvolveRank.Show(4);
    });

    [GalleryPage("Help/Evolved to the end")]
    static SceneObject Evolved() => PopupPages.Page(static () =>
    {
        // Ships count from 1 and MAX_SHIP is included, so ship 12, shown below, is covered as long
        // as MAX_SHIP is at least 12.
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
            ItemManager.SetShipUnlockEvolve(ship, UIUpgradeShip.MostEvolves);
        UIInfoEvolveRank.Show(12);
    });

    [GalleryPage("Help/World boss, nobody yet")]
    static SceneObject Nobody() => PopupPages.Page(static () =>
    {
        // Emptied explicitly, because the page of the best players fills the same static list.
        GAMESTATE.usLB = [];
        UiLeadeboardEndLess.Show();
    });

    [GalleryPage("Help/Combat power")]
    static SceneObject Power() => PopupPages.Page(PanelCPInfo.Show);

    [GalleryPage("Help/Bosses")]
    static SceneObject Bosses() => PopupPages.Page(UIHelpBoss.Show);

    [GalleryPage("Help/Talents")]
    static SceneObject Talents() => PopupPages.Page(UIHelpTalent.Show);

    /// <summary>
    /// The preparation and the page are separate arguments to Lent: the first changes the stored
    /// state, the second opens the popup and presses its info button.
    /// </summary>
    [GalleryPage("Help/Saving")]
    static SceneObject Saving() => ShopPages.Lent(static () =>
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        for (var ticket = 0; ticket < 240; ticket++)
            UpdateProfileBehaviour.OnAddDroneTicket(1, "", TransactionSource.None);
    }, PopupPages.Page(static () =>
    {
        UISyncData.Show();
        // Works on the instance, so it has to follow Show.
        UISyncData.Instance.ClickInfo();
    }));

    [GalleryPage("Help/Reconnecting")]
    static SceneObject Reconnecting() => PopupPages.Page(static () =>
    {
        // No connection is being made here: the bar, the status and the time are written by hand
        // over whatever Show put there, and so must come after it.
        UIRetryConnect.Show();
        var ui = UIRetryConnect.Instance;
        (ui.progBar.Value, ui.txtStatus.Text, ui.txtTime.Text) = (0.7f, Text("msg_connecting_server"), "00:06");
    });

    [GalleryPage("Help/World boss, best players")]
    static SceneObject Best() => PopupPages.Page(static () =>
    {
        string[] names = ["Nova", "Kestrel", "Ajax", "Mirri", "Orlok", "Vex", "Juno", "Tarn", "Sable", "Pike", "Wren", "Cobalt"];
        // Integer division gives falling scores, so the list is already in order: 9,400,000 for
        // the first, 4,700,000 for the second, 3,133,333 for the third.
        GAMESTATE.usLB = [.. names.Select(static (name, i) => new WorldBossUser($"{i}", name, 1, 0, 9_400_000 / (i + 1), 0))];
        // Equals the id given to index 4, the fifth name, so that the player's own id occurs in
        // the list.
        GAMESTATE.user_id = "4";
        UiLeadeboardEndLess.Show();
    });

    [GalleryPage("Popups/Boosters of the event")]
    static SceneObject Boosters() => PopupPages.Page(static () =>
    {
        WKEncryptedData.SetInt(GAMESTATE.EVENT_BOOSTER_10, 3);
        DialogEventBooster.Show();
    });

    [GalleryPage("Popups/Information")]
    static SceneObject Information() => PopupPages.Page(static () => InfoPopup.Show("ERROR", "Please enter a Match ID", true));

    /// <summary>
    /// The answer only goes into a toast, which reads True or False, so either button can be tried
    /// without effect on the game.
    /// </summary>
    [GalleryPage("Popups/Yes or no")]
    static SceneObject YesOrNo() => PopupPages.Page(static () =>
        QuestionPopup.Show("ONE MORE ROUND", "The fleet is ready. Shall it fly again?", true, static isYes => ToastManager.Show($"{isYes}")));
}
