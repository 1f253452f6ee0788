namespace Torvane;

/// <summary>An effect that plays once.</summary>
[StandIn]
public partial class WKEffectOneShot : Component
{
    public void Play() { }
}
