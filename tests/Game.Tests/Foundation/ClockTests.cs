/*
 * Checks which time the game goes by, and the countdowns, pauses and energy that depend on it. The
 * constructor puts a web server in place that answers with `serverTime`, or fails while that is
 * null, and counts the requests. A test sets this field or replaces the machine's clock, lets the
 * game run, and compares TimeFromToGoogle with both. Offsets from UTC are tested apart from the
 * time itself, since they may change only at a start.
 */
using System.Globalization;

namespace Torvane.Tests;

public class ClockTests
{
    readonly TestGame game = new();
    DateTime? serverTime; // what the web server tells, while it answers
    int requests;

    /// <summary>
    /// The reply is made at each request, so a test can let the server begin to answer midway. The
    /// "r" format carries whole seconds only.
    /// </summary>
    public ClockTests() => Web.Server = _ =>
    {
        requests++;
        return serverTime is { } time
            ? new(200, [], new Dictionary<string, string> { ["Date"] = time.ToString("r", CultureInfo.InvariantCulture) })
            : WebReply.Failed("no answer");
    };

    static DateTime Machine => MachineClock.UtcNow();

    [Fact]
    public void WithoutAnAnswerTheMachinesTimeServesAtOnce()
    {
        using var _ = game;
        Assert.Equal(TestContent.Start, TimeFromToGoogle.UtcNow);
        game.Run(120);
        Assert.Equal(Machine, TimeFromToGoogle.UtcNow);
        Assert.Equal(TimeType.Local, TimeFromToGoogle.timeType);
        Assert.Equal(6, requests);

        // The game service may still tell it later.
        TimeFromToGoogle.SetZelTime(new DateTimeOffset(Machine.AddDays(2)).ToUnixTimeMilliseconds());
        Assert.Equal(TimeType.Zel, TimeFromToGoogle.timeType);
        Assert.Equal(Machine.AddDays(2), TimeFromToGoogle.UtcNow, TimeSpan.FromSeconds(0.01));
    }

    [Fact]
    public void ATrustedTimeRunsOnWhateverTheMachineSays()
    {
        using var _ = game;
        serverTime = TestContent.Start.AddDays(-3);
        // The distance between local time and UTC, taken while the machine is still right, to be
        // compared after its clock has jumped.
        var before = TimeFromToGoogle.Now - Machine;
        game.Step();
        Assert.Equal(TimeType.Google, TimeFromToGoogle.timeType);

        MachineClock.UtcNow = () => TestContent.Start.AddYears(1);
        game.Load("Test/Empty");
        game.Run(60);
        // Three days behind the first machine time plus the 60 seconds played: the year added to
        // the machine's clock leaves no trace.
        Assert.Equal(TestContent.Start.AddDays(-3).AddSeconds(60), TimeFromToGoogle.UtcNow, TimeSpan.FromSeconds(0.1));
        Assert.Equal(before, TimeFromToGoogle.Now - TimeFromToGoogle.UtcNow);
        Assert.Equal(1, requests);
    }

    [Fact]
    public void AMachineThatIsRightSeesNoStep()
    {
        using var _ = game;
        serverTime = TestContent.Start.AddSeconds(-1);
        var last = TimeFromToGoogle.UtcNow;
        for (var i = 0; i < 10; i++)
        {
            game.Step();
            // The server is a second behind, yet each step still advances by a sixtieth: so small
            // a difference is not passed on as a jump.
            Assert.Equal(1 / 60.0, (TimeFromToGoogle.UtcNow - last).TotalSeconds, 3);
            last = TimeFromToGoogle.UtcNow;
        }
        Assert.True(TimeFromToGoogle.hasTimeGoogle);
    }

    [Fact]
    public void StoredTimesComeBack()
    {
        using var _ = game;
        ExtraConfig.instance.tz = -100;
        Assert.Equal(3600, TimeFromToGoogle.utcDif);
        TimeFromToGoogle.utcDif = 7200;
        var now = TimeFromToGoogle.Now;
        TimeFromToGoogle.WriteTimeStamp("end", now);
        WKEncryptedData.SetString("broken", "soon");
        Assert.Equal(now, TimeFromToGoogle.ReadTimeStamp("end", default));
        Assert.Equal(now, TimeFromToGoogle.ReadTimeStamp("none", now));
        // A text that is no time gives the fallback, just as a missing key does.
        Assert.Equal(now, TimeFromToGoogle.ReadTimeStamp("broken", now));
        Assert.Equal(TestContent.Start.AddHours(2), now);
    }

    /// <summary>At half past twelve in the night the day does not go back.</summary>
    [Theory]
    [InlineData(12, 2, 2), InlineData(12, 0, 0), InlineData(12, 9, 1), InlineData(12, -8, 1), InlineData(0, 0, 1), InlineData(0, 2, 2), InlineData(23, 2, 2)]
    public void SummerTimeCountsFromTheNextStartAndAJourneyNever(int hour, int hours, int counted)
    {
        using var _ = game;
        ExtraConfig.instance.tz = -100;
        Assert.Equal(3600, TimeFromToGoogle.utcDif);
        game.Restart();
        ExtraConfig.instance.tz = -100;
        (MachineClock.Offset, MachineClock.UtcNow) = (() => TimeSpan.FromHours(hours), () => TestContent.Start.Date.AddHours(hour - 0.5));
        // The stored offset is one hour. A change of one hour, to 2 or 0, is taken over; 9 and -8
        // are too far off and leave it at 1. With hour 0 it is 23:30 UTC, so 00:30 local time;
        // offset 0 would lead back to the previous date, and the hour stays.
        Assert.Equal(counted * 3600, TimeFromToGoogle.utcDif);
    }

