namespace Torvane;

/// <summary>Plays by itself.</summary>
[StandIn]
public partial class WKPlayerAI : Component
{
    public static WKPlayerAI instance;

    public void OnNextWave() { }
}
