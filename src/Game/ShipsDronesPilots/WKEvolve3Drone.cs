namespace Torvane;

/// <summary>Flies beside an evolved ship and fires with it.</summary>
[StandIn]
public class WKEvolve3Drone : Component
{
    public int droneIndex;                 // 0 left, 1 right, -1 in the middle
    public float lifeTime = 7;
    public bool isMoving;

    public virtual void Spawn() { }
    public virtual void Despawn(bool forced) { }
    public void RefreshSkin(int skinIndex) { }
}
