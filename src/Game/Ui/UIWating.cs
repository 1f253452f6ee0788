using System.Runtime.CompilerServices;
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Holds the player back while a service answers. It ends with an error to show, or with what comes next.</summary>
[StandIn]
public partial class UIWating : SingletonPopup<UIWating>
{
    public static void Show() => GAMESTATE.isWaitting = true;

    public static void Hide(string error, Action yes = null, string titile = "")
    {
        GAMESTATE.isWaitting = false;
        DialogConfirm.Show(error, yes, yes, titile);
    }

    [OverloadResolutionPriority(1)]
    public static void Hide(Action hideAction = null, string titile = "")
    {
        GAMESTATE.isWaitting = false;
        hideAction?.Invoke();
    }
}
