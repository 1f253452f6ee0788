namespace Torvane;

/// <summary>What one shot of an enemy sends out, by its kind: most fire one bullet straight down. A number is a heading, in degrees from there.</summary>
static class EnemyVolleys
{
    const int Star = 16, Twin = 17, Spider = 18, Carrier = 19, Regent = 20;

    static readonly float[] single = [0];

    static readonly Dictionary<int, float[]> volleys = new()
    {
        [Star] = Ring(8),
        [Twin] = [-6, 6],
        [Spider] = [-32, 0, 32],
        [Carrier] = Ring(14),
        [Regent] = [-56, -42, -28, -14, 0, 14, 28, 42, 56],
    };

    public static float[] Of(int kind) => volleys.GetValueOrDefault(kind, single);

    /// <summary>None of them flies straight down: who stands below is safe, and sees it.</summary>
    static float[] Ring(int bullets) => [.. Enumerable.Range(0, bullets).Select(bullet => (bullet + 0.5f) * 360 / bullets)];
}
