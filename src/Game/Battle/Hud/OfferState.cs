namespace Torvane;

// What the game has offered in this run, so that it offers no more than a player likes.
public partial class ItemManager
{
    /// <summary>The step of the round of offers after battles. With one offer a day it takes weeks to come round.</summary>
    public static int typeInappShow
    {
        get => WKEncryptedData.GetInt("TypeInappShow");
        set => WKEncryptedData.SetInt("TypeInappShow", value);
    }

    /// <summary>A subscription was offered.</summary>
    public static bool isShowedSub;

    /// <summary>Campaign levels lost in a row; an offer or a victory clears them.</summary>
    public static int countLoseCampaign;

    /// <summary>1 once the player went from a battle's end to the hangar.</summary>
    public static int clickUpgradeGame;

    /// <summary>1 while gold can still be doubled by a video, 2 once it is. Each battle begins with 0.</summary>
    public static int checkWatchVideoBonus;

    /// <summary>1 when gold was missing, for the offer of a video, which clears it.</summary>
    public static int typeShowEnoughAds;

    /// <summary>The pack of the best sale, as the store answers; 0 is none.</summary>
    public static int packBestSaling;

    /// <summary>The ship that is recommended, by its number. Whoever points one out sets it, the hangar shows it, and both clear it.</summary>
    public static int shipRecommend;

    /// <summary>The recommended ship is shown after a battle, not before one.</summary>
    public static bool isRecommendShowFirst = true;

    /// <summary>The talent that is recommended, by its number; the page of talents clears it.</summary>
    public static int cardRecommend;
}
