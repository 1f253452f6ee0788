namespace Torvane;

public partial class ItemInGamePlay
{
    public WKBomb_DragonfireStone dragonfireBomb;

    [StandIn]
    public void InitBomb() { }
}
