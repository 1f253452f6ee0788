/*
 * Builds an enemy that fires one bullet marked explosive; MountVolley stores the shot and hangs it
 * under the enemy's wrapper.
 */
namespace Torvane;

/// <summary>An enemy whose shots open into rings.</summary>
static class BurrTemplate
{
    [Template("Pools/EnemyBurr")]
    static SceneObject Build() => EnemyTemplates.Build("EnemyBurr", "burr", setUp: static enemy =>
        EnemyGuns.MountVolley(enemy, new QorLinearShot { _BulletPrefab = EnemyBulls.Burr, _BulletNum = 1, _Angle = 180, hasExplosiveBullet = true }));
}
