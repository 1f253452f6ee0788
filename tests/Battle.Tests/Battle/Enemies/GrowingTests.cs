/*
 * Follows enemies that change, go off by themselves or drop something when they die, and checks
 * what becomes of their wave and of the ship. Waves are written as JSON, made and started through
 * `Waves`, and `SpawnEnemy.count` tells whether one is still going on.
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
        // The pattern asks for exactly one living enemy, and that he is already of the grown kind.
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies is [V2Enemy], 12));
        game.Run(0.5);
        // The tadpole is gone by now, yet its wave must still count until its successor is killed.
        Assert.Equal(1, SpawnEnemy.count);
        GameManager.aliveEnemies[0].Kill();
        game.Step();
        Assert.Equal(0, SpawnEnemy.count);
    }

    /// <summary>And so does the next one, which is made of it.</summary>
    [Theory]
    [InlineData("petard"), InlineData("dandelion")]
    public void Who_goes_off_by_himself_leaves_his_wave(string who)
    {
        using var game = new TestGame();
        new SceneObject("Battle") { new Waves.Field() }.Place();
        for (var turn = 0; turn < 2; turn++)
        {
            Waves.Make(game, Waves.Write($$"""{ "who": "{{who}}", "at": [0, 3], "path": "drop" }""")).Start();
            game.Run(2);
            Assert.Equal(1, SpawnEnemy.count);
            // Nobody kills him here: nine bullets on the field are the sign that he has gone off.
            Assert.True(game.RunUntil(static () => Scenes.FindAll<QorBullet>().Count >= 9, 14));
            game.Run(0.9);
            Assert.Equal(0, SpawnEnemy.count);
            // Gives the bullets time to go, for nine left over would end the next turn's wait at
            // once.
            game.Run(12);
        }
    }

    [Theory]
    [InlineData("salamander", 1), InlineData("candle", 1), InlineData("snowbird", -1)]
    public void What_falls_out_of_it_heats_or_cools_the_ship_but_takes_no_life(string who, int way)
    {
        using var game = TestBattle.Load();
        Waves.Make(game, Waves.Write($$"""{ "who": "{{who}}", "at": [0, 3], "path": "drop" }""")).Start();
        game.Run(3);
        // The ship must not shoot the enemy before he has been put in place and killed below.
        PlayerController.Instance.shootBanned = true;
        var ship = Player.Instance;
        var enemy = GameManager.aliveEnemies[0];
        // Straight above the ship, so that what falls out comes down on it.
        enemy.wrapper.Position = ship.Transform.Position + new Vector2(0, 2);
        ship.SetInvul(0);
        enemy.Kill();
        Assert.True(game.RunUntil(() => ship.temperature != Player.TEMPERATURE_DEFAULT, 3));
        Assert.Equal(way, Math.Sign(ship.temperature - Player.TEMPERATURE_DEFAULT));
        Assert.Equal(GameManager.State.Playing, GameManager.state);
    }
}
