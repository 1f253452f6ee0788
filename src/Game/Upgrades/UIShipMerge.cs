namespace Torvane;

/// <summary>Merges ships in a battle.</summary>
[StandIn]
public partial class UIShipMerge : Component
{
    public static UIShipMerge instance;

    /// <summary>The indexes of the two ships that are collected for a merge; -1 is none.</summary>
    public int[] stakingShip = [-1, -1];

    protected override void OnWake() => instance = this;

    public void ShowUIMerge() { }
}
