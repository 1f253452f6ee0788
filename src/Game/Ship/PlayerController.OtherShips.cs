namespace Torvane;

/// <summary>The weapons of the ships that are still to come. Ships 14 and up have none here.</summary>
public partial class PlayerController
{
    public SceneObject fxShield11;
    public bool isFireShieldStart;              // the shield wave of ship 9 has begun

    /// <summary>Nobody is lent a ship that cannot shoot yet.</summary>
    public static bool HasWeapon(int ship) =>
        !typeof(PlayerController).GetMethods().Any(method => method.Name is var name && (name == $"Fire{ship}" || name == $"Fire{ship}_Main") && method.IsDefined(typeof(StandInAttribute), false));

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

    [StandIn]
    public void Fire10_Main(int level) { }

    [StandIn]
    public void Fire10_Sub(Vector2 posFire, float rot, Transform dir) { }

    [StandIn]
    public void Fire10_Laser(float[] dmgLaze, bool sp) { }

    [StandIn]
    public void Fire11(int level) { }

    [StandIn]
    public void Fire11_Sub(int level) { }

    [StandIn]
    public void Fire12(int level) { }

    [StandIn]
    public void Fire13(int level) { }

    [StandIn]
    public void Fire13_Sub(bool isLeft, Transform posFire) { }

    [StandIn]
    public void StopBlade13() => isBladeAttack = false;
}
