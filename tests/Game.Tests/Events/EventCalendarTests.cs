/*
 * Checks that the kinds of small events have texts and pictures, and that the calendar's weeks,
 * tides, sales and gift boxes fall on the right dates. The second test restates the date rules on
 * its own and compares them with EventCalendar day by day.
 */
namespace Torvane;

/// <summary>The year of events, day by day.</summary>
public class EventCalendarTests
{
    [Fact]
    public void Each_kind_has_its_words_and_picture()
    {
        using var game = new TestGame();
        foreach (var kind in Enum.GetValues<MiniEvent>())
        {
            // A key without a translation would come back unchanged.
            Assert.NotEqual(MiniEvents.NameOf(kind), LocalizationManager.GetLocalizedValue(MiniEvents.NameOf(kind)));
            Assert.DoesNotContain("txt_", MiniEvents.TaskOf(kind));
            if (kind is not (MiniEvent.CONSUME_ENERGY or MiniEvent.UNIVERSE_X))
                Assert.NotNull(MiniEvents.PictureOf(kind, 100).Picture);
        }
    }

    [Fact]
    public void Each_week_has_its_event_and_each_month_its_tide()
    {
        // A Monday; 800 days from here take in the leap February of 2028.
        var first = new DateTime(2026, 12, 28);
        for (var day = 0; day < 800; day++)
        {
            // The hour moves on with the day, so times other than midnight are tried.
            var date = first.AddDays(day).AddHours(day % 24);
            var (week, tide) = (EventCalendar.Week(date), EventCalendar.Tide(date));
            Assert.True(week.Contains(date) && week.Begin.DayOfWeek == DayOfWeek.Monday && week.Begin.TimeOfDay == default);
            Assert.Equal(EventCalendar.MiniOf(date), EventCalendar.MiniOf(week.Begin));
            // The tide covers a month's last 20 days, from the 12th if it has 31.
            Assert.Equal(date.Day >= DateTime.DaysInMonth(date.Year, date.Month) - 19, tide.Contains(date));
            Assert.Equal(date.Day > 2 ? date.Month : date.AddMonths(-1).Month, tide.Begin.Month);
            Assert.Equal(date.Day is >= 5 and <= 12, EventCalendar.MonthlySale(date).Contains(date));
            Assert.Equal(date.Month is 4 or 10 && date.Day is >= 2 and <= 19, EventCalendar.GiftBoxes(date).Contains(date));
            Assert.True(EventCalendar.GiftBoxes(date).End > date);
            Assert.Contains(MiniEvent.BOSS_HUNTER, EventCalendar.MiniOf(EventCalendar.Next(MiniEvent.BOSS_HUNTER, date)));
        }
        Assert.Equal((105, 91), (EventCalendar.Week(new(2027, 1, 4)).Number, EventCalendar.Tide(new(2027, 1, 4)).Number));
    }
}
