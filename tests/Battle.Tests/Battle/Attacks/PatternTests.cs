/*
 * Checks how the kinds of pattern shot lay out their bullets and when these leave. A test gets a
 * shot and the list of its fired bullets from Gun.Place, calls Shot, and reads the list at once or
 * after running the game. Headings are in degrees: 0 is up, 90 left, 180 down and 270 right. Lines
 * with a delay between them follow QorTimer, so pausing that clock holds back the rest of a
 * pattern.
 */
namespace Torvane;

public class PatternTests
{
    /// <summary>
    /// Headings are listed in the order of firing. An odd fan starts at its middle and alternates
    /// outwards; an even one starts half a step aside, at 175 and 185. A gap takes its edges too:
    /// 60 degrees around 180 removes 150, 180 and 210 from a ring in steps of 30, and 72 around 355
    /// reaches from 319 over the top to 31, removing 330, 0 and 30.
    /// </summary>
    static readonly Dictionary<string, (QorBaseShot Shot, string Headings)> layouts = new()
    {
        ["an odd fan"] = (new QorNwayShot { _BulletNum = 5 }, "180 190 170 200 160"),
        ["an even fan"] = (new QorNwayShot { _BulletNum = 4, _WayNum = 4 }, "175 185 165 195"),
        ["a fan along the gun"] = (new QorNwayShot { _BulletNum = 3, useLocalAngle = true, angleOffset = 90 }, "90 100 80"),
        ["a fan thinned to its middle"] = (Thinned(new QorNwayShot { _BulletNum = 3, _WayNum = 3 }), "180"),
        ["fans that leave at once"] = (new QorSpreadNwayShot { _BulletNum = 6, _WayNum = 3 }, "180 190 170 180 190 170"),
        ["fans that grow wider"] = (new QorOverTakeNwayShot { _BulletNum = 6, _WayNum = 3, _ShiftAngle = 5, _NextLineDelay = 0 }, "180 190 170 180 195 165"),
        ["a ring"] = (new QorCircleShot { _BulletNum = 8 }, "0 45 90 135 180 225 270 315"),
        ["a ring with a gap"] = (new QorHoleCircleShot { _BulletNum = 12, _HoleSize = 60 }, "0 30 60 90 120 240 270 300 330"),
        ["a gap across the top"] = (new QorHoleCircleShot { _BulletNum = 12, _HoleCenterAngle = 355, _HoleSize = 72 }, "60 90 120 150 180 210 240 270 300"),
        ["a turning fan"] = (new QorSpiralNwayShot { _BulletNum = 4, _WayNum = 2, _BetweenAngle = 10, _ShiftAngle = 20, _NextLineDelay = 0 }, "175 185 195 205"),
        ["turning fans"] = (new QorSpiralMultiNwayShot { _BulletNum = 4, _WayNum = 1, _SpiralWayNum = 2, _NextLineDelay = 0 }, "180 5 190 15"),
        ["a spiral"] = (new QorSpiralShot { _BulletNum = 4, _BetweenDelay = 0 }, "180 185 190 195"),
        ["a spiral of four arms"] = (new QorSpiralMultiShot { _BulletNum = 8, _BetweenDelay = 0 }, "180 270 0 90 185 275 5 95"),
        ["a picture, its last line first"] = (new QorPaintShot { _PaintDataText = "# a gate\n*.*\r\n***\n", _BetweenAngle = 10, _NextLineDelay = 0 },
            "170 180 190 170 190"),
    };

    /// <summary>
    /// Thicken returns no shot to put into the table, hence this wrapper. Half of three bullets
    /// leaves the middle one alone.
    /// </summary>
    static QorNwayShot Thinned(QorNwayShot fan)
    {
        fan.Thicken(0.5f);
        return fan;
    }

    /// <summary>
    /// The cases carry names only; the test looks the shot up. A shot object is built once with the
    /// table and then placed in a scene, so an entry should serve a single case.
    /// </summary>
    public static TheoryData<string> Layouts => [.. layouts.Keys];

    [Theory, MemberData(nameof(Layouts))]
    public void Bullets_leave_in_the_layout_of_their_kind(string name)
    {
        using var game = new TestGame();
        var (kind, headings) = layouts[name];
        var (shot, fired) = Gun.Place(kind);
        shot.Shot();
        Assert.Equal(headings, Gun.Headings(fired));
        // With no delay left between lines or bullets, the whole pattern is out before Shot
        // returns.
        Assert.False(shot._Shooting);
    }

    [Fact]
    public void Lines_leave_one_after_another_by_the_kits_clock()
    {
        using var game = new TestGame();
        var (shot, fired) = Gun.Place(new QorNwayShot { _BulletNum = 12, _NextLineDelay = 0.1f });
        var finished = 0;
        shot.onFinish = () => finished++;
        shot.Shot();
        // A call while the pattern is still running is ignored: the count stays at 5.
        shot.Shot();
        Assert.Equal(5, fired.Count);
        // Five steps of a sixtieth of a second are 0.083 s, short of the delay of 0.1; the sixth
        // step reaches it. The twelve bullets leave as 5, 5 and 2.
        game.Step(5);
        Assert.Equal(5, fired.Count);
        game.Step();
        Assert.Equal(10, fired.Count);
        QorTimer.Instance.Pause();
        game.Run(1);
        Assert.Equal((10, true, 0), (fired.Count, shot._Shooting, finished));
        QorTimer.Instance.Resume();
        game.Step(7);
        Assert.Equal((12, false, 1), (fired.Count, shot._Shooting, finished));
    }

