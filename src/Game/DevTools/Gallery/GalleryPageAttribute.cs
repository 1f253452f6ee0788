namespace Torvane;

/// <summary>
/// Marks a static method without parameters that builds one page of the gallery: labelled, moving examples of one thing.
/// They have the room from (-3.6, -5.2) to (3.6, 5.2); the frame around it is the gallery's own.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class GalleryPageAttribute(string name) : MarkAttribute
{
    /// <summary>"Folder/Page"; pages are shown in the order of their names.</summary>
    public string Name => name;
}
