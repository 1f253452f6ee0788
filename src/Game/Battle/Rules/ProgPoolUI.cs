namespace Torvane;

/// <summary>Shows how far a battle has come in filling its pools, and only while it does.</summary>
public sealed class ProgPoolUI : Component
{
    static ProgPoolUI _instance;

    public ProgressBar progBar;

    /// <summary>Nothing in scenes without a main canvas.</summary>
    public static ProgPoolUI instance
    {
        get
        {
            if (_instance == null && MainCanvas.instance != null)
                _instance = Content.Load("WK/UI/ProgPoolUI").Make<ProgPoolUI>(parent: MainCanvas.instance.Transform);
            return _instance;
        }
    }

    public void SetProg(int current, int total)
    {
        var progress = total < 1 ? 1 : current / (float)total;
        progBar.Value = progress;
        progBar.Host.SetActive(progress < 1);
    }

    [Template("WK/UI/ProgPoolUI")]
    static SceneObject Template()
    {
        var bar = new ProgressBar(360, height: 8).Pin(0.5f, 0).At(0, 4);
        var host = new SceneObject("ProgPoolUI", transform: new RectTransform()) { new ProgPoolUI { progBar = bar }, bar.Host };
        ((RectTransform)host.Transform).Fill();
        return host;
    }
}
