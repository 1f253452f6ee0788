namespace Torvane;

/// <summary>Battles with what is lent for one play.</summary>
public partial class GameManager
{
    [StandIn]
    public void CheckRetrySkinShip() { }

    [StandIn]
    public void ReUpdateSkin() { }

    [StandIn]
    public IEnumerator<Wait> EndTrial() => Nothing();
}
