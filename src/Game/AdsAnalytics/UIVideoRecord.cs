namespace Torvane;

/// <summary>The videos of the day.</summary>
[StandIn]
public static partial class UIVideoRecord
{
    public static void Show() { }
}
