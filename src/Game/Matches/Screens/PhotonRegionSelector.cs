namespace Torvane;

/// <summary>Decides in which region the player meets others: the one that the tuning names for all, the one that he chose, or the one of his country.</summary>
public sealed class PhotonRegionSelector : Component
{
    /// <summary>The name in English, and the code by which the rooms' service knows the region. The numbers of the tuning count from 1.</summary>
    public static readonly (string Name, string Code)[] regionNames = [("US West", "usw"), ("Asia", "asia")];

    const int UsWest = 6, Asia = 2;

    static PhotonRegionSelector instance;

    /// <summary>The region last asked for.</summary>
    public string connectedTo;

    public static bool HasInstance => instance != null;

    public static PhotonRegionSelector Instance =>
        instance != null ? instance : instance = Singletons.Create<PhotonRegionSelector>(nameof(PhotonRegionSelector), keep: true);

    /// <summary>Where the player meets others from now on; also before he has met any.</summary>
    public static string Choice =>
        Config.enfDefReg ? CodeOf(Config.defRegion) : Config.canSelectReg && IsKnown(Stored) ? Stored : GetPhotonRegionFromCountryCode(GetUserCountryCode());

    /// <summary>Whether people of that country look for their rivals where the player does.</summary>
    public static bool IsNear(string country) => GetPhotonRegionFromCountryCode(country ?? "") == Choice;

    public static string RegionName => NameOf(HasInstance ? instance.connectedTo : null);

    static PvpConfig Config => PvpConfig.instance;

    static string Stored => WKEncryptedData.GetString(GAMESTATE.SELECTED_REGION).ToLowerInvariant();

    public static string GetUserCountryCode() => FlagManager.GetMyContryCode() is { Length: > 0 } code && code != "unknown" ? code : "US";

    public static string GetPhotonRegionFromCountryCode(string country)
    {
        country = country.ToUpperInvariant();
        return Config.uswRegion.Contains(country) ? CodeOf(UsWest) : Config.asiaRegion.Contains(country) ? CodeOf(Asia) : CodeOf(Config.defRegion);
    }

    /// <summary>The link to the rooms was lost on one of the screens, which have numbers.</summary>
    public static void ReportLoss(int screen)
    {
        AnalysticManager.LogEvent($"Disconnect {RegionName} {screen}");
        UpdateProfileBehaviour.OnDisconnect(Choice == CodeOf(Asia) ? Asia : UsWest, screen);
    }

    public void Init()
    {
        Log.Info("Init PhotonRegionSelector");
        ConnectToPhotonRegion(Choice);
    }

    public void ConnectToPhotonRegion(string region)
    {
        if (Config.enfDefReg)
            region = CodeOf(Config.defRegion);
        if (region == connectedTo || !IsKnown(region))
            return;
        connectedTo = region;
        WKEncryptedData.SetString(GAMESTATE.SELECTED_REGION, region);
        if (UISetting.hasInstance)
            UISetting.Instance.UpdateRegion();
    }

    /// <param name="code">In small or in capital letters.</param>
    public void SelectRegion(string code) => ConnectToPhotonRegion(code.ToLowerInvariant());

    static string CodeOf(int region) => region == Asia ? "asia" : "usw";

    static bool IsKnown(string code) => Array.Exists(regionNames, region => region.Code == code);

    /// <summary>As the player reads it, in his language.</summary>
    internal static string TitleOf(string code) => code == "asia" ? Text("txt_region_asia") : Text("txt_region_usw");

    static string NameOf(string code) => Array.Find(regionNames, region => region.Code == code).Name ?? regionNames[0].Name;
}
