/*
 * Runs the movers of bosses in a stepped game and compares position, angle or flags at chosen
 * moments. Tests of a mover alone build it with Make; those of WKBossMove attach it to a boss from
 * SmallBoss.Make, because jumps and leaps also read and change the boss. Several run times lie
 * slightly above the length of a move, so that the check falls just after its end.
 */
namespace Torvane;

public class BossMoveTests
{
    /// <summary>
    /// Applies setUp before the object is placed, so the mover finds its points and speeds when it
    /// starts, and then runs one frame so that it has begun when the test gets it.
    /// </summary>
    static T Make<T>(Action<T> setUp, Vector2 at = default) where T : BossMove, new()
    {
        var mover = new T();
        setUp(mover);
        new SceneObject("Boss", at: at) { mover }.Place();
        Frame.Step();
        return mover;
    }

    static Transform Point(float x, float y) => new SceneObject("Point", at: new(x, y)).Place().Transform;

    [Fact]
    public void It_flies_onto_its_start_and_sweeps_to_and_fro()
    {
        using var game = new TestGame();
        var boss = Make<BossMove>(mover => (mover.startPoint, mover.coutMove) = (Point(0, 3), 2), new(0, 9)).Transform;
        game.Run(3.1);
        Assert.Equal(3, boss.Position.Y, 0.01f);
        // The times add up: 3 seconds lead from the middle to the right end, then 6 seconds cross
        // the whole width of 4 in either direction. The tolerance of 0.15 absorbs the 0.1 seconds
        // run beyond the arrival.
        foreach (var (seconds, x) in new[] { (3f, 2f), (6, -2), (6, 2) })
        {
            game.Run(seconds);
            Assert.Equal(x, boss.Position.X, 0.15f);
        }
    }

    [Fact]
    public void It_never_stays_at_a_waypoint_and_rests_where_there_are_too_few()
    {
        using var game = new TestGame();
        var points = new[] { Point(-2, 3), Point(0, 3), Point(2, 3) };
        var mover = Make<BossMove>(mover => (mover.NewBossMove, mover.hasStartMove, mover.startPoint, mover.listtranform) = (true, false, points[0], [.. points]));
        // The pattern "is var now" matches any value and only names it, so the clock alone ends
        // the loop after 20 seconds. Starting last at 0 also demands that the first target differs
        // from point 0, where the mover begins.
        for (var last = 0; mover.CurrrentPoint is var now && Time.Now < 20; last = now)
        {
            Assert.NotEqual(last, now);
            game.Run(2.04);
        }
        // A list with a single point offers no other target, so the boss has to stay on its start.
        var resting = Make<BossMove>(mover => (mover.NewBossMove, mover.startPoint, mover.listtranform) = (true, points[1], [points[1]]));
        game.Run(5);
        Assert.Equal(new(0, 3), resting.Transform.Position);
    }

    [Fact]
    public void Its_speed_reaches_the_move_that_runs()
    {
        using var game = new TestGame();
        var mover = Make<BossMove>(mover => (mover.startPoint, mover.baseSpdMult, mover.buffedSpdMult) = (Point(0, 3), 0.5f, 0), new(0, 9));
        game.Run(5);
        // A buffedSpdMult of 0 stops the approach entirely: after 5 seconds the boss is still at
        // its height of 9.
        Assert.Equal(9, mover.Transform.Position.Y);
        // The base of 0.5 times 2 gives 1, so the way from 9 to 3 again takes the 3.1 seconds of
        // the sweeping test. The new factor has to reach a move that is already under way.
        mover.SetMoveSpeedMult(2);
        game.Run(3.1);
        Assert.Equal(3, mover.Transform.Position.Y, 0.01f);
    }

    /// <summary>The battle of a boss alone is won when the last of the linked ones goes, and never after a defeat.</summary>
    [Theory]
    [InlineData(GameManager.State.Playing, GameManager.State.WaitWin)]
    [InlineData(GameManager.State.GameOver, GameManager.State.GameOver)]
    public void The_last_boss_to_go_wins_the_battle(GameManager.State before, GameManager.State after)
    {
        using var game = new TestGame();
        new SceneObject("Battle") { new QuietBattle { Mode = BattleMode.Of(GamePlayMode.BossCampaign) } }.Place();
        GameManager.state = before;
        Assert.NotNull(GameManager.Instance);
        SceneObject first = new SceneObject("First") { new BossCampain() }.Place(), second = new SceneObject("Second") { new BossCampain() }.Place();
        first.DestroyNow();
        Assert.Equal(before, GameManager.state);
        second.DestroyNow();
        Assert.Equal(after, GameManager.state);
    }

