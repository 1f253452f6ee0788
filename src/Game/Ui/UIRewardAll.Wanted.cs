namespace Torvane;

public static partial class UIRewardAll
{
    /// <summary>Takes the sign of a video away for players who see none.</summary>
    [StandIn]
    public static void SetIconAds(Image icon) { }

    /// <summary>
    /// For the back key, and before all popups are hidden: skips the flight of the rewards, or claims what is on view. False where nothing is shown.
    /// </summary>
    [StandIn]
    public static bool GoOn() => false;

    [StandIn]
    public static void Vibrate(int strength) { }
}
