namespace Torvane;

/// <summary>Animators that play the same.</summary>
[StandIn]
public partial class WKSimpleAnimGroup : Component
{
    public void Play(string clipName) { }
}
