/*
 * Checks outfit presets: saving what is worn, putting it on again, deleting, buying more, and
 * reading older data. UIPresets keeps the list, the selected index and the number owned as static
 * state. FetchPreset turns what is worn into a Preset, ApplyPreset does the reverse, and
 * LoadPresets reads the stored list. TryAutoSave writes what is worn into the selected set, so
 * that index must always point at the set the player really wears. Most tests change the outfit
 * between saving and applying, so that only the set can bring it back.
 */
namespace Torvane;

public sealed class PresetTests : IDisposable
{
    readonly TestGame game = new();

    /// <summary>
    /// The field initializer runs first, so the level goes into the game that was just made.
    /// </summary>
    public PresetTests() => DecodeData.Set(GAMESTATE.LEVEL, 50);

    public void Dispose() => game.Dispose();

    /// <summary>Four sets that differ in their captain.</summary>
    static void Four()
    {
        UIPresets.ownedPresets = 4;
        for (var pilot = 1; pilot <= 5; pilot++)
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
        for (var slot = 0; slot < 4; slot++)
        {
            UIPresets.selectedPreset = slot;
            PilotManager.SetPilotUsing(slot + 1);
            UIPresets.SaveCurrentPreset();
        }
    }

    /// <summary>
    /// Loads the stored list first, so the tests see what was saved and not what is only in memory.
    /// </summary>
    static int[] Captains()
    {
        UIPresets.LoadPresets();
        return [.. UIPresets.presets.Select(static preset => preset.pilot[0])];
    }

    /// <summary>
    /// Deleting moves the later sets forward and fills the end with what is worn. Without set 0,
    /// captains 2, 3, 4 remain, and the worn captain 3 is added. If the worn set itself goes, the
    /// new last one, index 3, becomes the worn one.
    /// </summary>
    [Theory]
    // The set that is worn, the one that goes, what is left, and which is worn then.
    [InlineData(1, 1, new[] { 1, 3, 4, 2 }, 3), InlineData(2, 0, new[] { 2, 3, 4, 3 }, 1), InlineData(0, 3, new[] { 1, 2, 3, 1 }, 0)]
    public void A_set_that_goes_changes_no_other(int worn, int gone, int[] left, int wornThen)
    {
        Four();
        UIPresets.ApplyPreset(UIPresets.presets[worn]);
        UIPresets.selectedPreset = worn;
        UIPresets.DeletePreset(gone);
        // Shows a wrong index at once. In the second case, an index still at 2 would put captain 3
        // over captain 4.
        UIPresets.TryAutoSave(); // as every screen does that closes
        Assert.Equal(left, Captains());
        Assert.Equal(wornThen, UIPresets.selectedPreset);
        // The names follow the position, so deleting leaves no gap in the numbers.
        Assert.Equal(["Preset 1", "Preset 2", "Preset 3", "Preset 4"], UIPresets.presets.Select(static preset => preset.name));
    }

