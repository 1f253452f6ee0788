namespace Torvane;

/// <summary>The nests of the dragon-nest event.</summary>
[StandIn]
public partial class DragonNestAssetData : WKRemoteScriptableObject<DragonNestAssetData>
{
}
