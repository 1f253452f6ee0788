/*
 * Stages single moments of boss fights and whole fights in a simulated game. Each test makes its
 * own TestGame, lets Meet bring the boss, and then either flies below it with BossFight.Follow or
 * forces the moment by ending phases and playing clips by name. Run, Step and RunUntil move the
 * time on, and the asserts read the state afterwards or at each poll. Much of that state is
 * static, such as the boss list, the player and the clock, so the game has to be made before any
 * of it is read. Many tests ban the ship's guns, so that its fire does not end a phase before the
 * test does.
 */
namespace Torvane;

/// <summary>The bosses of the campaign, fought by a ship that cannot die.</summary>
public class CampaignBossTests
{
    /// <summary>
    /// Meet expects two controllers here. The level is left out of Levels because tests of a single
    /// boss would not fit it, and EachFlight adds it again.
    /// </summary>
    internal const int TwinLevel = 16;

    /// <summary>But for the pair, and one that knows no phases.</summary>
    internal static IEnumerable<int> Levels =>
        Chapter.All.SelectMany(static chapter => chapter.WrittenLevels)
            .Where(static level => level % LevelManager.BossEvery == 0 && level is not (TwinLevel or MagicianTests.Level));

    public static TheoryData<int> EachBoss => [.. Levels];

    public static IEnumerable<object[]> EachDifficulty => from level in Levels from difficulty in new[] { 1, 2, 3 } select new object[] { level, difficulty };

    /// <summary>
    /// A swing of 0 keeps the ship at x = 0; with 2.5 it flies between -2.5 and 2.5.
    /// </summary>
    public static IEnumerable<object[]> EachFlight =>
        from level in Levels.Append(TwinLevel) from swing in new[] { 0, 2.5f } select new object[] { level, swing };

    /// <summary>
    /// Returns the first controller. On the level of the twins the second one has to be fetched
    /// from the list or through sibling.
    /// </summary>
    static WKBossController Meet(TestGame game, int level, int difficulty)
    {
        BossFight.Begin(game, level, difficulty);
        Assert.Equal(level == TwinLevel ? 2 : 1, WKBossController.instances.Count);
        return WKBossController.instances[0];
    }

    [Fact]
    public void The_ship_that_meets_it_is_seen()
    {
        using var game = new TestGame();
        Meet(game, 4, 1);
        Assert.True(Player.Instance.playerType[0].Active);
    }

    [Fact]
    public void What_it_has_learned_from_the_ship_ends_with_it()
    {
        using var game = new TestGame();
        var boss = Meet(game, 200, 3);
        ShadowShip.Learn(boss, all: true);
        TrapManager.instance.ForceActivateOppSkill(1, 7, 3, 0, SyncDataUtil.SKIN_POWER);
        // Without this wait the last assert could pass merely because nothing had been fired yet.
        Assert.True(game.RunUntil(static () => Scenes.FindAll<TrapMuzzle>().Count > 0, 10));
        boss.PlayDieAnim();
        game.Run(2);
        Assert.DoesNotContain(Scenes.FindAll<EBull>(), static shot => GameManager.IsInsideScreen(shot.Transform.Position));
    }

    [Theory, InlineData(8), InlineData(TwinLevel)]
    public void No_shots_fly_over_its_end(int level)
    {
        using var game = new TestGame();
        var boss = Meet(game, level, 1);
        game.Run(4);
        // Holds for the twins: both have to fall, and then the third one, before the common checks
        // at the end can be made.
        if (boss.sibling is { } other)
        {
            // Fetched while the boss is still alive, as it is needed after his death.
            var third = boss.grief_clone;
            boss.PlayDieAnim();
            Assert.True(game.RunUntil(() => boss.isDead, 5));
            other.PlayDieAnim(); // as he mourns
            Assert.True(game.RunUntil(() =>
            {
                // Checked at each poll, so a win declared for even one frame before the third one
                // stands fails the test.
                Assert.False(GameManager.IsWon);
                return third.Active;
            }, 5));
            game.Run(1);
            // From here on the third one takes the place of the boss, and the lines below serve
            // both levels.
            boss = third.InChildren<WKBossController>();
        }
        Assert.False(PlayerController.Instance.CheckShootBanned());
        boss.PlayDieAnim();
        // No step lies between the death and this check: the ban has to come with the call itself,
        // and it must still hold when the win is awaited.
        Assert.True(PlayerController.Instance.CheckShootBanned());
        Assert.True(game.RunUntil(static () => GameManager.state == GameManager.State.WaitWin, 5));
        Assert.True(PlayerController.Instance.CheckShootBanned());
    }

