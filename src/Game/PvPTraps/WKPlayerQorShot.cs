namespace Torvane;

/// <summary>The arrows of ship 4 while it is evolved.</summary>
[StandIn]
public class WKPlayerQorShot : Component
{
    public float baseDamage;
}
