namespace Torvane;

// What the hangar tells the items of the ship on view.
public partial class UIInventory
{
    [StandIn]
    public void SetEXPByShip(int ship) { }

    [StandIn]
    public void SetInfoSlotByShip(int ship) { }

    [StandIn]
    public void SetActiveEnergy() { }
}
