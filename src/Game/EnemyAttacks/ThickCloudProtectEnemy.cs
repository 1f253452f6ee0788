namespace Torvane;

/// <summary>A cloud that protects the enemies in it.</summary>
[StandIn]
public partial class ThickCloudProtectEnemy : Component
{
    public float damageReduction = 1;

    public bool IsProtecting(Enemy enemy) => false;
}
