namespace Torvane;

public partial class HomeController
{
    /// <summary>The day of the daily gift.</summary>
    public int dayReturn;

    public Label txtLevelMax;

    /// <summary>The screen itself, without what lies over it.</summary>
    [StandIn]
    public Canvas canvas;

    /// <summary>Of the spin popup: a wheel turns, one of its panels is open, a chest is being opened, what a chest holds is on view.</summary>
    [StandIn]
    public bool isSpinning, isStaySpin, isOpenChest, isStayChest;

    [StandIn]
    public void CheckShowAvatar(bool isShow) { }

    /// <summary>The last popup is gone, and the ship and the avatar come back.</summary>
    [StandIn]
    public void OnGoBackToHome() { }
}
