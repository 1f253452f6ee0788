namespace Torvane.Tests;

public class GalleryTests
{
    [Fact]
    public void Every_page_opens_and_runs()
    {
        using var game = new TestGame();
        game.Load("Gallery");
        game.Step();
        var gallery = Scenes.Find<Gallery>();
        foreach (var name in Gallery.Pages)
        {
            Assert.Equal(name, gallery.Title);
            game.Run(2);
            gallery.Next();
        }
    }
}
