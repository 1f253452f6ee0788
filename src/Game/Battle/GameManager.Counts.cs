namespace Torvane;

/// <summary>What pilots and wings may do only so often in a battle.</summary>
public partial class GameManager
{
    public int countDieLostPower, countX2SuperTime;
}
