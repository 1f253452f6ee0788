/*
 * Builds the objects of the opening scenes and of the loading scene before each kind of battle,
 * each method tied to a scene name by its Scene attribute. Start decides the way in: a trouble
 * screen, a direct jump to what the launch options ask for, or the normal loading screen with the
 * store loader. LoadStart puts together the startup managers and the driver that refers to them.
 * The battle scenes differ only in the flag that they set on a LoadingController, which Way puts
 * into a single object.
 */
namespace Torvane;

/// <summary>The scenes through which the game starts, and one on the way into each kind of battle.</summary>
static class LoadingScenes
{
    [Scene("Start")]
    static IEnumerable<SceneObject> Start()
    {
        // Trouble is checked before the launch options, so a direct jump cannot get past it. A
        // trouble already noted there is kept, and StoreFile is searched only when there is none.
        if ((LaunchOptions.Current.Trouble ??= StoreFile.FindTrouble()) != null)
        {
            yield return TroubleScreen.Build();
            yield break;
        }
        // Either a scene or a level above zero is enough; a level alone leads to the scene
        // "Level", which GoStraightTo fills in.
        if (LaunchOptions.Current is { Scene: not null } or { Level: > 0 })
        {
            GoStraightTo(LaunchOptions.Current);
            // The scene ends without objects of its own, as GoStraightTo has already asked for
            // another one.
            yield break;
        }
        LoadingScreen.Open();
        yield return new("Store") { new WKCryptoLoader() };
    }

    [Scene("First")]
    static IEnumerable<SceneObject> First() => [new("First") { new FirstScene() }];

    [Scene("LoadStart")]
    static IEnumerable<SceneObject> LoadStart()
    {
        // The driver holds the same instances that are hosted below, so a manager added here must
        // also be given an object in the list, or the driver refers to one that is in no scene.
        var controller = new LoadingController { loadStart = true };
        var driver = new StartupLanguageLoader
        {
            loadController = controller,
            itemManager = new() { On = false },
            timeEvent = new() { On = false },
            _notification = new() { On = false },
            rentManager = new(),
            FBManager = new(),
            loadLevelDesign = new() { On = false },
            achivermentManager = new() { On = false },
            FirebaseManager = new() { On = false },
        };
        // The hosts of rentManager and FBManager are inactive as a whole, while other managers sit
        // on active hosts and are themselves created with On = false.
        return
        [
            new("LoadStart") { controller, driver },
            new("ItemManager") { driver.itemManager },
            new("TimeEvent") { driver.timeEvent },
            new("Notification") { driver._notification },
            new("Rentmanager", active: false) { driver.rentManager },
            new("FBManager", active: false) { driver.FBManager },
            new("LoadLevelDesign") { driver.loadLevelDesign },
            new("AchivermentManager") { driver.achivermentManager },
            new("FirebaseManager") { driver.FirebaseManager },
            new("GAMESTATE") { new GAMESTATE() },
            new("SoundManager") { new SoundManager() },
            new("PictureCache") { new TZScript.CacheManager() },
        ];
    }

    [Scene("Loading")]
    static IEnumerable<SceneObject> Campaign() => Way(new());

    [Scene("LoadingEndLess")]
    static IEnumerable<SceneObject> EndLess() => Way(new() { endless = true });

    [Scene("LoadingBoss")]
    static IEnumerable<SceneObject> Boss() => Way(new() { boss = true });

    [Scene("LoadingMiniBoss")]
    static IEnumerable<SceneObject> MiniBoss() => Way(new() { miniBoss = true });

    [Scene("LoadingBossRush")]
    static IEnumerable<SceneObject> BossRush() => Way(new() { isBossRush = true });

    [Scene("LoadingEvent")]
    static IEnumerable<SceneObject> Event() => Way(new() { isEvent = true });

    [Scene("LoadingDailyChallenge")]
    static IEnumerable<SceneObject> DailyChallenge() => Way(new() { isDailyChallenge = true });

    [Scene("LoadingHell")]
    static IEnumerable<SceneObject> Hell() => Way(new() { isHell = true });

    [Scene("LoadingTerra")]
    static IEnumerable<SceneObject> Terra() => Way(new() { isTerra = true });

    [Scene("LoadingBiotox")]
    static IEnumerable<SceneObject> Biotox() => Way(new() { isBiotox = true });

