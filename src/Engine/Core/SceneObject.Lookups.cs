namespace Torvane.Engine;

/// <summary>Finding components on an object, below it and above it, by class, base class or interface.</summary>
public sealed partial class SceneObject
{
    public T Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed)
                return found;
        return null;
    }

    public void GetAll<T>(List<T> into) where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed)
                into.Add(found);
    }

    /// <summary>The first on this object or below it, in the order of the tree.</summary>
    public T InChildren<T>(bool inactive = false) where T : class
    {
        if (!inactive && !Active)
            return null;
        var found = Get<T>();
        if (found is not null)
            return found;
        foreach (var child in Transform)
        {
            found = child.Host.InChildren<T>(inactive);
            if (found is not null)
                return found;
        }
        return null;
    }

    public void InChildren<T>(List<T> into, bool inactive = false) where T : class
    {
        if (!inactive && !Active)
            return;
        GetAll(into);
        foreach (var child in Transform)
            child.Host.InChildren(into, inactive);
    }

    /// <summary>All on this object and below it, in a list of their own.</summary>
    public List<T> AllInChildren<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        InChildren(found, inactive);
        return found;
    }

    /// <summary>The nearest on this object or above it.</summary>
    public T InParents<T>() where T : class
    {
        for (var at = Transform; at is not null; at = at.Parent)
        {
            var found = at.Host.Get<T>();
            if (found is not null)
                return found;
        }
        return null;
    }
}
