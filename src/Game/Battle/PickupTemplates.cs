/*
 * Builds the pooled templates of the pickups that enemies drop. Each factory method gives a name,
 * an icon and, for some, a controller to Falling, which adds the shared sprite, collider and
 * motion. The nested Pickup moves the object and gives it back to the pool below the screen.
 */
namespace Torvane;

/// <summary>What enemies leave for the ship to collect.</summary>
[StandIn]
static class PickupTemplates
{
    [Template("Pools/Bonus")]
    static SceneObject Bonus() => Falling("Bonus", "powerup", new BonusController());

    [Template("Pools/BonusGold")]
    static SceneObject Gold() => Falling("BonusGold", "gold", null);

    [Template("Pools/BonusQuest")]
    static SceneObject Quest() => Falling("BonusQuest", "orb", null);

    [Template("Pools/BonusEvolve")]
    static SceneObject Evolve() => Falling("BonusEvolve", "stone", new ItemEvolveController());

    [Template("Pools/BonusLucky")]
    static SceneObject Lucky() => Falling("BonusLucky", "gift", new ItemLuckyController());

    [Template("Pools/BonusMini")]
    static SceneObject Mini() => Falling("BonusMini", "drone", new BonusMiniController());

    [Template("Pools/BonusDailyChalenge")]
    static SceneObject Challenge() => Falling("BonusDailyChalenge", "gold", new ItemDropRewarDailyChalenge());

    static SceneObject Falling(string name, string icon, Component pickup)
    {
        var falling = new SceneObject(name, Layers.Pickup)
        {
            new SpriteRenderer("ui/icons/" + icon) { Size = new(0.5f, 0.5f), Order = 3 },
            new CircleCollider(0.3f),
            new Pickup(),
        };
        // Gold and quest pickups pass null here, so Add has to accept it.
        falling.Add(pickup);
        return falling;
    }

    /// <summary>Hops out of its enemy and falls off the screen.</summary>
    sealed class Pickup : Component
    {
        Vector2 way;

        /// <summary>
        /// Drawn at each enabling, so a pickup reused from the pool hops anew.
        /// </summary>
        protected override void OnEnabled() => way = new(Rand.Looks.Range(-1.2f, 1.2f), Rand.Looks.Range(1, 2.2f));

        protected override void OnFrame()
        {
            // Sideways speed loses 2% a frame, whatever the frame's length. Upward speed falls by
            // 5 a second down to -2: a hop that starts at 2 peaks after 0.4 seconds and falls
            // steadily from 0.8.
            way = new(way.X * 0.98f, Math.Max(way.Y - 5 * Time.Delta, -2));
            Transform.Position += way * Time.Delta;
            if (Transform.Position.Y < -7.5f)
                PoolUtils.Despawn(Transform, true);
        }
    }
}
