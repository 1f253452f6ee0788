namespace Torvane;

/// <summary>The campaign, flown by pilots with human reactions.</summary>
public class DifficultyTests
{
    const int LastLevel = 16;

    /// <summary>Flies a level to its end. Answers whether it was won.</summary>
    static bool Fly(TestGame game, int level, Skill skill, int seed, int revives)
    {
        (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, 0);
        game.Load("Level");
        game.Step(2);
        var pilot = new Pilot(skill, seed);
        Assert.True(game.RunUntil(() =>
        {
            pilot.Step();
            if (UIGameplay.instance is { isShowSaveMe: true } display)
            {
                display.HideSaveMe();
                if (revives-- <= 0)
                    return true;
                GameManager.Instance.Relife(3);
            }
            return GameManager.state == GameManager.State.Win;
        }, 900), $"Level {level} hangs with seed {seed}.");
        return GameManager.state == GameManager.State.Win;
    }

    /// <summary>Of so many tries, how many are won.</summary>
    static int Wins(int level, Skill skill, int tries, int revives, int power = 0, int flown = 1)
    {
        var wins = 0;
        for (var seed = 1; seed <= tries; seed++)
        {
            using var game = new TestGame(seed);
            DecodeData.Set(GAMESTATE.LEVEL, level);
            foreach (var ship in new[] { 1, 2, 3, flown })
                DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, power);
            ItemManager.startShip = flown - 1;
            wins += Fly(game, level, skill, seed, revives) ? 1 : 0;
        }
        return wins;
    }

    [Fact]
    public void A_beginner_wins_level_2_at_the_first_or_second_try() => Assert.NotEqual(0, Wins(2, Skill.Beginner, tries: 2, revives: 0));

    /// <summary>The first levels are for everybody. After them, who buys the upgrades that he can pay wins most of his tries, and nobody is shut out.</summary>
    [Fact, Trait("Category", "Long")]
    public void It_rises_gently()
    {
        const int Tries = 12;
        var walls = new List<string>();
        for (var level = 2; level <= LastLevel; level++)
        {
            var power = Math.Clamp(level - 3, 0, 4);
            Check(Skill.Beginner, level < 5 ? 8 : 4);
            Check(Skill.Average, 8);
            Check(Skill.Good, 10);

            void Check(Skill skill, int least)
            {
                var wins = Wins(level, skill, Tries, revives: 1, power);
                if (wins < least)
                    walls.Add($"{wins} of {Tries} at level {level} by {skill}");
            }
        }
        Assert.Empty(walls);
        const int WithUpgrades = 20; // until level 16 they only make battles shorter
        Assert.True(Wins(WithUpgrades, Skill.Average, Tries, revives: 0) < Tries * 3 / 4, $"Level {WithUpgrades} needs no upgrades.");
    }

    /// <summary>By a good pilot, as soon as his other stars let him try.</summary>
    [Theory, Trait("Category", "Long")]
    [InlineData(LevelCaimpaign.Hard, 24, 25), InlineData(LevelCaimpaign.Hard, 100, 101), InlineData(LevelCaimpaign.Crazy, 24, 30), InlineData(LevelCaimpaign.Crazy, 100, 117)]
    public void The_harder_stars_can_be_earned(LevelCaimpaign difficulty, int level, int reached)
    {
        const int Tries = 6, LongestBoss = 200;
        var boss = LevelFile.Find("Level" + level).Waves.Count - 1;
        var wins = Enumerable.Range(1, Tries).Select(seed => Flight.Of(level, Skill.Good, seed, difficulty: difficulty, outfit: reached))
            .Where(static flight => flight.IsWon).ToList();
        Assert.True(wins.Count >= Tries / 2, $"{wins.Count} of {Tries} are won.");
        Assert.All(wins, flight => Assert.True(flight.Waves[boss] < LongestBoss, $"The boss lasts {flight.Waves[boss]:0} s."));
    }

    /// <summary>Whatever ship somebody has bought or was lent, it takes him through the levels that he could fly.</summary>
    [Theory, Trait("Category", "Long")]
    [InlineData(4), InlineData(9), InlineData(16)]
    public void Every_ship_wins(int level)
    {
        const int Tries = 12, Least = 8;
        var weak = new List<string>();
        foreach (var ship in ShipModel.All)
            if (Wins(level, Skill.Average, Tries, revives: 1, Math.Clamp(level - 3, 0, 4), ship.Number) is < Least and var wins)
                weak.Add($"ship {ship.Number} wins {wins} of {Tries}");
        Assert.Empty(weak);
    }

    /// <summary>A player goes on from level to level, and spends what he earns.</summary>
    [Fact, Trait("Category", "Long")]
    public void There_is_always_something_to_buy_and_a_new_ship_at_the_end()
    {
        const int FirstWithHangar = 3, NewShip = 4, MostTries = 4;
        using var game = new TestGame();
        Player.PassFirstToutorial();
        AchivermentManager.levelPassCampaignMode = 1;
        GoldInapp.UpdateGold(GameManager.TutorialGold, CollectGold.Campaign, PVPType.PvP1vs1);
        var battles = 0;
        for (var level = 2; level <= LastLevel; level++)
        {
            var tries = 1;
            while (!Fly(game, level, Skill.Average, ++battles, revives: 1))
                Assert.True(++tries <= MostTries, $"Level {level} is a wall.");
            game.Run(3);
            Assert.Equal(level + 1, DecodeData.Get(GAMESTATE.LEVEL));
            // Later he saves for the ship.
            if (level is >= FirstWithHangar and < 9)
                Assert.True(BuyPower(), $"After level {level} there is nothing to buy for {DecodeData.Get(GAMESTATE.GOLD)}.");
        }
        Assert.True(ShipPrice.OfUnlock(NewShip).IsAffordable, $"{DecodeData.Get(GAMESTATE.GOLD)} gold do not buy a ship.");
        Assert.InRange(battles * ItemManager.costEnergyCampaign, 0, SyncDataUtil.MAX_ENERGY_TIME + 20);
    }

    /// <summary>The cheapest level of power for one of the first ships.</summary>
    static bool BuyPower()
    {
        var (price, key) = Enumerable.Range(1, 3).Select(static ship => GAMESTATE.POWER_UP_SHIP2 + ship)
            .Select(static (key, i) => (ShipPrice.OfPower(i + 1, DecodeData.Get(key)), key)).MinBy(static offer => offer.Item1.Amount);
        if (!price.IsAffordable)
            return false;
        price.Pay(ShipPrice.Ware.ShipUpgrade, "");
        DecodeData.Set(key, DecodeData.Get(key) + 1);
        return true;
    }
}
