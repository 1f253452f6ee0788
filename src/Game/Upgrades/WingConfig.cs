namespace Torvane;

/// <summary>Tuning of the super wings.</summary>
[StandIn]
public partial class WingConfig : WKRemoteScriptableObject<WingConfig>
{
}
