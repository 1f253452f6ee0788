namespace Torvane;

/// <summary>The way from scene to scene.</summary>
[StandIn]
public partial class WaitScene : Singleton<WaitScene>
{
    public static void LoadScene(string scene) => Scenes.Load(scene);
}
