/*
 * Opens the developers' panel over a running scene, clicks each of its small buttons with two
 * steps after each, and closes it again; an exception on the way fails the test.
 */
namespace Torvane.Tests;

public sealed class DeveloperTests
{
    [Theory]
    [InlineData("Home"), InlineData("Level")]
    public void Each_of_the_developers_tests_works_wherever_the_panel_is_opened(string scene)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        GameManager.levelScene = 5;
        var panel = Singletons.Create<WKDebugHotkey>("Developers", keep: true);
        game.Load(scene);
        game.Run(1);
        panel.Turn();
        Assert.True(panel.isShown);
        // The array is a copy, so clicks may change the panel's buttons during the loop.
        foreach (var button in panel.Host.AllInChildren<SmallButton>().ToArray())
        {
            button.Click();
            game.Step(2);
        }
        panel.Turn();
        Assert.False(panel.isShown);
    }
}
