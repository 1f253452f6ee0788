namespace Torvane;

/// <summary>What the parts of a battle tell one another about drones, pilots and wings.</summary>
public partial class GameManager
{
    /// <summary>The drones that fly at the ship's sides, by number; 0 is none.</summary>
    public int miniLeft, miniRight;

    // What pilots and wings may do only so often.
    public int countDieLostPower, countX2SuperTime;
}
