namespace Torvane;

public partial class BonusMiniController
{
    /// <param name="index">Of the drone, from 0.</param>
    [StandIn]
    public static void ShowDrone(int index) { }

    [StandIn]
    public void SetType(int drone) { }
}
