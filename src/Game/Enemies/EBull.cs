namespace Torvane;

/// <summary>A bullet of the enemies.</summary>
[StandIn]
public partial class EBull : Component
{
    public void HitFlore() => Host.Destroy();
}
