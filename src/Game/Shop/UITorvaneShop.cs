namespace Torvane;

/// <summary>The shop of the torvane mission.</summary>
[StandIn]
public partial class UITorvaneShop : SingletonPopup<UITorvaneShop>
{
    public static void Show() { }
}
