/*
 * Builds three kinds of jet on one set-up. Plane turns the visual, mounts the gun and returns the
 * flight component, which each builder must then add to its object. Only the pooled jet is given a
 * Reaper, which launches it on being enabled; the two boss minions get none here.
 */
namespace Torvane;

/// <summary>Launches a jet once it has flown in with its wave. Its nose is its up, so it is turned round before that.</summary>
sealed class Reaper : Component
{
    public WKJetPlane jet;

    [Template("Pools/EnemyJet")]
    static SceneObject Build()
    {
        WKJetPlane jet = null;
        // The callback fills the local, and the next line adds it, so it has to have run before
        // Busy returns.
        var made = EnemyTemplates.Busy("EnemyJet", "jet", enemy => new Reaper { jet = jet = Plane(enemy) });
        made.Add(jet);
        made.Add(new TurnedRound());
        return made;
    }

    /// <summary>One of a boss.</summary>
    [Template("Bosses/HarvestJet")]
    static SceneObject Minion() => Minion("HarvestJet");

    /// <summary>One that does not fly like a plane: it weaves its way to where the ship was.</summary>
    [Template("Bosses/HarvestWeaver")]
    static SceneObject Weaver()
    {
        var made = Minion("HarvestWeaver");
        var (jet, way) = (made.Get<WKJetPlane>(), new WKSinWaveToPoint { speed = 2.6f, frequency = 3.4f, amplitude = 1.6f, randomWanderRadius = 3 });
        (jet.isTieFighter, jet.sinWaveChasing) = (true, way);
        // The jet merely refers to its path; the path has to be a component of the object as well.
        made.Add(way);
        made.Add(new Weaving { jet = jet });
        return made;
    }

    static SceneObject Minion(string name)
    {
        WKJetPlane jet = null;
        var made = EnemyTemplates.Build<WKEnemy>(name, "jet", setUp: enemy =>
        {
            enemy.isNotInWave = true;
            jet = Plane(enemy);
        });
        made.Add(jet);
        return made;
    }

    protected override void OnEnabled()
    {
        jet.spawner = WKJetSpawner.instance;
        // A jet from the pool is enabled many times, and must be listed once. Without a spawner it
        // is launched unlisted.
        jet.spawner?.planes.AddDistinct(jet);
        jet.Spawn(PlayerController.Instance?.Transform, false);
    }

    static WKJetPlane Plane(Enemy enemy)
    {
        // TurnedRound turns the whole jet by 180 as well, so until it steers the two add up to 360
        // and the picture stands as drawn.
        enemy.wrapper.Find("Visual").LocalRotation = 180;
        var shot = new QorLinearShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 2, _BetweenDelay = 0.14f, _BulletSpeed = 5,
            useLocalAngle = true, localAngleOffset = 0, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
        };
        var gun = new QorShotCtrl { _StartOnAwake = false, canStartWhileShooting = false, startDelay = 0.25f, _ShotList = [new(shot, 1.3f)] };
        // Hung on the wrapper and not on the turned visual, so 0.3 up lies towards the nose.
        enemy.wrapper.Host.Add(new SceneObject("Gun", at: new(0, 0.3f)) { gun, shot });
        return new()
        {
            enemy = enemy, shotCtrl = gun, maxSpeedRange = [2.8f, 3.6f], maxThrust = 4, normalTurnRate = 0.9f, snapTurnRate = 30, firingAngle = 14,
            spawnY = 7.6f, spawnRangeX = 2.8f, launchDelay = [0.6f, 1.4f], fireDelay = 0.5f,
        };
    }

    /// <summary>Looks for its target anew every few seconds.</summary>
    sealed class Weaving : Component
    {
        const float First = 0.2f, Again = 3.5f;

        public WKJetPlane jet;

        /// <summary>
        /// The target is read at each call, so one that is set or changed after enabling is still
        /// found.
        /// </summary>
        protected override void OnEnabled() => Every(First, Again, () => jet.sinWaveChasing.StartChasing(jet.target));

        protected override void OnDisabled() => CancelAll();
    }

    sealed class TurnedRound : Component
    {
        protected override void OnEnabled() => Transform.LocalRotation = 180;

        /// <summary>
        /// Back to the pool unturned, whatever way it last flew.
        /// </summary>
        protected override void OnDisabled() => Transform.LocalRotation = 0;
    }
}
