namespace Torvane;

public partial class ItemInGamePlay
{
    public WKBomb_DragonfireStone dragonfireBomb;

    /// <summary>What is left of each in this battle.</summary>
    public int bombUseCount = 1, shieldUseCount = 1, supportUseCount = 1;

    [StandIn]
    public void InviClick(bool forced) { }

    [StandIn]
    public void SupportClick(bool forced) { }

    [StandIn]
    public void InitBomb() { }
}
