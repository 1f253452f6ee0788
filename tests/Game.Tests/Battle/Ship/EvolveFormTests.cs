/*
 * Checks the evolved form of the ships: that it ends cleanly however it is cut off, that it blinks
 * before its end, and how hard the arrows of ship 4 hit. Each test opens a ShipGame, calls
 * ActivateEvolve and runs the game to a moment inside the change, the form or the time after it.
 * What is left is read from the form objects, the gun's bans and the state of the skin's
 * animation.
 */
namespace Torvane;

/// <summary>The evolved ships have what only they have, and however the form ends, they find back.</summary>
public class EvolveFormTests
{
    static readonly string[] ends = ["its time", "a death", "another ship", "the level's end"];

    /// <summary>
    /// Seven ships by four ends make 28 cases.
    /// </summary>
    public static IEnumerable<object[]> Ways => from ship in new[] { 1, 2, 3, 4, 6, 7, 9 } from end in ends select new object[] { ship, end };

    [Theory, MemberData(nameof(Ways))]
    public void Every_form_finds_back_from(int ship, string end)
    {
        // evolveLevel counts ships from 0, so ship 7 has index 6.
        using var game = new ShipGame(ship: ship, before: () => ItemManager.evolveLevel[ship - 1] = 3);
        game.Ship.ActivateEvolve(true);
        game.Run(1.2);
        // Looks among inactive objects too, and keeps only the parts made for this ship.
        var forms = game.Ship.Host.AllInChildren<EvolveForm>(inactive: true).Where(form => form.ship == ship).ToArray();
        Assert.All(forms, static form => Assert.True(form.form.Active));
        // "its time" has no case here: the form simply runs out in the wait below.
        switch (end)
        {
            case "a death":
                game.Ship.Die(true, "a test");
                game.Run(1);
                game.Battle.Relife(1);
                break;
            case "another ship":
                // Ship 1 changes to index 1 and the others to index 0, so that it is a different
                // ship.
                game.Ship.ChangePlayer(ship == 1 ? 1 : 0);
                break;
            case "the level's end":
                GameManager.state = GameManager.State.WaitWin;
                game.Run(0.5);
                GameManager.state = GameManager.State.Playing;
                break;
        }
        game.Run(7.5);
        Assert.All(forms, static form => Assert.False(form.form.Active));
        Assert.False(game.Gun.isPlayingTransAnim || game.Gun.CheckShootBanned());
        Assert.Equal("Idle", WKShipSkin.instance.anim.State);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_change_that_a_death_or_another_ship_cuts_short_leaves_nothing_behind(bool dies)
    {
        using var game = new ShipGame(ship: 4);
        game.Run(1);
        game.Ship.ActivateEvolve(true);
        // Still within the change; the test above allows it 1.2 seconds.
        game.Run(0.3);
        if (dies)
        {
            game.Ship.Die(true, "a test");
            game.Run(1);
            game.Battle.Relife(1);
        }
        else
            game.Ship.ChangePlayer(1);
        game.Run(8);
        Assert.False(game.Gun.isPlayingTransAnim || game.Gun.CheckShootBanned() || game.Ship.isInvul);
    }

    [Fact]
    public void The_last_second_blinks()
    {
        using var game = new ShipGame();
        game.Run(1);
        game.Ship.ActivateEvolve(true);
        // At 5.6 seconds the form is still steady, and half a second later, at 6.1, it must blink.
        game.Run(5.6);
        Assert.Equal("Evolved", WKShipSkin.instance.anim.State);
        game.Run(0.5);
        Assert.Equal("Evolve_Last", WKShipSkin.instance.anim.State);
    }

    [Fact]
    public void The_bow_of_ship_4_shoots_arrows_through_all_that_stands_there()
    {
        using var game = new ShipGame(ship: 4);
        game.Gun.levelBull = 2;
        game.Ship.ActivateEvolve(true);
        var arrow = game.Gun.evolve4_arrowShot;
        Assert.True(game.Game.RunUntil(() => arrow.qorShot.lastBullet != null, 3));
        // With levelBull at 2, the arrow adds powerBonusMult twice to its 50.
        Assert.Equal(50 + 2 * arrow.powerBonusMult, arrow.qorShot.lastBullet.Get<BulletController>().dmg);
    }
}
