namespace Torvane;

/// <summary>Shows what the player was given. It gives nothing itself: grant first, then show.</summary>
[StandIn]
public partial class UIRewardAll : Singleton<UIRewardAll>
{
    // What the caller says of the next result, directly before he shows it.
    public static bool isShowEvent, isShowBonus, isShowPiece, isAllowShowSub;
    public static int[] itemShowPiece = new int[6];
    public static int needMorePeace, shipPieceType;

    /// <summary>The player wants to see the event; its screen opens and clears it.</summary>
    public static bool isGoEvent;

    public static Picture[] sprPilot = [];
    /// <summary>The icon of each kind of reward, from the first on.</summary>
    public static List<Picture> sprItem;
    public static GearChestSO gearChestSO = new();

    public static bool IsShowing() => false;

    /// <summary>Shows kinds of <see cref="TypeRewardAll"/> with their amounts, when what is on the screen was claimed.</summary>
    public static void ShowItem(IReadOnlyList<int> itemType, IReadOnlyList<int> valueItem, bool isRewardSub = false, bool isOnlyAnim = false, int typeSub = 0,
        string timeSub = "", int dayLeft = 0, string titleHeader = "", string cachedBindingToken = "", Action onClickClose = null) { }

    public static void ShowGold(int value, bool isOnlyAnim = false) { }

    public static void ShowCrystal(int value, bool isOnlyAnim = false) { }

    /// <summary>Letters of the big event, by their places in its word.</summary>
    public static void ShowLetter(IReadOnlyList<int> itemType, IReadOnlyList<int> valueItem, Action onClickClose) { }

    /// <summary>Only lets the icon fly in.</summary>
    public static void ShowOnlyAnim(TypeRewardAll typeReward) { }

    public static void ShowOnlyAnimNew(TypeRewardAll typeReward, TypeRewardAll typeGift, bool isShowPiece) { }

    /// <summary>Shows the sum of several results at once, without any flight.</summary>
    public static void ShowItemTotal(IReadOnlyList<int> itemType, IReadOnlyList<int> valueItem) { }

    /// <summary>Shows it after whatever is claimed next.</summary>
    public static void AddShowItemData(ShowItemData data) { }

    /// <summary>Offers the last result a second time for a video. Call it after the show that it belongs to.</summary>
    public static void ShowVideoX2(IEnumerator<Wait> doneActive, PlacementName where, bool isAnalyticShow) { }

    public static void ShowRewardSubscription() { }

    /// <summary>Two seconds long: an achievement is reached.</summary>
    public static void ShowAchivementNoti() { }

    public static void ClickClaim() { }

    public static void ClickSkipAnim() { }

    public static void ClickGoEvent() { }

    /// <summary>
    /// For the back key, and before all popups are hidden: skips the flight of the rewards, or claims what is on view. False where nothing is shown.
    /// </summary>
    public static bool GoOn() => false;

    public static Picture GetSprite(TypeRewardAll kind) => null;

    /// <summary>Takes the sign of a video away for players who see none.</summary>
    public static void SetIconAds(Image icon) { }

    public static TypeRewardAll GetTypeShipSkin(int ship, int skin) => default;

    public static TypeRewardAll GetTypeDroneSkin(int drone, int skin) => default;

    public static void Vibrate(int volume) { }
}
