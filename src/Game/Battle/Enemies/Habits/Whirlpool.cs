/*
 * Opens a pooled whirlpool 1.5 seconds after it is enabled and then every nine. Hazard builds this
 * timer, Build the whirlpool, whose one clip of 6.5 seconds leads from the warning to the pull and
 * the eye and out again. That leaves 2.5 seconds before the next, so one field is enough to hold
 * it.
 */
namespace Torvane;

/// <summary>Opens a whirlpool in the player's half every now and then: it draws the ship in, and its middle kills.</summary>
public sealed class Whirlpool : Component
{
    const float First = 1.5f, Period = 9, Length = 6.5f, Distance = 1.8f;

    Transform open;

    [Template("Hazards/Whirlpools")]
    static SceneObject Hazard() => new("Whirlpools") { new Whirlpool() };

    [Template("Pools/Whirlpool")]
    static SceneObject Build()
    {
        const float Opens = 1.2f;
        // For 1.2 seconds there is just the mark. Then pull and eye come on, the eye growing to
        // full size in 0.3; the pull ends at 6, and the eye shrinks from 6.1.
        return new("Whirlpool")
        {
            new EffectRelease { time = Length },
            Warnings.Spot(1.1f),
            new SceneObject("Eye", Layers.EnemyBullet, tag: "Ebull", active: false)
            {
                new SpriteRenderer("enemies/sun") { Size = new(0.86f), Order = 11 }, new CircleCollider(0.26f), new WKSpin { speed = -160 },
            },
            Sun.Undertow(3.4f, new() { pullType = PullType.additive, speed = 0.5f, maxSpeed = 1.9f }),
            new Animator
            {
                new Clip("Live", Length)
                    .Show("Mark", (0, true), (Opens, false)).Show("Undertow", (0, false), (Opens, true), (Length - 0.5f, false))
                    .Show("Eye", (0, false), (Opens, true)).Scale("Eye", (0, 0.1f), (Opens, 0.1f), (Opens + 0.3f, 1), (Length - 0.4f, 1), (Length - 0.05f, 0)),
            },
        };
    }

    protected override void OnEnabled() => Every(First, Period, Open);

    protected override void OnDisabled()
    {
        // First the timer, so that no other opens after this.
        CancelAll();
        if (open != null)
            PoolUtils.Despawn(open, false);
        open = null;
    }

    void Open()
    {
        var ship = PlayerController.Instance;
        var at = new Vector2(Rand.Range(-2.3f, 2.3f), Rand.Range(-4.6f, -1.2f));
        // Too near, it moves sideways to where there is more room: a ship at x = 2 puts it at 0.2,
        // one at -1 at 0.8. Then x alone keeps the distance, whatever y is.
        if (ship != null && Vector2.Distance(at, ship.Transform.Position) < Distance)
            at.X = ship.Transform.Position.X + (ship.Transform.Position.X > 0 ? -Distance : Distance);
        open = PoolUtils.Spawn("Whirlpool", at);
    }
}
