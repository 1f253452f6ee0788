namespace Torvane;

/// <summary>Keeps the plan of offers after battles.</summary>
public class AdmobManager : TSingleton<AdmobManager>
{
    public AdShowHandler handler = new("nnni", maxDelayCountToEnableShowAd: 2, minLevel: 5);
}
