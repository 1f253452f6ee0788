/*
 * Tests the client's side of the social line with a server played by hand. The constructor keeps
 * the opened socket in line, logs in and sends the first answers, so each test starts with the
 * lists of Ann and Ben loaded. Tell then plays news from the server, and Cut ends the connection.
 * Tell and Cut need line, which is set only once the client has connected.
 */
namespace Torvane;

public sealed class FriendTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> sent = [];
    WebSocket line;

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

    void Tell(SocialText text)
    {
        line.Answer(Wire.ToText(text));
        // The steps let the game take in the answer before a test looks at the result.
        game.Step(2);
    }

    void Cut()
    {
        // New lines are refused before the old one is closed, so that the client cannot connect
        // again at once and hide the cut.
        WebSocket.Server = static _ => null;
        line.Close();
        game.Step(2);
    }

    [Fact]
    public void Whoever_waits_hears_when_the_line_is_cut_and_the_next_challenge_comes()
    {
        var failed = 0;
        SocketManager.Search("x", static () => Assert.Fail(), () => failed++);
        SocketManager.InvitePvP("a");
        Cut();
        game.Settle();
        // The search fails exactly once, the challenge is given up so that another can be made,
        // and a line said now is refused. The refused line is not kept either, as the next check
        // shows.
        Assert.Equal((1, true, false, false), (failed, SocketManager.isCanPlay, GAMESTATE.isWaitting, SocketManager.Say("a", "Hi")));
        Assert.Empty(DataStorage.LinesWith("a"));

        WebSocket.Server = opened =>
        {
            line = opened;
            return sent.Add;
        };
        // Nobody calls Login again: the client must find the way back by itself within these
        // twelve seconds.
        game.Run(12);
        Assert.True(SocketManager.IsOpen);
    }

    /// <summary>Not even other news keep the player waiting.</summary>
    [Fact]
    public void Who_does_not_answer_is_busy_after_ten_seconds()
    {
        SocketManager.InvitePvP("a");
        for (var second = 0; second < 9; second++)
        {
            // Cem comes and goes in turn, so news arrives each second without any answer from Ann.
            // After nine rounds the wait is still on, and two seconds later it must be over.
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
        Tell(new UserStatus { ol = false, k = "b" });
        Assert.Equal(["a"], DataStorage.newIDMessFr);
        Assert.Equal(["z"], DataStorage.newIDMessOther);
        Assert.Equal(["Ann"], DataStorage.listUserOnline.Select(static user => user.n));
        Assert.True(SocketManager.Say("a", "You too?"));
        Assert.Equal(["Hi", "You too?"], DataStorage.LinesWith("a").Select(static line => line.t));
    }

    /// <summary>A quarter of the people is here at any time, nobody for ever, and whoever came goes again.</summary>
    [Fact]
    public void People_come_and_go_by_the_hour()
    {
        // Sixty days are sampled hour by hour, and a thirteenth hour in a row for one person
        // fails.
        const int Hours = 60 * 24, Longest = 12;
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
        // The share is taken over all people and hours together and may be a tenth off a quarter.
        Assert.InRange(there / (double)(Hours * People.All.Count), 0.225, 0.275);
    }
}
