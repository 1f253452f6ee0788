namespace Torvane;

public partial class BonusMiniController
{
    [StandIn]
    public void SetType(int drone) { }
}
