/*
 * Flies battles from their start to their result and checks the wording, the payout shown and the
 * place reached afterwards. The dictionary turns a battle's name into the action that starts it; a
 * row of Ends joins that name to comma-separated steps and two expected texts. Begin prepares the
 * save, runs the action and waits until the ship is in play, and Go then acts out the steps,
 * mostly through Fall and Clear. Result, Purse, Said and Shown read the outcome, and GoOn comes
 * last because it leaves the result. A second test takes the same path to check experience.
 */
using Torvane.ZELPlugins;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>How battles that are flown alone end: by all that can happen in them, and not by a call.</summary>
public class EndTests
{
    /// <summary>
    /// Serves both as the campaign level the player has reached and as the level flown in two of
    /// the battles.
    /// </summary>
    const int Level = 61;

    /// <summary>Sent on their way as by their own screens.</summary>
    static readonly Dictionary<string, Action> battles = new()
    {
        ["level 61"] = static () => Fly("Loading", Level),
        ["level 12, hard"] = static () => Fly("Loading", 12, CampaignDifficulty.Hard),
        ["level 12, crazy"] = static () => Fly("Loading", 12, CampaignDifficulty.Crazy),
        ["the last level"] = static () => Fly("Loading", SyncDataUtil.MAX_LEVEL),
        ["endless 1"] = static () => Endless(1),
        ["endless 3"] = static () => Endless(3),
        ["boss 20"] = static () => Fly("LoadingBoss", 20),
        ["boss rush"] = static () =>
        {
            NewbieEventManager.SetBossRushShip(2);
            Fly("LoadingBossRush", Level);
        },
        ["mini-bosses 3"] = static () => MiniBosses(3, won: 2),
        ["mini-bosses 3 again"] = static () => MiniBosses(3, won: 5),
        ["hero 2-4"] = static () => Hero(2, 4),
        ["hero 1-10"] = static () => Hero(1, 10),
        ["inferno 1"] = static () => Fly("LoadingHell", 1),
        ["planet"] = Planet,
        ["planet again"] = static () =>
        {
            // Plants a record beyond the last wave first. A fall in the first wave then reads
            // DEFEAT, where the same fall without an earlier record reads RECORD.
            UiEndGameDailyChalenge.TakeRecord(0, 5, DailyChallengeSO.instance.maxWavePerStage + 1, 1);
            Planet();
        },
        ["hunt"] = static () =>
        {
            UiCustomDailyChallegen.Show(TypeChallenge.Crystal, TypeMonney.Gold, 0);
            UiCustomDailyChallegen.Instance.After(1, UiCustomDailyChallegen.Instance.ClickPlay);
        },
        ["mission of a ship"] = static () => Missions.Begin(1, isDrone: false, 0),
        ["mission of a ship again"] = static () =>
        {
            // Marks the mission as passed before it is flown, to cover the replay as well as the
            // first attempt.
            ItemManager.SetPassLevelSpecial(1, true);
            Missions.Begin(1, isDrone: false, 0);
        },
        ["mission of a skin"] = static () => Missions.Begin(1, isDrone: false, 1),
        ["mission of a drone"] = static () => Missions.Begin(1, isDrone: true, CampaignDifficulty.Hard),
        ["tide 3"] = static () => Tide(3, next: 3),
        ["tide 3 again"] = static () => Tide(3, next: 9),
        ["run"] = static () => RaduvizoZManager.Instance.Play(0),
        ["trial"] = static () => Fly("Loading", 0),
    };

    static UIGameplay Screen => UIGameplay.instance;

    /// <summary>
    /// There are two kinds of result screen, and the short one is looked for first. Inactive ones
    /// are skipped, so this is null until a result is really up, and waiting loops can test for
    /// that. The cast gives both sides of the ?? a common type.
    /// </summary>
    static Component Result => Scenes.FindAll<ShortResult>().FirstOrDefault(static result => result.Host.Active) as Component
        ?? Scenes.FindAll<UIEndgameController>().FirstOrDefault(static result => result.Host.Active);

