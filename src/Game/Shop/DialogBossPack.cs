namespace Torvane;

/// <summary>The pack that follows each four bosses.</summary>
[StandIn]
public static partial class DialogBossPack
{
    public static void Show(int pack, Action whenBought, Action whenClosed) => whenClosed?.Invoke();
}
