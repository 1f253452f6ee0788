namespace Torvane;

/// <summary>Named explosions that hurt one of the two sides.</summary>
[StandIn]
public partial class WKExplosionManager : Component
{
    public static void ExplodeAt(bool isEnemy, Vector2 position, int radius, string fxName, float damage) { }
}
