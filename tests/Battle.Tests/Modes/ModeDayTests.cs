using System.Globalization;
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// Some days of a player in each mode, by its own screens: what he reads there, what he pays and gets, what he flies in, and what is left for him. The files in Days
/// have a line for each way that he goes, with what he presses; below that stands what came of it. See <see cref="Kept"/>; a way is added without that.
/// </summary>
public sealed class ModeDayTests : IDisposable
{
    const string Folder = "Days", NextDay = "next day";

    static readonly DateTime begin = new(2027, 1, 13, 12, 0, 0, DateTimeKind.Utc); // a Wednesday

    /// <summary>What hangs on chance, and what is only remembered of a visit.</summary>
    static readonly string[] unnoticed =
    [
        .. EndTests.unnoticed, "UserCountVideo", "CountClickRewarded", "CountOpenRewarded", "CountViewRewardedVideo", "HALLOWEEN_TASK915", "LETTER_", "BOSS_MEDAL",
        "PassSettled", "loadAds", "FIRST_PLAY_PVP", "ActiveDay", "AllDayReturn", "DAY_GAME_NEW", "DayReturn", "GiftLeft", "StoreCredit", "COUNT_NOTI_POPUP",
        "H_EVENT_DIAMOND", "TimeSale", "DAILY_QUEST_PROGRESS10", "SESSION_", "presets", "PresetAutoSave", "HighestScore",
    ];

    /// <summary>What the player has done or become elsewhere.</summary>
    static readonly Dictionary<string, Action<int>> states = new()
    {
        ["level"] = static level => DecodeData.Set(GAMESTATE.LEVEL, level), ["VIP"] = static vip => DecodeData.Set(GAMESTATE.VIP, ItemManager.vip = vip),
        ["skin on his first ship"] = static skin => ItemManager.SetSkinActive(1, skin),
        ["energy"] = static energy => ItemManager.SetPVPEnergy(energy - ItemManager.GetPVPEnergy()),
        ["golden subscription"] = static isOn => WKEncryptedData.SetInt("Golden_Subscription", isOn),
        ["battle subscription"] = static isOn => WKEncryptedData.SetInt(GAMESTATE.SUB_BATTLE, isOn), ["double gold"] = static isOn => WKEncryptedData.SetInt("x2Gold", isOn),
        ["waves behind him"] = static waves => (LevelManager.Instance.coutWave, LevelManager.Instance.waveIndex) = (waves + 1, waves),
        ["stages of endless"] = static won => WKEncryptedData.SetInt("mileStoneWave", won + 1),
        ["stages behind him"] = static stages => LevelManager.dailyChStage = stages,
        ["levels of the tide"] = static won => DecodeData.Set("Level" + GAMESTATE.version, won + 1),
        ["levels of heroes"] = static won => DecodeData.Set(GAMESTATE.LEVEL_HERO, won + 1), ["damage"] = static damage => ItemManager.totalDameInTurn += damage,
    };

    /// <summary>What has no words to press.</summary>
    static readonly Dictionary<string, Action> doors = new()
    {
        ["its ship"] = static () => Scenes.Find<UIBossRush>().ClickShip(), ["its first drone"] = static () => Scenes.Find<UIBossRush>().ClickDrone(0),
        ["its second drone"] = static () => Scenes.Find<UIBossRush>().ClickDrone(1),
    };

    readonly Logbook log = new(unnoticed);
    readonly TestGame game = new();
    DateTime now = begin;

