namespace Torvane;

/// <summary>The way from scene to scene.</summary>
[StandIn]
public partial class WaitScene : Singleton<WaitScene>
{
    public string nameSceneNext;

    /// <summary>Until the screens between battles are there, every way leads into one.</summary>
    public static void LoadScene(string scene)
    {
        Instance.nameSceneNext = scene;
        Scenes.Load(Scenes.Exists(scene) ? scene : "Level");
    }

    public static void HideLoading() { }
}
