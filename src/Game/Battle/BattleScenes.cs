namespace Torvane;

/// <summary>One scene for each kind of battle. They differ in the flags of their manager, and in the bosses that stand in them.</summary>
static class BattleScenes
{
    [Scene("Level")]
    static IEnumerable<SceneObject> Level() => Battle(new() { isCampaign = true });

    [Scene("BossCampaign")]
    static IEnumerable<SceneObject> BossCampaign() => Battle(new() { bossCampaign = true });

    [Scene("MiniBossMode")]
    static IEnumerable<SceneObject> MiniBossMode() => Battle(new() { miniBossMode = true });

    [Scene("BossRush")]
    static IEnumerable<SceneObject> BossRush() => Battle(new() { bossRush = true });

    [Scene("LevelEvent")]
    static IEnumerable<SceneObject> LevelEvent() => Battle(new() { isEvent = true });

    [Scene("EndLess")]
    static IEnumerable<SceneObject> EndLess() => Battle(new() { endless = true });

    [Scene("GameTournament")]
    static IEnumerable<SceneObject> GameTournament() => Battle(new() { endless = true, isTournament = true });

    [Scene("LevelHell")]
    static IEnumerable<SceneObject> LevelHell() => Battle(new() { isHellMode = true });

    [Scene("LevelDailyChalenge")]
    static IEnumerable<SceneObject> LevelDailyChalenge() => Battle(new() { isDailyChallenge = true });

    [Scene("Terra")]
    static IEnumerable<SceneObject> Terra() => Battle(new() { isTerra = true });

    [Scene("Biotox")]
    static IEnumerable<SceneObject> Biotox() => Battle(new() { isBiotox = true });

    [Scene("Hydron")]
    static IEnumerable<SceneObject> Hydron() => Battle(new() { isHydron = true });

    [Scene("Void")]
    static IEnumerable<SceneObject> Void() => Battle(new() { isVoid = true });

    [Scene("Hellion")]
    static IEnumerable<SceneObject> Hellion() => Battle(new() { isHellion = true });

    [Scene("RaduvizoZ")]
    static IEnumerable<SceneObject> RaduvizoZ() => Battle(new() { isRaduvizoZ = true });

    [Scene("Guardian")]
    static IEnumerable<SceneObject> Guardian() => Battle(new() { isGuardian = true });

    [Scene("Video")]
    static IEnumerable<SceneObject> Video() => Battle(new() { isVideo = true });

    /// <summary>What every battle has.</summary>
    static IEnumerable<SceneObject> Battle(GameManager manager)
    {
        TakeLevelAskedFor();
        var camera = new CameraFollow();
        yield return Content.Load("Battle/Attacks").Build();
        var traps = Content.Load("TrapManager").Build();
        traps.SetActive(manager.miniBossMode || manager.isDailyChallenge); // others wake it when their level calls for traps
        manager.trapManager = traps.Get<TrapManager>();
        yield return traps;
        yield return new SceneObject("GameManager") { manager };
        yield return new SceneObject("Back") { new EventBackButton { type = manager.isEvent ? EventBackButton.EventBattle : EventBackButton.Battle } };
        yield return new SceneObject("CameraFollow") { camera, new SceneObject("Camera") { new Camera() } };
        var skies = Region.Of(manager);
        var space = new QorBackground { mater = skies };
        yield return new SceneObject("Space") { space };
        if (Sceneries.Of(skies[0], space) is { } scenery)
            yield return scenery;
        foreach (var part in new[] { "Battle/Ship", "Battle/Drones", "Battle/Boosters", "Battle/Banners", "Battle/CrystalDrop" })
            yield return Content.Load(part).Build();
        if (manager.isCampaign)
            yield return new SceneObject("Spoils") { new Spoils() };
        var display = Display(manager, camera);
        var wings = Content.Load("Battle/DroneWings").Build();
        display.Get<UIGameplay>().droneWings = wings.Get<DroneWings>();
        yield return wings;
        yield return display;
        yield return new SceneObject("Bombers", at: new(0, 8)) { new SpawnEnemyBomb() };
        yield return new SceneObject("Lucky visitors", at: new(-4.8f, 4)) { new SpawnLucky() };
        foreach (var part in OfMode(manager))
            yield return part;
        if (LaunchOptions.Current.Bot)
            yield return new SceneObject("WKPlayerAI") { new WKPlayerAI() };
    }

    static SceneObject Display(GameManager manager, CameraFollow camera)
    {
        var display = Content.Load("Battle/Display").Build();
        display.Get<UIGameplay>().mCamera = camera;
        display.InChildren<LevelChontroller>(inactive: true).endless = manager.endless;
        manager.timeController = display.InChildren<TimeController>(inactive: true);
        return display;
    }

    /// <summary>Most modes load a level with their waves; some make their waves up, and bring what does it.</summary>
    static IEnumerable<SceneObject> OfMode(GameManager manager)
    {
        if (manager.isRaduvizoZ)
            yield return new SceneObject("RaduvizoZ") { new RaduvizoZManager(), new ShipStatsManager() };
        if (manager.isTournament)
            yield return new SceneObject("Tournament") { new TournamentLevelGenerator() };
        if (manager is { endless: true } or { miniBossMode: true } or { bossRush: true } or { isRaduvizoZ: true } or { isGuardian: true } or { isVideo: true })
            yield return new SceneObject("Waves") { new LevelManager() };
    }

    /// <summary>The command line may name the level of the first battle.</summary>
    static void TakeLevelAskedFor()
    {
        var asked = LaunchOptions.Current;
        if (asked.Scene != null && asked.Level > 0)
        {
            GameManager.levelScene = asked.Level;
            // Who has played nothing yet has come this far.
            if (DecodeData.Get(GAMESTATE.LEVEL) <= 1)
                DecodeData.Set(GAMESTATE.LEVEL, asked.Level);
        }
        asked.Scene = null;
        asked.Level = GameManager.levelScene;
    }
}
