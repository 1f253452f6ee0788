namespace Torvane;

/// <summary>Several shots that are tuned as one.</summary>
[StandIn]
public partial class WKShotGroupSetting : Component
{
    public void Apply(WKBossVariant_ShotSetting setting) { }
}
