/*
 * Declares the static calls that take a hatched spawn for adding or removing.
 */
namespace Torvane;

public partial class WKEggSpawnManager
{
    [StandIn]
    public static void AddSpawn(WKEggSpawn spawn) { }

    [StandIn]
    public static void RemoveSpawn(WKEggSpawn spawn) { }
}
