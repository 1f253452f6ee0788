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
}
