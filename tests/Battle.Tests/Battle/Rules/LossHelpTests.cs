/*
 * Checks how a saved count of losses decides whether an enemy of a wave brings power or a super.
 * Lose raises the count, Win sets it back to 0, and GetEnemyNumberToAddPowerOrSuper picks an enemy
 * or gives -1 for none. The tests cover the thresholds, a real battle after a loss, and a count
 * that was already saved.
 */
namespace Torvane;

/// <summary>The help for a player who keeps losing.</summary>
public class LossHelpTests
{
    /// <summary>
    /// The last two values bound the result, and -1 twice means no help. At level 4 one loss is
    /// enough for wave 0 but wave 4 takes three; at level 6 wave 0 takes three, and at level 200
    /// wave 4 takes 33.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 1, 1, 1)]
    [InlineData(4, 1, 3, -1, -1)]  // not one of the waves that help
    [InlineData(4, 4, 2, -1, -1)]
    [InlineData(4, 4, 3, 1, 14)]
    [InlineData(6, 0, 2, -1, -1)]
    [InlineData(6, 0, 3, 1, 14)]
    [InlineData(200, 4, 32, -1, -1)]
    [InlineData(200, 4, 33, 1, 14)]
    [InlineData(0, 0, 99, -1, -1)] // a trial
    public void Enough_losses_bring_power_in_an_early_wave(int level, int wave, int losses, int from, int to)
    {
        using var game = new TestGame();
        for (var i = 0; i < losses; i++)
            LevelDifficultController.Instance.Lose();
        Assert.Equal(losses, WKEncryptedData.GetInt("loseCounter"));
        // Asked 30 times because the pick may differ each time. With 17 enemies it has to stay
        // within 1 to 14 in the later helping cases.
        for (var i = 0; i < 30; i++)
            Assert.InRange(LevelDifficultController.Instance.GetEnemyNumberToAddPowerOrSuper(level, wave, 17), from, to);
        LevelDifficultController.Instance.Win();
        Assert.Equal(0, WKEncryptedData.GetInt("loseCounter"));
    }

    [Fact]
    public void After_a_loss_the_first_kill_brings_power()
    {
        using var game = new TestGame();
        GameManager.levelScene = 2;
        DecodeData.Set(GAMESTATE.LEVEL, 2);
        // The loss is counted before the level loads, so the battle starts with it.
        LevelDifficultController.Instance.Lose();
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.aliveEnemies.Count > 0, 10));
        GameManager.aliveEnemies[0].Kill();
        Assert.Contains(GameManager.Instance.droppingBonuses,
            pickup => pickup.Get<BonusController>().type is BonusController.BULLET_ITEM_INDEX or BonusController.SUPER_ITEM_INDEX);
    }

    [Fact]
    public void The_count_goes_on_after_a_restart()
    {
        using var game = new TestGame();
        WKEncryptedData.SetInt("loseCounter", 5);
        LevelDifficultController.Instance.Lose();
        Assert.Equal(6, WKEncryptedData.GetInt("loseCounter"));
    }
}
