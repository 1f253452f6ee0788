/*
 * Joins two traps into one attack: ice turrets from WKTrapPvpDrone and a snow volley, both started
 * by Activate.
 */
namespace Torvane;

/// <summary>Turrets of ice, and snow between their shots.</summary>
public sealed class WKTrapPvp115 : Component, IRivalTrap
{
    public WKTrapPvpLetItSnow twist;
    public WKTrapPvpDrone drones;

    [Attacks(PvpAttackType.Ship, 11, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvp115>("115", "txt_attack_pvpletitsnow");

    public void Activate(int level)
    {
        // Turrets first: this settles curEvolveLvl, which the snow then takes. A level 0 attack
        // that comes while an evolved one runs keeps 1, so its snow is evolved too.
        drones.Activate(level);
        twist.Activate(drones.curEvolveLvl);
    }

    [Template("Traps/WKTrapPvp115")]
    static SceneObject Build()
    {
        var turrets = WKTrapPvpDrone.Build("Turrets", "ice-turret");
        var trap = new WKTrapPvp115 { twist = new() { numShots = [3, 4], numShotsChampions = [3, 6] }, drones = turrets.Get<WKTrapPvpDrone>() };
        return new("WKTrapPvp115") { trap, trap.twist, turrets };
    }
}
