namespace Torvane;

/// <summary>Moves components from one object to another.</summary>
public static partial class ColliderWrapper
{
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
