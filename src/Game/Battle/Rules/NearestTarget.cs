namespace Torvane;

/// <summary>Chooses the nearest of several targets. What is shut, as a boss's heart behind its petals, comes after all others.</summary>
public struct NearestTarget(Vector2 from)
{
    (bool IsShut, float Distance) least = (true, float.MaxValue);

    public Transform Found { get; private set; }

    /// <summary>Something was found that can be hurt.</summary>
    public readonly bool IsOpen => !least.IsShut;

    public void Consider(Transform target, Enemy enemy = null)
    {
        var rank = (enemy is { enableDamage: false }, Vector2.DistanceSquared(from, GameManager.MiddleOf(target)));
        if (rank.CompareTo(least) < 0)
            (Found, least) = (target, rank);
    }
}
