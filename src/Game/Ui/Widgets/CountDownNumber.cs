namespace Torvane;

/// <summary>The number of seconds that are left.</summary>
public delegate void CountDownEvent(int seconds);

/// <summary>Counts down in real time, also while the game stands still, and tells each number down to 0.</summary>
public class CountDownNumber : Component
{
    float tick;
    double lastTimeTick;
    bool isStarted;
    int seconds;
    CountDownEvent callbackEvent;

    public bool IsCounting => isStarted;

    /// <param name="dontDestroy">It outlives the scene.</param>
    public static CountDownNumber CreateClockInstance(bool dontDestroy) =>
        Singletons.Create<CountDownNumber>(Singletons.Bracketed<CountDownNumber>(), dontDestroy);

    /// <summary>A new clock tells the first number at once, one that is started again when a tick has passed since its last one.</summary>
    /// <param name="tick">Real seconds between two numbers.</param>
    public void StartCount(float tick, int seconds, CountDownEvent callback) =>
        (this.tick, this.seconds, callbackEvent, isStarted) = (tick, seconds, callback, true);

    public void PauseCount() => isStarted = false;

    public void StopCount() => isStarted = false;

    public void ResumeCount() => isStarted = true;

    protected override void OnFrame()
    {
        if (!isStarted || lastTimeTick > 0 && Time.Real - lastTimeTick < tick)
            return;
        lastTimeTick = Time.Real;
        var left = seconds--;
        isStarted = seconds >= 0;
        callbackEvent?.Invoke(left); // it may start the next count
    }
}
