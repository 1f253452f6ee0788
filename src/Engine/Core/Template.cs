namespace Torvane.Engine;

/// <summary>
/// Marks a static method without parameters that builds a fresh object; <see cref="Content.Load"/> finds it by its path. Without a path the method names
/// several templates at once.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path = null) : MarkAttribute
{
    public string Path => path;
}

/// <summary>A recipe for objects, as a value that a field can hold.</summary>
public sealed class Template(string path, Func<SceneObject> build)
{
    SceneObject sample;

    public string Path => path;

    /// <summary>The last part of the path.</summary>
    public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];

    /// <summary>One that never wakes, for reading its settings. Do not change it.</summary>
    public SceneObject Sample => sample ??= build();

    public bool HasSample => sample != null;

    /// <summary>A fresh object that sleeps until it is placed.</summary>
    public SceneObject Build()
    {
        var made = build();
        made.Name += "(Clone)";
        return made;
    }

    /// <summary>A fresh object in the scene, awake. Below a parent the place is a local one.</summary>
    public SceneObject Make(Vector2? at = null, float? turn = null, Transform parent = null)
    {
        var made = Build();
        if (at is { } place)
            made.Transform.LocalPosition = place;
        if (turn is { } degrees)
            made.Transform.LocalRotation = degrees;
        return made.Place(parent);
    }

    /// <summary>The same, answering with one of its components.</summary>
    public T Make<T>(Vector2? at = null, float? turn = null, Transform parent = null) where T : class => Make(at, turn, parent).Get<T>();

    public override string ToString() => path;

    internal void Forget() => sample = null;
}
