using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>The fifteen languages to choose from.</summary>
[StandIn]
public partial class UIChooseLanguage : SingletonPopup<UIChooseLanguage>
{
    public static void Show() { }
}
