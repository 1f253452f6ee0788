/*
 * Plays the game at random from a seed, one action per step, and checks the rules after each. Play
 * asks Act for an action, which presses, drags, waits, flies or restarts and returns a text of
 * what it did; the last of these texts are kept for the failure message. The constructor fills the
 * store for richer players and then calls Start, which Restart also uses, so clock, server, log
 * and launch options are set up in one place. All choices are drawn from mind, so an additional
 * draw anywhere changes what a seed does from there on.
 */
namespace Torvane.Tests;

/// <summary>
/// Somebody who presses, drags and types whatever comes to his mind, plays a little, and pulls the plug now and then. After each step all that must
/// always hold is checked. The same seed takes the same steps.
/// </summary>
sealed partial class RandomPlayer : IDisposable
{
    const int Remembered = 20, Old = 30;

    static readonly Key[] keys = [Key.Enter, Key.Space, Key.Left, Key.Right, Key.Up, Key.Down, Key.P, Key.D1, Key.D2, Key.D3, Key.Tab, Key.F, Key.W, Key.E];

    /// <summary>The last one is a clock that was set right, or wrong.</summary>
    static readonly TimeSpan[] absences =
    [
        default, TimeSpan.FromMinutes(10), TimeSpan.FromHours(7), TimeSpan.FromDays(1), TimeSpan.FromDays(12), TimeSpan.FromDays(-5),
    ];

    readonly string name;
    readonly TestGame game;
    readonly Random mind;
    /// <summary>
    /// Both come from the seed: 4 is hasty and cut off, 2 is only hasty, 1 and 3 are neither.
    /// </summary>
    readonly bool isHasty, isCutOff;
    readonly Queue<string> steps = new();
    readonly Dictionary<string, int> known = []; // how often he has pressed what
    /// <summary>
    /// Machine time at the latest start. Start moves it on, so time goes on across restarts.
    /// </summary>
    DateTime date = TestContent.Start;
    int step;

    /// <param name="level">How far he has come; from 2 on he is well off.</param>
    /// <param name="scene">A battle to begin with, for those that so early a player does not reach.</param>
    public RandomPlayer(int seed, int level, string scene = null)
    {
        name = $"The random player with seed {seed}, level {level}";
        game = new(seed);
        mind = new(seed);
        (isHasty, isCutOff) = (seed % 2 == 0, seed % 4 == 0);
        // Written before Start, so that the first start already finds these values.
        if (level > 1)
            MakeRich(level);
        Start(isKilled: false, scene: scene);
    }

    /// <summary>Off, he never ends the program, so that whatever piles up is there at the end.</summary>
    public bool MayQuit { get; init; } = true;

    public void Dispose() => game.Dispose();

    public void Play(int count)
    {
        // step runs on across calls, so a second Play continues the numbering of the first.
        for (var end = step + count; step < end; step++)
        {
            // Taken before Act, because the action may change the place that the step is recorded
            // under.
            var before = Place;
            steps.Enqueue($"{step} {before}: {Act()}");
            if (steps.Count > Remembered)
                steps.Dequeue();
            Check();
        }
    }

    /// <summary>Leaves everything, whatever it is.</summary>
    public void GoHome()
    {
        game.Run(6);
        for (var time = 0; time < 2; time++) // a video that is cut off may lead into its battle first
        {
            Popups.HideAllPopup(static () => WaitScene.LoadScene("Home"));
            game.Run(6);
        }
        Assert.Equal("Home", Scenes.Current);
    }

