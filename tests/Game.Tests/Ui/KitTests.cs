namespace Torvane.Tests;

public class KitTests
{
    [Fact]
    public void Every_part_of_the_kit_can_be_shown_pressed_and_copied()
    {
        using var game = new TestGame();
        game.Load("Gallery");
        game.Step(); // its own first page
        var gallery = Scenes.Find<Gallery>();
        foreach (var page in Gallery.Pages.Where(name => name.StartsWith("Kit/")))
        {
            gallery.Show(page);
            game.Step(2);
            var original = Scenes.FindPath("Page");
            var copy = original.Copy();
            game.Step(2);
            Assert.Equal(original.AllInChildren<Element>().Count, copy.AllInChildren<Element>().Count);
            foreach (var button in copy.AllInChildren<Button>())
                button.Click();
            game.Step(30);
            copy.DestroyNow();
        }
    }

    [Theory, InlineData("FIT", "TAKE OFF", 1), InlineData("LEVEL 1", "LEVEL 2", 2)]
    public void A_quick_second_press_is_not_for_a_button_that_says_something_else_by_now(string before, string after, int expected)
    {
        using var game = new TestGame();
        var heard = 0;
        MainButton button = null;
        button = new(before, () =>
        {
            heard++;
            button.Text = after;
        });
        new Canvas("Screen") { button }.Host.Place();
        game.Step();
        for (var press = 0; press < 2; press++)
        {
            Input.Press(Vector2.Zero);
            game.Step(3);
            Input.Release();
            game.Run(0.1);
        }
        Assert.Equal(expected, heard);
    }
}
