namespace Torvane;

/// <summary>
/// Being drawn towards something. A pull moves the wrapper; for some frames after the last one nothing else may take the enemy away from
/// there, and then it slides back.
/// </summary>
public partial class Enemy
{
    public const float pullDistThresSqr = 1, pullReturnSpeed = 3;
    public const int pullFrames = 3;

    public int pulled;                     // frames that a pull still holds it
    public Vector2 lastPullPos;            // where the last pull left it; zero is nowhere

    public bool isPulled => pulled > 0;

    /// <summary>Called every frame for as long as the pull lasts.</summary>
    public void GetPulled(Transform toward, float speed)
    {
        if (wrapper == null || isBoss && !IsHasSmallerDebuff)
            return;
        pulled = pullFrames;
        if (IsSomewhere(lastPullPos) && IsSomewhere(wrapper.Position - lastPullPos))
            wrapper.Position = lastPullPos;
        wrapper.Position = MoveTowards(wrapper.Position, toward.Position, speed * Time.Delta);
        lastPullPos = wrapper.Position;
    }

    static bool IsSomewhere(Vector2 place) => place.LengthSquared() >= 1e-10f;

    static Vector2 MoveTowards(Vector2 from, Vector2 to, float most)
    {
        var way = to - from;
        var length = way.Length();
        return length <= most || length == 0 ? to : from + way * (most / length);
    }

    void ResetPull()
    {
        pulled = 0;
        lastPullPos = default;
        if (wrapper == null)
            return;
        wrapper.LocalPosition = default;
        wrapper.Host.SetActive(true);
    }

    void HoldPull()
    {
        if (pulled < 1)
            return;
        pulled--;
        var held = wrapper != null ? wrapper : bossWrapper;
        if (held == null || !IsSomewhere(lastPullPos) || eFly != null && eFly.isTeleEnemy)
            return;
        if (Vector2.DistanceSquared(held.Position, lastPullPos) > pullDistThresSqr)
            held.Position = lastPullPos;
    }

    void ReturnFromPull()
    {
        if (isPulled || isStill)
            return;
        var away = wrapper != null && IsSomewhere(wrapper.LocalPosition) ? wrapper : bossWrapper;
        if (away == null || !IsSomewhere(away.LocalPosition))
            return;
        away.LocalPosition = MoveTowards(away.LocalPosition, default, pullReturnSpeed * Time.Delta);
        lastPullPos = default;
    }
}
