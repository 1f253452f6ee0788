namespace Torvane;

public partial class WKCanvasHUD
{
    [StandIn]
    public void ShowDamageNumber(Vector2 position, int value) { }
}
