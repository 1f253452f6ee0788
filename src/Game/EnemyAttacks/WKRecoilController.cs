namespace Torvane;

/// <summary>Kicks a gun back when it fires.</summary>
[StandIn]
public partial class WKRecoilController : Component
{
    public void Recoil(Vector2 direction) { }
}
