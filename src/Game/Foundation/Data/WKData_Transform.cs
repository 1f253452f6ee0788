/*
 * Takes a snapshot of a transform with GetData and writes it back with SetData. Both the local and
 * the world values are recorded, so the choice between them can wait until the restore.
 */
namespace Torvane;

/// <summary>Where an object stood, in its parent and in the world.</summary>
public class WKData_Transform
{
    public Vector2 localPosition, localScale, position, lossyScale;
    public float localRotation, rotation;

    public WKData_Transform() { }

    public WKData_Transform(Transform transform) => GetData(transform);

    public void GetData(Transform transform)
    {
        localPosition = transform.LocalPosition;
        localRotation = transform.LocalRotation;
        localScale = transform.LocalScale;
        position = transform.Position;
        rotation = transform.Rotation;
        lossyScale = transform.Scale;
    }

    /// <summary>The scale is always the local one.</summary>
    public void SetData(Transform transform, bool isLocal)
    {
        // Local values follow the parent the object has now, while world values put it back at the
        // same spot even under another parent. The recorded lossyScale is not written in either
        // case.
        if (isLocal)
        {
            transform.LocalPosition = localPosition;
            transform.LocalRotation = localRotation;
        }
        else
        {
            transform.Position = position;
            transform.Rotation = rotation;
        }
        transform.LocalScale = localScale;
    }
}
