/*
 * Replays written courses of play in the game and compares what each step reports with what is
 * kept. The test reads the deeds of a course, Do turns each into an action, and many of them run
 * through Watch, which gathers questions, changes in the save, toasts and the page's difference
 * from its last look. A course has to begin with a date, since Begin makes the game that the other
 * deeds use. The fields carry the clock, the last place and what was seen from one deed to the
 * next, and fixed random seeds keep draws repeatable.
 */
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Torvane.Tests;

/// <summary>
/// Events as a player goes through them, press by press and day by day. The files in Courses have a line for each thing he does: a button's words press it, and
/// <see cref="Do"/> tells what else there is. Below stands what that took, gave and counted, and what has come on the page, and gone. See <see cref="Kept"/>; a
/// deed is added without them.
/// </summary>
public sealed partial class CourseTests : IDisposable
{
    /// <summary>
    /// Open cuts Profile off a place's name and looks for a person by the rest, so "the profile of
    /// Doug" opens Doug's.
    /// </summary>
    const string Folder = "Courses", Profile = "the profile of ";
    /// <summary>
    /// Told caps how many different parts Tell lists on one side of a difference; Credits is what
    /// Begin gives a new player.
    /// </summary>
    const int Told = 99, Credits = 90_000;

    /// <summary>What each day moves, and other tests ask for.</summary>
    static readonly string[] unnoticed =
    [
        ".days.", "BOSS_RAID_ITEM_SHOP", "Begun", "COUNT_DAY_SALE", "CurrentSaleItem", "DAY_SET_MATRIX", "DailyQuestNumber", "DayTotalPlay", "ItemSale", "LastDayPlay",
        "LastNewDay", "PVP_SEASON_DAY", "QUEST_SKIN_MATRIX", "SESSION_ON_DAY", "SKIN_MATRIX", "TimeSale", "dayNow", "BOSS_RUSH", "RAID_SHOP", "PaidRest",
        "AniversaryPurchase_SpendCash", "FIRST_BUY_INAPP", "TimesPurchase", "USER_VALUE_IAP", "TOTAL_CRYSTAL_SPEND", "TRVKGifts_TotalCrystal",
        "NewbieEvent_LastDayProgressLogin", "CountViewRewardedVideo", "WEEKLY_QUEST_PROGRESS4", ".index", "ActiveDay", "DayReturn", "DAY_GAME_NEW", "PassSettled",
        "PastWorldBosses", "typeBossWorld", "COUNT_NOTI", "loadAds", "IsCovered", "SaveDaySale", "COUNT_BEST_SALE", "DayGetFirstBigSale", "x2Crystal", "CurrentWeek+",
        "ResetWeeklyQuestEvent", "TotalTurnPlayBossMode", "CARD_SHEILD", "CollectVip", "TALENT_LEVELSHIELD", "CombatPower", "TempSEC", "listMapItem", "nestIndex",
    ];

