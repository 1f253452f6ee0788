/*
 * Checks that MoveWave carries its object from min to max in two seconds and back again.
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
        game.Run(1.05);
        AssertAt(-2);
        game.Run(2);
        AssertAt(2);
        game.Run(1);
        AssertAt(0);
        // At a hundredth of its speed the wave barely leaves 0; afterwards it goes on the way it
        // was going.
        mover.moveSpeedMult = 0.01f;
        game.Run(1);
        AssertAt(0);
        mover.moveSpeedMult = 1;
        game.Run(1);
        AssertAt(-2);

        void AssertAt(float x) => Assert.Equal(x, wave.Transform.Position.X, 0.15f);
    }
}
