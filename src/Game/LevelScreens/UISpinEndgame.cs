namespace Torvane;

/// <summary>The wheel at the end of a level.</summary>
[StandIn]
public static partial class UISpinEndgame
{
    public static void Show(Action whenClosed) => whenClosed?.Invoke();
}
