/*
 * Builds the horror, the husk with its cluster, two martyrs and the acolyte. Those made by
 * V2Templates get their numbers afterwards, through the V2Enemy found on them. A husk's Habit
 * calls ThrowCluster, which spawns a pooled cluster and moves it, while the cluster's own clip
 * times the burst.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>Enemies of the Cinder Deep. Each takes something from the ship: its gun, its sight, its time.</summary>
static class CinderTemplates
{
    /// <summary>Its fear reaches farther the longer it lives.</summary>
    [Template("Pools/EnemyHorror")]
    static SceneObject Horror()
    {
        // One number feeds both the rule and the picture. The picture's size is a width, so it is
        // twice the radius: 1.9 gives 3.8.
        const float Reach = 1.9f;
        var made = V2Templates.Enemy("EnemyHorror", "horror");
        var horror = made.Get<V2Enemy>();
        horror.fearSO = new() { AttackRadius = Reach, MaxGrow = 3, AttackInterval = 3 };
        horror.fearExplosion.Size = 2 * Reach;
        return made;
    }

    /// <summary>Throws clusters over the ship's part of the field.</summary>
    [Template("Pools/EnemyHusk")]
    static SceneObject Husk() => EnemyTemplates.Build("EnemyHusk", "husk", setUp: static enemy =>
    {
        // The target is drawn inside the lambda, so each throw gets a new one; the first delay is
        // drawn just once, when the enemy is set up.
        enemy.eFly.goesOwnWay = true;
        enemy.wrapper.Host.Add(new Habit
        {
            enemy = enemy, act = () => ThrowCluster(enemy.wrapper.Position, new(Rand.Range(-2.6f, 2.6f), Rand.Range(-2.4f, 1))),
            after = Rand.Range(0.4f, 2.4f), every = 6.5f,
        });
    });

    /// <summary>It flies there, shows where its splinters will go, and comes apart.</summary>
    public static void ThrowCluster(Vector2 from, Vector2 to) => PoolUtils.Spawn("Cluster", from).MoveTo(to, 1.1f).With(Ease.OutQuad);

    [Template("Pools/Cluster")]
    static SceneObject Cluster()
    {
        const int Splinters = 6;
        // Burst is 1.8 * 4 / 3 = 2.4, so a longer Quiet delays the burst as well. The flight of
        // 1.1 must stay shorter than Quiet, or the core would swell while still moving. Clip and
        // release both end at 2.4 + 1.4 = 3.8, which leaves the blast time to play out.
        const float Quiet = 1.8f, Burst = Quiet * 4 / 3, Reach = 12;
        var core = new SceneObject("Core") { new SpriteRenderer("enemy-bullets/cluster") { Order = 41 }, new WKSpin { speed = 50 } };
        var cluster = new TZBull { disableDelay = Quiet };
        var thing = new SceneObject("Cluster")
        {
            cluster, core, new EffectRelease { time = Burst + 1.4f },
            new Animator { new Clip("Fuse", Burst + 1.4f).Show("Core", (0, true), (Burst, false)).Scale("Core", (0, 1), (Quiet, 1), (Burst, 1.6f)) },
            new SceneObject("Blast", active: false)
            {
                new Particles("engine/flare")
                {
                    Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.3f, Speed = 0, Size = 1.6f, Look = BossKit.Light, Order = 42,
                },
                new AudioSource { Clip = "Explosion 1", PlayOnEnabled = true, Volume = 0.6f },
            },
        };
        // The blast starts inactive and appears at the moment the core is hidden; becoming active
        // is what starts its sound.
        thing.Get<Animator>().Clips[0].Show("Blast", (0, false), (Burst, true));
        for (var i = 0; i < Splinters; i++)
        {
            // Six splinters stand 60 degrees apart: 30, 90, 150, 210, 270 and 330.
            var turn = 30 + i * 360f / Splinters;
            var splinter = new SceneObject("Splinter", Layers.EnemyBullet, turn: turn, tag: "Ebull")
            {
                new CircleCollider(0.07f), new EBull(), new SpriteRenderer("enemy-bullets/splinter") { Order = 40 },
            };
            var way = Warnings.Line(Reach, Color.Hex("#FF8A5A"), from: 0.5f);
            // The line is turned half a circle from its splinter, 30 to 210. With an even count
            // the lines cover the same directions either way; with an odd one the half turn
            // decides where they point.
            way.Transform.LocalRotation = turn + 180;
            cluster.childBullets.Add(splinter);
            cluster.objectsActiveOnDes.Add(way);
            thing.Add(splinter);
            thing.Add(way);
        }
        return thing;
    }

    /// <summary>Who stands in its ring when it dies is the stronger for it.</summary>
    [Template("Pools/EnemyMartyr")]
    static SceneObject Martyr() => Martyr("EnemyMartyr");

    /// <summary>One of a boss's own. It dies for him.</summary>
    [Template("Pools/EnemySwornMartyr")]
    static SceneObject SwornMartyr()
    {
        var made = Martyr("EnemySwornMartyr");
        // Where no Grudge is in the scene, the death has no further effect.
        made.Get<V2Enemy>().onKilled += static () => Scenes.Find<WorldPiercer.Grudge>()?.Grow();
        made.Add(new Newborn { kind = "martyr", leap = 1.1f, leapTime = 0.7f });
        return made;
    }

    /// <summary>Lays mist over the field, in which others wait.</summary>
    [Template("Pools/EnemyAcolyte")]
    static SceneObject Acolyte() => V2Templates.Enemy("EnemyAcolyte", "acolyte");

    /// <summary>
    /// Shared by both martyrs, so they have the same reach; the aura is drawn 3.4 wide for a radius
    /// of 1.7.
    /// </summary>
    static SceneObject Martyr(string name)
    {
        const float Reach = 1.7f;
        var made = V2Templates.Enemy(name, "martyr");
        var martyr = made.Get<V2Enemy>();
        martyr.reinforcementSO = new() { SpreadRadius = Reach };
        martyr.reinforceAura.Size = 2 * Reach;
        return made;
    }
}
