namespace Torvane;

/// <summary>Offers the matrix pack that the battle's screen has drawn.</summary>
[StandIn]
public static partial class UIBuyMatrix
{
    public static void Show(Action whenClosed) => whenClosed?.Invoke();
}
