namespace Torvane;

/// <summary>A drone's beam, which stays on its target.</summary>
[StandIn]
public partial class BulletDrone8 : Component
{
    public float damage;
    public bool multWithBullLvl;
}
