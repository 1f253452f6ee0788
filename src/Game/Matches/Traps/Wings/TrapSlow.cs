/*
 * Switches on five prepared beams in turn, with a pause before each. Active runs Fire, which only
 * enables the laser objects; being enabled makes SlowLaser aim its beam at the ship. Its OnFrame
 * then slows a ship that the beam hits, until ObjectAutoHide turns the laser off.
 */
namespace Torvane;

/// <summary>Beams from all sides, one after another, each at the place where the ship is when it appears. They take no life, but hold the ship back.</summary>
public sealed class TrapSlow : Component
{
    const float Warning = 1, End = 2.9f;

    public SceneObject[] Lasers = [];

    [Attacks(PvpAttackType.Wing, SuperWings.Summer)]
    static PvpAttack Attack() => new("slow", "txt_attack_slow", static _ => TrapManager.instance.Trap<TrapSlow>().Active());

    public void Active() => Run(Fire());

    IEnumerator<Wait> Fire()
    {
        foreach (var laser in Lasers)
        {
            yield return WingConfig.instance.timeBeetweenShots;
            laser.SetActive(true);
        }
    }

    [Template("Traps/TrapSlow")]
    static SceneObject Build()
    {
        // The order here is the order of firing.
        Vector2[] places = [new(-3.9f, 5.5f), new(3.9f, 5.5f), new(0, 7), new(-3.9f, 0), new(3.9f, 0)];
        var trap = new TrapSlow { Lasers = Array.ConvertAll(places, Laser) };
        return new("TrapSlow") { trap, trap.Lasers };

        static SceneObject Laser(Vector2 at)
        {
            var beam = new LineLaser
            {
                mask = Layers.Mask(Layers.Player), damagePerSecond = 0, length = 18, width = 0.6f, warning = Warning, color = Color.Hex("#FFC24A"), order = 30,
            };
            return new("Laser", at: at, active: false)
            {
                beam, new SlowLaser { beam = beam }, new ObjectAutoHide { timeHide = End },
                new AudioSource { Clip = "Beam Start", PlayOnEnabled = true, Volume = 0.6f },
            };
        }
    }

    sealed class SlowLaser : Component
    {
        const float Holds = 6;

        public LineLaser beam;

        protected override void OnEnabled()
        {
            // Aimed once, when enabled, so the beam does not follow the ship. Without a ship it
            // points at a place low in the field.
            var ship = PlayerController.Instance != null ? PlayerController.Instance.Transform.Position : new(0, -3);
            Transform.Rotation = QorUtil.GetZangleFromTwoPosition(Transform.Position, ship);
        }

        protected override void OnFrame()
        {
            // The first second only warns; that leaves 1.9 of the 2.9 seconds to slow the ship,
            // each hit frame asking for 6 seconds of it.
            if (beam.IsHit && !beam.IsWarning)
                PlayerController.Instance?.ApplyDebuff(PlayerDebuff.Slow, Holds);
        }
    }
}
