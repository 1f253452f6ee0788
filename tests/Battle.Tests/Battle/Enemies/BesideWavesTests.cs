/*
 * Checks what comes into a battle beside the regular waves, such as bombers, visitors, hunters,
 * hazards and a castaway, and how a path is followed. A test sets the level or other state first,
 * places or loads the thing, and then lets game time pass. RunUntil tells whether a condition came
 * true within the given seconds, so it serves both as a wait and as a check. Levels and the lists
 * of living enemies are static in GameManager, which is why they are set once the test's own game
 * exists.
 */
namespace Torvane.Tests;

public class BesideWavesTests
{
    [Theory]
    [InlineData(144, true)]
    [InlineData(143, false)]
    public void One_level_is_known_for_its_bombers(int level, bool hasBombers)
    {
        using var game = TestBattle.Load();
        GameManager.levelScene = level;
        // The same spawner is placed in both cases, so the level number alone decides whether a
        // bomber comes within 12 seconds.
        new SceneObject("Bombers", at: new(0, 8)) { new SpawnEnemyBomb() }.Place();
        // Searches the living enemies anew on each call and gives null while there is no bomber.
        Enemy Bomber() => GameManager.aliveEnemies.Find(enemy => enemy.Host.Name.StartsWith("EnemyBomb"));
        Assert.Equal(hasBombers, game.RunUntil(() => Bomber() != null, 12));
        if (!hasBombers)
            return;
        var bomber = Bomber();
        var height = bomber.VisualTransform.Position.Y;
        game.Run(1);
        // The old height minus the new one is positive when the bomber has come down: 2 to 3 units
        // in one second.
        Assert.InRange(height - bomber.VisualTransform.Position.Y, 2, 3);
        Assert.True(bomber.hp > 0);
    }

    [Fact]
    public void Lucky_visitors_cross_the_field_and_are_counted()
    {
        using var game = TestBattle.Load();
        GameManager.levelScene = 30;
        // Any one of the six may bring the first visitor; the long limit below is game time.
        new SceneObject("Visitors", at: new(-4.8f, 4)) { new SpawnLucky(), new SpawnLucky(), new SpawnLucky(), new SpawnLucky(), new SpawnLucky(), new SpawnLucky() }.Place();
        Enemy Lucky() => GameManager.aliveEnemies.Find(enemy => enemy.isLucky);
        Assert.True(game.RunUntil(() => Lucky() != null, 3000));
        Assert.Equal(1, ItemManager.GetCollectLucky());
        game.Run(3.2);
        // Measured from the spawners at x -4.8, this is about 7.4 units in 3.2 seconds, or some
        // 2.3 units a second.
        Assert.InRange(Lucky().Transform.Position.X, 2.4f, 2.8f);
    }

    [Fact]
    public void Who_flies_in_winter_dress_is_brought_gifts()
    {
        using var game = new TestGame();
        GameManager.levelScene = 2;
        // The costume and the level are set before the scene is loaded, so that the battle starts
        // with them.
        ItemManager.SetShipCostumeUsing(1, 7);
        game.Load("Level");
        ShipConfig.instance.co7gc = 1;
        WKPlayerAI.Switch(true);
        Assert.True(game.RunUntil(static () => Scenes.Find<GiftBringer>() != null, 60));
        var bringer = Scenes.Find<GiftBringer>();
        game.Run(1);
        Assert.InRange(bringer.Transform.Position.Y, 4, 4.5f);
        // Called directly, so the gift is checked without the bringer having to be shot.
        bringer.Get<Enemy>().SpawnLucky();
        Assert.InRange(Scenes.Find<ItemLuckyController>().typeLucky, 1, 2);
    }

    [Fact]
    public void A_path_is_walked_at_one_speed_and_then_held()
    {
        using var game = new TestGame();
        // The points are offsets from where the thing stands. It moves at 2 · 1.5 = 3 units a
        // second, so after 0.5 seconds x is 1 + 1.5 = 2.5. The 6 units of path take 2 seconds,
        // after which it stays at (1 + 3, 1 + 3) = (4, 4).
        var mover = new PathMovement { paths = [new(0, 0), new(3, 0), new(3, 3)], speed = 2, speedMult = 1.5f, LoopPath = false };
        var thing = new SceneObject("Thing", at: new(1, 1)) { mover }.Place();
        game.Run(0.5);
        Assert.Equal(2.5f, thing.Transform.Position.X, 0.15f);
        game.Run(3);
        Assert.Equal(new(4, 4), thing.Transform.Position, (a, b) => Vector2.Distance(a, b) < 0.06f);
    }

