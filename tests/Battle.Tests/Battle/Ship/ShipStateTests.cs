/*
 * Follows the states that build up in the ship over time: temperature, goo, the cloak and the
 * evolved form. Temperature and goo act as soon as they are set, so several tests need no step,
 * whereas the methods ending in InFrame only gather amounts that the next step applies. An
 * evolving ship goes through a charge, a short transformation and an active time, and then charges
 * again. The tests set the remaining charge directly to avoid waiting for it.
 */
namespace Torvane;

/// <summary>Heat and cold, goo, the evading cloak, and the evolved form.</summary>
public sealed class ShipStateTests
{
    /// <summary>
    /// The limits themselves belong to the outer states: 70 already burns and 30 already chills,
    /// while 69 is still normal.
    /// </summary>
    [Theory]
    [InlineData(50, TemperatureState.normal)]
    [InlineData(69, TemperatureState.normal)]
    [InlineData(70, TemperatureState.burned)]
    [InlineData(30, TemperatureState.chilled)]
    public void Far_from_neutral_the_ship_feels_the_heat_or_the_cold(float temperature, TemperatureState state)
    {
        using var game = new ShipGame();
        game.Ship.temperature = temperature;
        Assert.Equal(state, game.Ship.tempState);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void The_cold_freezes_the_ship_until_it_thaws(bool shieldComes)
    {
        using var game = new ShipGame();
        game.Ship.temperature = 0;
        // The bubble is switched on after the freezing, which must neither end it nor change how
        // it thaws.
        game.Ship.isShieldBubbleActive = shieldComes;
        Assert.Equal(TemperatureState.frozen, game.Ship.tempState);
        game.Ship.temperature = 60;
        Assert.Equal(0, game.Ship.temperature); // nothing warms a block of ice
        // Within three seconds the ice gives way to the milder cold, not straight to the normal
        // state.
        game.Run(3);
        Assert.Equal(TemperatureState.chilled, game.Ship.tempState);
        Assert.False(game.Ship.isDie);
    }

    [Fact]
    public void The_heat_kills()
    {
        using var game = new ShipGame();
        // Setting the temperature is enough to kill; no frame has to pass.
        game.Ship.temperature = 100;
        Assert.True(game.Ship.isDie);
    }

    [Fact]
    public void One_frame_heats_only_so_much()
    {
        using var game = new ShipGame();
        // Nine flames of 3 ask for 27 in one frame, but the temperature may only reach 55.
        for (var flame = 0; flame < 9; flame++)
            game.Ship.AddTempInFrame(3);
        game.Step();
        Assert.Equal(55, game.Ship.temperature, 0.1f);
        // A resistance of 0.5 halves both directions: 4 warms from 55 to 57, and -4 cools from 45
        // to 43.
        game.Battle.mod_ThermalResist.total = 0.5f;
        game.Ship.AddTempInFrame(4);
        game.Step();
        Assert.Equal(57, game.Ship.temperature, 0.1f);
        game.Ship.temperature = 45;
        game.Ship.AddTempInFrame(-4);
        game.Step();
        Assert.Equal(43, game.Ship.temperature, 0.1f);
    }

    [Fact]
    public void The_ship_drowns_in_goo()
    {
        using var game = new ShipGame();
        // The flag decides about the limit. Without it, 0.9 is cut to a sixtieth of what one
        // second allows; with it, the whole amount arrives in one frame.
        game.Ship.AddGooInFrame(0.9f, false);
        game.Step();
        Assert.Equal(Player.gooPerSecMax / 60, game.Ship.gooAmount, 0.0001f);
        game.Ship.AddGooInFrame(0.9f, true);
        game.Step();
        Assert.InRange(game.Ship.gooAmount, 0.9f, 0.99f);
        // From at least 0.9 this reaches 1, the amount at which the ship drowns, and it takes
        // effect without a step.
        game.Ship.gooAmount += 0.1f;
        Assert.True(game.Ship.isDie);
    }

    [Fact]
    public void A_cloak_lasts_and_a_shorter_one_does_not_end_it()
    {
        using var game = new ShipGame();
        game.Ship.EvadeFixedDuration(4, EvadeType.Cloak);
        game.Run(1);
        Assert.True(game.Ship.isEvading);
        Assert.Equal(game.Ship.evadeCloakMin, game.Ship.cloakAlpha, 0.001f);
        // The second cloak would be over at 2 seconds, but the first still holds at 3 and has
        // ended by 4.2, when the ship must be fully visible again.
        game.Ship.EvadeFixedDuration(1, EvadeType.Cloak);
        game.Run(2);
        Assert.True(game.Ship.isEvading);
        game.Run(1.2);
        Assert.False(game.Ship.isEvading);
        Assert.Equal(1, game.Ship.cloakAlpha);
    }

    [Fact]
    public void A_ship_charges_evolves_and_charges_again()
    {
        using var game = Evolving(level: 2);
        Assert.InRange(game.Ship.evolve_currentQueueTime, 10, 23);
        Assert.True(game.Ship.evolveActivateProg.Host.Active);
        // The rest of the charge is cut to 0.1 seconds, so that 0.3 seconds later the
        // transformation is under way while the active time has not begun.
        game.Ship.evolve_currentQueueTime = 0.1f;
        game.Run(0.3);
        Assert.True(game.Gun.isPlayingTransAnim);
        Assert.False(game.Ship.evolve_currentActiveTime > 0); // it is seen first
        game.Run(1);
        Assert.False(game.Gun.isPlayingTransAnim);
        Assert.InRange(game.Ship.evolve_currentActiveTime, 5, 6);
        // Seven seconds outlast the active time of at most 6. A value of -1 means that the ship is
        // not evolved, and by then the next charge must be running.
        game.Run(7);
        Assert.False(game.Gun.isPlayingTransAnim);
        Assert.Equal(-1, game.Ship.evolve_currentActiveTime);
        Assert.True(game.Ship.evolve_currentQueueTime > 0);
    }

    [Fact]
    public void Without_a_level_a_ship_evolves_only_when_forced()
    {
        using var game = new ShipGame();
        Assert.False(game.Ship.evolveActivateProg.Host.Active);
        // The argument forces the change: with false a ship at level 0 stays as it is, with true
        // it evolves regardless.
        game.Ship.ActivateEvolve(false);
        game.Run(1);
        Assert.Equal(-1, game.Ship.evolve_currentActiveTime);
        game.Ship.ActivateEvolve(true);
        game.Run(1);
        Assert.InRange(game.Ship.evolve_currentActiveTime, 5, 6);
    }

    [Fact]
    public void A_change_that_another_clip_cuts_short_still_ends()
    {
        using var game = new ShipGame();
        game.Ship.ActivateEvolve(true);
        game.Run(0.2);
        // The intro takes the place of the transformation's clip before that has ended. The active
        // time must start all the same, or the ship would stay stuck in its change.
        WKShipSkin.instance.PlayIntro(false, 0, null);
        game.Run(0.1);
        Assert.False(game.Gun.isPlayingTransAnim);
        Assert.InRange(game.Ship.evolve_currentActiveTime, 5, 6);
    }

    [Fact]
    public void A_frozen_ship_does_not_charge()
    {
        using var game = Evolving(level: 1);
        game.Ship.TempSetFrozen();
        // The time left is read after the freezing and must be exactly the same a second later.
        var left = game.Ship.evolve_currentQueueTime;
        game.Run(1);
        Assert.Equal(left, game.Ship.evolve_currentQueueTime);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(-1, 5)]
    public void An_item_shortens_some_charges_or_all(int times, float offTheNext)
    {
        using var game = Evolving(level: 1);
        // The charge is filled up first, so that the 5 seconds taken off can be read exactly.
        game.Ship.evolve_currentQueueTime = game.Ship.evolve_totalQueueTime;
        game.Ship.SetEvolveCooldownMod(-5, times);
        Assert.Equal(game.Ship.evolve_totalQueueTime - 5, game.Ship.evolve_currentQueueTime, 0.001f);
        // The next charge shows the difference: a count of 1 was used up by the present one, so
        // nothing comes off, while -1 goes on taking 5 seconds off.
        game.Ship.QueueEvolve(false);
        Assert.Equal(game.Ship.evolve_totalQueueTime - offTheNext, game.Ship.evolve_currentQueueTime, 0.001f);
    }

    /// <summary>
    /// Place 0 belongs to the ship that ShipGame flies by default, and the level must be there
    /// before the battle starts.
    /// </summary>
    static ShipGame Evolving(int level) => new(before: () => ItemManager.evolveLevel[0] = level);
}