    /// <summary>
    /// Open looks here last, after "home", the scenes and the profiles, and an unknown name throws.
    /// These pages are opened from Home unless they are listed in everywhere.
    /// </summary>
    static readonly Dictionary<string, Action> places = new()
    {
        ["the event"] = MiniEvents.Enter, ["the list of events"] = UIEventList.Show, ["the gift boxes"] = UIEasterHoliday.Show,
        ["the letters"] = UILetterManager.Show, ["the boosters"] = DialogEventBooster.Show, ["the coins"] = UIEventCoins.Show, ["its ship"] = UITideShip.Show,
        ["the pass"] = UIBattlePass.Show, ["the seven days"] = UINewbieEvent.Show, ["the mission"] = UIOnlineQuest.Show, ["the collection"] = UIWeeklyQuestInfo.Show,
        ["the daily gift"] = UIDailyGiftNew.Show, ["the energy gifts"] = UIConsumeEnergy.Show, ["the level gifts"] = UIClearedCampaign.Show,
        ["the credit gifts"] = UIAniversaryPurchases.Show, ["the crystal gifts"] = UITRVKGifts.Show, ["the offline gold"] = static () => UIOfflineReward.Show(null),
        ["what runs cost"] = UIWatchAds.Show,
        ["his profile"] = UIFriendLeaderboard.ShowOwn, ["his friends"] = static () => PopupChatSocket.Show(""), ["his mail"] = PopupBoxInbox.Show,
        ["his clan"] = HomeController.EnterClan, ["the clans' boss"] = PavoRequestBehaviour.InitClanBoss, ["the news"] = TZScript.UI.UIWatchNews.Show,
        ["the season"] = UIPVPSeason.Show, ["the stages of the day"] = UIPVPRewardNew.Show, ["the gifts of leagues"] = UIPVPReward.Show, ["the duellists"] = UIPVPRanking.Show, ["the last season"] = UIPVPSeasonClaim.Show,
        ["the trials"] = UITideTrials.Show, ["the board of the tide"] = UITideBoard.Show,
        ["the rolls of the tide"] = UIEventMatrixHistory.Show, ["the packs of the tide"] = UIEventCombo.Show,
    };

    /// <summary>They lie over the page on which he is.</summary>
    static readonly string[] everywhere =
    [
        "the letters", "the boosters", "the coins", "its ship", "what runs cost", "the trials", "the board of the tide", "the rolls of the tide",
        "the packs of the tide",
    ];

    /// <summary>
    /// These names load a scene of their own, so Open does not go through Home for them.
    /// </summary>
    static readonly Dictionary<string, string> scenes = new()
    {
        ["the tide"] = "Event", ["the quests"] = "DailyTask", ["the awards"] = "Achivement", ["the runs"] = "RaduvizoZHome",
        ["the lobby"] = "EndLessChose", ["the arena"] = "ArenaHome", ["the tournament"] = "Tournament", ["the boards"] = "LeaderBoard",
    };

