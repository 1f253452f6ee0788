namespace Torvane.Tests;

/// <summary>Opens pages of the gallery, each the same whatever came before it.</summary>
static class GalleryGuide
{
    public static void OpenGallery(this TestGame game)
    {
        StandStill();
        game.Load("Gallery");
        game.Step(3);
    }

    /// <summary>A player of level 60 on a day of January, and no time passes.</summary>
    public static void StandStill()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, static () => new(2027, 1, 13, 12, 0, 0, DateTimeKind.Utc));
        MachineClock.Elapsed = static () => 0; // it stands still
        Web.Server = LocalWorld.Answer;
        WebSocket.Server = static _ => null; // else nobody knows when a line will fail
        Files.Write("device.txt", "a device"); // else each has a name of its own
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        Input.Move(new(-10000)); // over nothing that has a tip
    }

    public static void ShowPage(this TestGame game, string page)
    {
        Rand.Seed(1);
        var gallery = Scenes.Find<Gallery>();
        gallery.Show(Gallery.Pages.ToList().IndexOf(page));
        Assert.Equal(page, gallery.Title);
    }
}