    static (int Gold, int Crystals) Purse => (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl));

    /// <summary>What the result says, and where its golden button leads. Without one it is where the player finds himself.</summary>
    public static TheoryData<string, string, string, string> Ends => new()
    {
        { "level 61", "fell", "DEFEAT | LEVEL 61 | MEDIUM | Wave 1 of 10", "LEVEL 61" },
        { "level 61", "revived, won", "VICTORY | LEVEL 61 | MEDIUM", "ChoseLevel" },
        { "level 61", "left", "", "Home" },
        { "level 12, hard", "won", "VICTORY | LEVEL 12 | HARD", "ChoseLevel" },
        { "level 12, crazy", "cleared 2, fell", "DEFEAT | LEVEL 12 | CRAZY | Wave 3 of 10", "LEVEL 12" },
        { "the last level", "won", "VICTORY | LEVEL 200 | MEDIUM", "Home" },
        { "endless 1", "cleared 2, fell", "DEFEAT | STAGE 1 | Waves beaten: 2/10", "ENDLESS" },
        { "endless 1", "left", "", "Home" },
        { "endless 3", "revived, won", "VICTORY | STAGE 3", "ChoseLevel" },
        { "boss 20", "fell", "DEFEAT | Glass Widow | LEVEL 20 · EASY | 99% health left", "LoadingBoss" },
        { "boss 20", "fell with the boss", "DEFEAT | Glass Widow | LEVEL 20 · EASY", "LoadingBoss" },
        { "boss 20", "revived, won", "VICTORY | Glass Widow | LEVEL 20 · EASY", "ChoseLevel" },
        { "boss 20", "left", "", "Home" },
        { "boss rush", "won", "VICTORY | Lantern Moth | LEVEL 1", "BossRushHome" },
        { "boss rush", "late", "DEFEAT | Lantern Moth | LEVEL 1 · 100% health left · Time is up.", "BossRushHome" },
        { "mini-bosses 3", "won", "VICTORY | STAGE 3/20 | Mini-bosses beaten: 3/3", "ChoseLevel" },
        { "mini-bosses 3", "cleared 2, fell", "DEFEAT | STAGE 3/20 | Mini-bosses beaten: 2/3", "LoadingMiniBoss" },
        { "mini-bosses 3 again", "won", "VICTORY | STAGE 3/20 | Mini-bosses beaten: 3/3", "ChoseLevel" },
        { "hero 2-4", "revived, won", "VICTORY | BIOTOX | LEVEL 4", "ChoseLevel" },
        { "hero 2-4", "fell", "DEFEAT | BIOTOX | LEVEL 4 · Wave 1 of 9", "BIOTOX 4/10" },
        { "hero 1-10", "won", "VICTORY | TERRA | NEW · TERRA INFERNO", "ChoseLevel" },
        { "inferno 1", "cleared 2, fell", "DEFEAT | TERRA INFERNO | Wave 3 of 4", "TERRA INFERNO" },
        { "inferno 1", "won", "VICTORY | TERRA INFERNO", "ChoseLevel" },
        { "planet", "fell", "RECORD | Mercury | STAGE 1-1", "DailyChallenge" },
        { "planet", "left", "RECORD | Mercury | STAGE 1-1", "DailyChallenge" },
        { "planet again", "fell", "DEFEAT | Mercury | STAGE 1-1", "DailyChallenge" },
        { "planet again", "won", "VICTORY | Mercury | STAGE MAX", "DailyChallenge" },
        { "hunt", "cleared 2, left", "RECORD | Crystals | STAGE 1-3", "DailyChallenge" },
        { "hunt", "won", "RECORD | Crystals | STAGE MAX", "DailyChallenge" },
        { "mission of a ship", "won", "VICTORY | MISSION S1 | Aurora", "MISSION S2" },
        { "mission of a ship", "cleared 2, fell", "DEFEAT | MISSION S1 | Aurora · Wave 3 of 8", "MISSION S1" },
        { "mission of a ship again", "fell", "DEFEAT | MISSION S1 | Aurora · Wave 1 of 8", "MISSION S1" },
        { "mission of a skin", "won", "VICTORY | MISSION SS1 | Aurora", "MISSION S2" },
        { "mission of a drone", "won", "VICTORY | MISSION D1 | HARD", "MISSION S1" },
        { "mission of a drone", "fell", "DEFEAT | MISSION D1 | HARD · Wave 1 of 8", "MISSION D1" },
        { "tide 3", "won", "VICTORY | Drowned lamps | LEVEL 3", "Event" },
        { "tide 3", "cleared 2, fell", "DEFEAT | Drowned lamps | LEVEL 3 · Wave 3 of 8", "LoadingEvent" },
        { "tide 3", "closed, fell", "DEFEAT | Drowned lamps | LEVEL 3 · Wave 1 of 8", "Event" },
        { "tide 3", "closed, won", "VICTORY | Drowned lamps | LEVEL 3", "Event" },
        { "tide 3", "left", "", "Event" },
        { "tide 3 again", "won", "VICTORY | Drowned lamps | LEVEL 3", "Event" },
        { "run", "won", "VICTORY | Chapter 1. Clover | Next planet: Thistle", "LoadingRaduvizoZ" },
        { "run", "left", "DEFEAT | Chapter 1. Clover", "RaduvizoZHome" },
        { "trial", "won", "", "Upgrade" },
        { "trial", "left", "", "Upgrade" },
    };

    /// <summary>And what the end has brought in gold and crystals stands there.</summary>
    [Theory, MemberData(nameof(Ends))]
    public void A_result_tells_what_has_happened_and_leads_on(string battle, string end, string told, string next)
    {
        using var game = new TestGame(7);
        Begin(game, battles[battle]);
        // Taken after Begin, which itself hands out 10,000 gold, so that just the battle's own
        // gain is compared.
        var before = Purse;
        foreach (var step in end.Split(", "))
        {
            Go(game, step);
            // Measured again so that whatever the revive changed in the purse doesn't count as a
            // gain or loss of the battle.
            if (step == "revived")
                before = Purse;
        }
        // The outcome isn't asserted because some ends show no result, such as leaving an endless
        // battle. Said is then empty, and GoOn reports where the player already is.
        game.RunUntil(static () => Result != null, 8);
        game.Step(2);
        // The purse is read before the longer run and the cells after it, so the payout must
        // already be saved while the screen is still presenting it.
        var (gold, crystals) = Purse;
        game.Run(3);
        if (Result != null)
            Assert.Equal((gold - before.Gold, crystals - before.Crystals), (Shown(GOLD), Shown(CRYSTAL)));
        // Must be read before GoOn, which presses the button and leaves the screen.
        var said = Said();
        var on = GoOn(game);
        Assert.Equal((told, next), (said, on));
    }

    /// <summary>The ship by the time it was flown, and the pilots before the player can leave the result that shows it.</summary>
    [Theory, InlineData("level 61", 2), InlineData("endless 1", 2), InlineData("mission of a ship", 0), InlineData("run", 0)]
    public void Who_falls_has_learned(string battle, int ofPilot)
    {
        const int Pilot = 3;
        using var game = new TestGame(7);
        PilotManager.SetPilotUnlock(Pilot, 1, PilotSource.NONE, "");
        PilotManager.SetPilotUsing(Pilot);
        // Has to come before the play time is set, since that is written to the GameManager of the
        // battle started here.
        Begin(game, battles[battle]);
        (ItemManager.isActivePilot, GameManager.Instance.playTime) = (true, 65);
        Go(game, "fell");
        Assert.True(game.RunUntil(static () => Result != null, 8));
        game.Step(3);
        // The same 65 of play time brings the profile 6 in each battle, while the pilot gains 2 in
        // the campaign and endless cases and nothing in the mission and the run.
        Assert.Equal((6, ofPilot), (Inventory.GetUserProfileEXP(), PilotManager.GetPilotEXP(Pilot)));
    }

    static void Begin(TestGame game, Action battle)
    {
        // The save must be ready before any scene loads: level, ship, energy, and enough gold for
        // a paid revive. The videos are used up, so no offer of one can change the result screens.
        DecodeData.Set(GAMESTATE.LEVEL, Level);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(4), 1);
        WKEncryptedData.SetInt("DayTotalPlay", 5);
        ItemManager.UpdateData();
        ItemManager.SetPVPEnergy(100);
        GoldInapp.ShowGoldUp(10_000);
        Videos.UseUp();
        RaduvizoZManager.CheckingCurrentSeason();
        game.Load("ChoseLevel");
        game.Step(2);
        battle();
        // The property pattern is false while there is no GameManager yet, so this waits through
        // the loading scenes until the ship can be flown.
        Assert.True(game.RunUntil(static () => GameManager.Instance is { countMove: >= ShipFlight.InPlay }, 30));
        game.Run(1);
        GameManager.Instance.percentDrop = 0; // the first boss has a crystal
    }

    static void Fly(string loading, int level, int difficulty = 0)
    {
        // The sortie must be renewed before the scene is loaded, so that the battle finds its
        // level and difficulty there.
        Sortie.Renew(level).difficulty = difficulty;
        WaitScene.LoadScene(loading);
    }

    static void Endless(int stage)
    {
        // The stage travels through a saved value; the level given to Fly is the same 60 for each
        // stage.
        WKEncryptedData.SetInt("mileStoneWave", stage);
        Fly("LoadingEndLess", 60);
    }

    static void MiniBosses(int stage, int won)
    {
        // The saved progress and the chosen stage are separate. With 2 won, stage 3 is the next
        // new one; with 5 won it is a replay.
        DecodeData.Set(GAMESTATE.MINI_BOSS_STAGE, won);
        ItemManager.stageMiniSelect = stage;
        Fly("LoadingMiniBoss", 60);
    }

    static void Hero(int world, int level)
    {
        // Progress is one number running through the worlds: with ten levels to a world, 2-4 is 10
        // * 1 + 4 = 14. The world itself goes through planetHero, and its mode chooses the loading
        // scene.
        DecodeData.Set(GAMESTATE.LEVEL_HERO, HeroWorld.Levels * (world - 1) + level);
        ItemManager.planetHero = world;
        Fly($"Loading{HeroWorld.Of(world).Mode}", level);
    }

    static void Planet()
    {
        UIChallengePlanet.Show(0);
        // The click is put off until the popup has been up for a while; the waiting in Begin gives
        // it the time to happen.
        UIChallengePlanet.Instance.After(1, UIChallengePlanet.Instance.ClickPlay);
    }

    static void Tide(int level, int next)
    {
        // The saved number is the next level of the event: 3 makes level 3 the newest one, 9 makes
        // it a replay.
        DecodeData.Set("Level" + GAMESTATE.version, next);
        Manager.Play(level);
    }

    static void Go(TestGame game, string step)
    {
        // The cases are the step names used in Ends. There is no default, so a name without a case
        // here does nothing, and a new step needs its own case.
        switch (step)
        {
            case "cleared 2":
                // The index counts from zero: at 2 the first two waves are gone and the third has
                // come, which is why the results of these rows say "Wave 3".
                Clear(game, static () => LevelManager.Instance is { waveIndex: 2, nextWaveSpawed: true });
                break;
            case "won":
                Clear(game, static () => GameManager.IsWon);
                break;
            case "left":
                game.LeaveBattle();
                break;
            case "late":
                // The boss's bar must be there before the clock is cut to 1; time then runs out
                // with the boss unharmed, as the expected 100% health left shows.
                game.RunUntil(static () => BossHealthBar.Percent != null, 10);
                Scenes.Find<BossRushGameManager>().totalTime = 1;
                break;
            case "closed":
                // Closes the event while the battle is still being flown, so that the result leads
                // to the event's page and not into another try.
                TimeEvent.status = 3;
                break;
            case "revived":
                Fall(game);
                // A fall can offer a backup ship for gold or a free revive, and which one depends
                // on the battle. Either way the game then stands at a pause that must be resumed
                // before later steps can run.
                if (Screen.dialogBackupship.Active)
                    UiBackUpShip.Instance.ClickBackUpGold();
                else
                    Screen.ClickRelifeFree();
                game.Press(DialogPauseAds.Instance.btnResume);
                break;
            case "fell":
                Fall(game);
                break;
            case "fell with the boss":
                // The order matters: the ship goes down first and the boss after it, so the result
                // must still be a defeat. Fall then waits for the offer or the result.
                Player.Instance.Die(true, "a test");
                Clear(game, static () => !GameManager.aliveBosses.Exists(static boss => boss.hp > 0));
                Fall(game);
                break;
        }
        // Back declines the offer to be saved. The prefix covers both kinds of fall, and where no
        // offer came up nothing is pressed, as the result is already there.
        if (step.StartsWith("fell", StringComparison.Ordinal) && Screen.isShowSaveMe)
            game.PressBack();
    }

    /// <summary>With all its lives, until something is offered for it.</summary>
    static void Fall(TestGame game)
    {
        // Clear switches this off, so a fall after cleared waves would be impossible without
        // setting it again.
        Player.Instance.canDie = true;
        Assert.True(game.RunUntil(static () =>
        {
            // Repeated on each check because one death may cost just one of several lives, but
            // skipped outside of play. It ends with a revive offer or with a result, whichever
            // comes first.
            if (GameManager.state == GameManager.State.Playing)
                Player.Instance.Die(true, "a test");
            return Screen.isShowSaveMe || Result != null;
        }, 20));
    }

    static void Clear(TestGame game, Func<bool> isDone)
    {
        // Keeps the ship alive while the waves are worked through, however long that takes within
        // the limit of 900.
        Player.Instance.canDie = false;
        Assert.True(game.RunUntil(() =>
        {
            // The wheel and the choice of cards would hold up the battle, so they are dealt with
            // on each pass: the wheel is skipped and the first card taken.
            if (UISpinEndless.hasInstance)
                UISpinEndless.Instance.ClickSkip();
            if (UIRaduvizoZGameplay.instance is { IsShowingCards: true } run)
                run.OnChooseCard(run.Cards[0].Skill);
            Scenes.Find<RaduvizoZSkillBox>()?.TakeDamage(1, null);
            // Enemies are hit once they are inside the screen. The copies made here and for the
            // rocks are needed because destroying one can change the list being walked through.
            foreach (var enemy in GameManager.aliveEnemies.Where(static enemy => enemy.isInsideScreen).ToArray())
                enemy.TakeDame(1_000_000);
            foreach (var rock in GameManager.aliveStones.ToArray())
                rock.Destroy();
            return isDone();
        }, 900));
    }

    /// <summary>
    /// Joins the visible texts in a fixed order, which the rows of Ends rely on. On the short
    /// result just labels directly beneath the rewards are taken, so the amounts inside item cells
    /// stay out, and empty texts are dropped. On the other screen hidden labels are left out.
    /// Without a result it is empty.
    /// </summary>
    static string Said() => Result switch
    {
        ShortResult result => string.Join(" | ", new[] { result.frame.title, result.txtHead, result.txtBelow }
            .Concat(result.rewards.Host.AllInChildren<Label>().Where(label => label.Transform.Parent == result.rewards.Transform))
            .Select(static label => label.Text).Where(static text => text != "")),
        UIEndgameController result => string.Join(" | ", new[] { result.frame.Host.Get<PopupFrame>().title, result.txtLevel, result.txtMode, result.txtWave }
            .Where(static label => label is { Host.Active: true }).Select(static label => label.Text)),
        _ => "",
    };

    /// <summary>
    /// Adds up the cells whose icon is that of the kind, so a reward split over several cells
    /// counts in full and a missing one counts as 0. The other screen's total gold label is added
    /// for gold alone, if visible. Signs and separators are removed first: "+1,200" becomes 1200. A
    /// result must be up when this is called.
    /// </summary>
    static int Shown(TypeRewardAll kind)
    {
        var cells = (Result is ShortResult { rewards: var prizes } ? prizes.Host : Result.Host).AllInChildren<ItemCell>()
            .Where(cell => cell.icon.Picture == RewardLook.Of(kind).Icon).Select(static cell => cell.amount.Text);
        return cells.Concat(kind == GOLD && Result is UIEndgameController { txtTotalGold: { Host.Active: true } gold } ? [gold.Text] : [])
            .Sum(static text => int.Parse(text.Trim('+', 'x').Replace(",", "")));
    }

    static string GoOn(TestGame game)
    {
        if (Result != null)
        {
            game.Press(Result is ShortResult result ? result.btnOn : ((UIEndgameController)Result).btnOn);
            game.RunUntil(static () => WaitScene.IsLeaving, 1);
            // One loading scene may lead straight into another. After each arrival two steps are
            // made, and if the game is leaving again by then, the loop waits once more, so the
            // answer is the final place and not a stop on the way.
            for (; WaitScene.IsLeaving; game.Step(2)) // from there the way may lead on at once
                game.RunUntil(static () => !WaitScene.IsLeaving, 10);
        }
        // A popup on top counts for more than the scene beneath it, hence expected values such as
        // "LEVEL 61", a popup's title, beside "Home", a scene.
        return PopupManager.Instance.Top is { } popup ? popup.Host.InChildren<PopupFrame>().title.Text : Scenes.Current;
    }
}
