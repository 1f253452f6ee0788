/*
 * Checks the power bar of golden ships during a battle. ShipGame runs the given action before the
 * game begins, so the golden level is stored by then. The tests switch to BossCampaign and call
 * CheckZarozedPower, which shows the bar; AddHexEXP then fills it, and the bonuses are read from
 * UIGameplay.instance.
 */
namespace Torvane;

public class GoldenPowerTests
{
    [Fact]
    public void The_bar_climbs_to_the_level_of_the_ship_and_saves_it_once()
    {
        using var game = new ShipGame(before: static () => ZarozedManager.SetZarozedShipLv(0, 2, TypeZarozedShip.GOLDEN));
        var (display, power) = (UIGameplay.instance, UIGameplay.instance.uiZarozedPower);
        Assert.False(power.Host.Active); // the campaign knows no golden ships
        game.Battle.Mode = BattleMode.Of(GamePlayMode.BossCampaign);
        display.CheckZarozedPower();
        Assert.True(power.Host.Active);
        // One call climbs one level at most, however much it brings. The surplus is kept, which is
        // why adding 0 below reaches level 2, the level of the ship, where the progress is hidden.
        display.AddHexEXP(2000); // 500 would do
        Assert.Equal((1, "golden"), (power.levelPower, WKShipSkin.instance.sprShip[0].Picture.Palette));
        display.AddHexEXP(0);
        Assert.Equal((2, 0.1f, false), (power.levelPower, display.perDmgGoldenShip, power.progressObj.Active));
        game.Run(3);
        // Both protections are taken away, so that only the golden power can stand between the hit
        // and death.
        game.Ship.ClearInvulStatus();
        game.Ship.barrierHp = 0;
        game.Hit();
        Assert.False(game.Ship.IsDeath || power.Host.Active);
        Assert.Equal(0, display.perDmgGoldenShip);
        // The power is spent for this battle: checking again must not bring it back.
        display.CheckZarozedPower();
        Assert.False(power.Host.Active);
    }

    /// <summary>The first one saves a life.</summary>
    [Fact]
    public void Each_star_of_a_golden_ship_brings_more_damage_or_lets_it_evolve_sooner()
    {
        using var game = new ShipGame(before: static () => ZarozedManager.SetZarozedShipLv(0, UIHexPower.Top, TypeZarozedShip.GOLDEN));
        game.Battle.Mode = BattleMode.Of(GamePlayMode.BossCampaign);
        var display = UIGameplay.instance;
        display.CheckZarozedPower();
        List<(float Damage, float Pace)> stars = [];
        while (display.uiZarozedPower.levelPower < UIHexPower.Top - 1)
        {
            display.AddHexEXP(2000);
            stars.Add((display.perDmgGoldenShip, display.perReduceEvolveGolden));
        }
        // One entry for each level climbed. The first changes neither number, the second and
        // fourth add 0.1 damage each, and the third raises the pace to 1.3.
        Assert.Equal([(0, 1), (0.1f, 1), (0.1f, 1.3f), (0.2f, 1.3f)], stars);
    }

    [Fact]
    public void The_next_ship_begins_without_gold()
    {
        using var game = new ShipGame(before: static () =>
        {
            // Both ships get a golden level, so the empty bar after the change comes from the
            // change itself and not from a ship without gold.
            ZarozedManager.SetZarozedShipLv(0, 2, TypeZarozedShip.GOLDEN);
            ZarozedManager.SetZarozedShipLv(1, 2, TypeZarozedShip.GOLDEN);
        });
        game.Battle.Mode = BattleMode.Of(GamePlayMode.BossCampaign);
        UIGameplay.instance.CheckZarozedPower();
        UIGameplay.instance.AddHexEXP(2000);
        game.Ship.ChangePlayer(1);
        game.Step();
        Assert.Equal(0, UIGameplay.instance.uiZarozedPower.levelPower);
        Assert.NotEqual("golden", WKShipSkin.instance.sprShip[0].Picture.Palette);
    }
}
