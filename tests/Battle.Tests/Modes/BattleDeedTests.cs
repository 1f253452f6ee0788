/*
 * Plays one long script of deeds in a battle of each kind and writes down what follows from each.
 * The test fills the purse, begins the battle without enemies and runs the deeds in order, each as
 * one entry of a Logbook. Then it lets the ship fall again and again, taking the ways back that
 * are offered, until there is a result or enough ways have been tried. Outside the planet mode it
 * begins and falls once more from the home screen. The lines go to Kept.Check under the name of
 * the battle.
 */
namespace Torvane.Tests;

/// <summary>
/// The same deeds in a battle of each kind, from its first second to its result: what the ship catches, sets off and loses, what the screen says to that, and what
/// each way back costs. The files in Deeds have it. See <see cref="Kept"/>.
/// </summary>
public class BattleDeedTests
{
    const string Folder = "Deeds";

    /// <summary>
    /// The deeds share one battle, and each starts from what those before it left: the second press
    /// of a key comes right after the first, and a drone is caught again after another took its
    /// turn. Moving, adding or renaming one therefore changes the log of every battle.
    /// </summary>
    static readonly (string Name, Action<TestGame> Do)[] deeds =
    [
        Catch("power", static at => Drops.Pickup(at, BonusController.BULLET_ITEM_INDEX)),
        Catch("another ship", static at => Drops.Pickup(at, BonusController.SHIP_3_INDEX)),
        Catch("a drone", static at => Drops.Drone(at, 3)), Catch("another", static at => Drops.Drone(at, 1)),
        Catch("the first drone again", static at => Drops.Drone(at, 3)),
        ("ships fall", static _ =>
        {
            Drops.Pickup(new(3, 5), BonusController.SHIP_2_INDEX);
            Drops.Pickup(new(-3, 5), BonusController.SHIP_4_INDEX);
        }), Catch("the first one", static at => Drops.Pickup(at, BonusController.SHIP_2_INDEX)), ("5 seconds", static game => game.Run(5)),
        Catch("a stone", static at => Drops.EvolveStone(at, 1)), ("a boss's crystal", Crystal), ("another crystal", Crystal),
        Catch("a coin", static at => PoolUtils.Spawn("BonusGold", at)), Box("a box with a chest", 7),
        Box("a life", 3), Box("a shield", 4), Box("a bomb", 5), Box("another bomb", 5),
        Press("shield", Key.E), Press("shield at once", Key.E), ("12 seconds", static game => game.Run(12)),
        Press("bomb", Key.Space), Press("bomb at once", Key.Space), ("12 seconds", static game => game.Run(12)),
        Press("bomb again", Key.Space), Press("bomb once more", Key.Space), Press("shield again", Key.E),
        ("slow motion", static game =>
        {
            (ItemManager.maxTimeFuel, GameManager.Instance.timeFuel) = (10, 2.4f);
            // The fuel is set by hand to 2.4 of 10 just before, so that this deed and the two
            // after it start from a known tank.
            GameManager.Instance.ActivateSlowMotion(false);
        }), ("a second of it", static game => game.Run(1)), ("no fuel", static game =>
        {
            GameManager.Instance.ActivateSlowMotion(false);
            game.Run(1.2);
            GameManager.Instance.ActivateSlowMotion(false);
        }),
        Press("pause", Key.Escape), ("boosters elsewhere", static game =>
        {
            // The pause need not have opened in each mode. Without it this deed and the next do
            // nothing, and the log simply goes on.
            if (UIPause.hasInstance)
                game.Press(UIPause.Instance.btnDockItem);
        }), ("without a sound", static game =>
        {
            if (!UIPause.hasInstance)
                return;
            game.Press(PageText.Find("Sound"));
            game.Press(PageText.Find("Music"));
        }), Press("on", Key.Escape),
        Box("a shield anew", 4), ("support", static game => ItemInGamePlay.Instance.Give(BoosterType.Support)),
        Press("support sent", Key.F), Press("support sent again", Key.F),
        Catch("super power", static at => Drops.Pickup(at, BonusController.SUPER_ITEM_INDEX)), ("12 seconds more", static game => game.Run(12)),
    ];

    /// <summary>
    /// Each name is both a key of EndTests.battles and the name under which the log is kept, so a
    /// new one needs its entry there.
    /// </summary>
    public static TheoryData<string> Battles =>
    [
        "level 61", "level 12, crazy", "endless 1", "endless 3", "boss 20", "boss rush", "mini-bosses 3", "hero 2-4", "inferno 1", "planet", "hunt",
        "mission of a ship", "mission of a drone", "tide 3", "run",
    ];

    static UIGameplay Screen => UIGameplay.instance;

