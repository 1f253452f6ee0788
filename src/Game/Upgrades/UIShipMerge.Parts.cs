namespace Torvane;

public partial class UIShipMerge
{
    /// <summary>The indexes of the two ships that are collected for a merge; -1 is none.</summary>
    public int[] stakingShip = [-1, -1];
}
