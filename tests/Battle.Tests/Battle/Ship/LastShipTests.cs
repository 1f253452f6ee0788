/*
 * Tests ship 14, which charges a breath by swallowing shots, and ship 15, which collects
 * satellites and spends them on a black hole. Both are reached through the static instances
 * Spaceship14.instance and Spaceship15.instance, which exist once a game with that ship runs. Most
 * tests use a bare ShipGame; those about bosses, the hangar and the trial load real scenes through
 * TestGame. Many set the charge or call the handlers directly, then use Run to let clips and
 * effects play out, so the order of calls and waits is part of what they check.
 */
using static Torvane.StandingEnemy;

namespace Torvane;

/// <summary>Ships 14 and 15, whose skins carry their weapons: whatever cuts a clip short, they are armed again.</summary>
public class LastShipTests
{
    /// <summary>
    /// Hides the imported Stand to give targets a million health, so that they survive the breath
    /// and the blast and their losses stay comparable.
    /// </summary>
    static Enemy Stand(float x, float y, bool isBoss = false) => StandingEnemy.Stand(x, y, isBoss, hp: 1_000_000);

    [Fact]
    public void Swallowed_shots_charge_the_breath_the_less_the_faster_they_come()
    {
        using var game = new ShipGame(ship: 14);
        game.Run(1);
        var drake = Spaceship14.instance;
        // The ship also charges by itself during the first second, so the count starts from zero.
        drake.charge = 0;
        drake.OnShieldHit();
        Assert.Equal(0.08f, drake.charge, 0.0001f);
        drake.OnShieldHit();
        drake.OnShieldHit();
        // Each quick hit brings three quarters of the one before: 0.08, 0.06, 0.045, together
        // 0.185.
        Assert.Equal(0.08f + 0.06f + 0.045f, drake.charge, 0.0001f);
        // A pause of just over a second brings the full 0.08 back. The charge is read after it, so
        // what the ship gathered meanwhile does not count.
        game.Run(1.05);
        var before = drake.charge;
        drake.OnShieldHit();
        Assert.Equal(0.08f, drake.charge - before, 0.0001f);
    }

    [Fact]
    public void Its_wings_swallow_what_flies_at_them()
    {
        using var game = new ShipGame(ship: 14);
        game.Run(1);
        var drake = Spaceship14.instance;
        drake.charge = 0;
        var at = game.Ship.Transform.Position;
        for (var shot = 0; shot < 6; shot++)
        {
            // The shots come 0.45 beside the middle, at the wing and not at the hull; the ship
            // must gain charge and stay alive.
            PoolUtils.Spawn<EBull>("BullEnemy", at + new Vector2(0.45f, 2.5f)).speed = 4;
            game.Run(0.15);
        }
        game.Run(1);
        Assert.True(drake.charge > 0.07f);
        Assert.False(game.Ship.IsDeath);
    }

    [Fact]
    public void A_full_charge_is_breathed_out_through_everything()
    {
        using var game = new ShipGame(ship: 14);
        game.Run(1);
        var x = game.Ship.Transform.Position.X;
        Enemy near = Stand(x, 0), boss = Stand(x, 3, isBoss: true);
        game.Run(0.2);
        // More than a full charge; the breath starts by itself, as it also does at 1 in the next
        // test.
        Spaceship14.instance.charge = 1.3f;
        game.Run(1);
        Assert.True(Spaceship14.instance.firingMain && game.Ship.isEvading);
        // Both losses are read in the middle of the breath, so the next half second compares the
        // two over the same time.
        var before = (Lost(near), Lost(boss));
        game.Run(0.5);
        // The boss stands behind the other enemy and still loses more than twice as much, so the
        // breath passes through and weighs heavier on a boss.
        Assert.True(Lost(boss) - before.Item2 > 2 * (Lost(near) - before.Item1) && Lost(near) > before.Item1);
        game.Run(3);
        Assert.False(Spaceship14.instance.firingMain || game.Ship.isEvading);
        Assert.Equal("Fire", Spaceship14.instance.shipSkin.anim.State);
        Assert.True(Spaceship14.instance.isShieldEnabled && Spaceship14.instance.charge < 0.1f);
    }

    [Theory, InlineData("Evolve"), InlineData("Idle"), InlineData("Intro_2")]
    public void A_breath_that_is_cut_short_leaves_the_ship_armed_and_mortal(string clip)
    {
        using var game = new ShipGame(ship: 14);
        game.Run(1);
        var drake = Spaceship14.instance;
        drake.charge = 1;
        game.Run(1.2);
        // At 1.2 the breath is under way. Playing another clip takes away the rest of it, and
        // whatever that rest would have reset must be reset all the same.
        drake.shipSkin.anim.Play(clip, 0);
        game.Run(4);
        Assert.True(drake.isShieldEnabled && !drake.firingMain && !game.Ship.isEvading);
        var target = Stand(game.Ship.Transform.Position.X, 1);
        game.Run(1);
        Assert.True(Lost(target) > 0);
        // A second full charge shows that the ship can breathe again, not only that its flags look
        // right.
        drake.charge = 1;
        game.Run(1);
        Assert.True(drake.firingMain);
    }

