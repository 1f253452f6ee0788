namespace Torvane;

/// <summary>The light round a ship of the third evolve level.</summary>
[StandIn]
public partial class WKEvolveL3Shine : Component
{
    public static void Play() { }
    public static void Stop() { }
    public static void SetStartColor(Color color) { }
    public static void SetStartColorAlpha(float alpha) { }
}
