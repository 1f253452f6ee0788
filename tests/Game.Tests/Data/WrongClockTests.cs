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

    [Fact]
    public void Some_days_of_a_clock_that_jumps_take_and_double_nothing() => Jump(12);

    [Fact, Trait("Category", "Long")]
    public void A_year_of_a_clock_that_jumps_takes_and_doubles_nothing() => Jump(365);

    /// <summary>Each day the player comes once or twice by a wrong date, up to a year away, and then by the right one.</summary>
    void Jump(int days)
    {
        var (mind, dates, orders) = (new Random(3), new HashSet<DateTime>(), 0);
        var (experience, gold, chests) = (0, 0, 0);
        Visit();
        for (var day = 0; day < days; day++)
        {
            var right = today.AddDays(day);
            if (day == 0 || right.Day == 1)
            {
                experience = 0;
                Buy(IapStatus.BattlePass, "battlepass999", 1);
            }
            if (day % 30 == 0)
                Buy(IapStatus.MonthlySubcription, "monthlysub1", 1);
            Buy(IapStatus.PVPPassPremium, "duelpass199", 1); // for this day
            ItemManager.AddEpicChest(1, CollectChest.Buy, "", TransactionSource.Chest);
            chests++;
            for (var wrong = mind.Next(3); wrong > 0; wrong--)
            {
                now = right.AddDays(mind.Next(-400, 400));
                Visit();
            }
            now = right;
            Visit();
            BattlePassManager.SetBattlePassEXP(100);
            experience += 100;
            Assert.Equal((1, experience, 1, true), (BattlePassManager.GetBattlePassBuyed(), BattlePassManager.GetBattlePassEXP(),
                WKEncryptedData.GetInt(GAMESTATE.MONTHLY_SUBSCRIPTION + "0"), PvPSeason.HasDayPass));
            Assert.True(ItemManager.GetEpicChest() >= chests);
            now = right.AddDays(1);
            Visit();
        }

        void Buy(IapStatus family, string product, int pack) => InAppManager.Fulfil(new() { id = $"{orders++}", product = product, family = family, pack = pack });

        void Visit()
        {
            game.Restart(isKilled: false);
            (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
            Web.Server = LocalWorld.Answer;
            game.Load("Start");
            Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
            game.Run(2.5);
            dates.Add(now.Date);
            Assert.Equal(Math.Min(10_000, 200 + 100 * (dates.Count - 1)), InAppManager.Credit);
            Assert.True(GoldInapp.gold >= gold);
            gold = GoldInapp.gold;
        }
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
