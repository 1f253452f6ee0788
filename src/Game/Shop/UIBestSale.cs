/*
 * Shows nothing and calls whenClosed at once, so the caller's sequence goes on.
 */
namespace Torvane;

/// <summary>The best sale.</summary>
[StandIn]
public static partial class UIBestSale
{
    public static void Show(int pack, Action whenClosed) => whenClosed?.Invoke();
}