    /// <summary>What the player has done or become elsewhere.</summary>
    static readonly Dictionary<string, Action<int>> states = new()
    {
        ["level"] = static level => DecodeData.Set(GAMESTATE.LEVEL, level), ["VIP"] = static vip => DecodeData.Set(GAMESTATE.VIP, ItemManager.vip = vip),
        ["days of play"] = static days => WKEncryptedData.SetInt("DayTotalPlay", days), ["tide levels won"] = static won => ItemManager.SetHalloweenLevelProgress(won + 1),
        ["parts collected"] = static parts =>
        {
            ItemManager.SetItemWeekyQuest(parts);
            ItemManager.SetItemWeekyQuestEvent(parts);
        },
        ["collections behind him"] = static count =>
        {
            for (; count > 0; count--)
                ItemManager.SetCurrentWeekyQuest(isReset: false);
        },
        ["of each letter"] = static letters =>
        {
            for (var letter = 0; letter < UILetterManager.Letters; letter++)
                NewbieEventManager.SetLetterNum(letter, letters);
        },
        ["of each stone"] = static stones =>
        {
            // Stones are numbered from 1 to 10, whereas the letters above count from 0.
            for (var stone = 1; stone <= 10; stone++)
                ItemManager.SetMiniEventStone(stone, stones);
        },
        ["rivals beaten"] = static rivals =>
        {
            // "has 3 rivals beaten" sets 3 for the duels and 30 for survival.
            ItemManager.SetOPDefeatedPvP1vs1(rivals, 0);
            ItemManager.SetOPDefeatedSurvival(10 * rivals, 0);
        },
        ["gold of battles"] = static gold => DailyTaskManager.UpdateData(gold, gold, 0, gold / 2),
        ["gold of bosses"] = static gold => DailyTaskManager.UpdateData(0, 0, gold, 0),
        ["pass experience"] = BattlePassManager.SetBattlePassEXP, ["energy used"] = NewbieEventManager.CompleteConsumeEnergyQuest,
        ["enemies of the tide shot"] = static enemies => ItemManager.AddProgressTaskHalloween(2, enemies),
        ["of each deed of the mission"] = static deeds => Array.ForEach(OnlineQuestManager.Lines, line => OnlineQuestManager.Count(line, deeds)),
        ["weapons of runs"] = static count =>
        {
            for (var weapon = 0; weapon < count; weapon++)
                RaduvizoZManager.Instance.SetWeaponUnlock(weapon, true);
        },
        ["energy of runs"] = static energy => RaduvizoZManager.Instance.SetXEnergy(energy - RaduvizoZManager.Instance.XEnergy, TransactionSource.None, ""),
        ["seasons of runs"] = static seasons => DecodeData.Set(GAMESTATE.X_CURRENT_SEASON, seasons), ["waves of the first chapter"] = static wave => RaduvizoZManager.Instance.SetHighestWave(wave, 0),
        ["ships and drones"] = static count =>
        {
            // Ships and drones count from 1, unlike the weapons above: "has 2 ships and drones"
            // gives numbers 1 and 2 of both.
            for (var one = 1; one <= count; one++)
            {
                DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(one), 1);
                ItemManager.SetMiniShip(one);
            }
        },
        ["balls thrown into the first nest"] = static balls =>
        {
            for (var ball = 0; ball < balls; ball++)
                DragonNestManager.Instance.Throw(0, new(1.32f), 1);
        },
        ["combat power"] = static power => WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = power),
        ["energy"] = static energy => ItemManager.SetPVPEnergy(energy - ItemManager.GetPVPEnergy()),
        ["waves of the tour"] = static wave => TournamentHandler.SendUserMatchInfo(wave, "05:00", null),
        ["duel points"] = static points => DecodeData.Set(GAMESTATE.PVP_POINT, points), ["duel points of today"] = static points => ItemManager.SetTodayPvPPoint(points),
        ["duels behind him"] = static duels => WKEncryptedData.SetInt("PvP1Played", duels), ["arena wins"] = static wins => WKEncryptedData.SetInt("arenaWinCount", wins),
        ["energy of his pilot"] = static energy =>
        {
            // The pilot chosen here and the 1 added to the energy's key have to stay the same
            // number.
            PilotManager.SetPilotUsing(1);
            DecodeData.Set(GAMESTATE.PILOT_ENERGY + 1, energy);
        },
        ["arena hearts"] = static hearts => WKEncryptedData.SetInt("arenaHeartCount", hearts),
        ["points for the clan"] = static points => PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.WeeklyQuest, points),
        ["as the clan mate who challenges him"] = static number => ClanPvPChat.Hear(new() { oK = ClanPvPChat.here[number - 1].userId, oN = ClanPvPChat.here[number - 1].name }),
        ["flights to the clans' boss"] = static flights =>
        {
            for (; flights > 0; flights--)
                ClanBossHome.Ask(new Clan.JoinClanBossRequest { userId = GAMESTATE.user_id, bossId = ClanBosses.Now.id });
        },
        ["damage done to the clans' boss"] = static damage => ClanBossHome.Ask(new Clan.DamageClanBossRequest { userId = GAMESTATE.user_id, bossId = ClanBosses.Now.id, damage = damage }),
        ["points in each nest"] = static points =>
        {
            for (var nest = 0; nest < DragonNestManager.TOTAL_NEST; nest++)
                DragonNestManager.Instance.SetMyScore(nest, points);
        },
        ["of all that boards give at random"] = static _ =>
        {
            // The number is ignored, yet a course must write one, because Do parses it for every
            // state.
            foreach (var kind in Enum.GetValues<TypeRewardAll>())
                if (RewardName.Of(kind).Family is RewardFamily.Pilot or RewardFamily.SuperWing or RewardFamily.ShipSkin)
                    BrisaEventManager.Grant([new() { index = kind }], "", TransactionSource.Event);
        },
    };

    /// <summary>
    /// How often each button's words have been pressed; Press takes its random seed from here.
    /// </summary>
    readonly Dictionary<string, int> times = [];
    /// <summary>
    /// The text of each page at its last look, by page name, so a page that is left and opened
    /// again is compared with what it was then.
    /// </summary>
    readonly Dictionary<string, string> seen = [];
    readonly List<string> told = [];
    /// <summary>
    /// Null until the first date of the course.
    /// </summary>
    TestGame game;
    /// <summary>
    /// Begin sets both to noon of the first day. After that Wait moves now, begin stays, and
    /// running the game changes neither.
    /// </summary>
    DateTime begin, now;
    /// <summary>
    /// What "comes back" opens again, and the page of the last look.
    /// </summary>
    string place, shown;
    /// <summary>
    /// Outlives a restart, so that SetClock can connect the player again.
    /// </summary>
    bool isOnline;

    public static TheoryData<string> Courses => [.. Kept.Names(Folder)];

    /// <summary>
    /// A course may fail before its first date, and then there is no game to close.
    /// </summary>
    public void Dispose() => game?.Dispose();

    [Theory, MemberData(nameof(Courses))]
    public void Each_step_takes_gives_counts_and_shows_what_it_did(string course)
    {
        List<string> found = [];
        // Indented lines are results kept from an earlier run; they are skipped here and worked
        // out anew.
        foreach (var deed in Kept.Read(Folder, course).Where(static line => !line.StartsWith(' ')))
        {
            found.Add(deed);
            // Empty results are dropped, so a deed without effect stands alone. The four blanks
            // are what tells a result from a deed at the next reading.
            found.AddRange(Do(deed).Where(static line => line.Length > 0).Select(static line => "    " + line));
        }
        Kept.Check(Folder, course, found);
    }

    /// <summary>
    /// "2027-01-06" begins a new player on that day; "gets CRYSTAL 20, TICKET 3", "has 12 VIP" and "has done PLAY_PVP 4" furnish him; "goes to the event" opens a
    /// place; "waits 2 h" and "waits 1 d" let time pass, and "stays 20 s" does it before his eyes; "comes back" ends the program, starts it and opens the last place; "closes it" is the way back; "throws 1
    /// and 2" is a golden die; "writes Hello" fills the first empty field, and "is online" lets
    /// his friends and his clan know him. Anything else is a button, as "DRAW" or "DRAW, 11 times".
    /// </summary>
    string[] Do(string deed)
    {
        if (DateTime.TryParseExact(deed, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day))
            return Begin(day);
        if (deed.StartsWith("gets ", StringComparison.Ordinal))
            return Furnish(() => new Present(TransactionSource.Event, DetailSource.Event).Give(PackTable.Read(deed[5..])));
        // This and "has fought" have to come before the plain "has", which would try to read
        // "done" as a number.
        if (deed.StartsWith("has done ", StringComparison.Ordinal))
            return Watch(() => NewQuestManager.SetDailyQuestProgress(Enum.Parse<NewDailyQuestID>(deed.Split(' ')[2]), int.Parse(deed.Split(' ')[3], CultureInfo.InvariantCulture)));
        if (deed.StartsWith("has fought ", StringComparison.Ordinal))
            return Watch(() => NewQuestManager.CountBattle(Enum.Parse<GamePlayMode>(deed.Split(' ')[2])));
        // Splitting into three at most keeps the blanks in a state's name: "has 3 rivals beaten"
        // gives 3 and "rivals beaten".
        if (deed.StartsWith("has ", StringComparison.Ordinal))
            return Furnish(() => states[deed.Split(' ', 3)[2]](int.Parse(deed.Split(' ')[1], CultureInfo.InvariantCulture)));
        if (deed.StartsWith("goes to ", StringComparison.Ordinal))
            return Go(deed[8..]);
        if (deed.StartsWith("waits ", StringComparison.Ordinal))
            return Watch(() => Wait(deed.Split(' ')));
        if (deed == "comes back")
            return Return();
        if (deed == "closes it")
            return Watch(game.PressBack);
        // The word behind the number is not read, so "stays 20 s" simply hands 20 to the game, and
        // the number has to be in seconds.
        if (deed.StartsWith("stays ", StringComparison.Ordinal))
            return Watch(() => game.Run(int.Parse(deed.Split(' ')[1], CultureInfo.InvariantCulture)));
        if (deed.StartsWith("writes ", StringComparison.Ordinal))
            return Watch(() => Write(deed[7..]));
        if (deed == "is online")
            return Watch(GoOnline);
        // Reads one character for each die: "throws 1 and 2" gives 0 and 1, the places of the
        // faces counted from zero.
        if (deed.StartsWith("throws ", StringComparison.Ordinal))
            return Throw(deed[7] - '1', deed[^1] - '1');
        // "DRAW, 11 times" gives "DRAW" and 11. Without such an ending the whole line is taken as
        // the button's words, pressed once.
        var words = Repeated().Match(deed);
        return Press(words.Success ? words.Groups[1].Value : deed, words.Success ? int.Parse(words.Groups[2].Value, CultureInfo.InvariantCulture) : 1);
    }

    string[] Begin(DateTime day)
    {
        // A second date in the same course begins another player, so the game of the one before is
        // closed first.
        game?.Dispose();
        game = new();
        (begin, now, place, shown, isOnline) = (day.AddHours(12), day.AddHours(12), null, "", false);
        times.Clear();
        seen.Clear();
        SetClock();
        // From here to the name the save is filled before Start, so that Home is already loaded
        // with it the first time.
        Credit.Have(Credits);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        WKEncryptedData.SetInt(TutorialMode.WayToCards, 1);
        WKEncryptedData.SetInt("DayTotalPlay", 30);
        SyncDataUtil.SetNameUser("Me");
        Start();
        // A date has no results of its own. As shown is empty now, the first look names its page.
        return [];
    }

    /// <summary>
    /// Sets up what the game sees of the outside world: clock, servers and log. It runs at the
    /// beginning, after a restart and on going online, so it has to bear being called again.
    /// </summary>
    void SetClock()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        // Counts seconds since the player began, so "waits 2 h" adds 7200.
        MachineClock.Elapsed = () => (now - begin).TotalSeconds;
        Web.Server = LocalWorld.Answer;
        // Offline, a null stands for the answer; isOnline must therefore be set before this method
        // is called.
        WebSocket.Server = isOnline ? FriendLine.Take : static _ => null;
        GAMESTATE.Us = new(); // whoever played before has filled it
        if (isOnline)
            WKEncryptedData.SetString("primeAccountId_202304030", GAMESTATE.user_id = "me");
        // Taking the handler off first leaves one subscription however often this runs; otherwise
        // a toast would be told twice. Removing one that is not there does nothing.
        Log.Written -= Hear;
        Log.Written += Hear;
    }

    /// <summary>
    /// Collects toasts for Watch. Line breaks become blanks, since each result has to stay on one
    /// line of the course.
    /// </summary>
    void Hear(LogLine line)
    {
        const string Toast = "Show Toast: ";
        if (line.Text.StartsWith(Toast, StringComparison.Ordinal))
            told.Add($"\"{line.Text[Toast.Length..].Replace('\n', ' ')}\"");
    }

    /// <summary>The calendar waits so long for a server's time.</summary>
    void Start()
    {
        game.Load("Test/Empty");
        // Read for the effect of asking for it; the value itself is not needed.
        _ = Calendar.Instance;
        game.Run(12);
        Home();
    }

    void Home()
    {
        // Seeded before loading, so that what Home draws at random does not depend on the deeds
        // before it.
        Rand.Seed(1);
        game.Load("Home");
        game.Run(2);
        Clear();
        game.Run(1.5); // until it knows which events he has met
    }

    /// <summary>What comes up by itself.</summary>
    void Clear()
    {
        // Ends as soon as no page is in the way, and after 20 rounds at the latest, so a page that
        // keeps coming back cannot hang the test.
        for (var tries = 0; tries < 20 && !ZELPlugins.PopupManager.IsScreenFree; tries++)
        {
            UIRewardAll.GoOn();
            ZELPlugins.PopupManager.Instance.popupStacks.LastOrDefault()?.Hide();
            game.Run(1);
        }
    }

    string[] Go(string where) => Watch(() => Open(where));

    void Open(string where)
    {
        // Remembered before anything is opened. Return needs it, so "comes back" must follow at
        // least one "goes to".
        place = where;
        // Pages left from the last place would otherwise lie over the new one.
        Clear();
        if (where == "home")
        {
            Home();
            game.Run(2); // until what is over has been paid
            TakeAll();
        }
        else if (scenes.TryGetValue(where, out var scene))
        {
            Rand.Seed(1);
            game.Load(scene);
            game.Run(2);
            Clear();
        }
        else
        {
            // A page from everywhere opens over the current scene, which is how the coins can be
            // looked at from the tide. Others need Home, which is loaded if he is elsewhere.
            if (Scenes.Current != "Home" && !everywhere.Contains(where))
                Home();
            if (where.StartsWith(Profile, StringComparison.Ordinal))
                ItemManager.ShowUserProfile(People.All.First(person => person.Name == where[Profile.Length..]).Id);
            else
                places[where]();
            game.Settle();
            game.Run(1);
        }
    }

    /// <summary>
    /// Opens the place outside Watch, so changes in the save on the way are not told. As seen and
    /// shown are kept, the look tells what differs on the page from before the restart.
    /// </summary>
    string[] Return()
    {
        game.Restart();
        SetClock();
        Start();
        Open(place);
        return [Look()];
    }

    void Wait(string[] words)
    {
        var amount = double.Parse(words[1], CultureInfo.InvariantCulture);
        // Fractions are allowed: "waits 1.5 h" adds 90 minutes. Any unit besides "d" and "h"
        // counts as minutes.
        now += words[2] switch { "d" => TimeSpan.FromDays(amount), "h" => TimeSpan.FromHours(amount), _ => TimeSpan.FromMinutes(amount) };
        // The clock has jumped at once; these seconds let the game act on it before rewards are
        // taken.
        game.Run(3);
        TakeAll();
    }

    string[] Press(string words, int count)
    {
        // Declared outside the action so that the return below can tell how many presses
        // succeeded.
        var time = 0;
        var found = Watch(() =>
        {
            for (; time < count && Find(words) is { } button; time++)
            {
                // The seed is the number of presses of these words since the player began. The
                // third "DRAW" gets seed 3 whether it was pressed singly or as part of "DRAW, 11
                // times", so draws differ from each other but not between runs.
                Rand.Seed(times[words] = times.GetValueOrDefault(words) + 1);
                game.Do(button, patience: 0.3);
                game.RunUntil(static () => !ItemManager.isPlayingMiniEvent && !ItemManager.isBigEventMatrix, 20);
                // Rewards are taken before the next round, as they could cover the button.
                TakeAll();
            }
        });
        // If the button of "DRAW, 11 times" is gone after four presses, "no such button after 4
        // times" stands before the results of those four.
        return time == count ? found : [time == 0 ? "no such button" : $"no such button after {time} times", .. found];
    }

    /// <summary>The faces of the first die lie above those of the second.</summary>
    string[] Throw(int one, int other) => Watch(() =>
    {
        game.Press(PageText.Find("CHOOSE"));
        // The faces are the buttons without words, six for each die. "throws 1 and 2" therefore
        // presses places 0 and 7.
        var faces = PopupLuckyDrawRollSpecialControl.Instance.Host.AllInChildren<Button>().FindAll(static button => PageText.Of(button) == "");
        game.Press(faces[one]);
        game.Press(faces[6 + other]);
        game.Press(PageText.Find("ROLL"));
        game.RunUntil(static () => !ItemManager.isPlayingMiniEvent, 20);
        TakeAll();
    });

    /// <summary>"GIVE beside Doug" is the button in his row.</summary>
    static Button Find(string words)
    {
        if (words.Split(" beside ") is not [var what, var whom])
            return PageText.Find(words);
        // Shorter words win first, then the fewest steps up to a parent whose labels name the
        // person; beyond four steps a button ranks last. Among equal "GIVE" buttons, one that
        // meets "Doug" after two steps beats one that does after three. Without a candidate the
        // result is null, and Press reports it.
        return ZELPlugins.PopupManager.Instance.Top.Host.AllInChildren<Button>().FindAll(button => PageText.Of(button).Contains(what, StringComparison.Ordinal))
            .MinBy(button => (PageText.Of(button).Length, Enumerable.Range(1, 4).FirstOrDefault(steps => Row(button, steps).Contains(whom, StringComparison.Ordinal), int.MaxValue)));

        static string Row(Button button, int steps)
        {
            // Climbs the given number of parents, or fewer if it reaches the root, and joins the
            // labels below that point.
            var part = button.Transform;
            while (steps-- > 0 && part.Parent != null)
                part = part.Parent;
            return string.Join(' ', part.Host.AllInChildren<Label>().Select(static label => label.Text));
        }
    }

    /// <summary>Into the first field that is empty, or else anew into the first.</summary>
    static void Write(string text)
    {
        // Hidden fields are left out. The top page must have at least one active field, or the
        // fallback to the first throws.
        var fields = ZELPlugins.PopupManager.Instance.Top.Host.AllInChildren<InputField>().FindAll(static field => field.Host.Active);
        (fields.Find(static field => field.Text == "") ?? fields[0]).Text = text;
    }

    void GoOnline()
    {
        // Set before SetClock, which chooses the socket's answers and the user id by it; the login
        // then finds both in place.
        isOnline = true;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        SetClock();
        SocketManager.Login();
        game.Run(2);
    }

    void TakeAll() => game.TakeAll(most: 12);

    static string Shown() => Deed.Shown.Count == 0 ? "" : $"shown {string.Join("; ", Deed.Shown)}";

    /// <summary>Where he goes, and all that the battle on its way is chosen with, beside what any has.</summary>
    static string Way()
    {
        // Both sorties are flattened to texts and compared as such, so a choice equal to that of a
        // new Sortie is left out.
        var (chosen, any) = (Fields("", Sortie.Now), Fields("", new Sortie()).ToHashSet());
        return $"leaves for {string.Join(", ", chosen.Where(field => !any.Contains(field)).Prepend(WaitScene.Instance.nameSceneNext))}";

        // Goes down into a sortie's parts, private fields too, and numbers arrays from 1: a field
        // Guns holding 5 and 7 gives "Guns 1 5" and "Guns 2 7". A mode is told by its type, a null
        // by its name alone.
        static IEnumerable<string> Fields(string name, object value) => value switch
        {
            Sortie or Sortie.Loan or Sortie.Outfit => value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                .SelectMany(field => Fields($"{name} {field.Name}", field.GetValue(value))),
            Array values => values.Cast<object>().SelectMany((one, place) => Fields($"{name} {place + 1}", one)),
            BattleMode mode => [$"{name} {mode.GetType().Name}".Trim()],
            _ => [$"{name} {value}".Trim()],
        };
    }

    /// <summary>Only an open page tells what he has now.</summary>
    string[] Furnish(Action deed)
    {
        // Runs outside Watch, because the course's own line already says what was given; what
        // follows is the look at the page.
        deed();
        if (place == null)
            return [];
        game.Run(1.5); // until all is counted
        return [Look()];
    }

    /// <summary>What a deed changes in the save and on the page, and what the player is told.</summary>
    string[] Watch(Action deed)
    {
        // Cleared first, so that what earlier deeds or loading left behind is not put down to this
        // one.
        told.Clear();
        Deed.Shown.Clear();
        Deed.Asked.Clear();
        var change = Change(deed);
        var asked = string.Join(' ', Deed.Asked.Distinct().Select(static question => $"asked \"{question}\""));
        // The page is on its way out, so the next scene and the chosen battle are told instead,
        // and seen and shown stay as they were.
        if (WaitScene.IsLeaving)
            return [asked, change, Shown(), Way()];
        game.Run(0.3);
        // The explanation is noted and closed before the look, so it does not count as part of the
        // page.
        if (UIItemInfo.isShow)
        {
            told.Add($"explains {UIItemInfo.showingItem}");
            UIItemInfo.ClickClose();
            game.Run(0.5);
        }
        return [asked, change, Shown(), string.Join(' ', told), Look()];
    }

    /// <summary>What has changed on the page since it was seen the last time; of a new one all. Home tells of everything, and has tests of its own.</summary>
    string Look()
    {
        // The last page is read here because shown is overwritten below. Pages go by type name, so
        // two of one type share their text in seen.
        var (page, last) = (ZELPlugins.PopupManager.Instance.Top?.GetType().Name ?? Scenes.Current, shown);
        var text = $"{PageText.Now()} · {PageText.Marks}".TrimEnd(' ', '·');
        shown = page;
        if (page == "Home")
            return page == last ? "" : "(home)";
        // Compared with this page's own last text, even if others were open in between; the name
        // is put in front when the page is not that of the last look.
        var change = seen.TryGetValue(page, out var before) ? Difference(before, text) : text;
        seen[page] = text;
        return page == last ? change : $"({page}) {change}";
    }

    /// <summary>
    /// Deed.Change runs the deed; its answer is split at blanks, and each piece containing an entry
    /// of unnoticed is dropped. Entries match anywhere and by case, so "SKIN_MATRIX" also hides
    /// "QUEST_SKIN_MATRIX"; a short new entry may hide more than meant.
    /// </summary>
    static string Change(Action deed) =>
        string.Join(' ', Deed.Change(deed).Split(' ').Where(static number => !Array.Exists(unnoticed, part => number.Contains(part, StringComparison.Ordinal))));

    /// <summary>What has come, and what has gone.</summary>
    static string Difference(string before, string now)
    {
        // Each part of the new text strikes out one equal part of the old, so repeats are counted
        // and order is ignored. From "A · A · B" to "A · B · C" this gives "C – A".
        var gone = Parts(before);
        var come = Parts(now).FindAll(part => !gone.Remove(part));
        return come.Count + gone.Count == 0 ? "" : $"{Tell(come)} – {Tell(gone)}".Trim();
    }

    /// <summary>
    /// Equal parts are told once with their number, in order of first appearance: A, B, A becomes
    /// "2 A · B".
    /// </summary>
    static string Tell(List<string> parts) =>
        string.Join(" · ", parts.GroupBy(static part => part).Take(Told).Select(static same => same.Count() > 1 ? $"{same.Count()} {same.Key}" : same.Key));

    /// <summary>
    /// "[coin] 20 · Hello" gives "[coin] 20" and "Hello": the dot parts them and belongs to
    /// neither.
    /// </summary>
    static List<string> Parts(string page) => [.. Part().Matches(page).Select(static part => part.Value.Trim()).Where(static part => part.Length > 0)];

    /// <summary>A sign with what stands behind it, or a text.</summary>
    [GeneratedRegex(@"(?:shut |on |off )*(?:\[[^\]]+\](?: (?!shut |on |off )[^\[·]+)?|[^\[·]+)")]
    private static partial Regex Part();

    /// <summary>
    /// The words may hold commas themselves: "GO, NOW, 3 times" gives "GO, NOW" and 3.
    /// </summary>
    [GeneratedRegex("^(.+), ([0-9]+) times$")]
    private static partial Regex Repeated();
}