    [Fact]
    public void A_whole_outfit_comes_back_with_its_set_also_after_a_restart()
    {
        foreach (var key in new[]
        {
            UpgradeWP.GetSpaceShipPrefsNew(2), GAMESTATE.SUPER_WING + 1, GAMESTATE.SUPER_WING + 5, GAMESTATE.PILOT_UNLOCK + 7, GAMESTATE.EXPERT_RANK_SHIP + 2,
        })
            DecodeData.Set(key, 1);
        Inventory.SetUnlockShipSkin("21", 1, SkinUnlockType.Gold, "");
        Inventory.AddItem(new() { id = 3, name = "", type = 1, shipUsing = 2, slotUsing = 1 }, ItemSource.Compensation);
        WKEncryptedData.SetInt("SkinActive2", 1);
        ItemManager.SetSuperWingEquip(2, 4);
        PilotManager.SetPilotUsing(7);
        game.Load("Upgrade");
        game.Run(0.3);
        UIPresets.Show();
        // Switching to set 1 leaves the outfit kept in set 0, which is put on again after the
        // restart.
        game.Press(UIPresets.Instance.items[1].btnUse);
        game.PressBack();

        WKEncryptedData.SetInt("SkinActive2", 0);
        ItemManager.SetSuperWingEquip(2, 0);
        PilotManager.SetPilotUsing(0);
        // Item 3 is taken off its ship, so only set 0 still knows where it was.
        Inventory.EditItem(0, new() { id = 3, name = "", type = 1 }, saveData: true);
        // Items must be found by their id and not by their place in the list.
        Inventory.AddItem(new() { id = 1, name = "", type = 1 }, ItemSource.Compensation); // the list is no longer the same
        // Stores the emptied outfit into set 1, which is the selected one, and must leave set 0
        // alone.
        UIPresets.TryAutoSave();
        StoreFile.Finish(); // an earlier write
        game.Run(2);
        // The second wait covers the write that was begun during the run, since the killed game
        // has only the file to start from.
        StoreFile.Finish();
        game.Restart(isKilled: true);

        game.Load("Upgrade");
        game.Run(0.3);
        UIPresets.Show();
        game.Press(UIPresets.Instance.items[0].btnUse);
        Assert.Equal((1, 4, 7, 2),
            (ItemManager.GetSpaceshipSkinIndex(2), ItemManager.GetSuperWingEquip(2),
                PilotManager.GetPilotUsing(), Inventory.listItem.Find(static item => item.id == 3).shipUsing));
    }

