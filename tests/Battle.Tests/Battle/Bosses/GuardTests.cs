/*
 * Two guards shield a boss, shoot in turn and wander round their places. Meet loads the campaign
 * fight, waits until it is under way and starts the skill that brings the guards out; the first
 * two tests then kill guards and watch the shield, the boss and the order of shots. The last needs
 * no fight and drives MoveRandomly by hand, one update for each frame.
 */
using Torvane.YRD.Boss;

namespace Torvane;

/// <summary>The two that stand before the last boss of the Cinder Deep.</summary>
public class GuardTests
{
    static TinySnowmanSkill Meet(TestGame game)
    {
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (180, 1);
        game.Load("BossCampaign");
        game.Run(4);
        // The player can neither die nor shoot, so guards fall only when a test kills them.
        Player.Instance.canDie = false;
        PlayerController.Instance.shootBanned = true;
        var skill = Scenes.Find<TinySnowmanSkill>();
        skill.StartSkill();
        return skill;
    }

    [Fact]
    public void Nothing_hurts_a_boss_until_both_are_dead()
    {
        using var game = new TestGame();
        var skill = Meet(game);
        var control = skill.tinySnowmanControl;
        game.Run(1);
        control.tinySnowmanRight.enemyComponent.Kill();
        game.Run(1);
        Assert.True(control.tinySnowmanRight.IsDead && skill.shield.Active && !skill.boss.enableDamage);
        control.tinySnowmanLeft.enemyComponent.Kill();
        game.Run(1);
        Assert.True(!control.Host.Active && !skill.shield.Active && skill.boss.enableDamage);

        // Starting the skill again must bring both guards back with full health, the dead right
        // one included.
        skill.StartSkill();
        game.Run(1);
        Assert.Equal(control.tinySnowmanLeft.health, control.tinySnowmanLeft.enemyComponent.hp);
        Assert.Equal(TinySnowman.State.Attack, control.tinySnowmanRight.currentState);
    }

    [Fact]
    public void They_shoot_in_turn_and_a_dead_ones_turn_passes()
    {
        using var game = new TestGame();
        var control = Meet(game).tinySnowmanControl;
        var shots = "";
        control.tinySnowmanLeft.weapon.onPreShot += _ => shots += "L";
        control.tinySnowmanRight.weapon.onPreShot += _ => shots += "R";
        game.Run(4.3f);
        // Each turn lasts about a second, so 4.3 seconds hold four of them.
        Assert.Equal("LLRRLLRR", shots); // two bullets each
        control.tinySnowmanLeft.enemyComponent.Kill();
        shots = "";
        game.Run(4);
        // Four seconds would bring eight bullets from two guards; the dead one's turns still take
        // their time, so only four are fired.
        Assert.Equal("RRRR", shots);
    }

    [Fact]
    public void They_wander_round_their_place_and_rest_at_each_aim()
    {
        using var game = new TestGame();
        var thing = new Template("Guard", static () => new("Guard", at: new(1, 2))).Make();
        var wandering = new MoveRandomly();
        // The place where the object stands now becomes the centre, and 1.25 is how far it may
        // stray; the check below allows 0.01 more for rounding.
        wandering.Init(thing.Transform, 1.25f, 0.65f);
        var (rested, aims) = (0, new HashSet<Vector2>());
        for (var frame = 0; frame < 60 * 60; frame++)
        {
            var before = thing.Transform.Position;
            game.Step();
            wandering.OnUpdate(thing.Transform);
            rested += thing.Transform.Position == before ? 1 : 0;
            aims.Add(wandering.targetPosition);
            Assert.InRange(Vector2.Distance(thing.Transform.Position, new(1, 2)), 0, 1.26f);
        }
        Assert.True(aims.Count > 5);
        // Frames without movement, at 60 a second, come to about one second of rest for each aim.
        // The range is uneven because the last aim may not have been reached or rested at when the
        // minute ends.
        Assert.InRange(rested / 60f, aims.Count - 1.5f, aims.Count + 0.5f);
    }
}
