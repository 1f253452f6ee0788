namespace Torvane;

/// <summary>Exchanges pieces of cards, once.</summary>
[StandIn]
public class UITransferStone : SingletonPopup<UITransferStone>
{
    public static void Show() { }
}
