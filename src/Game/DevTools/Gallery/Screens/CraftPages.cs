/*
 * Builds sample screens of crafting, fusion and the ship parts. Most pages write what the player
 * owns and then open a popup inside the lambda given to Page. OwnParts is the shared stock for the
 * pages that need parts, while History and Power assemble their screens by hand.
 */
using static Torvane.PopupPages;

namespace Torvane;

/// <summary>Crafting: with nothing, and with what it takes.</summary>
static class CraftPages
{
    [GalleryPage("Crafting/History")]
    static SceneObject History()
    {
        var lines = new RecycledList(600, 740, UIZarozedHistoryCell.High, UIZarozedHistoryCell.Make, null);
        var list = new WKRecyclableList<ZarozedHistoryOpenChest> { recyclableScrollRect = lines };
        // Each of the 60 draws gets 2 + draw * 3 % 7 parts, between 2 and 8: draw 4 gives 12 % 7 =
        // 5, so 7 parts. Times fall with each draw, so the newest comes first. Parts 3 and 7 have
        // the value -1. ToDictionary throws on a repeated key, so the parts of one draw must
        // differ in theirs.
        list.RenderList([.. Enumerable.Range(0, 60).SelectMany(static draw => ZarozedHistoryOpenChest.LinesOf(new()
        {
            t = 1_790_000_000_000 - draw * 5_000_000,
            r = Enumerable.Range(0, 2 + draw * 3 % 7).ToDictionary(part => $"{(int)ZarozedManager.GetShipPartEnum((draw + part) % 13, part, TypeZarozedShip.GOLDEN)}",
                part => part % 4 == 3 ? -1 : 1),
        }))]);
        return KitPages.Page(lines);
    }

    [GalleryPage("Crafting/Fusion")]
    static SceneObject Fuse() => Page(static () => UIDialogFusion.Show(1));

    [GalleryPage("Crafting/Partless")]
    static SceneObject NoParts() => Page(static () => UIZarozed.Show(0));

    [GalleryPage("Crafting/Complete")]
    static SceneObject Complete() => Page(static () =>
    {
        OwnParts();
        UIZarozed.Show(2);
    });

    [GalleryPage("Crafting/Merging")]
    static SceneObject Merging() => Page(static () =>
    {
        OwnParts();
        UIZarozed.Show(6);
        // Parts 0 and 2 are even, so OwnParts has stored them for ship 6 as well. An odd part
        // would be missing here.
        UIZarozed.Instance.ClickSelectPart(0);
        UIZarozed.Instance.ClickSelectPart(2);
    });

    [GalleryPage("Crafting/Opened")]
    static SceneObject Opened() => Page(static () =>
    {
        OwnParts();
        UIZarozed.Show(3);
        // The ships are spread by part * 2 % 13, which gives 0, 2, 4, 6, 8, 10, 12 and then 1.
        UIZarozed.Instance.ShowChest([.. Enumerable.Range(0, 8).Select(static part => ZarozedManager.GetShipPartEnum(part * 2 % 13, part, TypeZarozedShip.GOLDEN))]);
    });

    [GalleryPage("Crafting/Gift")]
    static SceneObject Gift() => Page(static () =>
    {
        // Items 4 to 7 go to group 0 and items 8 to 15 to group 1, each with its own number as the
        // value.
        for (var item = 4; item < 16; item++)
            ItemManager.SetValueItem(item < 8 ? 0 : 1, item, item);
        UITransferStone.Show();
    });

    [GalleryPage("Crafting/Bar")]
    static SceneObject Power()
    {
        var bar = UIHexPower.Build(out var power);
        power.imgProgress.Amount = 0.6f;
        power.txtNotice.Text = Text("txt_golden_damage", 10);
        power.imgPower[0].Tint = power.imgPower[1].Tint = Ink.Gold;
        bar.Host.SetActive(true);
        return new Canvas("Page") { new PageBackground(), bar }.Host;
    }

    [GalleryPage("Crafting/Stones")]
    static SceneObject FuseMany() => Page(static () =>
    {
        // Integer division makes later stones scarcer: 40 of the first, 20 of the second, 13 of
        // the third.
        for (var kind = 1; kind <= Fusion.LastStone; kind++)
            DecodeData.Set(GAMESTATE.EVOLVE_STONE + kind, 40 / kind);
        DecodeData.Set(GAMESTATE.GOLD, 90_000);
        DecodeData.Set(GAMESTATE.TICKET, 12);
        DecodeData.Set(GAMESTATE.PIECE, 80);
        UIDialogFusion.Show(4);
    });

    /// <summary>
    /// Ship 2 gets every part, so it can be shown complete; the others get only their even parts.
    /// Counts run 1, 2, 3 and start over, so part 4 has 2.
    /// </summary>
    static void OwnParts()
    {
        ZarozedManager.SetTargetShip(7);
        ZarozedManager.SetZarozedChest(TypeZarozedShip.GOLDEN, 4, TransactionSource.Chest, "");
        ZarozedManager.SetZarozedKey(3, TransactionSource.Chest, "");
        ZarozedManager.SetZarozedKeyPiece(24, TransactionSource.Chest, "");
        DecodeData.Set("HTSLVGOLDEN2", 2);
        for (var ship = 0; ship < SyncDataUtil.MAX_ZAROZED_SHIP; ship++)
            for (var part = 0; part < ZarozedManager.totalPart[ship]; part++)
                if (ship == 2 || part % 2 == 0)
                    ZarozedManager.SetZarozedPart(ship, part, 1 + part % 3, TransactionSource.Chest, "", TypeZarozedShip.GOLDEN);
    }
}
