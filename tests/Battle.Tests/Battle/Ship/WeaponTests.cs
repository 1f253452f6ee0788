/*
 * Checks the player's gun: its pace, the number, angle and damage of its shots, its levels, the
 * super power, wings and aim. Most tests take a plain TestGame and let Arm load the level and set
 * ship and level; the others take a ShipGame, whose callback stores skins or wings ahead of the
 * battle. Volley bans the gun's own fire, clears the air and fires once by hand, so that a count
 * belongs to one volley. Ship numbers given to Arm start at 0.
 */
namespace Torvane.Tests;

public class WeaponTests
{
    /// <summary>
    /// The fields are set only after countMove has reached 2. The level and its saved copy start
    /// out equal; the level test relies on that when it changes ships and comes back.
    /// </summary>
    static PlayerController Arm(TestGame game, int ship = 0, int level = 0)
    {
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove == 2, 3));
        var gun = PlayerController.Instance;
        gun.typeBull = ship;
        gun.levelBull = gun.levelBulletSave = level;
        return gun;
    }

    /// <summary>
    /// Sorted from left to right, so index 0 is the leftmost shot; the test of the fan picks shots
    /// by that index.
    /// </summary>
    static List<BulletController> Shots() => [.. Scenes.FindAll<BulletController>().OrderBy(shot => shot.Transform.Position.X)];

    /// <summary>The shots of one volley, all of them set up.</summary>
    static List<BulletController> Volley(TestGame game, PlayerController gun)
    {
        // The ban stops the gun from adding volleys of its own during the run below, while a
        // direct call of Fire still shoots.
        gun.shootBanned = true;
        foreach (var old in Shots())
            old.Des();
        gun.Fire(gun.super);
        game.Run(0.15);
        return Shots();
    }

    /// <summary>
    /// The first row is the measure for ship 0: 7 frames. Burning stretches that to 13, and a fire
    /// shield brings the burning ship back to 9.
    /// </summary>
    public static TheoryData<int, int, Action<PlayerController>, int> Delays => new()
    {
        // ship index, level, state, frames from one volley to the next
        { 0, 0, _ => { }, 7 },
        { 2, 4, _ => { }, 7 },
        { 2, 15, _ => { }, 3 },
        { 3, 0, _ => { }, 5 },
        { 3, 0, gun => gun.super = true, 8 },
        { 0, 0, gun => (gun.player.evolve_currentActiveTime, ItemManager.evolveLevel[0]) = (9, 2), 6 },
        { 0, 0, gun => gun.player.tempState = TemperatureState.burned, 13 },
        { 0, 0, gun => (gun.player.tempState, gun.shieldType) = (TemperatureState.burned, ShieldType.Fire), 9 },
    };

    [Theory, MemberData(nameof(Delays))]
    public void A_volley_comes_as_soon_as_its_delay_has_passed(int ship, int level, Action<PlayerController> state, int frames)
    {
        using var game = new TestGame();
        var gun = Arm(game, ship, level);
        // Keeps the super power of the one row that has it from fading while frames are counted.
        gun.timeSuperFinal = 100;
        state(gun);
        // The timer stands at 0 in the frame of a volley, so counting has to begin at such a
        // frame.
        Assert.True(game.RunUntil(() => gun.sec == 0, 1));
        // With 7 frames, six steps must leave the timer off 0 and the seventh, after the loop,
        // must bring it back.
        for (var i = 1; i < frames; i++)
        {
            game.Step();
            Assert.NotEqual(0, gun.sec);
        }
        game.Step();
        Assert.Equal(0, gun.sec);
    }

    [Fact]
    public void A_frozen_weapon_is_silent_for_the_longest_freeze()
    {
        using var game = new TestGame();
        var gun = Arm(game);
        gun.FreezeWeapon(1);
        // The shorter freeze comes second and must not cut the first one short.
        gun.FreezeWeapon(0.3f);
        gun.sec = 0;
        game.Run(0.9);
        // No volley has reset the timer in 0.9 seconds; had the freeze of 0.3 replaced the longer
        // one, it would be far lower. After 1.2 seconds in all it is below 0.2, so the gun fired
        // again once the full second was over.
        Assert.True(gun.sec > 0.8f);
        game.Run(0.3);
        Assert.True(gun.sec < 0.2f);
    }

    /// <summary>
    /// The position in each list is the level, from 0 to 16.
    /// </summary>
    [Theory]
    [InlineData(0, new[] { 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 14, 14, 14 })]
    [InlineData(1, new[] { 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 14, 14, 15 })]
    [InlineData(2, new[] { 1, 2, 3, 4, 5, 6, 7, 7, 7, 7, 7, 7, 7, 7, 7, 7, 7 })]
    [InlineData(3, new[] { 1, 1, 3, 3, 3, 3, 5, 5, 5, 7, 7, 9, 9, 9, 9, 9, 11 })]
    [InlineData(6, new[] { 3, 4, 5, 6, 6, 7, 7, 8, 8, 9, 9, 9, 9, 10, 10, 10, 11 })]
    public void Each_level_adds_to_the_volley(int ship, int[] shots)
    {
        using var game = new TestGame();
        var gun = Arm(game, ship);
        gun.timeSuperFinal = 100;
        for (var level = 0; level < shots.Length; level++)
        {
            // Only the step that equals SUPER_LEVEL_BULL fires with the super power on. The level
            // itself stops at 15, so the steps 15 and 16 share it and differ by the super power.
            gun.super = level == PlayerController.SUPER_LEVEL_BULL;
            gun.levelBull = Math.Min(level, 15);
            gun.secCD = -0.05f;
            // A plain condition with a message, because the bare counts would not tell which ship
            // and level went wrong.
            Assert.True(shots[level] == Volley(game, gun).Count, $"Ship {ship + 1} at level {level}");
        }
    }

    [Fact]
    public void Ship_one_spreads_a_fan_and_its_last_levels_have_big_shots_in_it()
    {
        using var game = new TestGame();
        var gun = Arm(game, 0, 14);
        var shots = Volley(game, gun);
        // The angles mirror each other around the middle: steps of 2 degrees outside, steps of 1
        // between the four innermost shots.
        Assert.Equal([11.5f, 9.5f, 7.5f, 5.5f, 3.5f, 1.5f, 0.5f, -0.5f, -1.5f, -3.5f, -5.5f, -7.5f, -9.5f, -11.5f],
            shots.Select(shot => shot.Transform.Rotation));
        // The big ones are those at 3.5, 0.5, -0.5 and -3.5 degrees.
        Assert.Equal([4, 6, 7, 9], Enumerable.Range(0, 14).Where(i => shots[i].Transform.LocalScale.X > 1.2f));
        // Shot 6 is a big one and shot 0 a small one, so size goes with a quarter more damage.
        Assert.Equal(1.25f, shots[6].dmg / shots[0].dmg, 0.001f);
        Assert.Equal(7, shots[6].mRigidbody2D.Velocity.Length(), 0.001f);
    }

    [Theory]
    [InlineData(3, 4, 0, 3)]
    [InlineData(3, 5, 3, 6)]
    [InlineData(3, 4, 8, 7)]
    [InlineData(3, 6, 8, 9)]
    [InlineData(4, 4, 0, 2)]
    public void Some_skins_bring_guns_and_missiles_of_their_own(int ship, int skin, int level, int shots)
    {
        using var game = new ShipGame(ship: ship, before: () => ItemManager.SetSpaceshipSkinIndex(ship, skin));
        game.Gun.shootBanned = true;
        game.Run(3); // those of the flight in are gone
        game.Gun.levelBull = level;
        for (var volley = 0; volley < 5 && Shots().Count < shots; volley++) // not each one has a missile
        {
            // Each try starts with an empty air, so the count is that of the last volley and not a
            // sum. The loop ends early as soon as one volley has enough shots.
            foreach (var shot in Shots())
                shot.Des();
            game.Gun.Fire(false);
        }
        Assert.Equal(shots, Shots().Count);
        Assert.All(Shots(), shot => Assert.NotNull(shot.mSpriteRenderer.Picture));
    }

    [Fact]
    public void What_a_shot_carries()
    {
        using var game = new TestGame();
        DecodeData.Set("PowerUpShipDC22", 10);
        var gun = Arm(game, 1, 15);
        Assert.Equal(1.5093132f, gun.ShotDamage(2, 1), 1e-5f);

        // Upgrades count for nothing where all are equal.
        ItemManager.isPvpFullSkill = true;
        // The same shot as above, which carried 1.5093 while the upgrades counted.
        Assert.Equal(1.0022f, gun.ShotDamage(2, 1), 1e-5f);
        ItemManager.isPvpFullSkill = false;

        // A skin gives half of its worth at once and a twentieth for each upgrade.
        gun.skinPowerUpgrade[2] = 4;
        // Skin 3 looks up its upgrades at index 2: 1 + 0.5 at once + 4 × 0.05 = 1.7. Skin 0 adds
        // nothing and leaves the factor at 1.
        Assert.Equal(1.7f, gun.GetSkinDamageMult(1, 3), 1e-5f);
        Assert.Equal(1, gun.GetSkinDamageMult(1, 0));
        ItemManager.shipTryNow = 3;
        Assert.Equal(40, gun.GetLevelPower(20));
    }

    [Fact]
    public void The_level_rises_to_the_cap_and_other_ships_use_what_they_can()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LIMIT_POWER2 + 1, 2);
        var gun = Arm(game, 0, 8);
        Assert.Equal(9, gun.maxLevelBull);
        gun.LevelBullUp(1);
        // From 8 the first call reaches the cap of 9, and the second must change nothing.
        gun.LevelBullUp(1);
        Assert.Equal((9, 9), (gun.levelBull, gun.levelBulletSave));

        // Ship 1 gets by with level 7, but the saved level stays at 9, which is why ship 0 has its
        // 9 back right after.
        gun.UpdateLevelBull(1, false);
        Assert.Equal(7, gun.levelBull);
        gun.UpdateLevelBull(0, false);
        Assert.Equal(9, gun.levelBull);

        gun.DownBull(3);
        Assert.Equal((3, 3), (gun.levelBull, gun.levelBulletSave));

        // No pickup leads beyond the tables.
        ItemManager.isPvpFullSkill = true;
        gun.levelBull = gun.levelBulletSave = 14;
        // 14 + 4 would be 18; the result stops at 15, and the cap of 9 from above does not hold in
        // this mode.
        gun.LevelBullUp(4);
        Assert.Equal(15, gun.levelBull);
    }

    [Fact]
    public void The_super_power_fires_at_its_own_level_until_it_has_faded()
    {
        using var game = new TestGame();
        var gun = Arm(game, 0, 3);
        gun.super = true;
        // A time of 0 stands for the usual 8 seconds.
        gun.CheckTimeSuper(0);
        Assert.Equal(8, gun.timeSuperFinal);
        // The gun reports level 16 while the level underneath stays 3, so nothing needs to be
        // restored afterwards.
        Assert.Equal((16, 3), (gun.GetLevelBull, gun.levelBull));
        game.Run(8.1);
        // When its time is up the super power only starts to fade and is still on; it is gone
        // within the next 2 seconds.
        Assert.True(gun.super && gun.checkFade);
        game.Run(2);
        Assert.False(gun.super);

        gun.super = true;
        gun.CheckTimeSuper(5);
        // Ends it within two frames, although 5 seconds were granted.
        gun.RemoveSuper();
        game.Step(2);
        Assert.False(gun.super);
    }

    [Fact]
    public void A_short_super_power_never_ends_a_longer_one()
    {
        using var game = new ShipGame();
        game.Ship.SuperPower(false, 0, 12);
        game.Run(1);
        game.Ship.SuperPower(false, 6, 0);
        // 11.5 seconds after the first call. Had the second call set its own shorter time, the
        // fade would have begun by now; it has to come between 11.5 and 12.5.
        game.Run(10.5);
        Assert.False(game.Gun.checkFade);
        game.Run(1);
        Assert.True(game.Gun.checkFade);
    }

    [Theory]
    [InlineData(SuperWings.Angel, 10, 1), InlineData(SuperWings.Halloween, 8, 1.2f)]
    public void The_wing_that_a_ship_wears_helps_its_first_super_power(int wing, float seconds, float damage)
    {
        using var game = new ShipGame(before: () =>
        {
            ItemManager.SetSuperWing(wing, 1, ItemSource.NONE, "");
            // Wings are numbered from 1 when they are given, but from 0 when they are put on.
            ItemManager.SetSuperWingEquip(1, wing - 1);
        });
        Assert.True(ItemManager.IsSuperWingOn(wing));
        // The wing is known from the start but stays hidden until the super power.
        Assert.Equal((wing, false), (game.Ship.currentSuperWing.wingIndex, game.Ship.currentSuperWing.Host.Active));
        game.Ship.SuperPower(false, 0, 0);
        Assert.Equal((seconds, damage), (game.Gun.timeSuperFinal, game.Gun.dmgSuperWing));
    }

    [Fact]
    public void The_worn_wing_counts_before_the_first_super_power_too()
    {
        using var game = new ShipGame(ship: 13, before: static () =>
        {
            ItemManager.SetSuperWingStar(SuperWings.Tidal, 3, ItemSource.NONE, "");
            ItemManager.SetSuperWing(SuperWings.Tidal, 1, ItemSource.NONE, "");
            ItemManager.SetSuperWingEquip(13, SuperWings.Tidal - 1);
        });
        // Read from the sample of the prefab, so no storm has to be fired to see its damage.
        var (storm, config) = (game.Gun.s13k4augBladeSkillPrefab.Sample.Get<PveDotZoneLite>(), ShipConfig.instance);
        Assert.Equal(config.s13k4adps * config.s13k4adsm * config.s13k4ati, storm.damagePerTick, 0.01f);
        Assert.Equal(0.6f, GameManager.perDropSuperWing, 0.01f);
    }

    [Fact]
    public void The_phantom_wing_helps_for_its_full_time_after_each_super_power()
    {
        using var game = new TestGame();
        var gun = Arm(game);
        ItemManager.SetSpaceshipSkinIndex(1, 3);
        gun.ActivePhantomSuperWings();
        game.Run(20);
        gun.ActivePhantomSuperWings();
        // 40 seconds after the first call and 20 after the second. The last check shows that the
        // help ends within 31 seconds of a call, so here it can only come from the second; an end
        // left over from the first must not take it away.
        game.Run(20);
        Assert.Equal(1.2f, gun.damageMult);
        game.Run(11);
        Assert.Equal(1, gun.damageMult);
    }

    [Fact]
    public void Side_shots_take_the_target_on_their_own_side()
    {
        using var game = new TestGame();
        var gun = Arm(game, 3, 2);
        var enemies = new[] { -3f, 3f }.Select(x => PoolUtils.Spawn<Enemy>("EnemyNew", new(x, 3))).ToList();
        foreach (var enemy in enemies)
            enemy.SetHp(1000);
        game.Step();
        Assert.Same(enemies[0].Transform, gun.getDirLeft().Host.InParents<Enemy>().Transform);
        Assert.Same(enemies[1].Transform, gun.getDirRight().Host.InParents<Enemy>().Transform);
        Assert.Same(enemies[0], gun.GetClosestEnemy(-1, false, false));

        // With no living enemy on the left, the left gun turns to the one on the right instead of
        // having no target.
        enemies[0].hp = 0;
        Assert.Same(enemies[1].Transform, gun.getDirLeft().Host.InParents<Enemy>().Transform);
    }

    /// <summary>
    /// Of a splash of 100, one target takes 70, two take 60 each and four take 50 each: the share
    /// falls with each target, while the sum rises from 70 to 120 and 200.
    /// </summary>
    [Theory]
    [InlineData(1, 70)]
    [InlineData(2, 60)]
    [InlineData(4, 50)]
    public void The_targets_of_a_splash_share_it(int targets, float each)
    {
        using var game = new TestGame();
        var gun = Arm(game);
        // A shot of the gun's own would add to the loss that is measured.
        gun.shootBanned = true;
        var enemies = Enumerable.Range(0, targets).Select(i => PoolUtils.Spawn<Enemy>("EnemyNew", new(i * 0.1f, 0))).ToList();
        game.Step();
        foreach (var enemy in enemies)
            enemy.SetHp(1000);
        gun.SplashDamage(default, 100, 1, DamageType.Beam, null, PlayerController.laser5sharedDmg);
        Assert.All(enemies, enemy => Assert.Equal(1000 - each, enemy.hp, 0.1f));
    }
}
