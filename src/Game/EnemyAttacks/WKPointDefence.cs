namespace Torvane;

/// <summary>A turret that shoots enemy bullets down.</summary>
[StandIn]
public partial class WKPointDefence : Component
{
    public void Activate(bool isOn) { }
}
