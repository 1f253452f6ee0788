namespace Torvane;

/// <summary>Tells which two ships a ship is made of.</summary>
[StandIn]
public partial class UIShipMergeInfo : SingletonPopup<UIShipMergeInfo>
{
    public static void Show(int ship) { }
}
