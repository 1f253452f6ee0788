/*
 * Fires one shared shot from many places by moving it to each point just before it goes off.
 * StartShooting settles the gap and runs Barrage, which goes through a copy of the points in
 * rounds and calls ShootFrom for each that may fire. The end is told through onFinishBarrage,
 * whether the barrage runs out or StopShooting cuts it short.
 */
namespace Torvane;

/// <summary>A barrage: one shot goes off from many points in turn, shuffled or drawn.</summary>
public class WKShuffleShot : Component
{
    public QorBaseShot shot;
    public List<Transform> shotPoints = [];
    public bool skipInactive = true;
    public bool isShuffled = true, isRandom;
    public int shotCount, maxShotCount;           // 0: once from each point; 0: no limit
    public float totalShotDur = 2;                // where no gap is given, the shots share this time
    public float fixedGap, fixedGapMult = 1;      // seconds between them
    public float startDelay;
    public float[] randomAngle = [];              // [least, most]
    public bool useLocalAngle;                    // the shot turns as its point does
    public float rotationOffset;
    public bool hasLinger;                        // each point has an effect of its own
    public Action onFinishBarrage;

    readonly List<Transform> curShotPoints = [];
    Routine barrage;
    float gap;

    public void StartShooting()
    {
        // A barrage still running is ended first, or two would move the same shot about.
        Halt(barrage);
        if (maxShotCount > 0 && maxShotCount < shotCount)
            shotCount = maxShotCount;
        if (fixedGap <= 0 && shotCount > 0 && totalShotDur > 0)
            fixedGap = totalShotDur / shotCount;
        // With no gap and no count, one round shares the time: 2 seconds over 8 points give 0.25
        // each. The floor of 1 keeps an empty list from dividing by zero.
        gap = fixedGap > 0 ? fixedGap * fixedGapMult : totalShotDur / Math.Max(1, shotPoints.Count);
        barrage = Run(Barrage());
    }

    public void StopShooting()
    {
        Halt(barrage);
        onFinishBarrage?.Invoke();
    }

    public void ShootFromIndex(int index) => ShootFrom(shotPoints[index]);

    public void ShootFrom(Transform point)
    {
        shot.Transform.Position = point.Position;
        // A random angle wins over the point's own; with neither, the shot keeps the rotation it
        // has.
        if (randomAngle.Length == 2)
            shot.Transform.LocalRotation = randomAngle.GetRandomWithin();
        else if (useLocalAngle)
            shot.Transform.Rotation = point.Rotation + rotationOffset;
        shot.Shot();
        if (hasLinger)
            point.Host.Get<Particles>()?.Play();
    }

    IEnumerator<Wait> Barrage()
    {
        if (startDelay > 0)
            yield return startDelay;
        var left = shotCount;
        do
        {
            // Shuffling a copy leaves shotPoints in order, which ShootFromIndex counts on.
            curShotPoints.Clear();
            curShotPoints.AddRange(shotPoints);
            if (isShuffled)
                curShotPoints.Shuffle();
            foreach (var next in curShotPoints)
            {
                // Drawn points are not used up, so one may fire twice in a round and another not
                // at all.
                var point = isRandom ? curShotPoints[Rand.Range(0, curShotPoints.Count)] : next;
                if (point != null && (!skipInactive || point.Host.Active))
                {
                    ShootFrom(point);
                    // A shotCount of 0 goes to -1 here and on down, so with a fixedGap above 0 the
                    // rounds go on until StopShooting.
                    if (--left == 0)
                        break;
                }
                // A skipped point costs no shot but still takes its gap. Without that wait, a
                // round with all points inactive would spin without ever giving the frame back.
                yield return gap;
            }
        }
        while (fixedGap > 0 && left != 0 && shotPoints.Count > 0);
        onFinishBarrage?.Invoke();
    }
}
