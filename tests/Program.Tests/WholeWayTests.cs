/*
 * Plays the game through its window with Person, and looks into its save between two runs. Person
 * starts the program on the folder data and kills it when disposed, so whatever a test wants to
 * find again must have been stored by then. Stored works on the same folder within the test's own
 * process, to prepare a player or to read what is left; the tests call it before a Person begins
 * or after he is disposed.
 */
using System.Globalization;

namespace Torvane.Tests;

/// <summary>The whole game in its window, with nothing but a mouse.</summary>
public sealed class WholeWayTests : IDisposable
{
    readonly string data = Directory.CreateTempSubdirectory("torvane-test-").FullName;

    public void Dispose() => Directory.Delete(data, recursive: true);

    [Fact]
    public void A_new_player_learns_to_fly_plays_on_and_finds_everything_again()
    {
        var isWon = false;
        using (var player = new Person(data))
        {
            player.WaitForText("Move the mouse to fly, or use the arrow keys. Your guns fire by themselves.");
            player.SetSpeed(Person.Quick);
            player.FlyUntil("the end of the tutorial", seen => (string)seen["state"] == "Win");
            player.SetSpeed(Person.Brisk);
            player.Press("NEXT");
            player.WaitForScene("ChoseLevel");
            player.Press("START");
            player.WaitForControl("pause"); // it comes with the ship
            player.SetSpeed(Person.Quick);
            player.FlyUntil("the end of level 2", seen => (string)seen["state"] is "Win" or "GameOver");
            // isWon is set anew at each look, and the waiting ends at the first look that shows
            // either word, so it keeps the result that was shown.
            player.WaitFor("its result", seen => (isWon = Person.SeesText("VICTORY")(seen)) || Person.SeesText("DEFEAT")(seen));
            player.SetSpeed(1);
            var shown = (double)player.Look()["seconds"];
            // Leaving the block kills the program, and what is not stored by then is lost, so two
            // seconds of the game have to pass first.
            player.WaitFor("the save, which may come a second later", seen => (double)seen["seconds"] > shown + 2);
        }

        var gold = Stored(() => DecodeData.Get(GAMESTATE.GOLD));
        Assert.True(isWon ? gold > 1000 : gold >= 1000, $"The tutorial brings 1000, level 2 some more unless its first wave was lost, and there are {gold}.");
        using (var player = new Person(data))
        {
            player.WaitForScene("ChoseLevel");
            player.WaitForText(gold.ToString("N0", CultureInfo.InvariantCulture));
            player.WaitForText("95"); // of 100 energy
            // A text fits when it is 2 or goes on with a space after it, so 20 is not taken for
            // it.
            player.Press("2");
            player.WaitForText("LEVEL 2");
        }
    }

    [Fact]
    public void A_player_at_level_9_upgrades_his_ship_and_flies_on_after_a_loss()
    {
        Stored(() =>
        {
            DecodeData.Set(GAMESTATE.LEVEL, 9);
            DecodeData.Set(GAMESTATE.GOLD, 9000);
            DecodeData.Set(GAMESTATE.CRYSTAl, 20);
            for (var level = 1; level <= 9; level++)
                DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, level < 9 ? 1 : 0);
            HomeController.TakeDailyGift(); // else it would come up in between
            WKEncryptedData.SetInt(TutorialMode.WayToCards, 1);
            Prefs.Open("prefs.json");
            Prefs.SetInt("FeatureStage1", 1);
            Prefs.SetInt("FeatureStage2", 1);
            Prefs.Flush();
            return 0;
        });
        using var player = new Person(data);
        player.SetSpeed(Person.Brisk);
        player.WaitForScene("Home");
        player.Press("HANGAR");
        player.WaitForText("0/30");
        player.Press("POWER UP");
        player.WaitForText("1/30");
        player.Press("back");
        player.WaitForScene("Home");
        player.WaitForText("8,000");

        player.Press("PLAY"); // leads on to level 9
        player.Press("powerup");
        player.Press("crystal"); // it costs one
        player.WaitForText("19");
        player.Press("START");

