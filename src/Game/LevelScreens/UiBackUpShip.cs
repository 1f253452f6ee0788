namespace Torvane;

/// <summary>Offers to fight on in another ship.</summary>
[StandIn]
public partial class UiBackUpShip : Singleton<UiBackUpShip>
{
    public void ClickSkip() { }
}
