using System.Buffers.Binary;
using System.Text.RegularExpressions;

namespace Torvane.Tests;

/// <summary>A clock that was ahead for a while, and a service whose clock is no clock at all.</summary>
public sealed partial class WrongClockTests : IDisposable
{
    const byte UnsignedLong = 0xCF, SignedLong = 0xD3; // what stands before a number of eight bytes

    static readonly DateTime today = new(2026, 3, 4, 10, 0, 0, DateTimeKind.Utc);

    readonly TestGame game = new();
    DateTime now = today;

    public WrongClockTests()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, 60);
    }

    public void Dispose() => game.Dispose();

    [GeneratedRegex("\\b1[5-9]\\d{11}\\b")]
    private static partial Regex Moment();

    [Fact]
    public void What_a_clock_that_was_ahead_has_written_stops_nothing()
    {
        now = today.AddDays(900);
        OfflineGold.Restart();
        ArenaLimitManage.PreventPlay();
        _ = new SurvivalJoinCost();
        SurvivalJoinCost.IncreaseMatchCount();
        HomeController.CheckDailyGift();
        UIChooseLevel.IsSendDurationPassed("a", 60);
        PVPFeeManager.ResetPastDay();

        now = today;
        Assert.Equal(0, OfflineGold.minOffline);
        Assert.True(ArenaLimitManage.IsCanPlay());
        _ = new SurvivalJoinCost();
        Assert.Equal(0, SurvivalJoinCost.MatchCount);
        Assert.Equal(today.Date.AddDays(1), PVPFeeManager.GetRemainTimeToPlay());
        var gift = HomeController.dayReturn;
        HomeController.CheckDailyGift();
        Assert.Equal(gift + 1, HomeController.dayReturn);

        now = today.AddHours(7);
        Assert.True(OfflineGold.IsOffered);
        Assert.True(UIChooseLevel.IsSendDurationPassed("a", 60));
    }

    [Theory, InlineData(long.MaxValue), InlineData(long.MinValue)]
    public void A_service_that_tells_an_impossible_time_does_not_keep_the_player_from_home(long time)
    {
        Web.Server = request =>
        {
            if (request.Url == TimeFromToGoogle.TimeServer)
                return WebReply.Failed("a test has no network");
            var reply = LocalWorld.Answer(request);
            return reply is { Ok: true, Bytes: [(byte)'{', ..] }
                ? new(200, Moment().Replace(reply.Text, $"{time}"))
                : new(reply.Status, Distort([.. reply.Bytes]));
        };
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        game.Run(5);
        Assert.Equal("Home", Scenes.Current);

        // Each number of eight bytes that is a time of these years.
        byte[] Distort(byte[] record)
        {
            for (var at = 0; at + 8 < record.Length; at++)
                if (record[at] is UnsignedLong or SignedLong
                    && BinaryPrimitives.ReadInt64BigEndian(record.AsSpan(at + 1)) is > 1_500_000_000_000 and < 2_000_000_000_000)
                {
                    record[at] = SignedLong;
                    BinaryPrimitives.WriteInt64BigEndian(record.AsSpan(at + 1), time);
                }
            return record;
        }
    }
}
