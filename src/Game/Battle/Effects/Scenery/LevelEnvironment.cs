namespace Torvane;

/// <summary>Lets large things drift down behind a battle, one after another, never the same twice in a row.</summary>
public class LevelEnvironment : Component
{
    const float ALL_INACTIVE_RESPAWN_TIME = 1;
    const int FurtherUp = 2;

    public static LevelEnvironment instance;

    public QorBackground background;
    public EnvType envType;
    public LevelEnvObject[] envObjects = [];

    public float backgroundHeight { get; private set; }
    public float screenTopY { get; private set; }
    public float screenBottomY { get; private set; }

    /// <summary>How far the sky has passed, in units.</summary>
    public float backgroundOffset => background.totalOffset * backgroundHeight;

    /// <param name="except">The one that has just passed.</param>
    public void SpawnEnvObjects(LevelEnvObject except)
    {
        var others = Array.FindAll(envObjects, thing => thing != except);
        if (others.Length == 0)
            return;
        var next = others[Rand.Looks.Range(0, others.Length)]; // no battle may change with what is seen behind it
        next.Spawn();
        CheckMinGap(next);
    }

    /// <summary>Nothing appears out of nowhere: what would stand on the screen comes from further up.</summary>
    public void CheckMinGap(LevelEnvObject spawned)
    {
        if (spawned.IsVisibleOnScreen)
            spawned.Spawn(FurtherUp);
    }

    protected override void OnWake()
    {
        instance = this;
        backgroundHeight = QorBackground.Height;
        var (middle, half) = Camera.Main is { } camera ? (camera.Transform.Position.Y, camera.HalfHeight) : (0, Renderer.View.Y / 2);
        (screenBottomY, screenTopY) = (middle - half, middle + half);
    }

    protected override void OnEnabled() => Run(KeepComing());

    protected override void OnBegin()
    {
        foreach (var thing in envObjects)
            thing.Host.SetActive(false);
        SpawnEnvObjects(null);
    }

    IEnumerator<Wait> KeepComing()
    {
        while (true)
        {
            yield return ALL_INACTIVE_RESPAWN_TIME;
            if (!envObjects.Any(thing => thing.Host.Active))
                SpawnEnvObjects(null);
        }
    }
}
