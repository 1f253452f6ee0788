namespace Torvane;

/// <summary>When advertisements may come.</summary>
[StandIn]
public class AdsConfig : WKRemoteScriptableObject<AdsConfig>;
