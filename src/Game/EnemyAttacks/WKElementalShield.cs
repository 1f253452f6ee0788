namespace Torvane;

/// <summary>A shield of ice or fire, while the shield booster lasts.</summary>
[StandIn]
public partial class WKElementalShield : Component
{
    public static WKElementalShield instance;

    public bool isActivated;

    public void Activate(bool on) => isActivated = on;
}
