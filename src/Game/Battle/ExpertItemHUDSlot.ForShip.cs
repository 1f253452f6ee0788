/*
 * Gives the slot a DeactivateSlot that does nothing when called.
 */
namespace Torvane;

public partial class ExpertItemHUDSlot
{
    [StandIn]
    public void DeactivateSlot() { }
}
