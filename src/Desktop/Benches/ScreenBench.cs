/*
 * Opens each unlocked tab of each place once, from Home, and reports the slowest frame of logic
 * for each, without a window. Compiling is waited for first, so that it does not count against the
 * screens. Between two tabs GoHome backs out, outside the measured frames, so that the next one
 * starts from Home again.
 */
using System.Diagnostics;

namespace Torvane.Desktop;

static class ScreenBench
{
    const int Level = 60;

    /// <summary>Who has come far opens each place for the first time. A frame of 16 ms is one that he can feel.</summary>
    [Bench]
    static IEnumerable<Figure> Screens()
    {
        var folder = Directory.CreateTempSubdirectory("torvane-").FullName;
        Files.Folder = folder;
        Hosts.Open();
        Compiling.Begin(typeof(Frame).Assembly, typeof(PlaceTab).Assembly).Wait();
        HomeController.TakeDailyGift(); // else it would lie over all
        LaunchOptions.Current = new() { Scene = "Home", Level = Level };
        Scenes.Load("Start");
        yield return Slowest("Home", 180);
        foreach (var place in Enum.GetValues<Place>())
            foreach (var tab in TabAttribute.Of(place).Where(static tab => !tab.IsLocked))
            {
                yield return Slowest($"{place}, {tab.Name}", 90, tab.Press);
                GoHome();
            }
        Frame.Quit();
        Frame.Reset();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// The press falls within the first frame's time, so the cost of building a screen counts.
    /// </summary>
    static Figure Slowest(string screen, int frames, Action press = null)
    {
        var slowest = 0.0;
        for (var i = 0; i < frames; i++)
        {
            var clock = Stopwatch.StartNew();
            if (i == 0)
                press?.Invoke(); // a popup is built at once
            Frame.Step();
            slowest = Math.Max(slowest, clock.Elapsed.TotalMilliseconds);
        }
        return new($"{screen}, ms of its slowest frame", slowest, "below 16 with nothing beside it");
    }

    /// <summary>
    /// Escape is held for one frame, and 45 more let the page leave. It gives up after four tries,
    /// so a page that will not close cannot hang the bench.
    /// </summary>
    static void GoHome()
    {
        const int Leave = 45, Pages = 4;
        for (var page = 0; page < Pages && (Scenes.Current != "Home" || CardPage.IsOpen || Scenes.Find<ZELPlugins.BasePopup>() != null); page++)
        {
            Input.PressKey(Key.Escape);
            Frame.Step();
            Input.ReleaseKey(Key.Escape);
            for (var i = 0; i < Leave; i++)
                Frame.Step();
        }
    }
}
