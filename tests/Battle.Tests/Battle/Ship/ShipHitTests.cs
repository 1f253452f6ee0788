/*
 * Covers what happens when something hits the ship: what protects it, in which order protections
 * are used up, how it dies and how it comes back. Most tests put the ship into a state, call Hit
 * and look at IsDeath, with waits between hits to let an earlier protection run out. The later
 * ones check durations that overlap, what a revive must clear or restore, and modes with rules of
 * their own, such as endless runs and the tutorial. Many of the times are chosen to fall just
 * before or just after an end, so changing a duration in the game can turn them over.
 */
namespace Torvane;

public class ShipHitTests
{
    [Fact]
    public void A_hit_throws_a_glitching_ship_about_but_never_off_the_field()
    {
        using var game = new ShipGame();
        game.Ship.isGlitching = true;
        Vector2 corner = new(3.6f, -6.4f);
        // The ship starts each time in the lower right corner, where any throw to the right or
        // down would leave the field. The hit carries no damage, so the ship must also survive all
        // twenty.
        for (var i = 0; i < 20; i++)
        {
            game.Ship.Transform.Position = corner;
            game.Ship.TakeHit(null, 0, "");
            var at = game.Ship.Transform.Position;
            Assert.True(at.X <= corner.X && at.Y >= corner.Y, $"{at}");
        }
        Assert.False(game.Ship.isDie);
    }

    [Fact]
    public void Each_protection_takes_one_hit_in_its_turn()
    {
        using var game = new ShipGame(before: static () =>
        {
            // The barrier is disabled while the game is built and enabled again below, once the
            // battle has a mode.
            UpdateProfileBehaviour.config.disBarr2 = true; // it would be measured before there are waves
            WKEncryptedData.SetBool("EndlessUsedBarrier", true); // that of a saved run is no other battle's
        });
        game.Battle.Mode = BattleMode.Of(GamePlayMode.BossRush); // the barrier holds all that it can from the first wave on
        (UpdateProfileBehaviour.config.disBarr2, UpdateProfileBehaviour.config.barrVer) = (false, 2);
        UIGameplay.instance.barrier = null; // it asks for the level
        BattleGearConfig.instance.barrStDmg = false; // this wave, not the last one
        game.Battle.waveDamage = 10;
        game.Ship.barrierHp = 10;
        ItemManager.life = true;
        UIGameplay.instance.uiZarozedPower = new SceneObject("Power") { new UIHexPower() }.Place().Get<UIHexPower>();
        UIGameplay.instance.ForceGoldenShip();

        // From here the order is barrier, spare life, golden ship, death. After each hit the test
        // checks that one protection is gone and, for the first two, that the next is untouched.
        game.Hit();
        Assert.True(game.Ship.barrierTookHit);
        Assert.True(ItemManager.life);

        game.Hit(); // protected for a second
        Assert.True(ItemManager.life);
        // The wait outlasts the protection that the barrier's hit left behind. After the life and
        // after the golden ship the test waits 2.1 seconds for the same reason; a shorter wait
        // could let the next hit pass unnoticed.
        game.Run(1.1);
        game.Hit();
        Assert.False(ItemManager.life);
        Assert.True(UIGameplay.instance.IsGoldenShip());

        game.Run(2.1);
        game.Hit();
        Assert.False(UIGameplay.instance.IsGoldenShip());
        Assert.False(game.Ship.IsDeath);

        game.Run(2.1);
        game.Hit();
        Assert.True(game.Ship.IsDeath);
        Assert.False(game.Ship.Host.Active);
        Assert.Equal(GameManager.State.GameOver, GameManager.state);
    }

    /// <summary>
    /// Each row gives a name, a preparation, the bullet and whether the hit kills; null is a plain
    /// hit. Bullets that pierce shields are used where a protection must hold even against them,
    /// such as invulnerability and the bubble. An ordinary shield is tried with both kinds and
    /// stops only the plain one.
    /// </summary>
    public static TheoryData<string, Action<ShipGame>, EBull, bool> Hits => new()
    {
        { "a plain hit", _ => { }, null, true },
        { "invulnerable", g => g.Ship.SetInvul(1), new() { canPierceShield = true }, false },
        { "a shield", g => g.Ship.SetShield(1), null, false },
        { "a shield that is pierced", g => g.Ship.SetShield(1), new() { canPierceShield = true }, true },
        { "the shield booster", _ => ItemManager.isInvi = true, null, false },
        { "the bubble", g => g.Ship.ActivateShieldBubble(true, 1), new() { canPierceShield = true }, false },
        { "ship 9 prepares its wave", g => g.Ship.ActiveShieldBomb(true), new() { canPierceShield = true }, false },
        { "evading, but the hit is large", g => g.Ship.isEvading = true, null, true },
        { "a bullet that freezes", _ => { }, new() { isFrozenBull = true }, false },
        { "the battle is won", _ => GameManager.state = GameManager.State.WaitWin, null, false },
    };

