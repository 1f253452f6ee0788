/*
 * Lays four bombs at random places, one every 0.8 seconds. Active runs Lay, which only moves and
 * enables the bombs; from there each bomb's Animator runs its course and ObjectAutoHide turns it
 * off. While the clip shows the Field, Disturbance disrupts a ship within its radius and calls
 * ActivateTrail on bullets that have it.
 */
namespace Torvane;

/// <summary>Four bombs that charge where they lie, and then disturb the ship that comes too near.</summary>
public sealed class TrapMiniStunBomb : Component
{
    const float Interval = 0.8f, Charge = 1.5f, End = 6.5f, Radius = 1, Disturbs = 4;

    public SceneObject[] slowBombs = [];

    [Attacks(PvpAttackType.Wing, SuperWings.Liberty)]
    static PvpAttack Attack() => new("mini-stun", "txt_attack_ministun", static _ => TrapManager.instance.Trap<TrapMiniStunBomb>().Active());

    public void Active() => Run(Lay());

    IEnumerator<Wait> Lay()
    {
        foreach (var bomb in slowBombs)
        {
            yield return Interval;
            // Off and on again, so that a bomb still lying there starts its course from the
            // beginning at the new place.
            bomb.SetActive(false);
            bomb.Transform.Position = new(Rand.Range(-2.5f, 2.5f), Rand.Range(-5f, 5));
            bomb.SetActive(true);
        }
    }

    [Template("Traps/TrapMiniStunBomb")]
    static SceneObject Build()
    {
        var trap = new TrapMiniStunBomb { slowBombs = [Bomb(), Bomb(), Bomb(), Bomb()] };
        return new("TrapMiniStunBomb") { trap, trap.slowBombs };
    }

    /// <summary>
    /// Times in seconds: the warning spot shows until 1.5, the field from 1.5 to 6.5, the body
    /// shrinks to nothing by 6.8, and the object is hidden at 7.
    /// </summary>
    static SceneObject Bomb() => new("Bomb", active: false)
    {
        new ObjectAutoHide { timeHide = End + 0.5f },
        Warnings.Spot(Radius * 2, "Reach"),
        new SceneObject("Body", scale: 0) { new SpriteRenderer("rivals/attacks/mini-stun") { Size = new(0.8f), Order = 31 } },
        new SceneObject("Field", Layers.EnemyBullet, tag: "hollow", active: false)
        {
            new CircleCollider(Radius), new Disturbance(),
            new SpriteRenderer("engine/ring") { Size = new(Radius * 2.2f), Color = Color.Hex("#FFB86A"), Alpha = 0.8f, Order = 30 },
            new Particles("engine/bolt")
            {
                Rate = 26, From = Emitter.Circle(Radius * 0.8f), Lifetime = (0.08f, 0.2f), Speed = 0,
                Size = (0.4f, 1), Angle = (0, 360), StartColor = Color.Hex("#FFD9A0"), Order = 30,
            },
            new AudioSource { Clip = "Zap", PlayOnEnabled = true, Volume = 0.5f },
        },
        new Animator
        {
            new Clip("Live", End + 0.5f)
                .Scale("Body", (0, 0), (0.3f, 1.2f), (0.45f, 1), (Charge - 0.2f, 1), (Charge, 1.3f),
                (Charge + 0.2f, 1), (End, 1), (End + 0.15f, 1.4f), (End + 0.3f, 0))
                .Show("Reach", (0, true), (Charge, false)).Show("Field", (0, false), (Charge, true), (End, false)),
        },
    };

    /// <summary>Lasts until some seconds after the ship has left it, and charges scales that fly through.</summary>
    sealed class Disturbance : Component
    {
        const float Renewed = 0.5f;

        static readonly List<Hit> near = [];

        protected override void OnPhysicsStep()
        {
            // Renews the debuff only once less than 3.5 of its 4 seconds are left, about every
            // half second inside the field instead of in each step. A ship that leaves thus keeps
            // it for some 3.5 to 4 seconds more.
            if (PlayerController.Instance is { } ship && ship.GetDebuffDur(PlayerDebuff.Disrupted) < Disturbs - Renewed
                && Vector2.Distance(ship.Transform.Position, Transform.Position) < Radius)
                ship.ApplyDebuff(PlayerDebuff.Disrupted, Disturbs, canStack: true);
            Physics.OverlapCircle(Transform.Position, Radius, Layers.Mask(Layers.EnemyBullet), near);
            foreach (var hit in near)
                hit.Object.Get<WKTrapPvpDidivarIrevi_Bull>()?.ActivateTrail();
        }
    }
}