    [Fact]
    public void A_row_stands_where_the_ship_is_and_then_falls_as_one()
    {
        using var game = new TestGame();
        var (shot, fired) = Gun.Place(new QorRankShot { _Rows = 1, _BulletSpeed = 2, _Height = 1 });
        shot.Shot();
        game.Run(0.9);
        // One bullet has to stand in the middle column, within 0.3 of X = 0.
        Assert.Contains(fired, static bullet => MathF.Abs(bullet.Transform.Position.X) < 0.3f);
        Assert.All(fired, static bullet => Assert.Equal(1, bullet.Transform.Position.Y, 0.05f));
        // At 1.5 s the row is back at height 0. At speed 2 the fall of 1 takes 0.5 s, so the row
        // starts down about one second after the shot.
        game.Run(0.6);
        Assert.All(fired, static bullet => Assert.InRange(bullet.Transform.Position.Y, -0.1f, 0.1f));
    }

    [Fact]
    public void A_gun_that_is_hidden_breaks_off_and_can_fire_again()
    {
        using var game = new TestGame();
        var (shot, fired) = Gun.Place(new QorNwayShot { _BulletNum = 10 });
        // Switching the component off does not stop it from firing; only hiding its host does, as
        // the next lines show.
        shot.On = false;
        shot.Shot();
        shot.Host.SetActive(false);
        game.Run(0.5);
        shot.Shot();
        Assert.Equal(5, fired.Count);
        shot.Host.SetActive(true);
        shot.Shot();
        game.Run(0.5);
        // The 5 from before the gun was hidden and 10 from the new shot. Had the broken pattern
        // gone on as well, there would be 20.
        Assert.Equal(15, fired.Count);
    }

    [Fact]
    public void Each_line_of_a_spread_is_slower_but_never_stands()
    {
        using var game = new TestGame();
        var (shot, fired) = Gun.Place(new QorSpreadNwayShot { _BulletNum = 3, _WayNum = 1, _BulletSpeed = 1, _DiffSpeed = 0.6f });
        shot.Shot();
        game.Run(1);
        // The speeds would be 1, 0.4 and -0.2. The step that would fall below zero is not taken,
        // so the third bullet keeps 0.4.
        Assert.Equal([-1, -0.4f, -0.4f], fired.Select(bullet => MathF.Round(bullet.Transform.Position.Y, 2)));
    }

    [Theory]
    [InlineData(8, "2 2 2 2")]
    [InlineData(10, "3 2 3 2")]
    [InlineData(2, "1 0 1 0")]
    public void A_spray_covers_its_range_evenly(int bullets, string inQuarters)
    {
        using var game = new TestGame();
        // Without a random delay the bullets all leave within Shot, so they can be counted
        // straight away.
        var (shot, fired) = Gun.Place(new QorRandomShot { _BulletNum = bullets, _RandomDelayMax = 0 });
        shot.Shot();
        // Angles from 0 up to 360 give the keys 0 to 3. A quarter without bullets has no key and
        // is read as 0 below.
        var quarters = fired.CountBy(bullet => (int)(bullet.Transform.Angle / 90)).ToDictionary();
        // Quarters 0 and 1 form one half, 2 and 3 the other. Two bullets may land in either
        // quarter of their half, so only the halves are compared.
        if (bullets == 2) // one in each half
            Assert.Equal(2, quarters.Keys.Select(quarter => quarter / 2).Distinct().Count());
        else
            Assert.Equal(inQuarters, string.Join(' ', Enumerable.Range(0, 4).Select(quarter => quarters.GetValueOrDefault(quarter))));
    }

    [Fact]
    public void Locked_shots_need_a_target_and_may_follow_it()
    {
        using var game = new TestGame();
        var (shot, fired) = Gun.Place(new QorLinearLockOnShot { _BulletNum = 2, _Aiming = true });
        shot.Shot();
        Assert.Empty(fired);
        // The target is found by its tag. It stands below the gun for the first bullet, then moves
        // to the right of it, so the second bullet, which aims anew, leaves at 270.
        var ship = new SceneObject("Ship", at: new(0, -3), tag: "Player").Place();
        shot.Shot();
        ship.Transform.Position = new(3, 0);
        game.Run(0.2);
        Assert.Equal("180 270", Gun.Headings(fired));
    }

    [Fact]
    public void Multipliers_count_from_the_first_value()
    {
        using var game = new TestGame();
        var (shot, _) = Gun.Place(new QorNwayShot { _BulletNum = 5, _BulletSpeed = 2 });
        shot.SetSpeedMult(2);
        // The second factor replaces the first: 2 × 3 is 6, not 12. The number 5 × 1.5 = 7.5
        // becomes 8.
        shot.SetSpeedMult(3);
        shot.SetNumberMult(1.5f);
        Assert.Equal((6, 8), (shot._BulletSpeed, shot._BulletNum));
        shot.hasExplosiveBullet = true;
        // A shot marked as explosive ignores the speed factor; otherwise the speed would return to
        // 2 here.
        shot.SetSpeedMult(1);
        Assert.Equal(6, shot._BulletSpeed);
    }
}
