namespace Torvane;

/// <summary>Tuning of the gear chest.</summary>
[StandIn]
public partial class GearChestSO
{
    public int[] expLevel = [0, 10, 20, 40, 80, 150, 300, 600, 1000, 1500];
}
