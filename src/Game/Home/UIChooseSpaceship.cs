using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Lends the player a better ship for one battle: for a pass, for gold or for crystals.</summary>
public partial class UIChooseSpaceship : SingletonPopup<UIChooseSpaceship>
{
    /// <summary>Who asks: the preparation of a level, that of the world boss, or that of the clan boss.</summary>
    public const int ForLevel = 0, ForWorldBoss = 1, ForClanBoss = 2;

    [StandIn]
    public static void Show(int isBossWorld) { }

    [StandIn]
    public void ClickClose() { }
}
