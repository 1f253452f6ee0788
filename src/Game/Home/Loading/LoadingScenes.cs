/*
 * Builds the scenes that carry the game from its start to the first screen, and the one shown on
 * the way into a battle. Start picks one of three ways: trouble with the store ends it, a launch
 * option goes straight to a scene, and otherwise the store is loaded. LoadStart ties a
 * LoadingController to a StartupLanguageLoader, which switches the managers on and then lets the
 * controller leave. To makes a controller that only needs the battle's name.
 */
namespace Torvane;

/// <summary>The scenes through which the game starts, and one on the way into each kind of battle.</summary>
static class LoadingScenes
{
    [Scene("Start")]
    static IEnumerable<SceneObject> Start()
    {
        if (LaunchOptions.Current.ForDevelopers && WKDebugHotkey.instance == null)
        {
            Singletons.Create<WKDebugHotkey>("Developers", keep: true);
            (Log.Printed, WKDebug.logging) = (LogLevel.Info, true);
        }
        // Trouble already noted in the options is kept; the store is searched only when there is
        // none. This comes before the scenes that read the player's data.
        if ((LaunchOptions.Current.Trouble ??= StoreFile.FindTrouble()) != null)
        {
            yield return TroubleScreen.Build();
            yield break;
        }
        if (LaunchOptions.Current is { Scene: not null } or { Level: > 0 })
        {
            GoStraightTo(LaunchOptions.Current);
            yield break;
        }
        // The screen keeps itself across scenes, so the controller that opens it later gets this
        // same one.
        LoadingScreen.Open();
        yield return new("Store") { new WKCryptoLoader() };
    }

    [Scene("First")]
    static IEnumerable<SceneObject> First() => [new("First") { new FirstScene() }];

    [Scene("LoadStart")]
    static IEnumerable<SceneObject> LoadStart()
    {
        var controller = new LoadingController { loadStart = true };
        // The managers start switched off because the driver must subscribe to their reports
        // first: one that finished earlier would not be counted. The rent manager is held back by
        // its inactive object instead.
        var driver = new StartupLanguageLoader
        {
            loadController = controller,
            itemManager = new() { On = false },
            timeEvent = new() { On = false },
            rentManager = new(),
            loadLevelDesign = new() { On = false },
            achivermentManager = new() { On = false },
            FirebaseManager = new() { On = false },
        };
        return
        [
            new("LoadStart") { controller, driver },
            new("ItemManager") { driver.itemManager },
            new("TimeEvent") { driver.timeEvent },
            new("Rentmanager", active: false) { driver.rentManager },
            new("LoadLevelDesign") { driver.loadLevelDesign },
            new("AchivermentManager") { driver.achivermentManager },
            new("FirebaseManager") { driver.FirebaseManager },
            new("GAMESTATE") { new GAMESTATE() },
            new("SoundManager") { new SoundManager() },
            new("PictureCache") { new TZScript.CacheManager() },
        ];
    }

    public static IEnumerable<SceneObject> To(string battle) => [new("Loading") { new LoadingController { battle = battle } }];

    /// <summary>Somebody wants to see one scene at once. He has what the start gives every player, and has come as far as he says.</summary>
    static void GoStraightTo(LaunchOptions asked)
    {
        asked.Scene ??= "Level";
        if (asked.Scene != "Gallery")
        {
            ItemManager.UpdateData();
            // Only a player still at level 1 or below is moved up, so that progress already made
            // is not overwritten.
            if (asked.Level > 0 && DecodeData.Get(GAMESTATE.LEVEL) <= 1)
                ReachLevel(asked.Level);
            // Ships count from 1, but startShip and evolveLevel from 0: ship 3 sets startShip to 2
            // and evolveLevel[2] to 2.
            if (ShipModel.Of(asked.Ship) != null)
                (ItemManager.startShip, ItemManager.shipRecommend, ItemManager.evolveLevel[asked.Ship - 1]) = (asked.Ship - 1, asked.Ship, 2);
        }
        Scenes.Load(asked.Scene);
    }

    static void ReachLevel(int reached)
    {
        DecodeData.Set(GAMESTATE.LEVEL, reached);
        // Earlier levels get better results, within 1 to 3. With 10 reached, level 1 gets 9 / 3 =
        // 3, level 4 gets 2, and level 9 gets 0 raised to 1.
        for (var level = 1; level < reached; level++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, Math.Clamp((reached - level) / 3, 1, 3));
        foreach (var seen in new[] { GAMESTATE.FIRST_PLAY_BOSS, GAMESTATE.FIRST_PLAY_ENDLESS })
            WKEncryptedData.SetInt(seen, 1);
    }
}
