namespace Torvane;

/// <summary>One large thing behind the battle. It comes from above, and calls the next one when it has nearly passed.</summary>
public class LevelEnvObject : Component
{
    public int spawnBGHeights = 1;                // skies above its place from which it comes
    public float spawnNextOffset = 0.5f;          // the next is called when its top is so many skies above the screen's foot
    public SpriteRenderer bound;
    public Vector2 spawnAreaMin, spawnAreaMax;
    public FloatRange scrollSpeedRange;           // faster or slower than the sky, units a second

    float scrollSpeed, halfBoundHeight;
    bool spawnedNext;

    static LevelEnvironment Environment => LevelEnvironment.instance;

    public bool IsVisibleOnScreen =>
        Environment.screenBottomY < Transform.Position.Y + halfBoundHeight && Transform.Position.Y - halfBoundHeight < Environment.screenTopY;

    /// <summary>The same place of the sky brings it to the same height.</summary>
    public void Spawn(int forcedBGHeights = -1)
    {
        var height = Environment.backgroundHeight;
        var phase = Environment.backgroundOffset % height;
        var skies = forcedBGHeights == -1 ? spawnBGHeights : forcedBGHeights;
        Transform.Position = new(Rand.Looks.Range(spawnAreaMin.X, spawnAreaMax.X), Rand.Looks.Range(spawnAreaMin.Y, spawnAreaMax.Y) + height * skies - phase);
        scrollSpeed = Rand.Looks.Range(scrollSpeedRange.min, scrollSpeedRange.max) - height * Environment.background.Speed;
        Measure();
        Host.SetActive(true);
    }

    protected override void OnWake() => Measure();

    protected override void OnDisabled() => spawnedNext = false;

    protected override void OnFrame()
    {
        Transform.Position += new Vector2(0, scrollSpeed * Environment.background.Haste * Time.Delta);
        var top = Transform.Position.Y + halfBoundHeight;
        if (!spawnedNext && top < Environment.screenBottomY + spawnNextOffset * Environment.backgroundHeight)
        {
            spawnedNext = true;
            Environment.SpawnEnvObjects(this);
        }
        else if (top < Environment.screenBottomY)
            Host.SetActive(false);
    }

    void Measure()
    {
        bound ??= Get<SpriteRenderer>();
        halfBoundHeight = bound.Bounds.Size.Y / 2;
    }
}
