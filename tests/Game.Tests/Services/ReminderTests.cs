/*
 * Checks which reminders NotificationManager.Instance.planned holds when the player leaves,
 * returns or lingers. The tests set MachineClock or drive a TestGame, plan through Frame.Focus or
 * a direct call, and read the shared plan by reminder id. Dispose ends the game after each test.
 */
namespace Torvane.Tests;

public sealed class ReminderTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("09:30", null), InlineData("14:59", "21:59"), InlineData("15:30", null), InlineData("20:10", "09:10")]
    public void The_next_good_hour_depends_on_when_he_leaves(string left, string due)
    {
        // With a zero offset, local time equals UTC. Leaving at 14:59 gives a reminder seven hours
        // later, at 20:10 thirteen hours later, at 09:30 or 15:30 none.
        MachineClock.Offset = static () => TimeSpan.Zero;
        MachineClock.UtcNow = () => DateTime.Parse($"2026-03-04 {left}", System.Globalization.CultureInfo.InvariantCulture);
        var plan = NotificationManager.Instance;
        plan.PushNoti12H();
        Assert.Equal(due, plan.planned.TryGetValue(20, out var one) ? $"{one.At:HH:mm}" : null);
    }

    [Fact]
    public void Who_turns_away_is_called_back_for_a_month_and_who_returns_is_not()
    {
        Chests.OpenFree(TypeChest.NormalChest);
        var plan = NotificationManager.Instance;
        game.Step();
        Frame.Focus(false);
        Assert.Empty(plan.planned); // he has only looked in
        game.Run(30);
        Frame.Focus(false);
        Assert.Equal(11, plan.planned.Keys.Count(static id => id <= 11));
        Assert.InRange((plan.planned[14].At - TimeFromToGoogle.Now).TotalHours, 23.9, 24);
        Frame.Focus(true);
        Assert.Empty(plan.planned);

        // A stored 1 means off, so leaving now plans nothing.
        WKEncryptedData.SetInt("ReciveNotifications", 1);
        Frame.Focus(false);
        Assert.Empty(plan.planned); // he has switched them off
    }

    [Fact]
    public void He_is_told_also_while_a_battle_is_paused()
    {
        var plan = NotificationManager.Instance;
        game.Run(1);
        Time.Scale = 0;
        // Already a second overdue, it must leave the plan even though a time scale of 0 halts the
        // battle.
        plan.Repeating(1, TimeSpan.FromSeconds(-1), "", "");
        game.Run(2);
        Assert.Empty(plan.planned);
    }
}
