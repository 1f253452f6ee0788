/*
 * Tests what falls through a battle and can be shot: rocks, iron, explosive powder and eggs with
 * hens in them. Fall takes a rock from the pool and sets it up, and Shoot puts a player's bullet
 * on a spot and lets the game work out the hit. The tests then look at the health of the rock,
 * whether its Host is active, and GameManager.aliveStones, which a broken rock must leave. The
 * last test runs a whole rock wave from a level.
 */
namespace Torvane;

public class StoneTests
{
    /// <summary>
    /// The speed is 0 unless given, so a rock stays where a test has put it. It may be an object
    /// that was used before, so SetInfo has to set all that differs between kinds.
    /// </summary>
    static Stone Fall(int type = 1, float hp = 100, float speed = 0, bool isIron = false, bool isExplose = false, Vector2 at = default)
    {
        GameManager.state = GameManager.State.Playing;
        var rock = PoolUtils.Spawn<Stone>("Rock", at);
        rock.SetInfo(type, hp, speed, true, 0, 10, isIron, isExplose);
        return rock;
    }

    static void Shoot(TestGame game, Vector2 at, float damage)
    {
        // The bullet appears on its target, so no flight or aim comes into it, and a few steps are
        // enough for the hit.
        var bullet = PoolUtils.Spawn<BulletController>("BullPlayer", at);
        bullet.dmg = damage;
        game.Step(3);
    }

    [Fact]
    public void Bullets_break_a_rock_and_do_nothing_to_iron()
    {
        using var game = new TestGame();
        var (rock, iron) = (Fall(at: new(-2, 0)), Fall(3, isIron: true, at: new(2, 0)));
        game.Step();
        Shoot(game, new(-2, 0), 60);
        Shoot(game, new(2, 0), 60);
        // A shot of 60 must hurt without breaking. How much it takes off exactly is left open.
        Assert.InRange(rock.hp, 1, 99);
        Assert.Equal(100, iron.hp);
        // Iron withstands bullets only; a beam hurts it.
        iron.TakeDamageByLaser(40, DamageType.Beam);
        Assert.InRange(iron.hp, 1, 99);
        Shoot(game, new(-2, 0), 600);
        Assert.False(rock.Host.Active);
        Assert.DoesNotContain(rock, GameManager.aliveStones);
        Assert.Contains(iron, GameManager.aliveStones);
    }

    [Fact]
    public void A_rock_comes_back_from_the_pool_with_one_look()
    {
        using var game = new TestGame();
        var rock = Fall(3, isExplose: true);
        Assert.Equal(100, rock.maxFireSpecial);
        rock.Destroy();
        // This must be the same object, else the checks below would say nothing about what its
        // former life left behind. Type 2 shows the second look, at index 1.
        Assert.Same(rock, Fall(2));
        Assert.Equal([false, true, false], rock.bCol2D.Select(look => look.On));
        Assert.Equal([false, true, false], rock.effectSub.Select(look => look.Active));
        Assert.False(rock.isExplose || rock.isIron || rock.fxIronStone.Active);
        Assert.Equal(0, rock.maxFireSpecial);
    }

    [Fact]
    public void Powder_breaks_what_flies_beside_it()
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(1);
        // One rock is 1 away from the powder, the other 4.
        Stone powder = Fall(3, isExplose: true, at: new(-2, 2)), near = Fall(at: new(-1, 2)), far = Fall(at: new(2, 2));
        game.Step();
        powder.TakeDamageByLaser(1000, DamageType.Beam);
        game.Run(0.2);
        Assert.Equal((false, 100f), (near.Host.Active, far.hp));
    }

    [Fact]
    public void An_egg_is_shot_open_and_the_hen_in_it_leaves_gold()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        Content.Load("Enemies/HenEgg").Make(new Vector2(0, 2)).Get<EggController>().speed = 0;
        game.Step();
        Shoot(game, new(0, 2), 600);
        var hen = Assert.Single(GameManager.aliveStones);
        Assert.True(hen.chicken);
        // A shot of 1 shows that the hen has health of its own and outlives a weak hit.
        Shoot(game, hen.Transform.Position, 1);
        Assert.Single(GameManager.aliveStones);
        hen.TakeDamageByLaser(600, DamageType.Beam);
        game.Step();
        Assert.Empty(GameManager.aliveStones);
        Assert.NotEmpty(Scenes.FindAll<ItemGoldDrop>());
    }

    [Fact]
    public void An_egg_that_two_shots_hit_at_once_holds_one_hen()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        var egg = Content.Load("Enemies/HenEgg").Make(new Vector2(0, 2)).Get<EggController>();
        // Both hits fall between two steps, before the game can clear the egg away. The second
        // must not let out another hen.
        egg.Hurt(600);
        egg.Hurt(600);
        game.Step();
        Assert.Single(GameManager.aliveStones);
    }

    [Theory, InlineData(5), InlineData(9)]
    public void Beams_open_eggs_as_well(int ship)
    {
        using var battle = new ShipGame(ship: ship);
        Content.Load("Enemies/HenEgg").Make(battle.Ship.Transform.Position + new Vector2(0, 4)).Get<EggController>().speed = 0;
        Assert.True(battle.Game.RunUntil(static () => GameManager.aliveStones.Exists(static stone => stone.chicken), 5));
    }

    [Fact]
    public void What_falls_out_below_is_gone()
    {
        using var game = new TestGame();
        var rock = Fall(speed: 4, at: new(0, -5));
        // The rock must be there after 0.7 and gone after 0.8, which pins down both its speed and
        // the edge.
        game.Run(0.7);
        Assert.True(rock.Host.Active);
        game.Run(0.1);
        Assert.False(rock.Host.Active);
    }

    /// <summary>
    /// With a bonus of 20, health is held between 20 and 40: 50.7 is cut to 40 and 5 raised to 20.
    /// With a bonus of 3, a health of 8 stays as it is, although twice the bonus is only 6.
    /// </summary>
    [Theory]
    [InlineData(50.7f, 20, 40)]
    [InlineData(5, 20, 20)]
    [InlineData(8, 3, 8)]
    public void Matches_keep_rocks_within_twice_their_bonus(float hp, int bonus, float expected) =>
        Assert.Equal(expected, BattleMode.Of(GamePlayMode.PVP).HealthOfRock(hp, bonus));

    [Fact]
    public void A_rock_wave_ends_when_no_rock_is_left()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        // Waves are numbered from 1. If the first two have no "rocks", TakeWhile counts 2 and the
        // name ends in 3.
        var rocks = LevelFile.Find("Level3").Waves.TakeWhile(static wave => !wave.AsObject().ContainsKey("rocks")).Count() + 1;
        var spawner = new SpawnRock { nameData = $"Level3-{rocks}" };
        new SceneObject("Wave") { spawner }.Place();
        game.Step();
        spawner.Host.SetActive(true);
        spawner.StartSpawn();
        // Until the spawner begins to check for its end, an empty list may only mean that no rock
        // has come yet.
        Assert.True(game.RunUntil(() => spawner.startCheckEnd, 20));
        Assert.NotEmpty(GameManager.aliveStones);
        Assert.True(game.RunUntil(() => GameManager.aliveStones.Count == 0, 10));
        game.Run(3);
        Assert.True(spawner.Host == null);
    }
}
