namespace Torvane;

// Scene objects, their places and components.
public static partial class WKExtensionMethods
{
    public static T GetOrAddComponent<T>(this SceneObject thing) where T : Component, new() => thing.Get<T>() ?? thing.AddComponent<T>();

    public static bool HasComponent<T>(this SceneObject thing) where T : class => thing.Get<T>() != null;

    /// <summary>Exactly that class; derived ones do not count.</summary>
    public static bool HasComponent(this SceneObject thing, Type ClassType) => thing.Components.Any(component => component.GetType() == ClassType);

    /// <summary>Copies the settings that the component's own class declares. Nothing, where the classes differ.</summary>
    public static T GetCopyOf<T>(this Component component, T other) where T : Component
    {
        if (component.GetType() != other.GetType())
            return null;
        WKUtils.CopySettings(other, component, other.GetType(), other.GetType().BaseType);
        return component as T;
    }

    public static T AddComponent<T>(this SceneObject thing, T toAdd) where T : Component => (T)WKUtils.CopyComponent(toAdd, thing);

    /// <summary>The product of all scales up to the root.</summary>
    public static Vector2 GetWorldScale2D(this Transform transform) => transform.Scale;

    public static float GetWorldScaleRatio2D(this Transform transform) => (transform.Scale.X + transform.Scale.Y) / 2;

    public static Transform[] GetChildren(this Transform transform) => [.. Enumerable.Range(0, transform.Count).Select(i => transform[i])];

    /// <summary>The object itself and all below it that bear the name, hidden ones too.</summary>
    public static List<Transform> FindDeepChildren(this Transform aParent, string aName) =>
        [.. WKUtils.Subtree(aParent).Where(at => at.Host.Name == aName)];

    /// <summary>Sets the scale in the world. If told so, what hangs on it keeps its size on the screen.</summary>
    public static void SetLossyScale(this Transform t, Vector2 scale, bool unaffectChildren)
    {
        var sizes = t.GetChildren().Select(child => (child, child.Position, child.Scale)).ToList();
        var outer = t.Parent?.Scale ?? Vector2.One;
        t.LocalScale = scale / outer;
        if (!unaffectChildren)
            return;
        foreach (var (child, position, size) in sizes)
        {
            child.LocalScale = size / scale;
            child.Position = position;
        }
    }

    public static void CopyLocalTransform(this Transform from, Transform to)
    {
        to.LocalPosition = from.LocalPosition;
        to.LocalRotation = from.LocalRotation;
        to.LocalScale = from.LocalScale;
    }

    /// <summary>Puts one object where another is, if told so under the same parent and right after it.</summary>
    public static void CopyTransform(this Transform from, Transform to, bool setSameParent, bool setNextSibling)
    {
        if (setSameParent)
            to.SetParent(from.Parent);
        if (setNextSibling)
            to.SiblingIndex = from.SiblingIndex + 1;
        to.Position = from.Position;
        to.Rotation = from.Rotation;
        to.LocalScale = from.LocalScale;
    }

    public static void ZeroToParent(this Transform transform, bool pos, bool rot, bool scale)
    {
        if (pos)
            transform.LocalPosition = Vector2.Zero;
        if (rot)
            transform.LocalRotation = 0;
        if (scale)
            transform.LocalScale = Vector2.One;
    }

    /// <summary>The names from below an ancestor down to this object. Nothing, where that takes too many steps.</summary>
    public static string GetPathToParent(this Transform t, Transform targetParent, int loopLimit)
    {
        var path = t.Host.Name;
        var steps = 0;
        for (var at = t.Parent; at != null && at != targetParent && steps < loopLimit; at = at.Parent, steps++)
            path = at.Host.Name + "/" + path;
        return steps < loopLimit ? path : null;
    }

    /// <summary>Everything that is drawn of an object gets this order.</summary>
    public static void SetSortingOrder(this SceneObject thing, int sortingOrder)
    {
        foreach (var drawable in thing.AllInChildren<Drawable>(inactive: true))
            drawable.Order = sortingOrder;
    }

    public static SceneObject InstantiatePrefab(this SceneObject thing, Template template, bool resetScale, bool resetPos)
    {
        var made = template.Make();
        made.Transform.SetParent(thing.Transform);
        made.Transform.ZeroToParent(resetPos, false, resetScale);
        return made;
    }

    public static T InstantiatePrefab<T>(this SceneObject thing, Template template, bool resetScale, bool resetPos) where T : Component, new() =>
        thing.InstantiatePrefab(template, resetScale, resetPos).GetOrAddComponent<T>();
}
