namespace Torvane.Engine;

/// <summary>Cuts sprites that ask for it: they show only inside, or only outside, the shape of this picture.</summary>
public sealed class SpriteMask : Component
{
    public Picture Picture;

    /// <summary>In local units; none is the picture's own size.</summary>
    public Vector2? Size;

    public SpriteMask() : this(null) { }

    public SpriteMask(string picture, string palette = null) => Picture = picture is null ? Picture.White : Atlas.Load(picture, palette);

    internal Vector2 Min => -(Size ?? Picture.Size / SpriteRenderer.PerUnit) * Picture.Pivot;

    internal Vector2 Max => Min + (Size ?? Picture.Size / SpriteRenderer.PerUnit);
}
