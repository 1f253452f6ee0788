/*
 * Checks the parts from which golden ships and skin augments are built: how they are granted,
 * which one is offered next, and what crafting asks for. The golden ship tests set counts through
 * ZarozedManager and read the choice back. The augment tests also open the UIAugment screen, which
 * needs a loaded scene.
 */
using static Torvane.TypeRewardAll;
using static Torvane.TypeZarozedShip;

namespace Torvane;

public sealed class PartTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The position in counts is the part's index, and both ship and part start at 0.
    /// </summary>
    static void Own(int ship, params int[] counts)
    {
        for (var part = 0; part < counts.Length; part++)
            ZarozedManager.SetZarozedPart(ship, part, counts[part], TransactionSource.Chest, "", GOLDEN);
    }

    [Fact]
    public void Every_part_is_granted_to_its_ship()
    {
        for (var ship = 0; ship < SyncDataUtil.MAX_ZAROZED_SHIP; ship++)
            for (var part = 0; part < ZarozedManager.totalPart[ship]; part++)
            {
                var kind = ZarozedManager.GetShipPartEnum(ship, part, GOLDEN);
                // Going from indexes to the reward kind and back must end at the same pair, or a
                // part would be credited elsewhere.
                Assert.Equal((ship, part), ZarozedManager.GetShipPartIndex(kind, GOLDEN));
                Assert.True(RewardAllManager.UpdateRewardData(kind, 1, "", TransactionSource.Chest, DetailSource.NONE));
            }
        // Exactly 1 everywhere also rules out two kinds sharing a counter, which would leave a 2
        // and a 0.
        Assert.All(Enumerable.Range(0, SyncDataUtil.MAX_ZAROZED_SHIP),
            static ship => Assert.All(ZarozedManager.Parts(ship, GOLDEN), static owned => Assert.Equal(1, owned)));
    }

    [Fact]
    public void A_part_that_is_missing_is_offered_first()
    {
        // The target ship counts from 1, so 4 here is ship 3 in the calls below.
        ZarozedManager.SetTargetShip(4);
        // Index 5 has none, so part 6 of ship 4 is offered.
        Own(3, 2, 1, 1, 3, 2, 0, 2, 2, 2);
        Assert.Equal(ZAROZED_PARTGOLDEN46, ZarozedManager.GetTargetPiece());
        // Now the lowest count is 1, at indexes 1 and 2. The first of them wins, which is part 2.
        ZarozedManager.SetZarozedPart(3, 5, 2, TransactionSource.Chest, "", GOLDEN);
        Assert.Equal(ZAROZED_PARTGOLDEN42, ZarozedManager.GetTargetPiece());
    }

    [Fact]
    public void None_is_offered_for_a_ship_that_is_finished()
    {
        int[] open = [0, 6]; // the player has the first
        for (var ship = 0; ship < SyncDataUtil.MAX_ZAROZED_SHIP; ship++)
            if (!open.Contains(ship))
                ZarozedManager.SetZarozedShipLv(ship, 5, GOLDEN);
        // The offer varies from call to call. With 50 draws both open ships are practically
        // certain to turn up, and a finished one would show.
        var offered = Enumerable.Range(0, 50).Select(static _ => ZarozedManager.GetTargetPiece());
        Assert.Equal(open, offered.Select(static part => ZarozedManager.GetShipPartIndex(part, GOLDEN).Ship).Distinct().Order());
    }

    [Fact]
    public void Augments_are_crafted_from_all_their_parts_and_keep_them()
    {
        Assert.Equal(0, UIAugment.GetOwnedPartCount(14, 4, 3));
        Assert.True(RewardAllManager.UpdateRewardData(AUGMENT_PART_S14K4_3, 6, "", TransactionSource.Event, DetailSource.NONE));
        // Parts 0, 1 and 3 are there but part 2 is missing, so the button must stay off.
        UIAugment.SetOwnedPartCount(14, 4, 0, 1);
        UIAugment.SetOwnedPartCount(14, 4, 1, 2);
        game.Load("Home");
        UIAugment.Show(14, 4);
        game.Settle();
        Assert.False(UIAugment.Instance.btnCraft.Interactable);
        UIAugment.SetOwnedPartCount(14, 4, 2, 2);
        // Shown again so that the screen takes in the new count.
        UIAugment.Show(14, 4);
        game.Press(UIAugment.Instance.btnCraft);
        Assert.True(ItemManager.GetShipSkinAugment(14, 4));
        game.Run(2);
        // Parts are left over, so it is owning the augment that turns the button off.
        Assert.False(UIAugment.Instance.btnCraft.Interactable);
        Assert.Equal(6, UIAugment.GetOwnedPartCount(14, 4, 3));
    }

    [Fact]
    public void Nobody_is_sold_parts_for_a_skin_that_he_lacks()
    {
        var trade = new EventTrade(new PackItem(AUGMENT_PART_S14K4_3, 1));
        Assert.True(trade.IsLocked);
        // The key is ship 14 followed by skin 4, the skin that this augment belongs to.
        Inventory.SetUnlockShipSkin("144", 1, SkinUnlockType.Event, "");
        Assert.False(trade.IsLocked);
    }

    [Fact]
    public void An_augment_that_comes_whole_tells_from_where()
    {
        game.Load("Home");
        UIAugment.Show(12, 5);
        game.Settle();
        // The button does not craft here. It opens the item's details, whose footer says where to
        // get it.
        game.Press(UIAugment.Instance.btnCraft);
        Assert.Equal((true, AUGMENT_S12K5), (UIItemInfo.isShow, UIItemInfo.showingItem));
        Assert.Contains(Source.Tell(AUGMENT_S12K5), UIItemInfo.Instance.txtFooter.Text);
    }
}
