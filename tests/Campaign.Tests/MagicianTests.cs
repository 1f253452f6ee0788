/*
 * Fights BossMagePunk, begun through BossFight at a given difficulty. One test follows it to its
 * end and collects the states of its second animation, one looks at its colours after a single
 * hit, and one measures at each step how much of the field stays free. The last two ban shooting,
 * so that the ship's own fire does not disturb what they look at.
 */
namespace Torvane;

/// <summary>The one boss of the campaign that fights with skills, met by a ship that cannot die.</summary>
public class MagicianTests
{
    public const int Level = 164;

    static BossMagePunk Meet(TestGame game, int difficulty)
    {
        BossFight.Begin(game, Level, difficulty);
        return Scenes.Find<BossMagePunk>();
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void It_is_beaten_in_its_second_shape(int difficulty)
    {
        using var game = new TestGame();
        var boss = Meet(game, difficulty);
        var full = boss.enemy.maxHp;
        HashSet<string> spells = [];
        Assert.True(game.RunUntil(() =>
        {
            BossFight.Follow();
            // Looked up at each step, since a state is seen only while it lasts; the set drops
            // repeats, and states beyond the four expected ones do no harm.
            if (boss.Alive())
                spells.Add(boss.animPhase2.State);
            return GameManager.state == GameManager.State.WaitWin;
        }, BossFight.Longest), $"{boss.enemy.hp} of {full} health left.");
        Assert.True(PlayerController.Instance.CheckShootBanned()); // nothing flies over its end
        Assert.True(spells.IsSupersetOf(["Spell1", "Spell2", "Spell3", "Spell4ToIdle"]), string.Join(", ", spells));
        Assert.True(game.RunUntil(() => GameManager.state == GameManager.State.Win, 10));
        Assert.Empty(GameManager.aliveEnemies);
    }

    [Theory, InlineData(1), InlineData(3)]
    public void A_hit_is_seen_on_it_and_does_not_undress_it(int difficulty)
    {
        using var game = new TestGame();
        var boss = Meet(game, difficulty).enemy;
        PlayerController.Instance.shootBanned = true;
        game.Run(1);
        boss.TakeDamage(1, DamageType._NONE);
        game.Step();
        // Multiplied by alpha, because a flash on a body that is itself transparent would hardly
        // be seen.
        Assert.InRange(boss.sprBody.Look.Flash * boss.sprBody.Alpha, 0.3f, 0.5f);
        Assert.Equal(BossKit.Temper(difficulty).Tint, boss.sprBody.Look.Tint);
    }

    /// <summary>At its hardest, and whether the ship stands still or flies from side to side.</summary>
    [Theory, InlineData(0), InlineData(2.5f)]
    public void It_always_leaves_a_way_through(float swing)
    {
        using var game = new TestGame();
        var boss = Meet(game, 3);
        PlayerController.Instance.shootBanned = true;
        var way = new WayThrough();
        for (var frame = 0; frame < 120 * 60; frame++)
        {
            // With a swing of 2.5 the ship goes from -2.5 to 2.5 and back in about 5 s; with 0 it
            // stays in the middle.
            PlayerController.Instance.Transform.Position = new(MathF.Sin((float)Time.Now * swing / 2) * swing, -4);
            game.Step();
            way.Step();
            Assert.True(way.Room > 0.1f, $"{boss.anim.State}{boss.animPhase2.State} leaves {way.Room:0%} of the field.");
            // Nobody shoots, so its health is lowered by hand after 50 s; the other 70 s watch
            // what it does from then on.
            if (frame == 50 * 60)
                boss.enemy.health = 1;
        }
    }
}
