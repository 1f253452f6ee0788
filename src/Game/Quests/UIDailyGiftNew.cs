namespace Torvane;

/// <summary>The gift of each day. It is handed out where <see cref="HomeController.TakeDailyGift"/> allows it.</summary>
[StandIn]
public partial class UIDailyGiftNew : SingletonPopup<UIDailyGiftNew>
{
    public static void Show(int day, bool showClose) { }

    /// <summary>What may follow the gift: an offer.</summary>
    public static void ShowPopupInapp() { }
}
