namespace Torvane;

/// <summary>What costumes change beside the ship itself.</summary>
public class LocalCostumeConfig : WKLocalScriptableObject<LocalCostumeConfig>
{
    public List<Ship10BallSprites> ship10BallSprites =
        [new(ShipCostume.WORLDCUP, "football"), new(ShipCostume.CHRISTMAS24, "snowflake"), new(ShipCostume.EASTER25, "egg")];

    /// <summary>The balls of the tenth ship, as they are and after a revive: those around it, and those that it fires.</summary>
    public class Ship10BallSprites(ShipCostume costume, string shot)
    {
        const string Light = "ship10";

        public ShipCostume costume = costume;
        public Picture subNormal = Atlas.Find("ships/10/ember", $"costume{(int)costume}"), subRelife = Atlas.Find("ships/10/star", $"costume{(int)costume}"),
            mainNormal = Atlas.Find($"bullets/ship10-{shot}", Light), mainRelife = Atlas.Find($"bullets/ship10-{shot}-second", Light);
    }
}
