using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>What support asks for: the device's id and the game's version.</summary>
[StandIn]
public partial class AboutUs : SingletonPopup<AboutUs>
{
    public static void Show() { }
}
