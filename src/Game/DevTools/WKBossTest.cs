/*
 * Waits for the game to reach a battle and puts a prepared boss into it. Waking hides the boss,
 * keeps this object across scenes and loads the first scene; after that, each frame compares the
 * current scene with the last one seen and acts once per change. Buffer leads to LoadStart, Home
 * to the battle, and the battle itself to a fresh copy of the boss.
 */
namespace Torvane;

/// <summary>For developers: carries a boss through the start of the game into a battle, where the ship cannot die.</summary>
public class WKBossTest : Component
{
    const string Battle = "BossCampaign";

    public static WKBossTest instance;

    public SceneObject bossInstance;
    public bool loadOnAwake = true, loadBuffer = true, playerCanShoot = true;

    string lastScene = "";

    /// <summary>The boss of the level that the command line names.</summary>
    [Scene("BossTest")]
    static IEnumerable<SceneObject> Scene()
    {
        // A level below BossEvery is raised to it; a higher one is used as it stands, so boss data
        // must exist under that number.
        var level = Math.Max(LaunchOptions.Current.Level, LevelManager.BossEvery);
        yield return new("Tester") { new WKBossTest { bossInstance = Content.Load($"DataBossCampaign/LevelBoss{level}-1").Build(), loadBuffer = false } };
    }

    protected override void OnWake()
    {
        if (bossInstance != null)
        {
            instance = this;
            bossInstance.SetActive(false);
            bossInstance.Transform.SetParent(Transform);
            Host.Keep();
        }
        if (loadOnAwake)
            Scenes.Load(loadBuffer ? WKUtils.SceneOrder[0] : Battle);
    }

    protected override void OnFrame()
    {
        if (bossInstance == null || Scenes.Current == lastScene)
            return;
        // Stored before the switch, so a scene is handled once however many frames it lasts.
        lastScene = Scenes.Current;
        switch (lastScene)
        {
            case "Buffer":
                Scenes.Load("LoadStart");
                break;
            case "Home":
                Scenes.Load(Battle);
                break;
            case Battle:
                Drop();
                break;
        }
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }

    void Drop()
    {
        // The hidden boss stays behind as the pattern, so entering the battle again can drop
        // another.
        var boss = bossInstance.Copy();
        boss.Transform.SetParent(null);
        (boss.Transform.Position, boss.Transform.Rotation) = (default, 0);
        boss.SetActive(true);
        Player.Instance.canDie = false;
        Player.Instance.SetHtc(false);
        PlayerController.Instance.shootBanned = !playerCanShoot;
    }
}
