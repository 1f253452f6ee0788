namespace Torvane;

/// <summary>Enemies whose every shot is several bullets.</summary>
static class EnemyVolleys
{
    const float Round = 360;

    /// <summary>Its rings leave a gap straight below: who stands there is safe, and sees it.</summary>
    [Template("Pools/EnemyStar")]
    static SceneObject Star() => Build("EnemyStar", "star", 8, Round / 8);

    [Template("Pools/EnemyTwin")]
    static SceneObject Twin() => Build("EnemyTwin", "twin", 2, 12);

    [Template("Pools/EnemySpider")]
    static SceneObject Spider() => Build("EnemySpider", "spider", 3, 32);

    [Template("Pools/EnemyCarrier")]
    static SceneObject Carrier() => Build("EnemyCarrier", "carrier", 14, Round / 14);

    [Template("Pools/EnemyRegent")]
    static SceneObject Regent() => Build("EnemyRegent", "regent", 9, 14);

    static SceneObject Build(string name, string shape, int ways, float between) => EnemyTemplates.Build(name, shape, setUp: enemy =>
        EnemyGuns.MountVolley(enemy, new QorNwayShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = ways, _WayNum = ways, _CenterAngle = 180, _BetweenAngle = between }));
}
