namespace Torvane;

/// <summary>The display of the hero modes.</summary>
[StandIn]
public partial class HeroModeUI : Component
{
    public static HeroModeUI instance;

    public void updateWaveTime(float t) { }
}