    [Theory]
    [MemberData(nameof(Hits))]
    public void A_hit_kills_unless_something_protects_the_ship(string name, Action<ShipGame> prepare, EBull bullet, bool isDeadly)
    {
        using var game = new ShipGame();
        prepare(game);
        game.Hit(bullet);
        Assert.True(game.Ship.IsDeath == isDeadly, name);
    }

    [Fact]
    public void An_enemy_that_touches_the_ship_hits_it()
    {
        using var game = new ShipGame();
        // Here the hit is not called but must come from the collision itself, so the layer, the
        // tag and the collider all matter, and the game has to run a little.
        new SceneObject("Wrapper", Layers.Enemy, game.Ship.Transform.Position, tag: "Ebull") { new CircleCollider(0.3f) }.Place();
        game.Run(0.1);
        Assert.True(game.Ship.IsDeath);
    }

    [Fact]
    public void One_squad_guards_the_ship_with_a_flash_now_and_then_also_after_a_revive()
    {
        using var game = new ShipGame();
        UIGameplay.instance.pilotSquadActive = (int)PilotSquad.BigBoy;
        // The wait is shortened before the ship is switched off and on, because hiding it ends its
        // routines and showing it lets them begin with the new value.
        game.Ship.waitBigBoy = 0.5f;
        game.Ship.Host.SetActive(false);
        game.Ship.Host.SetActive(true);
        game.Ship.Relife(0.1f);
        game.Run(0.4);
        var near = PoolUtils.Spawn<EBull>("BullEnemy", game.Ship.Transform.Position + new Vector2(0, 1.4f));
        var far = PoolUtils.Spawn<EBull>("BullEnemy", game.Ship.Transform.Position + new Vector2(0, 4));
        // Without speed the bullets keep their distances of 1.4 and 4, so that the flash, which
        // reaches only the nearer one, can be told from a bullet flying away.
        near.speed = far.speed = 0;
        // At 0.45 seconds the flash is not yet due and at 0.6 it has happened, which fits the wait
        // of 0.5.
        game.Run(0.05);
        Assert.True(near.Host.Active);
        game.Run(0.15);
        Assert.Equal((false, true), (near.Host.Active, far.Host.Active));
    }

    [Fact]
    public void A_ship_that_died_frozen_and_stunned_comes_back_well()
    {
        using var game = new ShipGame();
        game.Ship.temperature = Player.TEMPERATURE_MIN;
        // A stun of 30 seconds would far outlast this test, so only the death or the revive can
        // have ended it.
        game.Gun.ApplyStun(30);
        game.Run(0.1);
        Assert.Equal(TemperatureState.frozen, game.Ship.tempState);
        game.Ship.Die(true, "a test");
        Assert.True(game.Ship.IsDeath);
        game.Run(0.5);
        game.Battle.Relife(1);
        game.Run(0.1);
        Assert.Equal((TemperatureState.normal, Player.TEMPERATURE_DEFAULT), (game.Ship.tempState, game.Ship.temperature));
        Assert.False(game.Gun.stunDur > 0 || game.Gun.CheckShootBanned());
    }

    [Fact]
    public void Invulnerability_only_ever_grows_longer()
    {
        using var game = new ShipGame();
        // The longer time wins and they are not added up: at 1.5 seconds the ship is still
        // protected, though the second call alone would have ended at 1, and at 2.1 it no longer
        // is, though a sum would last until 3.
        game.Ship.SetInvul(2);
        game.Ship.SetInvul(1);
        game.Run(1.5);
        Assert.True(game.Ship.isInvul);
        game.Run(0.6);
        Assert.False(game.Ship.isInvul);
    }

    [Fact]
    public void A_second_shield_cuts_no_longer_one()
    {
        using var game = new ShipGame();
        // The lent shield runs until 3 and the second, shorter loan must not cut it to 1.5. The
        // first bubble would end at 1, and that end must not switch off the second, which runs
        // until 2.5. At 2 seconds both must therefore be on.
        game.Ship.LendShield(3);
        game.Ship.ActivateShieldBubble(true, 1);
        game.Run(0.5);
        game.Ship.LendShield(1);
        game.Ship.ActivateShieldBubble(true, 2);
        game.Run(1.5);
        Assert.True(game.Ship.isShield && game.Ship.safeSpaceShip8.ActiveSelf && game.Ship.isShieldBubbleActive);
    }

    [Fact]
    public void A_death_cannot_take_a_victory_back()
    {
        using var game = new ShipGame();
        // The state is set before the death, which must then change neither the ship nor the
        // outcome.
        GameManager.state = GameManager.State.WaitWin;
        game.Ship.Die(false, "Goo");
        Assert.False(game.Ship.IsDeath);
        Assert.Equal(GameManager.State.WaitWin, GameManager.state);
    }

