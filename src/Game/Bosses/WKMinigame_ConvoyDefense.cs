namespace Torvane;

/// <summary>A convoy that the player has to bring through.</summary>
[StandIn]
public partial class WKMinigame_ConvoyDefense : Component
{
    public static WKMinigame_ConvoyDefense instance;

    public void OnPlayerRevived() { }
}
