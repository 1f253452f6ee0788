namespace Torvane;

/// <summary>Counts a span of game time down, second by second, and tells what is left.</summary>
public sealed class PVPCountDownClock : Component
{
    static readonly TimeSpan second = TimeSpan.FromSeconds(1);

    TimeSpan left;
    Action<string> tick;
    Action timeOut;
    Routine counting;
    bool isCounting;

    public static PVPCountDownClock CreateClockInstance(bool dontDestroy) =>
        Singletons.Create<PVPCountDownClock>(Singletons.Bracketed<PVPCountDownClock>(), dontDestroy);

    /// <summary>The whole span is told at once, and the first second of it is gone at once, too.</summary>
    public void StartCountdown(int hours, int minutes, int seconds, Action<string> onTick, Action onTimeOut)
    {
        (left, tick, timeOut, isCounting) = (new(hours, minutes, seconds), onTick, onTimeOut, true);
        UpdateClock();
        Halt(counting);
        counting = Run(Count());
    }

    public void StopCount() => isCounting = false;

    public void ResetCountDown() => left = TimeSpan.Zero;

    public void UpdateClock() => tick?.Invoke(ScreenClock.FormatTime(left.Hours, left.Minutes, left.Seconds));

    IEnumerator<Wait> Count()
    {
        while (true)
        {
            if (!isCounting)
            {
                yield return Wait.EndOfFrame;
                continue;
            }
            left -= second;
            UpdateClock();
            if (left <= TimeSpan.Zero)
            {
                isCounting = false;
                timeOut?.Invoke();
            }
            yield return 1;
        }
    }
}
