/*
 * Meets the mini-bosses one by one, and the stages built from them. Most tests call Meet, which
 * loads a single boss with a ship that cannot die, and then look at its end, its tricks, its
 * harder forms or the room that it leaves. Those that are about stages set stageMiniSelect and
 * load MiniBossMode, or fly through Flight.Of. Where the boss must survive or be hurt by a
 * measured amount, the test bans shooting itself, as Meet does not.
 */
namespace Torvane;

/// <summary>The twenty mini-bosses, and the stages that are made of them.</summary>
public class MiniBossTests
{
    public static TheoryData<int> Each => [.. Enumerable.Range(1, MiniBossMode.Bosses)];

    [Theory, MemberData(nameof(Each))]
    public void Its_end_ends_the_wave_and_leaves_nobody_behind(int number)
    {
        using var game = new TestGame(number);
        Meet(game, number);
        var pilot = new Pilot(Skill.Good, number);
        Assert.True(game.RunUntil(() =>
        {
            pilot.Step();
            return GameManager.state == GameManager.State.WaitWin;
        }, 400));
        game.Run(1.2f);
        // Only shots on the screen count; those that have flown out may still exist.
        Assert.DoesNotContain(Scenes.FindAll<EBull>(), static shot => GameManager.IsInsideScreen(shot.Transform.Position)); // its last shots go with it
        game.Run(7);
        Assert.Equal(0, SpawnEnemy.count);
        Assert.Empty(GameManager.aliveEnemies);
    }

    [Fact]
    public void The_fool_rests_between_his_tricks()
    {
        using var game = new TestGame(10);
        Meet(game, 10);
        var anim = Scenes.Find<HeroJoker>().animJoker;
        var resting = 0;
        const int Frames = 30 * 60;
        for (var frame = 0; frame < Frames; frame++)
        {
            game.Step();
            if (anim.State == "Rest")
                resting++;
        }
        // Of the 1800 frames, 360 to 1620 must be rest: neither trick after trick nor a fool who
        // hardly plays any.
        Assert.InRange(resting / (float)Frames, 0.2f, 0.9f);
    }

    [Fact]
    public void The_crater_loses_all_its_pieces_however_fast_it_is_hurt()
    {
        using var game = new TestGame(6);
        Meet(game, 6);
        PlayerController.Instance.shootBanned = true;
        game.Run(3);
        var crater = Scenes.Find<MiniBossMeteorite>();
        // The health drops in a single stroke instead of hit by hit; the pieces and the second gun
        // have 5 s to catch up.
        crater.enemy.hp = crater.hpCheck * 1.5f;
        game.Run(5);
        Assert.Equal((2, true), (crater.totalPiece, crater.gun2.ActiveSelf));
    }

    /// <summary>Stones, holes, portals and balls are no bullets.</summary>
    [Theory, InlineData(2), InlineData(8), InlineData(9), InlineData(10)]
    public void What_it_has_laid_into_the_field_goes_with_it(int number)
    {
        using var game = new TestGame(number);
        Meet(game, number);
        PlayerController.Instance.shootBanned = true;
        // Something must lie there before the kill, or its absence afterwards would prove nothing.
        Assert.True(game.RunUntil(static () => Scenes.Find<LeftBehind>() != null, 60));
        GameManager.aliveBosses[0].Kill();
        game.Run(1.2f);
        Assert.Null(Scenes.Find<LeftBehind>());
    }

    [Fact]
    public void Only_one_of_the_craters_cores_closes_the_field()
    {
        using var game = new TestGame();
        Meet(game, 6);
        MiniBossForm.Raise(Scenes.Find<WKBossVariant>().Host, 3);
        game.Run(3);
        Scenes.Find<MiniBossMeteorite>().enemy.Kill();
        game.Run(1);
        // The kill leaves two of them, but one noose and one rank between them: had each core
        // brought its own, there would be two of each.
        Assert.Equal((2, 1, 1), (Scenes.FindAll<MiniBossMeteorite>().Count, Scenes.FindAll<QorNooseShot>().Count, Scenes.FindAll<QorRankShot>().Count));
    }

