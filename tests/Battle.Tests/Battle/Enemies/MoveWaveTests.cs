/*
 * Checks how a wave as a whole moves, by its position alone and without any enemies. Begin builds
 * the wave from JSON and makes its spawner believe that all have come; the tests then let time run
 * and read the position. The marching test also sets the static state and enemy count that the
 * march depends on.
 */
using System.Text.Json.Nodes;

namespace Torvane;

public class MoveWaveTests
{
    /// <summary>A wave without enemies, from what the file of its level says.</summary>
    static SceneObject Begin(TestGame game, string text)
    {
        // The spawner's flags are set before the wave is made active, so that it starts with
        // nothing left to send.
        var wave = WaveContent.Build("Wave", JsonNode.Parse(text)).Place();
        game.Step();
        var spawner = wave.Get<SpawnEnemy>();
        (spawner.On, spawner.startCheckEnd) = (false, true); // all have come
        wave.SetActive(true);
        return wave;
    }

    [Fact]
    public void A_wave_sways_from_end_to_end_and_can_be_slowed()
    {
        using var game = new TestGame();
        var wave = Begin(game, """{ "sway": [2, 2] }""");
        var mover = wave.Get<MoveWave>();
        // The sway takes 4 s there and back: -2 after 1 s, 2 after 3 s, 0 after 4 s. The odd 0.05
        // s stays within the tolerance of 0.15.
        game.Run(1.05);
        AssertAt(-2);
        game.Run(2);
        AssertAt(2);
        game.Run(1);
        AssertAt(0);
        // At a hundredth of its speed a whole second moves it no further than 0.01 s would, so it
        // must still be at 0. Back at full speed it goes on from there.
        mover.moveSpeedMult = 0.01f;
        game.Run(1);
        AssertAt(0);
        mover.moveSpeedMult = 1;
        game.Run(1);
        AssertAt(-2);

        void AssertAt(float x) => Assert.Equal(x, wave.Transform.Position.X, 0.15f);
    }

    [Fact]
    public void A_marching_wave_comes_down_step_by_step_climbs_again_and_hurries_when_few_are_left()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        // Many left first and then one, so that both walks differ only in this count.
        SpawnEnemy.count = 10;
        var wave = Begin(game, """{ "march": 1 }""");
        var slow = Walk();
        SpawnEnemy.count = 1;
        Assert.InRange(Walk(), 1.8f * slow, 3 * slow);
        Assert.True(game.RunUntil(() => wave.Transform.Position.Y < -0.5f, 10));
        Assert.True(game.RunUntil(() => wave.Transform.Position.Y > -0.1f, 10));

        // Lets 3.1 s pass and then measures the way along x in the next 0.2 s. Without its sign,
        // so that the direction of the march doesn't matter.
        float Walk()
        {
            game.Run(3.1);
            var from = wave.Transform.Position.X;
            game.Run(0.2);
            return MathF.Abs(wave.Transform.Position.X - from);
        }
    }
}
