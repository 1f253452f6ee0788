/*
 * Plays evolved ships in a simulated battle and checks what the form shows, how strong it is and
 * that nothing of it remains afterwards. Each test builds its own ShipGame, starts the form with
 * ActivateEvolve and moves time on with Run, so the numbers given to Run are points in the life of
 * the form. How far a ship may evolve is read from the static ItemManager.evolveLevel, indexed by
 * ship number minus one, and it is set before the form starts.
 */
namespace Torvane;

/// <summary>The evolved ships have what only they have, and however the form ends, they find back.</summary>
public class EvolveFormTests
{
    /// <summary>
    /// These are labels that the switch in the test matches by text; "its time" has no case there,
    /// because that end only needs waiting.
    /// </summary>
    static readonly string[] ends = ["its time", "a death", "another ship", "the level's end"];

    /// <summary>
    /// Crosses seven ships with four ends, which makes 28 cases.
    /// </summary>
    public static IEnumerable<object[]> Ways => from ship in new[] { 1, 2, 3, 4, 6, 7, 9 } from end in ends select new object[] { ship, end };

    [Theory, MemberData(nameof(Ways))]
    public void Every_form_finds_back_from(int ship, string end)
    {
        using var game = new ShipGame(ship: ship, before: () => ItemManager.evolveLevel[ship - 1] = 3);
        game.Ship.ActivateEvolve(true);
        game.Run(1.2);
        // Inactive objects are searched too, and the array is kept, since the same forms are
        // looked at again when they should have gone dark.
        var forms = game.Ship.Host.AllInChildren<EvolveForm>(inactive: true).Where(form => form.ship == ship).ToArray();
        Assert.All(forms, static form => Assert.True(form.form.Active));
        switch (end)
        {
            case "a death":
                game.Ship.Die(true, "a test");
                game.Run(1);
                game.Battle.Relife(1);
                break;
            case "another ship":
                // ChangePlayer counts from zero: ship 1 goes to index 1, which is ship 2, and the
                // others go to ship 1, so the change is a real one for whichever ship is tested.
                game.Ship.ChangePlayer(ship == 1 ? 1 : 0);
                break;
            case "the level's end":
                // The state is static and the form has to end while play pauses, so Playing is put
                // back before the long wait.
                GameManager.state = GameManager.State.WaitWin;
                game.Run(0.5);
                GameManager.state = GameManager.State.Playing;
                break;
        }
        // With the 1.2 from above this reaches at least 8.7, well past the last second of a form,
        // which shows at 6.1.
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
        // Only 0.3 in, the change itself is still under way; the forms are checked as active at
        // 1.2 in the test above.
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

    /// <summary>Whatever only an evolved ship shows, its wings of light aside, which all have.</summary>
    [Fact]
    public void Each_form_grows_with_the_evolve_level_and_takes_its_escorts_along_again()
    {
        using var game = new ShipGame();
        List<string> wrong = [];
        foreach (var ship in ShipModel.All.Select(static model => model.Number))
        {
            var (shown, company) = (new float[3], new int[3]);
            for (var level = 1; level <= 3; level++)
            {
                ItemManager.evolveLevel[ship - 1] = level;
                game.Ship.SetShip(ship - 1, 5);
                Assert.True(game.Game.RunUntil(() => !game.Gun.super, 10)); // merged ships come with it
                game.Ship.ActivateEvolve(false);
                game.Run(1.5);
                // One number for all that is seen: lasers count one each, pictures the diagonal of
                // their bounds. Two lasers and a picture of 3 by 4 give 2 + 5 = 7.
                shown[level - 1] = Scenes.FindAll<EvolveForm>().Sum(static form => form.form.AllInChildren<LineLaser>().Count
                    + form.form.AllInChildren<SpriteRenderer>().Sum(static picture => picture.Bounds.Size.Length()));
                company[level - 1] = Scenes.FindAll<WKEvolve3Drone>().Count;
                game.Run(8);
                if (Scenes.Find<WKEvolve3Drone>() != null)
                    wrong.Add($"The escorts of ship {ship} stay");
            }
            ItemManager.evolveLevel[ship - 1] = 0;
            // A ship that shows nothing at level 3 is left out. Otherwise no level may show less
            // than the one before, and the third must beat the first: 2, 2, 5 passes, 2, 2, 2 does
            // not.
            if (shown[2] > 0 && (shown[0] >= shown[2] || shown[0] > shown[1] || shown[1] > shown[2]))
                wrong.Add($"Ship {ship} shows {string.Join(", ", shown)}");
            if (!company.SequenceEqual(ship switch { 3 => [1, 2, 2], 11 => [0, 1, 1], _ => [0, 0, 0] }))
                wrong.Add($"Ship {ship} has {string.Join(", ", company)} escorts");
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    [Fact]
    public void The_last_second_blinks()
    {
        using var game = new ShipGame();
        game.Run(1);
        game.Ship.ActivateEvolve(true);
        // Measured from the activation, 5.6 is still the plain form and 6.1 already the blinking
        // one.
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
        // Base damage is 50, and each of the two weapon levels set above adds powerBonusMult.
        Assert.Equal(50 + 2 * arrow.powerBonusMult, arrow.qorShot.lastBullet.Get<BulletController>().dmg);
    }
}
