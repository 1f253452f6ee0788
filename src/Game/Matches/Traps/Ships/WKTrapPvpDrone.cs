/*
 * Puts up turrets that aim at a spot near the ship and then strike along the line to it.
 * WKTrapPvpDrone decides how many there are, where and for how long. WKTrapPvpDrone_Drone runs the
 * aiming and firing of one turret by itself for as long as it is switched on. Strike reaches a
 * turret through Appear and ends it by switching off its host. curEvolveLvl holds the strength
 * across repeated calls of Activate and falls back to -1 when an attack has run its course.
 */
namespace Torvane;

/// <summary>One or two turrets at the upper edge. Each shows with a thin line where it will hit, and then hits all along it.</summary>
public sealed class WKTrapPvpDrone : Component, IRivalTrap
{
    const float duration = 7, secondTurretDelay = 0.9f, Opens = 0.5f, Height = 5.1f, Apart = 1.9f, OneRate = 1.33f;

    public WKTrapPvpDrone_Drone[] drones = [];

    /// <summary>The level of the attack that runs. Another one can make it stronger, not weaker.</summary>
    public int curEvolveLvl = -1;

    Routine attack;

    [Attacks(PvpAttackType.Ship, 3, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpDrone>("drone", "txt_attack_laser");

    public void Activate(int level)
    {
        // Starts the time over instead of running two attacks at once. Turrets already up stay
        // until the new Strike places them again 0.5 s later.
        Halt(attack);
        curEvolveLvl = Math.Max(curEvolveLvl, TrapStrength.Evolved(level));
        attack = Run(Strike());
    }

    IEnumerator<Wait> Strike()
    {
        yield return Opens;
        // A lone turret fires faster to make up for the missing one: rate 1.33 / 0.9 = 1.48
        // against 1 / 0.9 = 1.11 for each of two.
        if (curEvolveLvl == 0)
        {
            drones[1].Host.SetActive(false);
            drones[0].Appear(new(0, Height), OneRate / secondTurretDelay);
        }
        else
        {
            drones[0].Appear(new(0, Height), 1 / secondTurretDelay);
            // The first turret starts alone in the middle and moves left when the second appears
            // on the right. The wait also keeps their shots out of step.
            yield return secondTurretDelay;
            drones[1].Appear(new(Apart, Height), 1 / secondTurretDelay);
            drones[0].Transform.LocalMoveXTo(-Apart, 0.4f);
        }
        yield return duration;
        foreach (var drone in drones)
            drone.Host.SetActive(false);
        // Reached only by an attack that was not halted, so a restarted one still knows the higher
        // level.
        curEvolveLvl = -1;
    }

    public static SceneObject Build(string name, string picture)
    {
        var trap = new WKTrapPvpDrone { drones = [WKTrapPvpDrone_Drone.Build(picture), WKTrapPvpDrone_Drone.Build(picture)] };
        return new(name) { trap, trap.drones.Select(static drone => drone.Host) };
    }

    [Template("Traps/WKTrapPvpDrone")]
    static SceneObject Build() => Build("WKTrapPvpDrone", "turret");
}

public sealed class WKTrapPvpDrone_Drone : Component
{
    const float Aims = 1.25f, Shines = 0.14f, Width = 0.12f, Muzzle = 0.6f;

    public float rateOfFire = 1;
    public Transform tGuns;
    public SceneObject lrPainter, aimTarget;
    public LineRenderer beam;

    /// <summary>
    /// The spot aimed at, fixed for the whole of one shot, so a ship that moves on can get away.
    /// </summary>
    Vector2 _firePos;

    Vector2 From => Transform.Position + tGuns.Up * Muzzle;

    /// <summary>
    /// Switched off and on, so that OnEnabled starts the turret afresh even if it was up. Place and
    /// rate are set in between, before Fire reads them.
    /// </summary>
    public void Appear(Vector2 at, float rate)
    {
        Host.SetActive(false);
        Transform.LocalPosition = at;
        rateOfFire = rate;
        Host.SetActive(true);
    }

    /// <summary>
    /// Clears what a switch-off in the middle of aiming or firing may have left showing.
    /// </summary>
    protected override void OnEnabled()
    {
        beam.On = false;
        lrPainter.SetActive(false);
        aimTarget.SetActive(false);
        Run(Fire());
    }

    /// <summary>
    /// Has no end of its own and goes by the host being on. One round takes (0.4 + 1.25 + 1) /
    /// rateOfFire, about 2.4 s at rate 1.11 and 1.8 s at 1.48.
    /// </summary>
    IEnumerator<Wait> Fire()
    {
        while (true)
        {
            yield return 0.4f / rateOfFire;
            _firePos = WKTrapPvpLetItSnow.AboutShip();
            lrPainter.SetActive(true);
            aimTarget.SetActive(true);
            for (var end = Time.Now + Aims / rateOfFire; Time.Now < end;)
            {
                tGuns.Rotation = QorUtil.GetZangleFromTwoPosition(Transform.Position, _firePos);
                Warnings.Span(lrPainter.Transform, From, _firePos);
                aimTarget.Transform.Position = _firePos;
                yield return Wait.Frame;
            }
            lrPainter.SetActive(false);
            aimTarget.SetActive(false);
            // Measured from the muzzle, after its last turn. The hit reaches as far as the spot,
            // not beyond, and is tested once; the 0.14 s of beam that follow are for show.
            var way = _firePos - From;
            if (GameManager.RayCastCheckPlayer(From, Width, way, way.Length()))
                Player.Instance.TakeHit(null, Player.LargeHit, "PvpTrapDrone");
            beam.Set(From, _firePos);
            beam.On = true;
            SoundManager.instance.PlaySoundFx("Shot Lance", 0.6f);
            yield return Shines;
            beam.On = false;
            // Shines is taken off, so the beam does not lengthen the round. This stays positive
            // for rates below about 7.
            yield return 1 / rateOfFire - Shines;
        }
    }

    public static WKTrapPvpDrone_Drone Build(string picture)
    {
        var guns = new SceneObject("Guns", turn: 180) { new SpriteRenderer("rivals/traps/" + picture) { Size = new(1.5f, 1.42f), Order = 31 } };
        var drone = new WKTrapPvpDrone_Drone
        {
            tGuns = guns.Transform, lrPainter = Warnings.Line(1, Color.Hex("#FF3DC8")), aimTarget = Warnings.Spot(0.8f),
            beam = new("engine/beam", 0.45f) { On = false, Color = Color.Hex("#FFD0F0"), Look = new() { Additive = 1 }, Order = 32 },
        };
        // Inactive, so that no turret fires before Appear.
        _ = new SceneObject("Drone", active: false) { drone, drone.beam, guns, drone.lrPainter, drone.aimTarget };
        return drone;
    }
}
