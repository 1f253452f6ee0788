namespace Torvane;

/// <summary>An animation that a boss's clips start and stop.</summary>
public class WKAnimBase : Component
{
    public WKAnimEvent owner;
    public Transform target;                      // itself, where nobody says
    public bool loop;
    public int loops;                             // so often for each start, but at least once

    protected int _loops;

    public void Play()
    {
        _loops = loops;
        _Play();
    }

    public virtual void Stop(bool kill) { }

    protected override void OnWake() => target ??= Transform;

    protected virtual void _Play()
    {
        if (_loops > 0)
            _loops--;
    }
}
