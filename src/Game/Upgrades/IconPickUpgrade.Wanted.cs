namespace Torvane;

public partial class IconPickUpgrade
{
    /// <summary>The back key leaves the skins of the ship on view. False where they are not open.</summary>
    [StandIn]
    public bool CloseSkinView() => false;
}