    [Fact]
    public void It_charges_no_faster_after_a_revive()
    {
        using var game = new ShipGame(ship: 14);
        game.Run(1);
        // What one second brings is measured before and after the revive; a charge that ran twice
        // over would show as a higher value.
        var before = Charged();
        game.Gun.countShipRevive14 = 2; // it falls apart no more
        game.Ship.Die(true, "a test");
        Assert.True(game.Ship.IsDeath);
        game.Run(0.5);
        game.Battle.Relife(1);
        game.Run(1);
        Assert.Equal(before, Charged(), 0.003f);

        float Charged()
        {
            Spaceship14.instance.charge = 0;
            game.Run(1);
            return Spaceship14.instance.charge;
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Claws_of_lightning_come_with_its_augment(bool isAugmented)
    {
        using var game = new ShipGame(ship: 14, before: () =>
        {
            ItemManager.SetSpaceshipSkinIndex(14, 4);
            ItemManager.SetShipSkinAugment(14, 4, isAugmented);
        });
        game.Gun.shootBanned = true;
        game.Run(1);
        var target = Stand(game.Ship.Transform.Position.X, 1);
        // Calls the shield's handler by hand. With the gun banned, only the claws can hurt the
        // target.
        Spaceship14.instance.sides[0].OnShieldTriggered(null);
        game.Run(0.5);
        Assert.Equal(isAugmented, Lost(target) > 0);
    }

    [Fact]
    public void Each_dragon_that_it_calls_drops_as_many_bombs()
    {
        using var game = new ShipGame(ship: 14);
        for (var dragon = 0; dragon < 3; dragon++)
        {
            Spaceship14.instance.SummonDragon(true);
            game.Run(0.55);
            Assert.Single(Scenes.FindAll<WKSimpleBombPlayer>(), static bomb => bomb.Host.Active);
            // Lets the bomb go before the next dragon comes, since a bomb left over would break
            // the count of one.
            game.Run(5);
        }
    }

    [Fact]
    public void A_double_tap_that_is_held_opens_the_black_hole()
    {
        using var game = new ShipGame(ship: 15, before: static () => ItemManager.s15Auto = 1);
        var ship = Spaceship15.instance;
        game.Run(1);
        ship.RemoveAllSats();
        Tap();
        Assert.False(ship.isUsingAbility); // only with all satellites
        game.Run(12);
        Assert.True(ship.hasFullSats);
        var x = game.Ship.Transform.Position.X;
        var pulled = Stand(x + 2, 1.5f);
        // Two presses 0.5 apart are too slow, while the 0.1 in Tap is quick enough.
        ship.OnBgPointerDown(default);
        game.Run(0.5);
        ship.OnBgPointerDown(default);
        game.Run(0.3);
        Assert.False(ship.isUsingAbility); // too slow for a double tap
        // Keeps the last slow press from being taken as the first half of the next double tap.
        game.Run(0.3);
        // Tap ends with the pointer still down, and that hold opens the hole; the release comes
        // only with OnBgPointerUp further on.
        Tap();
        game.Run(1);
        // Opening the hole spends all the satellites.
        Assert.Equal((true, 0), (ship.isShowingBlackhole, ship.satelliteCount));
        game.Run(1);
        Assert.True(pulled.isPulled);
        ship.OnBgPointerUp(default);
        game.Run(2);
        Assert.False(ship.isShowingBlackhole || ship.isUsingAbility || ship.isCharging);
        Assert.Equal("Fire", ship.shipSkin.anim.State);

        void Tap()
        {
            ship.OnBgPointerDown(default);
            game.Run(0.1);
            ship.OnBgPointerDown(default);
            game.Run(0.15);
        }
    }

    /// <summary>They turn behind its heart, which nobody can hurt before they are gone.</summary>
    [Fact]
    public void It_hits_the_petals_of_a_boss()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (88, 1);
        game.Load("BossCampaign");
        game.Run(1);
        // SetShip counts from zero, so 14 is ship 15.
        Player.Instance.SetShip(14, 5);
        // The ship has to last the 19 that follow, until the petals have turned past its weapons.
        Player.Instance.canDie = false;
        game.Run(19);
        var boss = WKBossController.instances[0];
        // Every part of phase 0 must have lost something, so hitting the same petal again and
        // again is not enough.
        Assert.True(boss.childModules.Where(static part => part.myPhase == 0).All(static part => part.hp < part.maxHp));
    }

    /// <summary>The heart between them is nearer, and still shut.</summary>
    [Fact]
    public void Its_lasers_choose_a_part_that_they_can_hurt()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (32, 1);
        game.Load("BossCampaign");
        game.Run(1);
        Player.Instance.SetShip(14, 5);
        game.Run(3);
        Assert.True(Spaceship15.instance.laserTarget.Host.Get<Enemy>().enableDamage);
    }

