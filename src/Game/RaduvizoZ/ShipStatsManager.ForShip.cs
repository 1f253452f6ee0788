/*
 * Adds Hp to the ship's statistics as a plain public field.
 */
namespace Torvane;

public partial class ShipStatsManager
{
    public float Hp;
}
