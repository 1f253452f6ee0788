/*
 * Puts debuffs on the ship and follows in game time how long they last, what they forbid and how
 * they end.
 */
namespace Torvane;

public class DebuffTests
{
    [Fact]
    public void Only_one_that_can_stack_replaces_a_shorter_one()
    {
        using var game = new ShipGame();
        game.Gun.ApplyDebuff(PlayerDebuff.Slow, 1);
        game.Gun.ApplyDebuff(PlayerDebuff.Slow, 2);
        Assert.Equal(1, game.Gun.GetDebuffDur(PlayerDebuff.Slow));
        // The longer duration takes the place of the first one and is not added to it: 2, not 1 +
        // 2 = 3.
        game.Gun.ApplyDebuff(PlayerDebuff.Slow, 2, canStack: true);
        Assert.Equal(2, game.Gun.GetDebuffDur(PlayerDebuff.Slow));
        Assert.True(game.Gun.isSlow);
        game.Run(2.1);
        Assert.False(game.Gun.isSlow || game.Gun.HasDebuff(PlayerDebuff.Slow));
    }

    [Fact]
    public void A_disrupted_ship_is_stunned_again_and_again()
    {
        using var game = new ShipGame();
        game.Gun.ApplyDebuff(PlayerDebuff.Disrupted, 4);
        var stunned = "";
        for (var i = 0; i < 6; i++)
        {
            game.Run(0.25);
            // Sampled at 0.25, 0.75, 1.25 seconds and so on. The stun shows at 0.25 and again at
            // 1.75, so it comes back after 1.5 seconds and is over in between.
            stunned += game.Gun.stunDur > 0 && game.Gun.CheckShootBanned() ? "x" : "-";
            game.Run(0.25);
        }
        Assert.Equal("x--x--", stunned);
    }

    [Fact]
    public void Fear_forbids_shooting_and_drives_the_ship_about()
    {
        using var game = new ShipGame();
        var at = game.Ship.Transform.Position;
        game.Gun.ApplyDebuff(PlayerDebuff.Fear, 1);
        game.Run(0.5);
        Assert.True(game.Gun.CheckShootBanned());
        // The test gives no movement, so the fear itself must have moved the ship.
        Assert.NotEqual(at, game.Ship.Transform.Position);
        game.Run(0.6);
        Assert.False(game.Gun.CheckShootBanned());
    }

    [Fact]
    public void Shaking_the_ship_throws_the_goo_off()
    {
        using var game = new ShipGame();
        // 300 seconds cannot run out during at most 60 * 0.04 = 2.4 seconds of shaking, so the
        // movement has to end it.
        game.Gun.ApplyDebuff(PlayerDebuff.Corroded, 300);
        game.Ship.gooAmount = 0.5f;
        for (var i = 0; i < 60 && game.Gun.HasDebuff(PlayerDebuff.Corroded); i++)
        {
            game.Gun.Move(new(i % 2 == 0 ? 0.4f : -0.4f, 0));
            game.Run(0.04);
        }
        Assert.False(game.Gun.HasDebuff(PlayerDebuff.Corroded));
        Assert.Equal(0, game.Ship.gooAmount);
    }
}
