namespace Torvane;

/// <summary>What a player has reached in past seasons.</summary>
[StandIn]
public partial class UIDialogSeasonHistory : SingletonPopup<UIDialogSeasonHistory>
{
    /// <param name="points">Of each season, the last one first; null for the player's own.</param>
    public static void Show(int[] points) { }
}
