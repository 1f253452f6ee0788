namespace Torvane;

/// <summary>The sky of a battle. One of several is drawn by lot; a new level of the first five has its own.</summary>
public class QorBackground : QorMonoBehaviour
{
    const int LevelsWithOwnSky = 5;

    public static QorBackground instance;

    /// <summary>Skies that it passes in a second.</summary>
    public float _Speed = 0.1f;
    public List<(Color First, Color Second, int Seed)> mater = [];

    StarBackground sky;

    /// <summary>How many skies have passed: what stands in front of them drifts along.</summary>
    public float totalOffset => (float)Time.Now * _Speed;

    [Template("Battle/Background")]
    static SceneObject Build() => new("Background")
    {
        new QorBackground
        {
            mater =
            [
                (Color.Hex("#5B2A8C"), Color.Hex("#1B6E8C"), 7), (Color.Hex("#1B4E9C"), Color.Hex("#5A2A7C"), 12), (Color.Hex("#8C2A5B"), Color.Hex("#1F4C8C"), 23),
                (Color.Hex("#1B7C7C"), Color.Hex("#2A3A9C"), 31), (Color.Hex("#7C4A2A"), Color.Hex("#3A2A8C"), 44), (Color.Hex("#2A5B4C"), Color.Hex("#4A2A8C"), 58),
            ],
        },
    };

    protected override void OnEnabled() => instance = this;

    protected override void OnBegin()
    {
        if (mater.Count == 0)
            return;
        var level = GameManager.levelScene;
        var isNew = level is > 0 and <= LevelsWithOwnSky && DecodeData.Get(GAMESTATE.LEVEL) == level;
        var (first, second, seed) = mater[isNew ? level - 1 : Rand.Looks.Range(0, mater.Count)];
        sky = new StarBackground(first, second, seed) { Speed = _Speed * 30 };
        Host.Add(sky);
    }

    protected override void OnLateFrame()
    {
        if (sky != null && PlayerController.hasInstance)
            sky.Lean = PlayerController.Instance.Transform.Position * -0.06f;
    }
}
