namespace Torvane;

/// <summary>Remembers where a thing was, and brings it back there.</summary>
[StandIn]
public partial class WKTimeBody : Component
{
    public static bool isPlayingRewind;

    public static void SetDuration(float duration) { }
}
