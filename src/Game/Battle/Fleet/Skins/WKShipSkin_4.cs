namespace Torvane;

/// <summary>The skins of ship 4, which show the missile that leaves next.</summary>
public class WKShipSkin_4 : WKShipSkin
{
    public static WKShipSkin_4 ship4Instance;

    public SpriteRenderer[] missileRenderers = [];

    protected override void OnEnabled()
    {
        ship4Instance = this;
        base.OnEnabled();
    }
}
