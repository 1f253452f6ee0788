namespace Torvane;

public partial class WKEffectAttacher
{
    public bool copyRot;

    [StandIn]
    public void SetFxColor(Color color, bool play = false) { }
}
