namespace Torvane;

public partial class GameContext
{
    public bool enableDropShipTutorial;    // its boss has been promised a ship to drop

    /// <summary>The kills of the tutorial at which power-ups drop, and the next of them.</summary>
    public int[] tutorialWave1BonusIndexConfig = [3, 8, 14], tutorialWave2BonusIndexConfig = [5, 12];
    public int nextBonusIndex;
}
