namespace Torvane;

/// <summary>Armour that ends the player's bullets.</summary>
[StandIn]
public partial class WKObstructor : Component
{
    public bool destroyBull = true;
}
