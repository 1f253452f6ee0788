namespace Torvane;

/// <summary>Moves a bullet of the pattern kit.</summary>
[StandIn]
public partial class QorBullet : Component
{
    public void Stop() { }
}