    static void MakeRich(int level)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        // Passes the levels below his own, with values that go round: 1 gets 2, 2 gets 3, 3 gets
        // 1, 4 gets 2 again.
        for (var passed = 1; passed < level; passed++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + passed, 1 + passed % 3);
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 60);
        DecodeData.Set(GAMESTATE.Energy_Time, 300);
        foreach (var booster in new[] { "NumPower", "NumSuper", "NumLife", "NumBoom", "NumShield", "NumSlow" })
            WKEncryptedData.SetInt(booster, 3);
        if (level >= Old)
            OwnMuch();
    }

    /// <summary>What somebody has gathered who has been there for months.</summary>
    internal static void OwnMuch()
    {
        foreach (var key in new[] { GAMESTATE.PIECE, GAMESTATE.TICKET, GAMESTATE.EVOLVE_STONE, GAMESTATE.GOLDEN_LIFE })
            DecodeData.Set(key, 300);
        for (var ship = 1; ship <= 15; ship++)
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
            DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + ship, 3);
            DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + ship, 2);
        }
        for (var drone = 1; drone <= 10; drone++)
            ItemManager.SetMiniShip(drone);
        for (var pilot = 1; pilot <= 30; pilot++)
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
        ItemManager.AddEpicChest(20, CollectChest.Buy, "", TransactionSource.Chest);
        foreach (var item in Enum.GetValues<ExpertItemId>().Where(static item => item > 0))
            Inventory.AddItem(new() { id = (int)item, name = "" }, ItemSource.Matrix);
    }

    void Start(bool isKilled, TimeSpan absence = default, string scene = null)
    {
        // Reads Time.Real before the restart, to add the run that is ending. A run of 90 seconds
        // and an absence of 10 minutes move the date on by 11 minutes 30 seconds. The clock below
        // captures the local now, so it keeps its base when date changes later.
        var now = date += TimeSpan.FromSeconds(Time.Real) + absence;
        game.Restart(isKilled);
        MachineClock.UtcNow = () => now.AddSeconds(Time.Real);
        // Somebody cut off gets no server from here, so his game has to do without the answers of
        // LocalWorld.
        if (!isCutOff)
            Web.Server = LocalWorld.Answer;
        Log.Written += Hear;
        LaunchOptions.Current = new() { Scene = scene, Level = scene == null ? 0 : 4 };
        Scenes.Load("Start");
        game.Step();
    }

    string Act()
    {
        if (Window.Closing && MayQuit)
            return Restart(isKilled: false);
        // Seven times out of eight he keeps flying. The eighth falls through to the choice below,
        // so that menus and keys are tried in battle too.
        if (GameManager.isPlaying && GameManager.Instance.countMove == 2 && mind.Next(8) > 0)
            return Fly();
        // Out of 100: 8 Escape, 4 other keys, 8 waits, 5 drags, 2 looks away, 1 restart, 1
        // language, 71 presses. Without MayQuit the 27 goes to a press as well.
        return mind.Next(100) switch
        {
            < 8 => Hit(Key.Escape),
            < 12 => Hit(keys[mind.Next(keys.Length)]),
            < 20 => Wait(mind.NextSingle() * 4),
            < 25 => Drag(),
            < 27 => LookAway(),
            27 when MayQuit => Restart(isKilled: mind.Next(2) == 0),
            28 => SpeakAnother(),
            _ => PressSomething(),
        };
    }

    string PressSomething()
    {
        var choice = Pressable();
        if (choice.Count == 0)
            return Wait(0.5f);
        var first = MostCurious(choice);
        // Named before the click, which may change its label or picture or destroy it.
        var did = NameOf(first);
        // One in twelve each for a double click, two things at once, and a click followed by a
        // key. The other nine are plain clicks.
        switch (mind.Next(12))
        {
            case 0:
                Click(first);
                Click(first);
                did += ", twice";
                break;
            case 1:
                var second = choice[mind.Next(choice.Count)];
                did += ", and at once " + NameOf(second);
                Click(first, second);
                break;
            case 2:
                Click(first);
                did += ", and at once " + Hit(mind.Next(2) == 0 ? Key.Escape : keys[mind.Next(keys.Length)]);
                break;
            default:
                Click(first);
                game.Step(mind.Next(2, 8));
                break;
        }
        // The hasty wait 0 to 13 frames and so often press in the middle of a transition. Others
        // do so one time in four, and else wait 15 to 89 frames.
        game.Step(isHasty || mind.Next(4) == 0 ? mind.Next(14) : mind.Next(15, 90));
        return did;
    }

    /// <summary>As quickly as the frames allow, at where the things are now.</summary>
    void Click(params Element[] things)
    {
        // ToArray fixes all places before the first press, so the second click lands where its
        // thing was, even if the first click moves or removes it. Things without a place are left
        // out.
        foreach (var place in things.Select(static thing => thing.Alive() ? Pointer.PlaceOf(thing) : null).ToArray())
            if (place is { } at)
            {
                Input.Press(at);
                Input.Release();
            }
        // One frame for a single click, three for two.
        game.Step(2 * things.Length - 1);
    }

    /// <summary>What he knows least draws him most.</summary>
    Element MostCurious(List<Element> choice)
    {
        // Draws four times, possibly the same thing, and takes the one pressed least; on a tie the
        // first drawn wins. The list must not be empty.
        var chosen = Enumerable.Range(0, 4).Select(_ => choice[mind.Next(choice.Count)]).MinBy(thing => known.GetValueOrDefault(NameOf(thing)));
        known[NameOf(chosen)] = known.GetValueOrDefault(NameOf(chosen)) + 1;
        return chosen;
    }

    /// <summary>
    /// Serves as the key in known, so things with the same path, label and picture share one count.
    /// </summary>
    static string NameOf(Element thing) =>
        $"{thing.Host.Path} \"{thing.InChildren<Label>().OrNull()?.Text}\" {thing.InChildren<Image>().OrNull()?.Picture?.Path}";

    static List<Element> Pressable()
    {
        var things = Scenes.FindAll<Element>();
        // "not" binds only to IClick. Removed are things that take no click, unusable buttons,
        // press areas without a handler, and whatever Pointer finds no place for. CheckWayOn uses
        // the same list to decide that nothing is left to press.
        things.RemoveAll(static thing => thing is not IClick or Button { Usable: false } or PressArea { Clicked: null } || Pointer.PlaceOf(thing) == null);
        return things;
    }

    /// <summary>Battles go on by themselves for a while, and some end sooner than they would.</summary>
    string Fly()
    {
        // A case whose condition fails passes its number on to the next. A 1 while the ship is
        // dead tries to win, and in an endless mode or the tutorial ends up as a drag.
        switch (mind.Next(30))
        {
            case < 3 when !Player.Instance.IsDeath:
                Player.Instance.Die(true, "a test");
                return "dies. " + Wait(1);
            case < 6 when !GameManager.Instance.Mode.IsEndless && !GameContext.Instance.isTutorial:
                GameManager.state = GameManager.State.WaitWin;
                return "wins. " + Wait(1);
            case < 9:
                return Drag();
        }
        WKPlayerAI.Switch(true);
        var flown = "flies. " + Wait(mind.Next(1, 15));
        // Switched off again, so that the autopilot does not steer during the steps that follow.
        WKPlayerAI.Switch(false);
        return flown;
    }

    string Drag()
    {
        Vector2 from = Anywhere(), to = Anywhere();
        var frames = mind.Next(2, 30);
        Input.Press(from);
        for (var i = 1; i <= frames; i++)
        {
            game.Step();
            // The last move has i equal to frames and so reaches exactly the end point, where the
            // button is then released.
            Input.Move(Vector2.Lerp(from, to, (float)i / frames));
        }
        Input.Release();
        game.Step(mind.Next(2, 10));
        return $"drags from {from:0.0} to {to:0.0}";

        // Gives x from -3.5 to 3.5 and y from -6.3 to 6.3.
        Vector2 Anywhere() => new((mind.NextSingle() - 0.5f) * 7, (mind.NextSingle() - 0.5f) * 12.6f);
    }

    string Hit(Key key)
    {
        // An accent, a space and an emoji, which takes two chars, go into a focused field before
        // the key is pressed.
        if (InputField.Focused != null)
            Input.Type("Añ 😀");
        Input.PressKey(key);
        game.Step(mind.Next(1, 4));
        Input.ReleaseKey(key);
        game.Step(mind.Next(1, 30));
        return key.ToString();
    }

    string Wait(float seconds)
    {
        game.Run(seconds);
        return $"waits {seconds:0.0} s";
    }

    static string LookAway()
    {
        // Focus goes before the pause and returns after it, all within one frame.
        Frame.Focus(false);
        Frame.Pause(true);
        Frame.Pause(false);
        Frame.Focus(true);
        return "minimises the window";
    }

    string SpeakAnother()
    {
        var language = (LanguageSetting)mind.Next(LocalizationManager.languageName.Length);
        LocalizationManager.ChangeLaguage(language);
        game.Step();
        return "speaks " + language;
    }

    string Restart(bool isKilled)
    {
        game.Step(); // what has changed is written at the end of a frame
        StoreFile.Finish();
        // Both are read before Start, which replaces the running game and its store.
        var wasPlaying = GameManager.isPlaying;
        var before = Owned();
        var absence = absences[mind.Next(absences.Length)];
        Start(isKilled, absence);
        // What was won or spent in a battle still running is not settled, so only restarts from
        // outside one are compared.
        if (!wasPlaying)
            CheckStored(before, isKilled);
        return $"{(isKilled ? "kills" : "ends")} the game and comes back after {absence}";
    }
}
