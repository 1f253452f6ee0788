/*
 * Covers the clan event called the tide: whose scores count, when they expire, and on which days a
 * clan can be asked for letters. The constructor ties the game's clocks to one field, so a test
 * travels in time by assigning it. Scores and requests go to LocalWorld, and the results are read
 * back as the game's own screens receive them.
 */
using Torvane.Clan;

namespace Torvane;

public sealed class ClanTideTests : IDisposable
{
    readonly TestGame game = new();
    DateTime now = new(2027, 1, 14, 12, 0, 0, DateTimeKind.Utc); // within a tide

    public ClanTideTests()
    {
        // The lambdas read the field anew at each call, while the copy keeps the start from which
        // elapsed time is counted.
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Null would mean that the player is missing from the list, which differs from standing there
    /// with 0.
    /// </summary>
    int? Mine()
    {
        UIClanBigEvent.Load();
        game.Run(2);
        Assert.True(GAMESTATE.clanEventUserInfo.Count > 1);
        return GAMESTATE.clanEventUserInfo.Find(static user => user.userId == GAMESTATE.user_id)?.score;
    }

    /// <summary>
    /// Three equal scores of 100 add up to 300 and the 0 changes nothing. One level below FromLevel
    /// the player is listed, but with 0.
    /// </summary>
    [Theory, InlineData(UIClanInfor.FromLevel, 300), InlineData(UIClanInfor.FromLevel - 1, 0)]
    public void What_a_member_does_in_the_tide_counts_for_his_clan_until_the_next_one(int level, int counted)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        GAMESTATE.version = EventCalendar.Tide(now).Number;
        foreach (var score in new[] { 100, 100, 100, 0 }) // also what is the same at the same time
            ScoreClanBigEvent.Request(score);
        game.Run(1);
        Assert.Equal(counted, Mine());
        now = now.AddMonths(1);
        Assert.Equal(0, Mine());
    }

    /// <summary>
    /// Both edges are tried: the 12th and the 31st are inside, the 11th and day 32, which is 1
    /// February, outside.
    /// </summary>
    [Theory, InlineData(11, false), InlineData(12, true), InlineData(31, true), InlineData(32, false)]
    public void The_clan_can_be_asked_for_letters_whenever_they_are_offered(int day, bool isOffered)
    {
        now = new DateTime(2027, 1, 1, 12, 0, 0, DateTimeKind.Utc).AddDays(day - 1);
        DecodeData.Set(GAMESTATE.LEVEL, 45);
        game.Load("Home");
        // The event's state arrives some time after the scene has loaded, so the request has to
        // wait for it.
        Assert.True(game.RunUntil(static () => TimeEvent.status > 0, 5));
        ClanAidResponse reply = null;
        RequestBehaviour.PostRequest(new AskClanAidRequest { userId = "me", aidType = ClanAidType.LETTER_1 }, answer => reply = answer);
        game.Step(3);
        Assert.Equal((isOffered, isOffered), (ClanAids.IsOpen(ClanAidType.LETTER_1), reply.mine != null));
    }
}
