/*
 * Plays the campaign through its screens and compares a written record of it with the kept files.
 * For each level a life opens the map, prepares, chooses boosters, loses, tries again, wins and
 * presses on to the next map; a second test loses the same level day after day. Each action goes
 * through Step, which adds one line to found with the data it changed and the text that is new on
 * the screen. The order matters, as a line is told against the screen the previous step left in
 * last.
 */
using System.Text.RegularExpressions;
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// The campaign as players go through it, level by level: the map, what they prepare, a lost battle and its advice, the next try, the victory with all that
/// comes along, and on. The files in Lives have what is new on each screen, and what each step has taken, given and counted. See <see cref="Kept"/>.
/// </summary>
public sealed partial class CampaignLifeTests : IDisposable
{
    const string Folder = "Lives";
    /// <summary>
    /// Flown is the play time given to lost and won battles alike. LastOfOneStar is the first level
    /// OpenMap marks as passed, and MostPresses ends PressOn.
    /// </summary>
    const int Told = 30, MostPresses = 12, LastOfOneStar = 14, Losses = 8, Flown = 65;

    /// <summary>
    /// Levels rise within a life, and the first is also the progress it starts with.
    /// </summary>
    static readonly Dictionary<string, int[]> lives = new()
    {
        ["first days"] = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13],
        ["later"] = [16, 20, 24, 30, 36, 50, 64, 110, 150, 198, 200],
        ["rich"] = [12, 40, 120],
    };

    readonly TestGame game = new();
    readonly List<string> found = [];
    /// <summary>
    /// The screen after the previous step, without its clock. Empty at first, so the first step
    /// tells its screen as wholly new.
    /// </summary>
    string last = "";

    public static TheoryData<string> Lives => [.. lives.Keys];

    /// <summary>
    /// Looked up at each use, as loading a scene can replace it.
    /// </summary>
    static UIGameplay Battle => UIGameplay.instance;

    static UICustomItem Preparation => UICustomItem.Instance;

    public void Dispose() => game.Dispose();

    [Theory, MemberData(nameof(Lives))]
    public void Each_level_costs_pays_and_shows_what_it_did(string life)
    {
        GalleryGuide.StandStill();
        DecodeData.Set(GAMESTATE.LEVEL, lives[life][0]);
        if (life == "rich")
            GiveMuch();
        foreach (var level in lives[life])
        {
            OpenMap(level);
            Prepare(level);
            if (life == "rich")
                LookRound();
            // The rich life tries all boosters. The others take the one that opens at this level,
            // or else one by remainder: of seven cells, level 20 would take index 6.
            Choose(life == "rich" ? Preparation.cells : [Array.Find(Preparation.cells, cell => cell.booster.level == level) ?? Preparation.cells[level % Preparation.cells.Length]]);
            Start();
            // The wave goes from 1 to 5 with the level: level 16 is lost in wave 2.
            Step("ship lost", () => LoseShip(level % 5 + 1), 0.5);
            Step("give up", game.PressBack, 4);
            Step("try again", () => game.Press(Battle.btnReplayLose), 0);
            Start();
            Step("won", Win, 4);
            PressOn(static () => UIEndgameController.Instance.ui.Active);
            // The later lives win a second time, at a higher difficulty; the rich one goes by the
            // next star if it is offered.
            if (life != "first days")
            {
                if (life == "rich" && UIEndgameController.Instance.nextStar.Active)
                    GoForNextStar();
                else
                {
                    Step("again, harder", () => game.Press(Battle.btnReplayWin), 0);
                    Start();
                }
                Step("won", Win, 4);
            }
            // After the last level there is no next map to press on to.
            if (level < SyncDataUtil.MAX_LEVEL)
                PressOn(static () => Scenes.Current != "Level");
        }
        Kept.Check(Folder, life, found);
    }

    /// <summary>From day to day, as the game has one word of advice for each.</summary>
    [Theory, InlineData("unlucky", 26)]
    public void Who_loses_again_and_again_is_told_what_would_help(string life, int level)
    {
        GalleryGuide.StandStill();
        // Read before the clock is replaced, so that each loss is a whole number of days from one
        // fixed moment.
        var first = MachineClock.UtcNow();
        game.Load("Home"); // and what the makers have tuned
        for (var loss = 1; loss <= Losses; loss++)
        {
            var days = TimeSpan.FromDays(loss);
            (MachineClock.UtcNow, MachineClock.Elapsed) = (() => first + days, () => days.TotalSeconds);
            game.Run(1);
            game.CloseAll();
            DecodeData.Set(GAMESTATE.LEVEL, 0);
            OpenMap(level);
            Prepare(level);
            // Does not use Start, because advice about the gun may come up instead of the battle
            // and has to be closed first.
            Step("start", () =>
            {
                game.Press(Preparation.btnStart);
                game.RunUntil(static () => WaitScene.IsLeaving, 1);
            }, 0);
            if (UIRecommnedGun.hasInstance)
                Step("start all the same", () => game.Press(UIRecommnedGun.Instance.btnClose), 0);
            Fly();
            LoseShip(3);
            Step("give up", game.PressBack, 4);
            Step("home", () => game.Press(Battle.btnHomeLose), 1);
            game.RunUntil(static () => Scenes.Current == "Home", 10);
        }
        // What repeats from day to day is kept once: the line "26" is added eight times but
        // compared as one.
        Kept.Check(Folder, life, [.. found.Distinct()]);
    }

    void OpenMap(int level)
    {
        found.Add($"{level}");
        ItemManager.SetPVPEnergy(100 - ItemManager.GetPVPEnergy());
        // After a victory the map may already be open at this level, and loading it again would
        // hide what came with it.
        if (Scenes.Current == "ChoseLevel" && DecodeData.Get(GAMESTATE.LEVEL) == level)
            return;
        DecodeData.Set(GAMESTATE.LEVEL, level);
        // Passed levels get the full count of difficulties, but multiples of seven only 1. At
        // level 16 that is 1 for level 14 and the full count for 15.
        for (var won = LastOfOneStar; won < level; won++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + won, won % 7 == 0 ? 1 : CampaignDifficulty.Count);
        ItemManager.isPassCampaign = true;
        Step("map", () => game.Load("ChoseLevel"), 0.1);
    }

    /// <summary>It opens by itself, unless another mode is introduced first.</summary>
    void Prepare(int level)
    {
        Step("prepare", () => Assert.True(game.RunUntil(static () => UICustomItem.hasInstance || ItemManager.isTutorial, 5), $"Level {level} is not opened."), 0.5);
        if (!ItemManager.isTutorial)
            return;
        // Marks the boss and endless modes as already played, so that the next load of the map can
        // lead to the preparation.
        foreach (var mode in new[] { GAMESTATE.FIRST_PLAY_BOSS, GAMESTATE.FIRST_PLAY_ENDLESS })
            WKEncryptedData.SetInt(mode, 1);
        ItemManager.isPassCampaign = true;
        Step("later", () => game.Load("ChoseLevel"), 2);
    }

    /// <summary>Ships, pilots who fly along, boosters of each kind, and what is paid for always.</summary>
    static void GiveMuch()
    {
        const int Vip = 8, Plenty = 40;
        DecodeData.Set(GAMESTATE.VIP, Vip);
        DecodeData.Set(GAMESTATE.CRYSTAl, 1000);
        foreach (var count in new[] { "NumPower", "NumSuper", "NumLife", "NumBoom", "NumShield", "NumSlow", "NumSpaceship5" })
            WKEncryptedData.SetInt(count, Plenty);
        foreach (var always in new[] { "x2Gold", "Golden_Subscription", GAMESTATE.SUB_BATTLE })
            WKEncryptedData.SetInt(always, 1);
        for (var ship = 1; ship <= 8; ship++)
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
            // Power rises with the ship, from 3 for ship 1 to 24 for ship 8.
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, 3 * ship);
        }
        for (var pilot = 1; pilot <= 3; pilot++)
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
        Inventory.SetUnlockShipSkin("12", 1, SkinUnlockType.Gold, "");
        ItemManager.SetSkinActive(1, 2);
        PilotManager.SetPilotUsing(3);
        PilotManager.SetCoPilotUsing(1, 2);
        ItemManager.SetBombUnlocked_Dragonfire(true);
        ItemManager.SetShieldUnlocked_LA(true);
        // Comes last, after the saved values above have been written.
        ItemManager.UpdateData();
    }

    /// <summary>Each difficulty, these boosters, and another ship.</summary>
    void Choose(BoosterCell[] boosters)
    {
        foreach (var tile in Preparation.txtMode.Where(static tile => tile.Host.Active))
            Step(PageText.Of(tile), () => game.Press(tile), 0.6); // its gold is counted
        // Goes back to the first difficulty, so the battle is not flown at the last one tried.
        if (Preparation.modes.Host.Active)
            Step("MEDIUM", () => game.Press(Preparation.txtMode[0]), 0.6);
        // The filter is asked as the loop reaches each cell, so it sees what earlier presses have
        // changed.
        foreach (var booster in boosters.Where(static booster => booster.Host.Active && booster.IsOpen))
        {
            Step(PageText.Of(booster), () => game.Press(booster.cell), 0);
            if (Preparation.kinds.OrNull() is { } kinds)
                Step("the last kind", () => game.Press(kinds.cells[^1]), 0);
        }
        // Only the rich life passes more than one booster, and GiveMuch has given it ship 5.
        if (boosters.Length > 1)
        {
            Step("ship", () => game.Press(Preparation.btnSpaceship), 0);
            Step("another", () => game.Press(UIChooseSpaceship.Instance.rows.First(static row => row.ship == 5)), 0);
        }
        // Start presses a button of the preparation, so whatever still lies over it is closed
        // first.
        for (var tries = 0; tries < 3 && PopupManager.Instance.Top != Preparation; tries++)
            game.PressBack();
    }

    /// <summary>At the other modes of the map, and back to the level.</summary>
    void LookRound()
    {
        // Leaves the preparation, which lies over the tabs of the map.
        game.PressBack();
        var map = UIChooseLevel.instance;
        foreach (var tab in new[] { map.btnEndless, map.btnBoss, map.btnHero, map.btnCampaign }.Where(static tab => tab.Host.Active))
        {
            Step($"tab {PageText.Of(tab)}", () => game.Press(tab), 0.5);
            game.CloseAll();
        }
        Step("back to the level", map.listLevel[ItemManager.PlayerLevel - 1].btnLevel.Click, 0.5);
    }

    /// <summary>Straight from a victory.</summary>
    void GoForNextStar()
    {
        Step("next star", () => game.Press(UIEndgameController.Instance.nextStar.Get<Tile>()), 0.5);
        var choice = ConfigDifficulCampaign.Instance;
        // One step up and one back, so the battle starts at the difficulty first offered.
        foreach (var way in new[] { choice.next, choice.back })
            Step(way == choice.next ? "harder" : "less hard", () => game.Press(way), 0);
        Step("start", () =>
        {
            game.Press(choice.startGame);
            Fly();
        }, 0);
    }

    void Start() => Step("start", () =>
    {
        game.Press(Preparation.btnStart);
        Fly();
    }, 0);

    void Fly()
    {
        // If loading does not begin, the message has the last three steps and the present screen,
        // which usually shows what is in the way.
        Assert.True(game.RunUntil(static () => Scenes.Current == "Loading", 10), $"{string.Join("\n", found.TakeLast(3))}\nNow: {PageText.Seen()}");
        game.Run(0.3);
        found.Add($"    on the way: {string.Join(' ', ShipOnItsWay().Matches(PageText.Seen()))}");
        Assert.True(game.RunUntil(static () => GameManager.Instance is { countMove: >= ShipFlight.InPlay }, 30));
    }

    void LoseShip(int wave)
    {
        GameManager.Instance.playTime = Flown;
        // The state is set directly, with no shot fired, and the game is given five seconds to ask
        // about a revive.
        GameManager.state = GameManager.State.GameOver;
        Assert.True(game.RunUntil(static () => Battle.isShowSaveMe, 5));
        // Set once the question is up and before the caller gives up.
        LevelManager.Instance.coutWave = wave;
    }

    static void Win()
    {
        GameManager.Instance.playTime = Flown;
        GameManager.state = GameManager.State.Win;
        GameManager.Instance.ShowWin();
    }

    /// <summary>Past all that comes up, by the key that leads on.</summary>
    void PressOn(Func<bool> isThere)
    {
        // Stops as soon as the goal is there, or after twelve presses.
        for (var press = 0; press < MostPresses && !isThere(); press++)
            Step("on", () =>
            {
                Input.PressKey(Key.Enter);
                // The key is held for one step, so that the game can see it pressed.
                game.Step();
                Input.ReleaseKey(Key.Enter);
            }, 1);
    }

    /// <summary>What it has changed, and what is new on the screen; within a popup also what has gone.</summary>
    void Step(string name, Action deed, double seconds)
    {
        // The same seed before each step keeps chance in one step from depending on how much the
        // steps before it have used.
        Rand.Seed(1);
        var top = PopupManager.Instance?.Top;
        var change = Deed.Change(() =>
        {
            deed();
            game.Run(seconds);
        });
        // While a scene is being left, its text does not count as seen. The clock is cut out
        // because it changes by itself.
        var now = WaitScene.IsLeaving ? "" : Clock().Replace(PageText.Seen(), "");
        // Told only if the same popup is on top before and after; otherwise nearly the whole
        // screen would count as gone.
        var gone = top != null && PopupManager.Instance.Top == top ? PageText.Without(last, now, Told) : "";
        found.Add($"  {name}: {Noted().Replace(change, "")} → {PageText.Without(now, last, Told)}{(gone == "" ? "" : $" – {gone}")}");
        last = now;
    }

    /// <summary>
    /// Counters left out of the record, with sign, number and the space after: "TipCount+1 "
    /// becomes nothing.
    /// </summary>
    [GeneratedRegex(@"(TipCount|checkAdShow\w+|TotalTurn0|lastLevelUp|LETTER_EVENT\d+)[+-]\d+ ?")]
    private static partial Regex Noted();

    [GeneratedRegex(@"\(ship [^)]+\)")]
    private static partial Regex ShipOnItsWay();

    /// <summary>
    /// Takes the dot that follows as well, so "[clock] 12:05 · " leaves no empty item.
    /// </summary>
    [GeneratedRegex(@"\[clock\] [\d:]+( · |$)")]
    private static partial Regex Clock();
}
