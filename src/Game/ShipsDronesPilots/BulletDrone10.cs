/*
 * Holds the damage of a shot as one public number.
 */
namespace Torvane;

[StandIn]
public partial class BulletDrone10 : Component
{
    public float damage;
}
