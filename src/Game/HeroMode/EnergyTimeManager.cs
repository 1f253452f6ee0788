namespace Torvane;

/// <summary>The clock of the play energy.</summary>
[StandIn]
public static partial class EnergyTimeManager
{
    public static void UpdateText() { }

    public static bool CheckEnoughEnergy(int energy) => ItemManager.GetPVPEnergy() >= energy;
}
