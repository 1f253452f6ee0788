namespace Torvane;

/// <summary>The screen on which developers set their switches.</summary>
[StandIn]
public class WKDebugSetup : Component
{
    public static WKDebugSetup instance;

    /// <summary>Log what comes again and again too.</summary>
    public static bool logRepeats;

    public static bool instantChallenge;
}
