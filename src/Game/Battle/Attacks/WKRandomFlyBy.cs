namespace Torvane;

/// <summary>Flies something past again and again, each time along another pair of places.</summary>
public class WKRandomFlyBy : Component
{
    public WKTweenPosition twn;                   // moves the flyer, which is its object
    public WKVectorPair[] pairs = [];             // as its parent sees them
    public float delay = 0.5f;                    // before the first flight
    public float gap = 2, flyDur = 1;             // from start to start, and of one flight
    public bool pseudoRandom = true;              // none comes twice before all have come
    public bool runOnEnabled, resetOnDisabled = true;

    public Transform[] cols = [];                 // grow that long during a flight
    public float colScaleTo = 3;
    public WKAutoClearEffect[] effectClears = [];

    readonly List<WKVectorPair> curPairs = [];
    Tween[] twnScale = [];
    Vector2 oriPos;
    float oriRot;

    public WKVectorPair curPair { get; private set; }

    Transform Flyer => twn.Transform;

    public void StartFlyBy()
    {
        curPairs.Clear();
        Run(FlyBy());
    }

    public void StopFlyBy()
    {
        HaltAll();
        twn.Stop();
    }

    public void RollNewPair()
    {
        if (curPairs.Count == 0)
            curPairs.AddRange(pairs);
        curPair = curPairs.GetRandomElement();
        if (pseudoRandom)
            curPairs.Remove(curPair);
    }

    protected override void OnWake()
    {
        (oriPos, oriRot) = (Flyer.LocalPosition, Flyer.LocalRotation);
        twnScale = new Tween[cols.Length];
    }

    protected override void OnEnabled()
    {
        if (runOnEnabled)
            StartFlyBy();
    }

    protected override void OnDisabled()
    {
        StopFlyBy();
        if (resetOnDisabled)
            (Flyer.LocalPosition, Flyer.LocalRotation) = (oriPos, oriRot);
    }

    IEnumerator<Wait> FlyBy()
    {
        RollNewPair();
        Flyer.LocalPosition = curPair.from;
        yield return delay;
        while (true)
        {
            Fly();
            if (Get<Enemy>() is { boss: false } enemy)
                for (var left = gap; left > 0; left -= enemy.checkFrozen ? 0 : Time.Delta) // in ice no flight begins over the last one
                    yield return Wait.Frame;
            else
                yield return gap;
            RollNewPair();
        }
    }

    /// <summary>It flies with its lower side in front, as all enemies do.</summary>
    void Fly()
    {
        Flyer.LocalRotation = QorUtil.GetZangleFromTwoPosition(curPair.to, curPair.from);
        (twn.from, twn.to, twn.duration) = (curPair.from, curPair.to, flyDur);
        twn.PlayForward(true);
        for (var i = 0; i < cols.Length; i++)
        {
            twnScale[i].Stop();
            twnScale[i] = cols[i].ScaleTo(cols[i].LocalScale with { Y = colScaleTo }, flyDur);
        }
        foreach (var effect in effectClears)
            effect.Clear();
    }
}

public sealed class WKVectorPair(Vector2 from, Vector2 to)
{
    public Vector2 from = from, to = to;
}
