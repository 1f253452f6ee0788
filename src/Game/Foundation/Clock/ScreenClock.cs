namespace Torvane;

/// <summary>A clock that tells a text once a second while it is shown.</summary>
public abstract class ScreenClock : Component
{
    /// <summary>Whether it counts; switched by its own calls, apart from the component.</summary>
    public bool enabled;

    /// <summary>"125:00:09"</summary>
    public static string FormatTime(int hours, int minutes, int seconds) => $"{hours:00}:{minutes:00}:{seconds:00}";

    public static string FormatHourTime(int hours, int minutes) => $"{hours:00}:{minutes:00}";

    public static string FormatTime(int minutes, int seconds) => $"{minutes:00}:{seconds:00}";

    public void StopCount() => enabled = false;

    /// <summary>Whole days are not shown.</summary>
    protected static string FormatTime(TimeSpan span) => FormatTime(span.Hours, span.Minutes, span.Seconds);

    protected static T Create<T>(string name, bool dontDestroy) where T : ScreenClock, new() => Singletons.Create<T>(name, dontDestroy);

    protected abstract void Tick(DateTime now);

    protected virtual void Listen(AsynDateTime ticks, bool on)
    {
        if (on)
            ticks.OnTick += Tick;
        else
            ticks.OnTick -= Tick;
    }

    protected override void OnEnabled() => Listen(AsynDateTime.Instance, true);

    protected override void OnDisabled()
    {
        if (AsynDateTime.hasInstance)
            Listen(AsynDateTime.Instance, false);
    }
}
