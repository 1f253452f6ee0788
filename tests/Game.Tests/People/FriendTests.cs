/*
 * Plays the server of the social socket against a simulated game and checks chat, follows, duel
 * invitations and the people of the local world. The constructor puts a handler into
 * WebSocket.Server that keeps the opened socket in line and collects in sent what the game writes
 * to it; Tell then sends an answer down line and steps the game. Each test so begins logged in as
 * "me" at level 20, with Ann ("a") in one follow list and Ben ("b") in the other. Cut takes the
 * connection away, and a test that wants it back must install a handler again and answer the login
 * once more. Web requests go to LocalWorld, which also decides who is here and how far each person
 * has come.
 */
namespace Torvane;

public sealed class FriendTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> sent = [];
    /// <summary>
    /// The handler replaces this at each opening, so Tell reaches the newest socket. It is null
    /// until the first one opens.
    /// </summary>
    WebSocket line;

    /// <summary>
    /// The order matters: both servers have to be in place before Login, and the steps after it let
    /// the socket open, since Tell needs line. The plain answer completes the login and the lists
    /// come after it.
    /// </summary>
    public FriendTests()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        GAMESTATE.user_id = "me";
        Web.Server = LocalWorld.Answer;
        WebSocket.Server = opened =>
        {
            line = opened;
            return sent.Add;
        };
        SocketManager.Login();
        game.Step(3);
        Tell(new SocketResBase());
        Tell(new ReadListFollowRes { us = [new("a", "Ann", 3)], rUs = [new("b", "Ben", 4)] });
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Goes through Wire like a real answer, so the reading of the text is tested too. The steps
    /// give the game frames in which to handle it.
    /// </summary>
    void Tell(SocialText text)
    {
        line.Answer(Wire.ToText(text));
        game.Step(2);
    }

    /// <summary>
    /// The handler is replaced before the socket closes, otherwise a new attempt could succeed at
    /// once. It leaves line alone, which goes on holding the closed socket.
    /// </summary>
    void Cut()
    {
        WebSocket.Server = static _ => null;
        line.Close();
        game.Step(2);
    }

    [Fact]
    public void Whoever_waits_hears_when_the_line_is_cut_and_the_next_challenge_comes()
    {
        var failed = 0;
        // Both a search and an invitation are pending when the connection goes. The search must
        // fail exactly once and never succeed.
        SocketManager.Search("x", static () => Assert.Fail(), () => failed++);
        SocketManager.InvitePvP("a");
        Cut();
        game.Settle();
        // The invitation no longer blocks the player, and Say returns false; the next line shows
        // that the refused message is not stored either.
        Assert.Equal((1, true, false, false), (failed, SocketManager.isCanPlay, GAMESTATE.isWaitting, SocketManager.Say("a", "Hi")));
        Assert.Empty(DataStorage.LinesWith("a"));
        // Without a connection an invitation must not start waiting at all, but tell the player by
        // a toast.
        SocketManager.InvitePvP("a");
        Assert.Equal((false, LocalizationManager.GetLocalizedValue("msg_check_internet")), (GAMESTATE.isWaitting, ToastManager.Instance.textToast.Text));

        WebSocket.Server = opened =>
        {
            line = opened;
            return sent.Add;
        };
        // Nobody presses anything here: within these twelve seconds the game has to connect again
        // by itself.
        game.Run(12);
        Assert.True(SocketManager.IsOpen);
        var challenger = "";
        // Only the third callback, which gets the challenger's name, matters here. It is
        // registered before the new login is answered.
        SocketManager.Listen(GameContext.Instance, static (_, _, _) => { }, static (_, _, _) => { }, (_, name, _) => challenger = name);
        Tell(new SocketResBase());
        Tell(new ReadListFollowRes { us = [new("a", "Ann", 3)], rUs = [] });
        Tell(new InvitePvPRes { r = "", oK = "a", oN = "Ann", oA = 3 });
        Assert.Equal("Ann", challenger);
    }

    [Fact]
    public void Each_switch_is_the_next_time_as_it_was_left()
    {
        for (var one = 0; one < Switches().Count; one++)
        {
            // Flips the one switch and keeps the others: with on, off, on and one = 1 it gives on,
            // on, on. ToArray is needed, as a lazy query would read the boxes only after the
            // press.
            var wanted = Switches().Select((box, place) => box.IsOn != (place == one)).ToArray();
            game.Press(Switches()[one]);
            // The popup has to go, so that the switches compared below belong to a new one and
            // show what was stored.
            PopupChatSocket.Instance.Hide();
            game.Settle();
            Assert.Equal(wanted, Switches().Select(static box => box.IsOn));
        }

        // Opens the popup on its third tab only if there is none, so the calls before a press see
        // the same boxes, and the first call after Hide builds new ones.
        List<CheckBox> Switches()
        {
            if (!PopupChatSocket.hasInstance)
            {
                PopupChatSocket.Show("");
                game.Settle();
                game.Press(PopupChatSocket.Instance.tabs.buttons[2]);
                game.Settle();
            }
            return [.. PopupChatSocket.Instance.Host.AllInChildren<CheckBox>()];
        }
    }

    [Fact]
    public void Whoever_was_found_and_followed_is_not_offered_again()
    {
        PopupChatSocket.Show("");
        game.Settle();
        var ui = PopupChatSocket.Instance;
        game.Press(ui.tabs.buttons[2]);
        Tell(new SearchOtherRes { us = [] }); // those to begin with
        ui.inputNameUser.Text = "Quin";
        ui.inputNameUser.Focus();
        Input.PressKey(Key.Enter);
        game.Step();
        // Answers the search that Enter started, with one stranger who can be followed.
        Tell(new SearchOtherRes { us = [new("q", "Quin", 2)] });
        game.Settle();
        game.Press(ui.list.Host.AllInChildren<SmallButton>().Last()); // the first is for a duel
        // The follow counts once it is confirmed; then the row must lose its buttons.
        Tell(new SocketResBase());
        game.Step(2);
        Assert.True(DataStorage.Follows("q"));
        Assert.Empty(ui.list.Host.AllInChildren<SmallButton>());

        ui.ClickSearch();
        Tell(new SearchOtherRes { us = [] });
        game.Settle();
        // Cem is not among the results, so his coming online must not remove the notice that
        // nobody was found.
        Tell(new UserStatus { ol = true, k = "c", n = "Cem", a = 1 });
        Assert.True(ui.nobody.Host.ActiveSelf);
    }

    [Fact]
    public void Whoever_writes_is_not_interrupted_by_what_others_say()
    {
        PopupChatSocket.Show("a");
        game.Settle();
        var field = PopupChatSocket.Instance.input;
        field.Focus();
        Input.Type("Hel");
        game.Step();
        // Arrives between "Hel" and "lo". If the chat made its field anew for it, the first half
        // or the focus would be lost and "Hello" could not be sent whole.
        Tell(new ChatReceipt { fK = "a", fN = "Ann", t = "Hi" });
        Input.Type("lo");
        game.Step();
        Input.PressKey(Key.Enter);
        game.Step(2);
        Input.ReleaseKey(Key.Enter);
        Assert.Equal(["Hi", "Hello"], DataStorage.LinesWith("a").Select(static line => line.t));
        // After sending, the same field is still focused and empty, ready for the next line.
        Assert.Equal((PopupChatSocket.Instance.input, ""), (InputField.Focused, InputField.Focused.Text));
    }

    [Fact]
    public void An_invitation_waits_for_the_line()
    {
        Cut();
        // Asked for while there is no connection, so it has to be kept until one is ready.
        SocketManager.FollowInviter("q");
        WebSocket.Server = opened =>
        {
            line = opened;
            return sent.Add;
        };
        game.Run(12);
        // The socket is open again, but the login is unanswered, so the follow must not have gone
        // out yet. Comparing c keeps other requests, which might also be readable as this type,
        // from matching.
        Assert.DoesNotContain(sent, static text => Wire.FromText<FollowOtherReq>(text) is { c: 53 });
        Tell(new SocketResBase()); // logged in
        // Confirms the follow that was sent after the login.
        Tell(new SocketResBase());
        Assert.True(DataStorage.Follows("q"));
    }

    [Fact]
    public void The_player_can_have_it_tried_again_at_once()
    {
        Cut();
        PopupChatSocket.Show("");
        // Far shorter than the twelve seconds other tests allow for connecting by itself, so it is
        // the press below that counts.
        game.Run(1);
        WebSocket.Server = opened =>
        {
            line = opened;
            return sent.Add;
        };
        game.Press(PopupChatSocket.Instance.tryAgain);
        // The waiting sign stays until the login is answered, not just until the socket opens;
        // then it and the button both go.
        Assert.True(UIRetryConnect.hasInstance);
        Tell(new SocketResBase());
        game.Run(2);
        Assert.Equal((true, false, false), (SocketManager.IsOpen, UIRetryConnect.hasInstance, PopupChatSocket.Instance.tryAgain.Host.Active));
    }

    /// <summary>Not even other news keep the player waiting.</summary>
    [Fact]
    public void Who_does_not_answer_is_busy_after_ten_seconds()
    {
        SocketManager.InvitePvP("a");
        // Nine rounds of one second and a few frames stay below the ten seconds, so the player
        // still waits. The two seconds after the loop go past them.
        for (var second = 0; second < 9; second++)
        {
            // Cem comes and goes in turn. If such news restarted the wait, it would not be over
            // two seconds after the loop.
            Tell(new UserStatus { ol = second % 2 == 0, k = "c", n = "Cem", a = 1 });
            game.Run(1);
        }
        Assert.True(GAMESTATE.isWaitting);
        game.Run(2);
        Assert.Equal((false, true), (GAMESTATE.isWaitting, SocketManager.isCanPlay));
        Assert.Equal(LocalizationManager.GetLocalizedValue("txt_player_busy"), DialogConfirm.Instance.textContent.Text);
    }

    [Fact]
    public void Lines_of_friends_and_strangers_are_kept_apart()
    {
        Tell(new ChatReceipt { fK = "a", fN = "Ann", t = "Hi" });
        Tell(new ChatReceipt { fK = "z", fN = "Zoe", t = "Hello" });
        // Both were online after the login, so only Ann is left in the list checked below.
        Tell(new UserStatus { ol = false, k = "b" });
        // Fay is followed in the storage but was in neither list from the server. Her message must
        // still count as a friend's.
        DataStorage.SetFollowed("f", true); // not here a moment ago
        Tell(new ChatReceipt { fK = "f", fN = "Fay", t = "Morning" });
        Assert.Equal(["a", "f"], DataStorage.newIDMessFr);
        Assert.Equal(["z"], DataStorage.newIDMessOther);
        Assert.Equal(["Ann"], DataStorage.listUserOnline.Select(static user => user.n));
        Assert.True(SocketManager.Say("a", "You too?"));
        Assert.Equal(["Hi", "You too?"], DataStorage.LinesWith("a").Select(static line => line.t));
        // Takes away both the mark for unread lines and the lines themselves.
        DataStorage.Forget("z");
        Assert.Equal((0, 0), (DataStorage.newIDMessOther.Count, DataStorage.LinesWith("z").Count));
    }

    [Fact]
    public void Friends_who_are_there_are_told_of_once_it_can_be_seen()
    {
        game.Load("Achivement");
        // The dialog covers the screen for longer than the notice needs. The flag must stay unset,
        // or the notice would be used up unseen.
        DialogConfirm.Show("Over the screen");
        game.Run(4);
        Assert.False(GAMESTATE.notiUserOnline);
        game.CloseAll();
        game.Load("Achivement");
        game.Run(4);
        Assert.True(GAMESTATE.notiUserOnline);
    }

    [Fact]
    public void Who_has_written_and_gone_can_still_be_read()
    {
        var friend = People.All[7]; // he follows the player, who does not follow him
        Tell(new UserStatus { ol = true, k = friend.Id, n = friend.Name });
        Tell(new ChatReceipt { fK = friend.Id, fN = friend.Name, t = "Back at nine" });
        // He is offline again before the chat opens, yet his unread line must give him a row, and
        // just one, as Single demands.
        Tell(new UserStatus { ol = false, k = friend.Id });
        PopupChatSocket.Show("");
        game.Settle();
        var row = PopupChatSocket.Instance.list.Host.AllInChildren<PersonRow>().Single(row => row.name.Text == friend.Name);
        // Opening his lines is what marks them as read.
        row.Click();
        Assert.Empty(DataStorage.newIDMessFr);
    }

    [Fact]
    public void Who_reads_an_old_line_stays_there_while_friends_come_and_go()
    {
        // Thirty lines make the talk longer than its view, so that there is something to scroll.
        for (var i = 0; i < 30; i++)
            Tell(new ChatReceipt { fK = "a", fN = "Ann", t = $"Line {i}" });
        PopupChatSocket.Show("a");
        game.Settle();
        // Looks the view up at each call, because the chat may build a new one when something
        // changes.
        ScrollView Lines() => PopupChatSocket.Instance.said.Host.AllInChildren<ScrollView>().Single();
        var end = Lines().Offset.Y;
        Lines().Offset = new(0, 100);
        // First someone else leaves, then the partner. Neither may move the view from 100, though
        // the second has to take the word for "online" off the talk.
        Tell(new UserStatus { ol = false, k = "b" });
        Tell(new UserStatus { ol = false, k = "a" });
        Assert.Equal(100, Lines().Offset.Y, 1f);
        Assert.DoesNotContain(PopupChatSocket.Instance.talk.Host.AllInChildren<Label>(),
            static label => label.Text == LocalizationManager.GetLocalizedValue("online"));
        Tell(new ChatReceipt { fK = "a", fN = "Ann", t = "Still there?" });
        // A new line of the partner does scroll down, and further than the former end, as the talk
        // has grown by that line.
        Assert.True(Lines().Offset.Y > end);
    }

    [Fact]
    public void Who_is_asked_for_a_better_name_types_on()
    {
        TZScript.UI.DialogInputName.Show(null);
        game.Settle();
        // The first two are refused and the dialog must keep the focus. What was refused must not
        // stay in front of the next text, or the name would end as "MMira".
        foreach (var typed in new[] { "", "M", "Mira" })
        {
            Input.Type(typed);
            game.Step(2);
            Input.PressKey(Key.Enter);
            game.Step(2);
            Input.ReleaseKey(Key.Enter);
            game.Step(2);
        }
        Assert.Equal("Mira", SyncDataUtil.GetNameUser(""));
    }

    /// <summary>
    /// What is typed, then what is left of it as a name and as a message. A name is cut at 18
    /// characters and loses its angle brackets, a message is cut at 200 and keeps them. "hell" is
    /// refused as a name but only masked in a message.
    /// </summary>
    public static TheoryData<string, string, string> Typed => new()
    {
        { new string('w', 10_000), new string('w', 18), new string('w', 200) },
        { " \t ", null, null },
        { "<size=90>Big", "size=90Big", "<size=90>Big" },
        { "two\nlines", "two lines", "two lines" },
        { "hell", null, "****" },
    };

    /// <summary>Null where nothing is taken.</summary>
    [Theory, MemberData(nameof(Typed))]
    public void Whatever_is_typed_as_a_name_a_message_a_letter_or_a_search_leaves_in_order(string typed, string name, string message)
    {
        TZScript.UI.DialogInputName.Show(null);
        game.Settle();
        TZScript.UI.DialogInputName.Instance.inputName.Text = typed;
        TZScript.UI.DialogInputName.Instance.ClickOk();
        game.Settle();
        Assert.Equal(name ?? "", SyncDataUtil.GetNameUser(""));
        // A refused name leaves its dialog open, which would lie over the chat.
        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        game.Settle();

        // The first part may have ended without a name, so one is set for the rest. Clearing sent
        // then leaves only what is written from here on.
        SyncDataUtil.SetNameUser("Mira");
        sent.Clear();
        PopupChatSocket.Show("a");
        var talk = PopupChatSocket.Instance;
        talk.input.Text = typed;
        talk.ClickSend();
        talk.inputNameUser.Text = typed;
        talk.ClickSearch();
        game.Step(2);
        // Each text is read as a chat request and the first with a t counts. Where nothing was to
        // be sent none is found, which gives the expected null.
        Assert.Equal(message, sent.Select(static text => Wire.FromText<ChatReq>(text)?.t).FirstOrDefault(static text => text != null));
        // A search follows the rules for names, except that "hell" may be looked for as typed.
        Assert.Equal(typed == "hell" ? typed : name,
            sent.Select(static text => Wire.FromText<SearchOtherReq>(text)?.n).FirstOrDefault(static text => text != null));

        Tell(new SearchOtherRes { us = [] });

        PopupSentMail.Show("Ann", People.All[0].Id);
        game.Settle();
        var letter = PopupSentMail.Instance;
        letter.ipfTittle.Text = letter.ipfContent.Text = typed;
        letter.ClickSend();
        // The popup closes only when the letter was taken, so for blank text the two seconds have
        // to pass with it still open.
        Assert.Equal(message != null, game.RunUntil(static () => !PopupSentMail.hasInstance, 2));
    }

    [Fact]
    public void A_link_into_the_game_brings_its_present_once_and_whoever_invites()
    {
        var inviter = People.All[5];
        SyncDataUtil.SetNameUser("Mira");
        var link = AppsFlyerObjectScript.LinkTo(AppsFlyerObjectScript.InvitationOf(inviter.Id, inviter.Name));
        // The gold is the total after each start: a plain address brings nothing, the invitation
        // 1000 once, an unknown value nothing, and the last one 3000 more, which makes 4000.
        foreach (var (address, gold) in new[]
        {
            ("https://example.com", 0), (link, 1000), (link, 1000), ("kestruneshooter://open?deep_link_value=nothing", 1000),
            ("kestruneshooter://open?deep_link_value=lantern", 4000),
        })
        {
            LaunchOptions.Current = new() { Link = address };
            ItemManager.countGoHome = 0;
            game.Load("Home");
            Assert.True(game.RunUntil(() => DecodeData.Get(GAMESTATE.GOLD) >= gold, 15));
            Assert.Equal(gold, DecodeData.Get(GAMESTATE.GOLD));
        }
        // This is static and would otherwise hand the last link to whatever starts next.
        LaunchOptions.Current = new();
        Assert.Contains(sent, text => text.Contains(inviter.Id));
    }

    [Fact]
    public void The_campaign_map_shows_where_a_friend_stands()
    {
        var person = People.All.First(static person => person.Level(LocalWorld.Now) < 60);
        // He is the only one followed, so exactly one level may show a friend.
        LocalWorld.Follow(person.Id, isOn: true);
        game.Load("ChoseLevel");
        Assert.True(game.RunUntil(static () => UIChooseLevel.instance.listLevel.Exists(static level => level.friend.Count > 0), 2));
        var there = UIChooseLevel.instance.listLevel.Single(static level => level.friend.Count > 0);
        // How far a person has come depends on the time, so the expected level is taken from the
        // world's own clock.
        Assert.Equal((person.Level(LocalWorld.Now), person.Id), (there.level, there.friend[0].k));
        there.avataFriend.Get<Button>().Click();
        Assert.True(game.RunUntil(static () => UIFriendLeaderboard.hasInstance, 2));
    }

    [Fact]
    public void Who_flies_with_another_player_can_be_looked_at()
    {
        var person = People.All.MaxBy(static person => person.Talent);
        game.Load("ChoseLevel");
        game.Run(1);
        ItemManager.ShowUserProfile(person.Id);
        Assert.True(game.RunUntil(static () => UIFriendLeaderboard.hasInstance, 5));
        game.Run(1);
        var (profile, record) = (UIFriendLeaderboard.Instance, person.Record(LocalWorld.Now));
        // The pilot's button is recognised by the picture inside it; Single fails if there is none
        // or a second one.
        game.Press(profile.Host.AllInChildren<Button>().Single(static button => button.Host.AllInChildren<PilotPicture>().Any()));
        game.Settle();
        Assert.Contains($"{record.pl}/{PilotManager.MostLevel}", UIPilotInfo.Instance.txtLevel.Text);
        Assert.Equal(SOPilot.NameOf(record.pu), UIPilotInfo.Instance.txtName.Text);
    }

    [Fact]
    public void Two_who_want_to_talk_after_their_duel_do()
    {
        var rival = People.All[3];
        // The state a duel leaves behind: the wish to talk and the stored id of the rival. Loading
        // the screen must clear the flag, so that the chat opens once.
        ItemManager.fromChat = true;
        WKEncryptedData.SetString("OptId", rival.Id);
        game.Load("EndLessChose");
        Assert.True(game.RunUntil(static () => !ItemManager.fromChat, 2));
        Assert.Equal(rival.Id, PopupChatSocket.Instance.currentUser);
        Assert.Contains(PopupChatSocket.Instance.talk.Host.AllInChildren<Label>(), label => label.Text == rival.Name);
    }

    /// <summary>A quarter of the people is here at any time, nobody for ever, and whoever came goes again.</summary>
    [Fact]
    public void People_come_and_go_by_the_hour()
    {
        const int Hours = 60 * 24, Longest = 12;
        // Starts at half past, so each hourly sample lies in the middle of an hour and not on its
        // edge.
        var begin = new DateTime(2027, 3, 1, 0, 30, 0, DateTimeKind.Utc);
        var there = 0;
        foreach (var person in People.All)
            for (int hour = 0, stay = 0; hour < Hours; hour++)
            {
                var isHere = person.IsHere(begin.AddHours(hour));
                there += isHere ? 1 : 0;
                stay = isHere ? stay + 1 : 0;
                Assert.True(stay <= Longest);
            }
        // A quarter, give or take a tenth of it: for 100 people that would be 32,400 to 39,600 of
        // 144,000 samples.
        Assert.InRange(there / (double)(Hours * People.All.Count), 0.225, 0.275);
    }
}
