namespace Torvane;

/// <summary>Does something after a while. Started twice, it does it twice.</summary>
public class WKDelayedAction : Component
{
    public float delay = 1;
    public Action action;
    public bool playOnEnable = true;

    public void Play() => Run(ActLater());

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    IEnumerator<Wait> ActLater()
    {
        if (delay > 0)
            yield return delay;
        action?.Invoke();
    }
}
