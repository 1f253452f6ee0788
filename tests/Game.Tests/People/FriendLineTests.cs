/*
 * Plays the player's dealings with simulated friends: chat, search, blocking, following,
 * invitations and duels. SocketManager sends to FriendLine, which takes the place of the socket's
 * server, and what comes back is read from DataStorage or the open windows. Duels go on through
 * RoomHub's rooms, with bots as opponents. People are chosen by whether they are here now and some
 * minutes later, and tests about days or seasons shift both clocks together.
 */
using static Torvane.Localization.GameText;

namespace Torvane;

/// <summary>The friends themselves, as the world plays them.</summary>
public sealed class FriendLineTests : IDisposable
{
    readonly TestGame game = new();

    public FriendLineTests()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        GAMESTATE.user_id = "me";
        Web.Server = LocalWorld.Answer;
        // Both servers have to be in place before Login, which opens the line that the tests then
        // use.
        WebSocket.Server = FriendLine.Take;
        SocketManager.Login();
        game.Step(5);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_friend_answers_once_to_all_that_was_said_and_nothing_twice_a_week()
    {
        // He has to be here at both ends of the talk, or his silence could simply mean that he has
        // gone.
        var friend = People.All.First(static person => person.IsHere(LocalWorld.Now) && person.IsHere(LocalWorld.Now.AddMinutes(20)));
        SocketManager.FollowUser(friend.Id);
        game.Step(5);
        Assert.Equal((true, true), (DataStorage.Follows(friend.Id), DataStorage.IsOnline(friend.Id)));
        for (var talk = 0; talk < 16; talk++)
        {
            Assert.True(SocketManager.Say(friend.Id, "Hello"));
            Assert.True(SocketManager.Say(friend.Id, "Are you there?"));
            game.Run(21);
        }
        var answers = DataStorage.LinesWith(friend.Id).Where(line => line.fK == friend.Id).Select(static line => line.t).ToList();
        // Two lines are said in each of 16 rounds, so more than 16 answers would mean that he
        // replied to single lines. The lower bound leaves room for rounds without a reply.
        Assert.InRange(answers.Count, 10, 16);
        Assert.Equal(answers.Distinct(), answers);

        // With a single key to choose from, the first call uses the line up and the second finds
        // none. Seven days later it may be said again.
        Greet();
        Assert.Null(Greet());
        MachineClock.Elapsed = static () => Time.Real + 7 * 86400;
        Assert.NotNull(Greet());

        string Greet() => LocalWorld.FindLine(friend.Id, ["friend_greets_1"]);
    }

    [Fact]
    public void Whoever_is_not_here_says_nothing_and_a_search_finds_him_all_the_same()
    {
        var away = People.All.First(static person => !person.IsHere(LocalWorld.Now) && !person.IsHere(LocalWorld.Now.AddMinutes(2)));
        Assert.True(SocketManager.Say(away.Id, "Hello"));
        game.Run(25);
        // The one line is the player's own.
        Assert.Single(DataStorage.LinesWith(away.Id));
        var found = 0;
        SocketManager.Search(away.Name[..2].ToLowerInvariant(), () => found++, static () => Assert.Fail());
        game.Step(4);
        // A search by two letters can match many people and its result stops at 20, so a full list
        // without him is accepted too. The counter shows that the callback came exactly once.
        Assert.Equal((1, true), (found, DataStorage.resultSearch.Exists(user => user.k == away.Id) || DataStorage.resultSearch.Count == 20));

        // The number that his profile shows leads to nobody else.
        SocketManager.Search("ID " + away.Record(LocalWorld.Now).nId, () => found++, static () => Assert.Fail());
        game.Step(4);
        Assert.Equal(away.Id, Assert.Single(DataStorage.resultSearch).k);
    }

    [Fact]
    public void Who_is_blocked_is_silent_until_he_is_followed_again()
    {
        var friend = People.All.First(static person => person.IsHere(LocalWorld.Now) && person.IsHere(LocalWorld.Now.AddMinutes(2)));
        SocketManager.FollowUser(friend.Id);
        game.Step(5);
        PopupOpenMail.Show(new(friend.Id, friend.Name, "me", "Hello", "", friend.Avatar));
        game.Settle();
        PopupOpenMail.Instance.ClickBlock();
        game.Settle();
        // Blocking takes effect only after the confirmation. It closes the mail and also ends the
        // following.
        game.Press(DialogConfirm.Instance.YesButton);
        game.Settle();
        game.Step(5);
        Assert.Equal((false, false, false), (PopupOpenMail.hasInstance, DataStorage.Follows(friend.Id), DataStorage.IsOnline(friend.Id)));
        Assert.Equal(0, AnswersTo("Are you there?"));

        SocketManager.FollowUser(friend.Id);
        game.Step(5);
        Assert.True(DataStorage.IsOnline(friend.Id));
        // The count covers the whole conversation, so 1 means that the new question was answered
        // and the one asked during the block was not made up for.
        Assert.Equal(1, AnswersTo("And now?"));

        int AnswersTo(string text)
        {
            Assert.True(SocketManager.Say(friend.Id, text));
            game.Run(21);
            return DataStorage.LinesWith(friend.Id).Count(line => line.fK == friend.Id);
        }
    }

