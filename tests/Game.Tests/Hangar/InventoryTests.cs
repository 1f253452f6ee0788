/*
 * Checks the static Inventory, and ItemManager where it hands out pieces: expert items, a ship's
 * experience and rank, skins, and what a drawn reward turns into. A test puts values into the
 * store or calls a setter, then reads the outcome back through other methods, so writing and
 * reading are tested together. xUnit makes a new instance for each case, so a TestGame is built
 * before the test body and disposed after it. The expected counts hold only if the player starts
 * with nothing.
 */
namespace Torvane.Tests;

public sealed class InventoryTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Ship and slot 0 mean that the item is fitted nowhere, which is how a newly won one arrives.
    /// </summary>
    static ItemExpert Item(ExpertItemId id, ExpertItemRarity rarity, int ship = 0, int slot = 0) =>
        new() { id = (int)id, name = id.ToString(), type = (int)rarity, shipUsing = ship, slotUsing = slot };

    [Fact]
    public void There_is_one_of_each_kind_and_a_better_one_takes_its_place()
    {
        Inventory.AddItem(Item(ExpertItemId.Amplifier, ExpertItemRarity.Common, 3, 1), ItemSource.Matrix);
        Inventory.AddItem(Item(ExpertItemId.Charger, ExpertItemRarity.Mythical, 3, 2), ItemSource.Matrix);
        // Which items are in use is worked out for one ship by this call, so it must follow the
        // additions and precede the question.
        Inventory.UpdateItemUsingByShip(3);
        Assert.True(Inventory.IsUsingNewExpertItem(ExpertItemId.Amplifier) && Inventory.IsUsingNewExpertItem(ExpertItemId.Charger));

        // The better Amplifier comes unfitted and replaces the one in slot 1 of ship 3. Two items
        // remain, the rarity read is 1 for Rare, the slot reads 0, and a kind that is not owned
        // reads -1.
        Inventory.AddItem(Item(ExpertItemId.Amplifier, ExpertItemRarity.Rare), ItemSource.Matrix);
        Assert.Equal((2, 1, 0, -1),
            (Inventory.listItem.Count, Inventory.GetTypeItemOwned(ExpertItemId.Amplifier),
                Inventory.GetIDItemUsing(3, 1), Inventory.GetTypeItemOwned(ExpertItemId.StarForce)));
        // The use of items is worked out anew, since the Amplifier has left its slot.
        Inventory.UpdateItemUsingByShip(3);
        Assert.False(Inventory.IsUsingNewExpertItem(ExpertItemId.Amplifier));
    }

    [Fact]
    public void An_entry_that_cannot_be_read_hides_no_other_and_is_kept()
    {
        // The second entry has an id that is no number. The third has its numbers as strings,
        // which must still be read, so two of the three count and item 4 sits in slot 1 of ship 2.
        WKEncryptedData.SetString(GAMESTATE.EXPERT_ITEM, """
            [{"id":1,"name":"A","type":2,"shipUsing":0,"slotUsing":0},{"id":"?","name":"B"},{"id":"4","name":"C","type":"1","shipUsing":"2","slotUsing":"1"}]
            """);
        Assert.Equal((2, 4), (Inventory.listItem.Count, Inventory.GetIDItemUsing(2, 1)));
        // Saving must write the unreadable entry back too, or the player would lose it at the
        // first save.
        Inventory.SaveData();
        Assert.Contains("\"B\"", Inventory.LoadData());
        Assert.Equal(2, Inventory.listItem.Count);
    }

    [Fact]
    public void Experience_comes_from_flying_levels_and_skins()
    {
        DecodeData.Set(GAMESTATE.LIMIT_POWER2 + 2, 3);
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 2, 10);
        DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + 2, 1);
        Inventory.SetUnlockShipSkin("21", 1, SkinUnlockType.Gold, "");
        Inventory.SetUnlockShipSkin("23", 2, SkinUnlockType.Gold, ""); // owned, but by another count
        // Only 900 is stored as such. The other 1400 of the 2300 is worked out from the levels,
        // evolution and skins set above.
        Inventory.SetExpExpert(2, 900);
        Assert.True(Inventory.GetUnlockShipSkin(2, 3));
        Assert.Equal((2300, 300), (Inventory.GetExpExpert(2), Inventory.GetExpNEW(2)));
        Assert.True(Inventory.GetUserProfileLevel() > 1);
        // Without the 900 the total is 1400 and is shown whole, whereas 2300 showed 300. So 2000
        // had been used up by then, and 1400 does not reach that far.
        Inventory.SetExpExpert(2, 0);
        Assert.Equal(1400, Inventory.GetExpNEW(2));
    }

    /// <summary>
    /// From rank 2, the value 1 means one step up and gives 3, while 0 and 6 are taken as the rank
    /// itself. The value 3 is neither and leaves the rank at 2.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 3), InlineData(2, 0, 0), InlineData(2, 6, 6), InlineData(2, 3, 2)]
    public void Ranks_rise_by_one(int rank, int value, int after)
    {
        DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + 1, rank);
        Inventory.SetUnlockRank(1, value);
        Assert.Equal(after, Inventory.GetUnlockRank(1));
    }

    [Fact]
    public void Pieces_strengthen_a_ship_up_to_a_limit()
    {
        ItemManager.ClaimMatrixReward(17, 50, ""); // skin 3 of ship 9
        Assert.Equal(0.04f, Inventory.GetDamagePerPiece(9), 5);
        // In proportion to the first 50 pieces, 550 would give 0.44, so 0.11 shows where the bonus
        // stops.
        ItemManager.ClaimMatrixReward(16, 500, "");
        Assert.Equal(0.11f, Inventory.GetDamagePerPiece(9), 5);
        Assert.Equal((0, 0), (Inventory.GetSkinPiece(1, 2), Inventory.GetTotalSkinPiece(15)));
    }

    [Fact]
    public void Enough_pieces_unlock_what_they_are_of()
    {
        // The skin takes 70 pieces. Claiming the last one unlocks it at once, with no separate
        // call to SetUnlock.
        ItemManager.ClaimMatrixReward(17, 69, ""); // skin 3 of ship 9
        Assert.False(Inventory.GetUnlockShipSkin(9, 3));
        ItemManager.ClaimMatrixReward(17, 1, "");
        Assert.True(Inventory.GetUnlockShipSkin(9, 3));

        // Rewards 4 and 8 of rank B are a wing and a shield, not skins. SetUnlock grants them
        // directly, though no pieces of them were added.
        Inventory.SetUnlock((int)MatrixRank.RANK_B, 4, 0, ItemSource.Matrix, "");
        Inventory.SetUnlock((int)MatrixRank.RANK_B, 8, 0, ItemSource.Matrix, "");
        Assert.Equal((1, true), (DecodeData.Get(GAMESTATE.SUPER_WING + 2), ItemManager.GetShieldUnlocked_Fire()));
    }

    /// <summary>
    /// One piece fails the check, yet SetUnlock still gives a Common item. Four pass it but do not
    /// reach the next rarity. Nine climb to Epic in the same single call, and 15 to Mythical with
    /// enough left for more.
    /// </summary>
    [Theory]
    [InlineData(1, ExpertItemRarity.Common, false), InlineData(4, ExpertItemRarity.Common, false), InlineData(9, ExpertItemRarity.Epic, false), InlineData(15, ExpertItemRarity.Mythical, true)]
    public void Pieces_raise_an_expert_item(int pieces, ExpertItemRarity rarity, bool isEnoughForMore)
    {
        const int Expert = (int)MatrixRank.EXPERT_ITEM, Item = (int)ExpertItemId.Charger;
        ItemManager.SetValueItem(Expert, Item, pieces);
        Assert.Equal(pieces >= 2, Inventory.CheckUnlockItem(Expert, 0, Item));
        Inventory.SetUnlock(Expert, 0, Item, ItemSource.Matrix, "");
        Assert.Equal((int)rarity, Inventory.GetTypeItemOwned(ExpertItemId.Charger));
        Assert.Equal(isEnoughForMore, Inventory.CheckUnlockItem(Expert, 0, Item));
    }

    /// <summary>
    /// The drawn index stays if its skin is not owned or if it is no skin, as with 5 in rank S.
    /// Otherwise it moves to a substitute: with 22 and 24 owned, 2 in rank B becomes 13. With 13
    /// and 15 owned, 0 in rank S ends at 4, which is no skin and so can be given again. Index 11 in
    /// rank B stays although its skin is owned.
    /// </summary>
    [Theory]
    [InlineData(MatrixRank.RANK_S, 0, "", 0), InlineData(MatrixRank.RANK_S, 0, "13 15", 4), InlineData(MatrixRank.RANK_S, 5, "13", 5)]
    [InlineData(MatrixRank.RANK_B, 2, "22 24", 13), InlineData(MatrixRank.RANK_B, 11, "25", 11), InlineData(MatrixRank.RANK_C, 3, "", 3)]
    public void A_skin_that_the_player_has_is_not_drawn(MatrixRank rank, int drawn, string owned, int item)
    {
        foreach (var skin in owned.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Inventory.SetUnlockShipSkin(skin, 1, SkinUnlockType.Matrix, "");
        Inventory.GetSkinReplace(rank, ref drawn);
        Assert.Equal(item, drawn);
    }

    /// <summary>Each one as the only skin that he has; what is no skin stays.</summary>
    [Theory]
    [InlineData(MatrixRank.RANK_S, "9 10 11 12 - - - - 13 0 1 2 3 8 9 16 15 18 17")]
    [InlineData(MatrixRank.RANK_A, "16 17 18 19 20 21 22 23 24 25 - - - - - - 16 17 18 19 20 21 22 23 24 25")]
    [InlineData(MatrixRank.RANK_B, "11 12 13 14 - - - - - - - 11 12 13 14 - - - - - - - - - -")]
    public void Each_skin_has_something_in_its_place(MatrixRank rank, string places)
    {
        // The rank serves as index into the three tables, so they must stand in the order S, A, B.
        // The position in the table is the drawn index.
        Assert.Equal(places, string.Join(' ', new[] { Inventory.typeRewardItemS, Inventory.typeRewardItemA, Inventory.typeRewardItemB }[(int)rank].Select((kind, drawn) =>
        {
            if (RewardName.Of(kind) is not { Family: RewardFamily.ShipSkin } skin)
                return "-";
            Inventory.SetUnlockShipSkin($"{skin.Owner}{skin.Item}", 1, SkinUnlockType.Matrix, "");
            // This overwrites the lambda's own parameter, so what is returned below is the
            // substitute and not the position.
            Inventory.GetSkinReplace(rank, ref drawn);
            // The skin is taken away again, or the next position would be tried with two skins
            // owned.
            Inventory.SetUnlockShipSkin($"{skin.Owner}{skin.Item}", 0, SkinUnlockType.Matrix, "");
            return $"{drawn}";
        })));
    }
}
