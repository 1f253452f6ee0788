namespace Torvane;

/// <summary>More side guns for ship 3, which aim with those of its skin.</summary>
public class WKShipSkin_3Sub_Ext : Component
{
    public static WKShipSkin_3Sub_Ext instance_3sub;

    public List<Transform> tGuns = [], tMuzzles = [];

    protected override void OnEnabled() => instance_3sub = this;
}