    [Fact]
    public void A_set_brings_back_all_that_it_has_kept()
    {
        // Owns plenty for the ids used in Wear, because ApplyPreset leaves out what the player
        // does not have.
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            foreach (var skin in new[] { 1, 2 })
                Inventory.SetUnlockShipSkin($"{ship}{skin}", 1, SkinUnlockType.Gold, "");
            ItemManager.SetSuperWing(ship, 1, ItemSource.Compensation, "");
            PilotManager.SetPilotUnlock(ship, 1, PilotSource.NONE, "");
            DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + ship, 6);
            Inventory.AddItem(new() { id = ship, name = "", type = 1 }, ItemSource.Compensation);
        }
        Wear(1);
        var kept = Worn();
        Wear(2);
        var other = Worn();
        // Goes through JSON as a stored set does. The WithFields options are needed because the
        // serializer skips fields by default.
        UIPresets.ApplyPreset(System.Text.Json.JsonSerializer.Deserialize<Preset>(kept, WKExtensionMethods.WithFields));
        Assert.Equal(kept, Worn());
        // Back to the other outfit, so a value that applying ignores cannot pass by chance.
        UIPresets.ApplyPreset(System.Text.Json.JsonSerializer.Deserialize<Preset>(other, WKExtensionMethods.WithFields));
        Assert.Equal(other, Worn());

        static string Worn() => System.Text.Json.JsonSerializer.Serialize(UIPresets.FetchPreset("x"), WKExtensionMethods.WithFields);

        // The offsets keep places apart: for 1 the three pilots are 1, 3, 5 and for 2 they are 2,
        // 4, 6. Swapped places or a field that is not restored therefore change the text from
        // Worn.
        static void Wear(int what)
        {
            ItemManager.SetSuperWingUsing(what + 2);
            ItemManager.SetWingUsePvP(what + 3);
            PilotManager.SetPilotUsing(what);
            PilotManager.SetCoPilotUsing(1, what + 2);
            PilotManager.SetCoPilotUsing(2, what + 4);
            foreach (var ship in new[] { 1, SyncDataUtil.MAX_SHIP })
            {
                ItemManager.SetSkinActive(ship, what);
                // Gives 2 where the ordinary skin is 1 and the reverse, so mixing up the two would
                // show.
                ItemManager.SetSkinUsePvP(ship, 3 - what);
                ItemManager.SetSuperWingEquip(ship, what);
                ItemManager.SetSuperWingEquipPvP(ship, what + 1);
                ItemManager.SetShipUsePvP(ship, what - 1);
                // An item can be in one place only, so the two ships need different ones. Ship 1
                // gets 3 and 4 for the first outfit, 5 and 6 for the second.
                foreach (var slot in new[] { 1, 2 })
                    ExpertRank.Fit(ship, slot, (ExpertItemId)(ship / 2 + what * 2 + slot));
            }
        }
    }

    [Fact]
    public void What_the_player_no_longer_has_is_left_out()
    {
        // Neither pilot 9 nor skin 3 of ship 2 was unlocked, so applying the set must fall back to
        // 0 for both.
        PilotManager.SetPilotUsing(9);
        WKEncryptedData.SetInt("SkinActive2", 3);
        UIPresets.ApplyPreset(UIPresets.FetchPreset("x"));
        Assert.Equal((0, 0), (PilotManager.GetPilotUsing(), ItemManager.GetSpaceshipSkinIndex(2)));
    }

    [Fact]
    public void Items_that_have_grown_since_are_fitted_as_far_as_the_energy_goes()
    {
        DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + 1, 3); // two slots, and energy for 25
        foreach (var (id, slot) in new[] { (ExpertItemId.Amplifier, 1), (ExpertItemId.Deflector, 2) })
        {
            Inventory.AddItem(new() { id = (int)id, type = 0 }, ItemSource.Matrix);
            Assert.True(ExpertRank.Fit(1, slot, id));
        }
        var worn = UIPresets.FetchPreset("x");
        // The better items replace the fitted ones and need more energy. Slots are filled in
        // order: Amplifier takes 20 of 25, and the 5 that remain are too few for Deflector.
        foreach (var id in new[] { ExpertItemId.Amplifier, ExpertItemId.Deflector })
            Inventory.AddItem(new() { id = (int)id, type = 3 }, ItemSource.Matrix);
        UIPresets.ApplyPreset(worn);
        Assert.Equal((20, null), (ExpertRank.EnergyUsed(1), ExpertRank.Fitted(1, 2)));
        Assert.Equal("Deflector now needs more energy than Aurora has, and was taken off.", ToastManager.Instance.textToast.Text);
    }

    [Fact]
    public void More_sets_are_in_the_list_behind_them_at_once()
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, 1_000_000);
        UIPresets.Show();
        var before = UIPresets.Instance.items.Count;
        UIPresetAdd.Show();
        game.Press(UIPresetAdd.Instance.Host.AllInChildren<ShopCard>()[0]);
        // The list screen was open all along and must grow without being opened again.
        Assert.Equal(before + 1, UIPresets.Instance.items.Count);
    }

    /// <summary>
    /// The limit is 100 sets, where no pack can be bought. Points are plentiful, so it is not the
    /// price that disables a card.
    /// </summary>
    [Theory, InlineData(98, 3), InlineData(93, 5), InlineData(100, 0)]
    public void Nobody_buys_more_sets_than_he_can_have(int owned, int packs)
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, 1_000_000);
        UIPresets.ownedPresets = owned;
        UIPresetAdd.Show();
        Assert.Equal(packs, UIPresetAdd.Instance.Host.AllInChildren<ShopCard>().Count(static card => card.Interactable));
    }

    /// <summary>
    /// One case has no sets at all, the other a single set with one ship. Both must grow to two
    /// sets with an entry for each ship, and the stored skin 1 must survive the filling.
    /// </summary>
    [Theory]
    [InlineData("[]"), InlineData("[{\"name\":\"Old\",\"wing\":3,\"pilot\":[2,0,0],\"ships\":[{\"skin\":1,\"pSkin\":0,\"wing\":0,\"pWing\":0,\"expert\":[4,-1],\"merge\":1}]}]")]
    public void Older_sets_are_filled_up_with_what_the_player_wears(string stored)
    {
        WKEncryptedData.SetString("presets", stored);
        UIPresets.LoadPresets();
        Assert.Equal(2, UIPresets.presets.Count);
        Assert.All(UIPresets.presets, static preset => Assert.Equal(SyncDataUtil.MAX_SHIP, preset.ships.Length));
        Assert.Equal(stored.Contains("Old") ? 1 : 0, UIPresets.presets[0].ships[0].skin);
    }
}
