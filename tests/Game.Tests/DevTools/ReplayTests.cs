/*
 * Flies level 5 twice in one game, first with the bot on while ReplayManager records, then with
 * the bot off while it plays, and compares damage, wave count and the ship's place after each
 * flight.
 */
namespace Torvane.Tests;

public sealed class ReplayTests
{
    /// <summary>The bot flies the first time; the second time nobody touches the ship.</summary>
    [Fact]
    public void A_recorded_battle_goes_the_same_way_again()
    {
        using var game = new TestGame();
        new SceneObject("Replay") { new ReplayManager { replayState = ReplayState.Record } }.Place();
        UpdateProfileBehaviour.config.replay = true;
        var recorded = Fly(isBot: true);
        // Without damage in the first flight, two idle battles would match and prove nothing.
        Assert.NotEqual(0, recorded.Item1);
        ReplayManager.instance.replayState = ReplayState.Play;
        Assert.Equal(recorded, Fly(isBot: false));

        (int, float, string) Fly(bool isBot)
        {
            GameManager.levelScene = 5;
            game.Load("Level");
            WKPlayerAI.Switch(isBot);
            game.Run(20);
            var result = ((int)GameManager.Instance.totalDamageDealt, LevelManager.Instance.coutWave, $"{Player.Instance.Transform.Position.X:0.00}");
            game.Load("Gallery");
            return result;
        }
    }
}
