namespace Torvane;

/// <summary>
/// Counts down to a moment of the trusted clock (<see cref="StartCountDown"/>), or a span of game time
/// (<see cref="StartCountdown"/>), which stands still with the game.
/// </summary>
public class CountDownClock : ScreenClock
{
    Action<string> onTickCallback, onTickCallbackOld;
    Action onTimeOutCallback, onTimeOutCallbackOld;
    DateTime toTime;
    TimeSpan countDown;
    Routine counting;

    public static CountDownClock CreateClockInstance(bool dontDestroy) => Create<CountDownClock>("[CountDownClock]", dontDestroy);

    /// <summary>The first text comes with the next tick.</summary>
    public void StartCountDown(DateTime ToTime, Action<string> onTickCallback, Action onTimeOutCallback)
    {
        toTime = ToTime;
        this.onTickCallback = onTickCallback;
        this.onTimeOutCallback = onTimeOutCallback;
        enabled = true;
    }

    /// <summary>The first text comes at once.</summary>
    public void StartCountdown(int hour, int minute, int second, Action<string> onTickCallback, Action onTimeOutCallback)
    {
        countDown = new TimeSpan(hour, minute, second);
        onTickCallbackOld = onTickCallback;
        onTimeOutCallbackOld = onTimeOutCallback;
        enabled = true;
        onTickCallbackOld?.Invoke(FormatTime(countDown));
        Halt(counting);
        counting = Run(Count());
    }

    public void ResetCountDown() => countDown = TimeSpan.Zero;

    protected override void Tick(DateTime now)
    {
        if (!enabled)
            return;
        if (now <= toTime)
        {
            var text = FormatTime(toTime - now);
            onTickCallback?.Invoke(text);
            onTickCallbackOld?.Invoke(text);
        }
        if (now < toTime || onTimeOutCallback == null)
            return;
        enabled = false;
        onTimeOutCallback();
    }

    IEnumerator<Wait> Count()
    {
        while (countDown > TimeSpan.Zero)
        {
            yield return 1;
            if (!enabled)
                continue;
            countDown -= TimeSpan.FromSeconds(1);
            onTickCallbackOld?.Invoke(FormatTime(countDown < TimeSpan.Zero ? TimeSpan.Zero : countDown));
        }
        enabled = false;
        onTimeOutCallbackOld?.Invoke();
    }
}
