/*
 * Drives the magician through the loaded campaign scene and checks rules that hold whatever
 * animation plays. Each test opens its own TestGame and gets the boss from Meet, then either calls
 * the boss's methods directly or steps the game frame by frame. Meet leaves the player unable to
 * die, so a test about being hit has to switch canDie on again.
 */
namespace Torvane;

/// <summary>What holds for the magician whatever its clips do.</summary>
public class MagicianRuleTests
{
    static BossMagePunk Meet(TestGame game)
    {
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (164, 1);
        // The two static values are in place before the scene loads, and the boss is looked up
        // only after the opening bubble is gone and a second has run.
        game.Load("BossCampaign");
        Scenes.Find<OpeningBubble>().Host.DestroyNow();
        game.Run(1);
        Player.Instance.canDie = false;
        return Scenes.Find<BossMagePunk>();
    }

    [Fact]
    public void One_blow_ends_its_first_shape_and_never_its_life()
    {
        using var game = new TestGame();
        var boss = Meet(game);
        var full = boss.enemy.maxHp;
        // The blow is twice the full health, yet the loss stops at 70 percent: with 1000 health,
        // 700 are left and not -1000.
        boss.enemy.AddHealth(-2 * full, DamageType.Pure);
        boss.enemy.CheckDie();
        game.Step();
        Assert.Equal(0.7f * full, boss.enemy.hp, 1f);
        // A second blow during the change of shape takes nothing away. Only when the second body
        // is shown and canDie is set is the change over, at most six seconds later.
        boss.enemy.AddHealth(-full, DamageType.Pure);
        game.Run(2);
        Assert.Equal(0.7f * full, boss.enemy.hp, 1f);
        Assert.True(game.RunUntil(() => boss.bossObj2.Active && boss.enemy.canDie, 6));
        Assert.False(boss.bossObj1.Active);
    }

    [Theory, InlineData(-3), InlineData(3)]
    public void It_leans_towards_the_ship(float x)
    {
        using var game = new TestGame();
        var boss = Meet(game);
        for (var frame = 0; frame < 4 * 60; frame++)
        {
            PlayerController.Instance.Transform.Position = new(x, -4);
            game.Step();
        }
        // The sign folds both sides into one range: at x = -3 the rotation must lie between -32
        // and -10.
        Assert.InRange(boss.Transform.Rotation * MathF.Sign(x), 10, 32);
    }

    [Fact]
    public void Each_fourth_spell_casts_once_more_and_heals()
    {
        using var game = new TestGame();
        var boss = Meet(game);
        boss.StopMoving();
        boss.enemy.health = boss.enemy.maxHp * 0.8f;
        boss.canHeal = true;
        List<int> casts = [];
        for (var spell = 0; spell < 21; spell++)
        {
            var count = 0;
            do
            {
                boss.CountCast();
                count++;
            }
            while (boss.curCastCount > 0);
            // Round i takes 4 + i calls until it reaches 22, so index 17 gives 21 and the three
            // after it stay at 22.
            casts.Add(count);
        }
        Assert.Equal([4, 5, 6], casts.Take(3));
        Assert.Equal([21, 22, 22, 22], casts.Skip(17));
        boss.MarkZone();
        Assert.Equal(boss.enemy.maxHp * 0.81f, boss.enemy.hp, 1f);
        for (var more = 0; more < 20; more++)
            boss.MarkZone();
        // After 21 calls each zone index is listed exactly once, so marking must neither repeat a
        // zone nor run past the list.
        Assert.Equal(Enumerable.Range(0, boss.explosionZone.Count), boss.activeExplosionIndex.Order());
    }

    /// <summary>Who flies out in time, and who flies in when it is over.</summary>
    [Theory]
    [InlineData(0.9f, 0, true), InlineData(1.5f, 0, false), InlineData(1.5f, 0.6f, false)]
    public void A_zone_hurts_half_a_second_after_its_blast(float off, float comesAfter, bool isHit)
    {
        using var game = new TestGame();
        var boss = Meet(game);
        boss.HaltAll();
        boss.activeExplosionIndex = [2];
        Player.Instance.canDie = true;
        var zone = boss.explosionZone[2].Position;
        var ship = PlayerController.Instance.Transform;
        boss.StartSpell4Explosion();
        // Fifty frames are about 0.83 seconds. With comesAfter 0.6 the ship enters after frame 36,
        // when the blast must no longer hurt.
        for (var frame = 0; frame < 50 && !Player.Instance.IsDeath; frame++)
        {
            ship.Position = zone + new Vector2(comesAfter > 0 && frame > comesAfter * 60 ? 0 : off, 0);
            game.Step();
        }
        Assert.Equal(isHit, Player.Instance.IsDeath);
    }
}
