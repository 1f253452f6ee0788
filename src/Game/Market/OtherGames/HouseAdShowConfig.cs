namespace Torvane;

/// <summary>How often a game was shown over the whole screen, in this run and ever.</summary>
public class HouseAdShowConfig(string packageName, CrossAdsConfig config)
{
    readonly string key = "currentShowTimeInGame" + packageName;
    int currentShowTimeInOneSession;

    public bool IsOutOfTurn() =>
        WKEncryptedData.GetInt(key) >= config.houseAdMaxShowTimeInGame || currentShowTimeInOneSession >= config.houseAdMaxShowTimeInOneSession;

    public bool IsShouldShowAd() => !IsOutOfTurn() && config.houseAdShowPercentage > Rand.Range(1, 100);

    public void MarkShowSuccess()
    {
        Stored.AddInt(key, 1);
        currentShowTimeInOneSession++;
    }
}