        player.Press("pause");
        player.WaitForText("PAUSED");
        player.Press("RESUME");
        player.SetSpeed(1); // a lost ship does not wait long for an answer
        player.WaitForControl("pause");
        player.FlyUntil("the loss of the ship", Person.SeesText("SHIP LOST"), high: true);
        player.Press("heart");
        player.Press("GO!");
        // The battle has to be back first: FlyUntil asks its condition before its first sweep, and
        // a SHIP LOST still on the screen would end it at once.
        player.WaitForControl("pause");
        player.FlyUntil("its second loss", Person.SeesText("SHIP LOST"), high: true);
        player.Press("GIVE UP");
        player.WaitForText("DEFEAT");
        player.Press("HOME");
        player.WaitForScene("Home");
        player.WaitForText("95");
        // That is 20 less the one for the powerup: the second life after the first loss took no
        // crystal.
        player.WaitForText("19");
    }

    [Theory]
    [InlineData(360, 640)]
    [InlineData(1000, 1380)]
    public void Who_pauses_finds_his_ship_where_it_was_and_flies_on_from_there(int width, int height)
    {
        using var player = new Person(data, "--level 3");
        // Done before FindShip, for its places are pixels of the screen and change with the
        // window.
        player.Resize(width, height);
        var (x, y) = player.FindShip();
        player.PressRight();
        player.WaitForText("PAUSED");
        player.Press("RESUME"); // far above the ship
        player.WaitFor("the end of the pause", seen => !Person.SeesText("PAUSED")(seen));
        for (var i = 0; i < 5; i++)
            player.Nudge(8, 0);
        var now = player.FindShip();
        // Five nudges of 8 make 40 to the right, and 5 more are allowed. A ship that jumped to the
        // mouse, which has just pressed RESUME far above, would miss the height by more than 3.
        Assert.True(now.X > x && now.X <= x + 45 && Math.Abs(now.Y - y) < 3, $"It was at {x}, {y} and is at {now}.");
    }

    [Fact]
    public void A_battle_waits_for_who_wakes_his_machine()
    {
        using var player = new Person(data, "--level 3");
        player.FindShip();
        player.Halt(6);
        player.WaitForText("PAUSED");
    }

    [Fact, Trait("Category", "Long")] // it starts the program again and again
    public void Who_buys_a_pack_and_is_killed_has_paid_and_got_it_or_neither()
    {
        const int Crystals = 6, Price = 199;
        Stored(() =>
        {
            DecodeData.Set(GAMESTATE.LEVEL, 9);
            HomeController.TakeDailyGift();
            WKEncryptedData.SetInt(TutorialMode.WayToCards, 1);
            Files.Write("world.json", """{"Purse":{"credit":5000}}""");
            return 0;
        });
        var (crystals, credit, sold) = (0, 5000, 0);
        // Each look is a question the program has to answer, so the kill comes at a different
        // moment after YES in each round, from at once to eight answers later.
        foreach (var looks in new[] { 0, 1, 3, 8 })
        {
            using (var player = new Person(data))
            {
                player.WaitForScene("Home");
                player.Press("shop");
                player.Press("Crystals");
                player.Press($"{Crystals} 1.99");
                player.Press("YES");
                for (var i = 0; i < looks; i++)
                    player.Look();
            }
            var now = Stored(() =>
            {
                Web.Server = LocalWorld.Answer;
                InAppManager.Visit();
                for (var frame = 0; frame < 3; frame++)
                    Frame.Step();
                // Here credit turns from what was there before into what was paid: 5000 - 4801 =
                // 199 after a first sale, 0 if nothing was bought.
                credit -= InAppManager.Credit;
                return DecodeData.Get(GAMESTATE.CRYSTAl);
            });
            // Crystals without payment, (6, 0), or payment without crystals, (0, 199), fail. The
            // next round then reckons from what is left, 4801 after one sale.
            Assert.Contains((now - crystals, credit), new[] { (0, 0), (Crystals, Price) });
            sold += now > crystals ? 1 : 0;
            (crystals, credit) = (now, 5000 - sold * Price);
        }
        // Had no round sold anything, each would have passed as (0, 0) and shown nothing about a
        // sale.
        Assert.NotEqual(0, sold);
    }

    /// <summary>Reads or changes what the program has stored, while it does not run.</summary>
    int Stored(Func<int> ask)
    {
        using var game = new TestGame();
        Files.Folder = data;
        // Whole days are added, so the hour stays: seven of them if the machine is a week behind
        // Person.Day.
        MachineClock.UtcNow = static () => DateTime.UtcNow + (Person.Day - DateTime.Today); // as the program reckons: the day is that of the machine
        return ask();
    }
}
