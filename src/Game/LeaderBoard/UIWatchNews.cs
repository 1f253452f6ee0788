/*
 * Accepts a list of news entries and displays none.
 */
namespace Torvane.TZScript.UI;

/// <summary>The news.</summary>
[StandIn]
public partial class UIWatchNews : SingletonPopup<UIWatchNews>
{
    public static void Show(IReadOnlyList<object> entries) { }
}
