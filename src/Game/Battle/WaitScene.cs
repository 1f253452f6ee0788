namespace Torvane;

/// <summary>The way from scene to scene: <c>WaitScene.LoadScene("Home")</c>. Battles are reached through their loading scenes, such as "Loading".</summary>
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

    /// <summary>Covers the screen until <see cref="HideLoading"/>.</summary>
    public static void ShowLoading() { }

    /// <summary>Keeps the player from pressing anything until <see cref="HideLoading"/>, and lets him see the screen.</summary>
    public static void ShowLoadingLite() { }

    public static void HideLoading() { }

    /// <summary>Covers the screen while a purchase is made.</summary>
    public static void ShowProcessInapp() { }

    public static void HideProcessInapp() { }
}
