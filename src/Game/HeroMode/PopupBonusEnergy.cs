using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Offers energy for a video or for crystals.</summary>
[StandIn]
public partial class PopupBonusEnergy : SingletonPopup<PopupBonusEnergy>
{
    public static void Show() { }
}
