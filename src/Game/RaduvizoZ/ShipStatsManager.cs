namespace Torvane;

/// <summary>The ship's statistics in the roguelite mode.</summary>
[StandIn]
public partial class ShipStatsManager : Component
{
    /// <summary>The weapon that the ship has mounted.</summary>
    public int weapon;

    public static ShipStatsManager Instance;

    public int Level;

    public float Hp;

    public int GetWaveSkillPoint(int wave) => 0;

    protected override void OnWake() => Instance = this;
}
