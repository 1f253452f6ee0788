/*
 * Builds the Wild Tide's enemies: the trawler, jouster, pyre, burrow, starfish and its limb. Each
 * method hands EnemyTemplates.Build a kind and, where needed, a setUp callback that hangs parts on
 * the enemy's wrapper. Trawler, jouster and starfish act through a Habit that calls their attack
 * after a random first wait and then at a steady interval. The burrow instead has a WKSpawnWorms,
 * tied to its flight by BeginsAfterFlight.
 */
namespace Torvane;

/// <summary>Enemies of the Wild Tide. Each shows where it will hurt before there is anything to see.</summary>
static class TideTemplates
{
    /// <summary>Casts nets of lightning over the ship's part of the field.</summary>
    [Template("Pools/EnemyTrawler")]
    static SceneObject Trawler() => EnemyTemplates.Build("EnemyTrawler", "trawler", setUp: static enemy =>
    {
        // Three nets of four points each. A new one should stay about as wide, since OverShip
        // leaves room at the sides only for points out to about 2.6.
        var net = NetTemplates.Make(stays: 2.2f,
        [
            [new(-2.6f, 1.2f), new(-0.9f, -1.1f), new(0.9f, 1.1f), new(2.6f, -1.2f)],
            [new(-2.3f, -1.6f), new(-1.4f, 1), new(1.4f, 1), new(2.3f, -1.6f)],
            [new(2.5f, 1.4f), new(0.4f, 0.6f), new(-0.4f, -0.9f), new(-2.5f, -1.6f)],
        ]);
        enemy.eFly.goesOwnWay = true;
        enemy.wrapper.Host.Add(net.Host);
        // Both positions are read when the cast happens, not when the enemy is built. A ship at
        // (2, -5) draws the net to (0.5, -4).
        enemy.wrapper.Host.Add(new Habit
        {
            enemy = enemy, act = () => NetTemplates.Cast(net, enemy.wrapper.Position, OverShip()), after = Rand.Range(0.6f, 2.4f), every = 4.5f,
        });
    });

    /// <summary>Rides above the ship, and strikes down its lane.</summary>
    [Template("Pools/EnemyJouster")]
    static SceneObject Jouster() => EnemyTemplates.Build("EnemyJouster", "jouster", setUp: static enemy =>
    {
        const float Lane = 1.1f, Ride = 0.9f;
        enemy.eFly.goesOwnWay = true;
        enemy.wrapper.Host.Add(new Habit { enemy = enemy, act = Strike, after = Rand.Range(0.4f, 2.6f), every = 5.5f });

        void Strike()
        {
            // Snaps the ship's x to one of seven lanes. At 2.5 the quotient is 2.27, which rounds
            // to 2 and gives 2 * 1.1 * 0.94 = 2.07; the outermost lanes lie at 3.1 on either side.
            var x = Math.Clamp(MathF.Round(PlayerController.Instance.Transform.Position.X / Lane), -3, 3) * Lane * 0.94f;
            // The lane is fixed before the ride begins, so the ship has those 0.9 seconds to leave
            // it. The lance is spawned only when the ride is over.
            enemy.wrapper.MoveXTo(x, Ride).With(Ease.InOutQuad).Then(() =>
            {
                var lance = PoolUtils.Spawn<BombLaser>("BombLaser", new(x, 0));
                // Set before StartBomb, so that the delay is in place when the strike starts.
                lance.timeDelayStart = 0.3f;
                lance.StartBomb();
            });
        }
    });

    /// <summary>A brazier: its fire stays where it falls.</summary>
    [Template("Pools/EnemyPyre")]
    static SceneObject Pyre() => EnemyTemplates.Build<V2Enemy>("EnemyPyre", "pyre", setUp: static enemy =>
    {
        enemy.firePillarSO = new();
        enemy.firePilar = new("engine/smoke")
        {
            PlayOnEnable = false, Rate = 20, From = Emitter.Circle(0.2f), Lifetime = (0.3f, 0.55f),
            Speed = 0.2f, Gravity = new(0, 2.4f), Size = (0.2f, 0.4f), Angle = (0, 360),
            Colors = new Gradient(Color.Hex("#FFC04A"), Color.Hex("#FF5A1A")).Fade((0, 0), (0.25f, 0.8f), (1, 0)), Look = BossKit.Light, Order = 1,
        };
        enemy.wrapper.Host.Add(new SceneObject("Fire", at: new(0, 0.2f)) { enemy.firePilar });
    });

    /// <summary>Worms crawl down the field for it. Those that come past the ship mend it.</summary>
    [Template("Pools/EnemyBurrow")]
    static SceneObject Burrow()
    {
        var worms = new WKSpawnWorms { batchGap = [2.5f, 4], wormGap = [0.9f, 1.4f], spawnCount = [1, 2], wormPrefab = Content.Load("Pools/EnemyWorm") };
        // The callback stores the enemy as healTarget, and the next line already reads it, so
        // setUp must have run by the time Build returns.
        var made = EnemyTemplates.Build("EnemyBurrow", "burrow", setUp: enemy => worms.healTarget = enemy);
        worms.healTarget.eFly.goesOwnWay = true;
        made.Add(worms);
        made.Add(new BeginsAfterFlight { flight = worms.healTarget.eFly, behaviour = worms });
        return made;
    }

    /// <summary>
    /// Five limbs turn slowly round the body, and the Habit calls Shed on the Starfish that holds
    /// them.
    /// </summary>
    [Template("Pools/EnemyStarfish")]
    static SceneObject Star()
    {
        const int Limbs = 5;
        // Made before Build so that the callback can fill its array; Shed finds its limbs there.
        var star = new Starfish { limbs = new SceneObject[Limbs] };
        return EnemyTemplates.Build("EnemyStarfish", "starfish", setUp: enemy =>
        {
            enemy.eFly.goesOwnWay = true;
            var arms = new SceneObject("Arms") { new WKSpin { speed = 40 } };
            // The limbs stand 72 degrees apart, at 0, 72, 144, 216 and 288, each turned by the
            // same angle as its place.
            for (var i = 0; i < Limbs; i++)
                arms.Add(star.limbs[i] = new("Limb", at: WKUtils.PointOnArc(0.13f, i * 360f / Limbs), turn: i * 360f / Limbs)
                {
                    new SpriteRenderer("enemies/limb") { Order = 1 },
                });
            enemy.wrapper.Host.Add(arms);
            enemy.wrapper.Host.Add(star);
            enemy.wrapper.Host.Add(new Habit { enemy = enemy, act = star.Shed, after = Rand.Range(0.6f, 2.4f), every = star.pause });
        });
    }

    /// <summary>A limb that a starfish has thrown.</summary>
    [Template("Pools/EnemyLimb")]
    static SceneObject Limb() =>
        EnemyTemplates.Build("EnemyLimb", "limb", setUp: static enemy => (enemy.isNotInWave, enemy.maxHpOnEnable, enemy.hp, enemy.maxHp) = (true, true, 40, 40));

    /// <summary>Where the ship flies, as far as all of a net stays on the field.</summary>
    static Vector2 OverShip() => Vector2.Clamp(PlayerController.Instance.Transform.Position, new(-0.5f, -4), new(0.5f, -1.8f));
}
