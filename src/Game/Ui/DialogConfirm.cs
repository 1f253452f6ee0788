namespace Torvane;

/// <summary>The question that every screen asks with.</summary>
[StandIn]
public static partial class DialogConfirm
{
    public static bool hasInstance => false;

    /// <summary>Without a screen to ask on, the answer is the safe one.</summary>
    public static void Show(string content, Action OnYesAction = null, Action OnNoAction = null, string title = "") => OnNoAction?.Invoke();
}
