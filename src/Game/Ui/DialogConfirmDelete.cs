using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Asks for a word to be typed before something is lost for good.</summary>
[StandIn]
public partial class DialogConfirmDelete : SingletonPopup<DialogConfirmDelete>
{
    public static void Show(string title = "Delete Account", string content = "Are you sure?", string confirmWord = "DELETE", Action OnYesAction = null,
        Action OnNoAction = null, Align align = Align.Center, int fontSize = 25, float lineSpacing = 2, string btnConfirm = "Delete") => OnNoAction?.Invoke();
}