    [Theory, MemberData(nameof(Battles))]
    public void Each_deed_shows_gives_and_costs_what_it_did(string battle)
    {
        using var game = new TestGame(7);
        EndTests.Prepare(game, hasVideos: true);
        // The ways back are paid with gold, crystals, items and drones, so a store of them is laid
        // in before the battle begins.
        GoldInapp.ShowGoldUp(100_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 100);
        ItemManager.SetGoldenLife(9, default, "");
        foreach (var drone in new[] { 1, 2, 4 })
            ItemManager.SetMiniShip(drone);
        WKEncryptedData.SetInt("BoosterKeysSeen", 7);
        Logbook log = new(EndTests.unnoticed);
        // Must come before the battle begins, or its opening would be missing from the log.
        log.Listen();
        log.Note("begins", () => Begin(game, battle));
        foreach (var (name, act) in deeds)
            log.Note(name, () =>
            {
                act(game);
                // Half a second lets the effects of a deed show up in its own entry instead of the
                // next one.
                game.Run(0.5);
            });
        // Counts how often each way back was taken. The sum is looked at after a fall, so the loop
        // ends with a result or at the first fall after more than twelve ways.
        Dictionary<string, int> taken = [];
        while (true)
        {
            var hits = 0;
            log.Note("falls", () => hits = Fall(game));
            // The number is known only when the fall is over, so it is added to the line that Note
            // has just written.
            log.Lines[^1] += $", {hits} hits";
            if (EndTests.Result != null || taken.Values.Sum() > 12)
                break;
            // One offer may open another, so ways are taken until the dialog for resuming appears.
            while (!DialogPauseAds.hasInstance)
            {
                // Takes the active button used least so far, and the first in the list among
                // equals, so the ways come in turn and in the same order each time. If no button
                // is active, MinBy throws on the empty sequence, and the test fails instead of
                // going round for ever.
                var (way, button) = Ways.Where(static way => way.Button.Host.Active).MinBy(way => taken.GetValueOrDefault(way.Name));
                taken[way] = taken.GetValueOrDefault(way) + 1;
                log.Note(way, () =>
                {
                    game.Press(button);
                    game.Run(0.2);
                    if (UIVideoCard.hasInstance)
                        game.Watch();
                    game.Run(0.7);
                });
            }
            log.Note("goes on", () =>
            {
                game.Press(DialogPauseAds.Instance.btnResume);
                game.Run(1);
            });
        }
        if (battle != "planet") // of which there is one a day
        {
            game.Load("Home");
            game.Run(1);
            // A second start after the way home shows in the log what the first battle left
            // behind.
            log.Note("begins anew", () => Begin(game, battle));
            log.Note("falls", () => Fall(game));
        }
        Kept.Check(Folder, battle, log.Lines);
    }

    static void Begin(TestGame game, string battle)
    {
        // The ship can neither die nor shoot, so that only the deeds cause what is logged. Fall
        // lifts the first ban, and a new battle sets it again.
        EndTests.Begin(game, EndTests.battles[battle]);
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true);
        game.Run(2);
        Empty();
        game.Run(1);
    }

    /// <summary>Nobody is there: enemies have their own tests.</summary>
    internal static void Empty()
    {
        if (LevelManager.instanceExists)
        {
            if (LevelManager.Instance.assignedWaveObj is { } wave)
                wave.SetActive(false);
            LevelManager.Instance.Host.SetActive(false);
        }
        // A copy is walked, since switching an enemy off may change the collection itself.
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            enemy.Host.SetActive(false);
    }

    /// <summary>Those that are offered, and there may be another offer behind one.</summary>
    static (string Name, Button Button)[] Ways =>
        Screen.dialogSaveMe.Active && Screen.dialogSaveMe.Get<UISaveMe>() is var revive
            ? [("by a video", revive.btnRelifeVideo), ("by an item", revive.btnRelifeGold), ("by crystals", revive.btnRelifeCrystal),
                ("with drones", revive.btnRelifeSpecial), ("in another ship", revive.btnBackUp)]
            : Screen.dialogBackupship.Get<UiBackUpShip>() is var other
                ? [("a ship for gold", other.btnGold), ("a ship for crystals", other.btnCrystal), ("a ship for a video", other.btnVideo),
                    ("in the old one", other.btnRelife)] : [];

    /// <summary>Until something is offered, or it is over. Answers how many hits that takes.</summary>
    static int Fall(TestGame game)
    {
        var hits = 0;
        Player.Instance.canDie = true;
        // The condition does the work too: at each look it strikes the ship if the game is being
        // played and the ship is not dead. A life or a shield that saves it therefore costs
        // another hit, which is counted. After 20 seconds without an offer or a result the test
        // fails.
        Assert.True(game.RunUntil(() =>
        {
            if (GameManager.state == GameManager.State.Playing && !Player.Instance.IsDeath)
            {
                Player.Instance.Die(false, "a test");
                hits++;
            }
            return Screen.isShowSaveMe || EndTests.Result != null;
        }, 20));
        // An offer needs less time to show than the results do.
        game.Run(EndTests.Result == null ? 0.8f : 4);
        return hits;
    }

    static (string, Action<TestGame>) Catch(string name, Action<Vector2> drop) => (name, game =>
    {
        // The position is read when the deed is done, not when the list is built, so the thing
        // falls right where the ship is then.
        drop(Player.Instance.Transform.Position);
        game.Run(1.5);
    }
    );

    /// <summary>What the mode leaves of its bosses, where the chance is good.</summary>
    static void Crystal(TestGame game)
    {
        GameManager.Instance.percentDrop = 0;
        GameManager.Instance.DropCrystal();
    }

    static (string, Action<TestGame>) Box(string name, int kind) => Catch(name, at =>
    {
        var box = PoolUtils.Spawn<ItemLuckyController>("BonusLucky", at);
        box.RollItem(false);
        // Set after the roll, so that the kind asked for replaces whatever the roll chose.
        box.typeLucky = kind;
    });

    static (string, Action<TestGame>) Press(string name, Key key) => (name, game =>
    {
        // The key is held for one frame, because the game has to step while it is down to see it.
        Input.PressKey(key);
        game.Step();
        Input.ReleaseKey(key);
        game.Settle();
    }
    );
}
