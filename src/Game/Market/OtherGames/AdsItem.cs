namespace Torvane;

/// <summary>One of the makers' other games, as it is advertised. Its pictures ship with this one.</summary>
public class AdsItem
{
    public string adsTitle = "", adsDescription = "", adsRate = "", adsUrl = "", packageName = "";

    /// <summary>Names of pictures; without the first it never floats over a result.</summary>
    public string floatAdsImageUrl = "", adsIconUrl = "";

    /// <summary>It stands in the list of games.</summary>
    public bool enableMoreGame;
}
