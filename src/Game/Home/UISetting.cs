using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>The settings: sound, controls, language and the player's account.</summary>
[StandIn]
public partial class UISetting : SingletonPopup<UISetting>
{
    public static void Show() { }

    public void ChangeLanguage(int indexLanguage) { }

    public void UpdateText() { }
}
