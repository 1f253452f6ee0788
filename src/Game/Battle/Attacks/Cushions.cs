/*
 * Keeps one pair of rails for all guns that carry this component, with a static count of how many
 * are enabled. Enabling adds to the count and shows the rails; disabling takes one off and notes
 * the time. Leaving, which sits on the rails themselves, hides them once the count has been 0 for
 * longer than Lasting.
 */
namespace Torvane;

/// <summary>
/// Stands beside a gun whose bullets come back from the walls: puts rails up at both edges of the field, for as long as there is such a gun
/// and its last bullets fly.
/// </summary>
public sealed class Cushions : Component
{
    const float Edge = 3.5f, Lasting = 5;

    static SceneObject rails;
    static int users;
    static double unusedSince;

    protected override void OnEnabled()
    {
        // Rails that are gone take their count with them: users starts at 0 again, or guns counted
        // for the old pair would keep the new one up.
        if (rails == null)
            (rails, users) = (Content.Load("Battle/Rails").Make(), 0);
        users++;
        rails.SetActive(true);
    }

    protected override void OnDisabled()
    {
        users--;
        // Written at each leave, so the wait runs from the last gun that went.
        unusedSince = Time.Now;
    }

    [Template("Battle/Rails")]
    static SceneObject Build() => new("Rails") { new Leaving(), Rail(-1), Rail(1) };

    /// <summary>
    /// side is -1 for left and 1 for right. The middle lies at 3.6 and the collider is 0.2 wide, so
    /// its inner face stands at 3.5, just on Edge.
    /// </summary>
    static SceneObject Rail(int side)
    {
        var impact = new Particles("engine/flare")
        {
            PlayOnEnable = false, Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.35f,
            Size = 1.3f, Colors = new Gradient(Color.White, Color.Hex("#FF5A8A")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 12,
        };
        var shine = new Particles("engine/glow")
        {
            Rate = 5, From = Emitter.Box(0.05f, 12), Speed = 0, Lifetime = 0.8f, Size = (0.3f, 0.6f), InWorld = false,
            Colors = new Gradient(Color.Hex("#FF8AB0"), Color.Hex("#FF3A6A")).Fade((0, 0), (0.5f, 0.35f), (1, 0)), Look = BossKit.Light, Order = 10,
        };
        return new("BoxReflect", Layers.Breaker, at: new(side * (Edge + 0.1f), 0))
        {
            new BoxCollider(0.2f, 16),
            new WKBounceShield
            {
                psShield = shine, psImpact = impact, bounceLayer = Layers.Mask(Layers.EnemyBullet),
                shieldKnockDistance = 0.08f, pierceSpeedLimit = 5, acBounce = "Bounce",
            },
            new SceneObject("Rail") { shine, new SpriteRenderer("enemies/bumper") { Size = new(0.2f, 12.8f), Order = 11 } },
            new SceneObject("Impact") { impact },
        };
    }

    sealed class Leaving : Component
    {
        protected override void OnFrame()
        {
            // A gun that comes within the 5 seconds lifts users above 0, and the rails stay
            // without a break.
            if (users <= 0 && Time.Now - unusedSince > Lasting)
                Host.SetActive(false);
        }
    }
}
