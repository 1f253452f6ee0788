namespace Torvane;

public static partial class UIRewardAll
{
    /// <summary>Takes the sign of a video away for players who see none.</summary>
    [StandIn]
    public static void SetIconAds(Image icon) { }

    [StandIn]
    public static void Vibrate(int strength) { }
}
