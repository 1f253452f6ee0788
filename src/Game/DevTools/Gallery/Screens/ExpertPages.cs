/*
 * Builds sample screens of the expert items. Pictures lays out every item's icon in a grid without
 * a popup, while the other pages open one through Page after storing what it needs. Learn writes
 * the rank, experience and gold of ship 1 for the pages on owned items and on ranking up.
 */
using static Torvane.PopupPages;

namespace Torvane;

/// <summary>Expert items: all their pictures, and the page with none and with all of them.</summary>
static class ExpertPages
{
    /// <summary>
    /// Items cycle through the numbers 0 to 3 by index, so item 5 gets 1. The cast to
    /// ExpertItemRarity is unchecked in C#, so a larger value here could yield an undefined rarity
    /// without an error.
    /// </summary>
    const int Ranks = 4;

    [GalleryPage("Items/Pictures")]
    static SceneObject Pictures()
    {
        var list = new Grid(new(84), 6, 7);
        for (var i = 0; i < WKExpertItemManager.expertItemInfos.Count; i++)
        {
            var info = WKExpertItemManager.expertItemInfos[i];
            list.Add(new Icon("core", 84) { Picture = info.PictureOf((ExpertItemRarity)(i % Ranks)) }.WithTip(info.itemName));
        }
        return new Canvas("Page") { new PageBackground(), list.At(0, 0) }.Host;
    }

    [GalleryPage("Items/None")]
    static SceneObject None() => Page(UIInventory.Show);

    [GalleryPage("Items/All")]
    static SceneObject All() => Page(static () =>
    {
        Learn(rank: 6);
        var items = WKExpertItemManager.expertItemInfos;
        // Only the first item is in use, on ship 1 in slot 1; the rest have 0 for both.
        for (var i = 0; i < items.Count; i++)
            Inventory.AddItem(new()
            {
                id = (int)items[i].itemId, name = items[i].itemName, type = i % Ranks, shipUsing = i < 1 ? 1 : 0, slotUsing = i < 1 ? 1 : 0,
            },
                ItemSource.NONE, hack: true);
        UIInventory.Show();
    });

    [GalleryPage("Items/Rank up")]
    static SceneObject RankUp() => Page(static () =>
    {
        Learn(rank: 0);
        UIRankUp.Show(1, static () => { });
    });

    [GalleryPage("Items/Augment")]
    static SceneObject Augment() => Page(static () =>
    {
        // Six of each of the four parts are stored under the same pair, 14 and 4, that Show
        // receives, so change them together.
        for (var part = 0; part < 4; part++)
            UIAugment.SetOwnedPartCount(14, 4, part, 6);
        UIAugment.Show(14, 4);
    });

    /// <summary>
    /// The 1 added to both keys is the ship that RankUp opens and that wears the first item in All.
    /// Only the rank varies.
    /// </summary>
    static void Learn(int rank)
    {
        DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + 1, rank);
        DecodeData.Set(GAMESTATE.EXPERT_EXP_SHIP + 1, 3000);
        DecodeData.Set(GAMESTATE.GOLD, 30_000);
    }
}