    [Fact]
    public void The_seconds_of_its_black_hole_are_seen_also_at_the_fields_edge()
    {
        using var game = new ShipGame(ship: 15);
        TargetHUD.Show(new(-3.5f, 2));
        TargetHUD.instance.txtLeft.Text = "2.4";
        game.Run(0.1);
        // Shown at -3.5, the text is expected further in, between -3.4 and -3, so that it is not
        // cut off.
        Assert.InRange(TargetHUD.instance.txtLeft.Transform.Position.X, -3.4f, -3);
    }

    [Fact]
    public void Waiting_in_the_hangar_it_shows_how_it_charges()
    {
        using var game = new TestGame();
        game.Load("Upgrade");
        game.Step(3);
        IconPickUpgrade.instance.HandClickSpaceship(15);
        Assert.True(game.RunUntil(static () => Spaceship15.instance is { hasFullSats: true, shipSkin.anim.State: "Idle" }, 10));
        var ship = Spaceship15.instance;
        ship.shipSkin.anim.Play("Gesture2");
        game.Run(0.8);
        // The gesture first spends the satellites, and within 4 in all they must be back.
        Assert.Equal(0, ship.satelliteCount);
        game.Run(3.2);
        Assert.Equal((true, false), (ship.hasFullSats, ship.isCharging));
    }

    [Fact]
    public void Its_blast_is_strongest_in_the_middle()
    {
        using var game = new ShipGame(ship: 15);
        game.Run(1);
        game.Gun.shootBanned = true;
        var ability = Spaceship15.instance.ability;
        ability.Transform.Position = new(0, 1);
        Enemy middle = Stand(0, 1), aside = Stand(2.5f, 1);
        ability.Explode();
        game.Run(2);
        // At 2.5 from the centre about half of the damage is left. The call below gives 0 when its
        // second and third arguments are equal.
        Assert.Equal(0.5f, Lost(aside) / Lost(middle), 0.08f);
        Assert.Equal(0, ability.CalculateExplosionDamage(10, 25, 25));
        Assert.True(game.Game.RunUntil(() => !ability.isExploding, 3));
    }

    [Fact]
    public void On_trial_the_player_sees_what_comes_out_of_the_hole()
    {
        using var game = new TestGame();
        ItemManager.TryNow(15, 3, 0, default, default, default, isEvent: false);
        Assert.True(game.RunUntil(static () => GameManager.isPlaying && GameManager.aliveEnemies.Count > 2, 20));
        // Neither side may end the trial early: the player cannot be hurt, and the silent gun
        // leaves the enemies alive for the hole.
        Player.Instance.SetInvul(100);
        PlayerController.Instance.shootBanned = true;
        var ability = Spaceship15.instance.ability;
        ability.ShowBlackhole();
        // The condition also acts: at each check it moves the hole onto the first living enemy, so
        // one is caught even while they fly about.
        Assert.True(game.RunUntil(() =>
        {
            if (GameManager.aliveEnemies.Count > 0)
                ability.Transform.Position = GameManager.aliveEnemies[0].centerPos;
            return ability.enemiesInWormhole is { Count: > 0 };
        }, 6));
        ability.StopBlackhole();
        Assert.True(TrapManager.instance.Trap<WKTrapPvpWormhole>().whitehole.Active);
        // What was swallowed comes back as an extra wave, which may take up to 8 to appear.
        Assert.True(game.RunUntil(static () => Scenes.FindAll<SpawnEnemy>().Exists(static wave => wave.isAdditionalWave), 8));
    }

    [Fact]
    public void Who_aims_himself_hits_harder_and_needs_no_skin_for_it()
    {
        using var game = new ShipGame(ship: 15, before: static () => ItemManager.s15Auto = 0);
        game.Run(0.2);
        Assert.Equal((1, 1), (Spaceship15.autoMode, ItemManager.s15Auto)); // full auto comes with the first skin
        var semi = game.Gun.GetDmg15(-1);
        Spaceship15.autoMode = 2;
        // Only the ratio counts, 1.15 / 1.05 or about 1.095, so the test does not depend on the
        // base damage.
        Assert.Equal(1.15f / 1.05f, game.Gun.GetDmg15(-1) / semi, 0.001f);
        // The mode is static and would carry over into later tests.
        Spaceship15.autoMode = 1;
    }
}
