namespace Torvane;

/// <summary>Shows what the player was given.</summary>
[StandIn]
public static partial class UIRewardAll
{
    public static Picture[] sprPilot = [];
    public static bool isShowPiece;
    public static int needMorePeace;
    /// <summary>The icon of each kind of reward, from the first on.</summary>
    public static List<Picture> sprItem;

    public static GearChestSO gearChestSO = new();

    /// <summary>Kinds and amounts, side by side.</summary>
    public static void ShowItem(int[] kinds, int[] amounts, string title = "") { }
}
