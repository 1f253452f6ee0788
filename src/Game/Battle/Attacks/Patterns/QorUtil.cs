namespace Torvane;

/// <summary>
/// The angles of the pattern kit. A heading is a rotation: 0 points up, 90 left, 180 down (where enemies shoot), 270 right.
/// </summary>
public static class QorUtil
{
    /// <summary>Waits by the kit's clock.</summary>
    public static IEnumerator<Wait> WaitForSeconds(float waitTime)
    {
        for (var end = QorTimer.Instance.In(waitTime); !QorTimer.Instance.HasCome(end);)
            yield return Wait.Frame;
    }

    public static Transform GetTransformFromTagName(string tagName) =>
        string.IsNullOrEmpty(tagName) || Scenes.FindTag(tagName) is not { } found ? null : found.Transform;

    /// <summary>The heading from one place to another, from -360 to 0.</summary>
    public static float GetZangleFromTwoPosition(Vector2 fromPos, Vector2 toPos)
    {
        var to = toPos - fromPos;
        return -Get360Angle(float.RadiansToDegrees(MathF.Atan2(to.X, to.Y)));
    }

    public static float GetZangleFromTwoPosition(Transform fromTrans, Transform toTrans) =>
        fromTrans == null || toTrans == null ? 0 : GetZangleFromTwoPosition(fromTrans.Position, toTrans.Position);

    /// <summary>Brings an angle between 0 and 360; both may come out.</summary>
    public static float Get360Angle(float angle)
    {
        while (angle < 0)
            angle += 360;
        while (angle > 360)
            angle -= 360;
        return angle;
    }

    /// <summary>The heading of a way in a fan that alternates around its middle: base, + b, - b, + 2b, - 2b, ...</summary>
    public static float GetShiftedAngle(int wayIndex, float baseAngle, float betweenAngle) =>
        wayIndex % 2 == 0 ? baseAngle - betweenAngle * wayIndex / 2 : baseAngle + betweenAngle * ((wayIndex + 1) / 2);

    /// <summary>The turn from one heading to another, above -180 and up to 180.</summary>
    public static float GetShortestTurn(float from, float to)
    {
        var turn = (to - from) % 360;
        return turn > 180 ? turn - 360 : turn <= -180 ? turn + 360 : turn;
    }
}
