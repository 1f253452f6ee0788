namespace Torvane;

/// <summary>Runs one live match.</summary>
[StandIn]
public partial class PVPBaseController : Component
{
    public void CheckBuyBoosters() { }
}
