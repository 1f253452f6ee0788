namespace Torvane;

/// <summary>The makers' other games, from "tuning/games.json", and how often they are shown. At first there is none.</summary>
public class CrossAdsConfig
{
    public AdsItem[] adsList = [];

    /// <summary>Seconds until another game floats in the place of one.</summary>
    public float changeAdsDuration = 5;

    public int houseAdMaxShowTimeInOneSession = 1, houseAdMaxShowTimeInGame = 5;

    /// <summary>How often one comes, of a hundred times that it may.</summary>
    public float houseAdShowPercentage = 50;

    /// <summary>How many ships a battle drops.</summary>
    public int bonusShipLimitMax = 5;
}
