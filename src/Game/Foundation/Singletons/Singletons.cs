namespace Torvane;

/// <summary>Finding or making the one component of a class. The bases below differ in what they do where none is there.</summary>
static class Singletons
{
    /// <summary>A new object that carries the component. It has its name, and is kept or not, before the component wakes.</summary>
    public static T Create<T>(string name, bool keep = false) where T : Component, new()
    {
        var host = new SceneObject(name).Place();
        if (keep)
            host.Keep();
        return host.AddComponent<T>();
    }

    /// <summary>The name of what was made because somebody asked, not because a scene has it.</summary>
    public static string OnDemand<T>() => "(singleton)" + FullName(typeof(T));

    public static string Bracketed<T>() => $"[{typeof(T).Name}]";

    public static void LogCreation<T>(string kind)
    {
        if (Log.IsFollowed)
            Log.Info($">> Instantiating {kind}: {typeof(T).Name}\n{Environment.StackTrace}");
    }

    /// <summary>A class's name as content paths and logs use it.</summary>
    public static string FullName(Type type)
    {
        const string Root = nameof(Torvane) + ".";
        return type.FullName.StartsWith(Root, StringComparison.Ordinal) ? type.FullName[Root.Length..] : type.FullName;
    }
}
