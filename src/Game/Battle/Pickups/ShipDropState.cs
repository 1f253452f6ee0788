namespace Torvane;

// When which ship fell in this battle, which decides about the next. GameManager.ResetShipDrops begins each battle anew.
public partial class GAMESTATE
{
    /// <summary>How often each ship fell since the player last flew it, by its bullets.</summary>
    public static readonly int[] turnDropSpaceShip = new int[15];

    /// <summary>How many ships were drawn.</summary>
    public static int turnPercentDropSpaceShip;

    /// <summary>When each ship fell last, in seconds of the battle.</summary>
    public static float[] listTimeDropShip = new float[15];

    /// <summary>When any ship fell last.</summary>
    public static float timePreriousDropShip;

    /// <summary>When a power bonus fell last.</summary>
    public static float LastTimeBuffDrop;

    /// <summary>How much more often the player's best ship falls: each level of its card brings a bit.</summary>
    public static float percentLuckyShip => 1 + 0.05f * Cards.Level(Cards.LuckyShip);
}
