namespace Torvane;

/// <summary>One pack on sale.</summary>
[StandIn]
public static partial class DialogSaleItem
{
    public static void Show(int pack, bool isSale, Action whenClosed) => whenClosed?.Invoke();

    /// <summary>The pack of the day.</summary>
    public static void ShowRandom(Action whenClosed, bool isSale) => whenClosed?.Invoke();
}
