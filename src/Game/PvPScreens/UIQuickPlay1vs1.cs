/*
 * Answers at once, within the call, with an empty filter for whatever config and power.
 */
namespace Torvane;

/// <summary>Finds an opponent quickly.</summary>
[StandIn]
public static partial class UIQuickPlay1vs1
{
    public static void GetQuickRoomFilter(PvPGameConfig config, int combatPower, Action<int[]> whenFound) => whenFound([]);
}
