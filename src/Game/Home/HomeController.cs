namespace Torvane;

/// <summary>The home screen: the player's ship, and the ways to everything else.</summary>
[StandIn]
public partial class HomeController : Singleton<HomeController>
{
    /// <summary>The day of the daily gift, 1 to 28; 0 before the first.</summary>
    public static int dayReturn;

    public static bool loaded;

    /// <summary>The screen itself, without what lies over it.</summary>
    public Canvas canvas;

    /// <summary>Of the spin popup: a wheel turns, one of its panels is open, a chest is being opened, what a chest holds is on view.</summary>
    public bool isSpinning, isStaySpin, isOpenChest, isStayChest;

    public Label txtLevelMax, txtPvPPoint;

    /// <summary>Popups hide the avatar while they cover it.</summary>
    public void CheckShowAvatar(bool isShow) { }

    /// <summary>The last popup is gone, and the ship and the avatar come back.</summary>
    public void OnGoBackToHome() { }

    public void ShowHomeVideo() { }
    public void CheckBattlePass() { }
    public void CheckNotiBattlePass() { }
    public void CheckDailyQuest() { }
    public void GoMulti() { }
    public void GoClan() { }
    public void ClickClan() { }
    public void ClickUpgrade() { }
    public static void EnterClan() { }
}
