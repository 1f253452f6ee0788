namespace Torvane;

/// <summary>
/// The angles of the pattern kit. A heading is a rotation: 0 points up, 90 left, 180 down (where enemies shoot), 270 right.
/// </summary>
public static class QorUtil
{
    /// <summary>The plane in which a shot's bullets fly. This game has only the screen's.</summary>
    public enum AXIS { X_AND_Y, X_AND_Z }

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

    public static float GetAngleFromTwoPosition(Transform fromTrans, Transform toTrans, AXIS axisMove) =>
        axisMove == AXIS.X_AND_Y ? GetZangleFromTwoPosition(fromTrans, toTrans) : 0;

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
}
