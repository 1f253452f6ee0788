namespace Torvane;

public partial class WKEffectManager
{
    [StandIn]
    public static void PlayShieldDisruptEffect(Vector2 position) { }

    /// <summary>As many impacts of this kind live as the screen can bear.</summary>
    [StandIn]
    public static bool isMaxImpactCount(ImpactType type) => false;
}