    [Fact]
    public void A_follower_stays_away_once_the_player_has_left_him()
    {
        var friend = People.All.First(static person => person.IsHere(LocalWorld.Now) && person.IsHere(LocalWorld.Now.AddMinutes(2)) && person.Luck("follows") < 0.1f);
        LocalWorld.Meet([friend.Id]);
        SocketManager.FollowUser(friend.Id);
        game.Step(5);
        // Something has been said to him before the parting, so a reply could still be on its way.
        // Neither it nor a visit may turn up during the long run that follows.
        Assert.True(DataStorage.IsOnline(friend.Id) && SocketManager.Say(friend.Id, "Hello"));
        SocketManager.UnFollowUser(friend.Id);
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        game.Run(80);
        PopupChatSocket.Show("");
        game.Settle();
        Assert.Equal((false, 0), (DataStorage.IsOnline(friend.Id), PopupChatSocket.Instance.list.Count));
    }

    [Fact]
    public void The_player_can_follow_everybody_however_many_follow_him()
    {
        // Meeting 150 people gives a first number of followers. After the player follows everybody
        // and meets the rest, that number has to grow, so a long list of his own does not shut
        // others out.
        LocalWorld.Meet(People.All.Take(150).Select(static person => person.Id));
        var followers = LocalWorld.FriendsNow().Followers.Count;
        foreach (var person in People.All)
        {
            SocketManager.FollowUser(person.Id);
            // Each request gets frames of its own to be answered before the next.
            game.Step(3);
        }
        Assert.All(People.All, static person => Assert.True(DataStorage.Follows(person.Id)));
        LocalWorld.Meet(People.All.Select(static person => person.Id));
        Assert.True(LocalWorld.FriendsNow().Followers.Count > followers); // and others still find him

        // Among so many he still has his place on their board.
        WKEncryptedData.SetString("currentID", "me");
        FirebaseManager.UpdateLeaderboard();
        // The player's own record has to be among the friends on the board, found by its key and
        // not by a rank.
        TestQueryLeaderboard.QueryLeaderBoardFriend(Assert.True);
        game.Step(5);
        Assert.Contains(GAMESTATE.friend, static user => user.k == GAMESTATE.Us.k);
    }

    /// <summary>Whoever plays half an hour a day seldom hears a second word.</summary>
    [Fact]
    public void The_first_word_of_a_day_is_a_greeting_or_a_challenge()
    {
        const double Week = 7 * 86400; // no day of the squads, on which somebody may call for one
        var weeks = 0;
        // The lambda captures the variable, so counting it up moves the clock by whole weeks and
        // keeps the weekday.
        MachineClock.Elapsed = () => Time.Real + weeks * Week;
        SocketManager.Listen(GameContext.Instance, static (_, _, _) => { }, static (_, _, _) => { }, static (_, _, _) => { });
        foreach (var friend in People.All.Take(40))
            SocketManager.FollowUser(friend.Id);
        // A first word that matches none of these twelve texts is taken for a challenge.
        var greetings = Enumerable.Range(1, 12).Select(static number => Text($"friend_greets_{number}")).ToArray();
        HashSet<bool> heard = [];
        // Runs until both kinds have been heard, the set holding true and false. Ten weeks without
        // one of them, or a week without any word, fails the test.
        for (; heard.Count < 2; weeks++)
        {
            Assert.True(weeks < 10 && game.RunUntil(static () => DataStorage.dataChatFriends.Count > 0, 5 * 60 * 60));
            var isGreeting = greetings.Contains(DataStorage.dataChatFriends.Values.First()[0].t);
            heard.Add(isGreeting);
            Assert.False(isGreeting ? LocalWorld.MayGreet() : LocalWorld.MayChallenge()); // not again today
            // The wait above looks for any chat at all, so the old ones have to go before the next
            // week begins.
            DataStorage.dataChatFriends.Clear();
        }
    }

