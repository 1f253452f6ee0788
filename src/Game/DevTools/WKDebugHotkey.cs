namespace Torvane;

/// <summary>The developers' panel. It exists in development runs only.</summary>
[StandIn]
public class WKDebugHotkey : Component
{
    public static WKDebugHotkey instance;

    /// <summary>A boss that the panel asked for is on its way.</summary>
    public static bool waitingBossLoad;

    protected override void OnWake() => instance = this;
}
