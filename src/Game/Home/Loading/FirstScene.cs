namespace Torvane;

/// <summary>The first stretch of the start: a moment for the eye, and the first bit of the bar.</summary>
public sealed class FirstScene : Component
{
    /// <summary>Where the bar has got to, for the scene after this one.</summary>
    public const string Reached = "targetLoad";

    const float Moment = 0.5f;

    public ProgressBar imageUi;
    public float dumpProgress, targetLoad;
    public SceneLoad checkLoad;

    protected override void OnBegin()
    {
        imageUi = LoadingScreen.Open().bar;
        targetLoad = Rand.Looks.Range(1, 3) / 10f;
        After(Moment, LoadNextScene);
    }

    protected override void OnFrame()
    {
        if (checkLoad == null)
            return;
        dumpProgress = Math.Min(targetLoad, dumpProgress + Rand.Looks.Range(10, 20) / 10f);
        WKEncryptedData.SetFloat(Reached, dumpProgress);
        imageUi.Value = dumpProgress;
    }

    void LoadNextScene() => checkLoad = Scenes.LoadAsync("LoadStart");
}
