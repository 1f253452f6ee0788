/*
 * Opens the fusion dialog twice: as it is, and after filling the stores that it draws on.
 */
using static Torvane.PopupPages;

namespace Torvane;

/// <summary>Crafting: with nothing, and with what it takes.</summary>
static class CraftPages
{
    [GalleryPage("Crafting/Fusion")]
    static SceneObject Fuse() => Page(static () => UIDialogFusion.Show(1));

    [GalleryPage("Crafting/Stones")]
    static SceneObject FuseMany() => Page(static () =>
    {
        // Fewer of each later kind, by whole division: 40, 20, 13, 10 and so on. All is stored
        // before the dialog opens.
        for (var kind = 1; kind <= Fusion.LastStone; kind++)
            DecodeData.Set(GAMESTATE.EVOLVE_STONE + kind, 40 / kind);
        DecodeData.Set(GAMESTATE.GOLD, 90_000);
        DecodeData.Set(GAMESTATE.TICKET, 12);
        DecodeData.Set(GAMESTATE.PIECE, 80);
        UIDialogFusion.Show(4);
    });
}
