/*
 * Asks the built-in world the questions the game would send and checks its boards, rounds, memory
 * and failures. Begin fixes the clock and makes LocalWorld the server, and is called again after a
 * restart before the next question. Ask posts a request, lets the game step and returns the reply,
 * so each test reads as a talk with the world.
 */
namespace Torvane.Tests;

public sealed class LocalWorldTests : IDisposable
{
    readonly TestGame game = new();
    DateTime today = new(2027, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    public LocalWorldTests() => Begin();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_player_stands_among_others_and_is_known_the_next_time()
    {
        Ask(new UpdateLeaderboardRequest { score = new() { k = "me", n = "Me", idCountry = "vn", a = 500_000_000 } });
        // A kill leaves no time for an orderly end, so the score must already be on disk.
        game.Restart(isKilled: true);
        Begin();

        var world = Ask(new QueryLeaderboardRequest { id = "me", global = true, size = 400 });
        var country = Ask(new QueryLeaderboardRequest { id = "me", idCountry = "vn", size = 400 });

        // The 300 people and the player make 301 rows. Ranks count from 1 and rows from 0, hence
        // the one taken off.
        Assert.Equal((301, "Me"), (world.records.Count, world.records[int.Parse(world.rank) - 1].n));
        Assert.All(country.records, row => Assert.Equal("vn", row.idCountry));
        // Whoever has more stands ahead: with four such people in the country, the rank is 5.
        Assert.Equal(country.records.Count(row => row.a > 500_000_000) + 1, int.Parse(country.rank));
        Assert.Equal((world.rank, country.rank), Place("me"));

        (string, string) Place(string id) => Ask(new GetUserScoreRequest { id = id }) is var reply ? (reply.rankGlobal, reply.rankCountry) : default;
    }

    [Fact]
    public void A_beginner_is_after_the_ranked_and_not_the_last_of_them()
    {
        Ask(new UpdateLeaderboardRequest { score = new() { k = "me", n = "Me", idCountry = "vn", a = 1 } });
        var place = Ask(new GetUserScoreRequest { id = "me" });
        // Somebody below the ranked gets the number of the ranked with a plus, not a place of his
        // own; this rank is therefore no number and int.Parse would fail on it.
        Assert.Equal(("300+", $"{People.All.Count(static person => person.Country == "vn")}+"), (place.rankGlobal, place.rankCountry));
        Assert.Equal("300+", Ask(new QueryLeaderboardRequest { id = "me", global = true, size = 400 }).rank);
    }

    /// <summary>The last level is not the top of the board: there the stars of its harder difficulties count.</summary>
    [Theory, InlineData(SyncDataUtil.MAX_LEVEL, 10, 60), InlineData(3 * SyncDataUtil.MAX_LEVEL, 1, 1)]
    public void Who_has_won_the_campaign_still_has_somebody_to_overtake(int stars, int first, int last)
    {
        // With as many stars as there are levels he lands between 10th and 60th, and with three
        // times as many he is first.
        Ask(new UpdateLeaderboardRequest { score = new() { k = "me", n = "Me", idCountry = "vn", a = UserScore.WeightOf(SyncDataUtil.MAX_LEVEL, stars, 0) } });
        Assert.InRange(int.Parse(Ask(new QueryLeaderboardRequest { id = "me", global = true, size = 400 }).rank), first, last);
    }

    [Fact]
    public void People_play_on_while_time_passes()
    {
        var before = People.All.ToDictionary(person => person.Id, person => person.Record(today).a);
        var later = today.AddDays(30);

        // Nobody may lose points in thirty days, and more than a hundred must gain some; the
        // second check is needed because a world standing still would pass the first.
        Assert.All(People.All, person => Assert.True(person.Record(later).a >= before[person.Id]));
        Assert.True(People.All.Count(person => person.Record(later).a > before[person.Id]) > 100);
        Assert.Equal((300, 300), (People.All.Select(person => person.Id).Distinct().Count(), People.All.Select(person => person.Name).Distinct().Count()));
    }

    [Fact]
    public void A_round_fills_with_points()
    {
        var round = Round.At(today, days: 7);
        long Sum(double progress) => People.All.Sum(person => (long)person.Points("league " + round.Number, progress, 1000));

        Assert.True(round.Contains(today));
        // The end belongs to the next round, so no moment lies in two rounds or in none.
        Assert.Equal(round.Number + 1, Round.At(round.End, 7).Number);
        // Sorting the later sums must change nothing: 10, 30, 20 would become 10, 20, 30 and fail.
        // At progress 0 the sum has to be exactly 0.
        Assert.Equal([0, .. new[] { 0.2, 0.5, 1 }.Select(Sum).Order()], new[] { 0, 0.2, 0.5, 1 }.Select(Sum));
    }

    [Fact]
    public void What_the_world_does_not_know_fails_at_once()
    {
        // The error has to be announced before the request that logs it.
        game.Expect("no answer to GET_LIVEOPS");
        Assert.Equal(Reply.NO_ANSWER, Ask(new GetLiveOpsRequest()).status);
        var elsewhere = Web.Get("https://www.example.com/game");
        game.Step(2);
        Assert.False(elsewhere.Reply.Ok);
        // The time is known although the address outside gave no answer, and it agrees with the
        // world's clock.
        Assert.True(TimeFromToGoogle.hasTimeGoogle);
        Assert.Equal(today, TimeFromToGoogle.UtcNow, TimeSpan.FromSeconds(5));
    }

    [Fact]
    public void The_home_screen_greets_the_service_and_learns_its_word()
    {
        new SceneObject("Requests") { new PavoRequestBehaviour() }.Place();
        game.Run(0.5);
        var word = SyncUtils.GetPassword();

        Assert.NotEmpty(word);
        // After the restart a ping alone must bring back the same word, so it has outlived the
        // session.
        game.Restart();
        Begin();
        Ask(new PingRequest());
        Assert.Equal(word, SyncUtils.GetPassword());
    }

    /// <summary>The player's things and what the world knows of them lie in one file: an older one brings both back.</summary>
    [Fact]
    public void What_the_disk_refuses_has_never_been_for_the_world_and_the_player_alike()
    {
        var credit = Ask(new StoreRequest()).credit;
        DecodeData.Set(GAMESTATE.GOLD, 1);
        // Gold 1 has to reach the disk before writing is blocked below, since it is the state
        // expected to return.
        game.Step();
        game.CatchUp();
        // A folder with the name of the file about to be written makes each write fail.
        Directory.CreateDirectory(Files.Full(StoreFile.Name + ".new"));
        game.Expect("EncAndWriteToDisk").Expect("EncAndWriteToDisk");
        Assert.Equal(Reply.OK, Ask(new BuyRequest { order = new() { id = "1", product = "crystal1" } }).status);
        DecodeData.Set(GAMESTATE.GOLD, 2);
        game.Restart(isKilled: true);

        Directory.Delete(Files.Full(StoreFile.Name + ".new"));
        Begin();
        var store = Ask(new StoreRequest());
        // The purchase was answered with OK, yet after the kill credit, payments and gold all
        // stand as in the last good file. Had one side been kept without the other, the player
        // would have goods unpaid or have paid for nothing.
        Assert.Equal((credit, 0, 1), (store.credit, store.paid.Count, DecodeData.Get(GAMESTATE.GOLD)));
    }

    [Fact]
    public void A_memory_with_gaps_and_entries_that_are_there_twice_is_read_all_the_same()
    {
        // Of two entries with the same name the later one counts, giving 700, and a list that is
        // null is read as an empty one.
        Files.Write("world.json", """{ "Purse": { "credit": 1 }, "Purse": { "credit": 700, "day": "2027-03-01T00:00:00", "paid": null } }""");
        var store = Ask(new StoreRequest());
        Assert.Equal((700, 0), (store.credit, store.paid.Count));
    }

    void Begin()
    {
        MachineClock.UtcNow = () => today;
        Web.Server = LocalWorld.Answer;
    }

    /// <summary>
    /// Null if no reply comes within two steps, so a caller that reads a field of it then fails at
    /// once.
    /// </summary>
    Res Ask<Res>(IRequest<Res> request) where Res : Reply, new()
    {
        Res heard = null;
        RequestBehaviour.PostRequest(request, reply => heard = reply);
        game.Step(2);
        return heard;
    }
}
