/*
 * Moves dashingObject over points in a chain of coroutines: CorPlay waits out playDelay and looks
 * for a usable point, then DashToNext picks one and DashTo jumps to it and starts DashToNext
 * again, until indexPool is empty. That pool holds the indexes still to be reached, and
 * availIndexes is rebuilt from it for each pick. Callbacks tell the owner of the start, each point
 * reached and the end; PostLine drives its posts by them.
 */
namespace Torvane;

/// <summary>Leaps from point to point, each time at once, and kills the ship that it meets on its way.</summary>
public class WKAttack_ElectroDash : Component
{
    public SceneObject[] points = [];
    public Transform dashingObject;               // itself, where nobody says
    public bool playOnSetArray = true;
    public float playDelay = 0.5f;
    public float dashGap = 0.5f;                  // seconds between two leaps
    public float objSearchTimeOut = 2;            // seconds that it waits for a point

    public bool aimFurthestPoint = true;          // or any
    public bool despawnPointOnReach;
    public float killRayRadius = 0.5f;
    public Template prefabExplosion;

    // How it comes home; otherwise it stays where it is.
    public bool dashToStartOnFinish = true, tweenToStartOnFinish;
    public float tweenToStartSpeed = 5;
    public Ease tweenToStartEase = Ease.InOutQuad;

    public Action onStartPlay, onFinishPlay;
    public Action<Vector2> onReachPoint;

    // Its present way.
    public Vector2 startLocalPos;
    public int currentIndex = -1;
    public List<int> availIndexes = [];           // those that it can choose from now
    public List<int> indexPool = [];              // those that it has not reached

    /// <summary>
    /// With playOnSetArray on, this call starts the run, so playDelay has to be set before it, as
    /// PostLine.Lay does.
    /// </summary>
    public void SetObjectArray(SceneObject[] targets)
    {
        points = targets;
        indexPool = [.. Enumerable.Range(0, targets.Length)];
        if (playOnSetArray)
            Play();
    }

    public void Play()
    {
        // Refilled only when empty: indexes left in the pool are kept, and only those are visited.
        if (indexPool.Count == 0)
            indexPool = [.. Enumerable.Range(0, points.Length)];
        dashingObject ??= Transform;
        currentIndex = -1;
        startLocalPos = dashingObject.LocalPosition;
        Run(CorPlay());
    }

    public List<int> GetAvailableIndexes()
    {
        availIndexes.Clear();
        foreach (var index in indexPool)
            if (index != currentIndex && points[index] != null)
                availIndexes.Add(index);
        return availIndexes;
    }

    /// <summary>
    /// The call to GetAvailableIndexes also refreshes availIndexes, which both ways of choosing
    /// read; -1 means that there is nothing to leap to now.
    /// </summary>
    public int GetNextIndex() => GetAvailableIndexes().Count == 0 ? -1 : aimFurthestPoint ? GetFurthestObjectIndex() : availIndexes.GetRandomElement();

    /// <summary>-1 where it stands on all of them.</summary>
    public int GetFurthestObjectIndex()
    {
        var (furthest, most) = (-1, 0f);
        // The strict comparison keeps the first of equals: squared distances 4, 9, 9 give the
        // second point. PostLine.Lay sorts its posts by the same rule and counts on being visited
        // in that order, so change both together.
        foreach (var index in availIndexes)
            if (Vector2.DistanceSquared(points[index].Transform.Position, dashingObject.Position) is var distance && distance > most)
                (furthest, most) = (index, distance);
        return furthest;
    }

    IEnumerator<Wait> CorPlay()
    {
        if (playDelay > 0)
            yield return playDelay;
        onStartPlay?.Invoke();
        for (var deadline = Time.Now + objSearchTimeOut; GetAvailableIndexes().Count == 0 && Time.Now < deadline;)
            yield return Wait.Frame;
        if (availIndexes.Count > 0)
            Run(DashToNext());
    }

    IEnumerator<Wait> DashToNext()
    {
        if (indexPool.Count > 0)
        {
            // This pause comes before the first leap too: with the defaults that leap starts about
            // 0.5 + 0.5 = 1 second after Play.
            if (dashGap > 0)
                yield return dashGap;
            var next = GetNextIndex();
            for (var deadline = Time.Now + objSearchTimeOut; next < 0 && Time.Now < deadline; next = GetNextIndex())
                yield return Wait.Frame;
            if (next >= 0)
            {
                Run(DashTo(next));
                yield break;
            }
            // What is left of its points is gone: it has reached all that it can.
            indexPool.Clear();
        }
        if ((dashToStartOnFinish || tweenToStartOnFinish) && dashGap > 0)
            yield return dashGap;
        if (dashToStartOnFinish)
        {
            dashingObject.LocalPosition = startLocalPos;
            yield return Wait.Frame;
        }
        else if (tweenToStartOnFinish)
        {
            // Here onFinishPlay waits for the glide to end, hence the exit before the call below.
            dashingObject.LocalMoveTo(startLocalPos, tweenToStartSpeed).BySpeed().With(tweenToStartEase).Then(() => onFinishPlay?.Invoke());
            yield break;
        }
        onFinishPlay?.Invoke();
    }

    IEnumerator<Wait> DashTo(int target)
    {
        var from = dashingObject.Position;
        currentIndex = target;
        yield return Wait.Frame;
        var point = points[target];
        // The point may have gone during the frame just waited. Then the object stays put, yet the
        // index still leaves the pool and counts as reached, so the chain goes on.
        if (point != null)
            dashingObject.Position = point.Transform.Position;
        indexPool.Remove(target);
        var to = dashingObject.Position;
        if (prefabExplosion != null)
            PoolUtils.Spawn(prefabExplosion, to);
        if (killRayRadius > 0)
        {
            // A leap of no length gets a zero direction instead of a division by zero; from (0, 0)
            // to (3, 4) the distance is 5 and the direction (0.6, 0.8).
            var distance = Vector2.Distance(from, to);
            GameManager.CircleCastKillPlayer(from, killRayRadius, distance < 1e-5f ? default : (to - from) / distance, distance, "ElectroDash");
        }
        // Listeners read currentIndex, which is already the target, and run before the point is
        // despawned.
        onReachPoint?.Invoke(to);
        if (despawnPointOnReach && point != null)
            PoolUtils.Despawn(point.Transform, false);
        Run(DashToNext());
    }
}
