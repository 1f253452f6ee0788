namespace Torvane;

/// <summary>
/// The clock of the pattern kit: its bullets fly by it, and its shots wait by it. Pausing it freezes them, and nothing else.
/// </summary>
public sealed class QorTimer : QorSingletonMonoBehavior<QorTimer>
{
    const double Rounding = 1e-6;

    double _LastTime, now;
    float _DeltaTime;
    long tickedAt;

    /// <summary>Seconds since the last frame; none while it is paused.</summary>
    public float DeltaTime
    {
        get
        {
            Tick();
            return _Pausing ? 0 : _DeltaTime;
        }
    }

    /// <summary>Frames that it has run.</summary>
    public float FrameCount { get; private set; }

    public bool _Pausing { get; private set; }

    public void Pause() => _Pausing = true;

    public void Resume()
    {
        _Pausing = false;
        _LastTime = Time.Now;
    }

    /// <summary>A time on this clock, so many seconds from now.</summary>
    public double In(float seconds)
    {
        Tick();
        return now + seconds;
    }

    public bool HasCome(double time)
    {
        Tick();
        return now >= time - Rounding;
    }

    protected override void OnWake()
    {
        _LastTime = Time.Now;
        tickedAt = Time.Frame;
        base.OnWake();
    }

    protected override void OnFrame() => Tick();

    /// <summary>Whoever asks first in a frame moves it on, so that all see the same time.</summary>
    void Tick()
    {
        if (tickedAt == Time.Frame)
            return;
        tickedAt = Time.Frame;
        _DeltaTime = (float)(Time.Now - _LastTime);
        _LastTime = Time.Now;
        if (_Pausing)
            return;
        now += _DeltaTime;
        FrameCount++;
    }
}