    /// <summary>Else the dark one would flash with every shot.</summary>
    [Fact]
    public void A_hit_does_not_undress_its_harder_forms()
    {
        using var game = new TestGame();
        Meet(game, 13);
        PlayerController.Instance.shootBanned = true;
        // This battle has two bosses, and the loop below has to reach both.
        Assert.True(game.RunUntil(static () => GameManager.aliveBosses.Count == 2, 10));
        MiniBossForm.Raise(Scenes.Find<WKBossVariant>().Host, 3);
        foreach (var boss in GameManager.aliveBosses)
        {
            boss.TakeDamage(1, DamageType._NONE);
            game.Step();
            // The flash shows that the hit has arrived; the tint must still be that of form 3.
            Assert.Equal((true, BossKit.Temper(3).Tint), (boss.sprBody.Look.Flash > 0, boss.sprBody.Look.Tint));
        }
    }

    [Fact]
    public void The_cub_rolls_down_where_its_line_is()
    {
        using var game = new TestGame();
        Meet(game, 16);
        PlayerController.Instance.shootBanned = true;
        var cub = Scenes.Find<WKMiniBoss>();
        // NaN means that no roll is under way. The first frame of a roll stores where the cub is
        // and counts it; later frames are compared with that place.
        var (line, rolls) = (float.NaN, 0);
        for (var frame = 0; frame < 60 * 60; frame++)
        {
            game.Step();
            if (cub.currentClipName != "P0_S1")
                line = float.NaN;
            else if (float.IsNaN(line))
                (line, rolls) = (cub.Transform.Position.X, rolls + 1);
            else if (cub.Transform.LocalPosition.Y < -1)
                Assert.Equal(line, cub.Transform.Position.X, 0.1f);
        }
        // At least three rolls in the minute, or the comparison above might never have run.
        Assert.True(rolls > 2);
    }

    [Fact]
    public void A_beginner_meets_the_tricks_of_its_forms_one_at_a_time()
    {
        using var game = new TestGame();
        ItemManager.stageMiniSelect = 1;
        game.Load("MiniBossMode");
        Assert.True(game.RunUntil(static () => GameManager.aliveBosses.Count == 1, 20));
        Player.Instance.canDie = false;
        PlayerController.Instance.shootBanned = true;
        // Each row is the share of health left and the tricks expected then. Two at once would
        // give "QorNooseShot QorRankShot" and fail, as would the first trick lasting on into the
        // third row.
        foreach (var (left, tricks) in new[] { (1f, ""), (0.7f, "QorNooseShot"), (0.4f, "QorRankShot") })
        {
            GameManager.aliveBosses[0].hp = left * GameManager.aliveBosses[0].maxHp;
            game.Run(13);
            // Guns that are not shooting at this moment are left out, so what counts is what is in
            // play after the 13 s.
            Assert.Equal(tricks, string.Join(' ', from gun in Scenes.FindAll<QorShotCtrl>() where gun._Shooting from entry in gun._ShotList
                                                  where entry._ShotObj is QorStandingShot select entry._ShotObj.GetType().Name));
        }
    }

    /// <summary>A change of its mood brings one in between, and that is soon gone, too.</summary>
    [Fact]
    public void A_beginner_waits_for_a_bubble_from_the_last_blow_on()
    {
        using var game = new TestGame();
        ItemManager.stageMiniSelect = 1;
        game.Load("MiniBossMode");
        Assert.True(game.RunUntil(static () => GameManager.aliveBosses.Count == 1, 20));
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        game.Run(1);
        Scenes.Find<OpeningBubble>().Host.DestroyNow();
        game.Run(3);
        OpeningBubble.Renew();
        game.Step(2);
        Scenes.Find<OpeningBubble>().Host.DestroyNow();
        // The wait runs from the second loss: 5 s after it there is still no bubble, 7 s after it
        // there is. Since the first loss some 8 and 10 s have gone by then.
        game.Run(5);
        Assert.Null(Scenes.Find<OpeningBubble>());
        game.Run(2);
        Assert.NotNull(Scenes.Find<OpeningBubble>());
    }

