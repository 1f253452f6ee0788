namespace Torvane;

/// <summary>Merges ships in a battle.</summary>
[StandIn]
public partial class UIShipMerge : Component
{
    public static UIShipMerge instance;

    protected override void OnWake() => instance = this;
}
