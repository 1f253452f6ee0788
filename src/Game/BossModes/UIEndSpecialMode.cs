namespace Torvane;

/// <summary>The result of a special mission.</summary>
[StandIn]
public partial class UIEndSpecialMode : Component
{
    public static UIEndSpecialMode instance;

    public void ClickHome() { }
}
