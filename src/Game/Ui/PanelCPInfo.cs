namespace Torvane;

/// <summary>Tells what the combat power is made of.</summary>
[StandIn]
public partial class PanelCPInfo : SingletonPopup<PanelCPInfo>
{
    public static void Show() { }
}
