namespace Torvane;

/// <summary>A <see cref="CountDownClock"/> on the time of the survival rooms.</summary>
public sealed class CountDownClockSurival : CountDownClock
{
    public static new CountDownClockSurival CreateClockInstance(bool dontDestroy) => Create<CountDownClockSurival>("[CountDownClock]", dontDestroy);

    protected override void Listen(AsynDateTime ticks, bool on)
    {
        if (on)
            ticks.OnTickSurvial += Tick;
        else
            ticks.OnTickSurvial -= Tick;
    }
}
