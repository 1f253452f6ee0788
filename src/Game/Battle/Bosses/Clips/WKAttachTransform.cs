namespace Torvane;

/// <summary>Keeps its object where another one is, turned and sized like it, as far as its switches say; at once, or softly.</summary>
public class WKAttachTransform : Component
{
    const float inScreenOffsetX = 0.8f, inScreenOffsetY = 0.8f;
    const float Equal = 1e-10f, Same = 1e-5f, EqualAngle = 0.16f;

    public Transform target;
    public Transform attacher;             // what follows; the object itself, where none is given
    public bool position, rotation, scale;
    public bool posXonly, posYonly;
    public bool useLocal;                  // compares their places within their parents
    public Vector2 offsetPos;
    public float lerpSpeedPos, lerpSpeedRot, lerpSpeedScale; // of the way that is left, in a second; 0 is at once
    public bool stayInScreen;
    public bool onlyIfActive;              // rests while the target is hidden
    public bool disableOnTargetGone;

    protected override void OnLateFrame()
    {
        if (attacher == null)
            attacher = Transform;
        if (disableOnTargetGone && target is not { Host.Active: true })
        {
            attacher.Host.SetActive(false);
            return;
        }
        if (target == null || onlyIfActive && !target.Host.Active)
            return;
        if (position)
            SyncPos(lerpSpeedPos);
        if (rotation)
            SyncRot(lerpSpeedRot);
        if (scale)
            SyncScale(lerpSpeedScale);
    }

    public void _SyncPos()
    {
        if (attacher == null)
            attacher = Transform;
        SyncPos(0);
    }

    public void SyncPos(float lerpSpeed)
    {
        var goal = offsetPos + (useLocal ? target.LocalPosition : stayInScreen ? InScreen(target.Position) : target.Position);
        var from = useLocal ? attacher.LocalPosition : attacher.Position;
        if (Vector2.DistanceSquared(from, goal) < Equal)
            return;
        // With both switches x waits until y has arrived.
        if (posYonly && MathF.Abs(from.Y - goal.Y) > Same)
            goal.X = from.X;
        else if (posXonly)
            goal.Y = from.Y;
        else if (posYonly)
            return;
        var next = Vector2.Lerp(from, goal, Share(lerpSpeed));
        if (useLocal)
            attacher.LocalPosition = next;
        else
            attacher.Position = next;
    }

    public void SyncRot(float lerpSpeed)
    {
        if (MathF.Abs(WKUtils.ShortWay(target.Rotation - attacher.Rotation)) < EqualAngle)
            return;
        if (useLocal)
            attacher.LocalRotation += WKUtils.ShortWay(target.LocalRotation - attacher.LocalRotation) * Share(lerpSpeed);
        else
            attacher.Rotation += WKUtils.ShortWay(target.Rotation - attacher.Rotation) * Share(lerpSpeed);
    }

    public void SyncScale(float lerpSpeed)
    {
        if (Vector2.DistanceSquared(attacher.LocalScale, target.LocalScale) >= Equal)
            attacher.LocalScale = Vector2.Lerp(attacher.LocalScale, target.LocalScale, Share(lerpSpeed));
    }

    static float Share(float lerpSpeed) => lerpSpeed == 0 ? 1 : Math.Clamp(lerpSpeed * Time.Delta, 0, 1);

    static Vector2 InScreen(Vector2 place) => GameManager.ClampInsideScreenOffset(place, inScreenOffsetX, inScreenOffsetY);
}
