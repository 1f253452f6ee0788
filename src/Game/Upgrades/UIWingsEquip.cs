namespace Torvane;

/// <summary>The wings of the ship on view.</summary>
[StandIn]
public partial class UIWingsEquip : Component
{
    public static UIWingsEquip instance;

    public void OnChangeShipIndex(int ship) { }
    public void OnClickOtherTab() { }
}
