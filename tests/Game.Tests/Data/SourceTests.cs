/*
 * Checks that what a player can own can also be obtained, and that the game can say where. Things
 * builds a reward name for each look, wing, pilot and twin power from the game's own catalogues,
 * and the first test asks Source, RewardAllManager and RewardText about them. Other tests reach
 * their goal by playing: they learn talents until nothing is left, or open chests until all gears
 * and golden ships have turned up. The last one checks the hangar's prices, which is why sold
 * skins are left out of Things.
 */
using static Torvane.RewardFamily;
using static Torvane.TypeRewardAll;

namespace Torvane.Tests;

/// <summary>Whatever can be owned can be had, and the screens that show it locked say where.</summary>
public sealed class SourceTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>In the hangar, or made there of two others.</summary>
    static bool IsSold(int ship, int skin) => (SkinPrice.OfUnlock(ship, skin) ?? SkinPrice.OfMerge(ship, skin)) != null;

    /// <summary>
    /// The list is built anew each time it is read. Wings begin at 2, and the second argument of
    /// Range is a count: with five wings, Range(2, 4) gives 2 to 5. A twin power has no owner, so
    /// its ship's number stands in the place of the item.
    /// </summary>
    static IEnumerable<RewardName> Things =>
    [
        .. from ship in ShipModel.All from skin in Enumerable.Range(1, ship.BestSkin) where !IsSold(ship.Number, skin) select new RewardName(ShipSkin, ship.Number, skin),
        .. from ship in ShipModel.All from look in CostumeLook.OfShip(ship.Number) select new RewardName(Costume, ship.Number, (int)look.Costume),
        .. from wing in Enumerable.Range(2, WingLook.Count - 1) select new RewardName(SuperWing, 0, wing),
        .. from drone in Enumerable.Range(1, SyncDataUtil.MAX_DRONE) where UIMiniShip.Exists(drone) from skin in Enumerable.Range(1, MiniShipController.SkinsOf(drone)) select new RewardName(DroneSkin, drone, skin),
        .. from pilot in Enumerable.Range(1, SyncDataUtil.MAX_PILOT) select new RewardName(Pilot, 0, pilot),
        .. from ship in ShipModel.All select new RewardName(TwinPower, 0, ship.Number),
    ];

    [Fact]
    public void There_is_a_place_for_each_look_wing_pilot_and_power()
    {
        // An empty array from Source.Of means that no place is known. The names are joined into
        // the message, so one failure shows all that are missing.
        var homeless = Things.Where(static thing => Source.Of(thing.Kind).Length == 0).Select(static thing => $"{thing.Family} {thing.Owner} {thing.Item}")
            .ToArray();
        Assert.True(homeless.Length == 0, string.Join(", ", homeless));
        // Things does not yield these shields, bombs, supports and augments, so they are listed by
        // hand and a new one has to be added here.
        TypeRewardAll[] others =
        [
            ITEM_SHIELD_FIRE, ITEM_SHIELD_ICE, ITEM_SHIELD_LA, ITEM_SHIELD_LA_AUG, ITEM_BOMB_THUNDER,
            ITEM_BOMB_DRAGONFIRE, ITEM_BOMB_DRAGONFIRE_AUG, ITEM_SUPP_CELESTIAL_BLESSING,
            ITEM_SUPP_CELESTIAL_BLESSING_AUG, AUGMENT_S12K5, AUGMENT_S13K4, AUGMENT_PART_S14K4_0,
            AUGMENT_PART_S14K4_1, AUGMENT_PART_S14K4_2, AUGMENT_PART_S14K4_3,
        ];
        Assert.Equal([], others.Where(static kind => Source.Of(kind).Length == 0));
        var all = others.Concat(Things.Select(static thing => thing.Kind)).ToArray();
        // A place is not enough: the kind must also be one that can be granted, and have a name
        // that is not empty.
        Assert.Equal([], all.Where(static kind => !RewardAllManager.CanGrant(kind)));
        Assert.Equal([], all.Where(static kind => RewardText.Of(kind) is not { } text || RewardText.Write(text.Name) == ""));
    }

    [Fact]
    public void There_is_a_place_for_each_expert_item_and_emote()
    {
        // Only items with boss 0 need a place here; the others are passed over.
        Assert.Equal([],
            ExpertItemCatalogue.Items.Where(static item => item.boss == 0 && Source.Of(ItemManager.GetTypeRewardExpert((int)item.itemId)).Length == 0).Select(static item => item.itemId));
        // Emotes are numbered by their position in emotionSprites, so the sprites are loaded
        // before its length is read.
        ItemManager.LoadDataSprites();
        Assert.Equal([],
            Enumerable.Range(0, ItemManager.emotionSprites.Length).Where(static emote => Source.Of(ItemManager.ConvertEmoteIdToTypeRewardAll(emote)).Length == 0));
    }

    /// <summary>
    /// The two levels lie on both sides of the border: 49 still gets the hint, 50 no longer does.
    /// Only the first line of the text is compared.
    /// </summary>
    [Theory]
    [InlineData(49, "Chrono Shop: Unlocks at level 50"), InlineData(50, "Chrono Shop")]
    public void A_place_that_is_still_closed_says_when_it_opens(int level, string text)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        Assert.Equal(text, Source.Tell(ChronoNormalShopConfig.instance.listPastItems[0].typeReward).Split('\n')[0]);
    }

    [Fact]
    public void All_talents_can_be_learned()
    {
        // Gold, crystals, level, stars and ship experience are all set high, so that a talent
        // which stays below its top points to a rule that blocks it and not to a lack of means.
        DecodeData.Set(GAMESTATE.GOLD, int.MaxValue);
        DecodeData.Set(GAMESTATE.CRYSTAl, 10_000);
        DecodeData.Set(GAMESTATE.LEVEL, 200);
        for (var level = 1; level <= 200; level++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 3);
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
            DecodeData.Set(GAMESTATE.EXPERT_EXP_SHIP + ship, 1_000_000);
        // The condition does the work. RaisePower is tried only when Learn finds nothing, and
        // since more power may open further talents, Learn is asked again afterwards. It ends once
        // both give up.
        while (Talents.Learn() != null || Talents.RaisePower())
        {
        }
        Assert.All(Enum.GetValues<TalentID>(), static talent => Assert.Equal(Talents.TopOf(talent), ItemManager.GetTalentLevel(talent)));
    }

    [Fact]
    public void Chests_hold_parts_for_each_gear_and_golden_ship()
    {
        Web.Server = LocalWorld.Answer;
        // With a fixed seed the chests hold the same parts on each run, so the loops below take
        // the same number of openings.
        Rand.Seed(7);
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        game.Load("Home");
        game.Run(2);
        var (gears, rarities) = (new HashSet<(int, int)>(), new HashSet<int>());
        ItemManager.AddMilitaryChest(100_000, CollectChest.Buy, "", TransactionSource.Chest);
        ItemManager.SetEXPChest((int)TypeChest.MilitaryChest, 100_000);
        // Two types of gear for each ship make 2 * MAX_SHIP pairs. The loop ends only when all
        // pairs and all rarities have been seen.
        while (gears.Count < 2 * SyncDataUtil.MAX_SHIP || rarities.Count < BattleGearConfig.RARITIES)
        {
            // The discarded tuple only serves to make both additions within one expression; what
            // Add returns does not matter.
            Chests.OpenGear(parts => parts.ForEach(part => _ = (gears.Add((part.s, part.t)), rarities.Add(part.r))));
            game.Step(2);
        }
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        ZarozedManager.SetZarozedChest(TypeZarozedShip.GOLDEN, 1000, TransactionSource.Chest, "");
        ZarozedManager.SetZarozedKey(1000, TransactionSource.Chest, "");
        // One part of each golden ship is enough, as the test asks whether it can be drawn and not
        // whether it can be completed.
        while (!Enumerable.Range(0, SyncDataUtil.MAX_ZAROZED_SHIP).All(static ship => GoldenCraft.Owned(ship).Sum() > 0))
        {
            // Running out of chests throws, since the loop could otherwise never end. The number
            // of keys is noted before opening, so that the wait below can tell when one has been
            // spent.
            var left = GoldenCraft.ChestsToOpen > 0 ? ZarozedManager.GetZarozedKey() : throw new InvalidOperationException("No part in a thousand chests");
            GoldenCraft.OpenChests();
            Assert.True(game.RunUntil(() => ZarozedManager.GetZarozedKey() < left, 10));
        }
    }

    /// <summary>These have prices of their own in the hangar, and ships from the eleventh on are made of two others.</summary>
    [Fact]
    public void The_hangar_sells_all_ships_drones_and_squads()
    {
        // A ship above FirstPieceShip must be made of two with lower numbers, or it would need
        // itself or a later one: parts 3 and 11 would do for ship 12, parts 3 and 12 would not. Up
        // to FirstPieceShip a price is needed, except for ships 1 to 3.
        Assert.Equal([], ShipModel.All.Select(static ship => ship.Number).Where(static ship => ship > ShipPrice.FirstPieceShip
            ? Player.PartsOf(ship) is not var (first, second) || Math.Max(first, second) >= ship : ship > 3 && ShipPrice.OfUnlock(ship).Amount == 0));
        // Numbers without a drone are skipped; for the others a price of 0 tickets counts as not
        // sold.
        Assert.Equal([], Enumerable.Range(1, SyncDataUtil.MAX_DRONE).Where(static drone => UIMiniShip.Exists(drone) && DronePrice.OfUnlock(drone).Tickets == 0));
        // A squad needs a price and at least three different pilots, each with a number that
        // exists, so naming one pilot twice does not fill it.
        Assert.Equal([],
            SOPilotSquad.All.Where(static squad => squad.costSquad == 0 || squad.pilot.Distinct().Count() < 3 || squad.pilot.Any(static pilot => pilot is < 1 or > SyncDataUtil.MAX_PILOT)));
    }
}
