/*
 * Pins an object to one screen edge by replacing a single screen coordinate and leaving the other
 * as it was. OnEnabled does this at once or through UpdateLater, and OnFrame can repeat it; all
 * end in UpdatePosition.
 */
namespace Torvane;

/// <summary>Keeps its object at one edge of the screen, wherever the camera is.</summary>
public class WKKeepEdgePosition : Component
{
    public enum ScreenEdge { Top, Bottom, Left, Right }

    public ScreenEdge screenEdge;
    public Vector2 offset;                        // from the edge, in units of the interface
    public bool updateOnEnabled = true, updateEveryFrame;
    public float updateOnEnabledDelay;

    Routine corUpdate;

    public void UpdatePosition()
    {
        var camera = Camera.Main;
        var at = camera.WorldToScreen(Transform.Position);
        // Screen Y grows upward, so a positive offset points inward: on a screen 1000 high, an
        // offset.Y of 50 gives 950 at Top and 50 at Bottom.
        at = screenEdge switch
        {
            ScreenEdge.Top => at with { Y = Renderer.Screen.Y - offset.Y },
            ScreenEdge.Bottom => at with { Y = offset.Y },
            ScreenEdge.Left => at with { X = offset.X },
            _ => at with { X = Renderer.Screen.X - offset.X },
        };
        Transform.Position = camera.ScreenToWorld(at);
    }

    protected override void OnEnabled()
    {
        if (!updateOnEnabled)
            return;
        // When enabled again within the delay, the earlier wait gives way to the new one.
        Halt(corUpdate);
        if (updateOnEnabledDelay > 0)
            corUpdate = Run(UpdateLater());
        else
            UpdatePosition();
    }

    protected override void OnFrame()
    {
        if (updateEveryFrame)
            UpdatePosition();
    }

    IEnumerator<Wait> UpdateLater()
    {
        yield return updateOnEnabledDelay;
        UpdatePosition();
    }
}
