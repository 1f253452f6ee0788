namespace Torvane;

/// <summary>Tells what golden ships are.</summary>
[StandIn]
public partial class UIZarozedInfo : SingletonPopup<UIZarozedInfo>
{
    public static void Show() { }
}