    public ModeDayTests()
    {
        SetClock();
        EndTests.Prepare(game, hasVideos: true);
        SetClock();
        GoldInapp.ShowGoldUp(300_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 300);
        DecodeData.Set(GAMESTATE.LEVEL_BOSS, 60);
        ItemManager.SetPVPEnergy(500);
        for (var one = 1; one <= 4; one++)
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(one), 1);
            DecodeData.Set($"{GAMESTATE.SKIN}{one}1", one < 4 ? 1 : 0);
            DecodeData.Set($"{GAMESTATE.SKIN}{one}2", one < 4 ? 1 : 0);
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + one, 3 * one);
            ItemManager.SetMiniShip(one);
        }
        ItemManager.UpdateData();
        foreach (var booster in Booster.All())
            booster.Add(9);
        foreach (var once in new[] { "FirstEnergyBoss", "FirstEnergyEndless", "FirstEnergyHero", GAMESTATE.FIRST_PLAY_ENDLESS })
            WKEncryptedData.SetInt(once, 1);
        WKEncryptedData.SetInt("BoosterKeysSeen", 7);
        WKEncryptedData.SetInt("ShipRecommendNew5", 1);
        HomeController.TakeDailyGift();
        Start();
    }

    public static TheoryData<string> Modes => [.. Kept.Names(Folder)];

    public void Dispose() => game.Dispose();

    [Theory, MemberData(nameof(Modes))]
    public void Each_flight_costs_shows_and_brings_what_it_did(string mode)
    {
        log.Listen();
        foreach (var way in Kept.Read(Folder, mode).Where(static line => !line.StartsWith(' ')))
        {
            Rand.Seed(1);
            log.Lines.Add(way);
            foreach (var step in way.Split(" > "))
            {
                var isPossible = false;
                log.Note(step, () => isPossible = Do(step), isCounted: !step.StartsWith("next ", StringComparison.Ordinal));
                if (!isPossible)
                {
                    log.Lines[^1] += " is not there";
                    break;
                }
            }
        }
        Kept.Check(Folder, mode, log.Lines);
    }

    void SetClock()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        MachineClock.Elapsed = () => (now - begin).TotalSeconds;
        Web.Server = LocalWorld.Answer;
        WebSocket.Server = static _ => null;
    }

    void Start()
    {
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home" && !WaitScene.IsLeaving, 30), Scenes.Current);
        game.Run(2); // the day begins
        ClosePopups(); // what it tells once
    }

    /// <summary>
    /// "gets CRYSTAL 20, TICKET 3" and "has 12 VIP" furnish him; "is cut off" kills the program and starts it again; "is lost" leads to the offer of a revival, "wins", "falls" and "leaves" end a battle. Anything
    /// else is a scene, one of the doors, or a button with these words. Answers whether that can be done.
    /// </summary>
    bool Do(string step)
    {
        if (step.StartsWith("gets ", StringComparison.Ordinal))
        {
            new Present(TransactionSource.Event, DetailSource.Event).Give(PackTable.Read(step[5..]));
            game.Run(1.5); // until all is counted
            return true;
        }
        if (step.StartsWith("has ", StringComparison.Ordinal))
        {
            if (step.EndsWith("behind him", StringComparison.Ordinal) && !LevelManager.instanceExists)
                return false;
            states[step.Split(' ', 3)[2]](int.Parse(step.Split(' ')[1], CultureInfo.InvariantCulture));
            game.Run(1.5);
            return true;
        }
        switch (step)
        {
            case NextDay:
                Wait(TimeSpan.FromDays(1));
                break;
            case "next week":
                Wait(TimeSpan.FromDays(7));
                break;
            case "half an hour":
                Wait(TimeSpan.FromMinutes(30));
                break;
            case "ten minutes":
                Wait(TimeSpan.FromMinutes(10));
                break;
            case "is lost":
                Player.Instance.canDie = true;
                Assert.True(game.RunUntil(static () =>
                {
                    if (GameManager.state == GameManager.State.Playing && !Player.Instance.IsDeath)
                        Player.Instance.Die(true, "a test");
                    return UIGameplay.instance.isShowSaveMe;
                }, 20));
                game.Run(1);
                break;
            case "a moment":
                game.Run(8);
                TakeAll();
                Arrive();
                break;
            case "goes back":
                game.PressBack();
                Arrive();
                break;
            case "is cut off":
                WKEncryptedData.Save(canSaveDuringGameplay: true);
                game.Restart(isKilled: true);
                SetClock();
                log.Listen();
                Start();
                break;
            case "wins" or "falls" or "leaves" or "is lost" when GameManager.Instance is null:
                return false;
            case "wins":
                if (GameManager.Instance.Mode is EndlessMode)
                    GameManager.Instance.ShowEndLessStageWin();
                else
                    GameManager.state = GameManager.State.WaitWin;
                End();
                break;
            case "falls":
                (Player.Instance.canDie, GameManager.countSave) = (true, 99); // too often for another revive
                GameManager.Instance.endlessLife = 0;
                End();
                break;
            case "leaves":
                game.LeaveBattle();
                Arrive();
                break;
            default:
                foreach (var part in step.Split('/'))
                {
                    if (doors.TryGetValue(part, out var open))
                        open();
                    else if (Scenes.Exists(part))
                    {
                        ClosePopups();
                        game.Load(part);
                    }
                    else if (!Press(part))
                        return false;
                    Arrive();
                }
                break;
        }
        return true;
    }

    void Wait(TimeSpan time)
    {
        now += time;
        game.Run(2);
    }

    void ClosePopups()
    {
        for (var tries = 0; tries < 9 && PopupManager.Instance.Top != null; tries++)
        {
            game.PressBack();
            game.Run(1);
        }
    }

    /// <param name="words">With "#2" at their end those of the second one.</param>
    bool Press(string words)
    {
        var (text, place) = words.Split(" #") is [var first, var number] ? (first, number[0] - '1') : (words, 0);
        if (!game.RunUntil(() => PageText.FindAll(text).ElementAtOrDefault(place) != null, 2))
            return false;
        game.Press(PageText.FindAll(text).ElementAt(place));
        game.Run(0.3);
        if (UIVideoCard.hasInstance)
            game.Watch();
        TakeAll();
        return true;
    }

    void TakeAll()
    {
        for (var tries = 0; tries < 6 && UIRewardAll.IsShowing(); tries++)
        {
            UIRewardAll.GoOn();
            game.Run(1.2);
        }
    }

    void End()
    {
        Assert.True(game.RunUntil(static () =>
        {
            if (GameManager.state == GameManager.State.Playing && !Player.Instance.IsDeath && GameManager.countSave > 9)
                Player.Instance.Die(true, "a test");
            return EndTests.Result != null || Scenes.Find<EndSharedBoss>() != null;
        }, 20));
        game.Run(4); // until all has been counted up
    }

    /// <summary>On the next screen, or in a battle that has begun, where nobody is.</summary>
    void Arrive()
    {
        for (var times = 0; times < 2; times++) // a popup closes before it leads on
        {
            game.Run(0.7);
            Assert.True(game.RunUntil(static () => !WaitScene.IsLeaving && !Scenes.Current.StartsWith("Loading", StringComparison.Ordinal)
                && GameManager.Instance is null or { countMove: >= ShipFlight.InPlay }, 40), Scenes.Current);
        }
        if (GameManager.Instance is not { } battle || EndTests.Result != null)
            return;
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true);
        game.Run(2);
        BattleDeedTests.Empty();
        (battle.percentDrop, battle.stateDropStone, ItemManager.isCanDropReward) = (0, 2, false); // a crystal of each boss, and else nothing by chance
    }
}
