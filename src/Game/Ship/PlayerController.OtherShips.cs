namespace Torvane;

/// <summary>The weapons of the ships that are still to come. Ships 14 and up have none here.</summary>
public partial class PlayerController
{
    public SceneObject fxShield11;
    public bool isFireShieldStart;              // the shield wave of ship 9 has begun

    [StandIn]
    public Vector2 Fire5(bool sp) => default;

    [StandIn]
    public void Fire6(int level) { }

    [StandIn]
    public void Bull6_InjectedExplode(Vector2 posFire, bool isMiniBoss) { }

    [StandIn]
    public void Fire8(int level) { }

    [StandIn]
    public void Fire9(int level) { }

    [StandIn]
    public void Fire9_ShieldWave(bool forced) { }

    [StandIn]
    public void StopPrepShieldBomb() { }
}
