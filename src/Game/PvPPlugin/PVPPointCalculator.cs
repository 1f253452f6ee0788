namespace Torvane;

/// <summary>What PvP points are worth.</summary>
[StandIn]
public static partial class PVPPointCalculator
{
    public static int GetLevelPvP(int points) => 0;
    public static int GetLevelPvPOld(int points) => 0;
}
