namespace Torvane;

public partial class WKEffectManager
{
    [StandIn]
    public static void PlayShieldDisruptEffect(Vector2 position) { }
}
