namespace Torvane;

/// <summary>The result of a drone's mission.</summary>
[StandIn]
public partial class UIEndDroneSpecial : Component
{
    public static UIEndDroneSpecial instace;

    public void ClickHome() { }
}