    /// <summary>Who shoots the last of them finds power, and none of them outlives the boss.</summary>
    [Fact]
    public void Jets_help_it_where_the_field_is_quiet()
    {
        using var game = new TestGame();
        var boss = Meet(game, 120, 1);
        PlayerController.Instance.shootBanned = true;
        List<WKJetPlane> jets = [];
        Come();
        foreach (var jet in jets)
            jet.enemy.Kill();
        game.Run(1);
        // Other drops may lie about that have no BonusController, hence the question mark.
        Assert.Contains(GameManager.Instance.droppingBonuses, static drop => drop.Get<BonusController>()?.type == BonusController.BULLET_ITEM_INDEX);
        Come();
        boss.Kill();
        game.Run(4);
        Assert.Empty(Scenes.FindAll<WKJetPlane>());

        // Waits until at least two jets fly at once, and refreshes the list at each poll, so that
        // the caller gets those of the last look.
        void Come() => Assert.True(game.RunUntil(() => (jets = [.. Scenes.FindAll<WKJetPlane>()]).Count > 1, 90));
    }

    [Fact]
    public void It_flashes_for_a_blow_and_only_shimmers_under_steady_fire()
    {
        using var game = new TestGame();
        var mask = Meet(game, 12, 1).phase0Objs[0];
        PlayerController.Instance.shootBanned = true;
        game.Run(1);
        // After a quiet second the first hit has to show the full colour.
        mask.FlashOnHit();
        Assert.Equal(mask.flashColor, mask.hitFlash.Color);
        // Hits every 0.2 s stand for steady fire: each must still be seen, but with no more than
        // half the alpha of the full flash.
        for (var hit = 0; hit < 10; hit++)
        {
            game.Run(0.2);
            mask.FlashOnHit();
            Assert.InRange(mask.hitFlash.Alpha, 0.01f, mask.flashColor.A / 2);
        }
    }

    [Fact]
    public void Who_hides_leaves_the_looks_of_others_alone()
    {
        using var game = new TestGame();
        var boss = Meet(game, 96, 2);
        boss.cloak.Engage();
        game.Run(1);
        // The tint comes from BossKit and not from this boss. Its alpha has to stay 1 while the
        // cloak is on, or others drawn with it would fade as well.
        Assert.Equal((true, 1), (boss.cloak.isCloaked, BossKit.Temper(2).Tint.A));
    }

    [Fact]
    public void A_choir_rests_in_a_pause_and_sings_on_beat_by_beat()
    {
        const int Notes = 8;
        using var game = new TestGame();
        var boss = Meet(game, 84, 1);
        PlayerController.Instance.shootBanned = true;
        boss.anim.On = false; // it sings only for this test
        game.Run(1);
        Scenes.Find<SingingMasks>().Sing(Notes);
        // The notes are already ordered when the clock stops, so any shot in the pause would come
        // from a timer that ignores the scale.
        Time.Scale = 0;
        game.Run(10);
        Assert.Empty(Scenes.FindAll<EBull>());
        Time.Scale = 1;
        Assert.True(game.RunUntil(static () => Scenes.FindAll<EBull>().Count > 0, 2));
        // Counts what the first note brings. The number must hold for 0.2 s and grow later; if the
        // notes held up by the pause came all at once, it would not grow any more.
        var one = Scenes.FindAll<EBull>().Count;
        game.Run(0.2);
        Assert.Equal(one, Scenes.FindAll<EBull>().Count);
        Assert.True(game.RunUntil(() => Scenes.FindAll<EBull>().Count > one, 2));
    }

    [Fact]
    public void A_mask_that_falls_with_its_mouth_open_sings_no_more()
    {
        using var game = new TestGame();
        var boss = Meet(game, 84, 1);
        PlayerController.Instance.shootBanned = true;
        boss.anim.On = false; // it sings only for this test
        game.Run(1);
        Scenes.Find<SingingMasks>().Sing(1);
        // Killed in the same frame in which the note was ordered, so the note is still to come.
        boss.phase0Objs[0].Kill(false);
        // Longer than the 2 s within which the choir in the test above has to be heard.
        game.Run(3);
        Assert.Empty(Scenes.FindAll<EBull>());
    }

