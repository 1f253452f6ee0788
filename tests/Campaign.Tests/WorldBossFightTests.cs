/*
 * Tests fights against the world bosses from the scene BossWorldPlay. One test lets the ship die
 * twice to see its bubble spent first. The other sets the fight's clock forward and has WayThrough
 * follow, for 40 seconds, which places a ship could have lived to reach.
 */
namespace Torvane;

/// <summary>The bosses of the world, as they fight at the beginning and when all their guns are out.</summary>
public class WorldBossFightTests
{
    [Fact]
    public void The_first_blow_takes_only_the_bubble()
    {
        using var game = new TestGame();
        game.Load("BossWorldPlay");
        game.Run(3);
        PlayerController.Instance.shootBanned = true;
        Player.Instance.Die(false, "test");
        game.Run(0.5f);
        Assert.Equal((GameManager.State.Playing, false), (GameManager.state, Player.Instance.safeZone.Active));
        // Death is asked for at each check until one takes effect, as a single call need not count
        // so soon after the bubble.
        Assert.True(game.RunUntil(static () =>
        {
            Player.Instance.Die(false, "test");
            return GameManager.state == GameManager.State.GameOver;
        }, 5));
    }

    [Theory]
    [InlineData(0, 0), InlineData(0, 61), InlineData(0, 151), InlineData(1, 0), InlineData(1, 61)]
    public void Whatever_fires_leaves_a_way_through(int kind, int second)
    {
        using var game = new TestGame();
        GAMESTATE.bossWorld.bossType = kind;
        game.Load("BossWorldPlay");
        game.Step(2);
        Player.Instance.canDie = false;
        PlayerController.Instance.shootBanned = true;
        TimeController.Instance.timebonus = second;
        // For this kind setting the time is not enough here; its gun controller is also moved on
        // by hand.
        if (kind == 1 && second > 0)
            Scenes.Find<BossWorldGunController1>().NextSate2();
        var way = new WayThrough();
        for (var frame = 0; frame < 60 * 40; frame++)
        {
            // The ship sways between x = -2 and 2 without dodging, which is why it must not die.
            PlayerController.Instance.Transform.Position = new(MathF.Sin((float)Time.Now) * 2, -4);
            game.Step();
            // Looks after the game has moved, so it sees the bullets of this frame. It does so in
            // every third frame, and Room keeps its value in between.
            way.Step();
            // Of 55 × 44 = 2420 places more than 242 must be left. Lost places fill again only
            // from living neighbours, so a field once wiped out stays empty.
            Assert.True(way.Room > 0.1f, $"{WKBossController.instances[0].currentClipName} leaves {way.Room:0%} of the field.");
        }
    }
}
