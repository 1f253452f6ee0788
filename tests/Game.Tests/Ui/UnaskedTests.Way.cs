/*
 * Walks a player through the game by key presses and clicks. Go turns one step of a way into
 * presses, a battle, a pause or a restart, and then calls Rest to close whatever has come up.
 * Press, Hit, Await and Rest let time pass through Watch, which asks the awaited condition as it
 * goes and throws HasCome once it holds, from however deep in a step. The popups seen are kept in
 * met for the messages of failed tests. Open has to come first, since it sets the clock and loads
 * the first scene.
 */
using Torvane.ZELPlugins;
using static Torvane.Localization.GameText;

namespace Torvane;

// The player's way: he presses, travels and fights as players do, and closes whatever he meets.
public sealed partial class UnaskedTests
{
    readonly TestGame game = new();
    readonly List<string> met = [];
    /// <summary>
    /// The game's date at its latest start. Time played since then is in Time.Real and is added
    /// only at the next start.
    /// </summary>
    DateTime now;
    Func<bool> awaited = static () => false;

    /// <summary>It has come up, and the rest of the way need not be gone.</summary>
    sealed class HasCome : Exception;

    /// <summary>
    /// Null while no result is visible: one that exists but is hidden does not count.
    /// </summary>
    static UIEndgameController Result => Scenes.FindAll<UIEndgameController>().Find(static result => result.Host.Active);

    public void Dispose() => game.Dispose();

    void Go(string step)
    {
        switch (step)
        {
            case "an hour later": Open(TimeSpan.FromHours(1)); break;
            // Half an hour short of a day: a start at 10:00 is followed by one shortly after 9:30
            // on the next date.
            case "a day later": Open(TimeSpan.FromHours(23.5)); break;
            case "a week later": Open(TimeSpan.FromDays(8)); break;
            // These two run the game directly, so the awaited condition is not asked meanwhile.
            // What comes up has to be still there when Rest looks.
            case "a minute passes": game.Run(60); break;
            case "ten minutes pass": game.Run(600); break;
            case "home": GoHome(); break;
            case "map": Press(HomeController.Instance.btnSingleplayer); break;
            case "won": Fly(isWon: true); break;
            case "lost": Fly(isWon: false); break;
            case "on": GoOn(); break;
            case "a duel": Duel(); break;
            default:
                // A tab or card is looked up by name first. Any other step is taken as the key of
                // a button's text.
                if (Entries().FirstOrDefault(entry => entry.Name == step) is { } entry)
                    entry.Press();
                else
                    Press(Find(step));
                break;
        }
        Rest();
    }

    static Button Find(string key)
    {
        var text = Text(key);
        return Scenes.FindAll<Button>().Find(button => button.Host.Active && button.Host.AllInChildren<Label>().Exists(label => label.Text == text));
    }

    static IEnumerable<Entry> Entries() => [.. Enum.GetValues<Place>().SelectMany(TabAttribute.Of), .. Enum.GetValues<Shelf>().SelectMany(CardAttribute.Of)];

