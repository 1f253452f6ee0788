/*
 * Drops a few snowballs, one after another, near the player's ship. Activate turns the level into
 * a strength and starts Fall, which spawns each TrapSnowball at a point from AboutShip and then
 * waits a random gap. From there a snowball runs by itself: it shows its mark for 0.9 seconds,
 * then measures the distance to the ship and freezes it if it is within reach.
 */
namespace Torvane;

/// <summary>Snowballs on marked places about the ship. They freeze it, and break what keeps further attacks off.</summary>
public sealed class WKTrapPvpLetItSnow : Component, IRivalTrap
{
    public int[] numShots = [4, 5], numShotsChampions = [4, 7];
    public float[] timeGapRange = [1.7f, 2.7f], timeGapRangeChampions = [1.5f, 2.5f];

    [Attacks(PvpAttackType.Ship, 7, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpLetItSnow>("let-it-snow", "txt_attack_pvpletitsnow");

    /// <summary>Somewhere about the ship, and well within the field.</summary>
    public static Vector2 AboutShip()
    {
        const float Around = 3, Edge = 1;
        var ship = Player.Instance != null ? Player.Instance.Transform.Position : new(0, -3);
        // The square root spreads the points evenly over the disc; without it they would crowd
        // round the ship. A draw of 0.25 gives a distance of 1.5, so a quarter of the points fall
        // within half the radius.
        return GameManager.ClampInsideScreenOffset(ship + WKUtils.GetRandomPointOnCircle(default, Around * MathF.Sqrt(Rand.Value)), Edge, 2 * Edge);
    }

    public void Activate(int level) => Run(Fall(TrapStrength.Evolved(level)));

    IEnumerator<Wait> Fall(int strength)
    {
        // Strength is an index into the chosen table: with the values above, 1 gives 5 or 7
        // snowballs.
        for (var left = TrapStrength.Of(numShots, numShotsChampions)[strength]; left > 0; left--)
        {
            PoolUtils.Spawn("TrapSnowball", AboutShip());
            yield return TrapStrength.Of(timeGapRange, timeGapRangeChampions).GetRandomWithin();
        }
    }

    [Template("Traps/WKTrapPvpLetItSnow")]
    static SceneObject Build() => new("WKTrapPvpLetItSnow") { new WKTrapPvpLetItSnow() };
}

sealed class TrapSnowball : Component
{
    const float Warning = 0.9f, radius = 1.3f, Lies = 0.7f;

    protected override void OnEnabled() => After(Warning, () =>
    {
        SoundManager.instance.PlaySoundFx("Small Explosion 1");
        // The ship's place is read at impact, not at spawn, so a player who has left the circle by
        // then is spared, as is one with SafeLife set.
        if (Player.Instance is not { SafeLife: false } ship || Vector2.Distance(ship.Transform.Position, Transform.Position) > radius)
            return;
        ship.BeFrozenMove();
        Get<WKElementalParticle>().ProcessHit(1);
    });

    [Template("Pools/TrapSnowball")]
    static SceneObject Build()
    {
        // The diameter is twice the hit radius, 2.6, so the mark shows the true reach. The clip
        // below finds it by the name "Reach".
        var mark = Warnings.Spot(radius * 2, "Reach");
        return new("TrapSnowball")
        {
            new TrapSnowball(), new WKElementalParticle { tempPerHit = -10, breakPvpImmune = true }, new EffectRelease { time = Warning + Lies }, mark,
            new SceneObject("Ball") { new SpriteRenderer("rivals/traps/snowball") { Size = new(1.5f), Order = 31 }, new WKSpin { speed = 140 } },
            new SceneObject("Burst", active: false)
            {
                new Particles("engine/spark")
                {
                    Loop = false, Bursts = [new(40)], From = Emitter.Circle(0.2f), Lifetime = (0.4f, 0.7f),
                    Speed = (1.5f, 3.6f), Drag = 2, Size = (0.12f, 0.32f), StartColor = Color.Hex("#E8F6FF"), Order = 32,
                },
                new SpriteRenderer("engine/ring") { Size = new(radius * 2.1f), Color = Color.Hex("#BFE8FF"), Order = 30 },
            },
            new Animator
            {
                new Clip("Fall", Warning + Lies)
                    .Show("Reach", (0, true), (Warning, false)).Show("Burst", (0, false), (Warning, true)).Show("Ball", (0, true), (Warning, false))
                    .Move("Ball", (0, 0.8f, 7), (Warning, 0, 0)).With(Ease.InQuad).Scale("Ball", (0, 1.5f), (Warning, 1)),
            },
        };
    }
}
