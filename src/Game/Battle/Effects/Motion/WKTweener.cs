namespace Torvane;

/// <summary>A movement that is set up on an object and started from outside.</summary>
public class WKTweener : Component
{
    public float duration = 1;

    public virtual void PlayForward(bool reset) { }

    public virtual void Stop() { }
}
