/*
 * Kills one escort jet by hand, then destroys the boss, and checks through the kill counter that
 * only the remaining jets are counted with it.
 */
namespace Torvane;

public class BossCompanyTests
{
    [Fact]
    public void Jets_that_were_shot_do_not_fall_again_with_their_boss()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (4, 1);
        game.Load("BossCampaign");
        game.Run(4);
        Player.Instance.canDie = false;
        PlayerController.Instance.shootBanned = true;
        new SceneObject("Company") { new BossCompany { after = 0, patience = 0, busy = 1 } }.Place();
        Assert.True(game.RunUntil(static () => Scenes.FindAll<WKJetPlane>().Count > 1, 10));
        var jets = Scenes.FindAll<WKJetPlane>();
        jets[0].enemy.Kill();
        var kills = GameManager.Instance.totalEnemiesKilled;
        WKBossController.instances[0].Host.DestroyNow();
        game.Step();
        // kills is read after the first jet's death, so with 3 jets found the boss may add only 2.
        Assert.Equal(kills + jets.Count - 1, GameManager.Instance.totalEnemiesKilled);
    }
}
