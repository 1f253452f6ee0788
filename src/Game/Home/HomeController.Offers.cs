namespace Torvane;

// Offers that come up by themselves, and the buttons that bring them back.
public partial class HomeController
{
    public bool allowBestSale;

    [StandIn]
    public void CheckStartpackOrSale() { }

    [StandIn]
    public void ActiveSalePack(bool isShowBackHome, bool isShowNow) { }

    [StandIn]
    public void ClickStartpack() { }

    [StandIn]
    public void ClickBestSale() { }

    [StandIn]
    static IEnumerator<Wait> WaitCheckBestSale()
    {
        yield break;
    }
}
