namespace Torvane;

/// <summary>Short notices that slide in, stay a moment and go by themselves: <c>ToastManager.Show(text)</c>.</summary>
[StandIn]
public partial class ToastManager : Component
{
    /// <param name="duration">In seconds; 0 is one second.</param>
    public static void Show(string content, float duration = 0) => Log.Info(content);
}
