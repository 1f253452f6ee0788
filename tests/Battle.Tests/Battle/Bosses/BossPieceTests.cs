/*
 * Tests small components one at a time, mostly on bare objects made by Put and, where the ship
 * matters, in a loaded level. The pattern is to place the component, step the game by frames or
 * seconds, and compare position, angle, clip or active state. Frame counts matter here, because
 * some components do their work in stages.
 */
namespace Torvane;

/// <summary>The small components on bosses and their parts.</summary>
public class BossPieceTests
{
    /// <summary>
    /// The component may be left out, which gives a bare object to serve as a target.
    /// </summary>
    static SceneObject Put(string name, Vector2 at = default, Component component = null) => new SceneObject(name, at: at) { component }.Place();

    /// <summary>
    /// Each row gives the places after one and after two frames, for a follower from (0, 0) and a
    /// target at (3, 3). At a speed of 30 the follower covers half the remaining way per frame, 1.5
    /// and then 2.25. With both single-axis flags set, the first frame moves it up and the second
    /// sideways.
    /// </summary>
    public static TheoryData<string, Action<WKAttachTransform>, Vector2, Vector2> Followers => new()
    {
        { "all of it", f => f.offsetPos = new(1, 0), new(4, 3), new(4, 3) },
        { "softly", f => f.lerpSpeedPos = 30, new(1.5f, 1.5f), new(2.25f, 2.25f) },
        { "only sideways", f => f.posXonly = true, new(3, 0), new(3, 0) },
        { "first up, then sideways", f => f.posXonly = f.posYonly = true, new(0, 3), new(3, 3) },
    };

    [Theory, MemberData(nameof(Followers))]
    public void It_keeps_its_object_at_another_one(string how, Action<WKAttachTransform> setUp, Vector2 afterOne, Vector2 afterTwo)
    {
        using var game = new TestGame();
        var follower = new WKAttachTransform { position = true, target = Put("Target", new(3, 3)).Transform };
        setUp(follower);
        var thing = Put("Follower", default, follower).Transform;
        game.Step();
        Assert.True(Vector2.Distance(afterOne, thing.Position) < 0.001f, $"{how}: {thing.Position}");
        game.Step();
        Assert.True(Vector2.Distance(afterTwo, thing.Position) < 0.001f, $"{how}: {thing.Position}");
    }

    [Fact]
    public void Things_come_and_go_together()
    {
        using var game = new TestGame();
        SceneObject shown = Put("Shown"), hidden = Put("Hidden"), last = Put("Last");
        SceneObject first = Put("First", default, new WKAttachExistance { target = shown }), second = Put("Second",
            default, new WKAttachExistance { target = hidden, inverted = true });
        Assert.Equal((true, false), (shown.Active, hidden.Active));
        var group = new List<SceneObject> { first, second };
        first.Add(new WKAttachExistanceGroup { target = last, group = group });
        second.Add(new WKAttachExistanceGroup { target = last, group = group });
        // One member of the group is still active, so last must stay; it goes only when second is
        // switched off too.
        first.SetActive(false);
        Assert.Equal((false, true), (shown.Active, last.Active));
        second.SetActive(false);
        Assert.Equal((true, false), (hidden.Active, last.Active));
        first.DestroyNow();
        game.Step();
        // Destruction follows the same rule: shown goes with its one owner, while last waits until
        // the whole group is gone.
        Assert.Equal((true, false), (shown.IsDestroyed, last.IsDestroyed));
        second.DestroyNow();
        game.Step();
        Assert.True(last.IsDestroyed);
    }

    [Fact]
    public void The_line_of_a_stone_leads_to_where_it_falls()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        var stone = PoolUtils.Spawn<StoneBullet>("StoneBullet", new(1, 3));
        game.Step(70);
        Assert.True(stone.way.Active);
        // The direction of the line is taken before the stone falls, since it is measured from the
        // stone's present position.
        var line = stone.way.Get<Collider>().Bounds.Center - stone.Transform.Position;
        game.Step(80);
        var fall = stone.Transform.Position - new Vector2(1, 3);
        // Both vectors are brought to length 1, so their dot product is the cosine of the angle
        // between them; 0.99 allows about 8 degrees.
        Assert.True(stone.isFire && Vector2.Dot(Vector2.Normalize(line), Vector2.Normalize(fall)) > 0.99f, $"{line} {fall}");
    }

    [Fact]
    public void A_gun_turns_to_the_ship_no_faster_and_no_farther_than_it_can()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        // With both limits at 0 the gun still reaches 90 degrees below, so equal zeros act as no
        // limit.
        var aim = new WKModuleAim { aimOnStart = true, minAngle = 0, maxAngle = 0 };
        var gun = Put("Gun", new(2, 2), aim).Transform;
        PlayerController.Instance.Transform.Position = new(-2, 2);
        game.Run(0.25);
        // The gun turns 180 degrees a second: 0.25 seconds give 45. After 0.55 seconds it would be
        // at 99, but it stops at 90, where the ship is.
        Assert.Equal(45, gun.Rotation, 6f);
        game.Run(0.3);
        Assert.Equal(90, gun.Rotation, 0.5f);
        aim.maxAngle = 60;
        game.Step();
        Assert.Equal(60, gun.Rotation, 0.1f);
        aim.StopAim();
        game.Run(1.1);
        Assert.Equal(0, gun.Rotation, 0.1f);
    }

    [Fact]
    public void A_mini_boss_uses_its_skills_while_the_ship_is_in_front_of_it()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        var anim = new Animator { new Clip("P0_S0", 1, loop: true), new Clip("P0_S1", 1).Next("P0_S0") };
        var boss = new WKMiniBoss { skills = 1, actionGap = 2 };
        var host = new SceneObject("Boss", turn: 180) { anim, boss }.Place();
        // The run ends just after the actionGap of 2 seconds, while the skill clip of 1 second is
        // still playing.
        game.Run(2.1);
        Assert.Equal("P0_S1", boss.currentClipName);
        // Turned by 180 degrees the boss faced the ship; now it faces away. The skill clip returns
        // to P0_S0 by itself, and no other skill may be playing 4 seconds later.
        host.Transform.Rotation = 0;
        game.Run(4);
        Assert.Equal("P0_S0", boss.currentClipName);
    }

    [Fact]
    public void A_part_that_is_shown_again_has_its_health_back()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(1000, boss => boss.Part("A").Host.Add(new WKSetHealthOnEnable { targetHealthPerc = 0.5f }), ["A", "B"]);
        var part = boss.Part("A");
        part.Kill(false);
        Assert.True(part.isDead);
        part.Host.SetActive(false);
        part.Host.SetActive(true);
        // Half of the part's share comes back: 1000 times 1.8 makes 900 for each part, and 0.5 of
        // that is 450. The part is alive again and can be hit.
        Assert.Equal((450, false, true), (part.hp, part.isDead, part.hitBox.On));
    }

    [Fact]
    public void A_ball_that_was_swept_away_comes_again_for_its_whole_way()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        var ball = PoolUtils.Spawn("BullJoker2", new(0, -6));
        game.Run(5);
        ball.Host.Get<LeftBehind>().Vanish();
        // The pool hands out the very same ball, so nothing of its first 5 seconds may shorten the
        // second flight.
        Assert.Same(ball, PoolUtils.Spawn("BullJoker2", new(0, -6)));
        game.Run(5.5);
        Assert.True(ball.Host.Active);
    }
}
