namespace Torvane;

/// <summary>The pack of the first three days.</summary>
[StandIn]
public static partial class UIStarterPack3Day
{
    public static void Show(Action whenClosed) => whenClosed?.Invoke();
}
