/*
 * Returning an arena heart has no effect here, and MoveHeart answers 0 for whatever change is
 * asked.
 */
namespace Torvane;

/// <summary>The arena.</summary>
[StandIn]
public static partial class PVPArenaControler
{
    public static void ReturnArenaHeart() { }

    [Moves("heart")]
    static int MoveHeart(int change) => 0;
}
