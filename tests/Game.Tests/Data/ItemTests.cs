/*
 * Checks the rules by which the player's items, chests, sales and offers are stored and read back.
 * Most tests call static setters, which write to the store of the running game, and then assert
 * what the getters make of it. Two tests place an ItemManager in a scene, because what they check
 * happens over time as the game runs. A new game is made for each test and disposed of after it,
 * so a test starts from a new player and sets up what it needs.
 */
using Torvane.Torm.Utilitys.Timer;

namespace Torvane.Tests;

public sealed class ItemTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Setters whose argument is not simply the new value.</summary>
    public static TheoryData<string, Func<int>, Action[], int> Setters => new()
    {
        { "drone power: 0 adds one", () => ItemManager.GetPowerMiniShip(2),
            [() => ItemManager.SetPowerMiniShip(2, 5), () => ItemManager.SetPowerMiniShip(2, 0)], 6 },
        { "boss stage: 1 adds one", ItemManager.GetMiniBossStage,
            [() => ItemManager.SetMiniBossStage(9, false, ""), () => ItemManager.SetMiniBossStage(1, false, "")], 10 },
        { "shards: 0 clears", ItemManager.GetChronoShard,
            [() => ItemManager.SetChronoShard(40, default, ""), () => ItemManager.SetChronoShard(0, default, "")], 0 },
        { "crystals of the day: -1 clears", ItemManager.GetCrystalEarnedToday,
            [() => ItemManager.SetCrystalEarnedToday(7), () => ItemManager.SetCrystalEarnedToday(0)], 7 },
        { "streak: at most 9", ItemManager.GetWinStreak, [.. Enumerable.Repeat(() => ItemManager.SetWinStreak(1), 12)], 9 },
        { "spins: 10 a day", ItemManager.GetSpinRemainToday, [() => ItemManager.SetSpinRemainToday(1), () => ItemManager.SetSpinRemainToday(1)], 8 },
        { "survival: a better rank stays", ItemManager.GetTopSurvival,
            [() => ItemManager.SetTopSurvival(12), () => ItemManager.SetTopSurvival(20)], 12 },
        { "golden lives: 3 are free", ItemManager.GetGoldenLife, [() => ItemManager.SetGoldenLife(2, default, "")], 5 },
        { "piggy level: 0 is the first", ItemManager.GetPiggyLevel, [() => ItemManager.SetPiggyLevel(1), () => ItemManager.SetPiggyLevel(0)], 1 },
        { "energy: at most 999", ItemManager.GetPVPEnergy, [() => ItemManager.SetPVPEnergy(950, CollectEnergy.Spin)], 999 },
        { "chests: never below 0", ItemManager.GetNormalChest,
            [() => ItemManager.AddNormalChest(3, default, "", default), () => ItemManager.AddNormalChest(-5, default, "", default)], 0 },
        { "weekly quest: the last is the 12th", ItemManager.GetCurrentWeekyQuest,
            [.. Enumerable.Repeat(() => ItemManager.SetCurrentWeekyQuest(false), 20)], 12 },
        { "stones: ships above the tenth share", () => ItemManager.GetEvolveStone(14),
            [() => ItemManager.SetEvolveStone(14, 5, "", default), () => ItemManager.SetEvolveStone(10, 2, "", default)], 7 },
    };

    /// <summary>
    /// The sets are applied in order and the result is read once at the end. Many arguments are
    /// changes with a limit: energy starts at 100, so adding 950 would be 1050 and stops at 999,
    /// and 3 chests less 5 stop at 0. Others have special values: boss stage 9 and then 1 gives 10,
    /// not 1. The cases hold delegates, which can't be written out for test discovery, so they are
    /// listed when the test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Setters), DisableDiscoveryEnumeration = true)]
    public void Setters_follow_their_own_rules(string what, Func<int> get, Action[] set, int expected)
    {
        foreach (var change in set)
            change();
        // Compared by hand, because the message can then name the rule that failed.
        Assert.True(expected == get(), $"{what}: {get()}");
    }

    [Fact]
    public void Costumes_of_two_ships_do_not_collide()
    {
        // Costume 13 of ship 1 and costume 3 of ship 11 both read 113 when the numbers are simply
        // joined, so a key made that way would mix them up.
        ItemManager.SetShipCostume(1, 13, 1);
        Assert.Equal(0, ItemManager.GetShipCostume(11, 3));
        ItemManager.SetShipCostumeBits(11, 1 << 3);
        // Clearing the costumes of ship 1 must leave bit 3 of ship 11 as it is.
        ItemManager.SetShipCostumeBits(1, 0);
        Assert.Equal(1, ItemManager.GetShipCostume(11, 3));
    }

    [Fact]
    public void A_name_struck_from_a_list_leaves_those_that_end_like_it()
    {
        foreach (var name in new[] { "12", "2", "3" })
            Stored.Note("names", name);
        // The names are stored as lines, 12, 2 and 3. A plain search for 2 with its line end would
        // hit the end of 12 first and leave a broken list.
        Stored.Strike("names", "2");
        Assert.Equal("12\n3\n", WKEncryptedData.GetString("names"));
    }

    [Fact]
    public void The_last_used_emote_comes_first()
    {
        ItemManager.LoadDataSprites();
        for (var emote = 0; emote < 14; emote++)
        {
            ItemManager.SetEmote(emote, 1);
            ItemManager.SetEmoteHistory(emote);
            Assert.True(emote > 0 || ItemManager.GetEmoteHistory(1) == -1); // the rest is empty yet
        }
        // Emote 11 is third by now, after 13 and 12. It has to move to the front and not stand
        // there twice, and 0 and 1 are no longer among the first twelve.
        ItemManager.SetEmoteHistory(11);
        Assert.Equal([11, 13, 12, 10, 9, 8, 7, 6, 5, 4, 3, 2], Enumerable.Range(0, 12).Select(ItemManager.GetEmoteHistory));
        ItemManager.SetEmoteSelect(0, 11);
        // Minus one empties the place again.
        ItemManager.SetEmoteSelect(0, -1);
        Assert.Equal(-1, ItemManager.GetEmoteSelect(0));
    }

    [Fact]
    public void Chests_rise_with_their_experience()
    {
        ItemManager.SetEXPChest(0, 69);
        // Of the 69 points 30 went into the levels before, so 39 are shown at level 3.
        Assert.Equal((3, 39), (ItemManager.GetLevelChest(0), ItemManager.GetEXPChestUI(0)));
        // The setter adds, so this brings the sum to exactly 3700. At level 10 the whole sum is
        // shown and not a remainder.
        ItemManager.SetEXPChest(0, 3700 - 69);
        Assert.Equal((10, 3700), (ItemManager.GetLevelChest(0), ItemManager.GetEXPChestUI(0)));
    }

    [Fact]
    public void Stones_drop_by_the_best_ship_and_the_one_that_flies()
    {
        // Before any limit is set, a new player gets stones of the first seven ships and no
        // others.
        for (var i = 0; i < 5000; i++)
            Assert.InRange(ItemManager.GetTypeStoneDrop(0), 1, 7);
        ItemManager.SetStoneLimitDropToday(1, 1);
        // Of 20000 drops 200 are one percent, hence the division. The ranges leave room for
        // chance: 18.5 to 21.5 percent are 3700 to 4300 drops.
        var drops = Enumerable.Range(0, 20000).Select(_ => ItemManager.GetTypeStoneDrop(0)).ToList();
        // The capped ship has its plain share again, however often it was asked for, and the others one percent more each.
        Assert.InRange(drops.Count(ship => ship == 1) / 200.0, 18.5, 21.5);
        Assert.InRange(drops.Count(ship => ship == 10) / 200.0, 0.5, 1.6);
    }

    [Theory]
    [InlineData(4, "LaserShip OfferPack PackStone4 PirateKing PackStone7 LegendaryPack PackStone1 KingPack PackStone9")]
    [InlineData(7, "ArrangeShip OfferPack PackStone4 PirateKing PackStone7 LegendaryPack PackStone1 KingPack PackStone9")]
    [InlineData(8, "ArrangeShip OfferPack PackStone4 Terminator PackStone7 LegendaryPack PackStone1 KingPack PackStone9")]
    public void Each_of_the_first_days_has_its_sale(int ships, string packs)
    {
        // The number of ships decides what is still worth offering: with seven the first day
        // changes from LaserShip to ArrangeShip, and with eight the fourth changes from PirateKing
        // to Terminator.
        for (var ship = 1; ship <= ships; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        Assert.Equal(packs, string.Join(' ', Enumerable.Range(1, 9).Select(static day =>
        {
            // Zero starts the count again and each call with 1 adds a day, so the third day takes
            // three calls.
            ItemManager.SetDaySaleNew(0);
            for (var passed = 0; passed < day; passed++)
                ItemManager.SetDaySaleNew(1);
            return ItemManager.GetSalePackRandom();
        })));
    }

    [Fact]
    public void A_sale_pack_does_not_come_again_within_three_days_nor_when_the_player_has_outgrown_it()
    {
        for (var ship = 1; ship <= 7; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        var packs = new List<SalePackType>();
        for (var day = 12; day < 60; day++)
        {
            ItemManager.SetDaySaleNew(day);
            WKEncryptedData.SetInt("DayTotalPlay", day);
            packs.Add(ItemManager.GetSalePackRandom());
            // The newest pack is left out and the three before it are looked at, so the same pack
            // may return on the fourth day at the earliest.
            Assert.DoesNotContain(packs[^1], packs.SkipLast(1).TakeLast(3));
        }
        Assert.Empty(packs.Intersect([SalePackType.GunPack, SalePackType.UltraPack, SalePackType.LaserShip, SalePackType.ArrangeShip, SalePackType.ThroughShip]));
    }

    [Fact]
    public void News_of_friends_come_again_also_after_a_battle_that_ended_at_once()
    {
        ItemManager.BlockRecieptNot();
        game.Step();
        // Recalls the timers while the wait is still running. That must neither end the wait at
        // once nor lose it, so the flag is false here and true ten seconds later.
        TimerManager.inst.RecallAllSData();
        Assert.False(ItemManager.isReceiptNoti);
        game.Run(10);
        Assert.True(ItemManager.isReceiptNoti);
    }

    [Fact]
    public void A_start_gives_what_all_players_have_and_quit_saves()
    {
        new SceneObject("Items") { new ItemManager() }.Place();
        game.Run(2.5);
        Assert.True(ItemManager.GetSpaceshipUnlock(2));
        // Whole seconds are counted, so 2.5 seconds of play give 2.
        Assert.Equal(2, ItemManager.timeGame);
        Frame.Quit();
        // Read from the file and not from memory, which proves that quitting has written it.
        Assert.True(StoreText.TryRead(Files.Read("encData3"), out var stored));
        Assert.Equal(0, stored.ints["session"]);
    }

    [Fact]
    public void What_was_given_counts_though_nobody_has_looked_at_it()
    {
        new SceneObject("Items") { new ItemManager() }.Place();
        game.Run(2);
        var power = ItemManager.combatPower;
        RewardAllManager.UpdateRewardData(TypeRewardAll.SHIP_8, 1, "", TransactionSource.NewbieEvent, DetailSource.NONE);
        RewardAllManager.UpdateRewardData(TypeRewardAll.SHIP_COSTUME_HALLOWEEN_9, 1, "", TransactionSource.Event, DetailSource.NONE);
        // Nothing here asks for the new power; a little over a second is given for the running
        // ItemManager to find it by itself.
        game.Run(1.1);
        // The stored number has to equal one worked out afresh, and the next line makes sure that
        // it has really risen.
        Assert.Equal(new CombatPowerManager().CalculateTotalCP(), ItemManager.combatPower);
        Assert.InRange(ItemManager.combatPower, power + 1, int.MaxValue);
        game.Restart();
        Assert.True(ItemManager.CheckStatusItem(TypeRewardAll.SHIP_COSTUME_HALLOWEEN_9, 1, 0));
    }

    [Theory]
    [InlineData(9, 0, "Normal"), InlineData(10, 0, "Dont Care 1"), InlineData(10, 1, "Dont Care 2"), InlineData(12, 2, "Normal"), InlineData(10, 3, "Care 1"), InlineData(14, 5, "Care 2")]
    public void PlayersDifferInHowTheyLikeVideos(int offered, int watched, string kind)
    {
        // The videos watched are the last ones offered: with 10 offered and 3 watched these are
        // offers 7, 8 and 9. Below ten offers the player counts as Normal. After that the share
        // decides: none of 10, 1 of 10, 2 of 12, 3 of 10 and 5 of 14 give the five answers in
        // rising order.
        for (var offer = 0; offer < offered; offer++)
        {
            AnalysticManager.VideoPopupShow(PlacementName.Spin);
            if (offer >= offered - watched)
                ItemManager.SetLastVideoWatched();
        }
        Assert.Equal(kind, ItemManager.GetStateUserCareVideo());
    }
}
