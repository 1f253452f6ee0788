/*
 * Adds one second per tick while enabled and passes on the formatted total, which StartCountUp
 * sets back to zero.
 */
namespace Torvane;

/// <summary>Counts the seconds from its start.</summary>
public sealed class CountUpClock : ScreenClock
{
    Action<string> onTickCallback;
    TimeSpan startTime;

    public static CountUpClock CreateClockInstance(bool dontDestroy) => Create<CountUpClock>("[CountUpClock]", dontDestroy);

    public void StartCountUp(Action<string> onTickCallback)
    {
        this.onTickCallback = onTickCallback;
        startTime = TimeSpan.Zero;
        enabled = true;
    }

    protected override void Tick(DateTime now)
    {
        if (!enabled)
            return;
        // Ticks are counted, not time measured: the first text is 00:00:01, and 23:59:59 is
        // followed by 00:00:00.
        startTime += TimeSpan.FromSeconds(1);
        onTickCallback?.Invoke(FormatTime(startTime));
    }
}