    [Theory, MemberData(nameof(EachDifficulty))]
    public void It_can_be_beaten_through_all_its_phases(int level, int difficulty)
    {
        using var game = new TestGame();
        var boss = Meet(game, level, difficulty);
        HashSet<int> phases = [];
        HashSet<string> clips = [];
        // Phase and clip are noted at each poll before the state is asked for, so those of the
        // last poll count, too.
        var beaten = game.RunUntil(() =>
        {
            BossFight.Follow();
            phases.Add(boss.currentPhase);
            clips.Add(boss.currentClipName);
            return GameManager.state == GameManager.State.WaitWin;
        }, BossFight.Longest);
        Assert.True(beaten, $"After {BossFight.Longest} s it is in phase {boss.currentPhase} with {boss.hp} health left.");
        // One that flies away in phase 1 has shown phases 0 and 1, which makes 2; any other has to
        // pass through as many phases as it has sets of shots.
        Assert.Equal(boss.fliedAway ? boss.flyAwayPhase + 1 : boss.phaseShots.Length, phases.Count);
        Assert.Contains(boss.fliedAway ? $"P{boss.flyAwayPhase}_FlyAway" : "Die", clips);
        // Up to three shots may be left within 6 units of the middle line. One that flew away is
        // not asked.
        Assert.True(boss.fliedAway || Scenes.FindAll<EBull>().Count(static shot => Math.Abs(shot.Transform.Position.Y) < 6) < 4, "Its shots outlive it.");
        // The list of bosses and the wave are looked at after the state has gone on from WaitWin
        // to Win, when the clearing up has to be done.
        Assert.True(game.RunUntil(() => GameManager.state == GameManager.State.Win, 10));
        Assert.Empty(WKBossController.instances);
        Assert.DoesNotContain(GameManager.aliveEnemies, static enemy => !enemy.isNotInWave);
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void The_twins_are_beaten_when_both_are(int difficulty)
    {
        using var game = new TestGame();
        // The speed while both are alive, against which the rage of the last one is measured.
        var pace = Meet(game, TwinLevel, difficulty).anim.Speed;
        var rages = false;
        var beaten = game.RunUntil(() =>
        {
            BossFight.Follow(); // only who wears the crown can be hurt
            // The pattern fits when exactly one is left. Once seen, the rage stays noted, though
            // the list is empty at the end.
            rages |= WKBossController.instances is [var last] && last.anim.Speed > pace + 0.1f;
            return GameManager.state == GameManager.State.WaitWin;
        }, BossFight.Longest);
        Assert.True(beaten && rages);
        Assert.Empty(WKBossController.instances);
    }

    /// <summary>The one that rises when one of them falls must sleep until then; nobody could hurt the last of three.</summary>
    /// <param name="after">Seconds in which one of them bursts alone.</param>
    [Theory, InlineData(0), InlineData(0.3), InlineData(1.1)]
    public void Two_of_them_end_the_level(double after)
    {
        // Goes through the level's own waves instead of through Meet, so that the third one is
        // there just as the level brings it.
        using var game = new TestGame();
        GameManager.levelScene = TwinLevel;
        game.Load("Level");
        game.Step(2);
        // Skips to the last waves; those enemies that still come before the twins are killed at
        // each poll.
        LevelManager.Instance.waveIndex = LevelFile.Find("Level" + TwinLevel).Waves.Count - 2;
        Assert.True(game.RunUntil(() =>
        {
            GameManager.Instance.ForceKillActiveEnemies();
            return WKBossController.instances.Count > 0;
        }, 60));
        game.Run(3);
        Assert.Equal(2, WKBossController.instances.Count);
        // Fetched before the first one dies, since his death may change the list.
        var other = WKBossController.instances[1];
        WKBossController.instances[0].PlayDieAnim();
        game.Run(after);
        other.PlayDieAnim();
        Assert.True(game.RunUntil(static () =>
        {
            Assert.True(GameManager.IsWon); // or the ship could be lost in the frame between
            return GameManager.state == GameManager.State.WaitWin;
        }, 5));
        Assert.Empty(Scenes.FindAll<BulletController>()); // not one volley since
    }

    [Fact]
    public void Its_heart_opens_even_if_it_would_rather_jump()
    {
        using var game = new TestGame();
        var boss = Meet(game, 8, 1);
        // Of all the rates just the one at index 2 is set, and the two kills below lead to phase
        // 2.
        boss.jumpRate = [0, 0, 1, 0, 0, 0];
        // Each phase is ended after its first attack has begun, so that no kill falls into the
        // change between two phases.
        foreach (var shot in new[] { "P0_S0", "P1_S0" })
        {
            Assert.True(game.RunUntil(() => boss.currentClipName == shot, 10));
            boss.KillCurrentPhase(false);
        }
        // Reports the end of a move by hand, the moment at which the boss would choose to jump.
        // The hit box of the heart has to be on all the same.
        boss.wkBossMove.OnCompleteMove();
        game.Run(2);
        Assert.True(boss.phase2Objs[0].hitBox.On);
    }

    [Theory]
    [InlineData(8, 2, "Leg", "P2_S1 P2_S3"), InlineData(108, 0, "Inner", "P0_S1 P0_S2 P0_S3"), InlineData(144, 1, "Minute", "P1_S1")]
    [InlineData(188, 0, "Guard", "P0_S2 P0_S3"), InlineData(200, 1, "Claw", "P1_S2 P1_S3 P1_S4")]
    public void What_a_limb_played_is_lost_with_it(int level, int phase, string limb, string left)
    {
        using var game = new TestGame();
        var boss = Meet(game, level, 1);
        PlayerController.Instance.shootBanned = true;
        game.Run(4);
        // Counts down to 0: a phase of 2 means two kills, with time after each for the next phase
        // to come in.
        for (; phase > 0; phase--)
        {
            boss.KillCurrentPhase(false);
            game.Run(4);
        }
        foreach (var part in boss.phaseObjects[boss.currentPhase].Where(part => part.Host.Name.StartsWith(limb, StringComparison.Ordinal)))
            part.Kill(false);
        game.Run(2);
        HashSet<string> seen = [];
        var (silence, longest) = (0f, 0f);
        // Any shot of the boss sets the silence back to 0; the loop below adds the length of each
        // frame to it and keeps the longest.
        foreach (var shot in boss.allShots)
            shot.onPreShot += _ => silence = 0;
        for (var frame = 0; frame < 40 * 60; frame++)
        {
            game.Step();
            seen.Add(boss.currentShotTypeName);
            longest = Math.Max(longest, silence += Time.Delta);
        }
        // Between attacks the name is empty, which is no attack. Both a lost attack that still
        // comes and a remaining one that stays away in these 40 s fail here.
        Assert.Equal(left.Split(' '), seen.Where(static shot => shot != "").Order());
        // Leaving out the lost attacks must not leave long gaps without a shot.
        Assert.InRange(longest, 0, 20);
    }

    [Fact]
    public void The_last_egg_grows_into_a_small_widow_who_ends_no_battle()
    {
        using var game = new TestGame();
        var boss = Meet(game, 20, 2);
        PlayerController.Instance.shootBanned = true;
        game.Run(4);
        boss.KillCurrentPhase(false);
        // Fits when there are exactly two controllers and the second is a larva; the boss itself
        // stays the first.
        Assert.True(game.RunUntil(static () => WKBossController.instances is [_, { isLarva: true }], 40));
        var larva = WKBossController.instances[1];
        // The larva is killed after its first attack has begun, and not while it is still growing.
        Assert.True(game.RunUntil(() => larva.currentClipName == "P0_S0", 10));
        larva.KillCurrentPhase(false);
        game.Run(6);
        Assert.Equal([boss], WKBossController.instances);
        // The larva is a boss controller as well, yet its death must not count as a win.
        Assert.Equal(GameManager.State.Playing, GameManager.state);
    }

    [Theory]
    [InlineData(1, false, 1), InlineData(2, true, 2), InlineData(3, true, 1)]
    public void The_arms_of_the_star_eater_sting_by_difficulty(int difficulty, bool doThey, float pause)
    {
        using var game = new TestGame();
        // One sting stands for all: off at difficulty 1, on with twice the delay at 2, and on with
        // the plain delay at 3.
        var sting = Meet(game, 140, difficulty).Transform.Find("Body/Ring/Arm1/Look/Sting1").Host;
        Assert.Equal((doThey, pause), (sting.ActiveSelf, sting.Get<QorShotCtrl>().shotDelayMultMult));
    }

    /// <summary>Each time that the ship dies breaks off what it is doing.</summary>
    [Fact]
    public void The_star_eater_throws_all_its_arms_however_often_it_is_broken_off()
    {
        using var game = new TestGame();
        var boss = Meet(game, 140, 1);
        PlayerController.Instance.shootBanned = true;
        game.Run(4);
        boss.KillCurrentPhase(false);
        var arms = boss.Host.InChildren<WKBossES2019_P0_P1>();
        // Breaks off the throwing attack three times. An arm lost from the count or kept for good
        // by this would keep the list of wings from becoming empty.
        for (var time = 0; time < 3; time++)
        {
            Assert.True(game.RunUntil(() => boss.currentClipName == "P1_S1", 60));
            boss.PlayShotOutAnim();
            game.Run(1);
        }
        Assert.True(game.RunUntil(() => arms.wings.Count == 0, 120));
        // Lets the clip of the last throw end, or the next line would find it still playing.
        game.Run(4);
        // With no arm left to throw, the attack must not be chosen again for a whole minute.
        Assert.False(game.RunUntil(() => boss.currentClipName == "P1_S1", 60));
    }

    /// <summary>It stays longer with the attack that it comes back to.</summary>
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void The_star_eater_rests_until_its_arms_are_back(int difficulty)
    {
        using var game = new TestGame();
        var boss = Meet(game, 140, difficulty);
        PlayerController.Instance.shootBanned = true;
        game.Run(4);
        boss.KillCurrentPhase(false);
        var arms = boss.Host.InChildren<WKBossES2019_P0_P1>();
        Assert.True(game.RunUntil(() => arms.wings.Count == 0, 120));
        // Measured as soon as all arms are gone, and before the kill, since P1_S0 belongs to the
        // phase that the kill ends.
        var tired = Stay("P1_S0");
        boss.KillCurrentPhase(false);
        // A rest of 5 s against 2 s for the same attack in the next phase gives 2.5 and passes.
        Assert.InRange(tired / Stay("P2_S0"), 2, 3);

        // Waits for the clip to begin and measures until another one plays. If it is playing
        // already, only the rest of it is measured.
        double Stay(string clip)
        {
            Assert.True(game.RunUntil(() => boss.currentClipName == clip, 10));
            var begun = Time.Now;
            Assert.True(game.RunUntil(() => boss.currentClipName != clip, 20));
            return Time.Now - begun;
        }
    }

    /// <summary>They are there at once: who is beside their marks is safe from all of them.</summary>
    [Theory]
    [InlineData(68, 1, 1), InlineData(184, 3, 2)]
    public void Who_leaps_lands_within_his_marks(int level, int difficulty, int phase)
    {
        // By so much a part may stick out of its mark.
        const float Heart = 0.14f;
        using var game = new TestGame();
        var boss = Meet(game, level, difficulty);
        PlayerController.Instance.shootBanned = true;
        for (var i = 0; i < phase; i++)
        {
            game.Run(4);
            boss.KillCurrentPhase(false);
        }
        // The marks may be switched off until the leap, so inactive objects are searched, too.
        var line = boss.Transform.Parent.Host.InChildren<PostLine>(inactive: true);
        Assert.True(game.RunUntil(() => !line.IsOver, 90));
        var landings = 0;
        while (!line.IsOver)
        {
            game.Step();
            // A landing is a frame in which the boss stands exactly on an active post, the first
            // post aside. Frames in the air are skipped.
            if (Array.Find(line.posts[1..], post => post.Active && post.Transform.Position == boss.Transform.Position)?.InChildren<CircleCollider>() is not { } mark)
                continue;
            landings++;
            // Parts of earlier phases are beaten already, so the search begins with the current
            // one.
            foreach (var part in boss.phaseObjects.Skip(phase).SelectMany(static parts => parts).Select(static part => part.hitBox.Bounds))
                Assert.InRange(Vector2.Distance(part.Center, mark.Bounds.Center) + part.Size.Y / 2, 0, mark.Bounds.Size.Y / 2 + Heart);
        }
        // Without any landing the loop would have checked nothing.
        Assert.NotEqual(0, landings);
    }

    /// <summary>Nothing hurts its lock before one of them is broken.</summary>
    [Fact]
    public void Plates_that_grow_back_have_to_be_broken()
    {
        using var game = new TestGame();
        var boss = Meet(game, 76, 3);
        PlayerController.Instance.shootBanned = true;
        game.Run(4);
        for (var phase = 0; phase < 2; phase++)
        {
            boss.KillCurrentPhase(false);
            game.Run(4);
        }
        var (behind, plate) = (boss.phase2Objs[0], boss.phase1Objs[0]);
        // The part behind refuses damage again as soon as the plates are back.
        Assert.True(game.RunUntil(() => behind.blocksNormalDamage, 60));
        // The plate comes back with half of its health, give or take 1.
        Assert.Equal(plate.maxHp / 2, plate.hp, 1f);
        Assert.True(plate.hitBox.On);
        plate.Kill(false);
        Assert.False(behind.blocksNormalDamage);
        // The plate belongs to phase 1, which is over; breaking it once more must not move the
        // boss on.
        Assert.Equal(2, boss.currentPhase);
    }

    [Theory]
    [InlineData(0, true), InlineData(24, false)]
    public void A_lamp_fires_only_at_whom_it_lights(float besideItsLight, bool fires)
    {
        using var game = new TestGame();
        var boss = Meet(game, 28, 1);
        PlayerController.Instance.shootBanned = true;
        var lamp = boss.Host.InChildren<Searchlight>();
        // The handler is added after these 5 s, so shots from the arrival do not count.
        game.Run(5);
        var hasFired = false;
        lamp.shot.onPreShot += _ => hasFired = true;
        for (var frame = 0; frame < 5 * 60; frame++)
        {
            // Turns the angle towards straight down: with the lamp at 30 degrees and 24 beside it,
            // the ship stands at 6 degrees, and with the lamp at -30 at -6.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(lamp.Transform.Rotation + (lamp.Transform.Rotation > 0 ? -besideItsLight : besideItsLight)));
            // The ship is put 5 units from the lamp anew before each frame, so it keeps its angle
            // to the light while the lamp turns.
            PlayerController.Instance.Transform.Position = lamp.Transform.Position + 5 * new Vector2(sin, -cos);
            game.Step();
        }
        Assert.Equal(fires, hasFired);
    }

    [Fact]
    public void A_gravestone_takes_shots_until_it_breaks()
    {
        using var game = new TestGame();
        Meet(game, 32, 1);
        PlayerController.Instance.shootBanned = true;
        var stone = PoolUtils.Spawn("Headstone", new(0, -1));
        for (var shots = 0; stone.Host.Active; shots++)
        {
            // Fails if the stone still stands after 31 shots; otherwise the loop would go on for
            // ever.
            Assert.InRange(shots, 0, 30);
            // Put right into the stone, so two frames are enough for it to be taken.
            var bullet = PoolUtils.Spawn(EnemyBulls.Orb, stone.Position);
            game.Step(2);
            Assert.False(bullet.Host.Active);
        }
    }

    [Fact]
    public void The_ball_that_a_boss_misses_stuns_it()
    {
        using var game = new TestGame();
        var boss = Meet(game, 92, 1);
        boss.KillCurrentPhase(false);
        Assert.True(game.RunUntil(() => boss.currentClipName == "P1_S0", 10));
        // Plays the attack with the ball directly instead of waiting until the boss chooses it.
        boss.anim.Play("P1_S2", 0);
        Assert.True(game.RunUntil(static () => WKPongBall.instance is { isMoving: true }, 10));
        var (ball, ship) = (WKPongBall.instance, PlayerController.Instance);
        Assert.True(ship.CheckShootBanned());
        Assert.True(game.RunUntil(() =>
        {
            // Keeps the ship below the ball until the ball flies upwards, which is the sign that
            // it was thrown back.
            ship.Transform.Position = new(ball.Transform.Position.X, -4);
            return ball.rig.Velocity.Y > 0;
        }, 5), "The ship did not throw it back.");
        var health = boss.hp;
        // Puts the ball high up on the side where the boss is not, so that it gets past him.
        ball.Transform.Position = new(boss.Transform.Position.X > 0 ? -3 : 3, 5.5f);
        game.Run(0.2f);
        // A speed of 0 is how the stun shows: the animation stands still. The ship may shoot again
        // once the ball is out of play.
        Assert.True(boss.hp < health && boss.anim.Speed == 0);
        Assert.False(ship.CheckShootBanned());
    }

    [Fact]
    public void A_phase_with_a_clock_passes_by_itself()
    {
        using var game = new TestGame();
        var boss = Meet(game, 56, 1);
        PlayerController.Instance.shootBanned = true;
        boss.KillCurrentPhase(false);
        game.Run(10);
        Assert.Equal((1, "00:30"), (boss.currentPhase, boss.txtPhaseTimer.Text));
        // The clock showed 30 s, and one more is allowed. The guns are banned, so nothing but the
        // clock can end the phase.
        Assert.True(game.RunUntil(() => boss.currentPhase == 2, 31));
    }

    [Fact]
    public void Nobody_dies_of_a_phase_that_he_has_won()
    {
        using var game = new TestGame();
        var boss = Meet(game, 24, 1);
        game.Run(4);
        // The very objects are kept, so the check at the end is not confused by shots that the
        // boss fires itself.
        List<Transform> shots = [.. new[] { -3f, 3 }.Select(static x => PoolUtils.Spawn(EnemyBulls.Orb, new(x, 0)))];
        shots.AddRange(new[] { "Eruption", "FallingStar", "SlagFire", "Sting" }.Select(static what => PoolUtils.Spawn(what, default)));
        game.Run(0.5);
        boss.KillCurrentPhase(false);
        game.Run(1);
        Assert.All(shots, static shot => Assert.False(shot.Host.Active));
    }

    [Theory]
    [InlineData(8, 1, 1.7f), InlineData(108, 0, 2.6f), InlineData(100, 1, 1.7f)]
    public void What_it_fires_ends_with_the_phase(int level, int phase, float after)
    {
        using var game = new TestGame();
        var boss = Meet(game, level, 3);
        PlayerController.Instance.shootBanned = true;
        // Runs 4 s before the first kill and after each one, so the wanted phase has come in when
        // the loop ends.
        for (game.Run(4); boss.currentPhase < phase; game.Run(4))
            boss.KillCurrentPhase(false);
        // Forces the second attack of the phase, and the given seconds lead into the middle of it.
        boss.anim.Play(WKBossController.ShotName(phase, 1), 0);
        game.Run(after);
        boss.KillCurrentPhase(false);
        game.Run(1.5);
        // Areas that are off, inactive or on another layer cannot hit the ship as bullets and are
        // left out.
        Assert.DoesNotContain(Scenes.FindAll<Collider>(), static area => area is { On: true, Host: { Active: true, Tag: "Ebull" } } && area.Host.Layer == Layers.EnemyBullet);
    }

    /// <summary>Neither one that it had only announced nor one that burned already.</summary>
    [Theory, InlineData(0.8f), InlineData(2.6f)]
    public void No_beam_of_a_beaten_boss_burns(float after)
    {
        using var game = new TestGame();
        var boss = Meet(game, 100, 3);
        PlayerController.Instance.shootBanned = true;
        // Leads to the last phase; the kill further down is then the death of the boss.
        for (game.Run(4); boss.HasNextPhase; game.Run(4))
            boss.KillCurrentPhase(false);
        boss.anim.Play(WKBossController.ShotName(boss.currentPhase, 1), 0);
        game.Run(after);
        boss.KillCurrentPhase(false);
        game.Run(1.6);
        // Makes sure that the beams are looked at while the boss is still bursting, and not after
        // all of it is gone.
        Assert.True(boss.isPlayingDieAnim);
        Assert.DoesNotContain(Scenes.FindAll<WKBoxLaser>(), static laser => laser.line.Host.Active);
    }

    /// <summary>In the middle of a charge, or of a stun, or before a leap; and it does not wait for the end of that.</summary>
    [Theory]
    [InlineData(160, 1, 0), InlineData(168, 1, 0), InlineData(172, 2, 0), InlineData(4, 0, 5), InlineData(192, 2, 0, 1)]
    public void It_bursts_where_it_was_beaten(int level, int shot, float stun, float after = 2.1f)
    {
        using var game = new TestGame();
        var boss = Meet(game, level, 3);
        PlayerController.Instance.shootBanned = true;
        game.Run(4);
        while (boss.HasNextPhase)
        {
            boss.KillCurrentPhase(false);
            game.Run(4);
        }
        // The attack is forced so that the deadly blow falls into its movement, after the given
        // seconds.
        boss.anim.Play(WKBossController.ShotName(boss.currentPhase, shot), 0);
        game.Run(after);
        if (stun > 0)
            boss.ApplyStun(stun);
        boss.KillCurrentPhase(false);
        Assert.True(boss.isPlayingDieAnim);
        HashSet<Vector2> places = [];
        // Adding the place comes first in the condition, so it happens at each poll. The wait ends
        // when the boss stands where it stood before and has finished bursting.
        Assert.True(game.RunUntil(() => !places.Add(boss.Transform.Position) && !boss.isPlayingDieAnim, 3));
        // A second place would mean that it had moved on while dying.
        Assert.Single(places);
    }

    [Fact]
    public void A_burnt_stump_hangs_still_while_the_other_side_fights_on()
    {
        using var game = new TestGame();
        var boss = Meet(game, 188, 1);
        PlayerController.Instance.shootBanned = true;
        game.Run(4);
        boss.KillCurrentPhase(false);
        game.Run(4);
        var (burnt, other) = (boss.phase1Objs[0], boss.phase1Objs[1].Transform);
        burnt.Kill(false);
        game.Run(1);
        Assert.True(burnt.objDisabled.Active);
        // Places relative to the parent, so that the flight of the boss itself does not count as
        // movement of a stump.
        HashSet<Vector2> places = [], others = [];
        for (var frame = 0; frame < 15 * 60; frame++)
        {
            game.Step();
            places.Add(burnt.Transform.LocalPosition);
            others.Add(other.LocalPosition);
        }
        Assert.Single(places);
        // Shows that the other side really moves; if all stood still, the check above would say
        // nothing.
        Assert.InRange(others.Count, 10, int.MaxValue);
    }

    [Fact]
    public void The_spring_of_the_dial_breaks_and_nothing_fires_any_more_while_it_turns()
    {
        using var game = new TestGame();
        var boss = Meet(game, 144, 1);
        PlayerController.Instance.shootBanned = true;
        var (turning, facing) = (0, 0);
        // One counter listens to the shots fired while the dial turns, the other to those of its
        // faces.
        boss.bossDisc.bufferShotSets[0].Get<QorBaseShot>().onPreShot += _ => turning++;
        foreach (var face in boss.bossDisc.mainShotSets)
            face.Get<QorBaseShot>().onPreShot += _ => facing++;
        game.Run(55);
        // Proves that the first kind did fire before the spring broke, or its silence later would
        // mean nothing.
        Assert.NotEqual(0, turning);
        (turning, facing) = (0, 0);
        game.Run(20);
        Assert.Equal(0, turning);
        // The faces have to go on, so the silence is not that of the whole boss.
        Assert.NotEqual(0, facing);
    }

    [Fact]
    public void The_bare_sun_climbs_to_the_middle_of_the_field_and_comes_back()
    {
        using var game = new TestGame();
        var boss = Meet(game, 192, 1);
        PlayerController.Instance.shootBanned = true;
        for (var phase = 0; phase < 2; phase++)
        {
            game.Run(4);
            boss.KillCurrentPhase(false);
        }
        var still = 0;
        // Counts the polls in a row at the middle and starts again at 0 when the sun leaves it;
        // more than 180 of them are 3 s.
        Assert.True(game.RunUntil(() => (still = boss.Transform.Position.Length() < 0.01f ? still + 1 : 0) > 3 * 60, 90));
        Assert.True(game.RunUntil(() => boss.Transform.Position.Y > 2.5f, 10));
        var at = boss.Transform.Position;
        // Having come back, it must not hang there but take up its movement again.
        Assert.True(game.RunUntil(() => Vector2.Distance(boss.Transform.Position, at) > 0.3f, 20));
    }

    /// <summary>Whether the last one was beaten or left in the middle of a stun.</summary>
    [Theory, MemberData(nameof(EachBoss))]
    public void The_next_one_begins_like_the_first(int level)
    {
        using var game = new TestGame();
        var first = Watch();
        first.Boss.KillCurrentPhase(false);
        game.Run(4);
        first.Boss.ApplyStun(5);
        game.Run(1);
        // Met in the same game, so that anything the first one left changed in shared state would
        // show in the text.
        var second = Watch();
        Assert.Equal(first.Seen, second.Seen);
        // The variable is not set anew; the loop ends when the controller compares equal to null
        // after its end.
        while (second.Boss != null)
        {
            second.Boss.KillCurrentPhase(false);
            game.Run(1);
        }
        Assert.Equal(first.Seen, Watch().Seen);

        (WKBossController Boss, string Seen) Watch()
        {
            var boss = Meet(game, level, 3);
            PlayerController.Instance.shootBanned = true;
            game.Run(5);
            // Health is rounded to whole numbers, so tiny differences do not matter.
            var parts = boss.childModules.Select(static part => $"{part.Host.Name} {part.hp:0} {part.hitBox.On} {part.enableDamage}");
            // The sum of speed times number over all shots would change if the factors of the
            // difficulty were applied a second time.
            return (boss,
                $"{boss.currentPhase} {boss.hp:0} {boss.anim.Speed} {boss.allShots.Sum(static shot => shot._BulletSpeed * shot._BulletNum):0.00} {string.Join(", ", parts)}");
        }
    }

    /// <summary>At its hardest, and whether the ship stands still or flies from side to side.</summary>
    [Theory, MemberData(nameof(EachFlight))]
    public void Every_attack_leaves_a_way_through(int level, float swing)
    {
        using var game = new TestGame();
        var boss = Meet(game, level, 3);
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = true;
        // The ship can die but is invulnerable, so a death at the end shows an attack that ignores
        // this.
        Player.Instance.SetInvul(10_000); // through which nothing may come
        var (way, watch) = (new WayThrough(), new BossWatch());
        for (var phase = 0; phase < boss.phaseShots.Length; phase++)
        {
            // A minute for each phase, so that its attacks come round several times and BossWatch
            // can compare them.
            for (var frame = 0; frame < 60 * 60; frame++)
            {
                PlayerController.Instance.Transform.Position = new(MathF.Sin((float)Time.Now) * swing, -4);
                game.Step();
                // The watch gets the colliders that the way has just gathered, and looks when the
                // way has looked.
                if (way.Step())
                    watch.Step(boss, way.colliders);
                // Asked after each frame, so the message names the attack that is being played.
                Assert.True(way.Room > 0.1f, $"{boss.currentClipName} leaves {way.Room:0%} of the field.");
            }
            // Goes over a copy, since a kill may take a boss off the list. Both twins lose their
            // phase together.
            foreach (var one in WKBossController.instances.ToArray())
                one.KillCurrentPhase(false);
        }
        // Read after all phases, because a verdict on an attack needs more than two complete
        // showings of it.
        Assert.True(watch.Faults == "", watch.Faults);
        Assert.False(Player.Instance.isDie);
    }
}
