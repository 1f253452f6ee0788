namespace Torvane;

/// <summary>The ship of the roguelite mode, which has a part for each weapon that is unlocked.</summary>
[StandIn]
public partial class ShipTransformController : Component
{
    public enum ANIM { INTRO, IDLE, FIRE }

    public void SetShipClass(ShipStatsManager.SHIP_CLASS shipClass) { }

    public void PlayAnim(ANIM anim, Action then = null) { }

    public void Explode() { }
}
