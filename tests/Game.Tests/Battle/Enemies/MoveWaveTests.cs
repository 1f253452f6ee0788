/*
 * Lets waves move for measured times and checks where they are, once for the swaying MoveWave and
 * once for the marching March.
 */
namespace Torvane;

public class MoveWaveTests
{
    [Fact]
    public void A_wave_sways_from_end_to_end_and_can_be_slowed()
    {
        using var game = new TestGame();
        var mover = new MoveWave { min = -2, max = 2, speed = 1, moveX = true };
        var wave = new SceneObject("Wave") { mover }.Place();
        // The wave starts at 0 towards its minimum and needs about 4 for a full sway, so it is at
        // -2 after 1, at 2 after 3 and at 0 after 4.
        game.Run(1.05);
        AssertAt(-2);
        game.Run(2);
        AssertAt(2);
        game.Run(1);
        AssertAt(0);
        mover.moveSpeedMult = 0.01f;
        game.Run(1);
        AssertAt(0);
        mover.moveSpeedMult = 1;
        // Slowing holds the wave in its sway, which goes on from there and does not jump.
        game.Run(1);
        AssertAt(-2);

        void AssertAt(float x) => Assert.Equal(x, wave.Transform.Position.X, 0.15f);
    }

    [Fact]
    public void A_marching_wave_comes_down_step_by_step_climbs_again_and_hurries_when_few_are_left()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        SpawnEnemy.count = 10;
        var wave = new SceneObject("Wave") { new March { depth = 1 } }.Place();
        var slow = Walk();
        SpawnEnemy.count = 1;
        // With one enemy left instead of ten, the same short walk covers about two to three times
        // the way.
        Assert.InRange(Walk(), 1.8f * slow, 3 * slow);
        Assert.True(game.RunUntil(() => wave.Transform.Position.Y < -0.5f, 10));
        Assert.True(game.RunUntil(() => wave.Transform.Position.Y > -0.1f, 10));

        float Walk()
        {
            game.Run(3.1);
            var from = wave.Transform.Position.X;
            game.Run(0.2);
            return MathF.Abs(wave.Transform.Position.X - from);
        }
    }
}
