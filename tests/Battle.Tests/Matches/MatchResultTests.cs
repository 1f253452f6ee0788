/*
 * Plays PvP matches in a test game against scripted rivals and reads the result as the player
 * would see it. The constructor prepares saved data and the service hooks; Meet opens the scene
 * for a kind of match, then Come and TakeOff fill the room and wait for the battle. Do carries out
 * one step of a course and gives it time through Until, which moves the rivals and holds the
 * player's wave on each frame. A plain game.Run or game.RunUntil goes past that helper and does
 * not step the rivals. Tests and helpers share the list of rivals and the wave.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>What the player reads after each way in which a match can end: everything is real but the rivals, who do what the table says.</summary>
public sealed partial class MatchResultTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new object of this class for each fact and each row of a theory and disposes
    /// of it afterwards, so a game lasts for one case. The initializer runs before the
    /// constructor's body, which needs the game's data.
    /// </summary>
    readonly TestGame game = new();
    readonly List<ScriptedGuest> rivals = [];

    /// <summary>The player's wave; 0 as he flies it.</summary>
    int wave;

    public MatchResultTests()
    {
        const int Power = 100_000;
        Web.Server = LocalWorld.Answer;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(GAMESTATE.PVP_POINT, 300);
        WKEncryptedData.SetInt("PvP1Played", 1);
        WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = Power);
        GoldInapp.UpdateCrystal(5, CollectCrystal.PvP, "", true, "", TransactionSource.None);
        PvPLevelGenerator.IncreaseMatchCount();
    }

    static PVPBaseController Match => PvPGameFlowHandler.Instance.PVPController;

    static MultiDialogWinLose Result => MultiDialogWinLose.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Steps the game until isDone holds or atMost seconds have passed, and tells which by its
    /// result. On each frame the rivals act first, then the wave is written, and only then is the
    /// condition asked, so it sees both.
    /// </summary>
    bool Until(Func<bool> isDone, double atMost) => game.RunUntil(() =>
    {
        rivals.ForEach(static rival => rival.Step());
        if (wave > 0 && !Match.isMatchEnded && PvPGameManager.localPlayerData is { life: > 0 } mine)
            mine.wave = wave;
        return isDone();
    }, atMost);

    void Run(double seconds) => Until(static () => false, seconds);

    /// <summary>Cid is the player's mate, where he has one.</summary>
    void Meet(string kind)
    {
        switch (kind)
        {
            case "Arena":
                game.Load(UIArenaHome.Scene);
                game.Run(1);
                Scenes.Find<UIArenaHome>().OnClickJoin();
                game.Run(3);
                Scenes.Find<UIArenaHome>().OnClickPlay();
                break;
            case "Clan":
                game.Load("Home");
                ClanPvPChat.Load();
                Assert.True(Until(static () => ClanPvPChat.hasInstance && ClanPvPChat.Instance.IsShowed, 5));
                ClanPvPChat.Instance.room.OnClickCreate("Ann");
                break;
            case "Friends":
                game.Load(UIMultiplayer.Scene);
                game.Run(2);
                UIPlayWithFriend.Show();
                UIPlayWithFriend.Instance.ClickCreateFree();
                break;
            // Other kinds are themselves names for game.Load, such as "Duel" or "Duel of teams",
            // and lead to a room without a press.
            default:
                game.Load(kind);
                break;
        }
        Come();
    }

    /// <summary>The others, into the room that the player waits in.</summary>
    void Come()
    {
        Assert.True(Until(static () => PvPPhotonEventHandler.Instance.Link.Room != null, 30));
        foreach (var name in new[] { "Ann", "Bob", "Cid" }.Take(Match.mPvPGameConfig.maxPlayer - 1))
        {
            // The argument is worked out before Add, so Ann gets 1 less combat power than the
            // player, Bob 2 less and Cid 3 less.
            rivals.Add(new(name, Match.LocalPlayer.cp - 1 - rivals.Count));
            rivals[^1].Join(PvPPhotonEventHandler.Instance.Link.Room);
            Run(0.3);
        }
        TakeOff();
    }

    /// <summary>All are in the room.</summary>
    void TakeOff()
    {
        Look();
        Assert.True(Until(static () => GameManager.Instance is PvPGameManager, 40));
        Run(1);
        Look();
        rivals.ForEach(static rival => rival.Load());
        Assert.True(Until(static () => Match.isGameStarted, 20));
        // After this second shooting is banned and canDie is cleared, so that the course, not the
        // flight, decides on waves and falls.
        Run(1);
        (PlayerController.Instance.shootBanned, Player.Instance.canDie) = (true, false);
    }

    void Do(string step)
    {
        var words = step.Split(' ');
        var rival = rivals.Find(one => one.Record.name == words[0]);
        switch (words)
        {
            case ["I", "fall"]:
                // Life goes to 0 first, which also stops Until from writing the wave;
                // invulnerability is cleared before Die so that it cannot hold off the fall.
                PvPGameManager.localPlayerData.life = 0;
                Player.Instance.ClearInvulStatus();
                Player.Instance.Die(true, "a test");
                break;
            case ["I", "eat", var chicken]:
                PvPGameManager.localPlayerData.countItem = int.Parse(chicken);
                break;
            case ["I", "leave"]:
                ((PvPGameManager)GameManager.Instance).AskToLeave();
                Run(0.5);
                DialogConfirm.Instance.OnClickYes();
                break;
            case ["I", "race"]:
                BattleMode.Current.EndLastWave();
                break;
            case ["I", var number]:
                wave = int.Parse(number);
                break;
            case ["time"]:
                Assert.True(Until(static () => Match.isMatchEnded, 310));
                break;
            case ["wait", var seconds]:
                Run(int.Parse(seconds));
                break;
            case [_, "eats", var chicken]:
                rival.Record.countItem = int.Parse(chicken);
                rival.Publish();
                break;
            case [_, "falls"]:
                rival.Fall();
                break;
            // Starts the count in which others may still overtake, and pairs with "gives up": "I
            // 4, Ann 5, Ann falls first, I 6, Ann gives up" is a victory at 6 : 5, while "wait 50"
            // right after the fall lets the count run out at 4 : 5.
            case [_, "falls", "first"]: // and leads
                rival.Fall();
                rival.Publish(PvPSyncDataCode.StartCountDown);
                break;
            case [_, "gives", "up"]: // he was overtaken
                rival.Say(PvPSyncDataCode.StopCountDown);
                rival.Publish(PvPSyncDataCode.Death);
                break;
            case [_, "leaves"]:
                rival.Leave();
                break;
            case [_, "wins"]:
                rival.Claim([Match.LocalPlayer], static _ => false);
                break;
            // "Ann 5" gives Ann wave 5 and a time one second past the match's clock, then
            // publishes both. The later time fits a tie: in "I 4, Ann 4, time" the player was
            // first at wave 4 and wins. A name that has not joined has no rival and fails here.
            default:
                (rival.Record.wave, rival.Record.matchTime) = (int.Parse(words[1]), Match.MatchTime + 1);
                rival.Publish();
                break;
        }
        // A little over a second, so that a step has gone through the match before the next one
        // starts. It counts toward the match's time too.
        Run(1.1);
    }

    /// <summary>
    /// Each row holds a kind for Meet, a course of steps for Do and the expected text. Teams are
    /// scored by their sums: "I 4, Ann 3, Bob 3, Cid 4" gives 4 + 4 = 8 against 3 + 3 = 6. A duel
    /// of four lists places instead, with "fell" or "left" after those who are out. Steps after the
    /// end do not change them: in "wait 32, I 9, Ann 3, Bob 2, Cid 3" the match is over at Ann's
    /// wave, 9 - 3 = 6, so Bob and Cid are shown with 0.
    /// </summary>
    [Theory]
    [InlineData("Duel", "I 4, Ann 3, Ann falls", "VICTORY: Ann has fallen. 4 : 3")]
    [InlineData("Duel", "I 4, Ann 3, Ann leaves", "VICTORY: Your opponent has left. 4 : 3")]
    [InlineData("Duel", "I 2, Ann 3, Ann leaves", "VICTORY: Your opponent has left. 2 : 3")]
    [InlineData("Duel", "I 4, Ann 5, Ann falls first, I 6, Ann gives up", "VICTORY: Ann has fallen. 6 : 5")]
    [InlineData("Duel", "I 4, Ann 5, Ann falls first, wait 50", "DEFEAT: You did not overtake in time. 4 : 5")]
    [InlineData("Duel", "I 2, Ann 3, I fall", "DEFEAT: Your ship has fallen. 2 : 3")]
    [InlineData("Duel", "I 4, Ann 3, I fall, Ann 5", "DEFEAT: Your ship has fallen. 4 : 5")]
    [InlineData("Duel", "I 4, Ann 3, I fall, wait 50", "VICTORY: Nobody overtook you in time. 4 : 3")]
    [InlineData("Duel", "I 4, Ann 3, I fall, Ann leaves, wait 50", "VICTORY: Your opponent has left. 4 : 3")]
    [InlineData("Duel", "I 4, Ann 3, time", "VICTORY: Time is up. 4 : 3")]
    [InlineData("Duel", "I 4, Ann 5, time, I fall", "DEFEAT: Time is up. 4 : 5")]
    [InlineData("Duel", "I 4, Ann 4, time", "VICTORY: Same wave: whoever reached it first wins. 4 : 4")]
    [InlineData("Duel", "wait 32, I 9, Ann 3", "VICTORY: A lead of 6 waves ends the match. 9 : 3")]
    [InlineData("Duel", "wait 32, I 3, Ann 9, I 4, wait 2", "DEFEAT: A lead of 6 waves ends the match. 4 : 9")]
    [InlineData("Duel", "wait 32, Ann 28, I 31", "VICTORY: The first to get through 30 waves wins. 31 : 28")]
    [InlineData("Duel", "Chicken Dinner, I 4, Ann 5, I eat 2, time", "VICTORY: Whoever collects the most chicken wins. x2 : x0")]
    [InlineData("Duel", "Chicken Dinner, I 4, Ann 3, Ann eats 2, time", "DEFEAT: Whoever collects the most chicken wins. x0 : x2")]
    [InlineData("Duel", "Chicken Dinner, I 4, Ann 3, I eat 2, Ann falls", "VICTORY: Ann has fallen. x2 : x0")]
    [InlineData("Duel", "Ship Race, I 20, Ann 19, I race", "VICTORY: The first to get through 20 waves wins. 20 : 19")]
    [InlineData("Duel", "Ship Race, I 18, Ann 20, Ann wins", "DEFEAT: The first to get through 20 waves wins. 18 : 20")]
    [InlineData("Duel of teams", "Ship Race, I 20, Ann 19, Bob 19, Cid 12, I race, wait 5", "VICTORY: The first to get through 20 waves wins. 32 : 38")]
    [InlineData("Arena", "I 4, Ann 3, Ann falls", "VICTORY: Ann has fallen. 4 : 3")]
    [InlineData("Arena", "I 2, Ann 3, I fall", "DEFEAT: Your ship has fallen. 2 : 3")]
    [InlineData("Arena", "I 2, Ann 3, Ann leaves", "VICTORY: Your opponent has left. 2 : 3")]
    [InlineData("Arena", "I 4, Ann 5, time", "DEFEAT: Time is up. 4 : 5")]
    [InlineData("Clan", "I 4, Ann 3, Ann leaves", "VICTORY: Your opponent has left. 4 : 3")]
    [InlineData("Friends", "I 2, Ann 3, I fall", "DEFEAT: Your ship has fallen. 2 : 3")]
    [InlineData("Duel of four", "I 4, Ann 3, Bob 3, Cid 2, Ann falls, Bob falls, Cid falls", "VICTORY: All others are out. You 4, Ann 3 fell, Bob 3 fell, Cid 2 fell")]
    [InlineData("Duel of four", "I 4, Ann 5, Bob 3, Cid 2, Ann leaves, Bob falls, Cid falls", "VICTORY: All others are out. You 4, Ann 5 left, Bob 3 fell, Cid 2 fell")]
    [InlineData("Duel of four", "I 4, Ann 3, Bob 3, Cid 2, Ann leaves, Bob leaves, Cid leaves", "VICTORY: Everybody else has left. You 4, Ann 3 left, Bob 3 left, Cid 2 left")]
    [InlineData("Duel of four", "I 4, Ann 5, Bob 3, Cid 2, I fall", "DEFEAT: Your ship has fallen. Ann 5, Bob 3, Cid 2, You 4 fell")]
    [InlineData("Duel of four", "I 6, Ann 5, Bob 3, Cid 2, I fall, wait 50", "VICTORY: Nobody overtook you in time. You 6 fell, Ann 5, Bob 3, Cid 2")]
    [InlineData("Duel of four", "I 4, Ann 7, Bob 3, Cid 2, Ann falls first, wait 50", "DEFEAT: You did not overtake in time. Ann 7 fell, You 4, Bob 3, Cid 2")]
    [InlineData("Duel of four", "I 4, Ann 5, Bob 6, Cid 2, Bob leaves, time", "DEFEAT: Time is up. Ann 5, You 4, Cid 2, Bob 6 left")]
    [InlineData("Duel of teams", "I 4, Ann 3, Bob 3, Cid 4, Ann falls, Bob falls", "VICTORY: Red Team has fallen. 8 : 6")]
    [InlineData("Duel of teams", "I 4, Ann 3, Bob 3, Cid 4, Ann falls, Bob leaves", "VICTORY: Red Team is out. 8 : 6")]
    [InlineData("Duel of teams", "I 2, Ann 3, Bob 3, Cid 2, Ann leaves, Bob leaves", "VICTORY: Red Team is out. 4 : 6")]
    [InlineData("Duel of teams", "I 2, Ann 3, Bob 3, Cid 2, Cid falls, I fall, wait 5", "DEFEAT: Blue Team has fallen. 4 : 6")]
    [InlineData("Duel of teams", "I 2, Ann 3, Bob 3, Cid 2, Cid leaves, I fall, wait 5", "DEFEAT: Your ship has fallen. 4 : 6")]
    [InlineData("Duel of teams", "I 4, Ann 3, Bob 3, Cid 4, Cid leaves, I fall, wait 50", "VICTORY: Nobody overtook you in time. 8 : 6")]
    [InlineData("Duel of teams", "I 4, Ann 5, Bob 5, Cid 4, Ann falls, Bob falls first, wait 50", "DEFEAT: You did not overtake in time. 8 : 10")]
    [InlineData("Duel of teams", "I 4, Ann 3, Bob 5, Cid 4, time, wait 3", "DEFEAT: Equal waves: the team of the best pilot wins. 8 : 8")]
    [InlineData("Duel of teams", "I 4, Ann 5, Bob 5, Cid 4, I fall, time, wait 3", "DEFEAT: Time is up. 8 : 10")]
    [InlineData("Duel of teams", "Chicken Dinner, I 6, Ann 2, Bob 2, Cid 6, I eat 2, Ann eats 3, time, wait 3", "DEFEAT: Whoever collects the most chicken wins. x2 : x3")]
    [InlineData("Duel of four", "wait 32, I 9, Ann 3, Bob 2, Cid 3", "VICTORY: A lead of 6 waves ends the match. You 9, Ann 3, Bob 0, Cid 0")]
    [InlineData("Duel of four", "wait 32, I 3, Ann 4, Bob 9, Cid 3, I 3, wait 2", "DEFEAT: A lead of 6 waves ends the match. Bob 9, Ann 4, You 3, Cid 3")]
    [InlineData("Duel of teams", "I 4, Cid 4, Ann 3, Bob 3, wait 62, I 9, Cid 5, wait 3", "VICTORY: A lead of 6 waves ends the match. 13 : 6")]
    [InlineData("Duel of teams", "I 4, Cid 4, Ann 3, Bob 3, wait 62, Ann 9, Bob 8, wait 5", "DEFEAT: A lead of 6 waves ends the match. 8 : 17")]
    [InlineData("Duel of teams", "Ann 24, Bob 24, I 26, Cid 20, wait 15, Cid 25, wait 3", "VICTORY: The first to get through 50 waves wins. 51 : 48")]
    [InlineData("Duel", "Chicken Dinner, I 4, Ann 3, time", "VICTORY: Time is up. 4 : 3")]
    [InlineData("Duel", "Chicken Dinner, I 4, Ann 4, I eat 2, Ann eats 2, time", "VICTORY: Same wave: whoever reached it first wins. 4 : 4")]
    [InlineData("Duel", "Chicken Dinner, I 4, Ann 5, I eat 2, I fall, Ann eats 3", "DEFEAT: Your ship has fallen. x2 : x3")]
    [InlineData("Duel", "Chicken Dinner, I 2, Ann 5, I eat 2, I fall, wait 50", "VICTORY: Nobody overtook you in time. x2 : x0")]
    [InlineData("Duel", "Chicken Dinner, I 2, Ann 3, Ann eats 2, Ann leaves", "VICTORY: Your opponent has left. x0 : x2")]
    [InlineData("Duel of four", "Chicken Dinner, I 4, Ann 5, Bob 6, Cid 2, I eat 2, Cid eats 3, Bob eats 4, Bob leaves, time", "DEFEAT: Whoever collects the most chicken wins. Cid x3, You x2, Ann x0, Bob x4 left")]
    [InlineData("Duel of teams", "Chicken Dinner, I 6, Ann 2, Bob 2, Cid 6, Ann eats 3, Cid falls, I fall, wait 5", "DEFEAT: Blue Team has fallen. x0 : x3")]
    [InlineData("Duel of teams", "Chicken Dinner, I 2, Ann 5, Bob 5, Cid 2, Cid eats 3, Cid falls, I fall, wait 50", "VICTORY: Nobody overtook you in time. x3 : x0")]
    [InlineData("Duel", "Chicken Dinner, I 4, Ann 3, I eat 2, Ann eats 1, I race, wait 3, Ann eats 3, time, wait 3", "DEFEAT: Whoever collects the most chicken wins. x2 : x3")]
    public void The_result_tells_what_has_happened(string kind, string course, string told)
    {
        var steps = course.Split(", ");
        // A course may open with the name of a mode. If the first step matches none, as with "wait
        // 32", FirstOrDefault yields 0, which stands for no rule here; 0 itself is kept out of the
        // search. With "Ship Race" the mode is found, and the loop below skips that step, which Do
        // could not read.
        var rule = Enum.GetValues<PvpMultiverseModeType>().FirstOrDefault(one => one != 0 && PanelVoteMultiverse.NameOf(one) == steps[0]);
        if (rule != 0)
            PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 60_000, modes = [(int)rule] }); // its time ends during the match
        Meet(kind);
        foreach (var step in steps.Skip(rule == 0 ? 0 : 1))
            Do(step);
        Assert.True(Until(static () => UIGameplay.instance.dialogWin.Active || UIGameplay.instance.dialogLose.Active, 5));
        Run(0.2);
        Assert.EndsWith(rule == 0 ? "" : $" · {steps[0]}", Result.txtModePVP.Text);
        var title = Result.Host.InChildren<PopupFrame>().title.Text;
        // Two sides are read from the two wave labels, as "4 : 3" or, for chicken, "x2 : x0".
        // Where the sides are not active, the rows of places are read from first to last and
        // joined, so their order is checked too.
        Assert.Equal(told, $"{title}: {Result.cause.Text} {(Result.sides.Active ? $"{Result.wave.Text} : {Result.waveOther.Text}" : string.Join(", ", Enumerable.Range(0, Result.places.Transform.Count).Select(Place)))}");
        // A defeat in the arena takes one heart from the full number and a victory takes none.
        if (kind == "Arena")
            Assert.Equal(PVPArenaControler.Hearts - (told.StartsWith("DEFEAT", StringComparison.Ordinal) ? 1 : 0), PVPArenaControler.GetRemainHeart());
    }

    /// <summary>Nobody wins, so neither a mate who leaves nor the last wave may keep the flight from its end.</summary>
    [Theory]
    [InlineData("Ann leaves, wait 300"), InlineData("I race")]
    public void A_flight_together_ends(string course)
    {
        Meet("Duel together");
        Array.ForEach(course.Split(", "), Do);
        // With no winner there is no win or lose screen to wait for; a confirmation dialog is the
        // sign that the flight is over.
        Assert.True(Until(static () => DialogConfirm.hasInstance, 5));
    }

    /// <summary>
    /// Stops in the waiting room and so cannot use Meet, which goes on into the battle. Place is an
    /// index into the buttons: 2 is the third, and as the modes are given as 1 to 4, the one chosen
    /// is 2 + 1 = 3.
    /// </summary>
    [Fact]
    public void What_all_vote_for_is_the_rule()
    {
        const int Place = 2;
        PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 600_000, modes = [1, 2, 3, 4] });
        game.Load(UIMultiplayer.Scene);
        game.Run(1);
        MatchSearch.QuickPlay(DuelKind.Two.Ask(PVPType.PvP1vs1));
        Assert.True(Until(static () => PvPPhotonEventHandler.Instance.Link.Room != null, 30));
        rivals.Add(new("Ann", Match.LocalPlayer.cp - 1));
        rivals[0].Join(PvPPhotonEventHandler.Instance.Link.Room);
        Assert.True(Until(static () => RoomManager.Instance is { panelVoteMultiverse.Host.Active: true }, 30));
        var panel = RoomManager.Instance.panelVoteMultiverse;
        panel.listBtnSelect[Place].Click();
        rivals[0].Say(PvPSyncDataCode.PlayerVote, Place);
        Assert.True(Until(() => panel.txtResult.Text != "", 10));
        Assert.Equal(PanelVoteMultiverse.NameOf((PvpMultiverseModeType)(Place + 1)), panel.txtResult.Text);
        var room = PvPPhotonEventHandler.Instance.Link;
        // The vote must also be stored with each player, as an int; IsType fails on null, so a
        // missing vote is caught.
        Assert.All(room.Others.Prepend(room.Me), static player => Assert.Equal(Place, Assert.IsType<int>(player.Properties.GetValueOrDefault(PvPConst.KEY_PLAYER_VOTE))));
    }

    [Fact]
    public void A_press_brings_the_ways_on()
    {
        Meet("Duel");
        Do("I 4");
        Do("Ann falls");
        Assert.True(Until(static () => UIGameplay.instance.dialogWin.Active, 5));
        Input.Press(default); // still for the battle
        Input.Release();
        Run(1);
        Assert.False(Result.uiButton.Active);
        Input.Press(default);
        Run(0.6);
        Assert.True(Result.uiButton.Active);
        Assert.NotEmpty(Result.replayBtn.Host.AllInChildren<PriceTag>());
        Assert.NotEmpty(Result.nextBtn.Host.AllInChildren<PriceTag>(inactive: true));
        Assert.True(Until(static () => !Result.replayBtn.Host.Active, 15)); // the rival waits no longer
        Assert.Equal((true, false), (Result.nextBtn.Host.Active, WaitScene.IsLeaving));
        Input.PressKey(Key.Enter);
        Run(0.1);
        Input.ReleaseKey(Key.Enter);
        Assert.True(Until(static () => Scenes.Current == "RoomPVP2", 5), Scenes.Current);
    }

    /// <summary>Both have wished for it while they still flew.</summary>
    [Theory]
    [InlineData(10, true), InlineData(5, false)]
    public void A_rematch_that_was_agreed_on_begins_by_itself_where_there_is_energy(int energy, bool begins)
    {
        Meet("Duel");
        // SetPVPEnergy is handed the difference to the present amount, to end at 10 or 5 whatever
        // was there: from 20 down to 5 that is -15.
        ItemManager.SetPVPEnergy(energy - ItemManager.GetPVPEnergy());
        InGameChatManager.Instance.RegisterReplay();
        // Set before "Ann 3", because publishing that wave is what carries the record, and the
        // wish in it, to the player.
        rivals[0].Record.replayAfterMath = true;
        Do("Ann 3");
        Do("I 4");
        Assert.True(InGameChatManager.Instance.IsAgreed);
        Do("Ann falls");
        Assert.True(Until(static () => UIGameplay.instance.dialogWin.Active, 5));
        // Until gives false when the 7 seconds run out, so one line covers both rows: with 10 a
        // rematch starts to wait, with 5 none may in all that time.
        Assert.Equal(begins, Until(static () => Match.isReplayWaiting, 7));
        // The result screen may be gone once the rematch has begun, hence the check for null; with
        // too little energy it must still be there and offer the replay.
        Assert.Equal(!begins, UIGameplay.instance != null && Result.replayBtn.Host.Active);
    }

    [Fact]
    public void Who_has_won_too_much_reads_that_he_plays_on_for_nothing()
    {
        const int Much = 100;
        Meet("Duel");
        // The bet is changed only now because mPvPGameConfig belongs to the match that Meet has
        // set up; it gives the replay a stake whose gold price must then be missing.
        Match.mPvPGameConfig.bet = 5000;
        WKEncryptedData.SetFloat("pvpVirtualAmount", Much);
        Do("I 4");
        Do("Ann falls");
        Assert.True(Until(static () => UIGameplay.instance.dialogWin.Active, 5));
        Assert.DoesNotContain(Result.replayBtn.Host.AllInChildren<PriceTag>(), static price => price.icon.Picture.Path == "ui/icons/gold");
        Assert.Equal(0, ClanRoomManager.ConfigFor("", 0).bet);
    }

    [Fact]
    public void What_a_duel_pays_is_gold_of_the_day()
    {
        const int Duels = 3;
        var before = DecodeData.Get(GAMESTATE.GOLD);
        Meet("Duel");
        Do("I 4");
        Do("Ann falls");
        Assert.True(Until(static () => UIGameplay.instance.dialogWin.Active, 5));
        // The day's count must have grown to at least 1, but to no more than the gold gained since
        // before the match.
        Assert.InRange(DailyTaskManager.GetGoldMake(Duels), 1, DecodeData.Get(GAMESTATE.GOLD) - before);
    }

    /// <summary>It comes two seconds after the end, and the program may be gone by then.</summary>
    [Theory]
    [InlineData("Duel", true), InlineData("Duel", false), InlineData("Arena", true), InlineData("Clan", true)]
    [InlineData("Friends", false), InlineData("Duel of four", false), InlineData("Duel of teams", true)]
    public void What_a_victory_brings_does_not_wait_for_its_result(string kind, bool isKilled)
    {
        ItemManager.SetWinStreak(1);
        ItemManager.SetWinStreak(1); // with the next one two gifts are due
        ItemManager.combatPower = 80_000;
        Meet(kind);
        Do("I 4");
        // Taken once the match runs, so that what entering it costs is not mixed with what the
        // victory pays.
        var before = Has();
        // In a duel of teams Cid, the player's mate, falls as well; the player still flies, which
        // is enough for the victory.
        rivals.ForEach(static rival => rival.Fall());
        Assert.True(Until(static () => GameManager.IsMatchOver, 5));
        game.Step();
        var now = Has();
        var isPaid = kind is not ("Clan" or "Friends");
        Assert.Equal((before.Matches + 1, before.Wins + 1, isPaid, isPaid ? 2 : 0), (now.Matches, now.Wins, now.Gold > before.Gold, now.Gifts));
        // If killed, the program restarts before the result can come; otherwise 6 seconds let it
        // pass first. In both cases the values must equal those taken right after the end, so
        // nothing may be lost and nothing paid twice.
        if (!isKilled)
            Run(6);
        game.Restart(isKilled);
        Assert.Equal(now, Has());

        static (int Matches, int Wins, int Gold, int Gifts) Has() =>
            (QuestTrack.Daily.GetProgress((int)NewDailyQuestID.PLAY_PVP), AchivermentManager.timeWinPVPConsecutive, DecodeData.Get(GAMESTATE.GOLD),
                ItemManager.GetCurrentStageStreak());
    }

    /// <summary>What it has brought is his by then, but the battle is still on the screen.</summary>
    [Fact]
    public void Nothing_is_told_before_the_result()
    {
        AchivermentManager.timesPlayPVP = 2; // the third brings a star
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        Meet("Duel");
        Do("I 4");
        ItemManager.isCurrentEvent = true; // which has letters
        rivals[0].Fall();
        Assert.True(Until(static () => GameManager.IsMatchOver, 5));
        Assert.Equal(2, NewbieEventManager.GetLetterCollected());
        // The wait ends on a notice as well as on the win screen, and IsTold is then asked again.
        // So a toast or star that comes ahead of the screen, or in the same frame, fails the test.
        Assert.False(Until(static () => IsTold || UIGameplay.instance.dialogWin.Active, 5) && IsTold);
        Assert.True(Until(static () => UIRewardAll.Instance.achivementNoti.Host.Active, 3));
        Run(8); // a rematch is offered by then, and nobody has asked for one
        Assert.StartsWith("Letters found: ", Result.replayMsg.Text);
    }

    /// <summary>By then the player's own mode is none any more.</summary>
    [Fact]
    public void An_arena_match_that_was_cut_off_pays_no_gold_either()
    {
        Meet("Arena");
        LevelManager.Instance.coutWave = 20;
        var before = DecodeData.Get(GAMESTATE.GOLD);
        PvPGameFlowHandler.Instance.OnDisconnectFromPhoton();
        Assert.True(Until(static () => UIGameplay.instance.dialogLose.Active, 5));
        Assert.Equal(("Arena", before), (Result.txtModePVP.Text, DecodeData.Get(GAMESTATE.GOLD)));
    }

    static bool IsTold => ToastManager.Instance.isShowing || UIRewardAll.Instance.achivementNoti.Host.Active;

    /// <summary>
    /// Gives a row as "Ann 5", "Ann 5 left" or "Bob 3 fell". The name is the second label and the
    /// score the last, so a label added at either end of the row would upset this. Find yields null
    /// where neither picture is present, and nothing is added.
    /// </summary>
    static string Place(int place)
    {
        var row = Result.places.Transform[place].Host;
        var texts = row.AllInChildren<Label>().ConvertAll(static label => label.Text);
        var sign = row.AllInChildren<Icon>().ConvertAll(static icon => icon.Picture.Path).Find(static path => path is "ui/icons/skull" or "ui/icons/exit");
        return $"{texts[1]} {texts[^1]}{sign switch { null => "", "ui/icons/exit" => " left", _ => " fell" }}";
    }
}
