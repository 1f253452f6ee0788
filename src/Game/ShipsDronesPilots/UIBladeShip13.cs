namespace Torvane;

/// <summary>A blade of ship 13 on a menu.</summary>
[StandIn]
public partial class UIBladeShip13 : Component
{
    public void ChangeImage(int skin) { }
}
