using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>
/// The question that every screen asks with: <c>DialogConfirm.Show(text, Yes)</c>. With an action for yes it has two buttons, without one
/// a single OK. The action runs once the dialog is gone, so it may open the next one.
/// </summary>
[StandIn]
public partial class DialogConfirm : SingletonPopup<DialogConfirm>
{
    /// <param name="bgCallNo">Closing it by the back key or beside the dialog counts as no.</param>
    /// <param name="isRed">The No button is red instead of green.</param>
    public static void Show(string content, Action OnYesAction = null, Action OnNoAction = null, string title = "", Align align = Align.Center,
        int fontSize = 30, float lineSpacing = 2, Action<bool> OnDontAskAgain = null, string yesLabel = null, string noLabel = null, string okLabel = null,
        float yesWidth = 214, float noWidth = 214, float okWidth = 280, bool bgCallNo = true, bool isRed = false) => OnNoAction?.Invoke();
}
