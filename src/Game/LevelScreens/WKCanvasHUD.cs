namespace Torvane;

/// <summary>What lies over the play field in every battle: boosters, fuel, temperature.</summary>
[StandIn]
public partial class WKCanvasHUD : Component
{
    public WKProgressBar progTimeFuel;
    public SceneObject timeFuelContainer;

    public void ShowTimeFuel(bool shown) { }

    public void UpdateBoosters() { }
}
