namespace Torvane.Desktop;

static class TourBench
{
    const int Level = 60, Battle = 8, SecondsOfWaves = 12, SecondsOfBoss = 15;
    const double Felt = 16, Hitch = 33;

    /// <summary>Frames that lacked a picture, which came a moment later.</summary>
    static int incomplete;

    /// <summary>
    /// Who has come far goes to all places and into a battle with a
    /// boss, and then once more. What counts is the processor time
    /// of each frame, with its picture: others use the machine, too.
    /// </summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> Tour()
    {
        var folder = Directory.CreateTempSubdirectory("torvane-").FullName;
        Files.Folder = folder;
        Rand.Seed(1);
        Hosts.Open();
        Compiling.Begin(typeof(PlaceTab).Assembly).Wait();
        Hosts.WarmUp();
        HomeController.TakeDailyGift(); // else it would lie over all
        LaunchOptions.Current = new() { Bot = true };
        DecodeData.Set(GAMESTATE.LEVEL, Level);
        Scenes.Load("Start");
        while (Scenes.Current != "Home")
            Watch("start", 1, []);
        Watch("start", 180, []);
        foreach (var visit in new[] { "First", "Second" })
        {
            var frames = new List<(double Time, string Where)>();
            incomplete = 0;
            foreach (var place in Enum.GetValues<Place>())
                foreach (var tab in TabAttribute.Of(place).Where(static tab => !tab.IsLocked))
                {
                    Watch($"{place} {tab.Name}", 70, frames, tab.Press);
                    GoHome(frames);
                }
            Fight(frames);
            yield return Count($"{visit} visit, frames above {Hitch} ms", frames, Hitch, "none");
            yield return Count($"{visit} visit, frames above {Felt} ms", frames, Felt, visit == "First" ? "few" : "none");
            yield return new($"{visit} visit, frames that lacked a picture", incomplete, "few with nothing beside it");
        }
        Frame.Quit();
        Frame.Reset();
        Directory.Delete(folder, recursive: true);
    }

    static Figure Count(string name, List<(double Time, string Where)> frames, double limit, string wanted)
    {
        const int Told = 12;
        var slow = frames.FindAll(frame => frame.Time > limit);
        var worst = slow.OrderByDescending(static frame => frame.Time).Take(Told).Select(static frame => $"{frame.Where} {frame.Time:0}");
        return new(name, slow.Count, string.Join(", ", worst.Prepend($"{wanted} of {frames.Count:N0}")));
    }

    static void Fight(List<(double, string)> frames)
    {
        GameManager.levelScene = Battle;
        Watch("loading", 60, frames, static () => WaitScene.LoadScene("Loading"));
        while (Scenes.Current != "Level")
            Watch("loading", 1, frames);
        Watch("battle begins", 60, frames);
        Player.Instance.SetInvul(1e6f);
        var level = LevelManager.Instance;
        for (var (second, left) = (0, SecondsOfBoss); second < 120 && GameManager.state != GameManager.State.Win; second++)
        {
            Watch($"battle's second {second}", 60, frames);
            if (second > SecondsOfWaves && (level.waveIndex < level.waveLength || left-- < 0))
                level.assignedWaveObj?.Destroy(); // and on with the next wave
        }
        Watch("result", 240, frames);
        Watch("way home", 120, frames, static () => WaitScene.LoadScene("Home"));
    }

    static void Watch(string where, int count, List<(double, string)> frames, Action press = null)
    {
        for (var i = 0; i < count; i++)
        {
            var begun = Uptime.Worked;
            if (i == 0)
                press?.Invoke(); // a popup is built at once
            Frame.Step();
            if (i % 2 == 0) // as on a slow screen: it takes half as long
            {
                Window.Draw();
                incomplete += Renderer.IsWhole ? 0 : 1;
            }
            var took = (Uptime.Worked - begun) * 1000;
            frames.Add((took, where));
            if (took < Felt / 2) // else there is no time left before the next one
                Leftovers.Collect();
        }
    }

    static void GoHome(List<(double, string)> frames)
    {
        const int Leave = 45, Pages = 4;
        for (var page = 0; page < Pages && (Scenes.Current != "Home" || CardPage.IsOpen || Scenes.Find<ZELPlugins.BasePopup>() != null); page++)
        {
            Input.PressKey(Key.Escape);
            Watch("way back", 1, frames);
            Input.ReleaseKey(Key.Escape);
            Watch("way back", Leave, frames);
        }
    }
}
