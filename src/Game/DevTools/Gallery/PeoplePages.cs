/*
 * Shows the inbox, with letters and without, one opened letter, and the form for a new one. At
 * sets the player's level through ShopPages.Lent and leaves the opening to PopupPages.Page, whose
 * Opener runs the action when the page begins. Letters are written to LocalWorld just before the
 * inbox is shown.
 */
namespace Torvane;

/// <summary>The gallery's pages on the people round the player.</summary>
static class PeoplePages
{
    [GalleryPage("People/Letters")]
    static SceneObject Letters() => At(88, static () =>
    {
        LocalWorld.SendPrize("gallery", "btn_ranking", 4, [new(TypeRewardAll.CRYSTAL, 5), new(TypeRewardAll.EPIC_CHEST, 1)]);
        // Twelve letters with ids of their own, made from the person's id, join the prize letter
        // sent above.
        foreach (var person in People.All.Take(12))
            LocalWorld.SendLetter("gallery " + person.Id, person.Id, "letter_follow_title", "letter_follow_1");
        ItemManager.totalMailUser = 0;
        ItemManager.totalMailGlobal = 1;
        PopupBoxInbox.Show();
    });

    [GalleryPage("People/No letters")]
    static SceneObject NoLetters() => At(5, PopupBoxInbox.Show);

    [GalleryPage("People/A letter")]
    static SceneObject Letter() => At(88, static () =>
    {
        // Notes the same id that the letter below carries as ibId, so both must be changed
        // together.
        Stored.Note(Mail.Taken, "gallery");
        PopupOpenMail.Show(new("letter_from_star", Text("letter_from_star"), "", Text("letter_star_title"), Text("letter_star_1"), 0)
        {
            ibId = "gallery", global = true, read = true, time = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow),
            itemsType = [InboxItem.CRYSTAL, InboxItem.GOLD], itemsAmount = [3, 3000], linkAttach = "https://example.com/harbour",
        });
    });

    [GalleryPage("People/A new letter")]
    static SceneObject Write() => At(88, static () =>
    {
        SyncDataUtil.SetNameUser("Pilot");
        PopupSentMail.Show(People.All[7].Name, People.All[7].Id);
    });

    /// <summary>
    /// PopupPages.Page is built before Lent is entered, but the popup waits for OnBegin, so nothing
    /// opens at this point.
    /// </summary>
    static SceneObject At(int level, Action open) => ShopPages.Lent(() => DecodeData.Set(GAMESTATE.LEVEL, level), PopupPages.Page(open));
}
