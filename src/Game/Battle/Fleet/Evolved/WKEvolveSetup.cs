namespace Torvane;

/// <summary>Lets an evolved form grow with its ship's evolve level. It is set up anew each time it is shown.</summary>
public class WKEvolveSetup : Component
{
    /// <summary>The ship whose level counts, from 0; below that the one that the player flies.</summary>
    public int fixedShipIndex = -1;

    public WKShotBulletsPair[] bulletPairs = [];
    public WKTransformScalesPair[] scalePairs = [];
    public WKLineWidthPair[] lineWidthPairs = [];

    /// <summary>By level. The same thing may belong to several levels.</summary>
    public SceneObject[][] levelOnlyObjs = [];

    public int evolveLevel => fixedShipIndex >= 0 ? ItemManager.evolveLevel[fixedShipIndex] : Player.Instance?.evolveLevel ?? 0;

    public void SetLvlOnlyObj(int i, bool val)
    {
        foreach (var thing in levelOnlyObjs[i] ?? [])
            thing?.SetActive(val);
    }

    protected override void OnEnabled()
    {
        foreach (var pair in bulletPairs)
            pair.shot._BulletPrefab = AtLevel(pair.bullets);
        foreach (var pair in scalePairs)
            foreach (var target in pair.scaleTargets)
                target.LocalScale = AtLevel(pair.scales);
        if (levelOnlyObjs.Length > 0)
        {
            var shown = IndexIn(levelOnlyObjs.Length);
            for (var i = 0; i < levelOnlyObjs.Length; i++)
                if (i != shown)
                    SetLvlOnlyObj(i, false);
            SetLvlOnlyObj(shown, true);
        }
        foreach (var pair in lineWidthPairs)
            foreach (var line in pair.lines)
                line.Width = AtLevel(pair.widths);
    }

    T AtLevel<T>(T[] list) => list[IndexIn(list.Length)];

    /// <summary>A list of three has nothing of its own for the highest level.</summary>
    int IndexIn(int length) => Math.Min(evolveLevel, length - 1);
}

/// <summary>What a shot fires at each evolve level.</summary>
public sealed class WKShotBulletsPair
{
    public QorBaseShot shot;
    public Template[] bullets = new Template[3];
}

/// <summary>How large things are at each evolve level.</summary>
public sealed class WKTransformScalesPair
{
    public Transform[] scaleTargets = [];
    public Vector2[] scales = new Vector2[3];
}

/// <summary>How wide lines are at each evolve level.</summary>
public sealed class WKLineWidthPair
{
    public LineRenderer[] lines = [];
    public float[] widths = new float[3];
}
