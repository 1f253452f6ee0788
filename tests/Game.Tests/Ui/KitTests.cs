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

    /// <summary>Who has bought something and leaves the mouse there reads no hint that he has not asked for.</summary>
    [Fact]
    public void A_tip_comes_only_for_who_points_at_it()
    {
        using var game = new TestGame();
        Input.Press(default);
        Input.Release();
        game.Step(2);
        var page = new Canvas("Page") { new Image("ui/card", 200, 90) { TakesPresses = true }.WithTip("More") };
        page.Host.Place();
        game.Run(1);
        Assert.False(IsRead());
        Input.Move(new(0.2f, 0.2f));
        game.Run(1);
        Assert.True(IsRead());

        bool IsRead() => page.Host.AllInChildren<Label>().Exists(static label => label.Text == "More");
    }
}
