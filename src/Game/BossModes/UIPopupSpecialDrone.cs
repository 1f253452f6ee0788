namespace Torvane;

/// <summary>Prepares a mission of a drone.</summary>
[StandIn]
public static partial class UIPopupSpecialDrone
{
    public static void Show(int drone) => WaitScene.LoadScene("Level");
}
