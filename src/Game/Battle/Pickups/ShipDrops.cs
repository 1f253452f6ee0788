namespace Torvane;

/// <summary>How ships fall among the other pickups.</summary>
record struct ShipDrops()
{
    /// <summary>In percent, how much of what falls by chance may be one.</summary>
    public int Share = 50;

    /// <summary>In percent, how often it is more power after all while the weapon can grow; 100 is always.</summary>
    public int Power = 40;

    /// <summary>In percent, by how much each wave makes the later ships likelier; null where all are alike.</summary>
    public float? LaterByWave = 20;

    /// <summary>The first ones of a battle are among the earlier ships.</summary>
    public bool BeginsEarly = false;

    /// <summary>Seconds after one in which the next is rare.</summary>
    public float Pause = 20;

    /// <summary>What the player has won lately, where that keeps the strong ships away.</summary>
    public float Wealth = 0;
}
