namespace Torvane;

/// <summary>Says what an item is and does.</summary>
[StandIn]
public partial class UIItemInfo : Component
{
    public static UIItemInfo instance;

    public bool isShow;

    public void Show(TypeRewardAll item, bool isUnlock, bool special) { }
    public void ClickClose() { }
}
