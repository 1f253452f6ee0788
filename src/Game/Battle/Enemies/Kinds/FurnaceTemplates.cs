/*
 * Builds the enemies of one region, most of which act through a component of their own. Those go
 * through EnemyTemplates.Busy: a lambda receives the half-built enemy, hangs guns or beams under
 * its wrapper and returns the component, which Busy adds to the root and ties to the flight. The
 * cue is the exception, with only a mounted volley and its cushions. The two singers share Singing
 * and differ in enemy type and in what is added afterwards.
 */
namespace Torvane;

/// <summary>Enemies of the Furnace Belt: each asks for another way to fly.</summary>
static class FurnaceTemplates
{
    /// <summary>Fires heat on the beat of the music.</summary>
    [Template("Pools/EnemySinger")]
    static SceneObject Singer() => Singing<Enemy>("EnemySinger");

    /// <summary>One that the Ember Choir has called.</summary>
    [Template("Pools/EnemyChorister")]
    static SceneObject Chorister()
    {
        // The song and the body come from Singing, so a change there alters the ordinary singer as
        // well; only the leap and the trail of fire belong to this one.
        var made = Singing<WKEnemy>("EnemyChorister");
        made.Add(new Newborn { kind = "chorister", leap = 1.4f, leapTime = 0.9f });
        made.Add(new WKElementalTrail { elemType = ElementType.Fire, activateOnEnabled = true });
        return made;
    }

    /// <summary>Drops blobs that hold the ship until they burst.</summary>
    [Template("Pools/EnemyDrip")]
    static SceneObject Drip() => EnemyTemplates.Busy("EnemyDrip", "drip", static enemy => new Dripping { enemy = enemy });

    /// <summary>Its balls come back from the walls.</summary>
    [Template("Pools/EnemyCue")]
    static SceneObject Cue() => EnemyTemplates.Build("EnemyCue", "cue", setUp: static enemy =>
    {
        // Two balls 104 degrees apart leave 52 degrees to either side of the centre, which sends
        // them towards the side walls and not down at the ship.
        EnemyGuns.MountVolley(enemy, new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Rebound, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 104,
            _BulletSpeed = 3, maxBounces = 2, shotAudioClip = "Enemy Shot 3",
        });
        enemy.wrapper.Host.Add(new SceneObject("Table") { new Cushions() });
    });

    [Template("Pools/EnemyShade")]
    static SceneObject Shade() => EnemyTemplates.Busy("EnemyShade", "shade", static enemy =>
    {
        // The dust starts inactive and is listed in the cloak's enableOnCloak, so it shows with
        // the cloak and not from the start.
        var dust = new SceneObject("Dust", active: false)
        {
            new Particles("engine/star")
            {
                Rate = 20, From = Emitter.Circle(0.3f), Lifetime = (0.4f, 0.8f), Speed = (0.05f, 0.2f), Gravity = new(0, -0.5f), Size = (0.12f, 0.26f),
                Colors = new Gradient(Color.White, Color.Hex("#C8A8F0")).Fade((0, 0), (0.3f, 0.8f), (1, 0)), Look = BossKit.Light, Order = 4,
            },
        };
        var cloak = new WKCloakingInstance { targetRenderer = enemy.sprBody, duration = 0.5f, autoDisengage = 0, minAlpha = 0.1f, enableOnCloak = [dust] };
        var shot = new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 16,
            _BulletSpeed = 4, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
        };
        // Shot, dust and cloak share one object under the wrapper and move with the enemy. The
        // Shade component only holds references to them and goes to the root.
        enemy.wrapper.Host.Add(new SceneObject("Gun") { shot, dust, cloak });
        return new Shade { enemy = enemy, cloak = cloak, shot = shot };
    });

    /// <summary>A small lighthouse. Its beams turn slowly, and lines show them before they burn.</summary>
    [Template("Pools/EnemyBeacon")]
    static SceneObject Beacon() => EnemyTemplates.Busy("EnemyBeacon", "beacon", static enemy =>
    {
        var wheel = LaserTemplates.Wheel(2, 0.34f, from: 0.3f);
        // The spin sits on the wheel's own object, so the beams turn without turning the enemy,
        // while the wheel still follows the wrapper.
        wheel.Add(new WKSpin { speed = 15 });
        enemy.wrapper.Host.Add(wheel);
        return new Lighthouse { enemy = enemy, wheel = wheel.Get<WKLaserWheel>() };
    });

    /// <summary>
    /// The lambda is static, so it captures nothing: each enemy gets its own song and voice.
    /// Find("Visual") relies on the name that EnemyTemplates.Build gives to the picture. The three
    /// notes span 52 degrees.
    /// </summary>
    static SceneObject Singing<T>(string name) where T : Enemy, new() => EnemyTemplates.Busy<T>(name, "singer", static enemy =>
    {
        var song = new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Heat, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 26,
            _BulletSpeed = 2.7f, _InitialPooling = false, shotAudioClip = "Sing", shotAudioVolume = 0.5f,
        };
        enemy.wrapper.Host.Add(new SceneObject("Mouth") { song });
        return new Voice { enemy = enemy, visual = enemy.wrapper.Find("Visual"), song = song };
    });
}
