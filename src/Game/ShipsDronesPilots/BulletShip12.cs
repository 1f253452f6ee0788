namespace Torvane;

/// <summary>What the shots of ship 12 do beyond hitting.</summary>
[StandIn]
public partial class BulletShip12 : Component
{
    public void OnCollideWithEnemy(float damage) { }
}
