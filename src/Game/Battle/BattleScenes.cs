/*
 * Yields the root objects of a battle one after another, with the BattleMode of the scene deciding
 * which of them are there. Build is an iterator, so its steps run only as the caller asks for the
 * next object. Parts that need each other are therefore linked before the first of them is
 * yielded, as the manager with its traps, and the display with its drone wings.
 */
namespace Torvane;

/// <summary>Puts the scene of a battle together.</summary>
static class BattleScenes
{
    /// <summary>What every battle has.</summary>
    public static IEnumerable<SceneObject> Build(string scene)
    {
        // Must come first: it may change the level in GameManager before the mode makes its
        // manager.
        TakeLevelAskedFor();
        var mode = BattleMode.Of(scene);
        var manager = mode.MakeManager();
        var camera = new CameraFollow();
        yield return Content.Load("Battle/Attacks").Build();
        var traps = Content.Load("TrapManager").Build();
        // The traps are built in every mode and only switched off where there are none, so the
        // manager's reference is set either way.
        traps.SetActive(mode.HasTraps);
        manager.trapManager = traps.Get<TrapManager>();
        yield return traps;
        yield return new SceneObject("GameManager") { manager };
        yield return new SceneObject("Back") { new EventBackButton { type = mode.BackButton } };
        var view = new SceneObject("Camera") { new Camera() };
        view.Add(new CameraShaking { cameraTF = view.Transform });
        yield return new SceneObject("CameraFollow") { camera, view };
        var skies = Region.Of(manager);
        var space = new QorBackground { mater = skies };
        yield return new SceneObject("Space") { space };
        // Takes the first region, so the list must not be empty.
        yield return Sceneries.Of(skies[0], space);
        foreach (var part in new[] { "Battle/Ship", "Battle/Drones", "Battle/Boosters", "Battle/Banners", "Battle/CrystalDrop" })
            yield return Content.Load(part).Build();
        if (mode.HasCoins)
            yield return new SceneObject("Spoils") { new Spoils() };
        var display = Display(mode, manager, camera);
        var wings = Content.Load("Battle/DroneWings").Build();
        display.Get<UIGameplay>().droneWings = wings.Get<DroneWings>();
        yield return wings;
        yield return display;
        yield return new SceneObject("Bombers", at: new(0, 8)) { new SpawnEnemyBomb() };
        yield return new SceneObject("Lucky visitors", at: new(-4.8f, 4)) { new SpawnLucky() };
        foreach (var part in mode.Parts())
            yield return part;
        if (LaunchOptions.Current.Bot)
            yield return new SceneObject("WKPlayerAI") { new WKPlayerAI() };
    }

    /// <summary>
    /// Builds the display and ties it to the manager. The camera and the clock are set before
    /// Furnish, so the mode finds both in place.
    /// </summary>
    internal static SceneObject Display(BattleMode mode, GameManager manager, CameraFollow camera)
    {
        var display = Content.Load("Battle/Display").Build();
        var ui = display.Get<UIGameplay>();
        ui.mCamera = camera;
        manager.timeController = display.InChildren<TimeController>(inactive: true);
        if (mode.HasClock)
            manager.timeController.mesh.Transform.Parent.Host.SetActive(false);
        mode.Furnish(ui, manager);
        mode.AddResults(ui);
        return display;
    }

    /// <summary>The command line may name the level of the first battle.</summary>
    static void TakeLevelAskedFor()
    {
        var asked = LaunchOptions.Current;
        if (asked.Scene != null && asked.Level > 0)
        {
            // With level 12 asked for, a stored level of 1 rises to 12, while a stored 5 stays as
            // it is.
            GameManager.levelScene = asked.Level;
            // Who has played nothing yet has come this far.
            if (DecodeData.Get(GAMESTATE.LEVEL) <= 1)
                DecodeData.Set(GAMESTATE.LEVEL, asked.Level);
        }
        // Clearing the scene makes the request count once: later battles skip the branch above,
        // and the level noted here just follows the one being played.
        asked.Scene = null;
        asked.Level = GameManager.levelScene;
    }
}