    [Fact]
    public void A_revived_ship_is_safe_for_a_while()
    {
        using var game = new ShipGame();
        game.Hit();
        game.Run(1);
        game.Battle.Relife(2);
        Assert.False(game.Ship.IsDeath);
        Assert.True(game.Ship.safeZone.Active);
        // The revive protects for 2 seconds: a hit at 1.5 does nothing, and by 2.2 the safe zone
        // is gone and a hit kills. That makes two deaths in all, as the hit in between does not
        // count.
        game.Run(1.5);
        game.Hit();
        Assert.False(game.Ship.IsDeath);
        game.Run(0.7);
        Assert.False(game.Ship.safeZone.Active);
        game.Hit();
        Assert.True(game.Ship.IsDeath);
        Assert.Equal(2, game.Ship.timesDied);
    }

    /// <summary>Hiding the ship ends its routines, and with them the ends of what they began.</summary>
    [Fact]
    public void A_revived_ship_carries_nothing_over_from_its_last_life()
    {
        using var game = new ShipGame();
        var ship = game.Ship;
        // Several effects are begun and the ship dies 0.1 seconds later, before they could end by
        // themselves.
        ship.BeFrozenMove();
        ship.ActivateShieldBubble(true, 3);
        ship.ActiveShieldHawkWing();
        ship.ActiveShield(3, true);
        game.Gun.damageMult = 1.2f; // the phantom wings
        game.Run(0.1);
        ship.Die(true, "a test");
        // The ship is shown and revived by hand here, without going through the battle's Relife.
        ship.Host.SetActive(true);
        GameManager.state = GameManager.State.Playing;
        ship.Relife(2);
        // Nine seconds outlast the 2 of the revive, so whatever is still on has been carried over.
        // The last hit shows that no hidden protection is left.
        game.Run(9);
        Assert.Equal((true, 1), (game.Gun.canMove, game.Gun.damageMult));
        Assert.False(ship.frozenSpr.ActiveSelf);
        Assert.False(ship.isShieldBubbleActive);
        Assert.False(ship.goldenWingsEff.ActiveSelf);
        Assert.False(ship.safeSpaceShip8.ActiveSelf);
        game.Hit();
        Assert.True(ship.IsDeath);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(2, 0, 0)]
    [InlineData(3, 0, 1)]
    [InlineData(10, 0, 4)]
    [InlineData(5, 3, 3)]
    [InlineData(3, 3, 1)]
    public void Half_the_power_is_lost(int level, int least, int left)
    {
        using var game = new ShipGame();
        game.Ship.pvpMinDownBull = least;
        // The expected values fit (level - 1) / 2 rounded down and never below 0: level 10 leaves
        // 4 and level 3 leaves 1. A least of 3 lifts the 2 that level 5 would leave to 3, but a
        // ship already at level 3 still drops to 1.
        game.Gun.levelBull = level;
        game.Ship.HalvePower();
        Assert.Equal(left, game.Gun.levelBull);
    }

    [Fact]
    public void An_endless_run_ends_with_its_last_life()
    {
        using var game = new ShipGame("EndLess");
        // With two lives left, the first hit costs one life and half the power, 7 to 3, instead of
        // ending the run. After a wait of 3.1 seconds the second takes the last life and ends the
        // game.
        game.Battle.endlessLife = 2;
        game.Gun.levelBull = 7;
        game.Hit();
        Assert.Equal((1, 3), (game.Battle.endlessLife, game.Gun.levelBull));
        Assert.False(game.Ship.IsDeath);
        game.Run(3.1);
        game.Hit();
        Assert.True(game.Ship.IsDeath);
        Assert.Equal(GameManager.State.GameOver, GameManager.state);
    }

    [Fact]
    public void In_the_tutorial_the_ship_comes_back_by_itself()
    {
        using var game = new ShipGame();
        GameContext.Instance.isTutorial = true;
        var at = game.Ship.Transform.Position;
        game.Ship.Die();
        Assert.False(game.Ship.Host.Active);
        // Nothing calls Relife here; the ship must return within 1.1 seconds, to the place where
        // it died and protected.
        game.Run(1.1);
        Assert.True(game.Ship.Host.Active);
        Assert.Equal(at, game.Ship.Transform.Position);
        Assert.True(game.Ship.isInvul);
    }

    [Fact]
    public void An_ice_shield_goes_on_pulsing_after_a_lent_ship_was_lost()
    {
        using var game = new ShipGame();
        GameContext.Instance.isTutorial = true;
        ItemManager.activeInvi = true;
        game.Gun.shieldType = ShieldType.Ice;
        // Both ends of the interval are 2, so the pulse comes after a fixed time. It is set before
        // the routine starts.
        game.Ship.shieldPulseInterval = [2, 2];
        game.Ship.Run(game.Ship.ShieldPulse());
        game.Ship.Die();
        // The death hides the ship and so ends its routines, which means that the pulse has to be
        // started anew. Four seconds leave time for the return and for a pulse after it.
        game.Run(4);
        Assert.Equal(TemperatureState.chilled, game.Ship.shieldPulseBulletCtrl.tempState);
    }
}
