namespace Torvane;

/// <summary>Ship 14, while it is in play.</summary>
[StandIn]
public partial class Spaceship14 : Component
{
    // Costumes that hold the ship's temperature at burning, or let it rise no further
    public static bool isInfernoEthereal, isDragonfireCostume;
}
