namespace Torvane;

/// <summary>Changes scenes by way of an empty one, so that even the present scene can be loaded anew with all its objects.</summary>
public class TransScene : Component
{
    public static string toScene = "Home";
    public static float delay;

    public static void LoadScene(string scene)
    {
        toScene = scene;
        Scenes.Load(nameof(TransScene));
    }

    public static void ReloadScene() => LoadScene(Scenes.Current);

    protected override void OnBegin()
    {
        if (delay <= 0)
            Scenes.Load(toScene);
        else
            After(delay, static () => Scenes.Load(toScene));
    }

    [Scene("TransScene")]
    static IEnumerable<SceneObject> Build() => [new("TransScene") { new TransScene() }];
}
