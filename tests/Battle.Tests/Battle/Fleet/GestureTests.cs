/*
 * Loads the hangar scene and gives the main ship's animation a limit of 25 to enter a gesture,
 * then of 2 to be Idle again.
 */
namespace Torvane.Tests;

public class GestureTests
{
    [Fact]
    public void A_ship_that_waits_in_the_hangar_moves_now_and_then_and_rests_again()
    {
        using var game = new TestGame();
        game.Load("Upgrade");
        Assert.True(game.RunUntil(() => IconPickUpgrade.instance?.mainSpaceship.Skin?.anim.State.StartsWith("Gesture", StringComparison.Ordinal) == true, 25));
        Assert.True(game.RunUntil(() => IconPickUpgrade.instance.mainSpaceship.Skin.anim.State == "Idle", 2));
    }
}
