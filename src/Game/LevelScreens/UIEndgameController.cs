namespace Torvane;

/// <summary>The result of a battle: what it brought, and the ways on.</summary>
[StandIn]
public partial class UIEndgameController : Component
{
    public bool isWin;
}
