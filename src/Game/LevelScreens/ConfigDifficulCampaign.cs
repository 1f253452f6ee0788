using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Lets the player choose how hard a level is to be, and start it.</summary>
public partial class ConfigDifficulCampaign : SingletonPopup<ConfigDifficulCampaign>
{
    /// <summary>0 easy, 1 medium, 2 hard.</summary>
    public int index;

    [StandIn]
    public static void Show() { }
}
