namespace Torvane;

// What stands on the screen, for the shop's buttons and the back key, which must wait for it. What is more than the popup's being there is a flag that it sets
// and clears.
public partial class ItemManager
{
    /// <summary>The home screen is in front: it sets this, whatever leads away clears it.</summary>
    public static bool isHome;

    /// <summary>The screen to which the page of the VIP levels leads back; the back key clears it.</summary>
    public static string sceneAfterBack = "";

    /// <summary>A finger points the way.</summary>
    public static bool isTutorial;

    /// <summary>The page of the VIP levels.</summary>
    public static bool isVipShow => VipController.instance != null;

    /// <summary>The shop.</summary>
    public static bool isDialogInappShow => DialogInapp.hasInstance;

    /// <summary>The dialog that sells what is missing for a purchase.</summary>
    public static bool isShowNotEnough => UIDialogBuyItem.hasInstance || InviteFriends.hasInstance;

    /// <summary>The gifts of the day, while one is waiting.</summary>
    public static bool isShowDailyGift;

    /// <summary>A gift of the day is shown; the popup of rewards clears it.</summary>
    public static bool isRewardDailyGift;

    /// <summary>Stones are being fused.</summary>
    public static bool isUsingFusion;

    /// <summary>The gift before another try.</summary>
    public static bool isShowRetryBooster => UIRetryBooster.hasInstance;

    /// <summary>A new chest.</summary>
    public static bool isNewChest;

    /// <summary>The frozen gift, or the ship that is recommended in its place.</summary>
    public static bool isFrozenChest;

    /// <summary>The question for a rating.</summary>
    public static bool isShowRate => DialogRateGame.hasInstance;

    /// <summary>The wheel after a level turns, or shows what it gave.</summary>
    public static bool isSpiningEndgame;

    /// <summary>The wheel of the endless mode.</summary>
    public static bool isSpiningEndless;
}

public partial class GAMESTATE
{
    /// <summary>The game waits for an answer, or for the player to choose a pilot.</summary>
    public static bool isWaitting;

    /// <summary>The menu in which a paused battle asks for a video.</summary>
    public static bool isPauseAds => DialogPauseAds.hasInstance;
}
