namespace Torvane;

/// <summary>Moves what collides of an object to a child, so that it can be moved and sized apart.</summary>
public static partial class ColliderWrapper
{
    /// <summary>Its children go along. The object still hears of the contacts.</summary>
    public static SceneObject Wrap(SceneObject parent)
    {
        if (parent == null)
        {
            Log.Error("Nothing to wrap: the parent object is missing.");
            return null;
        }
        var wrapper = new SceneObject("Wrapper", parent.Layer);
        parent.Add(wrapper);
        MoveChildrenToNewParent(parent.Transform, wrapper.Transform);
        TransferComponent<BoxCollider>(parent, wrapper);
        TransferComponent<Body>(parent, wrapper);
        wrapper.Add(new CollisionForwarder());
        return wrapper;
    }

    public static void MoveChildrenToNewParent(Transform oldParent, Transform newParent)
    {
        for (var i = oldParent.Count - 1; i >= 0; i--)
            if (oldParent[i] != newParent)
                oldParent[i].SetParent(newParent, keepWorld: false);
    }

    public static void TransferComponent<T>(SceneObject fromObject, SceneObject toObject) where T : Component
    {
        var component = fromObject.Get<T>();
        if (component == null)
        {
            Log.Warn($"No component of type {typeof(T).Name} found on {fromObject.Name}.");
            return;
        }
        WKUtils.CopyComponent(component, toObject);
        fromObject.Remove(component);
    }
}
