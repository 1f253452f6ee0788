namespace Torvane;

public partial class HomeController
{
    /// <summary>The day of the daily gift.</summary>
    public int dayReturn;

    public Label txtLevelMax;

    [StandIn]
    public void CheckShowAvatar(bool isShow) { }
}
