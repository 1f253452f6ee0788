/*
 * Checks the expert ranks of ships and the items that they carry. ExpertRank decides whether a
 * rank can rise and whether an item fits, by the ship's energy and open slots, while Inventory
 * keeps the items and the ship that uses each one, 0 for none. The tests set a rank directly as a
 * saved value to get a known amount of energy, and only the first one pays for it. The last two go
 * through the table of items itself, so a new item has to satisfy them too.
 */
namespace Torvane;

public sealed class ExpertRankTests : IDisposable
{
    const int Ship = 1;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Returns the id that it was given, so that an item can be added within the call that fits it.
    /// </summary>
    static ExpertItemId Own(ExpertItemId id, ExpertItemRarity rarity)
    {
        Inventory.AddItem(new() { id = (int)id, type = (int)rarity }, default, hack: true);
        return id;
    }

    [Fact]
    public void A_rank_costs_stones_and_gold_and_opens_slots()
    {
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(Ship), 1);
        // Without experience, stones and gold the rise is refused.
        Assert.False(ExpertRank.Rise(Ship));
        DecodeData.Set(GAMESTATE.EXPERT_EXP_SHIP + Ship, 5000);
        DecodeData.Set(GAMESTATE.GOLD, 70_000);
        ItemManager.SetEvolveStone(Ship, 35, "", TransactionSource.Chest);
        Assert.True(ExpertRank.Rise(Ship));
        // The first rank takes 10 of the 35 stones and 20,000 of the 70,000 gold, and opens the
        // first slot only.
        Assert.Equal((1, 25, 50_000), (Inventory.GetUnlockRank(Ship), ItemManager.GetEvolveStone(Ship), DecodeData.Get(GAMESTATE.GOLD)));
        Assert.Equal((true, false), (ExpertRank.IsOpen(Ship, 1), ExpertRank.IsOpen(Ship, 2)));
        Assert.True(ExpertRank.Rise(Ship));
        Assert.False(ExpertRank.Rise(Ship)); // the third wants more experience
    }

    [Fact]
    public void Items_fit_while_their_energy_does()
    {
        DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + Ship, 2); // 20 energy, one slot
        var (mythical, epic, common) = (Own(ExpertItemId.Amplifier, ExpertItemRarity.Mythical),
            Own(ExpertItemId.Charger, ExpertItemRarity.Epic), Own(ExpertItemId.Deflector, ExpertItemRarity.Common));
        Assert.True(ExpertRank.Fit(Ship, 1, mythical));  // which takes all of it
        DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + Ship, 3); // 25, and both slots
        // The Mythical item holds 20 of the 25, and a Common one needs more than the 5 that are
        // left. Only after the swap for the Epic one do both fit.
        Assert.False(ExpertRank.Fit(Ship, 2, common));
        Assert.False(ExpertRank.Fit(2, 1, mythical));    // it is on a ship already
        Assert.True(ExpertRank.Fit(Ship, 1, epic));      // in the place of the other
        Assert.True(ExpertRank.Fit(Ship, 2, common));
        // Fills equippedExpertItems for this ship, so it has to run before the list is read. The
        // items come in the order of their slots.
        Inventory.UpdateItemUsingByShip(Ship);
        Assert.Equal([ExpertItemId.Charger, ExpertItemId.Deflector], WKExpertItemManager.equippedExpertItems.Select(static item => item.itemId));
        // Being replaced in its slot also frees the item for other ships.
        Assert.Equal(0, Inventory.GetItemExpertById(mythical).shipUsing);
    }

    /// <summary>
    /// Fitted as Common, the item needs little energy. Once it has grown to Epic, 25 still carry it
    /// but 15 do not, and then it is taken off and its ship becomes 0.
    /// </summary>
    [Theory]
    [InlineData(3, Ship), InlineData(1, 0)] // energy for 25, and for 15
    public void An_item_that_grows_stays_on_its_ship_while_the_energy_does(int rank, int shipAfter)
    {
        DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + Ship, rank);
        Assert.True(ExpertRank.Fit(Ship, 1, Own(ExpertItemId.Amplifier, ExpertItemRarity.Common)));
        // The amount has to be there before SetUnlock, which turns it into the higher rarity.
        ItemManager.SetValueItem((int)MatrixRank.EXPERT_ITEM, (int)ExpertItemId.Amplifier, 9);
        Inventory.SetUnlock((int)MatrixRank.EXPERT_ITEM, 0, (int)ExpertItemId.Amplifier, ItemSource.Matrix, "");
        var item = Inventory.GetItemExpertById(ExpertItemId.Amplifier);
        Assert.Equal(((int)ExpertItemRarity.Epic, shipAfter, shipAfter == 0), (item.type, item.shipUsing, ToastManager.Instance.isShowing)); // who loses it is told
    }

    [Fact]
    public void An_item_that_the_matrix_has_completed_waits_to_be_fitted()
    {
        DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + 1, 1);
        MatrixPieces.Give(MatrixRank.EXPERT_ITEM, (int)ExpertItemId.Charger, ItemSource.Matrix, "");
        game.Load("Upgrade");
        game.Run(0.3);
        UIInventory.Show();
        game.Press(UIInventory.Instance.main); // to the matrix
        // Given while the matrix lies over the inventory, so the button below has to be brought up
        // to date on the way back, from leading to the matrix to "FIT".
        MatrixPieces.Give(MatrixRank.EXPERT_ITEM, (int)ExpertItemId.Charger, ItemSource.Matrix, "");
        game.PressBack();
        Assert.Equal("FIT", UIInventory.Instance.main.Text);
    }

    /// <summary>Those that are not drawn are each carried by a boss of their own.</summary>
    [Fact]
    public void Every_item_can_be_had()
    {
        // Items that are not ready are left out of the draw: 51 - 24 = 27, each of which needs a
        // boss that no other item has.
        var carried = WKExpertItemManager.expertItemInfos.Where(static item => !item.ready).ToArray();
        Assert.Equal((51, 24), (WKExpertItemManager.expertItemInfos.Count, WKExpertItemManager.readyExpertItemInfos.Count));
        Assert.All(WKExpertItemManager.readyExpertItemInfos,
            static item => Assert.NotEqual(TypeRewardAll.NONE, ItemManager.GetTypeRewardExpert((int)item.itemId)));
        Assert.Equal(carried.Length, carried.Select(static item => item.boss).Distinct().Count());
        // The boss number times BossEvery is the level where it stands, and that level has to
        // exist, or the item could not be won.
        Assert.All(carried, static item => Assert.Contains(item.boss * LevelManager.BossEvery, OnlyBossTypeManager.Levels));
    }

    /// <summary>Each of its figures has a place in the text, and the other way round.</summary>
    [Fact]
    public void Every_item_says_what_it_does()
    {
        // German writes a decimal comma, so a point between digits betrays a figure that was not
        // formatted for the language. A brace left in the text is a place that no figure has
        // filled.
        LocalizationManager.ChangeLaguage(LanguageSetting.German);
        foreach (var info in WKExpertItemManager.expertItemInfos)
            for (var rarity = ExpertItemRarity.Common; rarity <= ExpertItemRarity.Mythical; rarity++)
            {
                Assert.NotEqual("", info.GetDescription(rarity));
                Assert.DoesNotMatch(@"{|\d\.\d", info.GetDescription(rarity)); // half a second is 0,5 s
            }
    }
}