    [Fact]
    public void Whoever_takes_up_a_challenge_waits_in_his_room()
    {
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        WKEncryptedData.SetInt("FirstEnergyPVP", 1);
        PVPRandomModeController.Init(true, 3_600_000);
        PilotManager.SetPilotUsing(2);
        game.Load(UIMultiplayer.Scene);
        game.Run(1);
        // Noted before the invitations, as a match that comes about by challenge must leave this
        // energy untouched.
        var energy = ItemManager.GetPVPEnergy();
        Person rival = null;
        // Asks up to twelve people until one accepts. A dialog after his reply means no and is
        // closed before the next is asked; if all refuse, the wait for two players below fails.
        foreach (var friend in People.All.Where(static person => person.IsHere(LocalWorld.Now)).Take(12))
        {
            SocketManager.InvitePvP(friend.Id);
            Assert.True(game.RunUntil(static () => SocketManager.isCanPlay, 11)); // whatever he says
            game.Settle();
            if (DialogConfirm.hasInstance) // he is busy
            {
                game.PressBack();
                continue;
            }
            rival = friend;
            break;
        }
        Assert.True(game.RunUntil(static () => PvPGameFlowHandler.hasInstance && PvPGameFlowHandler.Instance.PVPController.Everybody.Count() == 2, 40));
        Assert.Contains(PvPGameFlowHandler.Instance.PVPController.Everybody, player => player.name == rival.Name);
        // The opponent is invited by name, so the room shows no code to pass on.
        Assert.False(RoomManager.Instance.roomCodeUIGroup.ActiveSelf);
        // The pattern also waits for the scene change, since it matches only once the manager is
        // the one for PvP and its game has started.
        Assert.True(game.RunUntil(static () => GameManager.Instance is PvPGameManager { isGameStarted: true }, 60));
        Assert.Equal((PVPType.PVP1vs1Random, energy, true), (PvPGameFlowHandler.Instance.Config.pvpType, ItemManager.GetPVPEnergy(), ItemManager.isActivePilot));
    }

    [Fact]
    public void Who_waited_in_vain_does_not_come_in_place_of_the_next_one()
    {
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        game.Load(UIMultiplayer.Scene);
        game.Run(1);
        // The player leaves before person 9 has come. An appointment still kept for him would put
        // him on the second place, index 1, where person 12 is expected.
        SocketManager.AcceptPvPReq(People.All[9].Id);
        Assert.True(game.RunUntil(static () => RoomManager.Instance != null, 5));
        RoomManager.Instance.Leave();
        game.Run(3);
        SocketManager.AcceptPvPReq(People.All[12].Id);
        Assert.True(game.RunUntil(static () => PvPGameFlowHandler.Instance.PVPController.Everybody.Count() == 2, 20));
        Assert.Equal(People.All[12].Name, PvPGameFlowHandler.Instance.PVPController.mCachedPlayerDatas[1].name);
    }

    [Fact]
    public void The_lobby_of_the_clans_duels_shows_the_first_stake_of_a_new_day()
    {
        // The old elapsed function is kept and called inside the new one, so time goes on running
        // and the day is added on top.
        var (now, elapsed, day) = (MachineClock.UtcNow(), MachineClock.Elapsed, TimeSpan.Zero);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now + day, () => elapsed() + day.TotalSeconds);
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        _ = Calendar.Instance;
        game.Load("Upgrade");
        game.Run(2);
        // After three duels the lobby asks 10,000; with the new day the count starts afresh and
        // the stake is 4 again, without reopening the lobby.
        GAMESTATE.turnPlayClanPvP = 3;
        ClanPvPChat.Load();
        Assert.True(game.RunUntil(static () => Shows("10,000"), 5));
        day = TimeSpan.FromDays(1);
        Assert.True(game.RunUntil(static () => Shows("4"), 5));

