namespace Torvane;

/// <summary>Hearts that count for the player.</summary>
[StandIn]
public partial class TrapAngelHeart : Component
{
    /// <summary>Takes the attack of a ship in place of the player.</summary>
    public bool BlockShipWing27() => false;

    /// <param name="minusHeart">It costs a heart.</param>
    public bool BlockWingWing27(bool minusHeart) => false;

    public bool BlockDroneWing27() => false;

    public int TotalHeart;

    public void ActivateMain() { }
}
