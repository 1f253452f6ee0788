/*
 * Picks one entry of actions at each Play; an empty array or a null entry leads to no call.
 */
namespace Torvane;

/// <summary>Does one of several things.</summary>
public class WKRandomAction : Component
{
    public bool playOnEnable = true;
    public Action[] actions = [];

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    public void Play()
    {
        if (actions.Length > 0)
            actions.GetRandomELement()?.Invoke();
    }
}
