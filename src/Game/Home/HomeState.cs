namespace Torvane;

// What the home screen remembers of this run.
public partial class ItemManager
{
    /// <summary>Visits.</summary>
    public static int countGoHome;

    /// <summary>The first purchase was offered.</summary>
    public static bool isShowFirstInapp;

    /// <summary>The sale of this run was offered.</summary>
    public static bool isShowSaleSession;

    /// <summary>Crystals are doubled today.</summary>
    public static bool isBlackFriday;

    /// <summary>1 once the hangar was opened from here, 2 once it has pointed out a ship.</summary>
    public static int clickUpgradeHome;

    /// <summary>1 for each notice below the top bar that was tapped.</summary>
    public static readonly int[] clickNotiPopup = new int[5];

    /// <summary>Signing in pays gold, which an event promises; other ways to sign in clear it.</summary>
    public static bool isLoginFBInvite;
}

public partial class GAMESTATE
{
    /// <summary>A friend who came online was announced.</summary>
    public static bool notiUserOnline;

    /// <summary>A new version was offered.</summary>
    public static bool isCheckUpdate;
}
