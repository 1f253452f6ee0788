/*
 * Exposes a content object through a shared instance; its methods for ships and energy change
 * nothing.
 */
namespace Torvane;

/// <summary>The expert items in the hangar.</summary>
[StandIn]
public partial class UIInventory : Component
{
    public static UIInventory instance;

    public SceneObject content;

    public void SetEXPByShip(int ship) { }
    public void SetInfoSlotByShip(int ship) { }
    public void SetActiveEnergy() { }
}
