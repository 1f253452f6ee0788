namespace Torvane;

public sealed class ClanTideTests : IDisposable
{
    readonly TestGame game = new();
    DateTime now = new(2027, 1, 14, 12, 0, 0, DateTimeKind.Utc); // within a tide

    public ClanTideTests()
    {
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
    }

    public void Dispose() => game.Dispose();

    int? Mine()
    {
        UIClanBigEvent.Load();
        game.Run(2);
        Assert.True(GAMESTATE.clanEventUserInfo.Count > 1);
        return GAMESTATE.clanEventUserInfo.Find(static user => user.userId == GAMESTATE.user_id)?.score;
    }

    [Theory, InlineData(UIClanInfor.FromLevel, 300), InlineData(UIClanInfor.FromLevel - 1, 0)]
    public void What_a_member_does_in_the_tide_counts_for_his_clan_until_the_next_one(int level, int counted)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        GAMESTATE.version = EventCalendar.Tide(now).Number;
        foreach (var score in new[] { 200, 100, 0 })
        {
            ScoreClanBigEvent.Request(score);
            game.Run(1);
        }
        Assert.Equal(counted, Mine());
        now = now.AddMonths(1);
        Assert.Equal(0, Mine());
    }
}
