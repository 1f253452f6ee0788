namespace Torvane;

public class DifficultyTests
{
    /// <summary>Of so many tries, how many a beginner with the first ship wins.</summary>
    static int Wins(int level, int tries, bool revives)
    {
        var wins = 0;
        for (var seed = 1; seed <= tries; seed++)
        {
            using var game = new TestGame(seed);
            GameManager.levelScene = level;
            game.Load("Level");
            var pilot = new Beginner(seed);
            Assert.True(game.RunUntil(() =>
            {
                pilot.Step();
                if (revives && UIGameplay.instance is { isShowSaveMe: true } display)
                {
                    display.HideSaveMe();
                    GameManager.Instance.Relife(3);
                }
                return GameManager.state == GameManager.State.Win || (revives ? GameManager.Instance.checkGameOver : GameManager.state == GameManager.State.GameOver);
            }, 900), $"Level {level} hangs with seed {seed}.");
            if (GameManager.state == GameManager.State.Win)
                wins++;
        }
        return wins;
    }

    [Fact]
    public void A_beginner_wins_level_2_at_the_first_or_second_try() => Assert.NotEqual(0, Wins(2, tries: 2, revives: false));

    /// <summary>The first levels are for everybody. Later ones can be won without any upgrade, but one feels the lack of them.</summary>
    [Fact, Trait("Category", "Long")]
    public void It_rises_gently()
    {
        const int Tries = 12;
        for (var level = 2; level <= 12; level++)
        {
            var wins = Wins(level, Tries, revives: true);
            Assert.True(wins >= (level < 5 ? Tries * 3 / 4 : 2), $"A beginner wins level {level} {wins} times out of {Tries}.");
        }
        Assert.True(Wins(12, Tries, revives: false) < Tries / 2, "Level 12 needs no upgrades.");
    }
}
