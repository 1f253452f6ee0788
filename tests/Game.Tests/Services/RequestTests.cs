/*
 * Checks how records are turned into bytes and back, and what a caller hears when the server
 * answers badly, late, twice or not at all. Serve puts a test's own answer behind Web.Server, Ask
 * posts a leaderboard request whose replies collect in heard, and game.Step lets the outcome
 * arrive. A failed request is heard as a reply with NO_ANSWER, so the tests compare the number and
 * status of the replies. Nothing is heard before the game steps on.
 */
using System.Text;

namespace Torvane.Tests;

/// <summary>Whatever a server does: whoever asked hears once, and nothing breaks.</summary>
public sealed class RequestTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<QueryLeaderboardResponse> heard = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Records_travel_by_name_and_enumerations_as_numbers()
    {
        var sent = Wire.Write(new PvPBalanceTrafficRequest { id = "me", limitedUser = true, platform = DeviceType.GOOGLEPLAY });
        var read = (PvPBalanceTrafficRequest)Wire.Read(typeof(PvPBalanceTrafficRequest), sent, out _);

        Assert.Equal(("me", true, DeviceType.GOOGLEPLAY, ZelRequestType.PVP_BALANCE_TRAFFIC), (read.id, read.limitedUser, read.platform, read.type));
        var type = Encoding.UTF8.GetBytes("type");
        // A small number takes a single byte right behind its key. Finding 23 there shows that the
        // enumeration went out as its number, since a name would start with a length byte instead.
        Assert.Equal(23, sent[sent.AsSpan().IndexOf(type) + type.Length]);
    }

    [Fact]
    public void Every_record_can_travel()
    {
        // Reflection picks up new message types by itself. A concrete one needs a parameterless
        // constructor, or CreateInstance throws here.
        foreach (var type in typeof(Wire).Assembly.GetTypes().Where(type => type is { IsAbstract: false, IsGenericType: false } && IsMessage(type)))
        {
            // Log records travel as JSON and the others in the binary form, so each type must go
            // through the pair of methods that the game uses for it.
            var isJson = type.IsAssignableTo(typeof(BaseLogRequest)) || type.IsAssignableTo(typeof(BaseLogResponse));
            var record = Activator.CreateInstance(type);
            var fault = "";
            Assert.True((isJson ? Wire.ReadJson(type, Wire.WriteJson(record), out fault) : Wire.Read(type, Wire.Write(record), out fault)) != null,
                $"{type.Name}: {fault}");
        }

        static bool IsMessage(Type type) =>
            type.IsAssignableTo(typeof(Reply)) || type.GetInterfaces().Any(face => face.IsGenericType && face.GetGenericTypeDefinition() == typeof(IRequest<>));
    }

    [Fact]
    public void A_record_keeps_what_it_began_with_where_the_wire_says_nothing()
    {
        // The bytes carry a name and a key that UserScore does not know. The unknown key is
        // skipped, and m keeps its initial text, from which GetExtra reads -1. Text that cannot be
        // parsed gives 0 instead.
        var read = (UserScore)Wire.Read(typeof(UserScore), Wire.Write(new { n = "Ann", notOurs = 5 }), out _);

        Assert.Equal(("Ann", -1), (read.n, read.GetExtra().cbW));
        read.m = "no JSON at all";
        Assert.Equal(0, read.GetExtra().cbW);
    }

    /// <summary>
    /// Each row pairs a label, shown when the test fails, with the body of a reply. The endless
    /// list announces 4,294,967,295 elements and supplies none, so a reader that reserved space by
    /// that count would fail, and the 5000 nested lists do the same to one that recurses without a
    /// limit.
    /// </summary>
    public static TheoryData<string, byte[]> Hostile => new()
    {
        { "nothing", [] },
        { "noise", [0xC1, 0xFF, 0x00, 0x13] },
        { "a text", Wire.Write("hello") },
        { "nil", [0xC0] },
        { "a list", Wire.Write(new[] { 1, 2, 3 }) },
        { "an empty map", [0x80] },
        { "no status", Wire.Write(new { rank = "1" }) },
        { "a text for a status", Wire.Write(new { status = "0" }) },
        { "a huge status", Wire.Write(new { status = ulong.MaxValue }) },
        { "a number for a list", Wire.Write(new { status = 0, records = 7 }) },
        { "a huge number in a row", Wire.Write(new { status = 0, records = new[] { new { a = long.MaxValue } } }) },
        { "a list that claims to be endless", [0x82, .. Wire.Write("status"), 0, .. Wire.Write("records"), 0xDD, 0xFF, 0xFF, 0xFF, 0xFF] },
        { "lists in lists", [0x81, .. Wire.Write("x"), .. Enumerable.Repeat((byte)0x91, 5000)] },
        { "a web page", Encoding.UTF8.GetBytes("<html>Please log in</html>") },
    };

    [Theory]
    [MemberData(nameof(Hostile))]
    public void An_answer_that_is_none_counts_as_none(string what, byte[] bytes)
    {
        Serve(_ => new(200, bytes));

        Ask();
        game.Step(2);

        // The list pattern demands exactly one reply, so silence fails as well as a second call.
        Assert.True(heard is [{ status: Reply.NO_ANSWER }], what);
    }

    [Fact]
    public void A_greeting_that_makes_no_sense_changes_nothing()
    {
        // Both values are out of reason: a time that no DateTime can hold and a password of a
        // million characters. Neither the password nor the clock may take them over.
        Serve(_ => new(200, Wire.Write(new PingResponse { status = 0, ts = long.MaxValue, s = new('x', 1_000_000) })));
        SyncUtils.SetPassword("word");

        new SceneObject("Requests") { new PavoRequestBehaviour() }.Place();
        game.Run(1);

        Assert.Equal("word", SyncUtils.GetPassword());
        Assert.Equal(MachineClock.UtcNow(), TimeFromToGoogle.UtcNow, TimeSpan.FromSeconds(1));
    }

    [Fact]
    public void The_next_address_is_asked_while_tries_remain()
    {
        var asked = 0;
        // The first Ask uses up its two tries on answers 1 and 2 and hears NO_ANSWER. The second
        // gets answer 3 at its first try, so the server has been asked three times, not four.
        Serve(_ => ++asked < 3 ? WebReply.Failed("away") : new(200, Wire.Write(new QueryLeaderboardResponse { status = 0, rank = "7" })));

        Ask(tries: 2);
        game.Step(3);
        Assert.True(heard is [{ status: Reply.NO_ANSWER }]);
        Ask(tries: 2);
        game.Step(3);

        Assert.Equal((3, "7"), (asked, heard[1].rank));
    }

    [Fact]
    public void A_late_answer_and_a_second_one_are_not_heard()
    {
        WebRequest held = null;
        Serve(request =>
        {
            // Returning null leaves the request open, and keeping it lets the test answer later.
            // The repeated Ask is refused at once with NO_ANSWER while the first one waits; of the
            // two answers given afterwards, one is heard.
            held = request;
            return null;
        });

        Ask();
        Ask(); // the same again while the answer is on its way
        game.Step(2);
        Assert.True(heard is [{ status: Reply.NO_ANSWER }]);

        var answer = new WebReply(200, Wire.Write(new QueryLeaderboardResponse { status = 0 }));
        held.Answer(answer);
        held.Answer(answer);
        game.Step(2);
        Assert.Equal([Reply.NO_ANSWER, Reply.OK], heard.Select(reply => reply.status));
    }

    [Fact]
    public void Silence_ends_with_the_time_out()
    {
        Serve(_ => null);

        Ask(timeout: 1);
        // The time-out runs on real time, so the test must really sleep past its one second;
        // stepping the game alone would not end the request.
        Thread.Sleep(1100);
        game.Step(2);

        Assert.True(heard is [{ status: Reply.NO_ANSWER }]);
    }

    /// <summary>The game asks other places, too.</summary>
    static void Serve(Func<WebRequest, WebReply> answer) =>
        Web.Server = request => request.Url.EndsWith("/game") ? answer(request) : WebReply.Failed("away");

    void Ask(int timeout = 5, int tries = 1) => RequestBehaviour.PostRequest(new QueryLeaderboardRequest { id = "me" }, heard.Add, timeout, tries);
}
