namespace Torvane;

/// <summary>What costumes change beside the ship itself.</summary>
public class LocalCostumeConfig : WKLocalScriptableObject<LocalCostumeConfig>
{
    public List<Ship10BallSprites> ship10BallSprites = [];

    /// <summary>The balls of the tenth ship, as they are and after a revive.</summary>
    public class Ship10BallSprites
    {
        public ShipCostume costume;
        public Picture subNormal, subRelife, mainNormal, mainRelife;
    }
}
