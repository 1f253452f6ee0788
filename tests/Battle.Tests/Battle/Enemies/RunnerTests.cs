/*
 * Holds the ship below two runners in one column, at heights 4 and 2.5, and waits until one of
 * them has lost all its health.
 */
namespace Torvane;

public class RunnerTests
{
    /// <summary>Else a gun that fires straight up could never end the wave.</summary>
    [Fact]
    public void A_sleeper_does_not_cover_who_is_awake_behind_it()
    {
        using var game = TestBattle.Load();
        Waves.Make(game,
            Waves.Write("""{ "who": "runner", "at": [0, 4], "path": "drop" }, { "who": "second", "at": [0, 2.5], "path": "drop" }""")).Start();
        game.Run(2);
        var relay = Scenes.FindAll<Runner>();
        Assert.Equal(2, relay.Count);
        Assert.True(game.RunUntil(() =>
        {
            // The ship is put back at every check, so it stays under the column.
            PlayerController.Instance.Transform.Position = new(0, -4);
            return relay.Exists(static runner => runner.enemy.hp <= 0);
        }, 40));
    }
}
