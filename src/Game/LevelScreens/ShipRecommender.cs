namespace Torvane;

/// <summary>Tells a player who does not get past a level which ship would help.</summary>
[StandIn]
public static partial class ShipRecommender
{
    /// <summary>A ship from 1, or -1 for none.</summary>
    public static int GetRecommendShipOnStart(int level, int difficulty, int currentShip) => -1;

    /// <summary>Asked right after it: this start of the level recommends a skin instead.</summary>
    public static bool IsShouldRecommendCard(int level) => false;
}
