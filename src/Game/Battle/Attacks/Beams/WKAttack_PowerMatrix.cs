namespace Torvane;

/// <summary>Three groups of waves of linked pairs, each turning at a speed of its own.</summary>
public class WKAttack_PowerMatrix : Component
{
    const int Groups = 3;

    public WKAttack_PowerMatrix_Wave[] waves = [];
    public float groupGap = 4, finishDelay = 5;

    // Degrees a second. Each is drawn once before any comes again.
    public float[] rotSpeed = [-45, 45];
    public float rotSpeedMult = 1;

    // For each wave: how fast it turns as a whole, beside its pairs, and the seconds until the next one.
    public float[] groupSpdMult = [1, 1, 1.5f];
    public float[] groupWaveGap = [6, 6, 5];

    // For all its waves.
    public float warnDelay = 2, moveDuration = 8, shrinkDuration = 0.5f;

    public Action onSpawn, onFinish;

    public void Play() => Run(CorPlay());

    /// <summary>The waves that have come run to their end.</summary>
    public void Stop() => HaltAll();

    protected override void OnEnabled()
    {
        foreach (var wave in waves)
            wave.Host.SetActive(false);
    }

    IEnumerator<Wait> CorPlay()
    {
        List<float> bag = [.. rotSpeed];
        for (var group = 0; group < Groups; group++)
        {
            for (var i = 0; i < waves.Length; i++)
            {
                if (bag.Count == 0)
                    bag.AddRange(rotSpeed);
                var drawn = Rand.Range(0, bag.Count);
                Release(waves[i], bag[drawn] * rotSpeedMult, groupSpdMult[i], turns: group > 0);
                bag.RemoveAt(drawn);
                yield return groupWaveGap[i];
            }
            yield return groupGap;
        }
        yield return finishDelay;
        onFinish?.Invoke();
    }

    void Release(WKAttack_PowerMatrix_Wave wave, float speed, float wholeMult, bool turns)
    {
        foreach (var pair in wave.pairs)
            pair.spin.speed = speed;
        wave.spin.speed = wholeMult * -speed;
        wave.enableSpin = turns;
        (wave.warnDelay, wave.moveDuration, wave.shrinkDuration) = (warnDelay, moveDuration, shrinkDuration);
        wave.Host.SetActive(true);
        onSpawn?.Invoke();
    }
}