    /// <summary>Closes the game, and starts it again later.</summary>
    void Open(TimeSpan later)
    {
        // The seconds played are added before the restart, as the new clock counts from zero. A
        // start at 10:00, two minutes of play and "an hour later" give 11:02.
        now += TimeSpan.FromSeconds(Time.Real) + later;
        game.Restart();
        // The clock keeps this copy. If it read the field, the next Open would move the time of
        // the game that is still running.
        var start = now;
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => start.AddSeconds(Time.Real));
        Hosts.Open();
        Scenes.Load("Start");
        Await(static () => Scenes.Current is "Home" or "ChoseLevel");
    }

    void GoHome()
    {
        for (var tries = 0; Scenes.Current != "Home"; tries++)
        {
            Assert.True(tries < 20, $"No way home from {Scenes.Current}.");
            // A result whose buttons are up is left by its home button, one that still shows gifts
            // needs Enter, and without a result Escape leads back.
            if (Result is { ui.Active: true } result)
                Press(result.btnHome.Get<Button>());
            else
                Hit(Result == null ? Key.Escape : Key.Enter); // gifts have to be opened first
            Watch(0.8);
        }
    }

    /// <summary>From a result to the next level, or to the same once more.</summary>
    void GoOn()
    {
        // Ends at once when no battle is there to be left, so Fly can call it from anywhere.
        for (var tries = 0; GameManager.hasInstance && !UICustomItem.hasInstance; tries++)
        {
            Assert.True(tries < 20, "The result leads nowhere.");
            Hit(Key.Enter);
            Watch(0.8);
        }
    }

    /// <summary>Who wants nothing but to go on, and presses Enter for it, buys nothing.</summary>
    void GoOnAndOn()
    {
        // The condition that has just been met may still hold, and the next Watch would throw
        // HasCome with nobody left to catch it.
        awaited = static () => false;
        // Gold may grow but not shrink from one press to the next. The first look only has to find
        // no debt, and sets the mark for the second.
        for (var (press, gold) = (0, 0); press < 10; press++)
        {
            Hit(Key.Enter);
            Watch(0.9);
            Assert.InRange(DecodeData.Get(GAMESTATE.GOLD), gold, int.MaxValue);
            gold = DecodeData.Get(GAMESTATE.GOLD);
        }
    }

    void Fly(bool isWon)
    {
        GoOn();
        if (Scenes.Current == "Home")
            Press(HomeController.Instance.btnSingleplayer);
        for (var tries = 0; !UICustomItem.hasInstance; tries++)
        {
            Assert.True(tries < 9, "No level opens.");
            Rest();
            // levelAhead counts from 1, the list from 0.
            if (UIChooseLevel.instance is { } map)
                Press(map.listLevel[map.levelAhead - 1].btnLevel);
        }
        game.Settle();
        Press(UICustomItem.Instance.btnStart);
        // Without this wait, the next one could be satisfied by the old battle before the new one
        // has loaded.
        Await(static () => !GameManager.hasInstance); // that of the last battle
        Await(static () => GameManager.hasInstance && GameManager.isPlaying, hurries: true);
        Watch(1);
        if (isWon)
            GameManager.state = GameManager.State.WaitWin;
        for (UIGameplay.instance.countRelife = 99; GameManager.isPlaying; Watch(1))
            Player.Instance.Die(true, "a test");
        Await(static () => Result != null);
        Watch(3);
    }

    /// <summary>From the lobby through a free duel, which he loses, and back.</summary>
    void Duel()
    {
        for (Await(static () => GameManager.isPlaying, hurries: true); GameManager.isPlaying; Watch(3))
        {
            Player.Instance.ClearInvulStatus();
            Player.Instance.Die(true, "a test");
        }
        Await(static () => MultiDialogWinLose.instanceExists);
        Watch(8);
        Hit(Key.Escape);
        Await(static () => UIMultiplayer.instance != null);
    }

    /// <summary>Closes what comes up, until nothing more does.</summary>
    void Rest()
    {
        const int Calm = 4, Patience = 99;
        // Four quiet looks in a row, 0.4 seconds apart, end the wait. Anything in the way sets
        // calm to -1, which the loop raises to 0, so the count starts afresh. A change of scene
        // does so too, but gets no key.
        for (int calm = 0, tries = 0; calm < Calm; calm++, tries++)
        {
            Assert.True(tries < Patience, $"There is no end of {met.LastOrDefault()}.");
            Watch(0.4);
            var isCovered = PopupManager.Instance.popupStacks.Count > 0 || UIRewardAll.IsShowing() || ItemManager.isTutorial;
            if (isCovered || WaitScene.IsLeaving)
                calm = -1;
            if (isCovered)
                Hit(UIDailyGiftNew.hasInstance ? Key.Enter : Key.Escape);
        }
    }

    void Press(Element button)
    {
        // The click goes to a point on the screen, not to the button, so it meets whatever the
        // player would meet there.
        Input.Press(button.Transform.ToWorld(button.Rect.Middle));
        Watch(0.05);
        Input.Release();
        Watch(0.05);
    }

    void Hit(Key key)
    {
        Input.PressKey(key);
        Watch(0.05);
        Input.ReleaseKey(key);
        Watch(0.05);
    }

    void Await(Func<bool> there, bool hurries = false)
    {
        for (var second = 0; !there(); second++)
        {
            Assert.True(second < 40, $"He waits in vain in {Scenes.Current}.");
            Watch(1, there);
            if (hurries)
                Hit(Key.Enter);
        }
    }

    void Watch(double seconds, Func<bool> until = null)
    {
        const int LookEvery = 6;
        // Sixty frames make a second, and the condition is asked at the first frame and every
        // sixth after it. Even the three frames of a key press thus include one look.
        for (var frame = 0; frame < seconds * 60 && until?.Invoke() != true; frame++)
        {
            game.Step();
            if (frame % LookEvery != 0)
                continue;
            if (awaited())
                throw new HasCome();
            if (PopupManager.Instance.Top?.GetType().Name is { } top && met.LastOrDefault() != top)
                met.Add(top);
        }
    }
}