    /// <summary>
    /// Makes new PathMovement objects each time it is read, which matters because the test changes
    /// them and puts them into a scene.
    /// </summary>
    public static TheoryData<string, PathMovement> Hunters => new()
    {
        { "flies at it", new() { moveToChar = true, rateLookatChar = 100 } },
        { "leaps at it", new() { jumpToChar = true, loopJump = true, delayJump = 1.5f, jumpDuration = 1 } },
    };

    [Theory, MemberData(nameof(Hunters))]
    public void What_hunts_the_ship_does_so_again_and_again(string how, PathMovement hunter)
    {
        using var game = new ShipGame();
        // The hunter comes within a unit of the ship, which must live through all three rounds.
        game.Ship.canDie = false;
        (hunter.paths, hunter.cuverPath, hunter.LoopPath, hunter.durationMove) = ([new(0, 0), new(1, 0), new(1, 1)], true, false, 1);
        new SceneObject("Hunter", at: new(0, 3)) { hunter }.Place();
        // The ship jumps 4 units from one round to the next, well beyond the 1 unit that counts as
        // reached, so the hunter has to set out again each time.
        foreach (var x in (ReadOnlySpan<float>)[-2, 2, -2])
        {
            game.Ship.Transform.Position = new(x, -3);
            Assert.True(game.Game.RunUntil(() => Vector2.Distance(hunter.Transform.Position, game.Ship.Transform.Position) < 1, 8), $"It {how} no more.");
        }
    }

    [Fact]
    public void A_cricket_leaps_at_the_ship_and_springs_back_until_its_wave_is_over()
    {
        using var game = new ShipGame();
        game.Ship.canDie = false;
        var hazard = Content.Load("Hazards/Crickets").Make();
        Assert.True(game.Game.RunUntil(static () => Scenes.Find<Cricket>() != null, 3));
        var cricket = Scenes.Find<Cricket>();
        cricket.enemy.hp = 100_000; // the ship shoots
        for (var leap = 0; leap < 2; leap++)
        {
            // Waiting for home first makes the second round prove that the cricket sprang back
            // after its first leap.
            Assert.True(game.Game.RunUntil(() => Vector2.Distance(cricket.Transform.Position, cricket.home) < 0.05f, 4));
            // The place is noted before the leap, and the cricket is measured against this point
            // and not against wherever the ship is later.
            var ship = game.Ship.Transform.Position;
            Assert.True(game.Game.RunUntil(() => Vector2.Distance(cricket.Transform.Position, ship) < 0.5f, 4));
        }
        // Destroying the hazard ends the wave, and its cricket must be switched off with it.
        hazard.Destroy();
        game.Run(0.1);
        Assert.False(cricket.Host.Active);
    }

    [Fact]
    public void A_castaway_is_rescued_in_two_visits_and_gives_the_super_power()
    {
        using var game = new ShipGame();
        var castaway = Content.Load("Battle/Castaway").Make<HumanRescuse>();
        game.Step();
        // Ends the castaway's own motion, which would otherwise carry it away from where the test
        // puts it.
        Tweens.Stop(castaway.Transform);
        // Neither 3 seconds nor a further 1.8 complete the rescue, but 0.4 more do. The last two
        // stays make just 2.2 seconds, less than the first, so earlier stays must still count
        // after 2 seconds apart.
        foreach (var seconds in (ReadOnlySpan<double>)[3, 1.8])
        {
            castaway.Transform.Position = game.Ship.Transform.Position;
            game.Run(seconds);
            Assert.False(castaway.isSave);
            castaway.Transform.Position = new(0, 4);
            game.Run(2);
        }
        castaway.Transform.Position = game.Ship.Transform.Position;
        game.Run(0.4);
        Assert.False(castaway.Host.Active);
        Assert.True(game.Gun.super);
    }

    [Fact]
    public void Lightning_hurts_only_as_long_as_it_burns_also_when_it_comes_again()
    {
        using var game = new TestGame();
        // The second strike may be the same object out of the pool, so its collider has to be
        // switched on again. In each round it is on at 0.1 seconds, off at 0.3, and the whole
        // object is inactive at 0.8.
        for (var strike = 0; strike < 2; strike++)
        {
            var bolt = PoolUtils.Spawn<BoxCollider>("LightningStrike", default);
            game.Run(0.1);
            Assert.True(bolt.On);
            game.Run(0.2);
            Assert.False(bolt.On);
            game.Run(0.5);
            Assert.False(bolt.Host.Active);
        }
    }
}
