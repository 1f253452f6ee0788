namespace Torvane;

/// <summary>Short notices that go by themselves.</summary>
[StandIn]
public partial class ToastManager : Component
{
    public static void Show(string text, float duration = 0) => Log.Info(text);
}
