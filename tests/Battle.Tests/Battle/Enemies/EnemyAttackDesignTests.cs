/*
 * Checks the design that decides which enemies leave their places to dive, how many may, and with
 * what figures. Make puts up a battle and a design in it; Decide offers the design one new enemy
 * and returns it with the decision written on it.
 */
namespace Torvane;

public class EnemyAttackDesignTests
{
    /// <summary>
    /// The battle is placed before the design is loaded, and one step lets the design take its
    /// values. Callers must set level and difficulty before calling.
    /// </summary>
    static EnemyAttackDesign Make(TestGame game, GameManager battle)
    {
        new SceneObject("Battle") { battle }.Place();
        var made = Content.Load("Battle/Attacks").Make<EnemyAttackDesign>();
        game.Step();
        return made;
    }

    static Enemy Decide(EnemyAttackDesign design)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", default);
        // A known health, so that the doubling for divers shows as 20 and a refusal as 10.
        enemy.hp = 10;
        design.CheckActiveFly(enemy.Transform, false, enemy);
        return enemy;
    }

    /// <summary>
    /// From level 12 to 20 the chance rises from 10 to 14 and the flight time falls from 8.5 to 7.5
    /// seconds, while the greatest number stays at 3.
    /// </summary>
    [Theory]
    [InlineData(20, 3, 14, 7.5f, 5, 2)]
    [InlineData(12, 3, 10, 8.5f, 4.2f, 2.4f)]
    public void Events_have_more_divers_from_level_to_level(int level, int most, int chance, float seconds, float speed, float delay)
    {
        using var game = new TestGame();
        GameManager.levelScene = level;
        var design = Make(game, new Waves.Field { Mode = BattleMode.Of(GamePlayMode.Event) });
        Assert.Equal((most, chance, seconds, speed, delay),
            (design.maxEnemyFly, design.maxFlyAttack, design.timeFly, design.speedFlyBullet, design.delayFlyBullet));
    }

    [Fact]
    public void A_group_flies_side_by_side_and_no_further_enemy_dives()
    {
        using var game = new TestGame();
        var design = Make(game, new Waves.Field());
        (design.maxEnemyFly, design.maxFlyAttack, design.goGroup, design.typeFlyPath) = (5, 100, 1, 0);
        design.SetPosGroup(false);
        var group = Enumerable.Range(0, 5).Select(_ => Decide(design)).ToArray();
        // The first flies in the middle and the others alternate to either side, one unit further
        // out with each pair.
        Assert.Equal([0, -1, 1, -2, 2], group.Select(enemy => enemy.posRandomFly[2].X));
        Assert.All(group, enemy => Assert.Equal((true, 20), (enemy.isFlyAttack, enemy.hp)));
        // The chance is 100, so the sixth enemy is refused by the limit of 5 and not by luck.
        var late = Decide(design);
        Assert.Equal((false, 10), (late.isFlyAttack, late.hp));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1.1f)]
    [InlineData(2, 1.2f)]
    public void A_level_without_a_design_keeps_the_usual_dives_at_each_difficulty(int difficulty, float harder)
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelCampaign) = (150, difficulty);
        // Level 150 has no design, and its 7 seconds hold at each difficulty.
        Assert.Equal(7, Make(game, new Waves.Field()).timeFly);
        GameManager.levelScene = 5;
        var level = LoadLevelDesign.Instance.listLevel.Find(design => design.level == 5);
        // With a design, the difficulty divides the time: 6 seconds would become 5 at a factor of
        // 1.2.
        Assert.Equal(level.timeFly / harder, Make(game, new Waves.Field()).timeFly, 0.001f);
    }
}
