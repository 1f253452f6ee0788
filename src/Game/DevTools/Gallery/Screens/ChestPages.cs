/*
 * Builds sample screens of the chests. Own stores the same number of every chest, and Opening goes
 * on from there to press through the opening of one kind. None writes nothing and shows the screen
 * as the data stands.
 */
using static Torvane.PopupPages;

namespace Torvane;

/// <summary>The chests with nothing and with much in them, and how each opens.</summary>
static class ChestPages
{
    [GalleryPage("Chests/None")]
    static SceneObject None() => Page(UIChestController.Show);

    [GalleryPage("Chests/Many")]
    static SceneObject Many() => Page(static () =>
    {
        Own(12);
        // Each chest has its own progress key, made from the number of its enum value.
        foreach (var chest in Enum.GetValues<TypeChest>())
            DecodeData.Set(GAMESTATE.EXP_CHEST + (int)chest, 4000);
        UIChestController.Show();
    });

    [GalleryPage("Chests/Normal")]
    static SceneObject Normal() => Opening(TypeChest.NormalChest);

    [GalleryPage("Chests/Epic")]
    static SceneObject Epic() => Opening(TypeChest.EpicChest);

    [GalleryPage("Chests/Mythical")]
    static SceneObject Mythical() => Opening(TypeChest.MythicalChest);

    [GalleryPage("Chests/Gear")]
    static SceneObject Gear() => Opening(TypeChest.MilitaryChest);

    [GalleryPage("Chests/Chances")]
    static SceneObject Chances() => Page(static () => UIChestInfo.Show(TypeChest.EpicChest));

    /// <summary>
    /// Follows a player's steps: the chests are stored before the screen shows, and a chest is
    /// chosen before the main button is clicked. Choose and ClickMain need the instance that Show
    /// brings up.
    /// </summary>
    static SceneObject Opening(TypeChest chest) => Page(() =>
    {
        Own(12);
        UIChestController.Show();
        UIChestController.Instance.Choose(chest);
        UIChestController.Instance.ClickMain();
    });

    static void Own(int count)
    {
        foreach (var chest in Enum.GetValues<TypeChest>())
            ItemManager.SetChest(chest, count);
    }
}
