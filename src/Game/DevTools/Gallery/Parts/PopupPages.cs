/*
 * Opens dialogs, notices and toasts with sample texts over a plain page. A page method passes Page
 * an action that shows its popup; Page hangs that action on the OPEN button and on an Opener,
 * which runs it once when the page begins. When the page is destroyed the Opener calls CloseAll,
 * since popups don't belong to the page's canvas. Page is also used by the gallery's pages on
 * people and on offers, so a change to it reaches those too.
 */
namespace Torvane;

/// <summary>The gallery's pages on dialogs and notices. Each opens its own at once, and again by its button.</summary>
static class PopupPages
{
    /// <summary>
    /// Long on purpose, to show how a dialog copes with several lines of text.
    /// </summary>
    const string Long = "Your opponent has left the room, and with him his fleet. You may wait here for another one, look for a new room, "
        + "or go back to the hangar and spend the time on your ships. The stake is given back in each of these cases.";

    [GalleryPage("Popups/Question")]
    static SceneObject Question() => Page(static () => DialogConfirm.Show(Text("popup_quit_game"), Say("Yes"), Say("No")));

    [GalleryPage("Popups/Question with all it can have")]
    static SceneObject Everything() =>
        Page(static () => DialogConfirm.Show(Long, Say("Yes"), Say("No"), "MATCH LOST", OnDontAskAgain: static isOn => ToastManager.Show($"{isOn}"),
        yesLabel: "FIND ANOTHER", noLabel: "LEAVE", yesWidth: 300, isRed: true));

    [GalleryPage("Popups/Question with long answers")]
    static SceneObject LongAnswers() => Page(static () => DialogConfirm.Show("How shall the fleet go on?", Say("Yes"), Say("No"), "ORDERS",
        yesLabel: "ATTACK THE MOTHERSHIP", noLabel: "FALL BACK TO THE MOON", yesWidth: 480, noWidth: 480));

    [GalleryPage("Popups/Message")]
    static SceneObject Notice() => Page(static () => DialogConfirm.Show(Text("msg_wait_one_player_timeout")));

    [GalleryPage("Popups/Video")]
    static SceneObject Video() =>
        Page(static () => DialogConfirmAds.Show("Watch a video and fly on with full shields?", Say("Watch"), Say("No"), "SHIELDS DOWN"));

    [GalleryPage("Popups/A video itself")]
    static SceneObject VideoCard() => Page(static () => UIVideoCard.Show(Say("Seen to its end")));

    [GalleryPage("Popups/Delete")]
    static SceneObject Delete() =>
        Page(static () => DialogConfirmDelete.Show("Delete account",
            "All your ships, levels and crystals will be lost. Type DELETE to go on.", OnYesAction: Say("Deleted")));

    [GalleryPage("Popups/Waiting")]
    static SceneObject Waiting() => Page(UIWating.Show);

    /// <summary>
    /// Show is given the content alone. The type and the Url are found only in GAMESTATE.Mes, so
    /// the message is stored there before the dialog opens.
    /// </summary>
    [GalleryPage("Popups/News")]
    static SceneObject News() => Page(static () =>
    {
        GAMESTATE.Mes = new()
        {
            Content = "The second season begins on Friday: three new ships, a new galaxy and double gold for a week.", type = 1, Url = "https://example.com",
        };
        UIDialogMessage.Show(GAMESTATE.Mes.Content);
    });

    /// <summary>
    /// The level and its difficulty are set inside the action, so they are set again at each press
    /// of OPEN, before the pause window opens.
    /// </summary>
    [GalleryPage("Popups/Pause")]
    static SceneObject Pause() => Page(static () =>
    {
        (GameManager.levelScene, GameManager.difficultLevelCampaign) = (12, 1);
        UIPause.Instance.Open();
    });

    [GalleryPage("Popups/Toast")]
    static SceneObject Toast() => Page(static () => ToastManager.Show("Recharge Pilot Energy!", 2.5f));

    /// <summary>
    /// The order matters: the last one shown is the confirm dialog, whose text speaks of a third
    /// popup over the others.
    /// </summary>
    [GalleryPage("Popups/Three at once")]
    static SceneObject Stack() => Page(static () =>
    {
        DialogNewGame.Instance.Show();
        DialogConfirmAds.Show("A second one over the first.", Say("Watch"));
        DialogConfirm.Show("And a third. The back key closes one at a time.", Say("Yes"));
    });

    /// <summary>
    /// Returns an action and shows nothing yet. Say("Yes") makes the toast "Yes" only when the
    /// dialog calls its answer.
    /// </summary>
    static Action Say(string answer) => () => ToastManager.Show(answer);

    /// <summary>
    /// The initializer sets open before the Opener is added to the canvas, so OnBegin finds it in
    /// place.
    /// </summary>
    internal static SceneObject Page(Action open) => new Canvas("Page")
    {
        new PageBackground(),
        new Icon("ship", 260).At(0, 330),
        new MainButton("OPEN", open).At(0, -480),
        new Opener { open = open },
    }.Host;

    /// <summary>Popups outlive what opened them; here they go with their page.</summary>
    internal static void CloseAll()
    {
        GAMESTATE.isWaitting = false;
        // Asking instanceExists first keeps Instance from being touched when there is no reward
        // window.
        if (UIRewardAll.instanceExists)
            UIRewardAll.Instance.Host.DestroyNow();
        // Walks a copy, because a popup that leaves popupStacks while it is destroyed would
        // otherwise change the collection under the loop. Entries that are already gone compare
        // equal to null and are skipped.
        foreach (var popup in PopupManager.Instance.popupStacks.ToArray())
            if (popup != null)
                popup.Host.DestroyNow();
    }

    /// <summary>
    /// Ties popups to the life of the page: the action runs at its beginning, and its end clears
    /// them away.
    /// </summary>
    internal sealed class Opener : Component
    {
        public Action open;

        protected override void OnBegin() => open();

        protected override void OnDestroyed() => CloseAll();
    }
}
