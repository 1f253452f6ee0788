/*
 * Checks when the game's day, week, month and yearly spin event begin anew as the machine's date
 * jumps forward and back. Open restarts the game and ties its clock to the field `today`; Turn
 * changes that field and runs the game so that it notices. Play uses up one allowance each of the
 * day, the week and the month, and Left reads them back beside the count of days, so a zero shows
 * which period has turned.
 */
using System.Globalization;

namespace Torvane.Tests;

public sealed class CalendarTests : IDisposable
{
    readonly TestGame game = new();
    DateTime today;

    /// <summary>
    /// xUnit builds the class anew for each test, so day 1 and session 1 have already begun here
    /// when a test starts.
    /// </summary>
    public CalendarTests() => Open("2026-03-04 12:00"); // a Wednesday

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_day_begins_once_while_the_game_is_open_and_after_a_month_without_it()
    {
        Assert.Equal((1, 1), (ItemManager.GetDayTotalPlay(), ItemManager.GetSessionOnDay()));
        Play();

        Turn("2026-03-04 23:59:58");
        Assert.Equal((1, 1, 1, 1), Left());
        Turn("2026-03-05 00:00:01");
        Assert.Equal((2, 0, 1, 1), Left());
        Open("2026-03-05 20:00");
        Assert.Equal((2, 2), (ItemManager.GetDayTotalPlay(), ItemManager.GetSessionOnDay()));

        Play();
        Open("2026-03-08 09:00"); // Sunday
        // Only days on which the game runs are counted, so going from 5 to 8 March adds one.
        // Sunday begins a week, which clears pack 8, while pack 17 stays used until the month
        // changes.
        Assert.Equal((3, 0, 0, 1), Left());
        Play();
        Open("2026-04-09 09:00");
        Assert.Equal((4, 0, 0, 0), Left());
    }

    [Fact]
    public void A_clock_set_forth_and_back_stops_no_day()
    {
        Turn("2027-03-04 12:00");
        Assert.Equal(2, ItemManager.GetDayTotalPlay());
        Turn("2026-03-04 13:00");
        Assert.Equal(2, ItemManager.GetDayTotalPlay());
        // 5 March 2026 lies before the 2027 date already seen and still counts, so being later
        // than the latest date cannot be the test for a new day.
        Turn("2026-03-05 13:00");
        Assert.Equal(3, ItemManager.GetDayTotalPlay());
    }

    [Fact]
    public void A_machine_that_forgets_the_date_begins_nothing_twice()
    {
        Play();
        Turn("2020-01-01 00:00");
        Turn("2026-03-04 13:00");
        Assert.Equal((1, 1, 1, 1), Left());
        Turn("2020-01-01 00:00");
        Turn("2026-03-05 13:00");
        Assert.Equal((2, 0, 1, 1), Left());
    }

    [Fact]
    public void Where_a_server_tells_the_time_the_machine_begins_no_day()
    {
        Web.Server = _ => new(200, [],
            new Dictionary<string, string> { ["Date"] = new DateTime(2026, 3, 4, 14, 0, 0).ToString("r", CultureInfo.InvariantCulture) });
        Open("2026-03-20 12:00", isOnline: true);
        Assert.Equal(1, ItemManager.GetDayTotalPlay());
    }

    [Fact]
    public void A_battle_is_finished_on_the_day_on_which_it_began()
    {
        game.Load("Level");
        Assert.True(game.RunUntil(() => UIGameplay.instance != null));
        Turn("2026-03-05 00:01");
        // Midnight has passed, but the count waits until the level is left.
        Assert.Equal(1, ItemManager.GetDayTotalPlay());
        game.Load("Test/Empty");
        game.Run(2);
        Assert.Equal(2, ItemManager.GetDayTotalPlay());
    }

    [Fact]
    public void A_spin_event_begins_with_nothing_each_year()
    {
        Turn("2026-03-12 12:00");
        ItemManager.SetConsumeEnergySpin(120);
        ItemManager.SetClaimSpinQuest(1, 1);
        ItemManager.SetNumSpinEvent(3);
        Turn("2026-03-13 12:00");
        Assert.Equal((2, 120, 1, 3), SpinEvent());
        Turn("2027-03-13 12:00");
        Assert.Equal((2, 0, 0, 0), SpinEvent());
        Turn("2026-03-13 13:00"); // the clock was wrong
        // The figures are kept by year: 2027 reads zeros under the same season 2, and 2026 still
        // has its 120, 1 and 3.
        Assert.Equal((2, 120, 1, 3), SpinEvent());
    }

    [Fact]
    public void The_last_week_of_a_year_ends_with_it()
    {
        Turn("2026-12-30 12:00"); // a Wednesday
        Play();
        // Counted to Sunday 3 January the week would have 3.5 days left, but the new year cuts it
        // to 1.5. `Turn` needs its namespace here because in an expression the method of that name
        // hides the type.
        Assert.Equal((0.5, 1.5, 1.5), (DaysOf(Torvane.Turn.Day), DaysOf(Torvane.Turn.Week), DaysOf(Torvane.Turn.Season)));
        Turn("2027-01-01 00:00");
        Assert.Equal((3, 0, 0, 0), Left());
        Assert.Equal(2, DaysOf(Torvane.Turn.Week));

        static double DaysOf(Turn turn) => Math.Round(Calendar.Left(turn).TotalDays, 3);
    }

    static (int Season, int Energy, int Claimed, int Tickets) SpinEvent() =>
        (ItemManager.spinEventSeason, ItemManager.GetConsumeEnergySpin(), ItemManager.GetClaimSpinQuest(1), ItemManager.GetNumSpinEvent());

    /// <summary>Uses up a stone of the day, a pack of the week and one of the month.</summary>
    static void Play()
    {
        ItemManager.SetStoneLimitDropToday(3, 1);
        ItemManager.SetPackBuyed(8, 1);
        ItemManager.SetPackBuyed(17, 1);
    }

    static (int Days, int Stones, int OfWeek, int OfMonth) Left() =>
        (ItemManager.GetDayTotalPlay(), ItemManager.GetStoneLimitDropToday(3), ItemManager.GetPackBuyed(8), ItemManager.GetPackBuyed(17));

    void Turn(string date)
    {
        today = DateTime.Parse(date, CultureInfo.InvariantCulture);
        game.Run(2);
    }

    /// <summary>Starts the game anew.</summary>
    void Open(string date, bool isOnline = false)
    {
        // Held over the restart and put back for an online start, so that the reply a test has set
        // up serves the new run.
        var server = Web.Server;
        game.Restart();
        MachineClock.Offset = () => TimeSpan.Zero;
        // Reads the field at each call, so Turn moves the clock without setting it again.
        MachineClock.UtcNow = () => today;
        if (isOnline)
            Web.Server = server;
        game.Load("Test/Empty");
        new SceneObject("Items") { new ItemManager() }.Place();
        Turn(date);
        game.Run(12); // it waits so long for a server's time
    }
}
