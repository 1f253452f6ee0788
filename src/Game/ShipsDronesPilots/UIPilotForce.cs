namespace Torvane;

/// <summary>The player's pilots, and who flies along.</summary>
[StandIn]
public partial class UIPilotForce : SingletonPopup<UIPilotForce>
{
    public static void Show() { }
}