    [Fact]
    public void The_fall_of_one_angers_the_other()
    {
        using var game = new TestGame();
        Meet(game, 13);
        Assert.True(game.RunUntil(static () => GameManager.aliveBosses.Count == 2, 10));
        var growth = new MiniBossGrowth();
        // Added only once both bosses are there, so that it has a partner to lose; its form is 1
        // until that one falls.
        Scenes.Find<WKBossVariant>().Host.Add(growth);
        game.Step(2);
        Assert.Equal(1, growth.form);
        GameManager.aliveBosses[0].Kill();
        game.Run(1);
        Assert.Equal(2, growth.form);
    }

    /// <summary>
    /// Two cases for each boss, its first form and its third: (1, 1), (1, 3), (2, 1) and so on.
    /// </summary>
    public static IEnumerable<object[]> EachForm => from number in Enumerable.Range(1, MiniBossMode.Bosses) from form in new[] { 1, 3 } select new object[] { number, form };

    /// <summary>Whether the ship stands still or flies from side to side.</summary>
    [Theory, MemberData(nameof(EachForm))]
    public void It_leaves_a_way_through(int number, int form)
    {
        using var game = new TestGame(number);
        Meet(game, number);
        MiniBossForm.Raise(Scenes.Find<WKBossVariant>().Host, form);
        PlayerController.Instance.shootBanned = true;
        var (way, watch) = (new WayThrough(), new BossWatch());
        for (var frame = 0; frame < 40 * 60; frame++)
        {
            // For 1200 frames, or 20 s, the ship stands in the middle; for the other 20 s it sways
            // between -2.5 and 2.5, once in about 6 s.
            PlayerController.Instance.Transform.Position = new(frame < 1200 ? 0 : MathF.Sin((float)Time.Now) * 2.5f, -4);
            game.Step();
            // The watch gets its colliders from way, so it is stepped only when way.Step answers
            // true. Its faults are gathered and judged after the flight, while too little room
            // fails at once.
            if (way.Step())
                watch.Step(null, way.colliders);
            Assert.True(way.Room > 0.08f, $"After {frame / 60} s it leaves {way.Room:0%} of the field.");
        }
        Assert.True(watch.Faults == "", watch.Faults);
    }

    /// <summary>With the ship that players have by the time that they may enter it. One flight may take twice as long as another.</summary>
    [Theory, InlineData(1, 60, 240), InlineData(5, 90, 300), InlineData(20, 200, 450)]
    public void A_stage_is_won_in_a_few_minutes(int stage, float least, float most)
    {
        const int Flights = 5;
        // The level flown is 27 for stage 1, 55 for stage 5 and 160 for stage 20. The stage is
        // chosen in setUp because Flight.Of runs that after making the game and before loading the
        // scene.
        var flights = Enumerable.Range(1, Flights).Select(seed =>
            Flight.Of(20 + 7 * stage, Skill.Average, seed, revives: 4, scene: "MiniBossMode", setUp: () => ItemManager.stageMiniSelect = stage)).ToArray();
        Assert.All(flights, static flight => Assert.True(flight.IsWon));
        // The median, third of five, so that one very short or long flight decides nothing.
        // Victory is checked first because Flight.Of adds the time of the last wave only to a
        // flight that is won.
        Assert.InRange(flights.Select(static flight => flight.Waves.Sum()).Order().ElementAt(Flights / 2), least, most);
    }

    /// <summary>
    /// Level and difficulty are set before the scene is loaded, the ship's protection after it,
    /// when there is a player. Number 1 is the level right after FirstMiniBoss.
    /// </summary>
    static void Meet(TestGame game, int number)
    {
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (LevelManager.FirstMiniBoss + number, 1);
        game.Load("BossCampaign");
        game.Step(2);
        Player.Instance.canDie = false;
    }
}
