using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// What a page does for who presses none of its buttons: an arrow key, a swipe, a press beside it, Enter, Tab, back, a minute, a night, and chests that come
/// meanwhile. The files in Habits name groups of the gallery; an empty one adds a group. Whatever does nothing has no line. See <see cref="Kept"/>.
/// </summary>
public sealed class HabitTests
{
    const string Folder = "Habits", Night = "a night", Gift = "a gift";
    const int Told = 12, Minute = 61, Day = 86_400;

    /// <summary>They lead on within a screen that is not there, or never rest.</summary>
    static readonly string[] others =
    [
        "Popups/Campaign won", "Popups/Pause", "Kit/Bars and cells", "Popups/A video itself", "Matches/A room with a code", "Matches/A vote",
        "Survival/A battle", "Survival/A battle of squads", "Survival/A room fills", "Survival/A room of squads fills", "Survival/Out", "Survival/Out, and the squad flies on",
        "Survival/The last one", "Tide/Voyage, an award waits",
    ];

    /// <summary>Seconds since the page has opened.</summary>
    static double passed;

    static readonly (string Name, Action<TestGame> Do)[] habits =
    [
        (Gift, Give), ("a minute", static game => Pass(game, Minute)), ("right", static game => Type(game, Key.Right)), ("left", static game => Type(game, Key.Left)),
        ("a swipe", Swipe), ("beside it", PressBeside), ("Enter", static game => Type(game, Key.Enter)), ("Tab", static game => Type(game, Key.Tab)),
        ("back", static game => game.PressBack()), (Night, static game => Pass(game, Day)),
    ];

    public static TheoryData<string> Groups => [.. Kept.Names(Folder)];

    [Theory, MemberData(nameof(Groups))]
    public void Each_page_answers_keys_fingers_and_the_clock_as_it_did(string group)
    {
        List<string> found = [];
        var (game, save) = Begin();
        try
        {
            foreach (var page in Gallery.Pages.Where(page => page.Split('/')[0] == group).Except(others).ToArray())
            {
                var (name, last) = (page[(group.Length + 1)..], "");
                foreach (var (habit, act) in habits)
                {
                    if (last == "")
                        last = Open(game, page, save);
                    if (habit == habits[0].Name && PageText.Marks != "")
                        found.Add($"{name}: {PageText.Marks}");
                    var change = Deed.Change(() =>
                    {
                        act(game);
                        if (!WaitScene.IsLeaving && PageText.Whole() != last)
                            Rest(game);
                    }, "LastNewDay");
                    if (habit is Night or Gift)
                        change = ""; // the same wherever he is
                    var (now, isLeaving) = (PageText.Whole(), WaitScene.IsLeaving);
                    if (now == last && change == "" && !isLeaving)
                        continue;
                    found.Add($"{name} > {habit}: {(isLeaving ? "leaves" : PageText.Without(now, last, Told))} → {change}");
                    last = "";
                    if (!isLeaving && Scenes.Find<Gallery>() != null)
                        continue;
                    game.Dispose();
                    (game, save) = Begin();
                }
            }
        }
        finally
        {
            game.Dispose();
        }
        Kept.Check(Folder, group, found);
    }

    static (TestGame, string Save) Begin()
    {
        var game = new TestGame();
        Credit.Have(0);
        game.OpenGallery();
        Scenes.Find<Gallery>().On = false; // the arrow keys are the page's
        var start = MachineClock.UtcNow();
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => start.AddSeconds(passed), static () => passed);
        passed = 0;
        _ = Calendar.Instance;
        game.Run(12); // it waits so long for a server's time
        return (game, WKEncryptedData.GetDataString());
    }

    static string Open(TestGame game, string page, string save)
    {
        passed = 0;
        Input.Move(new(-10000));
        WKEncryptedData.SetDataString(save);
        game.ShowPage(page);
        game.Run(0.6);
        return Rest(game);
    }

    /// <summary>Until nothing comes up or counts any more.</summary>
    static string Rest(TestGame game)
    {
        var (last, now) = ("", PageText.Whole());
        for (var tries = 0; tries < 8 && now != last; tries++)
        {
            game.Run(0.4);
            (last, now) = (now, PageText.Whole());
        }
        return now;
    }

    static void Give(TestGame game)
    {
        ItemManager.AddEpicChest(5, CollectChest.Event, "", TransactionSource.Event);
        GoldInapp.UpdateGold(1, CollectGold.Event, PVPType.PvP1vs1);
        game.Run(1.1);
    }

    static void Pass(TestGame game, int seconds)
    {
        passed += seconds;
        game.Run(seconds == Day ? 2 : 1.1);
    }

    static void Type(TestGame game, Key key)
    {
        Input.PressKey(key);
        game.Step();
        Input.ReleaseKey(key);
        game.Run(0.4);
        game.Settle();
    }

    static void Swipe(TestGame game)
    {
        const int Steps = 6;
        Input.Press(new(2, 0.5f));
        for (var step = 1; step <= Steps; step++)
        {
            game.Step();
            Input.Move(new(2 - 4f * step / Steps, 0.5f));
        }
        game.Step();
        Input.Release();
        game.Run(0.5);
    }

    /// <summary>Below a window or a result; a page has no such place.</summary>
    static void PressBeside(TestGame game)
    {
        if (PopupManager.Instance.Top is not { requiresCanvasCam: false } && !UIRewardAll.IsShowing())
            return;
        Input.Press(new(0, -6.3f));
        game.Step(2);
        Input.Release();
        game.Run(0.4);
        game.Settle();
    }
}
