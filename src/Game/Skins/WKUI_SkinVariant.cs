namespace Torvane;

/// <summary>Offers the variants of a skin.</summary>
[StandIn]
public partial class WKUI_SkinVariant : Component
{
    public void ShowVar(WKShipSkin skin) { }
    public void Hide() => Host.SetActive(false);
}
