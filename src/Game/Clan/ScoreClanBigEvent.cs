namespace Torvane;

/// <summary>Adds to what the player's clan has reached in the big event.</summary>
[StandIn]
public static partial class ScoreClanBigEvent
{
    public static void Request(int score) { }
}
