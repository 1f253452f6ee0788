namespace Torvane.Engine;

/// <summary>
/// What can be seen. Things are drawn by sorting layer, then order, then place in the tree,
/// those under a <see cref="SortingGroup"/> together at the group's place.
/// </summary>
public abstract class Drawable : Component
{
    public int SortingLayer;
    public int Order;
    public MaskUse Mask;

    /// <summary>Its number in the tree, and the group above it; the renderer keeps both.</summary>
    internal int place;
    internal SortingGroup above;

    /// <summary>How far from its place it is drawn, as <see cref="Glide"/> tells.</summary>
    internal Vector2 shift;

    protected internal abstract void Draw(Batch batch);
}

/// <summary>Whether the scene's sprite masks cut a thing.</summary>
public enum MaskUse { None, Inside, Outside }
