namespace Torvane;

// What is lent for another try after a defeat. UIRetryBooster draws it; its battle uses it up, and the home screen takes back the rest. 0 is nothing.
public partial class ItemManager
{
    /// <summary>The booster, by its place in the draw.</summary>
    public static int retryBooster;

    /// <summary>The skin, and the ship that wears it.</summary>
    public static int retryShip, retrySkin;

    /// <summary>The drone, by its number.</summary>
    public static int retryDrone;

    /// <summary>The player has pressed the advice to take this booster of his own along: the preparation chooses it, and clears this.</summary>
    public static TypeRewardAll advisedBooster;
}