        // The text has to match exactly, so "4" is not found within a longer number.
        static bool Shows(string stake) => ClanPvPChat.hasInstance && ClanPvPChat.Instance.Host.AllInChildren<PriceTag>().Exists(tag => tag.amount.Text == stake);
    }

    [Fact]
    public void The_clan_s_page_begins_the_new_season_with_the_others()
    {
        var (now, elapsed, day) = (MachineClock.UtcNow(), MachineClock.Elapsed, TimeSpan.Zero);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now + day, () => elapsed() + day.TotalSeconds);
        _ = Calendar.Instance;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        game.Load("Home");
        game.Run(2);
        PavoRequestBehaviour.InitClan();
        Assert.True(game.RunUntil(static () => UIClanInfor.hasInstance && UIClanInfor.Instance.IsShowed, 5));
        // The page stays open while 40 days pass, so it has to renew itself. Its text is compared
        // with what the server says now, and -1 would remain if no reply came.
        day = TimeSpan.FromDays(40);
        game.Run(3);
        var points = -1;
        PavoRequestBehaviour.ReadFullClanInfor(GAMESTATE.user_id, "", reply => points = reply.clan.point, static _ => { });
        game.Step(5);
        Assert.Equal(Grouped(points), UIClanInfor.Instance.txtPoint.Text);
    }

    /// <summary>
    /// Either the player challenges somebody in his first duel, for 4 crystals, or he is asked
    /// after three duels, for 10,000 gold.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 4), InlineData(true, 3, 10_000)]
    public void A_duel_in_the_clan_begins_with_a_word_and_is_about_its_stake(bool isAsked, int duelsToday, int stake)
    {
        const int Fee = 1000;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        GoldInapp.UpdateCrystal(20, CollectCrystal.PvP, "", true, "", TransactionSource.PvP);
        GoldInapp.UpdateGold(50_000, CollectGold.PvP, PVPType.PvP1vs1);
        // A function and not an amount, so that each call reads the purse as it is then.
        Func<int> owned = isAsked ? GoldInapp.ReadGold : GoldInapp.ReadCrystal;
        var before = owned();
        // From here on a ship skin, an armed shield and points of an earlier match are laid out.
        // Once the battle has started the skin has to be worn, the shield no longer armed and the
        // old points gone.
        GAMESTATE.turnPlayClanPvP = duelsToday;
        ItemManager.SetSkinUsePvP(1, 4);
        PvPBooster.Shield.Arm();
        RoomManager.winPointEnd = 18; // of an earlier match
        game.Load("Home");
        game.Run(2);
        ClanPvPChat.Load();
        Assert.True(game.RunUntil(static () => ClanPvPChat.hasInstance && ClanPvPChat.Instance.IsShowed, 5));
        if (isAsked)
        {
            // In this case the player does nothing; the challenge has to come from a clan member
            // by itself.
            Assert.True(game.RunUntil(static () => DialogConfirm.hasInstance, 40));
            game.Settle();
            game.Press(DialogConfirm.Instance.YesButton);
        }
        // Goes round the members who are here, up to twelve clicks, the remainder wrapping the
        // index, and stops once somebody has accepted and the waiting sign shows.
        for (var i = 0; !isAsked && i < 12 && !ClanPvPChat.Instance.waiting.Host.ActiveSelf; i++)
        {
            ClanPvPChat.Instance.ClickChallenge(ClanPvPChat.here[i % ClanPvPChat.here.Count]);
            game.Run(11); // whatever he says
        }
        Assert.True(game.RunUntil(static () => GameManager.Instance is PvPGameManager { isGameStarted: true }, 60));
        // The stake is paid by the time the battle starts, while the day's count of duels has not
        // risen yet.
        Assert.Equal((PVPType.PvP1vs1Clan, stake, duelsToday), (PvPGameFlowHandler.Instance.Config.pvpType, before - owned(), GAMESTATE.turnPlayClanPvP));
        Assert.Equal(0, RoomManager.winPointEnd);
        Assert.Equal((4, true, false), (ItemManager.GetSpaceshipSkinIndex(1), ItemManager.activeInvi, PvPBooster.Shield.IsArmed));
        var battle = (PvPGameManager)GameManager.Instance;
        if (isAsked)
        {
            Assert.True(game.RunUntil(() =>
            {
                // Set anew at each check, because the rival's wave may go on rising while the lead
                // has to reach the winning distance.
                PvPGameManager.localPlayerData.wave = battle.playerInGames[1].waveValue + PvPConst.ABOVE_WAVE_TO_WIN;
                return UIGameplay.instance.dialogWin.Active;
            }, 60));
            // The winner is paid both stakes less the fee, 20,000 - 1000 = 19,000. Having put in
            // 10,000 himself, he ends 9000 above where he began.
            Assert.Equal(stake - Fee, owned() - before);
            return;
        }
        battle.AskToLeave();
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home" && ClanPvPChat.hasInstance && UIClanInfor.hasInstance, 20));
        // Leaving a running duel counts it for the day and enters exactly one loss among the
        // members who are here.
        Assert.Equal((1, 1), (GAMESTATE.turnPlayClanPvP, ClanPvPChat.here.Sum(static member => member.lost)));
    }
}
