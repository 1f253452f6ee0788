/*
 * Checks the drones that fly beside the ship: which places they take, how long they stay, what
 * they shoot and what follows them. Nearly everything starts with Call, which stores a drone's
 * levels, shows it and returns its controller. The places are read from miniLeft and miniRight,
 * which hold the drone's number, or 0 when free. Tests often shorten or stretch timeLife and
 * shootDelay on the returned controller instead of waiting. Where damage or shots are counted, the
 * ship's own guns are banned first.
 */
using Torvane.Torm.Utilitys;

namespace Torvane;

public class DroneTests
{
    /// <summary>
    /// High enough that an enemy outlives the test, so that Full minus its health is the whole
    /// damage.
    /// </summary>
    const float Full = 100_000;

    /// <summary>
    /// Drones are numbered from 1 here and in MiniShipManager.Drone, but from 0 in ShowDrone. Both
    /// levels are written on each call, so leaving them out sets them back to 0. The stored values
    /// come first, so that they are in place when the drone appears.
    /// </summary>
    static MiniShipController Call(int drone, int power = 0, int evolved = 0)
    {
        DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + drone, power);
        DecodeData.Set(GAMESTATE.DRONE_UNLOCK_EVOLVE + drone, evolved);
        BonusMiniController.ShowDrone(drone - 1);
        return MiniShipManager.Drone(drone);
    }

    /// <summary>Who flies at the left and at the right when drones are called one after the other.</summary>
    [Theory]
    [InlineData(4, 0, 4)]
    [InlineData(3, 5, 3, 5)]
    [InlineData(4, 5, 3, 5, 4)]    // a lesser one goes
    [InlineData(9, 8, 5, 8, 9)]    // also when the other one is better
    [InlineData(3, 8, 5, 8, 3)]    // among better ones they take turns
    [InlineData(3, 2, 5, 8, 3, 2)]
    [InlineData(3, 5, 3, 5, 3)]    // it flies already
    public void Two_fly_beside_the_ship(int left, int right, params int[] called)
    {
        using var game = new ShipGame();
        foreach (var drone in called)
            Call(drone);
        // For 3, 5, 4: 3 goes left, 5 goes right, and 4 replaces 3. For 3, 2, 5, 8, 3, 2: 5 and 8
        // have displaced the first two, then 3 replaces 5 on the left and 2 replaces 8 on the
        // right.
        Assert.Equal((left, right), (game.Battle.miniLeft, game.Battle.miniRight));
        Assert.Equal(right == 0 ? 1 : 2, MiniShipManager.instance.miniships.Count(one => one?.Host.Active == true));
        game.Run(1);
        var place = MiniShipManager.Drone(left).Transform.Position - game.Ship.Transform.Position;
        // After a second of flying into place, the left drone is about 1.1 to the left of the
        // ship.
        Assert.InRange(place.X, -1.25f, -0.95f);
    }

    [Fact]
    public void Its_time_can_be_renewed_and_ends_and_frees_its_place()
    {
        using var game = new ShipGame();
        var drone = Call(1);
        game.Run(10);
        Call(1);
        // 20 seconds since the first call but only 10 since the second, which has renewed the
        // time. At 14.2 seconds after the renewal the drone must be gone.
        game.Run(10);
        Assert.True(drone.Host.Active);
        game.Run(4.2);
        Assert.False(drone.Host.Active);
        Assert.Equal(0, game.Battle.miniLeft);
        Assert.Equal(24, Call(2, evolved: 1).timeLife, 0.1f);
        // With its time set to 0 the right drone leaves in the next frames, and the one on the
        // left keeps its place.
        Call(3).timeLife = 0;
        game.Run(0.1);
        Assert.Equal((2, 0), (game.Battle.miniLeft, game.Battle.miniRight));
    }

    [Fact]
    public void The_tenth_raises_the_weapon_as_far_as_it_goes()
    {
        using var game = new ShipGame(before: static () => DecodeData.Set(GAMESTATE.LIMIT_POWER2 + 1, 2));
        Call(1).timeLife = 1000;
        var falcon = Call(10); // both places are taken, so it calls nobody
        (falcon.timeLife, falcon.shootDelay) = (1000, 0.2f);
        Assert.True(game.Gun.levelBulletSave < PlayerController.CapOf(1));
        Assert.True(game.Game.RunUntil(() => game.Gun.levelBulletSave == PlayerController.CapOf(1), 60));
        // Ten more seconds with a short shootDelay give it many chances to go beyond the cap,
        // which it must not do.
        game.Run(10);
        Assert.Equal(PlayerController.CapOf(1), game.Gun.levelBulletSave);
    }

    /// <summary>To try it, or for a mission of its own.</summary>
    [Fact]
    public void One_that_is_lent_flies_alone()
    {
        using var game = new ShipGame();
        Call(15);
        for (var drone = 1; drone <= DroneTemplates.Count; drone++)
        {
            // Each change must remove the drone before it, beginning with the 15 that was called
            // in the usual way.
            game.Ship.ChangeMiniShip(drone);
            game.Run(0.1);
            Assert.Equal(drone, Assert.Single(MiniShipManager.instance.miniships, static one => one.Host.Active).typeMiniShip);
        }
    }

    [Fact]
    public void A_pickup_brings_the_drone_that_it_shows()
    {
        using var game = new ShipGame();
        PoolUtils.Spawn<BonusMiniController>("BonusMini", game.Ship.Transform.Position + new Vector2(0, 1)).SetType(5);
        game.Run(1);
        // The pickup's type counts from zero, so type 5 brings drone 6.
        Assert.Equal(6, game.Battle.miniLeft);
    }

    [Fact]
    public void The_one_of_another_try_falls_soon()
    {
        using var game = new ShipGame(before: () => ItemManager.retryDrone = 3);
        game.Run(5);
        Assert.Equal(2, Scenes.Find<BonusMiniController>().type);
        // The wish for a drone is used up by the drop, and the pickup is counted as available.
        Assert.Equal((0, 1), (ItemManager.retryDrone, ItemManager.countAvaiableMini));
    }

    /// <summary>Shots of the first firing.</summary>
    [Theory]
    [InlineData(1, 0, 0, 1)]
    [InlineData(1, 10, 0, 5)]
    [InlineData(1, 10, 3, 6)]
    [InlineData(2, 0, 0, 2)]
    [InlineData(2, 10, 3, 8)]
    [InlineData(3, 10, 3, 6)]
    [InlineData(6, 0, 0, 3)]
    [InlineData(7, 10, 3, 6)]
    public void Each_power_has_its_shots(int drone, int power, int evolved, int shots)
    {
        using var game = new ShipGame();
        // The ship's bullets are of the same class as those of the drones and would be counted
        // too.
        game.Gun.shootBanned = true;
        var one = Call(drone, power, evolved);
        var seen = new HashSet<BulletController>();
        Assert.True(game.Game.RunUntil(() => Shots().Any(), 4));
        // Keeps the drone from firing a second time while the shots of the first firing are
        // collected.
        one.shootDelay = 100;
        // A firing can be spread over several frames, and shots can vanish in the meantime. The
        // set gathers each one once over 45 frames, beginning with the frame in which the first
        // was seen.
        for (var frame = 0; frame < 45; frame++, game.Step())
            seen.UnionWith(Shots());
        Assert.Equal(shots, seen.Count);

        static IEnumerable<BulletController> Shots() =>
            Scenes.FindAll<BulletController>().Where(static shot => shot.typeBull != BulletController.BULLET_MINISHIP6);
    }

    /// <summary>All of them hurt what stands ahead, and those with a loop of their own fire no faster after a rise of their power.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8), InlineData(9), InlineData(10), InlineData(11), InlineData(12), InlineData(14), InlineData(15)]
    public void Each_does_its_harm(int drone)
    {
        using var game = new ShipGame();
        game.Gun.shootBanned = true;
        List<Enemy> enemies = [];
        for (var i = 0; i < 15; i++)
        {
            // Three rows of five: x runs from -2.6 to 2.6, y is 1.5, 2.9 or 4.3. The eighth enemy
            // (i = 7) stands at 0, 2.9.
            var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(i % 5 * 1.3f - 2.6f, 1.5f + i / 5 * 1.4f));
            enemy.hp = enemy.maxHp = Full;
            enemies.Add(enemy);
        }
        var one = Call(drone, 8);
        // Repeated checks must not start further firing loops beside the first, which would push
        // the damage over the upper limit below.
        for (var i = 0; i < 5; i++)
            one.CheckState();
        game.Run(12);
        // Damage per second over all enemies. At least 5 shows that the drone hits; the upper
        // limit is wider for those numbered above TOTAL_MINISHIPS.
        Assert.InRange(enemies.Sum(enemy => Full - enemy.hp) / 12, 5, drone <= ItemManager.TOTAL_MINISHIPS ? 150 : 450);
    }

    /// <summary>Its shut heart is nearer, and they turn behind that.</summary>
    [Fact]
    public void Rockets_find_the_petals_of_a_boss()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (88, 1);
        game.Load("BossCampaign");
        game.Run(5);
        Player.Instance.canDie = false;
        // With the ship silent, damage to the petals points to the rockets of drone 3.
        PlayerController.Instance.shootBanned = true;
        Call(3);
        game.Run(10);
        Assert.Contains(WKBossController.instances[0].childModules, static part => part.damageTaken > 0);
    }

    [Fact]
    public void Lightning_strikes_a_shut_part_where_nothing_else_is()
    {
        using var game = new ShipGame();
        game.Gun.shootBanned = true;
        // The only enemy cannot be damaged, so lightning shows that such a part is taken when
        // there is no other target.
        PoolUtils.Spawn<Enemy>("EnemyNew", new(0, 2)).enableDamage = false;
        Call(5);
        Assert.True(game.Game.RunUntil(static () => Scenes.FindAll<ThunderLightning>().Count > 0, 5));
    }

    /// <summary>Those with a skill stay until a use of it is over, take all that it shows with them, and one of their parents follows.</summary>
    [Theory]
    [InlineData(11, 15, 1, 10), InlineData(12, 21, 6, 8), InlineData(13, 13, 3, 5), InlineData(14, 15, 2, 9), InlineData(15, 18, 4, 7)]
    public void After_a_merged_one_comes_a_parent(int drone, float stays, int first, int second)
    {
        using var game = new ShipGame();
        game.Gun.shootBanned = true;
        var one = Call(drone);
        Assert.Equal(stays, one.timeLife, 0.1f);
        // The time is ended only while the skill is visible, so that the last check can prove that
        // its pictures go with the drone.
        Assert.True(game.Game.RunUntil(IsAtWork, 5));
        one.timeLife = 0;
        game.Run(0.5);
        Assert.Contains(game.Battle.miniLeft, new[] { first, second });
        Assert.False(IsAtWork());

        // A skill counts as at work while any picture hangs below a TimedSkill in the scene.
        static bool IsAtWork() => Scenes.FindAll<SpriteRenderer>().Exists(static picture => picture.InParents<TimedSkill>() != null);
    }

    /// <summary>Its beads strike back at who has fired what they catch, and burst on who comes near.</summary>
    [Fact]
    public void A_dynamo_guards_the_ship()
    {
        using var game = new ShipGame();
        game.Gun.shootBanned = true;
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(0, 0));
        enemy.hp = enemy.maxHp = Full;
        Call(13);
        game.Run(4);
        enemy.Transform.Position = game.Ship.Transform.Position + new Vector2(0, 1.5f);
        game.Run(1);
        // One to six hits of 27, so 27 to 162.
        Assert.InRange(Full - enemy.hp, 27, 6 * 27);
    }

    [Fact]
    public void A_trickster_dives_and_hurts_all_once()
    {
        using var game = new ShipGame();
        game.Gun.shootBanned = true;
        game.Ship.Transform.Position = new(0, -3);
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(3, 3));
        enemy.hp = enemy.maxHp = Full;
        var drone = Call(8);
        game.Run(0.5);
        drone.timeLife = 0;
        game.Run(0.5);
        // Half a second after its time is up the dive has not struck yet, and the enemy far from
        // the ship is still whole. The blow of about 75 falls within the following second.
        Assert.Equal(Full, enemy.hp);
        game.Run(1);
        Assert.Equal(75, Full - enemy.hp, 1f);
        Assert.False(drone.Host.Active);
        Assert.Equal(0, game.Battle.miniLeft);
        // A second round on the same drone shows that an earlier dive does not keep it from
        // leaving.
        Call(8).timeLife = 0; // it leaves again
        game.Run(1.5);
        Assert.Equal(0, game.Battle.miniLeft);
    }

    /// <summary>The bot flies with all of them in turn, through enemies, rocks and the boss; no error may be logged.</summary>
    [Theory, InlineData(4, 3, false), InlineData(8, 10, true)]
    public void They_fly_along_in_a_battle(int level, int power, bool evolved)
    {
        using var game = new TestGame();
        // The bot and the level are chosen before the scene is loaded.
        LaunchOptions.Current = new() { Bot = true, Scene = "Level", Level = level };
        for (var drone = 1; drone <= DroneTemplates.Count; drone++)
            ItemManager.SetMiniShip(drone);
        game.Load("Level");
        game.Run(4);
        // The bot's ship must outlast up to 20 * 5 = 100 seconds of battle.
        Player.Instance.SetInvul(1000);
        for (var i = 0; i < 20 && GameManager.state == GameManager.State.Playing; i++)
        {
            // The remainder starts again at drone 1 after the last one. The loop stops early when
            // the battle is no longer being played.
            Call(i % DroneTemplates.Count + 1, power, evolved ? 3 : 0);
            game.Run(5);
        }
        Assert.True(GameManager.Instance.totalEnemiesKilled > 0);
    }
}
