/*
 * Starts waves of one enemy and follows SpawnEnemy.count, which must stay at 1 while what came of
 * the enemy still lives, and fall to 0 when that is gone. The last test turns to the ship: what a
 * killed enemy drops must change its temperature without ending the battle.
 */
namespace Torvane;

/// <summary>Enemies that become something else, or leave something behind.</summary>
public class GrowingTests
{
    [Fact]
    public void A_tadpole_grows_up_and_its_wave_waits_for_the_blister()
    {
        using var game = new TestGame();
        Waves.Make(game, Waves.Write("""{ "who": "tadpole", "at": [0, 3], "path": "drop" }""")).Start();
        game.Run(3);
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies is [V2Enemy], 12));
        game.Run(0.5);
        // The tadpole has become a V2Enemy, yet the count is still 1: the change neither frees the
        // wave nor adds a second enemy to it.
        Assert.Equal(1, SpawnEnemy.count);
        GameManager.aliveEnemies[0].Kill();
        game.Step();
        Assert.Equal(0, SpawnEnemy.count);
    }

    [Fact]
    public void A_petard_that_nobody_shoots_goes_off_and_leaves_its_wave()
    {
        using var game = new TestGame();
        new SceneObject("Battle") { new Waves.Field() }.Place();
        Waves.Make(game, Waves.Write("""{ "who": "petard", "at": [0, 3], "path": "drop" }""")).Start();
        game.Run(2);
        Assert.Equal(1, SpawnEnemy.count);
        // The test fires nothing, so ten QorBullets at once show that the petard went off by
        // itself.
        Assert.True(game.RunUntil(static () => Scenes.FindAll<QorBullet>().Count >= 10, 14));
        game.Run(0.3);
        Assert.Equal(0, SpawnEnemy.count);
    }

    [Theory]
    [InlineData("salamander", 1), InlineData("snowbird", -1)]
    public void What_falls_out_of_it_heats_or_cools_the_ship_but_takes_no_life(string who, int way)
    {
        using var game = TestBattle.Load();
        Waves.Make(game, Waves.Write($$"""{ "who": "{{who}}", "at": [0, 3], "path": "drop" }""")).Start();
        game.Run(3);
        // With its guns banned the ship cannot kill the enemy before the test does, straight above
        // it.
        PlayerController.Instance.shootBanned = true;
        var ship = Player.Instance;
        var enemy = GameManager.aliveEnemies[0];
        enemy.wrapper.Position = ship.Transform.Position + new Vector2(0, 2);
        ship.SetInvul(0);
        enemy.Kill();
        Assert.True(game.RunUntil(() => ship.temperature != Player.TEMPERATURE_DEFAULT, 3));
        Assert.Equal(way, Math.Sign(ship.temperature - Player.TEMPERATURE_DEFAULT));
        Assert.Equal(GameManager.State.Playing, GameManager.state);
    }
}
