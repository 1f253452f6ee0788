/*
 * Checks rules that hang on the date, under a clock that stands still until a test moves it. A
 * test sets the time with Today, calls the store or item code, sets a later time and asserts what
 * has changed and what has stayed. The clock is static, so the date has to be set before the code
 * that reads it is called.
 */
namespace Torvane.Tests;

public sealed class DayTests : IDisposable
{
    readonly TestGame game = new();

    public DayTests() => MachineClock.Offset = () => TimeSpan.Zero;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_comes_once_a_day_does_so_on_each_of_many()
    {
        var first = new DateTime(2026, 3, 2);
        for (var day = 0; day < 150; day++)
        {
            Today($"{first.AddDays(day):yyyy-MM-dd} 10:00");
            // The day is in the tuple so that a failure names it. The first note of a day gives
            // true, the second false.
            Assert.Equal((day, true, false), (day, Stored.NoteDay("gifts"), Stored.NoteDay("gifts")));
        }
        Today($"{first.AddDays(100):yyyy-MM-dd} 10:00");
        Assert.True(Stored.IsDayNoted("gifts")); // the clock was ahead
    }

    [Fact]
    public void The_quest_week_begins_anew_after_seven_days()
    {
        Today("2026-03-02 10:00");
        ItemManager.UpdateTimeWeekyQuest();
        ItemManager.SetItemWeekyQuest(5);
        ItemManager.SetCurrentWeekyQuest(false);

        // One minute short of seven days from the first call, so quest 2, its 5 and week 1 have to
        // stay.
        Today("2026-03-09 09:59");
        ItemManager.UpdateTimeWeekyQuest();
        Assert.Equal((2, 5, 1), (ItemManager.GetCurrentWeekyQuest(), ItemManager.GetItemWeekyQuest(), ItemManager.GetCurrentWeek()));
        Today("2026-03-09 10:01");
        ItemManager.UpdateTimeWeekyQuest();
        Assert.Equal((1, 0, 2), (ItemManager.GetCurrentWeekyQuest(), ItemManager.GetItemWeekyQuest(), ItemManager.GetCurrentWeek()));
    }

    [Theory]
    [InlineData("2026-02-26", 0, 0), InlineData("2026-02-27", 1, 60), InlineData("2026-03-01", 1, 12), InlineData("2026-03-02", 0, 0), InlineData("2026-12-19", 22, 12)]
    public void Spin_events_last_three_days(string day, int season, int hoursLeft)
    {
        // Noon of February 27 plus 60 hours and noon of March 1 plus 12 are the same end, midnight
        // before March 2. The time left is in seconds, so 60 hours are 216000.
        Today(day + " 12:00");
        ItemManager.CheckSpinEvent();
        Assert.Equal(season, ItemManager.spinEventSeason);
        Assert.Equal((season != 0, hoursLeft * 3600), (ItemManager.isSpinEvent, ItemManager.timeSpinEvent));
    }

    [Theory]
    [InlineData("2026-04-10", "2026-04-16", false), InlineData("2026-04-10", "2026-04-17", true), InlineData("2025-12-30", "2026-01-02", true)]
    public void A_skin_is_on_sale_for_a_week(string first, string later, bool isNew)
    {
        Today(first);
        ItemManager.SetMatrixSkinWeekly();
        Assert.Equal(1, ItemManager.GetNextMatrixSaling());
        // Six days after April 10 the skin is the same and after seven it is the next, yet three
        // suffice from December 30 to January 2: the week is not counted from the first call.
        Today(later);
        ItemManager.SetMatrixSkinWeekly();
        Assert.Equal(isNew ? 2 : 1, ItemManager.GetNextMatrixSaling());
    }

    [Fact]
    public void A_full_pool_of_energy_begins_to_grow_when_it_is_spent()
    {
        Today("2026-03-02 10:00");
        ItemManager.SetPVPEnergy(-5);
        Today("2026-03-02 10:05");
        ItemManager.SetPVPEnergy(-5);
        Assert.Equal(90, ItemManager.GetPVPEnergy());
        // The second spending must not move the start from 10:00 to 10:05, or whoever spends often
        // would wait longer for his energy.
        Assert.Equal(new(2026, 3, 2, 10, 0, 0), ItemManager.ReadTimestamp("EnergyTimeline3", default));
    }

    static void Today(string date) => MachineClock.UtcNow = () => DateTime.Parse(date, System.Globalization.CultureInfo.InvariantCulture);
}
