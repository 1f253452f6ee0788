/*
 * Runs level 12 on chosen dates and checks when the visitors come and what follows from paying or
 * refusing them. Battle sets the clock, the level and the costume before it loads the level, and
 * returns once countMove has reached 2; the tests then read and drive UIGameplay.
 */
namespace Torvane;

public class TrickOrTreatTests
{
    static UIGameplay Screen => UIGameplay.instance;

    static TestGame Battle(DateTime now, ShipCostume costume = ShipCostume.NONE)
    {
        var game = new TestGame();
        // The date does not stand still: it starts at the given day and moves on with Time.Real.
        MachineClock.UtcNow = () => now.AddSeconds(Time.Real);
        GameManager.levelScene = 12;
        ItemManager.costumeTryNow = (1, (int)costume);
        game.Load("Level");
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove >= 2, 10));
        return game;
    }

    [Theory]
    [InlineData("2026-10-31", ShipCostume.NONE, true)]
    [InlineData("2026-12-27", ShipCostume.NONE, false)]
    [InlineData("2026-12-27", ShipCostume.HALLOWEEN, true)]
    public void They_come_at_Halloween_and_to_who_dresses_for_it(string day, ShipCostume costume, bool come)
    {
        using var game = Battle(DateTime.Parse(day), costume);
        Assert.Equal(come, Screen.trickOrTreat != null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_does_not_pay_is_played_a_trick(bool isPaid)
    {
        using var game = Battle(new(2026, 10, 31));
        // Nine candies cover the highest price that the range check below allows, so paying cannot
        // fail for want of them. A price of 4 leaves 5.
        Screen.UpdateTotalEventCoin(9);
        Screen.AskForCandies();
        Assert.InRange(Screen.numCandyNeed, 3, 9);
        game.Run(3);
        if (isPaid)
            game.Press(Screen.btnTreat);
        game.Run(3);
        Assert.False(Screen.trickOrTreat.Active);
        Assert.Equal(isPaid ? 9 - Screen.numCandyNeed : 9, Screen.totalCandy);
        Assert.Equal(isPaid ? 0 : 1, Tricks().Count());
    }

    static IEnumerable<EffectRelease> Tricks() =>
        Scenes.FindAll<EffectRelease>().Where(static effect => effect.Host.Name.StartsWith("HeroEnemyMouth", StringComparison.Ordinal));
}
