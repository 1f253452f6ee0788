namespace Torvane;

// What the introductions of new modes point at.
public partial class HomeController
{
    [StandIn]
    public Transform canvasHome;

    [StandIn]
    public RectTransform bottomRect;

    [StandIn]
    public Button btnMultiplayer, btnLeader, btnUpgrade, btnDailyTask, btnShop, btnCard;
}
