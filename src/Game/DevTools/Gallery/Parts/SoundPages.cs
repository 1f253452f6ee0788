/*
 * Lists the sounds of SoundLibrary by name and plays the one pressed. Effects and Music each take
 * their half of the library through Names, and Page lays the names out in a scrolling grid with a
 * STOP button beneath.
 */
namespace Torvane;

/// <summary>The gallery's pages on sound: press a name to hear it.</summary>
static class SoundPages
{
    [GalleryPage("Sound/Effects")]
    static SceneObject Effects()
    {
        var names = Names(music: false);
        return Page(names, 3, name => SoundManager.instance.PlaySoundUI(name), new SideButton("STOP", () => SoundManager.instance.StopSoundUI()));
    }

    [GalleryPage("Sound/Music")]
    static SceneObject Music()
    {
        var names = Names(music: true);
        // The added entry is no name from the library. Play knows it by its '+' and runs the intro
        // and the main piece as one.
        return Page([.. names, "Event Intro + Event"], 2, Play, new SideButton("STOP", () => SoundManager.instance.StopMusic()));

        static void Play(string name)
        {
            if (name.Contains('+'))
                SoundManager.instance.PlayMergedMusic("Event Intro", "Event");
            else
                SoundManager.instance.PlayMusic(name, true);
        }
    }

    static string[] Names(bool music) => [.. SoundLibrary.All.Where(s => s.IsMusic == music).Select(s => s.Name).Order(StringComparer.OrdinalIgnoreCase)];

    static SceneObject Page(string[] names, int columns, Action<string> play, Button stop)
    {
        // Shares 660 among the columns after taking off gaps of 8: three columns give 644 / 3 =
        // 214 in whole numbers, two give 326.
        var width = (660 - 8 * (columns - 1)) / columns;
        var list = new RecycledList(660, 960, 60, Make, (row, index) => row.InChildren<Label>().Text = names[index], 8, columns) { Count = names.Length };
        return new Canvas("Page") { new PageBackground(), list.At(0, 40), stop.At(0, -500) }.Host;

        SceneObject Make()
        {
            var label = new Label("", 21, width: width - 16, height: 40);
            // Reads the label at the moment of the press. Tiles are reused for other names as the
            // list scrolls, so a name remembered here would go stale.
            return new Tile(width, 60, () => play(label.Text)) { label }.Host;
        }
    }
}
