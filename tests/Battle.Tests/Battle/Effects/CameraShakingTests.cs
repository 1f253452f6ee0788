/*
 * Loads the level twice in one game and shakes the view each time, so a shaker that still held the
 * first battle's camera would be caught.
 */
namespace Torvane.Tests;

public class CameraShakingTests
{
    [Fact]
    public void Each_battle_can_be_shaken_and_comes_to_rest()
    {
        using var game = new TestGame();
        for (var battle = 0; battle < 2; battle++)
        {
            game.Load("Level");
            game.Run(0.5);
            var view = Camera.Main.Transform;
            CameraShaking.Inst.StartShake(new("test", true, 20), 0.3f);
            Assert.True(game.RunUntil(() => view.Position != default, 0.2));
            game.Run(0.5);
            Assert.Equal(default, view.Position);
        }
    }
}
