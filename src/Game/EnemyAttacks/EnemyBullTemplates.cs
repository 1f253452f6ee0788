/*
 * Builds the enemies' bullets under their template paths. Pattern bullets go through Pattern,
 * which adds a QorBullet to what Bullet makes; the single bullet takes Bullet's result as it is,
 * with a speed of 4 in its EBull.
 */
namespace Torvane;

/// <summary>The enemies' bullets, the brightest things on the screen.</summary>
static class EnemyBullTemplates
{
    [Template("EnemyBulls/Orb")]
    static SceneObject Orb() => Pattern("Orb", 0.12f);

    [Template("EnemyBulls/Pearl")]
    static SceneObject Pearl() => Pattern("Pearl", 0.08f);

    [Template("EnemyBulls/Needle")]
    static SceneObject Needle() => Pattern("Needle", 0.08f);

    [Template("EnemyBulls/Blade")]
    static SceneObject Blade() => Pattern("Blade", 0.16f);

    [Template("EnemyBulls/Star")]
    static SceneObject Star() => Pattern("Star", 0.14f);

    [Template("EnemyBulls/Seeker")]
    static SceneObject Seeker() => Pattern("Seeker", 0.12f);

    [Template("EnemyBulls/Heavy")]
    static SceneObject Heavy() => Pattern("Heavy", 0.26f);

    [Template("Pools/BullEnemy")]
    static SceneObject Single() => Bullet("BullEnemy", 0.12f, new EBull { speed = 4 });

    static SceneObject Pattern(string name, float radius)
    {
        var bullet = Bullet(name, radius, new EBull());
        bullet.Add(new QorBullet());
        return bullet;
    }

    /// <summary>
    /// The glow is drawn at five times the radius, so it is 2.5 times as wide as the collider: a
    /// radius of 0.12 gives a picture of 0.6 around a hit area 0.24 across.
    /// </summary>
    static SceneObject Bullet(string name, float radius, EBull bull) => new(name, Layers.EnemyBullet, tag: "Ebull")
    {
        bull,
        new CircleCollider(radius),
        new SpriteRenderer("engine/glow") { Size = new(radius * 5), Order = 30 },
    };
}
