namespace Torvane;

/// <summary>The developers' panel. It exists in development runs only.</summary>
[StandIn]
public class WKDebugHotkey : Component
{
    public static WKDebugHotkey instance;

    protected override void OnWake() => instance = this;
}
