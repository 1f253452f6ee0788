namespace Torvane;

/// <summary>Knows what has hatched from the eggs of bosses.</summary>
[StandIn]
public partial class WKEggSpawnManager : Component
{
    public static readonly Dictionary<string, List<Component>> spawned = [];

    public static void AddSpawn(WKEggSpawn spawn) { }
    public static void RemoveSpawn(WKEggSpawn spawn) { }
}
