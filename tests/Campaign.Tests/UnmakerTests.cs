/*
 * Fights the last phase of the boss in level 200, which comes back from its death as often as its
 * difficulty allows. Both tests load the scene, kill three phases by hand and then watch the first
 * of phase3Objs: one through each return up to the final blow, the other while it is struck down
 * soon after the third kill.
 */
namespace Torvane;

public class UnmakerTests
{
    [Theory]
    [InlineData(1, 1), InlineData(3, 2)]
    public void It_takes_its_death_back(int difficulty, int times)
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (200, difficulty);
        game.Load("BossCampaign");
        game.Run(3);
        var boss = WKBossController.instances[0];
        var (star, ship) = (boss.phase3Objs[0], Player.Instance);
        // The ship can neither die nor shoot, so the star's health changes only by the test and by
        // the boss's own doing.
        ship.canDie = false;
        PlayerController.Instance.shootBanned = true;
        for (var phase = 0; phase < 3; phase++)
        {
            game.Run(3);
            boss.KillCurrentPhase(false);
        }
        // The third kill above is the first death. At difficulty 3 the drop to 40 percent at the
        // end of the round brings the second; each time the star must come back with at least half
        // of its health.
        for (var deaths = 1; deaths <= times; deaths++)
        {
            game.Run(1);
            Assert.Equal((false, false), (star.hitBox.On, ship.col2D.On)); // nobody is hurt by what he cannot help
            Assert.True(game.RunUntil(() => star.hitBox.On, 20));
            Assert.Equal((true, 1), (ship.col2D.On, Time.Scale));
            Assert.All(boss.Host.AllInChildren<StolenLimb>(), static limb => Assert.True(limb.IsHome));
            Assert.InRange(star.hp / star.maxHp, 0.5f, 1);
            star.health = star.maxHp * 0.4f;
        }
        // The same drop after the last return takes nothing back: the star stays open to hits.
        game.Run(1);
        Assert.True(star.hitBox.On);
        // The freed stars weaken it, and leave the last blow to the ship.
        star.health = star.maxHp * 0.1f;
        // From a tenth of its health it sinks within these 30 seconds, but stops at 2 to 4
        // percent, so Kill is still needed to win.
        game.Run(30);
        Assert.InRange(star.hp / star.maxHp, 0.02f, 0.04f);
        star.Kill();
        Assert.True(game.RunUntil(static () => GameManager.state == GameManager.State.WaitWin, 10));
    }

    [Fact]
    public void Whatever_kills_it_meanwhile_ends_it()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (200, 1);
        game.Load("BossCampaign");
        game.Run(3);
        var boss = WKBossController.instances[0];
        Player.Instance.canDie = false;
        for (var phase = 0; phase < 3; phase++)
        {
            game.Run(3);
            boss.KillCurrentPhase(false);
        }
        game.Run(2);
        // Struck two seconds after the third kill, it must lead to the win and not to another
        // return.
        boss.phase3Objs[0].TakeDame(int.MaxValue); // no shield keeps a magnet off
        Assert.True(game.RunUntil(static () => GameManager.state == GameManager.State.WaitWin, 20));
    }
}
