namespace Torvane;

/// <summary>The shop.</summary>
[StandIn]
public partial class DialogInapp : SingletonPopup<DialogInapp>
{
    /// <summary>Tabs: 0 coins, 1 packs, 2 items, 3 crystals.</summary>
    public static void Show(int tab, bool isOverlay, Action whenClosed, float scroll) => whenClosed?.Invoke();
}
