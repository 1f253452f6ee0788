/*
 * Builds the enemies whose guns send several bullets at once, and the heavier ones that lose their
 * wings when killed. The private Build turns a number of ways and an angle between them into a
 * volley mounted on an EnemyTemplates body. Marshal and Bastion go to EnemyTemplates directly,
 * because they replace the gun type or bring an aimed barrel. BreakUp wraps an object that is
 * already finished, since it takes the enemy and its wings out of it.
 */
namespace Torvane;

/// <summary>Enemies whose every shot is several bullets.</summary>
static class EnemyVolleys
{
    /// <summary>
    /// A full turn in degrees. Divided by the number of ways it closes a ring evenly, 45 degrees
    /// apart for eight; its half is the offset for the gun that points down.
    /// </summary>
    const float Round = 360;
    const int FlashGun = 5;

    /// <summary>Its rings leave a gap straight below: who stands there is safe, and sees it.</summary>
    [Template("Pools/EnemyStar")]
    static SceneObject Star() => Build("EnemyStar", "star", 8, Round / 8);

    [Template("Pools/EnemyTwin")]
    static SceneObject Twin() => Build("EnemyTwin", "twin", 2, 12);

    [Template("Pools/EnemySpider")]
    static SceneObject Spider() => Build("EnemySpider", "spider", 3, 32);

    [Template("Pools/EnemyCarrier")]
    static SceneObject Carrier() => BreakUp(Build("EnemyCarrier", "carrier", 14, Round / 14));

    /// <summary>It marks the ship's place, and strikes there with light.</summary>
    [Template("Pools/EnemyMarshal")]
    static SceneObject Marshal() => BreakUp(EnemyTemplates.Build("EnemyMarshal", "carrier", setUp: static enemy =>
    {
        // The effect has to be switched on while the field still holds it, for the next line
        // empties the field.
        enemy.effectBigEnemy.SetActive(true);
        (enemy.effectBigEnemy, enemy.typeBigEnemy) = (null, FlashGun); // by this effect the others draw their gun by lot
        enemy.sprBody.Picture = Atlas.Load("enemies/carrier", "crimson");
        enemy.sprLeft.Picture = enemy.sprRight.Picture = Atlas.Load("enemies/carrier-wing", "crimson");
    }));

    [Template("Pools/EnemyRegent")]
    static SceneObject Regent() => BreakUp(Build("EnemyRegent", "regent", 9, 14));

    /// <summary>Its gun turns to the ship, and kicks back.</summary>
    [Template("Pools/EnemyBastion")]
    static SceneObject Bastion() => BreakUp(EnemyTemplates.Build("EnemyBastion", "bastion", setUp: static enemy =>
    {
        var barrel = new SceneObject("Barrel") { new SpriteRenderer("enemies/bastion-gun") { Order = 4 } };
        var shot = new WKQorSpreadNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1, _WayNum = 1, useLocalAngle = true, angleOffset = Round / 2,
            tBarrel = barrel.Transform, barrelRecoilDir = new(0, 0.1f), barrelRecoilDur = 0.45f,
        };
        // The barrel is a child of the aiming gun and also the shot's tBarrel, so the recoil moves
        // it within the turned gun. The limits leave an arc of 110 degrees.
        var gun = new SceneObject("Gun", at: new(0, -0.24f))
        {
            new WKModuleAim { aimOnStart = true, minAngle = -55, maxAngle = 55, trackSpeed = 80, offset = Round / 2 }, barrel,
        };
        EnemyGuns.MountVolley(enemy, shot, gun);
        enemy.sprBody.Picture = Atlas.Load("enemies/bastion", "crimson");
        enemy.sprLeft.Picture = enemy.sprRight.Picture = Atlas.Load("enemies/bastion-wing", "crimson");
        // The gun hangs under Visual, not under the wrapper, so whatever scales or turns the
        // picture takes the gun along.
        enemy.wrapper.Find("Visual").Host.Add(gun);
    }));

    /// <summary>Its wings fly off when it is killed.</summary>
    static SceneObject BreakUp(SceneObject made)
    {
        // The wings that fly off are the enemy's own wing objects, not copies. An enemy passed in
        // here must therefore have both wing sprites set, as EnemyTemplates.Build leaves them.
        var enemy = made.Get<Enemy>();
        var wreck = new WKRandomExpDestruction
        {
            disableOldObjs = false, expForce = [4, 6], expTorque = [3, 6],
            pieceArrays = [new() { pieces = [enemy.sprLeft.Host, enemy.sprRight.Host], delayRange = [0, 0] }],
        };
        enemy.onKilled += wreck.StartExploding;
        made.Add(wreck);
        return made;
    }

    /// <summary>
    /// The same number goes into _BulletNum and _WayNum, so a volley is one bullet each way. A fan
    /// spans (ways - 1) * between degrees about 180: the spider's three go at 148, 180 and 212, the
    /// regent's nine cover 112 degrees.
    /// </summary>
    static SceneObject Build(string name, string shape, int ways, float between) => EnemyTemplates.Build(name, shape, setUp: enemy =>
        EnemyGuns.MountVolley(enemy, new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = ways, _WayNum = ways, _CenterAngle = 180, _BetweenAngle = between,
        }));
}
