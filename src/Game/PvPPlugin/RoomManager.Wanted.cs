namespace Torvane;

public partial class RoomManager
{
    /// <summary>By how many percent enemies grow for who wins much.</summary>
    public static float impactHPOnWinPercentage;
}
