namespace Torvane;

/// <summary>The hangar.</summary>
[StandIn]
public partial class IconPickUpgrade : Component
{
    public static IconPickUpgrade instance;
    public static int _index;           // the number of the ship that it shows

    public SceneObject fxSkinShip;      // sparkles
    public WKUI_SkinVariant skinVariant;
    public AudioSource asEvolveSwitchBack;
}
