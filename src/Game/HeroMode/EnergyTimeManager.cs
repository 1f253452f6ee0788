namespace Torvane;

/// <summary>The clock of the play energy, on each screen that shows it.</summary>
[StandIn]
public partial class EnergyTimeManager : Component
{
    public static void UpdateText() { }

    public static bool CheckEnoughEnergy(int value) => ItemManager.GetPVPEnergy() >= value;

    /// <summary>Gives the energy that grew since the last time.</summary>
    public static void CountEnergyTime() { }

    public static void ClickShowInfoItem(TypeRewardAll kind) { }
}