    [Theory, InlineData(2), InlineData(1), InlineData(0)]
    public void EnergyGrowsByTheHourAlsoWhereTheClocksChange(int hours)
    {
        using var _ = game;
        (ExtraConfig.instance.tz, MachineClock.UtcNow) = (-100, static () => TestContent.Start);
        DecodeData.Set(GAMESTATE.Energy_Time, 10);
        EnergyTimeManager.CountEnergyTime();
        game.Restart();
        ExtraConfig.instance.tz = -100;
        (MachineClock.Offset, MachineClock.UtcNow) = (() => TimeSpan.FromHours(hours), static () => TestContent.Start.AddSeconds(1010));
        EnergyTimeManager.CountEnergyTime();
        // 1010 seconds of UTC lie between the two counts, whichever offset the machine reports
        // after the restart, so all three cases expect the same energy.
        Assert.Equal(10 + 1010 / ItemManager.time_countdowm_energy, ItemManager.GetPVPEnergy());
    }

    [Fact]
    public void APauseBegunWhileTheClockWasAheadIsOver()
    {
        using var _ = game;
        ItemManager.WriteTimestamp("pause", ItemManager.Now.AddHours(1));
        Assert.Equal(1, ItemManager.PauseLeft("pause", 3600).TotalHours);
        MachineClock.UtcNow = static () => TestContent.Start.AddDays(-1);
        // The stamp now lies 25 hours ahead, more than the pause of 3600 seconds can explain, so
        // nothing is left to wait for.
        Assert.Equal(TimeSpan.Zero, ItemManager.PauseLeft("pause", 3600));
    }

    [Fact]
    public void ACountdownEndsOnItsMoment()
    {
        using var _ = game;
        var (texts, ended) = (new List<string>(), 0);
        var clock = CountDownClock.CreateClockInstance(false);
        clock.StartCountDown(TimeFromToGoogle.UtcNow.AddSeconds(2.5), texts.Add, () => ended++);
        game.Run(3.1);
        // After one and two seconds 1.5 and 0.5 are left, shown without their fractions; the end
        // comes once.
        Assert.Equal(["00:00:01", "00:00:00"], texts);
        Assert.Equal(1, ended);

        clock.StartCountDown(TimeFromToGoogle.UtcNow.AddHours(26), texts.Add, null);
        game.Run(1);
        // 25:59:59 are left, but the text drops the full day and shows only the hours beyond it.
        Assert.Equal("01:59:59", texts[^1]);
    }

    [Fact]
    public void ASpanStandsStillWithTheGame()
    {
        using var _ = game;
        var (texts, ended) = (new List<string>(), 0);
        var clock = CountDownClock.CreateClockInstance(false);
        // StartCountdown takes a span in game time, StartCountDown a moment to end on. The second
        // start must replace this one, or its nine seconds would run on beside the three.
        clock.StartCountdown(0, 0, 9, null, null); // a rematch begins it anew
        clock.StartCountdown(0, 0, 3, texts.Add, () => ended++);
        game.Run(1);
        Time.Scale = 0;
        game.Run(5);
        Assert.Equal(["00:00:03", "00:00:02"], texts);
        Time.Scale = 1;
        game.Run(2);
        Assert.Equal(["00:00:03", "00:00:02", "00:00:01", "00:00:00"], texts);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void ACountHeardOnceAfterHiding()
    {
        using var _ = game;
        var texts = new List<string>();
        var clock = CountUpClock.CreateClockInstance(false);
        clock.StartCountUp(texts.Add);
        // Three seconds pass while the host is hidden and add nothing; the count then goes on from
        // the start, with one text a second.
        clock.Host.SetActive(false);
        game.Run(3);
        clock.Host.SetActive(true);
        game.Run(2);
        Assert.Equal(["00:00:01", "00:00:02"], texts);
        Assert.Equal("125:00:09", ScreenClock.FormatTime(125, 0, 9));
    }

    [Fact]
    public void AWaitForTheServersTimeAlwaysEnds()
    {
        using var _ = game;
        var answers = new List<bool>();
        AsynDateTime.Instance.AsynInternetTime(answers.Add);
        game.Run(11);
        // Without a server the callback still comes, with false, within the 11 seconds played.
        Assert.Equal([false], answers);
        serverTime = TestContent.Start;
        AsynDateTime.Instance.AsynInternetTime(answers.Add);
        game.Run(6);
        Assert.Equal([false, true], answers);
    }

    /// <summary>
    /// The transmit time of an NTP packet starts at byte 40 and counts seconds from 1900.
    /// 0x83AA7E80 is the start of 1970, so 0x83AA7E8A is ten seconds later; the last four bytes are
    /// the fraction, here zero.
    /// </summary>
    [Fact]
    public void TheTimeServersPacketIsRead() => Assert.Equal(
        new DateTime(1970, 1, 1, 0, 0, 10), TimeManager.ParseNtpData(Convert.ToBase64String([.. new byte[40], 0x83, 0xAA, 0x7E, 0x8A, 0, 0, 0, 0])));
}
