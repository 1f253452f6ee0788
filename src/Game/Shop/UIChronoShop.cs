namespace Torvane;

/// <summary>The shop whose goods change with time.</summary>
[StandIn]
public partial class UIChronoShop : SingletonPopup<UIChronoShop>
{
    public static void Show() { }
}
