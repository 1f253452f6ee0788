namespace Torvane;

/// <summary>The tick that all clocks on the screen share, once a second of real time, and the servers' times beside ours.</summary>
public sealed class AsynDateTime : TSingleton<AsynDateTime>
{
    const double Second = 1 - 1e-6; // frames do not add up to one exactly
    const float Patience = 10; // seconds that a screen waits for a server's time

    /// <summary>Told the tournaments' time, in UTC.</summary>
    public event Action<DateTime> OnTick;

    /// <summary>Told the survival rooms' time, in UTC.</summary>
    public event Action<DateTime> OnTickSurvial;

    double lastTickTime;
    TimeSpan biasTime, biasTimeSurvival; // how far the trusted clock is ahead of the servers'

    public static DateTime GoogleNow => TimeFromToGoogle.UtcNow;

    /// <summary>Keeps the bias for the tick.</summary>
    public static DateTime GoogleNowWithBias(TimeSpan biasTime)
    {
        Instance.biasTime = biasTime;
        return GoogleNow - biasTime;
    }

    public static DateTime GoogleNowWithSurvivalBias() => GoogleNow - Instance.biasTimeSurvival;

    public void SetDifferTime(TimeSpan biasTime) => this.biasTime = biasTime;

    public void SetSurvivalDifferTime(TimeSpan biasTimeSurvival) => this.biasTimeSurvival = biasTimeSurvival;

    /// <summary>Calls back once it is settled whether the time is a server's or the machine's own.</summary>
    public void AsynInternetTime(Action<bool> callback)
    {
        if (!TimeFromToGoogle.hasTimeGoogle && Web.Reachable && TimeFromToGoogle.Instance.IsAsking)
            Run(Settle(callback));
        else
            callback?.Invoke(TimeFromToGoogle.hasTimeGoogle);
    }

    protected override void OnFrame()
    {
        if (Time.Real - lastTickTime < Second)
            return;
        lastTickTime = Time.Real;
        OnTick?.Invoke(GoogleNow - biasTime);
        OnTickSurvial?.Invoke(GoogleNow - biasTimeSurvival);
    }

    static IEnumerator<Wait> Settle(Action<bool> callback)
    {
        var deadline = Time.Real + Patience;
        yield return Wait.Until(() => TimeFromToGoogle.hasTimeGoogle || !TimeFromToGoogle.Instance.IsAsking || Time.Real >= deadline);
        callback?.Invoke(TimeFromToGoogle.hasTimeGoogle);
    }
}
