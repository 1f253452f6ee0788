/*
 * Tests the prize wheel of an endless run: spinning, skipping, leaving, the progress bar and the
 * choice of prizes. Wheel loads the endless scene, waits for enemies and opens the wheel with a
 * callback that counts how often it is left. Tests then overwrite the prizes to make the outcome
 * certain, and compare the saved amounts before and after. The fight stands still while the wheel
 * is open and goes on once the callback has run.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The wheel before a boss of an endless run.</summary>
public class EndlessWheelTests
{
    /// <summary>
    /// Counts the calls of the wheel's callback. It is static so that the static lambda can reach
    /// it, and Wheel sets it back to 0 for each test.
    /// </summary>
    static int left;

    static TestGame Wheel()
    {
        left = 0;
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 15);
        game.Load("EndLess");
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 0, 10));
        UISpinEndless.Show(static () => left++);
        game.Settle();
        return game;
    }

    [Theory]
    [InlineData(ITEM_BOMB), InlineData(ITEM_SUPER), InlineData(GOLD)]
    public void A_spin_pays_once_and_the_boss_comes_after_it(TypeRewardAll kind)
    {
        using var game = Wheel();
        var wheel = UISpinEndless.Instance;
        // All six sectors carry the same prize, so it does not matter where the wheel stops.
        wheel.prizes = [.. Enumerable.Repeat((kind, 1), 6)];
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        wheel.ClickSpin();
        game.Watch();
        // Back must not close a wheel that is turning: the reward still comes, and the callback
        // has not run by then.
        game.PressBack();
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 8));
        Assert.Equal((kind == ITEM_BOMB, kind == GOLD ? 1 : 0), (ItemManager.activeBoom, DecodeData.Get(GAMESTATE.GOLD) - gold));
        Assert.Equal(0, left);
        UIRewardAll.GoOn();
        // The second call must neither pay nor leave again, so the count below stays at 1.
        UIRewardAll.GoOn();
        game.Run(1);
        Assert.Equal((1, false, false), (left, ItemManager.isSpiningEndless, UISpinEndless.hasInstance));
        // The spin has started a countdown, and with that much time left the chance of another
        // wheel has to be below 50.
        Assert.True(LevelManager.SpinChance((ItemManager.ReadTimestamp(GAMESTATE.COUNT_DOWN_SPINENDLESS, default) - ItemManager.Now).TotalSeconds, 0) < 50);
    }

    /// <summary>What videos bring of them has a limit.</summary>
    [Fact]
    public void Whoever_has_had_the_crystals_of_the_day_gets_the_third_prize()
    {
        using var game = Wheel();
        var wheel = UISpinEndless.Instance;
        wheel.prizes = [.. Enumerable.Repeat((CRYSTAL, 1), 6)];
        wheel.prizes[2] = (GOLD, 7);
        Rand.Seed(1); // it would stop at another one
        // Uses up the day's crystals. The wheel must then stop at index 2, the only sector with
        // gold, and pay its 7 instead of a crystal.
        ItemManager.SetTimeReceiveCrystal(ItemManager.max_crystal_bonus_video);
        var (crystals, gold) = (DecodeData.Get(GAMESTATE.CRYSTAl), DecodeData.Get(GAMESTATE.GOLD));
        wheel.ClickSpin();
        game.Watch();
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 8));
        Assert.Equal((0, 7), (DecodeData.Get(GAMESTATE.CRYSTAl) - crystals, DecodeData.Get(GAMESTATE.GOLD) - gold));
    }

    [Fact]
    public void The_back_key_leaves_a_wheel_that_does_not_turn()
    {
        using var game = Wheel();
        game.PressBack();
        Assert.Equal((1, false), (left, UISpinEndless.hasInstance));
    }

    [Fact]
    public void Each_full_bar_pays_the_next_prize_and_from_the_fourth_on_a_stone()
    {
        using var game = Wheel();
        // The amounts add up from bar to bar: a crystal, a ticket, a piece, then a stone for the
        // fourth and another for the fifth. Stones are summed over ten kinds, so the test does not
        // fix which kind is given.
        foreach (var expected in new[] { (1, 0, 0, 0), (1, 1, 0, 0), (1, 1, 1, 0), (1, 1, 1, 1), (1, 1, 1, 2) })
        {
            UISpinEndless.Instance.CollectRewardProgress();
            Assert.Equal(expected, (DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetTicketMiniship(), ItemManager.GetPiece(), Enumerable.Range(1, 10).Sum(ItemManager.GetEvolveStone)));
        }
    }

    [Fact]
    public void Three_sectors_carry_what_the_ship_lacks()
    {
        using var game = Wheel();
        var seconds = TimeController.Instance.timebonus;
        var enemy = GameManager.aliveEnemies[0].Transform;
        var place = enemy.Position;
        game.Run(3);
        // Three seconds pass and the enemy has not moved, so the battle is halted behind the
        // wheel.
        Assert.Equal(place, enemy.Position);
        UISpinEndless.Instance.ClickSkip();
        Assert.Equal(seconds, TimeController.Instance.timebonus); // nobody flies meanwhile
        game.Run(1);
        Assert.Equal((1, 1, 1f), (left, ItemManager.turnSkipEndless, Time.Scale));
        // Now the ship has bomb, shield, life and a high bullet level. With none of these left to
        // offer, the sectors 1, 3 and 5 fall back to gold, crystal and the super item.
        ItemManager.activeBoom = ItemManager.activeInvi = ItemManager.life = true;
        PlayerController.Instance.levelBull = 99;
        UISpinEndless.Show(null);
        game.Settle();
        // Both sides are sorted, because only the set of the three prizes matters and not which
        // sector holds which.
        var bonus = new[] { 1, 3, 5 }.Select(static sector => UISpinEndless.Instance.prizes[sector].Kind).Order();
        Assert.Equal(new[] { GOLD, CRYSTAL, ITEM_SUPER }.Order(), bonus);
    }
}
