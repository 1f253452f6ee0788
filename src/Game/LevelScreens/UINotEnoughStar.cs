using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Tells a player that a level or a difficulty wants more stars than he has.</summary>
public partial class UINotEnoughStar : SingletonPopup<UINotEnoughStar>
{
    public Label txtStar, txtStarRequire;

    [StandIn]
    public static void Show(int star, int starRequire) { }
}
