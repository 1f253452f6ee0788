/*
 * Helpers for chance and direction that keep nothing between calls; the rolls and weighted picks
 * draw from Rand. Angles grow clockwise from up here, while those of WKUtils grow to the left, so
 * convert before mixing them. WKUtils.PointOnArc builds on AngleToVector.
 */
namespace Torvane;

/// <summary>Rolls, picks by weight, and angles with 0 pointing up.</summary>
public static class Utilities
{
    public enum NORMALIZE_TYPE { ANGLE_0_360, ANGLE_N180_180 }

    static readonly string[] first = ["Ar", "Br", "Ca", "Da", "El", "Fa", "Gar", "Ha"];
    static readonly string[] middle = ["na", "lo", "ri", "mo", "te", "vi", "za", "di"];
    static readonly string[] last = ["dor", "lor", "mir", "nus", "sta", "var", "rin", "nus"];

    /// <summary>True in a share of all cases, 0 to 1.</summary>
    public static bool PercentRandom(float rate) => Rand.Value < Math.Clamp(rate, 0, 1);

    public static bool PercentRandom(float rate, Action action)
    {
        var hit = PercentRandom(rate);
        if (hit)
            action?.Invoke();
        return hit;
    }

    /// <summary>Picks an index by weight, 0 when all weigh nothing. Negative weights become 0 in the list itself.</summary>
    public static int WheelRandom(IList<float> rates)
    {
        var sum = 0f;
        for (var i = 0; i < rates.Count; i++)
            sum += rates[i] = Math.Max(0, rates[i]);

        var drawn = sum * Rand.Value;
        var start = 0f;
        // Each index owns a span as wide as its weight. With 1, 0, 3 the sum is 4: a draw of 0.5
        // gives 0, a draw of 2 gives 2, and index 1 has no width to hit.
        for (var i = 0; i < rates.Count; start += rates[i++])
            if (start <= drawn && drawn < start + rates[i])
                return i;
        // An empty list ends here too, so 0 need not be a valid index.
        return 0;
    }

    public static Vector2 DirectionRandom(bool isNormalize)
    {
        // Drawn from a square, so the raw length can reach about 1.41.
        var direction = new Vector2(Rand.Range(-1f, 1f), Rand.Range(-1f, 1f));
        return isNormalize ? WKUtils.Normalized(direction) : direction;
    }

    /// <summary>0 points up, 90 to the right.</summary>
    public static Vector2 AngleToVector(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new(sin, cos);
    }

    public static float AngleNormalize(float number, NORMALIZE_TYPE type)
    {
        // The remainder keeps the sign of the number, so one turn more or less is enough: -450
        // leaves -90, which becomes 270 or stays. In the second range 180 becomes -180.
        var angle = number % 360;
        return type switch
        {
            NORMALIZE_TYPE.ANGLE_0_360 when angle < 0 => angle + 360,
            NORMALIZE_TYPE.ANGLE_N180_180 when angle < -180 => angle + 360,
            NORMALIZE_TYPE.ANGLE_N180_180 when angle >= 180 => angle - 360,
            _ => angle,
        };
    }

    public static Vector2 PositionRandom(float x1, float x2, float y1, float y2) => new(Rand.Range(x1, x2), Rand.Range(y1, y2));

    public static Vector2 GetMouseWorldPositionWithZ(Vector2 screenPosition, Camera camera) => camera.ScreenToWorld(screenPosition);

    public static string GenerateRandomName() => first.GetRandomELement() + middle.GetRandomELement() + last.GetRandomELement();
}