    [Scene("LoadingHydron")]
    static IEnumerable<SceneObject> Hydron() => Way(new() { isHydron = true });

    [Scene("LoadingVoid")]
    static IEnumerable<SceneObject> Void() => Way(new() { isVoid = true });

    [Scene("LoadingHellion")]
    static IEnumerable<SceneObject> Hellion() => Way(new() { isHellion = true });

    [Scene("LoadingRaduvizoZ")]
    static IEnumerable<SceneObject> RaduvizoZ() => Way(new() { isRaduvizoZ = true });

    [Scene("LoadingGuardian")]
    static IEnumerable<SceneObject> Guardian() => Way(new() { isGuardian = true });

    [Scene("LoadingVideo")]
    static IEnumerable<SceneObject> Video() => Way(new() { isVideo = true });

    [Scene("LoadingGameTournament")]
    static IEnumerable<SceneObject> Tournament() => Way(new() { tournament = true });

    [Scene("LoadingEndLessMulti")]
    static IEnumerable<SceneObject> Match() => Way(new() { multi = true });

    [Scene("Loading4PlayerGame")]
    static IEnumerable<SceneObject> FourPlayers() => Way(new() { fourPlayer = true });

    [Scene("Loading4PlayerTeamGame")]
    static IEnumerable<SceneObject> Teams() => Way(new() { fourPlayerTeam = true });

    [Scene("LoadingClanEndLessMulti")]
    static IEnumerable<SceneObject> ClanMatch() => Way(new() { isPvPClan = true });

    [Scene("LoadingMultiClanTour")]
    static IEnumerable<SceneObject> ClanTournament() => Way(new() { clanTour = true });

    [Scene("LoadingSurvivalGame")]
    static IEnumerable<SceneObject> Survival() => Way(new() { survival = true });

    [Scene("LoadingSurvivalSquadGame")]
    static IEnumerable<SceneObject> SurvivalSquad() => Way(new() { survivalSquad = true });

    /// <summary>
    /// Each call gets a fresh controller, so no flag carries over from one battle to the next.
    /// </summary>
    static IEnumerable<SceneObject> Way(LoadingController controller) => [new("Loading") { controller }];

    /// <summary>Somebody wants to see one scene at once. He has what the start gives every player, and has come as far as he says.</summary>
    static void GoStraightTo(LaunchOptions asked)
    {
        // The default is written back into the launch options, so later readers see "Level" as
        // well.
        asked.Scene ??= "Level";
        // The gallery is opened without touching the player's data.
        if (asked.Scene != "Gallery")
        {
            ItemManager.UpdateData();
            // Progress is raised only for a player whose stored level is still 1 or less; one who
            // has come further keeps his own.
            if (asked.Level > 0 && DecodeData.Get(GAMESTATE.LEVEL) <= 1)
                ReachLevel(asked.Level);
            ItemManager.isQuestAvaiable = WeekyQuestManager.IsCollecting;
            // Ships are counted from 1 in the options but from 0 in startShip and evolveLevel:
            // ship 3 gives startShip 2, shipRecommend 3 and evolveLevel[2] = 2. A number without a
            // model changes nothing, which also keeps the index from going below zero as long as 0
            // has no model.
            if (ShipModel.Of(asked.Ship) != null)
                (ItemManager.startShip, ItemManager.shipRecommend, ItemManager.evolveLevel[asked.Ship - 1]) = (asked.Ship - 1, asked.Ship, 2);
        }
        Scenes.Load(asked.Scene);
    }

    /// <summary>
    /// Stores the level reached and a result for each level before it, so the campaign looks played
    /// up to there.
    /// </summary>
    static void ReachLevel(int reached)
    {
        DecodeData.Set(GAMESTATE.LEVEL, reached);
        // Earlier levels get better results, by whole division held between 1 and 3. With reached
        // = 10, level 1 gets 9 / 3 = 3, levels 2 to 4 get 2, and levels 5 to 9 get 1, the last two
        // only through the lower bound. With reached = 1 the loop does not run.
        for (var level = 1; level < reached; level++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, Math.Clamp((reached - level) / 3, 1, 3));
        foreach (var seen in new[] { GAMESTATE.FIRST_PLAY_BOSS, GAMESTATE.FIRST_PLAY_ENDLESS })
            WKEncryptedData.SetInt(seen, 1);
    }
}
