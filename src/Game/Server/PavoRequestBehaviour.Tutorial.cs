namespace Torvane;

public static partial class PavoRequestBehaviour
{
    /// <summary>Tells the service, once, that the player is past the tutorial.</summary>
    [StandIn]
    public static void RequestTutorial() { }
}
