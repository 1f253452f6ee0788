/*
 * Checks chests from the draw to the page that opens them. The first tests compare many draws with
 * the rates in ChestContents; the next ones open chests through Chests and look at what is saved,
 * also after a kill or a failed answer; the last ones press their way through UIChestController.
 * Gear chests answer by a callback some frames later and need a server, so those tests step the
 * game before they look, while the other kinds return their prizes at once.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

public sealed class ChestTests : IDisposable
{
    readonly TestGame game = new();

    /// <summary>
    /// The field above is set before this body runs, so the game already exists when the local
    /// server takes its place.
    /// </summary>
    public ChestTests() => Web.Server = LocalWorld.Answer;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(TypeChest.NormalChest, 1), InlineData(TypeChest.NormalChest, 10)]
    [InlineData(TypeChest.EpicChest, 1), InlineData(TypeChest.EpicChest, 6), InlineData(TypeChest.EpicChest, 10)]
    [InlineData(TypeChest.MythicalChest, 1), InlineData(TypeChest.MythicalChest, 10)]
    public void A_hundred_thousand_chests_hold_what_is_promised(TypeChest chest, int level)
    {
        const int Chests = 100_000;
        // A fixed seed gives the same draws on each run, so a rate close to the limit does not
        // fail now and then.
        Rand.Seed(7);
        var counts = new Dictionary<TypeRewardAll, int>();
        for (var i = 0; i < Chests; i++)
            foreach (var prize in ChestContents.Draw(chest, level))
                counts[prize.Kind] = counts.GetValueOrDefault(prize.Kind) + 1;
        // A chest has several places, and one kind may stand in more than one. Its rates are added
        // up because the loop counts prizes and not places: 30 in one and 20 in another would make
        // 50 for a hundred chests.
        var promised = ChestContents.Of(chest, level).SelectMany(static place => place).GroupBy(static item => item.Kind)
            .ToDictionary(static kind => kind.Key, static kind => kind.Sum(item => item.Rate));
        // Fails both for a kind that is drawn without being promised and for one that is promised
        // but never drawn.
        Assert.Equal(promised.Keys.Order(), counts.Keys.Order());
        foreach (var (kind, rate) in promised)
        {
            // The margin is 0.8 in a hundred chests: a rate of 50 allows 49,200 to 50,800 prizes.
            Assert.InRange(counts[kind] * 100f / Chests, rate - 0.8f, rate + 0.8f);
            Assert.True(RewardAllManager.CanGrant(kind));
        }
    }

    /// <summary>For no ship in particular, else every tenth part is the one that it needs.</summary>
    [Theory, InlineData(1), InlineData(10)]
    public void Thousands_of_gear_chests_hold_what_is_promised_at_their_level(int level)
    {
        const int Openings = 300, AtOnce = 10, Much = 1_000_000;
        Rand.Seed(7);
        BattleGearManager.SetTargetShip(0);
        // Enough for the whole loop: 300 openings take ten each, 3000 in all.
        ItemManager.AddMilitaryChest(Openings * AtOnce, CollectChest.Buy, "", TransactionSource.Chest);
        var counts = new int[ChestContents.GearRates(level).Length];
        for (var opening = 0; opening < Openings; opening++)
        {
            // Set anew before each opening, so that no experience gained on the way moves the
            // level. Nothing gives level 1 and a million gives level 10, which the next line makes
            // sure of.
            ItemManager.SetEXPChest((int)TypeChest.MilitaryChest, level == 1 ? 0 : Much);
            Assert.Equal(level, Chests.Level(TypeChest.MilitaryChest));
            Chests.OpenGear(parts => parts.ForEach(part => counts[part.r]++));
            // The callback comes within these steps. One that did not come would be missed by the
            // sum below.
            game.Step(3);
        }
        Assert.Equal(Openings * AtOnce, counts.Sum());
        // Only 3000 parts are drawn here, so the margin is wider than for the other chests: 3
        // points of a hundred.
        for (var rarity = 0; rarity < counts.Length; rarity++)
            Assert.Equal(ChestContents.GearRates(level)[rarity], counts[rarity] * 100f / counts.Sum(), 3f);
    }

    [Fact]
    public void Every_place_that_always_gives_something_adds_up_to_a_hundred()
    {
        for (var level = 1; level <= 10; level++)
        {
            // A place with a single item is left out, since its rate need not reach 100. Where
            // several share a place, one of them must come.
            foreach (var chest in (TypeChest[])[TypeChest.NormalChest, TypeChest.EpicChest, TypeChest.MythicalChest])
                foreach (var place in ChestContents.Of(chest, level).Where(static place => place.Length > 1))
                    Assert.Equal(100, place.Sum(static item => item.Rate), 0.01f);
            Assert.Equal(100, ChestContents.GearRates(level).ToArray().Sum(), 0.01f);
        }
    }

    [Fact]
    public void A_chest_is_taken_and_its_things_are_kept_even_when_the_game_is_killed_before_they_are_seen()
    {
        ItemManager.AddEpicChest(2, CollectChest.Buy, "", TransactionSource.Chest);
        game.Run(2);
        var prizes = Chests.Open(TypeChest.EpicChest);
        Assert.Equal(5, prizes.Count);
        // Taken after the opening and before the kill, as the amounts that must be found again.
        // The gold equals the prizes' gold alone, as the purse was empty.
        var (gold, pieces) = (DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetPiece());
        Assert.Equal(gold, prizes.Where(static prize => prize.Kind == GOLD).Sum(static prize => prize.Amount));
        // The order matters: the earlier write has to end, a step lets the game begin the one with
        // the prizes, and the second Finish waits for that one. Only then may the game be killed.
        StoreFile.Finish(); // an earlier write
        game.Step();
        StoreFile.Finish();
        game.Restart(isKilled: true);
        // One of the two chests is gone and has given one point of experience, so the kill neither
        // brings it back nor takes the other.
        Assert.Equal((1, 1, gold, pieces),
            (ItemManager.GetEpicChest(), ItemManager.GetEXPChest((int)TypeChest.EpicChest), DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetPiece()));
        Assert.NotNull(Chests.Open(TypeChest.EpicChest));
        // With the last chest opened there is nothing to draw, and the answer is null and not an
        // empty list.
        Assert.Null(Chests.Open(TypeChest.EpicChest));
    }

    [Fact]
    public void Two_presses_open_ten_gear_chests_once_and_no_answer_costs_none()
    {
        ItemManager.AddMilitaryChest(25, CollectChest.Buy, "", TransactionSource.Chest);
        BattleGearManager.SetTargetShip(4);
        var heard = new List<List<BattleGear_Item>>();
        Chests.OpenGear(heard.Add);
        // Asked again before the first answer has come. Only one list may be heard, and of 25
        // chests 15 must be left, not 5.
        Chests.OpenGear(heard.Add);
        game.Step(3);
        var parts = Assert.Single(heard);
        Assert.Equal((10, 15), (parts.Count, ItemManager.GetMilitaryChest()));
        // The parts are in the player's stock already, not merely in the list that the callback
        // got.
        Assert.All(parts, static part => Assert.True(BattleGearManager.GetItems(part.s, (BattleGearType)part.t, (BattleGearRarity)part.r) > 0));
        Assert.Equal((3, 0), (parts[^1].s, parts[^1].r)); // the tenth is the one that ship 4 needs
        Assert.True(parts.Count(static part => part.s == 3) > 4); // as are most of the others

        // Now the service fails. The callback is still called, with null, so that a page can stop
        // waiting, and the 15 chests stay.
        Web.Server = static _ => WebReply.Failed("");
        Chests.OpenGear(heard.Add);
        game.Run(12);
        Assert.Equal((2, null, 15), (heard.Count, heard[1], ItemManager.GetMilitaryChest()));
    }

    [Fact]
    public void No_gear_that_is_at_its_end_gets_the_tenth_part()
    {
        BattleGearManager.SetTargetShip(4);
        // Both gears are put at their highest level before any chest is opened, so ship 4 needs no
        // more parts for them.
        WKEncryptedData.SetInt("BAGELEVEL__3_0_", BattleGearConfig.MAX_LEVEL);
        WKEncryptedData.SetInt("BAGELEVEL__3_1_", BattleGearConfig.MAX_LEVEL);
        ItemManager.AddMilitaryChest(100, CollectChest.Buy, "", TransactionSource.Chest);
        for (var chests = 0; chests < 10; chests++)
        {
            // This check runs only if the callback is called. The count of 0 after the loop shows
            // that the ten openings did take their ten chests each.
            Chests.OpenGear(static parts => Assert.DoesNotContain(parts, static part => part.s == 3));
            game.Step(3);
        }
        Assert.Equal(0, ItemManager.GetMilitaryChest());
    }

    [Fact]
    public void Chests_that_are_bought_open_come_on_top_and_teach_nothing()
    {
        ItemManager.AddEpicChest(1, CollectChest.Buy, "", TransactionSource.Chest);
        // The bought chests open at once: the one he had is still there, its experience stays 0,
        // and the rewards are on the screen.
        InAppManager.Fulfil(new() { id = "1", product = "openepic3", family = IapStatus.Chest, pack = 2 });
        Assert.Equal((1, 0, true), (ItemManager.GetEpicChest(), ItemManager.GetEXPChest((int)TypeChest.EpicChest), UIRewardAll.IsShowing()));
    }

    [Fact]
    public void Gear_is_wanted_for_one_ship_after_another_and_then_for_any()
    {
        foreach (var ship in new[] { 1, 3, 7 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        UIChestController.Show(TypeChest.MilitaryChest);
        game.Settle();
        // The ships he owns form a ring with 0, which stands for no ship in particular. Four
        // presses go once round, and back runs through the same ring the other way.
        Assert.Equal([1, 3, 7, 0], Aim("next", 4));
        Assert.Equal([7, 3, 1, 0], Aim("back", 4));

        // The spread runs the whole sequence at once and in order, so each press is followed by a
        // look at the target it has set.
        int[] Aim(string sign, int times) => [.. Enumerable.Range(0, times).Select(_ =>
        {
            // The two arrows are told apart by their picture, as both are icon buttons beside the
            // target.
            game.Press(UIChestController.Instance.target.Host.AllInChildren<IconButton>().Find(button => button.icon.Picture.Path == "ui/icons/" + sign));
            return BattleGearManager.GetTargetShip();
        })];
    }

    [Fact]
    public void A_gear_part_leads_to_its_ship()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(4), 1);
        game.Load("Home");
        ItemManager.AddMilitaryChest(10, CollectChest.Buy, "", TransactionSource.Chest);
        BattleGearManager.SetTargetShip(4);
        UIChestController.Show(TypeChest.MilitaryChest);
        game.Settle();
        // With ship 4 as the target, the last of the ten things is the part for that ship, so a
        // click on it must open the gear page with ship 4 picked.
        var page = UIChestController.Instance;
        game.Press(page.main);
        game.Step(3);
        game.PressBack(); // all has landed
        ((Button)page.opening.things[^1]).Click();
        game.Settle();
        game.Run(2);
        Assert.Equal((true, 4), (UIBattleGear.hasInstance, IconPickUpgrade._index));
    }

    [Fact]
    public void Back_goes_on_with_an_opening_and_then_leaves()
    {
        game.Load("Home");
        ItemManager.AddNormalChest(1, CollectChest.Buy, "", TransactionSource.Chest);
        UIChestController.Show();
        game.Settle();
        var page = UIChestController.Instance;
        // Enter opens the only chest, and the click right after it must neither open nor buy
        // another: no chest is left and three things lie there, the content of one.
        Input.PressKey(Key.Enter);
        game.Step();
        Input.ReleaseKey(Key.Enter);
        page.main.Click();
        Assert.Equal((0, 3), (ItemManager.GetNormalChest(), page.opening.things.Count));
        // Three presses of back do three things: the first lets the rest land, the second closes
        // the opening, and the third leaves the page.
        game.PressBack();
        game.Step();
        Assert.True(page.opening.IsOpen); // all has landed
        // No chest is left, so the button for another one is hidden.
        Assert.False(page.opening.again.Host.Active);
        game.PressBack();
        Assert.False(page.opening.IsOpen);
        Assert.True(page.IsShowed);
        game.PressBack();
        game.Settle();
        Assert.False(UIChestController.hasInstance);
    }

    [Fact]
    public void Whoever_hammers_on_the_button_sees_no_more_chests_than_eyes_can_bear()
    {
        game.Load("Home");
        ItemManager.AddNormalChest(40, CollectChest.Buy, "", TransactionSource.Chest);
        UIChestController.Show();
        game.Settle();
        var page = UIChestController.Instance;
        game.Press(page.main);
        // Counted after the first opening, so that only the chests opened by the hammering are
        // compared.
        var before = ItemManager.GetNormalChest();
        for (var presses = 0; presses < 40; presses++) // ten a second
        {
            // Pressed by hand, since game.Press fails if the button is hidden at that moment.
            // Three steps down and three up make six frames a press, so 40 presses last about four
            // seconds, in which 6 to 12 chests may open.
            Input.Press(page.opening.again.Transform.Position);
            game.Step(3);
            Input.Release();
            game.Step(3);
        }
        Assert.InRange(before - ItemManager.GetNormalChest(), 6, 12);
    }

    [Fact]
    public void A_press_too_many_buys_no_chest()
    {
        DecodeData.Set(GAMESTATE.CRYSTAl, 100);
        game.Load("Home");
        game.Settle();
        UIChestController.Show(TypeChest.EpicChest);
        game.Settle();
        // He has no epic chest, so the press only brings up the dialog. Nothing is paid until its
        // own button is pressed; then 20 crystals go and one chest comes, still closed.
        game.Press(UIChestController.Instance.main);
        game.Settle();
        Assert.Equal((100, 0), (DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetEpicChest()));
        game.Press(UIDialogBuyItem.Instance.btnBuy);
        game.Settle();
        Assert.Equal((80, 1), (DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetEpicChest()));
    }
}
