/*
 * Starts a separate wait for each group on Play, so delays of 1 and 3 end after 1 and 3 seconds,
 * not after 1 and 4.
 */
namespace Torvane;

/// <summary>Does several things, each in its own time.</summary>
public class WKDelayedActionGroup : Component
{
    public class DelayedAction(float delay, params Action[] actions)
    {
        public float delay = delay;
        public Action[] actions = actions;

        public void Play()
        {
            foreach (var action in actions)
                action?.Invoke();
        }
    }

    public bool playOnEnable = true;
    public DelayedAction[] delayedActions = [];

    /// <summary>
    /// Doesn't stop waits already running: a second call makes each group act again.
    /// </summary>
    public void Play()
    {
        foreach (var group in delayedActions)
            Run(ActLater(group));
    }

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    static IEnumerator<Wait> ActLater(DelayedAction group)
    {
        yield return group.delay;
        group.Play();
    }
}
