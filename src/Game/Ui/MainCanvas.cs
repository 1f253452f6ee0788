namespace Torvane;

/// <summary>The canvas of a scene's own screen.</summary>
[StandIn]
public class MainCanvas : Component
{
    public static MainCanvas instance;

    protected override void OnWake() => instance = this;
}
