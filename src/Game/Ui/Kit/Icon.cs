namespace Torvane;

/// <summary>A small sign from content/art/ui/icons: things have their colours, white signs take a tint.</summary>
public class Icon : Image
{
    protected Icon() { }

    public Icon(string name, float size = 48, Color? tint = null) : base(PathOf(name), size, size, tint) => KeepAspect = true;

    /// <param name="palette">Other colours, as "silver" for a cup or a medal.</param>
    public Icon(string name, float size, string palette) : base(Atlas.Load(PathOf(name), palette), size, size) => KeepAspect = true;

    /// <summary>"gold" is ui/icons/gold; anything with a slash is a picture of its own.</summary>
    public static string PathOf(string name) => name.Contains('/') ? name : "ui/icons/" + name;

    public void Set(string name) => Picture = Atlas.Load(PathOf(name));

    internal bool Shows(string name) => Picture == Atlas.Find(PathOf(name));
}
