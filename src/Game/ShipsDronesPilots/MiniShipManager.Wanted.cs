/*
 * Keeps the left and right blade of ship 13 on the drone manager.
 */
namespace Torvane;

public partial class MiniShipManager
{
    public BladeShip13 blade13Left, blade13Right;
}
