namespace Torvane;

/// <summary>In place of the game: why it cannot start, and the way out. From here on nothing is read or written.</summary>
static class TroubleScreen
{
    public static SceneObject Build()
    {
        var (text, folder) = (LaunchOptions.Current.Trouble, LaunchOptions.Current.TroubledFolder ?? Files.Folder);
        Files.Folder = null;
        return new Canvas("Trouble")
        {
            new PageBackground(),
            new PopupFrame(null, 640, 520)
            {
                new Image("ui/round", 110, 110) { new Icon("info", 66).At(0, 2) }.Pin(0.5f, 1).At(0, -34),
                new Label(Text(text, folder), 28, Ink.Ice, 560, 230, wrap: true).At(0, 10),
                new MainButton(Text("btn_quit"), Window.Close).Pin(0.5f, 0).At(0, 40),
            },
        }.Host;
    }
}
