namespace Torvane;

// What the hero mode is played with.
public partial class ItemManager
{
    /// <summary>The hero world that was chosen last, from 1; 0 before the first choice.</summary>
    public static int planetHero;
}

public partial class GAMESTATE
{
    /// <summary>Who follows when the first ship of a squad falls.</summary>
    public static int[] ListShipBackUp { get => Sortie.Now.squad; set => Sortie.Now.squad = value; }

    /// <summary>How much of the stones a level gives.</summary>
    public const float heroStoneRate = 0.5f;

    /// <summary>The levels that give stones of the first kind.</summary>
    public static readonly int[] heroStone1Levels = [1, 5, 9];

    /// <summary>The levels that give stones of the second kind.</summary>
    public static readonly int[] heroStone2Levels = [3, 7];

    /// <summary>The levels that give crystals.</summary>
    public static readonly int[] heroCrystalLevels = [2, 4, 6, 8, 10];
}