    [Fact]
    public void It_jumps_at_the_ship_after_a_main_shot_and_comes_back()
    {
        using var game = new TestGame();
        game.Load("Level");
        Player.Instance.canDie = false;
        // Both waypoints are the same spot, so ordinary moves leave the boss at (0, 3) and a
        // change of place can only come from the jump.
        var mover = new WKBossMove { NewBossMove = true, hasStartMove = false, startPoint = Point(0, 3), listtranform = [Point(0, 3), Point(0, 3)] };
        var boss = SmallBoss.Make(new(0, 3), 100, boss => (boss.wkBossMove, boss.jumpRate) = (mover, [1, 0, 0, 0, 0, 0]));
        game.Run(2.5);
        Assert.Equal(new(0, 3), boss.Transform.Position);
        // Until now the count of main shots was 0 and 2.5 seconds passed without a jump; raising
        // it is what lets the jump begin.
        boss.mainShotCount = 1;
        game.Run(1);
        Assert.Equal(5.162f, mover.jumpDistance, 0.001f);
        Assert.Equal("P0_Jump", boss.currentClipName);
        // The jump leads straight down by jumpDistance: 3 - 5.162 = -2.162.
        Assert.Equal(-2.162f, boss.Transform.Position.Y, 0.1f);
        game.Run(1.1);
        Assert.Equal(3, boss.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void While_it_jumps_nothing_else_moves_it_and_a_stun_halts_it()
    {
        using var game = new TestGame();
        game.Load("Level");
        Player.Instance.canDie = false;
        var mover = new WKBossMove { NewBossMove = true, hasStartMove = false, startPoint = Point(0, 3), listtranform = [Point(0, 3), Point(1, 3), Point(-1, 3)] };
        // isUsingBeam keeps the ordinary move waiting, so one is pending at the moment the jump
        // starts.
        var boss = SmallBoss.Make(new(0, 3), 100, boss => (boss.wkBossMove, boss.isUsingBeam) = (mover, true));
        mover.ActualJump();
        game.Run(2.1);
        boss.isUsingBeam = false; // the move that waited for this was given up for the jump
        var next = mover.CurrrentPoint;
        game.Run(1);
        Assert.Equal(next, mover.CurrrentPoint);

        mover.ActualJump();
        game.Run(0.5);
        boss.ApplyStun(1);
        var at = boss.Transform.Position;
        // The 0.9 seconds stay inside the stun of 1 second, so the boss must hang exactly where it
        // was caught in mid-jump.
        game.Run(0.9);
        Assert.Equal(at, boss.Transform.Position);
    }

    [Fact]
    public void A_chase_ends_after_its_leaps()
    {
        using var game = new TestGame();
        game.Load("Level");
        Player.Instance.canDie = false;
        var mover = new WKBossMove { isLeapAllowed = true, leapDetectRange = 20, leapMaxAngle = 90 };
        var boss = SmallBoss.Make(100, boss => boss.wkBossMove = mover);
        mover.StartChasing();
        // The test itself calls Leap and EndLeap, in that order, once per round. The chase must
        // still be on at the start of the second round and be over after the second EndLeap.
        for (var leap = 0; leap < 2; leap++)
        {
            game.Step(2);
            Assert.True(mover.isChasingPlayer && mover.isLeaping && boss.isJumping);
            mover.Leap();
            game.Run(0.6);
            mover.EndLeap();
        }
        Assert.False(mover.isChasingPlayer || boss.isJumping);
    }

    /// <summary>
    /// Angles run counterclockwise from upright. The lower side points to (0, -1), and a turn by
    /// -90 brings it to (-1, 0), the direction of the ship in the second row.
    /// </summary>
    [Theory]
    [InlineData(0, -5, 0)]
    [InlineData(-5, 0, -90)]
    [InlineData(5, 0, 90)]
    public void It_turns_its_lower_side_to_the_ship_and_upright_again(float x, float y, float angle)
    {
        using var game = new TestGame();
        new SceneObject("Ship", at: new(x, y), tag: "Player").Place();
        var turner = new BossMinimove { rotSpeed = 10 };
        new SceneObject("Boss") { turner }.Place();
        game.Run(2);
        Assert.Equal(angle, turner.Transform.Rotation, 0.1f);
        // The ship stays where it is, so a return to 0 shows that the turner no longer aims at it.
        turner.KeepStraightOn();
        game.Run(1);
        Assert.Equal(0, turner.Transform.Rotation, 0.1f);
    }

    /// <summary>A battle without content.</summary>
    sealed class QuietBattle : GameManager
    {
        /// <summary>
        /// The empty overrides replace the base class's work at waking, beginning, each frame and
        /// destruction, so the battle needs no level or player.
        /// </summary>
        protected override void OnWake() { }

        protected override void OnBegin() { }

        protected override void OnFrame() { }

        protected override void OnDestroyed() { }
    }
}
