namespace Torvane;

/// <summary>Where parts of golden ships are put together.</summary>
[StandIn]
public partial class UIZarozed : SingletonPopup<UIZarozed>
{
    public static void Show(int shipIndex) { }
}
