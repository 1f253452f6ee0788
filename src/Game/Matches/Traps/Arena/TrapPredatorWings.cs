using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// Sends a wave of shielded enemies straight down, each in its column, which is
/// marked before. Waves are used in turn, so that the last one may still fall.
/// </summary>
public class TrapPredatorWings : ArenaTrap
{
    public const int Falling = 12;
    public const float Gap = 0.25f;

    const int Waves = 10;
    const float Rest = 7.5f, Top = 8, Foot = -7.5f, Side = 3.7f, Notice = 1.2f, MarkAt = 5.3f;

    /// <summary>The way of each, anew for each wave.</summary>
    public readonly List<Vector2[]> path = [];

    /// <summary>Until then no other wave is sent.</summary>
    public bool activating;

    readonly Queue<SpawnEnemy> waveSpawners = [];
    JsonArray eData;

    public void Active()
    {
        if (activating || waveSpawners.Count == 0)
            return;
        activating = true;
        After(Rest, () => activating = false);
        path.Clear();
        for (var i = 0; i < Falling; i++)
        {
            var x = Rand.Range(-Side, Side);
            path.Add([new(x, Top), new(x, Foot)]);
            Run(Announce(i, x));
        }
        var wave = waveSpawners.Dequeue();
        waveSpawners.Enqueue(wave);
        After(Notice, () =>
        {
            wave.eData = wave.ePathData = eData;
            wave.Host.SetActive(true);
            wave.StartSpawn();
        });
    }

    IEnumerator<Wait> Announce(int column, float x)
    {
        yield return column * Gap;
        var mark = Warn(column, new(x, MarkAt), Notice);
        while (mark.MoveNext())
            yield return mark.Current;
    }

    protected override void OnBegin()
    {
        var warden = WaveRows.One("warden", 1);
        warden["timeDelayShield"] = 0.05f; // it is up all the way down: nobody should waste a shot on it
        eData = new([.. Enumerable.Range(0, Falling).Select(_ => warden.DeepClone())]);
        for (var i = 0; i < Waves; i++)
        {
            var wave = new SpawnEnemy { nameData = "Wings", isTrap = true };
            new SceneObject("Wave") { wave }.Place(Transform);
            waveSpawners.Enqueue(wave);
        }
    }
}
