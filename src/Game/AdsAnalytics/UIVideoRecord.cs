namespace Torvane;

/// <summary>The videos of the day.</summary>
[StandIn]
public partial class UIVideoRecord : SingletonPopup<UIVideoRecord>
{
    public static void Show() { }
}
